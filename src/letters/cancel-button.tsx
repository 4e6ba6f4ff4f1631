import { SubAppBarLeft } from '@/design/app-bar/sub-app-bar';
import { SlopPressable } from '@/design/slop-pressable';
import { Text } from '@/design/text/text';

/** Around a word in a top bar. */
export const BAR_TEXT_SLOP = { top: 12, bottom: 12, left: 16, right: 16 };

/** Stands in a top bar in place of the way back, and ends what the screen is being used for. */
export function CancelButton({ onPress }: { onPress: () => void }) {
  return (
    <SubAppBarLeft>
      <SlopPressable role="button" hitSlop={BAR_TEXT_SLOP} onPress={onPress}>
        <Text className="text-semantic-text-neutral">취소</Text>
      </SlopPressable>
    </SubAppBarLeft>
  );
}
