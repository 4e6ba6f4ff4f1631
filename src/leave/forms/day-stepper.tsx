/*
 * Shows a number of days between a minus and a plus button and keeps no state of its own. A press
 * hands the neighbouring number to the parent through onChange, and the text changes once the
 * parent passes that number back as days.
 */
import MinusIcon from 'lucide-react-native/icons/minus';
import PlusIcon from 'lucide-react-native/icons/plus';
import { View } from 'react-native';

import { OutlineButton, OutlineButtonIcon } from '@/design/button/outline-button';
import type { Glyph } from '@/design/icon';
import { Text } from '@/design/text/text';

interface DayStepperProps {
  /** Names the buttons for screen readers. */
  label: string;
  days: number;
  /**
   * Both bounds can be reached: with a min of 1, minus still works at 2 and sends 1, then is
   * disabled at 1.
   */
  min: number;
  max: number;
  onChange: (days: number) => void;
}

/** A number of days between two buttons. */
export function DayStepper({ label, days, min, max, onChange }: DayStepperProps) {
  return (
    <View className="flex-row items-center gap-3">
      <StepButton
        as={MinusIcon}
        label={`${label} 줄이기`}
        isDisabled={days <= min}
        onPress={() => onChange(days - 1)}
      />
      <Text role="status" className="min-w-5 text-center font-semibold">
        {days}
      </Text>
      <StepButton
        as={PlusIcon}
        label={`${label} 늘리기`}
        isDisabled={days >= max}
        onPress={() => onChange(days + 1)}
      />
    </View>
  );
}

interface StepButtonProps {
  as: Glyph;
  label: string;
  isDisabled: boolean;
  onPress: () => void;
}

/**
 * isDisabled stays in the rest props because it both reaches the button and picks the colour of
 * the icon.
 */
function StepButton({ as, label, ...props }: StepButtonProps) {
  return (
    <OutlineButton variant="tertiary" size="sm" aria-label={label} hitSlop={6} {...props}>
      <OutlineButtonIcon
        as={as}
        className={props.isDisabled ? 'text-semantic-icon-assistive' : 'text-semantic-icon-neutral'}
      />
    </OutlineButton>
  );
}
