/*
 * Registers a new soldier from an empty-handed start: the provider holds the form, the fields fill
 * it, and the header's button turns its values into the mutation's input. Header and sheets both
 * need the form, so they sit inside the provider. On success the screen is left and a message
 * follows; on failure it stays open with what was entered.
 */
import { useMutation } from '@apollo/client/react';
import { useNavigation } from 'expo-router';
import { useTranslation } from 'react-i18next';
import { View } from 'react-native';

import { SubAppBar, SubAppBarLeftBackButton, SubAppBarRight } from '@/design/app-bar/sub-app-bar';
import { TextButton, TextButtonText } from '@/design/button/text-button';
import { SafeAreaViewFixed } from '@/design/safe-area-view-fixed';
import { CustomScrollView } from '@/design/scroll/custom-scroll-view';
import { SheetHost } from '@/design/sheet/sheet-host';
import { AlertDialog } from '@/design/toast/alert-dialog';
import { UnifiedBannerAd } from '@/frame/ads/unified-banner-ad';
import { AdmobUnitIds, PrimaryUnitIds } from '@/frame/ads/unit-ids';
import { BtnLocation, LogEvent, logEvent } from '@/frame/analytics/log-event';
import { usePageView } from '@/frame/analytics/use-page-view';
import { graphql } from '@/frame/data/graphql';
import { useCreateMutationErrorHandler } from '@/frame/errors/handlers';
import { useLeaveScreen } from '@/frame/routing/use-leave-screen';
import { listNewSoldier } from '@/frame/soldier-record/list-new-soldier';

import { CreateSoldierFormProvider } from '../form/soldier-form';
import { SoldierFormFields } from '../form/soldier-form-fields';
import { toSoldierInput } from '../form/soldier-input';
import { useSubmitSoldierForm } from '../form/use-submit-soldier-form';

const mode = { mode: 'add' };

/**
 * The user comes along with the answer, so that Apollo merges the representative soldier it names
 * into the user already cached.
 */
const createSoldierMutation = graphql(`
  mutation CreateSoldier($data: CreateSoldierInput!) {
    createSoldierV2(data: $data) {
      soldier {
        id
      }
      user {
        id
        representativeSoldier {
          id
        }
      }
    }
  }
`);

export function SoldierCreateScreen() {
  usePageView(LogEvent.pv.soldierEditModal, mode);
  return (
    // The sheets are drawn in their host, where they need the form.
    <CreateSoldierFormProvider>
      <SheetHost>
        <SafeAreaViewFixed className="bg-semantic-background-normal">
          <View className="mx-2.5">
            <UnifiedBannerAd
              primaryUnitId={PrimaryUnitIds.banner.soldierEdit}
              admobUnitId={AdmobUnitIds.banner.soldierEdit}
            />
          </View>
          <Header />
          <CustomScrollView>
            <SoldierFormFields />
          </CustomScrollView>
        </SafeAreaViewFixed>
      </SheetHost>
    </CreateSoldierFormProvider>
  );
}

function Header() {
  const { t } = useTranslation();
  const leaveScreen = useLeaveScreen();
  // The router itself doesn't know yet when this screen is the first to be drawn.
  const canGoBack = useNavigation().canGoBack();
  const [createSoldier] = useMutation(createSoldierMutation, {
    // A normalized cache stores the new soldier but puts it in no list already fetched, so that is
    // done by hand here.
    update: (cache, { data }) => listNewSoldier(cache, data?.createSoldierV2.soldier),
  });
  const handleError = useCreateMutationErrorHandler({
    handlers: {
      // Going over the limit gets a message of its own, as the user can do something about it.
      SOLDIER_USAGE_EXCEEDED_ERROR: () =>
        AlertDialog.warning({ title: t('군인은 12명까지 추가할 수 있어요.') }),
    },
  });

  // The promise lasts until the mutation has settled either way, which lets the submitting hook
  // know when the attempt is over.
  const { submit, isSubmitting } = useSubmitSoldierForm(async (values) => {
    void logEvent(LogEvent.cl.soldierEditEnd, mode);
    // Without a photo, or with one that has no uploaded address, this is undefined, and JSON then
    // leaves the field out of the request instead of sending null.
    const profileImageUrl = values.profileImage?.uploadedUrl ?? undefined;
    const data = { ...toSoldierInput(values), profileImageUrl };
    // Both outcomes are given to one `then`, so `handleError` hears of a failed mutation but not
    // of an error thrown while leaving the screen.
    await createSoldier({ variables: { data } }).then(() => {
      leaveScreen();
      AlertDialog.success({ title: t('등록되었어요.') });
    }, handleError);
  });

  const close = () => {
    leaveScreen();
    void logEvent(LogEvent.cl.close, { btnLocation: BtnLocation.soldierEditModal, ...mode });
  };

  // With no screen to go back to, the back button is left out.
  return (
    <SubAppBar>
      {canGoBack && <SubAppBarLeftBackButton onPress={close} />}
      <SubAppBarRight>
        <TextButton isLoading={isSubmitting} onPress={submit}>
          <TextButtonText>{t('등록')}</TextButtonText>
        </TextButton>
      </SubAppBarRight>
    </SubAppBar>
  );
}
