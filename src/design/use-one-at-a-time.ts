import { useRef, useState } from 'react';

/**
 * Runs an action, and passes over whatever is asked for until it has ended. A button that is only drawn as busy could
 * still take a second press before that.
 */
export function useOneAtATime() {
  const isUnderWay = useRef(false);
  const [isBusy, setIsBusy] = useState(false);
  const run = async <Result>(action: () => Promise<Result>): Promise<Result | undefined> => {
    if (isUnderWay.current) return undefined;
    isUnderWay.current = true;
    setIsBusy(true);
    return action().finally(() => {
      isUnderWay.current = false;
      setIsBusy(false);
    });
  };
  return { run, isBusy };
}
