import HeartIcon from 'lucide-react-native/icons/heart';

import type { GlyphProps } from '@/design/icon';

export const FilledHeartIcon = ({ color = 'currentColor', ...props }: GlyphProps) => (
  <HeartIcon {...props} color={color} fill={color} />
);
