/*
 * A View that underlines and tints its content on demand, and otherwise stays plain.
 */
import { View, type ViewProps } from 'react-native';

import { cn } from '@/design/cn';

interface DeliciousMarkProps extends ViewProps {
  isDelicious?: boolean;
  className?: string;
}

/** Runs a highlighter under the name of a favourite dish. */
export function DeliciousMark({ isDelicious = true, className, ...props }: DeliciousMarkProps) {
  // The negative margin takes back the height of the line, so marked and unmarked names sit alike.
  return (
    <View
      className={cn(
        isDelicious &&
          '-mb-0.5 border-b-2 border-semantic-accent-highlight-strong bg-semantic-accent-highlight-subtle px-0.5',
        className,
      )}
      {...props}
    />
  );
}
