import type { SceneRendererProps } from 'react-native-tab-view';

export interface ArrivalProps {
  index: number;
  /** The index that the pages stand at, with the part of the way to the next. */
  position: SceneRendererProps['position'];
  onArrive: () => void;
}

/** The phone tells at once where a swipe leads. */
export const Arrival = (_: ArrivalProps) => null;
