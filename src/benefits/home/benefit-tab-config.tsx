/*
 * Decides which tabs the catalogue has and what each one lists. buildRoutes gives every tab a key,
 * and renderScene turns that key back into a filter for BenefitList.Container, so the two must
 * agree on the keys.
 */
import type { ComponentType } from 'react';

import { BenefitFillIcon } from '@/design/art/tab-icons';
import type { TabRoute } from '@/design/tab/tab-bar';

import { BenefitList, type BenefitListProps } from './benefit-list';

const TAB_KEYS = { ALL: 'all', PARTNERSHIP: 'partnership' };
const TAB_TITLES = { ALL: '전체', PARTNERSHIP: '브람벨트 제휴' };

/**
 * The tab for everything is first and unconditional, so the result is never empty. The partner
 * tab, if there is one, comes before the categories.
 */
const buildRoutes = (categoryRoutes: readonly TabRoute[], hasPartnerBenefit: boolean): TabRoute[] => [
  { key: TAB_KEYS.ALL, title: TAB_TITLES.ALL },
  ...(hasPartnerBenefit
    ? [
        {
          key: TAB_KEYS.PARTNERSHIP,
          title: TAB_TITLES.PARTNERSHIP,
          leftIcon: BenefitFillIcon,
          leftIconClassName: 'text-semantic-icon-primary',
        },
      ]
    : []),
  ...categoryRoutes,
];

interface Scene {
  route: TabRoute;
  /** Draws the list. */
  Component: ComponentType<BenefitListProps>;
}

/**
 * Any key but the two fixed ones is read as a category id: '3' becomes { categoryIds: [3] }, while
 * 'all' gives no filter.
 */
function renderScene({ route: { key }, Component }: Scene) {
  const filter =
    key === TAB_KEYS.ALL
      ? {}
      : key === TAB_KEYS.PARTNERSHIP
        ? { isPartnership: true }
        : { categoryIds: [Number(key)] };
  return <BenefitList.Container {...filter}>{(props) => <Component {...props} />}</BenefitList.Container>;
}

export const Config = { TAB_KEYS, TAB_TITLES, buildRoutes, renderScene };
