import { useApolloClient } from '@apollo/client/react';

import { graphql, type VariablesOf } from '@/frame/data/graphql';

export const addBenefitStatMutation = graphql(`
  mutation AddBenefitStatMutation($data: AddBenefitStatInput!) {
    addBenefitStat(data: $data) {
      id
    }
  }
`);

type BenefitStat = VariablesOf<typeof addBenefitStatMutation>['data'];

/** The placement that a benefit was shown or opened in. */
export type BenefitStatSource = BenefitStat['type'];
export type BenefitStatCountType = BenefitStat['countType'];

const SOURCES: Record<BenefitStatSource, true> = {
  BENEFIT_CARD: true,
  BENEFIT_LIST: true,
  DASHBOARD_CARD: true,
  FOOD_STICKER: true,
};

export const isBenefitStatSource = (value: unknown): value is BenefitStatSource =>
  typeof value === 'string' && Object.hasOwn(SOURCES, value);

/** Counts something without waiting. What fails is forgotten. */
export function useAddBenefitStat() {
  const client = useApolloClient();
  return (benefitId: number, type: BenefitStatSource, countType: BenefitStatCountType) => {
    client
      .mutate({
        mutation: addBenefitStatMutation,
        variables: { data: { benefitId, type, countType } },
        // Nobody reads the counts, and the stored data would grow by them.
        fetchPolicy: 'no-cache',
      })
      .catch(() => undefined);
  };
}

/** When an item of a benefit list counts as seen. */
export const DEFAULT_VIEWABILITY_CONFIG = { itemVisiblePercentThreshold: 50, minimumViewTime: 1000 };
