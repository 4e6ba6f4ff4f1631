/*
 * Draws an info icon that opens a tooltip with a bulleted explanation of the recommendations. The
 * trigger stays in the section's header, while the content is rendered through a portal and fades
 * in and out. Its width follows the window up to a limit, and the margins, colours and text style
 * it needs are constants shared between its parts.
 */
import InfoIcon from 'lucide-react-native/icons/info';
import { useWindowDimensions } from 'react-native';
import { FadeIn, FadeOut } from 'react-native-reanimated';

import { Animated } from '@/design/animated';
import { Icon } from '@/design/icon';
import { bulletCounterRenderer, MarkedList } from '@/design/list-bullets';
import { Text } from '@/design/text/text';
import { colorOf } from '@/design/tokens/colors';
import * as Tooltip from '@/design/tooltip';

/**
 * Each line is also its own React key, so no two may be the same.
 */
const LINES = [
  '브람벨트 추천은 파트너 프로모션 혜택과 추천 무료 혜택으로 구성되어 있어요.',
  '혜택율, 선호도, 혜택 경쟁력 등을 반영해 노출 순서를 정렬해요.',
  '고객 편의 및 만족도 향상을 위한 추가적인 요소가 반영될 수 있어요.',
];
const MAX_WIDTH = 402;
/**
 * Used twice, for the insets and for the width below. The two must match, or the box would not fit
 * between its margins.
 */
const MARGIN = 16;
const insets = { left: MARGIN, right: MARGIN };
/**
 * The arrow has the same colour token as the box's background class, so that the two look like one
 * shape. Change them together.
 */
const arrow = { width: 14, height: 8, color: colorOf('theme-neutral-20') };
const textClassName = 'text-label2 text-semantic-text-inverse';

export function RecommendationTooltip() {
  // Read from a hook so that the box follows a rotated or resized window. A width of 390 gives 390
  // - 32 = 358; from 434 upwards the box stays at 402.
  const { width } = useWindowDimensions();
  return (
    <Tooltip.Root side="bottom" arrow={arrow}>
      <Tooltip.Trigger hitSlop={8} aria-label="브람벨트 추천 안내">
        <Icon as={InfoIcon} className="size-4 text-semantic-icon-alternative" />
      </Tooltip.Trigger>
      <Tooltip.Portal>
        <Tooltip.Overlay>
          <Animated.View entering={FadeIn} exiting={FadeOut}>
            <Tooltip.Content
              insets={insets}
              className="rounded-lg bg-theme-neutral-20 px-4 py-3"
              style={{ width: Math.min(width - 2 * MARGIN, MAX_WIDTH) }}
            >
              <MarkedList
                counterRenderer={bulletCounterRenderer}
                markerTextClassName={textClassName}
                className="gap-1"
              >
                {LINES.map((line) => (
                  <Text key={line} className={textClassName}>
                    {line}
                  </Text>
                ))}
              </MarkedList>
            </Tooltip.Content>
          </Animated.View>
        </Tooltip.Overlay>
      </Tooltip.Portal>
    </Tooltip.Root>
  );
}
