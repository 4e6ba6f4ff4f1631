import { useWindowSize } from '../window-size';

/** Whether the window is lower than what the bars of a browser leave of the smallest phone held upright. */
export const useIsLowWindow = () => useWindowSize().height < 560;
