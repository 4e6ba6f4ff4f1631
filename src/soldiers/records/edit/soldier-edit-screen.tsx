/*
 * Edits an existing soldier. The route's id is parsed, the soldier fetched, and the form mounted
 * only when both the soldier and this device's own photos are there. The header then submits the
 * form through `useSaveSoldier`, which settles the photo, notes the edited soldier for the
 * calculator, and sends the mutation with an optimistic answer. What follows depends on the
 * outcome: leaving with an ad or a message, or staying with the error.
 */
import { useMutation } from '@apollo/client/react';
import { router, useLocalSearchParams, useNavigation } from 'expo-router';
import { useTranslation } from 'react-i18next';

import { SubAppBar, SubAppBarLeftBackButton, SubAppBarRight } from '@/design/app-bar/sub-app-bar';
import { TextButton, TextButtonText } from '@/design/button/text-button';
import { ModalBackground } from '@/design/modal/modal-scope';
import { SafeAreaViewFixed } from '@/design/safe-area-view-fixed';
import { CustomScrollView } from '@/design/scroll/custom-scroll-view';
import { SheetHost } from '@/design/sheet/sheet-host';
import { AlertDialog } from '@/design/toast/alert-dialog';
import { useLoadNativeAd } from '@/frame/ads/primary-native-ad-store';
import { UnifiedBannerAd } from '@/frame/ads/unified-banner-ad';
import { AdmobUnitIds, PrimaryUnitIds } from '@/frame/ads/unit-ids';
import { BtnLocation, LogEvent, logEvent } from '@/frame/analytics/log-event';
import { usePageView } from '@/frame/analytics/use-page-view';
import { type FragmentOf, graphql, readFragment } from '@/frame/data/graphql';
import { useCustomQuery } from '@/frame/data/use-custom-query';
import { useCreateMutationErrorHandler } from '@/frame/errors/handlers';
import { NotThereYet } from '@/frame/errors/not-there-yet';
import { UnmatchedError } from '@/frame/gates/unmatched-error';
import { parseRouteId } from '@/frame/routing/route-id';
import { BackButton } from '@/frame/routing/back-button';
import { useLeaveScreen } from '@/frame/routing/use-leave-screen';

import { EditSoldierFormProvider, editSoldierFormProviderFragment } from '../form/soldier-form';
import { SoldierFormFields } from '../form/soldier-form-fields';
import type { SoldierFormResult } from '../form/soldier-form-schema';
import { toSoldierInput } from '../form/soldier-input';
import { useSubmitSoldierForm } from '../form/use-submit-soldier-form';
import {
  useIsTemporaryProfileImageHydrated,
  useTemporaryProfileImage,
  useTemporaryProfileImageActions,
} from '../temporary-profile-image';

import { setEditedSoldierId } from './edited-soldier';
import { photoToSave } from './photo-address';

const mode = { mode: 'edit' };

const getSoldierQuery = graphql(
  `
    query GetSoldier($soldierId: Int!) {
      getSoldier(soldierId: $soldierId) {
        id
        ...EditSoldierFormProviderFragment
      }
    }
  `,
  [editSoldierFormProviderFragment],
);

// The answer brings all that the next edit begins with.
const updateSoldierMutation = graphql(
  `
    mutation UpdateSoldierV2($data: UpdateSoldierV2Input!) {
      updateSoldierV2(data: $data) {
        __typename
        soldierKind
        userSoldier {
          __typename
        }
        ...EditSoldierFormProviderFragment
      }
    }
  `,
  [editSoldierFormProviderFragment],
);

export function SoldierEditScreen() {
  usePageView(LogEvent.pv.soldierEditModal, mode);
  const soldierId = parseRouteId(useLocalSearchParams()['id']);
  // An id that can't be parsed ends here, so the fetcher below can count on a number.
  if (soldierId === undefined) return <UnmatchedError />;
  return (
    <SafeAreaViewFixed className="bg-semantic-background-normal">
      <ModalBackground className="mx-2.5">
        <UnifiedBannerAd
          primaryUnitId={PrimaryUnitIds.banner.soldierEdit}
          admobUnitId={AdmobUnitIds.banner.soldierEdit}
        />
      </ModalBackground>
      <EditSoldierFetcher soldierId={soldierId} />
    </SafeAreaViewFixed>
  );
}

function EditSoldierFetcher({ soldierId }: { soldierId: number }) {
  const { data, loading, refetch } = useCustomQuery(getSoldierQuery, { variables: { soldierId } });
  const soldier = data?.getSoldier;
  // The form reads its first values once, and this device's own photo is one of them.
  const arePhotosKnown = useIsTemporaryProfileImageHydrated();

  // Mounting the form too early would fix its first values without the device's photo; saving
  // would then see a photo on the device that the form lacks, and delete it as replaced. A failed
  // fetch also ends up here, with a retry.
  if (!soldier || !arePhotosKnown) {
    return (
      <>
        <FallbackHeader />
        <NotThereYet isLoading={loading || !arePhotosKnown} onRetry={refetch} />
      </>
    );
  }
  return (
    // The sheets are drawn in their host, where they need the form.
    <EditSoldierFormProvider data={soldier}>
      <SheetHost>
        <Header soldier={soldier} />
        <CustomScrollView>
          <SoldierFormFields />
        </CustomScrollView>
      </SheetHost>
    </EditSoldierFormProvider>
  );
}

