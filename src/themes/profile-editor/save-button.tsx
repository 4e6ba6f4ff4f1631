/*
 * Shows the save button of the profile editor and carries out the save. The values go through the
 * form's submit, then the photo is uploaded, because the mutation needs its new address, and photo
 * and frame are sent together in one request. On success the screen is left, followed by an ad or
 * a success message; a failure in either step goes to the shared handler and the editor stays
 * open.
 */
import { useApolloClient } from '@apollo/client/react';
import { router } from 'expo-router';
import { useEffect, useRef } from 'react';
import { useTranslation } from 'react-i18next';

import { SolidButton, SolidButtonText } from '@/design/button/solid-button';
import { AlertDialog } from '@/design/toast/alert-dialog';
import { useBottomOffsetWithNavigationBar } from '@/design/toast/alert-dialog-and-toast';
import { useOneAtATime } from '@/design/use-one-at-a-time';
import { useLoadNativeAd } from '@/frame/ads/primary-native-ad-store';
import { PrimaryUnitIds } from '@/frame/ads/unit-ids';
import { LogEvent, logEvent } from '@/frame/analytics/log-event';
import { graphql } from '@/frame/data/graphql';
import { useHandleFailure } from '@/frame/errors/handlers';
import { useLeaveScreen } from '@/frame/routing/use-leave-screen';
import { uploadImage } from '@/frame/upload/upload-image';
import {
  useTemporaryProfileImage,
  useTemporaryProfileImageActions,
} from '@/soldiers/records/temporary-profile-image';

import { wearTheme } from '../wear-theme';

import {
  NO_PHOTO,
  type ProfileFormValues,
  useHasChanges,
  useIsSaving,
  useProfileForm,
  useProfileFormValue,
} from './profile-form';

/**
 * The id lets Apollo merge the new values into the cached soldier. The frame itself is not part of
 * the answer, so the cache update below has to write it.
 */
const updateSoldierProfileImageUrlMutation = graphql(`
  mutation UpdateSoldierProfileImageUrl($data: UpdateSoldierProfileImageUrlInput!) {
    updateSoldierProfileImageUrl(data: $data) {
      id
      profileImageUrl
      profileProductId
    }
  }
`);

export function SaveButton({ soldierId }: { soldierId: number }) {
  const { t } = useTranslation();
  const save = useSaveProfile(soldierId);
  const isSaving = useIsSaving();
  const hasChanges = useHasChanges();
  const theme = useProfileFormValue('profileTheme');
  // Compared with false on purpose: no frame gives undefined, which may be saved. Only a chosen
  // frame that is not owned blocks the button.
  const canSave = hasChanges && theme?.isPurchased !== false;
  return (
    <SolidButton
      size="sm"
      variant={canSave ? 'primary' : 'tertiary'}
      isDisabled={!canSave}
      isLoading={isSaving}
      onPress={() => void save()}
    >
      <SolidButtonText>{t('저장')}</SolidButtonText>
    </SolidButton>
  );
}

function useSaveProfile(soldierId: number) {
  const { t } = useTranslation();
  const client = useApolloClient();
  const leaveScreen = useLeaveScreen();
  const handleFailure = useHandleFailure();
  const { handleSubmit } = useProfileForm();
  const bottomOffset = useBottomOffsetWithNavigationBar();
  const temporary = useTemporaryProfileImage().get(String(soldierId));
  const { deleteTemporaryProfileImage } = useTemporaryProfileImageActions();
  const { run } = useOneAtATime();

  const unitId = PrimaryUnitIds.native.profileEditEnd;
  const { isAdLoaded } = useLoadNativeAd(unitId);
  // The ad may come while the photo is on its way.
  const isAdReady = useRef(isAdLoaded);
  // The finish step belongs to the render in which save was pressed and would see that render's
  // value; the ref gives it the latest one.
  useEffect(() => {
    isAdReady.current = isAdLoaded;
  }, [isAdLoaded]);

  const send = async ({ profileImage, profileTheme }: ProfileFormValues) => {
    const profileProductId = profileTheme?.id ?? null;
    void logEvent(LogEvent.cl.pesProfileSave, { product_id: profileProductId ?? 'null' });

    let profileImageUrl: string | null = null;
    // Without a photo the address stays null, which removes the stored one. Any other photo is
    // uploaded, even the stored one when only the frame has changed.
    if (profileImage.id !== NO_PHOTO.id) {
      if (profileImage.uri === null) throw new Error('The photo has no address');
      profileImageUrl = await uploadImage(client, profileImage.uri);
    }
    await client.mutate({
      mutation: updateSoldierProfileImageUrlMutation,
      variables: { data: { soldierId, profileImageUrl, profileProductId } },
      update: (cache) => wearTheme(cache, soldierId, profileTheme),
    });
    // Reached only after the mutation succeeded, so a failed save keeps the temporary photo. It
    // also stays when it is the very photo just saved; removing it or picking another one discards
    // it.
    if (profileImage.uri !== temporary) deleteTemporaryProfileImage(String(soldierId));
  };

  const finish = () => {
    const hasLeft = leaveScreen();
    // The ad is pushed in a later task, once the call to leave has returned. If the screen was not
    // left or no ad is ready, the message appears instead.
    if (hasLeft && isAdReady.current) {
      setTimeout(() => router.push({ pathname: '/ads/inter-ad/[unitId]', params: { unitId } }));
    } else {
      AlertDialog.success({ title: t('수정되었어요.'), bottomOffset });
    }
  };

  // The handler is the second argument of then, so it receives failures of the sending but not
  // errors thrown while finishing, when the profile is already saved.
  return () => run(handleSubmit((values) => send(values).then(finish, handleFailure)));
}
