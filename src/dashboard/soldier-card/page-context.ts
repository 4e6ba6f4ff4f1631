import { createProvidedContext } from '@/frame/storage/provided';

/** The page that the carousel rests on. */
export const [SoldierPageContext, useSoldierPageContext] = createProvidedContext<{ page: number }>(
  'Missing SoldierPageContextProvider',
);
