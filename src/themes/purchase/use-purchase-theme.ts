/*
 * Sends the purchase of a theme and, once it succeeds, marks the theme as owned in the Apollo
 * cache before the caller is told. Refusals with a known code get their own warning above the
 * sheet's footer; other failures are left to the shared error handler.
 */
import { useMutation } from '@apollo/client/react';
import { useRoute } from 'expo-router';
import { useTranslation } from 'react-i18next';
import { useSafeAreaInsets } from 'react-native-safe-area-context';

import { BUTTON_XL_HEIGHT } from '@/design/button/solid-button';
import { AlertDialog } from '@/design/toast/alert-dialog';
import { BOTTOM_OFFSET } from '@/design/toast/toast-host';
import { useOneAtATime } from '@/design/use-one-at-a-time';
import { LogEvent, logEvent } from '@/frame/analytics/log-event';
import { graphql } from '@/frame/data/graphql';
import { useCreateMutationErrorHandler } from '@/frame/errors/handlers';

const purchaseProfileProductMutation = graphql(`
  mutation PurchaseProfileProduct($profileProductId: Int!) {
    purchaseProfileProduct(profileProductId: $profileProductId) {
      __typename
      id
    }
  }
`);

/**
 * The keys are the error codes the handler looks up, and the texts are translated only when shown.
 */
const REFUSALS = {
  PRODUCT_NOT_FOUND_ERROR: '상품을 찾을 수 없습니다.',
  STOCK_QUANTITY_NOT_ENOUGH_ERROR: '상품이 품절되었습니다.',
  PRODUCT_EXPIRED_ERROR: '구매 가능 기한이 지난 상품입니다.',
  PRODUCT_ALREADY_PURCHASE_ERROR: '이미 구매한 상품입니다.',
  ACCOUNT_BALANCE_NOT_ENOUGH_ERROR: '재화가 부족합니다.',
} as const;

/** Puts a toast on the upper edge of a sheet's footer. */
export const useBottomSheetBottomOffset = () =>
  useSafeAreaInsets().bottom + 16 + BUTTON_XL_HEIGHT + BOTTOM_OFFSET;

interface PurchaseOptions {
  /** Lifts the alerts for failures that are not the theme's own. */
  alertOffset?: number;
  /** Runs when the theme is the user's, and every list knows it. */
  onPurchased: (themeId: number) => void;
}

export function usePurchaseTheme({ alertOffset, onPurchased }: PurchaseOptions) {
  const { t } = useTranslation();
  const { name } = useRoute();
  const bottomOffset = useBottomSheetBottomOffset();
  const [send, { loading }] = useMutation(purchaseProfileProductMutation);
  // The offset for other failures is left out when not given, rather than passed as undefined, so
  // it cannot override a default.
  const handleError = useCreateMutationErrorHandler({
    handlers: Object.fromEntries(
      Object.entries(REFUSALS).map(([code, text]) => [
        code,
        () => AlertDialog.warning({ title: t(text), bottomOffset }),
      ]),
    ),
    ...(alertOffset !== undefined && { bottomOffset: alertOffset }),
  });
  // The loading flag shows only with the next render; this guard holds off a second press that
  // comes before it.
  const { run } = useOneAtATime();

  const purchase = async (themeId: number) => {
    const answer = await run(() =>
      send({
        variables: { profileProductId: themeId },
        // Runs before the awaited answer resolves, so the cache is up to date when onPurchased is
        // called. The answer brings no isPurchased, hence the write by hand, to ProfileProduct:4
        // for theme 4.
        update: (cache) => {
          cache.modify({
            id: cache.identify({ __typename: 'ProfileProduct', id: themeId }) ?? '',
            fields: { isPurchased: () => true },
          });
        },
      }).catch(handleError),
    );
    // Without an answer nothing is logged and onPurchased does not run, so the theme tab's sheet
    // is not dismissed.
    if (!answer) return;
    void logEvent(LogEvent.event.buyProductComplete, { inbound_from: name, product_id: themeId });
    onPurchased(themeId);
  };

  return { purchase, isPurchasing: loading };
}
