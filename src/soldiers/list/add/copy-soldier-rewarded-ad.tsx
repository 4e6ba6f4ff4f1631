/*
 * Shares one rewarded ad among the rows and remembers the action it was started for. A row's
 * execute stores its action and starts the ad's flow, whose callback runs whatever is stored by
 * then.
 */
import { type PropsWithChildren, useRef } from 'react';

import { useCopySoldierAd } from '@/cheer/copy-soldier/use-copy-soldier-ad';
import { createProvidedContext } from '@/frame/storage/provided';

import { useSoldierListContext } from '../stores';

interface RewardedAd {
  isLoading: boolean;
  /** Runs the action for a watched ad; the first soldier costs none. */
  execute: (action: () => void) => void;
}

const [CopySoldierRewardedAdContext, useCopySoldierRewardedAdContext] = createProvidedContext<RewardedAd>(
  'Missing CopySoldierRewardedAdContextProvider',
);
export { useCopySoldierRewardedAdContext };

/** One ad for all rows. */
export function CopySoldierRewardedAdContextProvider({ children }: PropsWithChildren) {
  const pendingAction = useRef<() => void>(undefined);
  const { isLoading, execute } = useCopySoldierAd(() => pendingAction.current?.(), {
    isFirst: useSoldierListContext().length === 0,
  });
  const executeWith = (action: () => void) => {
    // This must come before execute: a callback that ran at once would otherwise find the former
    // action, or none.
    pendingAction.current = action;
    execute();
  };
  return (
    <CopySoldierRewardedAdContext value={{ isLoading, execute: executeWith }}>
      {children}
    </CopySoldierRewardedAdContext>
  );
}
