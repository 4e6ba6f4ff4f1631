import { createProvidedContext } from '@/frame/storage/provided';

interface Visibility {
  isVisible: boolean;
  close: () => void;
}

/** Whoever floats a sticker over its screen decides how long it stays. */
export const [VisibilityContext, useVisibilityContext] = createProvidedContext<Visibility>(
  'useVisibilityContext must be used within a VisibilityController',
);
