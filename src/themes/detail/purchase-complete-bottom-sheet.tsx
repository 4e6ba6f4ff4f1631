/*
 * The sheet shown after a purchase, with a choice between closing and applying the theme at once.
 * Closing dismisses it and goes back to the tabs. Applying sends the mutation, updates the cache,
 * and then leaves for the soldiers' screen if the sheet is still open and its screen still in
 * front. The parent owns the ref and presents the sheet; here it is only dismissed.
 */
import { useMutation } from '@apollo/client/react';
import { BottomSheetView } from '@gorhom/bottom-sheet';
import { router, useNavigation, useRoute } from 'expo-router';
import { useRef } from 'react';
import { Trans, useTranslation } from 'react-i18next';

import { OutlineButton, OutlineButtonText } from '@/design/button/outline-button';
import { SolidButton, SolidButtonText } from '@/design/button/solid-button';
import {
  BottomSheet,
  BottomSheetBody,
  BottomSheetBodyText,
  BottomSheetFooter,
  BottomSheetHeader,
  BottomSheetHeaderText,
  type useBottomSheetRef,
} from '@/design/sheet/bottom-sheet';
import { useDismissThen } from '@/design/sheet/use-dismiss-then';
import { Text } from '@/design/text/text';
import { LogEvent, logEvent } from '@/frame/analytics/log-event';
import { type FragmentOf, graphql, readFragment } from '@/frame/data/graphql';
import { useCreateMutationErrorHandler } from '@/frame/errors/handlers';
import { useReturnToTabs } from '@/frame/routing/use-return-to-tabs';

import { wearTheme } from '../wear-theme';

/**
 * The id goes into the mutation, and the theme as a whole to wearTheme for the cache.
 */
export const purchaseCompleteBottomSheetFragment = graphql(`
  fragment PurchaseCompleteBottomSheetFragment on ProfileProduct {
    id
    imageUrl
  }
`);

// Without a photo in the request the soldier keeps theirs.
const updateSoldierProfileProductIdMutation = graphql(`
  mutation UpdateSoldierProfileProductId($data: UpdateSoldierProfileImageUrlInput!) {
    updateSoldierProfileImageUrl(data: $data) {
      id
      profileProductId
    }
  }
`);

interface PurchaseCompleteBottomSheetProps {
  ref: ReturnType<typeof useBottomSheetRef>;
  data: FragmentOf<typeof purchaseCompleteBottomSheetFragment>;
  soldierId: number;
}

/** Offers to put the new frame on the soldier who represents the user. */
export function PurchaseCompleteBottomSheet({ ref, data, soldierId }: PurchaseCompleteBottomSheetProps) {
  const { t } = useTranslation();
  const theme = readFragment(purchaseCompleteBottomSheetFragment, data);
  const { name } = useRoute();
  const navigation = useNavigation();
  const returnToTabs = useReturnToTabs();
  const { dismissWith } = useDismissThen(ref);
  const handleError = useCreateMutationErrorHandler();
  // With onError given, a failed send does not throw but resolves without data, which is what
  // apply looks for.
  const [send, { loading }] = useMutation(updateSoldierProfileProductIdMutation, { onError: handleError });

  // A ref and not state: apply reads it after waiting, when a value from its own render would be
  // out of date.
  const isOpen = useRef(false);

  const close = () => {
    void logEvent(LogEvent.cl.bcbsClose);
    dismissWith(returnToTabs);
  };

  const apply = async () => {
    void logEvent(LogEvent.cl.bcbsApply);
    const { data: answer } = await send({
      variables: { data: { soldierId, profileProductId: theme.id } },
      // Runs on the cache once the server has answered. The answer itself carries only the
      // soldier's id and the product's id, so the theme is handed over from here.
      update: (cache) => wearTheme(cache, soldierId, theme),
    });
    // After a failure the sheet stays open, and the button can be pressed again.
    if (!answer) return;
    // Whoever has closed the sheet meanwhile stays where they are.
    if (!isOpen.current) return;
    ref.current?.dismiss();
    // The user may have moved to another screen during the request; navigating then would pull
    // them away from it.
    if (navigation.isFocused()) router.dismissTo('/soldiers');
  };

  return (
    <BottomSheet
      ref={ref}
      onChange={(index) => {
        // Index 0 is the sheet's open position and -1 means closed. The ref is kept up to date
        // here, so it also follows a closing that did not come from the buttons. The page view is
        // logged whenever the sheet settles open, with the route it was opened on.
        isOpen.current = index === 0;
        if (isOpen.current) {
          void logEvent(LogEvent.pv.buyCompleteBottomSheet, { inbound_from: name, productId: theme.id });
        }
      }}
    >
      <BottomSheetView>
        <BottomSheetHeader>
          <BottomSheetHeaderText>{t('구매가 완료됐어요')}</BottomSheetHeaderText>
        </BottomSheetHeader>
        <BottomSheetBody variant="text">
          <BottomSheetBodyText>
            <Trans
              i18nKey="구매하신 상품은 홈 화면의 <0>[{{page}}]</0>에서 확인할 수 있어요. 바로 적용하시려면 <1>[{{apply}}]</1>를 눌러주세요!"
              values={{ page: t('프로필 편집'), apply: t('적용하기') }}
              components={[
                <Text key="page" className="font-semibold text-semantic-text-neutral" />,
                <Text key="apply" className="font-semibold text-semantic-text-neutral" />,
              ]}
            />
          </BottomSheetBodyText>
        </BottomSheetBody>
        <BottomSheetFooter orientation="horizontal">
          <OutlineButton variant="tertiary" size="xl" className="flex-1" isDisabled={loading} onPress={close}>
            <OutlineButtonText>{t('닫기')}</OutlineButtonText>
          </OutlineButton>
          <SolidButton size="xl" className="flex-1" isLoading={loading} onPress={() => void apply()}>
            <SolidButtonText>{t('적용하기')}</SolidButtonText>
          </SolidButton>
        </BottomSheetFooter>
      </BottomSheetView>
    </BottomSheet>
  );
}
