/*
 * Puts rewarded and app-open ads behind one small interface, and draws banners. The library's
 * events are translated into four words and passed to whoever watches; `load` answers by such an
 * event and not by a return value.
 */
import mobileAds, {
  AdEventType,
  AppOpenAd,
  BannerAd,
  BannerAdSize,
  RewardedAd,
  RewardedAdEventType,
} from 'react-native-google-mobile-ads';

export type AdEvent = 'loaded' | 'failed' | 'earned' | 'closed';

export interface FullScreenAd {
  load: () => void;
  show: () => Promise<void>;
  /** Answers the function that ends it. */
  watch: (listener: (event: AdEvent) => void) => () => void;
}

/**
 * A type that is missing here gives undefined, which `tell` passes over.
 */
const EVENTS: Partial<Record<string, AdEvent>> = {
  [AdEventType.LOADED]: 'loaded',
  [RewardedAdEventType.LOADED]: 'loaded',
  [RewardedAdEventType.EARNED_REWARD]: 'earned',
  [AdEventType.ERROR]: 'failed',
  [AdEventType.CLOSED]: 'closed',
};

type LibraryAd = Pick<RewardedAd, 'loaded' | 'load' | 'show'> & {
  addAdEventsListener: (listener: (event: { type: string }) => void) => () => void;
};

function fullScreenAd(ad: LibraryAd): FullScreenAd {
  const listeners = new Set<(event: AdEvent) => void>();
  const tell = (event: AdEvent | undefined) => {
    // Goes through a copy, as a listener may end itself or add another while it is being told.
    if (event) for (const listener of [...listeners]) listener(event);
  };
  ad.addAdEventsListener(({ type }) => tell(EVENTS[type]));
  // For an ad already held, `load` tells in a later turn, so a caller that starts to watch right
  // after it still hears "loaded".
  return {
    // The library says nothing when it is asked for an ad that it already holds.
    load: () => (ad.loaded ? void setTimeout(() => tell('loaded')) : ad.load()),
    show: async () => void (await ad.show()),
    watch: (listener) => {
      listeners.add(listener);
      return () => listeners.delete(listener);
    },
  };
}

export const startAdmob = async () => void (await mobileAds().initialize());

export const createRewardedAd = (unitId: string) => fullScreenAd(RewardedAd.createForAdRequest(unitId));

export const createAppOpenAd = (unitId: string) => fullScreenAd(AppOpenAd.createForAdRequest(unitId));

/** A banner of 320×50. */
export const AdmobBanner = ({ unitId }: { unitId: string }) => (
  <BannerAd unitId={unitId} size={BannerAdSize.BANNER} />
);
