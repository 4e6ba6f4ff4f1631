import LikeIcon from 'lucide-react-native/icons/thumbs-up';

import type { GlyphProps } from './icon';

export { LikeIcon };

export const LikedIcon = ({ color = 'currentColor', ...props }: GlyphProps) => (
  <LikeIcon {...props} color={color} fill={color} />
);
