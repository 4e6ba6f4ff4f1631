import { createContext, use } from 'react';
import { Text as PlatformText, type TextProps as PlatformTextProps } from 'react-native';

import { cn } from '../cn';

/** Text classes that a container hands to every text inside it. */
export const TextClassContext = createContext<string | undefined>(undefined);

export interface TextProps extends PlatformTextProps {
  className?: string | undefined;
}

export function Text({ className, style, ...props }: TextProps) {
  const inherited = use(TextClassContext);
  return (
    <PlatformText
      allowFontScaling={false}
      className={cn('font-regular text-body1 text-semantic-text-normal', inherited, className)}
      style={[{ includeFontPadding: false, textAlignVertical: 'center' }, style]}
      {...props}
    />
  );
}
