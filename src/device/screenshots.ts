import { addScreenshotListener, requestPermissionsAsync } from 'expo-screen-capture';

/** Tells of each screenshot, if the user allows it; answers the function that ends it. */
export function watchScreenshots(onScreenshot: () => void) {
  let isOver = false;
  let subscription: ReturnType<typeof addScreenshotListener> | undefined;
  requestPermissionsAsync().then(
    ({ granted }) => {
      if (granted && !isOver) subscription = addScreenshotListener(onScreenshot);
    },
    () => undefined,
  );
  return () => {
    isOver = true;
    subscription?.remove();
  };
}
