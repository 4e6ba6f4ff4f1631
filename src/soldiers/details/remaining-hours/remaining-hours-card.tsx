/*
 * Shows the hours left of service, work, personal time and sleep. The soldier comes from context
 * and the trips from the fragment; the functions in ./figures turn them into whole numbers, and
 * getFormattedHours adds the unit. The work and personal rows take the trips into account, the
 * other two depend on the soldier alone.
 */
import { useTranslation } from 'react-i18next';

import { type FragmentOf, graphql, readFragment } from '@/frame/data/graphql';
import { getRemainingWorkDayFragment } from '@/soldiers/records/preview-items/figures';
import { useSoldierContext } from '@/soldiers/records/soldier-context';

import { Card, CardBody, CardHeader } from '../kit/card';
import { CardListItem } from '../kit/card-list-item';
import { getFormattedHours } from '../texts';

import {
  getRemainingPersonalHours,
  getRemainingServiceHours,
  getRemainingSleepHours,
  getRemainingWorkHours,
} from './figures';

/**
 * Asks for no trip fields of its own besides id: the dates that the counts read come in with the
 * work-day fragment.
 */
export const remainingHoursCardFragment = graphql(
  `
    fragment RemainingHoursCardFragment on UserSchedule {
      id
      ...GetRemainingWorkDayFragment
    }
  `,
  [getRemainingWorkDayFragment],
);

interface RemainingHoursCardProps {
  data: readonly FragmentOf<typeof remainingHoursCardFragment>[];
}

export function RemainingHoursCard({ data }: RemainingHoursCardProps) {
  const { t } = useTranslation();
  const { soldier } = useSoldierContext();
  // An empty list is a normal case: the screen passes one for a soldier who is not the
  // representative one, and no hours are then taken off for trips.
  const trips = readFragment(remainingHoursCardFragment, data);
  return (
    <Card>
      <CardHeader title={t('남은 시간')} />
      <CardBody>
        <CardListItem
          title={t('남은 복무시간')}
          value={getFormattedHours({ hours: getRemainingServiceHours(soldier), t })}
        />
        <CardListItem
          title={t('남은 일과시간')}
          value={getFormattedHours({ hours: getRemainingWorkHours(soldier, trips), t })}
        />
        <CardListItem
          title={t('남은 개인정비시간')}
          value={getFormattedHours({ hours: getRemainingPersonalHours(soldier, trips), t })}
        />
        <CardListItem
          title={t('남은 취침시간')}
          value={getFormattedHours({ hours: getRemainingSleepHours(soldier), t })}
        />
      </CardBody>
    </Card>
  );
}
