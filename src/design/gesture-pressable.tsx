import { cssInterop } from 'nativewind';
import { Pressable, type PressableProps } from 'react-native-gesture-handler';

cssInterop(Pressable, { className: 'style' });

export type GesturePressableProps = Omit<PressableProps, 'ref'>;
export type GesturePressEvent = Parameters<NonNullable<PressableProps['onPress']>>[0];

/** A pressable of the gesture system: it works inside native sheets, where the ordinary one hears nothing. */
export function GesturePressable({
  role,
  accessibilityRole = role === 'link' ? 'link' : 'button',
  accessibilityState,
  'aria-busy': busy = accessibilityState?.busy,
  'aria-disabled': disabled = accessibilityState?.disabled,
  'aria-label': label,
  ...props
}: GesturePressableProps) {
  return (
    <Pressable
      accessibilityLabel={label}
      accessibilityRole={accessibilityRole}
      accessibilityState={{ ...accessibilityState, busy, disabled }}
      {...props}
    />
  );
}
