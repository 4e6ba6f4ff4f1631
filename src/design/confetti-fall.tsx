import { View } from 'react-native';

import { Animated } from '@/design/animated';
import { windowSize } from '@/design/window-size';

const FALL_DURATION = 6000;
const INTERVAL = 30;
/** From the first piece's start until the last has fallen. */
export const CONFETTI_BURST_DURATION = 2 * FALL_DURATION;
const COLORS = ['#ff6363', '#ffe347', '#3fb382', '#69a5ff', '#ff9200', '#b18cff', '#ffb5b5', '#97dbbf'];
const WIDTH = 9;
const HEIGHT = 15;

/** Looks random, and is the same at every start. */
const scatter = (index: number, salt: number) => {
  const value = Math.sin(index * 127.1 + salt * 311.7) * 43_758.5453;
  return value - Math.floor(value);
};

/** The ways down. A few are enough: the pieces start at different times and places. */
const paths = Array.from({ length: 12 }, (_, index) => {
  const drift = (scatter(index, 1) - 0.5) * 140;
  const turns = (scatter(index, 2) < 0.5 ? -1 : 1) * (360 + scatter(index, 3) * 540);
  const flips = 720 + scatter(index, 4) * 1080;
  const at = (share: number) => ({
    transform: [
      { translateX: drift * share + Math.sin(share * Math.PI * 3) * 18 },
      { translateY: (windowSize.height + 3 * HEIGHT) * share },
      { rotateZ: `${turns * share}deg` },
      { rotateX: `${flips * share}deg` },
    ],
  });
  return {
    from: at(0),
    '17%': at(0.17),
    '33%': at(0.33),
    '50%': at(0.5),
    '67%': at(0.67),
    '83%': at(0.83),
    to: at(1),
  };
});

const pieces = Array.from({ length: FALL_DURATION / INTERVAL }, (_, index) => ({
  position: 'absolute' as const,
  left: `${scatter(index, 5) * 104 - 4}%` as const,
  top: -2 * HEIGHT,
  width: WIDTH,
  height: index % 3 === 0 ? WIDTH : HEIGHT,
  borderRadius: index % 3 === 0 ? WIDTH / 2 : 1.5,
  backgroundColor: COLORS[index % COLORS.length],
  animationName: paths[index % paths.length],
  animationDuration: FALL_DURATION,
  animationDelay: index * INTERVAL,
  animationTimingFunction: 'linear' as const,
}));

interface ConfettiFallProps {
  scale?: number;
  /** Otherwise each piece falls once. */
  isEndless?: boolean;
}

/** Confetti over all of its parent, for as long as it is mounted. No script runs while it falls. */
export function ConfettiFall({ scale = 1, isEndless = true }: ConfettiFallProps) {
  return (
    <View aria-hidden pointerEvents="none" className="absolute inset-0 overflow-hidden">
      {pieces.map((style, index) => (
        <Animated.View
          key={index}
          style={[
            style,
            { animationIterationCount: isEndless ? 'infinite' : 1 },
            scale !== 1 && { width: style.width * scale, height: style.height * scale },
          ]}
        />
      ))}
    </View>
  );
}
