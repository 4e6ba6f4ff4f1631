import { cssInterop } from 'nativewind';
import { type ComponentType, createContext, use } from 'react';
import type { StyleProp, ViewStyle } from 'react-native';

import { cn } from './cn';

/** What every glyph understands, those of the icon library and our own alike. */
export interface GlyphProps {
  size?: number | string;
  color?: string;
  strokeWidth?: number | string;
  style?: StyleProp<ViewStyle>;
}

export type Glyph = ComponentType<GlyphProps>;

export interface IconProps extends GlyphProps {
  as: Glyph;
  className?: string | undefined;
}

/** Icon classes that a container hands to every icon inside it. */
export const IconClassContext = createContext<string | undefined>(undefined);

function StyledGlyph({ as: Drawing, ...props }: IconProps) {
  return <Drawing {...props} />;
}

// On the phone a vector has no text colour to inherit: the resolved classes become its properties.
cssInterop(StyledGlyph, {
  className: { target: 'style', nativeStyleToProp: { width: 'size', color: 'color' } },
});

export function Icon({ className, ...props }: IconProps) {
  const inherited = use(IconClassContext);
  return <StyledGlyph className={cn('size-6 text-semantic-icon-normal', inherited, className)} {...props} />;
}

/** The same glyph with its inside in its colour. */
export const filled = (Outline: ComponentType<GlyphProps & { fill?: string }>): Glyph =>
  function FilledGlyph({ color = 'currentColor', ...props }) {
    return <Outline {...props} color={color} fill={color} />;
  };
