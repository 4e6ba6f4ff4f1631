import { useEffect, useEffectEvent, useRef, useState } from 'react';

import { createRewardedAd } from '@/device/admob';

interface RewardedAdOptions {
  adUnitId: string;
  /** Runs when an ad that was watched to its end has closed. */
  onRewardEarned: () => void;
  /** Milliseconds after which an ad that is still loading counts as failed. */
  loadLimit?: number;
  /** Asks for no ad while it is true. */
  skip?: boolean;
}

/** Holds an ad ready that rewards whoever watches it. After each one the next is loaded. */
export function useRewardedAd({ adUnitId, onRewardEarned, loadLimit, skip = false }: RewardedAdOptions) {
  const [ad] = useState(() => createRewardedAd(adUnitId));
  const [status, setStatus] = useState<'idle' | 'loading' | 'loaded' | 'failed'>(skip ? 'idle' : 'loading');
  const isEarned = useRef(false);
  const isPlaying = useRef(false);

  const [wasSkipped, setWasSkipped] = useState(skip);
  if (skip !== wasSkipped) {
    setWasSkipped(skip);
    setStatus(skip ? 'idle' : 'loading');
  }

  const onClosed = useEffectEvent(() => {
    isPlaying.current = false;
    setStatus('loading');
    if (!isEarned.current) return;
    isEarned.current = false;
    onRewardEarned();
  });

  useEffect(
    () =>
      ad.watch((event) => {
        if (event === 'earned') isEarned.current = true;
        else if (event === 'closed') onClosed();
        else if (isPlaying.current) {
          isPlaying.current = false;
          setStatus('failed');
        }
        // One that comes too late changes nothing.
        else setStatus((before) => (before === 'loading' ? event : before));
      }),
    [ad],
  );

  useEffect(() => {
    if (status !== 'loading') return;
    const timer = loadLimit === undefined ? undefined : setTimeout(() => setStatus('failed'), loadLimit);
    ad.load();
    return () => clearTimeout(timer);
  }, [ad, status, loadLimit]);

  return {
    isLoading: status === 'loading',
    /** No ad can be had: whatever it would reward is free. */
    isRewardedAdSkip: status === 'idle' || status === 'failed',
    /** Answers false when the ad can't be played, having waited too long. */
    showRewardedAd: async () => {
      if (isPlaying.current) return true;
      isPlaying.current = true;
      try {
        await ad.show();
        return true;
      } catch {
        isPlaying.current = false;
        setStatus('failed');
        return false;
      }
    },
  };
}
