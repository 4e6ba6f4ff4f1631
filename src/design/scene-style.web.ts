import type * as phone from './scene-style';

/** A browser would go on drawing hidden tabs under the shown one, and its keyboard would walk through them. */
export const sceneStyle: typeof phone.sceneStyle = (isShown) => ({ display: isShown ? 'flex' : 'none' });
