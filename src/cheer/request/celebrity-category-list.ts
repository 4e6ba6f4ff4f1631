import { createContext, use } from 'react';

import type { CheckedRequest } from './request-celebrity-form-schema';

export type CelebrityType = CheckedRequest['celebrityType'];

/** The categories that a celebrity can be requested for. */
export const CelebrityCategoryListContext = createContext<{
  celebrityCategoryList: readonly CelebrityType[];
}>({ celebrityCategoryList: [] });

export const useCelebrityCategoryListContext = () => use(CelebrityCategoryListContext);
