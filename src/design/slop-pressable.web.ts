// The browser's ordinary pressable has no `hitSlop`.
export { GesturePressable as SlopPressable } from './gesture-pressable';
