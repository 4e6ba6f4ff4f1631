/*
 * Keeps one native ad for each unit id in a store, so that an ad can be created and loaded on one
 * screen and shown on another. A reset creates the ad and stores it as not loaded, a load follows
 * in a later turn, and the ad's own callback then marks the entry as loaded. Readers take the ad
 * from the map, while changes go through the actions. The ads live as long as the provider, which
 * destroys them when it unmounts.
 */
import { type PropsWithChildren, useEffect } from 'react';

import { createPrimaryNativeAd, type PrimaryNativeAd } from '@/device/primary-ads';

import { createProvidedStore } from '../storage/provided';

interface PrimaryNativeAdEntry {
  nativeAd: PrimaryNativeAd;
  isLoaded: boolean;
}

interface PrimaryNativeAdStore {
  ads: ReadonlyMap<string, PrimaryNativeAdEntry>;
  actions: {
    setPrimaryNativeAd: (unitId: string, nativeAd: PrimaryNativeAd) => void;
    setPrimaryNativeAdLoaded: (unitId: string) => void;
    resetPrimaryNativeAd: (unitId: string) => void;
    loadPrimaryNativeAd: (unitId: string) => void;
    resetAndLoadPrimaryNativeAd: (unitId: string) => void;
  };
}

const { Provider, useSelect, useStoreApi } = createProvidedStore<PrimaryNativeAdStore>(
  'Missing PrimaryNativeAdStoreProvider',
  () => (set, get) => {
    // Writes into a copy of the map, so that the change gives the store a new reference and a map
    // already handed out stays as it was.
    const setEntry = (unitId: string, entry: PrimaryNativeAdEntry) =>
      set(({ ads }) => ({ ads: new Map(ads).set(unitId, entry) }));

    const actions: PrimaryNativeAdStore['actions'] = {
      setPrimaryNativeAd: (unitId, nativeAd) => {
        // A unit owns one ad at a time, so the one being replaced is destroyed before its entry is
        // overwritten.
        get().ads.get(unitId)?.nativeAd.destroy();
        setEntry(unitId, { nativeAd, isLoaded: false });
      },
      setPrimaryNativeAdLoaded: (unitId) => {
        const entry = get().ads.get(unitId);
        if (entry) setEntry(unitId, { ...entry, isLoaded: true });
      },
      resetPrimaryNativeAd: (unitId) => {
        const nativeAd = createPrimaryNativeAd(unitId, {
          onReceived: () => {
            console.debug(`AAA Native Ad received with unitId ${unitId}`);
            // A later one may have taken its place meanwhile.
            if (get().ads.get(unitId)?.nativeAd === nativeAd) actions.setPrimaryNativeAdLoaded(unitId);
          },
          onFailed: (failure) => console.debug(`AAA Native Ad failed to load with unitId ${unitId}`, failure),
        });
        actions.setPrimaryNativeAd(unitId, nativeAd);
      },
      loadPrimaryNativeAd: (unitId) => get().ads.get(unitId)?.nativeAd.load(),
      resetAndLoadPrimaryNativeAd: (unitId) => {
        actions.resetPrimaryNativeAd(unitId);
        // Loads in a later turn and looks the ad up only then. It therefore reaches whichever ad
        // the unit holds at that moment, and does nothing if the map has been emptied meanwhile.
        setTimeout(() => actions.loadPrimaryNativeAd(unitId));
      },
    };
    return { ads: new Map(), actions };
  },
);

/** Holds the ads that are prepared ahead for the whole signed-in area. */
export function PrimaryNativeAdStoreProvider({ children }: PropsWithChildren) {
  return (
    <Provider>
      <DestroyAds />
      {children}
    </Provider>
  );
}

function DestroyAds() {
  const store = useStoreApi();
  useEffect(
    () => () => {
      // The views go away in the same turn, and each of them still prepares its next ad.
      setTimeout(() => {
        // The map is read inside the timer, not at cleanup, so that ads stored by the departing
        // views are destroyed too. Emptying it afterwards leaves a load that is still waiting with
        // nothing to find.
        for (const { nativeAd } of store.getState().ads.values()) nativeAd.destroy();
        store.setState({ ads: new Map() });
      });
    },
    [store],
  );
  return null;
}

export const usePrimaryNativeAdActions = () => useSelect((state) => state.actions);
export const usePrimaryUnitIdNativeAdMap = () => useSelect((state) => state.ads);

/** Prepares the unit's ad for as long as a screen may come to show it. */
export function useLoadNativeAd(unitId: string) {
  const { resetAndLoadPrimaryNativeAd } = usePrimaryNativeAdActions();
  // Has no cleanup: the ad stays in the store when the caller unmounts, ready for the screen that
  // shows it. Another `unitId` prepares a further ad and leaves the former one in place.
  useEffect(() => resetAndLoadPrimaryNativeAd(unitId), [unitId, resetAndLoadPrimaryNativeAd]);
  const entry = usePrimaryUnitIdNativeAdMap().get(unitId);
  return { isAdLoaded: entry?.isLoaded ?? false, nativeAd: entry?.nativeAd };
}
