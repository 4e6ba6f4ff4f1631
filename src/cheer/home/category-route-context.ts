import { createProvidedContext } from '@/frame/storage/provided';

/** The category whose page this is. The page of all celebrities has none. */
export const [CategoryRouteContext, useCategoryRouteContext] = createProvidedContext<{
  categoryId: number | null;
  categoryName: string;
}>('Missing CategoryRouteContextProvider');
