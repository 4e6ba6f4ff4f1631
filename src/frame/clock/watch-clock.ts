import { watchForeground } from '@/device/foreground';

/** Makes a subscription that tells whenever the moment `getNext` has come, again and again. */
export const watchClock = (getNext: () => number) => (onChange: () => void) => {
  let timer: ReturnType<typeof setTimeout>;
  const arm = () => {
    clearTimeout(timer);
    timer = setTimeout(() => {
      onChange();
      arm();
    }, getNext() - Date.now());
  };
  arm();
  // A phone's timers stand still while it sleeps.
  const stopWatching = watchForeground({
    onReturn: () => {
      onChange();
      arm();
    },
  });
  return () => {
    clearTimeout(timer);
    stopWatching();
  };
};
