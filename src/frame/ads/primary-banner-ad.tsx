import { useEffect, useRef, useState } from 'react';
import { View } from 'react-native';

import { watchForeground } from '@/device/foreground';
import { type PrimaryBannerHandle, type PrimaryBannerProps, PrimaryBannerView } from '@/device/primary-ads';
import { useWindowSize } from '@/design/window-size';

const LONG_ABSENCE_MS = 10_000;

/** Every banner of the primary network. The network's view must not be part of a screen's first drawing. */
export function BasePrimaryBannerAd({ style, ...props }: PrimaryBannerProps) {
  const [isMounted, setIsMounted] = useState(false);
  // The second drawing is the purpose.
  // eslint-disable-next-line react-hooks/set-state-in-effect
  useEffect(() => setIsMounted(true), []);
  return isMounted ? <PrimaryBannerView isAutoLoadOn style={style} {...props} /> : <View style={style} />;
}

/** A banner as wide as the window that loads a new ad when the user comes back after a while. */
export function PrimaryBannerAd({ style, ...props }: Omit<PrimaryBannerProps, 'ref'>) {
  const banner = useRef<PrimaryBannerHandle>(null);

  useEffect(() => {
    let leftAt: number | undefined;
    return watchForeground({
      onLeave: () => {
        leftAt = Date.now();
      },
      onReturn: () => {
        if (leftAt !== undefined && Date.now() - leftAt > LONG_ABSENCE_MS) banner.current?.load();
        leftAt = undefined;
      },
    });
  }, []);

  return (
    <BasePrimaryBannerAd
      ref={banner}
      style={[{ width: useWindowSize().width, height: 52 }, style]}
      {...props}
    />
  );
}
