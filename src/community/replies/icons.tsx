import SendOutline from 'lucide-react-native/icons/send-horizontal';
import ThumbsUp from 'lucide-react-native/icons/thumbs-up';

import type { GlyphProps } from '@/design/icon';

export { ThumbsUp as LikeIcon };

export function LikedIcon({ color = 'currentColor', ...props }: GlyphProps) {
  return <ThumbsUp {...props} color={color} fill={color} />;
}

export function SendIcon({ color = 'currentColor', ...props }: GlyphProps) {
  return <SendOutline {...props} color={color} fill={color} />;
}
