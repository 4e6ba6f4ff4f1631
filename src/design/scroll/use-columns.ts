import { useWindowSize } from '../window-size';

/** How many columns keep a grid's cells about as large as on a phone, which has `onPhone` of them. */
export const useColumns = (onPhone: number) =>
  Math.max(onPhone, Math.floor((useWindowSize().width * onPhone) / 400));
