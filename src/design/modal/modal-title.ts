import { createContext } from 'react';

/** The id that the title of a dialog or sheet takes, so that the whole is named after it. */
export const ModalTitleContext = createContext<string | undefined>(undefined);
