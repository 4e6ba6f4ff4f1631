/*
 * Changes or removes a soldier's photo and offers both actions to the components below. Each
 * change takes a turn, shows the new picture at once, uploads it, saves its address and then drops
 * the temporary picture. The turn keeps a slow, older upload from replacing a newer photo, and
 * lets just the latest choice report how it ended.
 */
import { useApolloClient } from '@apollo/client/react';
import { router } from 'expo-router';
import { type PropsWithChildren, useEffect, useRef } from 'react';
import { useTranslation } from 'react-i18next';

import { AlertDialog } from '@/design/toast/alert-dialog';
import { pickSquarePhoto } from '@/device/photo-picker';
import { useLoadNativeAd } from '@/frame/ads/primary-native-ad-store';
import { PrimaryUnitIds } from '@/frame/ads/unit-ids';
import { LogEvent, logEvent } from '@/frame/analytics/log-event';
import { graphql } from '@/frame/data/graphql';
import { useHandleFailure } from '@/frame/errors/handlers';
import { uploadImage } from '@/frame/upload/upload-image';
import { createProvidedContext } from '@/frame/storage/provided';
import { useTemporaryProfileImageActions } from '@/soldiers/records/temporary-profile-image';

import { takeTurn } from './photo-turns';
import { DEFAULT_PROFILE_IMAGE, useSelectedProfileImageActions } from './selected-profile-image-store';

/**
 * Asks for the id along with the new address, as Apollo's cache by default finds the object to
 * update by its type and id.
 */
const updateSoldierProfileImageUrlMutation = graphql(`
  mutation UpdateSoldierProfileImageUrl($data: UpdateSoldierProfileImageUrlInput!) {
    updateSoldierProfileImageUrl(data: $data) {
      id
      profileImageUrl
    }
  }
`);

interface ProfileImageUploadActions {
  /** Lets the user pick a photo and gives it to the soldier. */
  uploadProfileImage: (soldierId: number) => Promise<void>;
  /** Takes the soldier's photo away. */
  resetProfileImage: (soldierId: number) => Promise<void>;
}

const [ProfileImageUploadActionContext, useProfileImageUploadActionContext] =
  createProvidedContext<ProfileImageUploadActions>('Missing ProfileImageUploadActionContextProvider');
export { useProfileImageUploadActionContext };

/** Changes soldiers' photos for every portrait on a screen. */
export function ProfileImageUploadActionContextProvider({ children }: PropsWithChildren) {
  const { t } = useTranslation();
  const client = useApolloClient();
  const { show, hide } = useSelectedProfileImageActions();
  const { deleteTemporaryProfileImage } = useTemporaryProfileImageActions();
  const handleFailure = useHandleFailure();

  const unitId = PrimaryUnitIds.native.profileEditEnd;
  // `change` goes on over several awaits with the values of the render it began in. The ref lets
  // it read the current state at its end.
  const { isAdLoaded } = useLoadNativeAd(unitId);
  // The ad may come while the photo is on its way.
  const isAdReady = useRef(isAdLoaded);
  useEffect(() => {
    isAdReady.current = isAdLoaded;
  }, [isAdLoaded]);

  /** Saves the photo whose address `upload` answers. Of several, the one chosen last stays. */
  const change = async (soldierId: number, uri: string, upload: () => Promise<string | null>) => {
    // A new object for each change, so that `hide` can name this very photo even when two changes
    // share an address, as two resets do.
    const photo = { uri };
    // Taken before the upload starts, so turns follow the order of choosing, not that of arriving.
    const turn = takeTurn(soldierId);
    show(soldierId, photo);
    try {
      const profileImageUrl = await upload();
      // Waits for a save already under way, and skips the request when a later photo has begun to
      // be saved.
      await turn.save(async () => {
        await client.mutate({
          mutation: updateSoldierProfileImageUrlMutation,
          variables: { data: { soldierId, profileImageUrl } },
        });
        // Inside the request, so it happens after the server has accepted the photo, and not when
        // the save fails or is skipped.
        deleteTemporaryProfileImage(String(soldierId));
      });
      // A photo that has been overtaken ends silently; the later one reports for the soldier.
      if (!turn.isLast()) return;
      if (isAdReady.current) router.push({ pathname: '/ads/inter-ad/[unitId]', params: { unitId } });
      else AlertDialog.success({ title: t('변경되었어요.') });
    } catch (failure) {
      if (turn.isLast()) handleFailure(failure);
    } finally {
      // Runs after success, failure and the early return alike, so no temporary picture is left
      // behind by its own change.
      hide(soldierId, photo);
    }
  };

  const uploadProfileImage = async (soldierId: number) => {
    // A failed pick becomes null and is reported, while undefined ends the action without a
    // message.
    const uri = await pickSquarePhoto().catch(() => null);
    if (uri === undefined) return;
    if (uri === null) return handleFailure(new Error('The photo cannot be read'));
    await change(soldierId, uri, async () => {
      const profileImageUrl = await uploadImage(client, uri);
      // Logged once the upload has succeeded, before the address is saved.
      void logEvent(LogEvent.cl.mainProfileEditEnd);
      return profileImageUrl;
    });
  };

  // Goes through the same turns as an upload. If a photo with turn 1 is still uploading when the
  // reset takes turn 2 and is saved, the photo is not saved on arrival, since 1 is below 2.
  const resetProfileImage = (soldierId: number) =>
    change(soldierId, DEFAULT_PROFILE_IMAGE, () => Promise.resolve(null));

  return (
    <ProfileImageUploadActionContext value={{ uploadProfileImage, resetProfileImage }}>
      {children}
    </ProfileImageUploadActionContext>
  );
}
