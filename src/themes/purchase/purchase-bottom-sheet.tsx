/*
 * Shows a theme's picture, name and price in a bottom sheet and asks for confirmation. It buys
 * nothing itself: the caller opens it through the ref, runs the purchase when onPress is called,
 * and reports progress through isLoading. For a free theme an ad may come between the press and
 * that call.
 */
import { BottomSheetView } from '@gorhom/bottom-sheet';
import { useRoute } from 'expo-router';
import { Trans, useTranslation } from 'react-i18next';

import { SolidButton, SolidButtonText } from '@/design/button/solid-button';
import { Image } from '@/design/image';
import {
  BottomSheet,
  BottomSheetBody,
  BottomSheetBodyText,
  BottomSheetFooter,
  BottomSheetHeader,
  BottomSheetHeaderCloseButton,
  BottomSheetHeaderText,
  type useBottomSheetRef,
} from '@/design/sheet/bottom-sheet';
import { Text } from '@/design/text/text';
import { AdmobUnitIds } from '@/frame/ads/unit-ids';
import { useRewardedAd } from '@/frame/ads/use-rewarded-ad';
import { LogEvent, logEvent } from '@/frame/analytics/log-event';

import { useThemeName } from '../theme-product';

interface PurchaseBottomSheetProps {
  ref: ReturnType<typeof useBottomSheetRef>;
  /**
   * A price of 0 hides the line about candy and may call for an ad instead.
   */
  data: { id: number; defaultImageUrl: string; name: string; enName: string; price: number };
  /** The purchase is under way: nobody can leave the sheet. */
  isLoading: boolean;
  /**
   * Starts the purchase. On the way through an ad it runs when the reward is earned, not at the
   * press, and without a reward it does not run.
   */
  onPress: () => void;
  onDismiss?: () => void;
}

/** Asks before candy is spent. A theme without a price costs the sight of an ad. */
export function PurchaseBottomSheet({ ref, data, isLoading, onPress, onDismiss }: PurchaseBottomSheetProps) {
  const { t } = useTranslation();
  const { name: routeName } = useRoute();
  const name = useThemeName()(data);
  // Called for every theme, as a hook must not depend on the price. The ad is shown only from the
  // buy handler.
  const ad = useRewardedAd({ adUnitId: AdmobUnitIds.reward.freeThemePurchase, onRewardEarned: onPress });
  // A price of 40 never leads to an ad. A price of 0 does, unless the ad may be skipped; then the
  // press buys at once.
  const isForAd = data.price === 0 && !ad.isRewardedAdSkip;

  const buy = () => {
    void logEvent(LogEvent.cl.bbsBuy);
    // Only one branch may call onPress. Calling it after showing the ad as well would start the
    // purchase twice, since the reward already triggers it.
    if (isForAd) void ad.showRewardedAd();
    else onPress();
  };

  return (
    <BottomSheet
      ref={ref}
      enableBackdropPress={false}
      enableContentPanningGesture={false}
      isLocked={isLoading}
      {...(onDismiss && { onDismiss })}
      onChange={(index) => {
        // Index 0 is the opened sheet and -1 the closed one, so the view is logged on opening and
        // not on closing.
        if (index === 0) {
          void logEvent(LogEvent.pv.buyBottomSheet, { inbound_from: routeName, productId: data.id });
        }
      }}
    >
      <BottomSheetView>
        <BottomSheetHeader titlePosition="center">
          <BottomSheetHeaderText>{t('구매하기')}</BottomSheetHeaderText>
          <BottomSheetHeaderCloseButton disabled={isLoading} />
        </BottomSheetHeader>
        <BottomSheetBody className="items-center px-4 pb-5">
          <Image
            source={data.defaultImageUrl}
            className="my-3 size-[88px] rounded-lg border border-semantic-line-strong"
          />
          {data.price !== 0 && (
            <BottomSheetBodyText className="text-center">
              {t('별사탕 {{count}}개를 사용하여', { count: data.price })}
            </BottomSheetBodyText>
          )}
          <BottomSheetBodyText className="text-center">
            <Trans
              i18nKey="<0>{{name}}</0>을 구매하시겠어요?"
              values={{ name }}
              components={[<Text key="name" className="font-semibold text-semantic-text-normal" />]}
            />
          </BottomSheetBodyText>
        </BottomSheetBody>
        <BottomSheetFooter>
          <SolidButton size="xl" isLoading={ad.isLoading || isLoading} onPress={buy}>
            <SolidButtonText>{t(isForAd ? '광고 보고 구매하기' : '구매하기')}</SolidButtonText>
          </SolidButton>
        </BottomSheetFooter>
      </BottomSheetView>
    </BottomSheet>
  );
}
