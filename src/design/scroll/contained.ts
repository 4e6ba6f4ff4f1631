import type { ViewStyle } from 'react-native';

/** For the rows of a long list: a browser then draws each by itself, not its neighbours again with it. */
export const contained = { contain: 'content' } as ViewStyle;
