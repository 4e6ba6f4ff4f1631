/** A browser doesn't tell of screenshots. */
export const watchScreenshots = (_onScreenshot: () => void) => () => undefined;
