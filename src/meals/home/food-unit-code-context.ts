/*
 * Carries the chosen unit's code to the menu request and header.
 */
import { createProvidedContext } from '@/frame/storage/provided';

export const [FoodUnitCodeContext, useFoodUnitCodeContext] = createProvidedContext<{ foodUnitCode: string }>(
  'Missing FoodUnitCodeContextProvider',
);
