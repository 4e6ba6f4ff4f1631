/**
 * All that a start doesn't show. It is one piece, since the bundler puts whatever two pieces share among the code
 * that every start loads: a second `import()` of our own code would make the start heavier, not lighter.
 */
export { laterParts } from './later-parts';
export { ReducedMotionConfig, ReduceMotion } from 'react-native-reanimated';
export { Catalogue } from '@/design/catalogue/catalogue';

export const screens = require.context(
  '../routes',
  true,
  /^\.\/(?!\(unauthenticated\)\/(login|onboarding)\/|\(authenticated\)\/\(tabs\)\/index)(?!.*_layout).*\.tsx$/,
);
