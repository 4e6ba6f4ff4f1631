import { Pressable, type PressableProps, View } from 'react-native';

/** The gesture system's pressable knows no keyboard in a browser, and the ordinary one no touch area beyond its edges. */
export function GesturePressable({ hitSlop, children, ...props }: PressableProps) {
  const slop =
    typeof hitSlop === 'number' ? { top: hitSlop, right: hitSlop, bottom: hitSlop, left: hitSlop } : hitSlop;
  const area = slop && (
    <View
      className="absolute"
      style={{
        top: -(slop.top ?? 0),
        right: -(slop.right ?? 0),
        bottom: -(slop.bottom ?? 0),
        left: -(slop.left ?? 0),
      }}
    />
  );
  return (
    <Pressable role="button" {...props}>
      {(state) => (
        <>
          {area}
          {typeof children === 'function' ? children(state) : children}
        </>
      )}
    </Pressable>
  );
}
