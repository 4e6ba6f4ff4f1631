import { KeyboardAvoidingView, type KeyboardAvoidingViewProps } from 'react-native-keyboard-controller';

/** Holds a whole screen and keeps its content above the keyboard. */
export function FullKeyboardAvoidingView({ style, ...props }: KeyboardAvoidingViewProps) {
  return <KeyboardAvoidingView behavior="padding" style={[{ flex: 1 }, style]} {...props} />;
}
