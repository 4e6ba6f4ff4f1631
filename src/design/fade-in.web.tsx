import { View } from 'react-native';

import type * as phone from './fade-in';

const distance = { above: -25, below: 25 };

/** The browser's own animation: the library's is large, and every start would load it. */
export const FadeIn: typeof phone.FadeIn = ({ duration, from, outDuration: _, style, ...props }) => {
  const start = { opacity: 0, ...(from && { transform: [{ translateY: distance[from] }] }) };
  const animation = { animationKeyframes: { from: start }, animationDuration: `${duration}ms` };
  return <View style={[style, animation as object]} {...props} />;
};
