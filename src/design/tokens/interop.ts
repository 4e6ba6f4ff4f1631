import './global.css';

import { BottomSheetTextInput } from '@gorhom/bottom-sheet';
import { FlashList } from '@shopify/flash-list';
import { Image } from 'expo-image';
import { cssInterop } from 'nativewind';
import { Pressable, TextInput } from 'react-native-gesture-handler';
import Animated from 'react-native-reanimated';

// Class names for views of libraries; those of the platform have them already.
// This file is loaded once, before the first view is drawn.
cssInterop(Animated.View, { className: 'style' });
cssInterop(Image, { className: 'style' });
cssInterop(Pressable, { className: 'style' });
cssInterop(TextInput, { className: 'style' });
cssInterop(BottomSheetTextInput, { className: 'style' });
cssInterop(FlashList, { contentContainerClassName: 'contentContainerStyle' });

type Assign = (parent: Record<string, unknown>, value: unknown, config: Target, options?: object) => void;
type Target = string[] | { target: string[] };

// The kit adds a view's classes to the very list that the view gave as its style. The React compiler
// keeps such lists from one drawing to the next, so the classes of earlier states would stay in force.
// eslint-disable-next-line @typescript-eslint/no-require-imports
const kit = require('react-native-css-interop/dist/shared') as { assignToTarget: Assign };
const { assignToTarget } = kit;
kit.assignToTarget = (parent, value, config, options) => {
  const [property, ...rest] = Array.isArray(config) ? config : config.target;
  if (property !== undefined && rest.length === 0) {
    const list = parent[property];
    if (Array.isArray(list)) parent[property] = [...(list as unknown[])];
  }
  assignToTarget(parent, value, config, options);
};
