import { useWindowSize } from '../window-size';

/** Whether the window is lower than the smallest phone held upright. */
export const useIsLowWindow = () => useWindowSize().height < 640;
