import { ActivityIndicator, type ActivityIndicatorProps } from 'react-native';

/** In a browser the text colour of a class reaches the spinner only by inheritance. */
export function Spinner(props: ActivityIndicatorProps) {
  return <ActivityIndicator color="currentColor" {...props} />;
}
