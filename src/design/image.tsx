import { Image as PlatformImage, type ImageProps } from 'expo-image';
import { cssInterop } from 'nativewind';

cssInterop(PlatformImage, { className: 'style' });

/** Without a name it is decoration: a browser would else read its address out. */
export const Image = ({
  alt = '',
  'aria-label': label = alt,
  accessibilityLabel = label,
  ...props
}: ImageProps) => <PlatformImage accessibilityLabel={accessibilityLabel} {...props} />;
