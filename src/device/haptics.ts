import { impactAsync, ImpactFeedbackStyle } from 'expo-haptics';

/** A tick under the finger. A phone that can't do it stays still. */
export const tick = () => void impactAsync(ImpactFeedbackStyle.Light).catch(() => undefined);