function FallbackHeader() {
  return (
    <SubAppBar>
      <BackButton />
    </SubAppBar>
  );
}

/**
 * Drawn inside the form's provider, since submitting reads the form.
 */
function Header({ soldier }: { soldier: FragmentOf<typeof editSoldierFormProviderFragment> }) {
  const { t } = useTranslation();
  const leaveScreen = useLeaveScreen();
  const { submit, isSubmitting } = useSubmitSoldierForm(useSaveSoldier(soldier));

  const goBack = () => {
    leaveScreen();
    void logEvent(LogEvent.cl.close, { btnLocation: BtnLocation.soldierEditModal, ...mode });
  };

  return (
    <SubAppBar>
      <SubAppBarLeftBackButton onPress={goBack} />
      <SubAppBarRight>
        <TextButton isLoading={isSubmitting} onPress={submit}>
          <TextButtonText>{t('수정')}</TextButtonText>
        </TextButton>
      </SubAppBarRight>
    </SubAppBar>
  );
}

/**
 * Returns the function that saves the form's values. The stored photo, the device's photo and the
 * ad's readiness are those of the latest render, so they are read here and not when the form
 * opened.
 */
function useSaveSoldier(data: FragmentOf<typeof editSoldierFormProviderFragment>) {
  const { t } = useTranslation();
  const { id, profileImageUrl, userSoldier } = readFragment(editSoldierFormProviderFragment, data);
  const navigation = useNavigation();
  const leaveScreen = useLeaveScreen();
  const [updateSoldier] = useMutation(updateSoldierMutation);
  const handleError = useCreateMutationErrorHandler();
  const { isAdLoaded } = useLoadNativeAd(PrimaryUnitIds.native.soldierEditEnd);
  const temporary = useTemporaryProfileImage().get(String(id));
  const { deleteTemporaryProfileImage } = useTemporaryProfileImageActions();

  return async (values: SoldierFormResult) => {
    const chosen = values.profileImage?.uploadedUrl;
    // With a file on this device and a newly uploaded address chosen, the new address is sent and
    // the device's file is over. With the file left as it was, the stored address is sent again
    // and the file stays.
    const photo = photoToSave({ chosen, temporary, stored: profileImageUrl });
    // The notification setting is taken out because it sits beside the soldier's fields in the
    // input, but under `userSoldier` in the answer.
    const { isCongratsNotificationOn, ...input } = toSoldierInput(values);
    const fields = { ...input, profileImageUrl: photo.profileImageUrl };

    // Before anything changes: the calculator below sees the new dates at once.
    const screenBelow = navigation.getState()?.routes.at(-2)?.name;
    // With the routes (tabs), soldiers/index and the edit screen, the second from the end is the
    // calculator, and the id is set. Any other screen, or none, sets null, which also clears an
    // earlier edit.
    setEditedSoldierId(screenBelow === 'soldiers/index' ? id : null);
    // The optimistic answer puts the new values in the cache at once, and Apollo takes them back
    // if the mutation fails. A soldier without a `userSoldier` keeps that empty value.
    await updateSoldier({
      variables: { data: { soldierId: id, isCongratsNotificationOn, ...fields } },
      optimisticResponse: {
        updateSoldierV2: {
          __typename: 'SoldierV2',
          id,
          ...fields,
          userSoldier: userSoldier && {
            __typename: 'UserSoldier',
            id: userSoldier.id,
            isCongratsNotificationOn,
          },
        },
      },
    }).then(
      () => {
        // The ad is shown only if the screen was really left and the ad is loaded; otherwise the
        // message confirms the save.
        const hasLeft = leaveScreen();
        if (hasLeft && isAdLoaded) {
          const unitId = PrimaryUnitIds.native.soldierEditEnd;
          // Pushed in a later task, so that the navigation just begun by leaving comes first.
          setTimeout(() => router.push({ pathname: '/ads/inter-ad/[unitId]', params: { unitId } }));
        } else {
          AlertDialog.success({ title: t('수정되었어요.') });
        }
        // Deleted only after the back-end has accepted the save: a failed one must not cost the
        // device its only copy.
        if (photo.isTemporaryOver) deleteTemporaryProfileImage(String(id));
        void logEvent(LogEvent.cl.soldierEditEnd, mode);
      },
      (error: Error) => {
        // No edit took place, so the calculator must not treat this soldier as just edited.
        setEditedSoldierId(null);
        handleError(error);
      },
    );
  };
}
