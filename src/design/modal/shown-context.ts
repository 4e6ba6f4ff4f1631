import { createContext } from 'react';

/** Whether the screen that a modal belongs to is the one shown. */
export const IsShownContext = createContext(true);
