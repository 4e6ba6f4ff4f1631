/*
 * Shows a soldier's percentage as a column that fills up live, with confetti at the end. A loop
 * reads the percentage from the soldier instance again and again and keeps it in state, which sets
 * both the fill and the label. At 100 the loop stops and the parent is told, which then adds the
 * confetti.
 */
import CloseIcon from 'lucide-react-native/icons/x';
import { useEffect, useState } from 'react';
import { useTranslation } from 'react-i18next';
import { View } from 'react-native';

import { Icon } from '@/design/icon';
import { SafeAreaViewFixed } from '@/design/safe-area-view-fixed';
import { SlopPressable } from '@/design/slop-pressable';
import { tabularDigits } from '@/design/text/tabular-digits';
import { Text } from '@/design/text/text';
import { type FragmentOf, graphql, readFragment } from '@/frame/data/graphql';
import { useLeaveScreen } from '@/frame/routing/use-leave-screen';
import type { SoldierInstance } from '@/soldiers/records/soldier-context';
import { createSoldierInstance, createSoldierInstanceFragment } from '@/soldiers/records/soldier-instance';
import { themeIdOf, ThemeIdStyleMap } from '@/soldiers/records/themes';
import { useThrottleRafLoop } from '@/soldiers/status/percent/use-throttle-raf-loop';

import { ConfettiFall } from '@/design/confetti-fall';

export const viewPercentFragment = graphql(
  `
    fragment ViewPercentFragment on SoldierV2 {
      id
      themeId
      ...CreateSoldierInstanceFragment
    }
  `,
  [createSoldierInstanceFragment],
);

export function ViewPercent({ data }: { data: FragmentOf<typeof viewPercentFragment> }) {
  const soldier = readFragment(viewPercentFragment, data);
  // Goes from false to true and never back while the screen is mounted.
  const [isOver, setIsOver] = useState(false);

  return (
    <View className="flex-1" style={ThemeIdStyleMap[themeIdOf(soldier.themeId)]}>
      <SafeAreaViewFixed edges={['top']} className="bg-calculator-main1">
        <View className="flex-1">
          <Percent soldier={createSoldierInstance(soldier)} onEnd={() => setIsOver(true)} />
          <CloseButton />
          {isOver && <ConfettiFall scale={1.2} />}
        </View>
      </SafeAreaViewFixed>
    </View>
  );
}

/**
 * The z-order keeps the button above the confetti, which is drawn after it.
 */
function CloseButton() {
  const { t } = useTranslation();
  return (
    <View className="absolute right-3 top-2 z-10">
      <SlopPressable role="button" aria-label={t('닫기')} hitSlop={12} onPress={useLeaveScreen()}>
        <Icon as={CloseIcon} className="text-calculator-text2" />
      </SlopPressable>
    </View>
  );
}

function Percent({ soldier, onEnd }: { soldier: SoldierInstance; onEnd: () => void }) {
  // Read at once, so the first frame shows the true figure and doesn't start from zero.
  const [percent, setPercent] = useState(() => soldier.percent());
  const [stop] = useThrottleRafLoop(() => setPercent(soldier.percent()), true);
  // Only exactly 100 counts. The label can get there sooner, since it rounds to ten decimals:
  // 99.99999999999 reads 100.0000000000 while the loop still runs.
  const isOver = percent === 100;

  // Also runs after the first render, so a soldier who is at 100 already gets the confetti
  // straight away. It can run again when the parent passes a new onEnd, so both calls have to bear
  // being repeated.
  useEffect(() => {
    if (!isOver) return;
    stop();
    onEnd();
  }, [isOver, stop, onEnd]);

  // Fill and label take their percentages of the same height. A track of 414 has 7 of padding
  // above and below, which leaves 400, and the label's box leaves out 14 at the top; at 25% both
  // stand at 100.
  return (
    <View className="my-[65.5px] flex-1">
      <View className="mx-[67.5px] flex-1 rounded-3xl bg-[rgba(0,0,0,0.2)] p-[7px]">
        <View className="flex-1 justify-end overflow-hidden rounded-2xl bg-calculator-main2">
          <View className="bg-calculator-point1" style={{ height: `${percent}%` }} />
        </View>
      </View>
      {/* As high as the inside of the track, so that the label rides on the fill. */}
      <View className="absolute inset-x-0 bottom-0 top-[14px]">
        <View className="absolute inset-x-0 pb-3" style={{ bottom: `${percent}%` }}>
          <Text className="text-center font-bold text-[24px] text-calculator-point1" style={tabularDigits}>
            {percent.toFixed(10)}%
          </Text>
        </View>
      </View>
    </View>
  );
}
