import { createContext, use } from 'react';

export const TabContext = createContext<{ size: 'md' | 'sm' } | undefined>(undefined);

export function useTabContext() {
  const context = use(TabContext);
  if (!context) throw new Error('Missing TabContextProvider');
  return context;
}
