import PenIcon from 'lucide-react-native/icons/pencil';
import { Pressable } from 'react-native';

import { Icon } from './icon';
import { Spinner } from './spinner';
import { colorOf } from './tokens/colors';

interface FloatingWriteButtonProps {
  label: string;
  /** Shows that something must be asked first. */
  isLoading?: boolean;
  /** The screen's own edge, where nothing else keeps it clear. */
  bottomInset?: number;
  onPress: () => void;
}

/** A round button over the end of a list, for those who want to add to it. */
export function FloatingWriteButton({
  label,
  isLoading = false,
  bottomInset = 0,
  onPress,
}: FloatingWriteButtonProps) {
  return (
    <Pressable
      role="button"
      aria-label={label}
      aria-busy={isLoading}
      onPress={onPress}
      className="absolute right-4 size-14 items-center justify-center rounded-full bg-semantic-fill-interactive-primary active:bg-semantic-fill-interactive-primary-pressed"
      style={{ bottom: bottomInset + 16, boxShadow: '0px 2px 8px 0px rgba(0, 0, 0, 0.2)' }}
    >
      {isLoading ? (
        <Spinner color={colorOf('semantic-icon-inverse')} />
      ) : (
        <Icon as={PenIcon} className="text-semantic-icon-inverse" />
      )}
    </Pressable>
  );
}
