import { useRef } from 'react';
import { type GestureResponderEvent, Pressable, type PressableProps } from 'react-native';

interface DragSafePressableProps extends PressableProps {
  className?: string;
  /** How far a finger may move and still press. */
  tolerance?: number;
}

/** For cards in a swiped carousel: a swipe that ends on one must not open it. */
export function DragSafePressable({ onPress, onPressIn, tolerance = 2, ...props }: DragSafePressableProps) {
  const start = useRef({ x: 0, y: 0 });

  const pressIn = (event: GestureResponderEvent) => {
    start.current = { x: event.nativeEvent.pageX, y: event.nativeEvent.pageY };
    onPressIn?.(event);
  };
  const press = (event: GestureResponderEvent) => {
    const { pageX, pageY } = event.nativeEvent;
    const hasMoved =
      Math.abs(pageX - start.current.x) > tolerance || Math.abs(pageY - start.current.y) > tolerance;
    if (!hasMoved) onPress?.(event);
  };
  return <Pressable role="button" onPressIn={pressIn} onPress={press} {...props} />;
}
