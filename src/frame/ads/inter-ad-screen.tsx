/*
 * Looks up the native ad prepared for the route's `unitId` and shows it over the whole screen,
 * going back on close; for a unit without an entry the screen still opens, with no ad.
 */
import { useLocalSearchParams } from 'expo-router';

import { SafeAreaViewFixed } from '@/design/safe-area-view-fixed';

import { usePrimaryUnitIdNativeAdMap } from './primary-native-ad-store';
import { PrimaryNativeInterAd } from './primary-native-inter-ad';
import { goBack } from '../routing/go-back';

export function InterAdScreen() {
  const { unitId } = useLocalSearchParams<{ unitId: string }>();
  const nativeAd = usePrimaryUnitIdNativeAdMap().get(unitId)?.nativeAd;
  return (
    <SafeAreaViewFixed>
      <PrimaryNativeInterAd unitId={unitId} nativeAd={nativeAd} onClose={goBack} />
    </SafeAreaViewFixed>
  );
}
