/*
 * Draws one row of a card: a small title above a large value, with an optional explanation behind
 * an info icon and an optional mark at the right. It does no formatting or deciding; callers pass
 * finished texts, and what they leave out is not drawn.
 */
import InfoIcon from 'lucide-react-native/icons/info';
import { View } from 'react-native';
import { FadeIn, FadeOut } from 'react-native-reanimated';

import { Animated } from '@/design/animated';
import { Icon } from '@/design/icon';
import { tabularDigits } from '@/design/text/tabular-digits';
import { Text } from '@/design/text/text';
import * as Tooltip from '@/design/tooltip';

interface CardListItemProps {
  title: string;
  /**
   * Ready to show, unit included. It is held to one line, so a long text is cut off rather than
   * wrapped.
   */
  value: string;
  /** Explains the title to whoever asks. */
  tooltip?: string;
  /** Says at the right that this is reached. */
  mark?: string | false;
}

/** One figure of a card. */
export function CardListItem({ title, value, tooltip, mark }: CardListItemProps) {
  // False is accepted as a mark so that a caller can pass a condition joined to its text directly.
  // The check sign is hidden from screen readers, since the mark already says the same in words.
  return (
    <View className="flex-row items-center justify-between py-3.5">
      <View className="shrink gap-1">
        <View className="flex-row items-center gap-0.5">
          <Text numberOfLines={1} className="shrink text-label2 text-semantic-text-alternative">
            {title}
          </Text>
          {tooltip && <TitleTooltip text={tooltip} />}
        </View>
        <Text numberOfLines={1} className="font-medium text-title3" style={tabularDigits}>
          {value}
        </Text>
      </View>
      {mark && (
        <View className="flex-row items-center gap-1">
          <Text numberOfLines={1} className="font-semibold text-caption1 text-semantic-text-primary">
            {mark}
          </Text>
          <Text aria-hidden numberOfLines={1} className="w-4 text-caption1">
            ✅
          </Text>
        </View>
      )}
    </View>
  );
}

/**
 * Shared by the bubble and its arrow, which have to match to look like one shape.
 */
const BUBBLE = 'rgba(0, 0, 0, 0.95)';

/**
 * The explanation is also the label of the icon, so a screen reader speaks it without the bubble
 * being opened.
 */
function TitleTooltip({ text }: { text: string }) {
  // The hit slop widens the small icon by 8 on each side for the finger, and the right inset keeps
  // the bubble 24 away from the edge of the screen.
  return (
    <Tooltip.Root side="right" arrow={{ width: 8, height: 12, color: BUBBLE }}>
      <Tooltip.Trigger hitSlop={8} aria-label={text}>
        <Icon as={InfoIcon} className="size-4 text-semantic-icon-alternative" />
      </Tooltip.Trigger>
      <Tooltip.Portal>
        <Tooltip.Overlay>
          <Animated.View entering={FadeIn} exiting={FadeOut}>
            <Tooltip.Content
              align="start"
              alignOffset={-9}
              insets={{ right: 24 }}
              className="rounded-lg px-3 py-2"
              style={{ backgroundColor: BUBBLE }}
            >
              <Text className="text-label2 text-semantic-static-white">{text}</Text>
            </Tooltip.Content>
          </Animated.View>
        </Tooltip.Overlay>
      </Tooltip.Portal>
    </Tooltip.Root>
  );
}
