/*
 * Plays the primary ad network in the browser with test ads. Banner, native and popup requests all
 * go through answerAdRequest, which is given one callback for an ad and one for none. User
 * properties are written to standIns, where other code can read them.
 */
import { useEffect, useEffectEvent, useImperativeHandle, useState } from 'react';
import { View } from 'react-native';

import { standIns } from './browser-stand-ins';
import type * as phone from './primary-ads';
import { answerAdRequest, playTestAd, TestBanner } from './test-ads';

/**
 * The colour's # is written as %23, because a bare one would start the fragment of the data
 * address and cut the picture off.
 */
const TEST_CONTENT: phone.NativeAdContent = {
  asset:
    'data:image/svg+xml,<svg xmlns="http://www.w3.org/2000/svg" viewBox="0 0 1 1"><rect width="1" height="1" fill="%23ffe9a8"/></svg>',
  headline: '테스트 광고',
  body: '광고가 들어갈 자리예요.',
  extra: {},
};

export const startPrimaryAds: typeof phone.startPrimaryAds = () => undefined;

export const setPrimaryAdUserProperty: typeof phone.setPrimaryAdUserProperty = (name, value) => {
  standIns.adUserProperties[name] = value;
};

export const clearPrimaryAdUserProperties: typeof phone.clearPrimaryAdUserProperties = () => {
  standIns.adUserProperties = {};
};

export function PrimaryBannerView({
  isAutoLoadOn,
  onAdReceived,
  onAdFailedToReceive,
  style,
  ref,
}: phone.PrimaryBannerProps) {
  const [isLoaded, setIsLoaded] = useState(false);
  // An effect event sees the latest callbacks, so a new onAdReceived from the parent doesn't cause
  // another request.
  const onLoaded = useEffectEvent(() => {
    setIsLoaded(true);
    onAdReceived?.();
  });
  const onFailed = useEffectEvent(() => onAdFailedToReceive?.());
  useEffect(() => {
    if (isAutoLoadOn) answerAdRequest(onLoaded, onFailed);
  }, [isAutoLoadOn]);
  useImperativeHandle(ref, () => ({
    load: () =>
      answerAdRequest(
        () => onAdReceived?.(),
        () => onAdFailedToReceive?.(),
      ),
  }));
  return isLoaded ? <TestBanner style={style} /> : <View style={style} />;
}

export const createPrimaryNativeAd: typeof phone.createPrimaryNativeAd = (_, { onReceived, onFailed }) => {
  // The caller keeps this very object, so load fills in its content instead of answering a new
  // one.
  const ad = {
    content: null as phone.NativeAdContent | null,
    load: () =>
      answerAdRequest(
        () => {
          // Set before the callback, so that a handler reading the content already finds it.
          ad.content = TEST_CONTENT;
          onReceived();
        },
        () => onFailed?.(new Error('No test ad')),
      ),
    destroy: () => undefined,
  };
  return ad;
};

/**
 * Takes nativeAd out of the props, so that it doesn't reach the View.
 */
export const PrimaryNativeAdView: typeof phone.PrimaryNativeAdView = ({ nativeAd: _, ...props }) => (
  <View {...props} />
);

export const createPrimaryPopupAd: typeof phone.createPrimaryPopupAd = (_, { onReceived, onFailed }) => ({
  load: () => answerAdRequest(onReceived, () => onFailed?.(new Error('No test ad'))),
  show: () => void playTestAd(false),
  destroy: () => undefined,
});
