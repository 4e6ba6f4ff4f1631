import { useEffect, useEffectEvent, useRef, useState } from 'react';
import { useTranslation } from 'react-i18next';

import { createRewardedAd } from '@/device/admob';
import { Alert } from '@/device/alert';

const LOAD_LIMIT_MS = 5000;

interface AlertTexts {
  title: string;
  message: string;
}

/** Lets the action run for a watched ad. Nobody is held up where no ad can be had. */
export function useRewardAction(
  unitId: string,
  action: () => void,
  { title, message }: AlertTexts,
  { skip = false }: { skip?: boolean } = {},
) {
  const { t } = useTranslation();
  const [ad] = useState(() => createRewardedAd(unitId));
  const [status, setStatus] = useState<'idle' | 'loading' | 'loaded' | 'failed'>(skip ? 'idle' : 'loading');
  const isRewarded = useRef(false);

  const [wasSkipped, setWasSkipped] = useState(skip);
  if (skip !== wasSkipped) {
    setWasSkipped(skip);
    setStatus(skip ? 'idle' : 'loading');
  }

  useEffect(() => {
    if (status !== 'loading') return;
    const timer = setTimeout(() => setStatus('failed'), LOAD_LIMIT_MS);
    const stop = ad.watch((event) => {
      if (event === 'loaded' || event === 'failed') setStatus(event);
    });
    ad.load();
    return () => {
      clearTimeout(timer);
      stop();
    };
  }, [ad, status]);

  const onClosed = useEffectEvent(() => {
    if (isRewarded.current) {
      isRewarded.current = false;
      action();
    }
    setStatus('loading');
  });

  useEffect(() => {
    if (status !== 'loaded') return;
    return ad.watch((event) => {
      if (event === 'earned') isRewarded.current = true;
      if (event === 'closed') onClosed();
    });
  }, [ad, status]);

  const play = () =>
    ad.show().catch(() => {
      // An ad that waited too long has expired.
      setStatus('failed');
      action();
    });

  return {
    isLoading: status === 'loading',
    execute: () => {
      if (status === 'idle' || status === 'failed') action();
      if (status !== 'loaded') return;
      Alert.alert(title, message, [
        { text: t('취소'), style: 'cancel' },
        { text: t('확인'), onPress: play },
      ]);
    },
  };
}
