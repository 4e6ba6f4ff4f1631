import { graphql } from '../data/graphql';
import { useCustomQuery } from '../data/use-custom-query';

import { useIsLastBenefitTabSeenAtHydrated, useLastBenefitTabSeenAt } from './last-benefit-tab-seen-at';
import { Tab } from './tab-configs';

const getBenefitListQuery = graphql(`
  query GetBenefitListQuery($data: GetBenefitListV2Input!) {
    getBenefitListV2(data: $data) {
      id
      createdAt
    }
  }
`);

/** Whether a benefit has come since the user last looked at the benefit tab. */
export function useHasNewBenefit(tabs: readonly Tab[]) {
  const lastSeenAt = useLastBenefitTabSeenAt();
  const isHydrated = useIsLastBenefitTabSeenAtHydrated();
  const { data } = useCustomQuery(getBenefitListQuery, {
    variables: { data: { sortingType: 'LATEST' } },
    skip: !isHydrated || lastSeenAt === null || !tabs.includes(Tab.BENEFIT),
  });

  if (!isHydrated) return false;
  if (lastSeenAt === null) return true;
  const newest = data?.getBenefitListV2[0];
  return newest !== undefined && new Date(newest.createdAt) > new Date(lastSeenAt);
}
