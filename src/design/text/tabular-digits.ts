import type { TextStyle } from 'react-native';

/** Digits of one width, so that numbers keep their places while they change. The class for it does nothing on the phone. */
export const tabularDigits: TextStyle = { fontVariant: ['tabular-nums'] };
