import { View } from 'react-native';

/** How far the way to a menu has come: finding, choosing, allergens. */
export function ProgressBar({ step }: { step: 1 | 2 }) {
  return (
    <View
      role="progressbar"
      aria-valuemin={0}
      aria-valuemax={3}
      aria-valuenow={step}
      className="h-1 bg-semantic-fill-interactive-quaternary"
    >
      <View className="h-full bg-semantic-fill-primary" style={{ width: `${(step / 3) * 100}%` }} />
    </View>
  );
}
