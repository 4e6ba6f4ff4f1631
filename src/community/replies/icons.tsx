import SendOutline from 'lucide-react-native/icons/send-horizontal';

import type { GlyphProps } from '@/design/icon';

export function SendIcon({ color = 'currentColor', ...props }: GlyphProps) {
  return <SendOutline {...props} color={color} fill={color} />;
}
