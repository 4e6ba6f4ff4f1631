/*
 * Plays the part of the ad library in a browser with test ads, which tell their watchers the same
 * events as on a phone. Whether a request is filled is left to `answerAdRequest`.
 */
import { useEffect, useState } from 'react';

import type * as phone from './admob';
import { answerAdRequest, EmptyBanner, playTestAd, TestBanner } from './test-ads';

function testAd(canEarn: boolean): phone.FullScreenAd {
  const listeners = new Set<(event: phone.AdEvent) => void>();
  const tell = (event: phone.AdEvent) => {
    for (const listener of [...listeners]) listener(event);
  };
  return {
    load: () =>
      answerAdRequest(
        () => tell('loaded'),
        () => tell('failed'),
      ),
    show: async () => {
      // "earned" comes before "closed", as on closing a watcher may already settle whether there
      // is a reward.
      if (await playTestAd(canEarn)) tell('earned');
      tell('closed');
    },
    watch: (listener) => {
      listeners.add(listener);
      return () => listeners.delete(listener);
    },
  };
}

export const startAdmob: typeof phone.startAdmob = async () => undefined;

export const createRewardedAd: typeof phone.createRewardedAd = () => testAd(true);

export const createAppOpenAd: typeof phone.createAppOpenAd = () => testAd(false);

export function AdmobBanner() {
  const [isLoaded, setIsLoaded] = useState(false);
  // What `answerAdRequest` returns serves as the effect's cleanup, so the arrow must go on
  // returning it.
  useEffect(
    () =>
      answerAdRequest(
        () => setIsLoaded(true),
        () => undefined,
      ),
    [],
  );
  return isLoaded ? <TestBanner style={{ width: 320, height: 50 }} /> : <EmptyBanner />;
}
