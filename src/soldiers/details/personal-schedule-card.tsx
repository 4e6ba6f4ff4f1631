/*
 * Shows the days until the user's next leave, pass and outing, and renders nothing unless the
 * context marks the soldier as the representative one. The fragment bundles those of the three day
 * finders, so one list of trips serves them all. A count of 0 comes out as a dash through
 * getFormattedDay.
 */
import { useTranslation } from 'react-i18next';

import { type FragmentOf, graphql, readFragment } from '@/frame/data/graphql';
import {
  getNextOutingDay,
  getNextOutingDayFragment,
  getNextPassDay,
  getNextPassDayFragment,
  getNextVacationDay,
  getNextVacationDayFragment,
} from '@/soldiers/records/preview-items/leave-trips';
import { useIsRepresentativeSoldierContext, useSoldierContext } from '@/soldiers/records/soldier-context';

import { Card, CardBody, CardHeader } from './kit/card';
import { CardListItem } from './kit/card-list-item';
import { getFormattedDay } from './texts';

export const personalScheduleCardFragment = graphql(
  `
    fragment PersonalScheduleCardFragment on UserSchedule {
      id
      ...GetNextVacationDayFragment
      ...GetNextPassDayFragment
      ...GetNextOutingDayFragment
    }
  `,
  [getNextVacationDayFragment, getNextPassDayFragment, getNextOutingDayFragment],
);

interface PersonalScheduleCardProps {
  data: readonly FragmentOf<typeof personalScheduleCardFragment>[];
}

/** The user's own trips: they say nothing about anybody else. */
export function PersonalScheduleCard({ data }: PersonalScheduleCardProps) {
  const { t } = useTranslation();
  const { soldier } = useSoldierContext();
  // The hooks above and in this condition run on every render before the return, so their order
  // stays the same when the flag changes.
  if (!useIsRepresentativeSoldierContext().isRepresentativeSoldier) return null;

  // The finders share one argument, so the three rows are measured from the same moment.
  const trips = {
    vacationScheduleData: readFragment(personalScheduleCardFragment, data),
    nowDate: soldier.now(),
  };
  return (
    <Card>
      <CardHeader title={t('개인 일정')} />
      <CardBody>
        <CardListItem title={t('휴가까지')} value={getFormattedDay({ day: getNextVacationDay(trips), t })} />
        <CardListItem title={t('외박까지')} value={getFormattedDay({ day: getNextPassDay(trips), t })} />
        <CardListItem title={t('외출까지')} value={getFormattedDay({ day: getNextOutingDay(trips), t })} />
      </CardBody>
    </Card>
  );
}
