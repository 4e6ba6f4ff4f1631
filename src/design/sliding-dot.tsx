import { Animated, type StyleProp, useWindowDimensions, View, type ViewStyle } from 'react-native';

interface SlidingDotProps {
  /** One dot for each item. */
  data: readonly unknown[];
  /** How far the pager is scrolled. */
  scrollX: Animated.Value | Animated.AnimatedMultiplication<number>;
  dotSize?: number;
  marginHorizontal?: number;
  /** Of the mark that slides. */
  slidingColor?: string;
  dotOpacity?: number;
  containerStyle?: StyleProp<ViewStyle>;
}

/** The dots under a pager, with a mark that slides over them as the pages move. */
export function SlidingDot({
  data,
  scrollX,
  dotSize = 12,
  marginHorizontal = 3,
  slidingColor = '#2a2a2a',
  dotOpacity = 0.4,
  containerStyle,
}: SlidingDotProps) {
  const { width } = useWindowDimensions();
  const steps = Math.max(data.length - 1, 1);
  const dot = { width: dotSize, height: dotSize, borderRadius: dotSize / 2, marginHorizontal };
  const translateX = scrollX.interpolate({
    inputRange: [0, steps * Math.max(width, 1)],
    outputRange: [0, steps * (dotSize + 2 * marginHorizontal)],
    extrapolate: 'clamp',
  });

  return (
    <View
      style={[
        { position: 'absolute', bottom: 30, flexDirection: 'row', alignSelf: 'center' },
        containerStyle,
      ]}
    >
      <View style={{ flexDirection: 'row' }}>
        {data.map((_, index) => (
          <View key={index} style={[dot, { backgroundColor: '#dcdcdc', opacity: dotOpacity }]} />
        ))}
        {data.length > 0 && (
          <Animated.View
            style={[
              dot,
              { position: 'absolute', left: 0, backgroundColor: slidingColor, transform: [{ translateX }] },
            ]}
          />
        )}
      </View>
    </View>
  );
}
