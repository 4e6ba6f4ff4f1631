import { cssInterop } from 'nativewind';
import { Svg } from 'react-native-svg';

// On the phone the drawing scales by these two properties, not by its style.
cssInterop(Svg, {
  className: { target: 'style', nativeStyleToProp: { width: true, height: true } },
});

export { Svg };
