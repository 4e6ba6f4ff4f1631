import { type ReactNode, type Ref, useEffect, useEffectEvent, useImperativeHandle } from 'react';
import { View, type ViewProps } from 'react-native';

// The primary network's kit is no public package. Until a build brings it, every request is answered with "no ad";
// these are the calls that the app makes on it.

export interface PrimaryBannerHandle {
  load: () => void;
}

export interface PrimaryBannerProps {
  unitId: string;
  isAutoLoadOn?: boolean;
  onAdReceived?: (() => void) | undefined;
  onAdFailedToReceive?: (() => void) | undefined;
  style?: ViewProps['style'];
  ref?: Ref<PrimaryBannerHandle> | undefined;
}

export interface NativeAdContent {
  asset: string;
  headline: string;
  body: string;
  extra: { button_label?: string; button_color?: string };
}

export interface PrimaryNativeAd {
  /** Null until the network has delivered. */
  readonly content: NativeAdContent | null;
  load: () => void;
  destroy: () => void;
}

export interface PrimaryPopupAd {
  load: () => void;
  show: () => void;
  destroy: () => void;
}

export interface AdReceiptHandlers {
  onReceived: () => void;
  onFailed?: (failure: unknown) => void;
}

const noAd = new Error('The ad network is not part of this build');

/** Starts the network; what the list and the last flag mean, only the network knows. */
export function startPrimaryAds(_isProduction: boolean, _list: [], _flag: true) {}

export function setPrimaryAdUserProperty(_name: string, _value: number) {}

export function clearPrimaryAdUserProperties() {}

export function PrimaryBannerView({ isAutoLoadOn, onAdFailedToReceive, style, ref }: PrimaryBannerProps) {
  const load = useEffectEvent(() => onAdFailedToReceive?.());
  useEffect(() => {
    if (isAutoLoadOn) load();
  }, [isAutoLoadOn]);
  useImperativeHandle(ref, () => ({ load: () => onAdFailedToReceive?.() }));
  return <View style={style} />;
}

export const createPrimaryNativeAd = (_unitId: string, { onFailed }: AdReceiptHandlers): PrimaryNativeAd => ({
  content: null,
  load: () => onFailed?.(noAd),
  destroy: () => undefined,
});

/** Hands every tap inside it to the network as the ad's click. */
export function PrimaryNativeAdView(props: ViewProps & { nativeAd: PrimaryNativeAd; children: ReactNode }) {
  return <View {...props} />;
}

export const createPrimaryPopupAd = (_unitId: string, { onFailed }: AdReceiptHandlers): PrimaryPopupAd => ({
  load: () => onFailed?.(noAd),
  show: () => undefined,
  destroy: () => undefined,
});
