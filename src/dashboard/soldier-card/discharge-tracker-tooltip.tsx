/*
 * Wraps the carousel and hangs a bubble with a caret from its lower edge until the user has
 * pressed a soldier once. Whether it shows is worked out at each render from the stored flag, from
 * whether that flag has been read, and from the carousel's page. Nothing here sets the flag: the
 * press on the soldier's page does.
 */
import type { PropsWithChildren } from 'react';
import { useTranslation } from 'react-i18next';
import { View } from 'react-native';

import { Caret } from '@/design/caret';
import { FadeIn } from '@/design/fade-in';
import { Text } from '@/design/text/text';
import { Language } from '@/frame/languages/languages';
import { useLanguage } from '@/frame/languages/use-language';

import {
  useHasPressedDashboardDischargeTracker,
  useIsDischargeTrackerKnown,
} from './discharge-tracker-store';

interface DischargeTrackerTooltipProps extends PropsWithChildren {
  soldierListLength: number;
  page: number;
}

/** Tells once, over the carousel, that a press opens the calculator. It lets every press through. */
export function DischargeTrackerTooltip({ soldierListLength, page, children }: DischargeTrackerTooltipProps) {
  const { t } = useTranslation();
  const { activeLanguage } = useLanguage();
  const isKnown = useIsDischargeTrackerKnown();
  const hasPressed = useHasPressedDashboardDischargeTracker();
  // Counting pages from 0, the page equal to the number of soldiers is the one after the last of
  // them, where a press opens no calculator. With 2 soldiers the tip can show on pages 0 and 1,
  // but not on page 2.
  const isShown = isKnown && !hasPressed && soldierListLength !== page;

  return (
    <View>
      {children}
      <View className="pointer-events-none absolute -bottom-5 left-8">
        {isShown && (
          <FadeIn duration={200} outDuration={200}>
            <View className="px-6">
              <Caret width={14} height={8} />
            </View>
            <View className="h-8 justify-center rounded-lg bg-[#000000] px-4">
              <Text className="text-label2 text-semantic-static-white">
                {activeLanguage === Language.KO ? '콕 눌러 전역일계산기 크게 보기!' : t('콕 눌러 크게 보기!')}
              </Text>
            </View>
          </FadeIn>
        )}
      </View>
    </View>
  );
}
