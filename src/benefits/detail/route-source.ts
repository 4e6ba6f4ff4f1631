import { useLocalSearchParams } from 'expo-router';

import { isBenefitStatSource } from '../records/benefit-stat';

/** The placement that the page was opened from. Without one it counts nothing. */
export function useRouteSource() {
  const { source } = useLocalSearchParams();
  return isBenefitStatSource(source) ? source : undefined;
}
