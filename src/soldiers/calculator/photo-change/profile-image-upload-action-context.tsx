/*
 * Carries a photo change from the tap to the saved address and shows its progress through the
 * selected-image store. An upload picks a photo, shows it at once, sends the file, saves the
 * address and then finishes in onCompleted; a reset skips the picking and sending and saves null.
 * Failures of both end in onError. The store ties progress to the soldier selected last, so that
 * soldier has to be set before a change starts.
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

import { DEFAULT_PROFILE_IMAGE, useSelectedProfileImageActions } from './selected-profile-image-store';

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
  /**
   * These two let a change that runs elsewhere show the same progress: the first opens it, the
   * second closes it.
   */
  onUploading: (uri: string) => void;
  onCompleted: (soldierId: number) => void;
}

const [ProfileImageUploadActionContext, useProfileImageUploadActionContext] =
  createProvidedContext<ProfileImageUploadActions>('Missing ProfileImageUploadActionContextProvider');
export { useProfileImageUploadActionContext };

/** Changes soldiers' photos for every portrait on a screen. */
export function ProfileImageUploadActionContextProvider({ children }: PropsWithChildren) {
  const { t } = useTranslation();
  const client = useApolloClient();
  const { setIsUploading, setTempUri } = useSelectedProfileImageActions();
  const { deleteTemporaryProfileImage } = useTemporaryProfileImageActions();
  const handleFailure = useHandleFailure();

  const unitId = PrimaryUnitIds.native.profileEditEnd;
  const { isAdLoaded } = useLoadNativeAd(unitId);
  // The ad may come while the photo is on its way.
  const isAdReady = useRef(isAdLoaded);
  // A running upload keeps the functions of the render it began in, where isAdLoaded may still be
  // false. The ref lets its onCompleted see the present value.
  useEffect(() => {
    isAdReady.current = isAdLoaded;
  }, [isAdLoaded]);

  const reset = () => {
    setTempUri(null);
    setIsUploading(false);
  };

  const onUploading = (uri: string) => {
    setTempUri(uri);
    setIsUploading(true);
  };

  const onCompleted = (soldierId: number) => {
    reset();
    deleteTemporaryProfileImage(String(soldierId));
    // The ad screen takes the place of the success dialog, so the user meets one of them.
    if (isAdReady.current) router.push({ pathname: '/ads/inter-ad/[unitId]', params: { unitId } });
    else AlertDialog.success({ title: t('변경되었어요.') });
  };

  const onError = (failure: unknown) => {
    handleFailure(failure);
    reset();
  };

  // Catches nothing itself: a rejected mutation skips onCompleted and reaches the caller's
  // onError.
  const store = async (soldierId: number, profileImageUrl: string | null) => {
    await client.mutate({
      mutation: updateSoldierProfileImageUrlMutation,
      variables: { data: { soldierId, profileImageUrl } },
    });
    onCompleted(soldierId);
  };

  const uploadProfileImage = async (soldierId: number) => {
    try {
      const uri = await pickSquarePhoto();
      // Undefined ends the change quietly. No progress has been shown yet, so there is nothing to
      // reset.
      if (uri === undefined) return;
      if (uri === null) throw new Error('The photo cannot be read');
      onUploading(uri);
      const profileImageUrl = await uploadImage(client, uri);
      // Logged once the file is uploaded, before the address is saved, so it also counts changes
      // whose mutation then fails.
      void logEvent(LogEvent.cl.mainProfileEditEnd);
      await store(soldierId, profileImageUrl);
    } catch (failure) {
      onError(failure);
    }
  };

  const resetProfileImage = async (soldierId: number) => {
    // A null tempUri means that there is nothing temporary to show, so the empty portrait needs
    // this marker.
    onUploading(DEFAULT_PROFILE_IMAGE);
    await store(soldierId, null).catch(onError);
  };

  return (
    <ProfileImageUploadActionContext
      value={{ uploadProfileImage, resetProfileImage, onUploading, onCompleted }}
    >
      {children}
    </ProfileImageUploadActionContext>
  );
}
