import { graphql } from '../data/graphql';
import { useCustomQuery } from '../data/use-custom-query';

const getVacationDashboardDataQuery = graphql(`
  query GetVacationDashboardData {
    remoteConfig(key: "hide_v4_8_0_features")
  }
`);

/** Whether meals and leave are switched off from afar. */
export function useShouldHideV480Features() {
  const { data } = useCustomQuery(getVacationDashboardDataQuery);
  return data?.remoteConfig === 'true';
}
