/*
 * The bar at the foot of a theme's page, with the purchase it starts. A press logs the click and
 * opens the purchase sheet, whose own button sends the purchase. Once that has gone through, the
 * sheet is dismissed and one of two things follows: a sheet that offers to apply the theme, or a
 * plain message if the user has no representative soldier.
 */
import { useTranslation } from 'react-i18next';
import { useSafeAreaInsets } from 'react-native-safe-area-context';

import { BUTTON_XL_HEIGHT, SolidButton, SolidButtonText } from '@/design/button/solid-button';
import { useBottomSheetRef } from '@/design/sheet/bottom-sheet';
import { ShadowView } from '@/design/sheet/parts';
import { useDismissThen } from '@/design/sheet/use-dismiss-then';
import { AlertDialog } from '@/design/toast/alert-dialog';
import { BOTTOM_OFFSET } from '@/design/toast/toast-host';
import { LogEvent, logEvent } from '@/frame/analytics/log-event';
import { type FragmentOf, graphql, readFragment } from '@/frame/data/graphql';
import { useCurrentUser } from '@/frame/session/current-user';

import { PurchaseBottomSheet } from '../purchase/purchase-bottom-sheet';
import { useBottomSheetBottomOffset, usePurchaseTheme } from '../purchase/use-purchase-theme';
import { clickOf } from '../theme-product';

import {
  PurchaseCompleteBottomSheet,
  purchaseCompleteBottomSheetFragment,
} from './purchase-complete-bottom-sheet';

export const purchaseButtonFragment = graphql(
  `
    fragment PurchaseButtonFragment on ProfileProduct {
      id
      price
      isExpired
      isPurchased
      defaultImageUrl
      name
      enName
      inAppPromotion {
        id
      }
      ...PurchaseCompleteBottomSheetFragment
    }
  `,
  [purchaseCompleteBottomSheetFragment],
);

/**
 * Used for the bar's style and again for the height the message must clear, so the two stay in
 * step.
 */
const BAR_PADDING = { top: 16, bottom: 12 };

export function PurchaseButton({ data }: { data: FragmentOf<typeof purchaseButtonFragment> }) {
  const { t } = useTranslation();
  const theme = readFragment(purchaseButtonFragment, data);
  const { bottom } = useSafeAreaInsets();
  const representativeSoldierId = useCurrentUser()?.representativeSoldier?.id;
  const purchaseSheetRef = useBottomSheetRef();
  const completeSheetRef = useBottomSheetRef();
  // Both halves belong together: onDismiss has to reach the same sheet that dismissThen closes.
  const { dismissThen, onDismiss } = useDismissThen(purchaseSheetRef);

  const { purchase, isPurchasing } = usePurchaseTheme({
    alertOffset: useBottomSheetBottomOffset(),
    onPurchased: () =>
      dismissThen(() => {
        // The complete sheet is mounted only when there is a representative soldier, so without
        // one its ref would have nothing to present.
        if (representativeSoldierId !== undefined) return completeSheetRef.current?.present();
        // Lifts the message above the whole bar. With an inset of 34 that is 16 + 34 + 12 = 62
        // plus the height of the button, and then the usual offset.
        const bar = BAR_PADDING.top + BUTTON_XL_HEIGHT + bottom + BAR_PADDING.bottom;
        AlertDialog.success({ title: t('구매가 완료됐어요.'), bottomOffset: bar + BOTTOM_OFFSET });
      }),
  });

  const open = () => {
    void logEvent(LogEvent.cl.pdsBuy, clickOf(theme));
    purchaseSheetRef.current?.present();
  };

  // Owned goes before expired: a theme that is both reads as owned, and either state disables the
  // button. The loading flag goes to the bar's button and to the sheet alike.
  return (
    <ShadowView
      isShadow
      className="px-4"
      style={{ paddingTop: BAR_PADDING.top, paddingBottom: bottom + BAR_PADDING.bottom }}
    >
      <SolidButton
        size="xl"
        isDisabled={theme.isPurchased || theme.isExpired}
        isLoading={isPurchasing}
        className={theme.isPurchased ? 'bg-theme-neutral-90' : undefined}
        onPress={open}
      >
        <SolidButtonText>
          {t(theme.isPurchased ? '보유중' : theme.isExpired ? '한정상품' : '구매하기')}
        </SolidButtonText>
      </SolidButton>
      <PurchaseBottomSheet
        ref={purchaseSheetRef}
        data={theme}
        isLoading={isPurchasing}
        onPress={() => void purchase(theme.id)}
        onDismiss={onDismiss}
      />
      {representativeSoldierId !== undefined && (
        <PurchaseCompleteBottomSheet
          ref={completeSheetRef}
          data={theme}
          soldierId={representativeSoldierId}
        />
      )}
    </ShadowView>
  );
}
