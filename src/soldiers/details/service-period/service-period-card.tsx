/*
 * Shows the total, served and remaining days of service and the work days left, with days off,
 * leave and the share of work in a fold. A tab switches the day counts between plain days and
 * months with days; the percentage stays the same. Trips and leaves arrive through separate
 * fragments, the soldier through context.
 */
import { useState } from 'react';
import { useTranslation } from 'react-i18next';

import { type FragmentOf, graphql, readFragment } from '@/frame/data/graphql';
import {
  getRemainingNonWorkingDay,
  getRemainingWorkDay,
  getRemainingWorkDayFragment,
} from '@/soldiers/records/preview-items/figures';
import { useIsRepresentativeSoldierContext, useSoldierContext } from '@/soldiers/records/soldier-context';

import { Card, CardBody, CardFold, CardHeader } from '../kit/card';
import { CardListItem } from '../kit/card-list-item';
import { TabSwitch } from '../kit/tab-switch';
import { getFormattedDay, getFormattedMonthDay } from '../texts';

import { getRemainingVacationDay, getWorkDayDensity } from './figures';

export const servicePeriodCardForVacationScheduleFragment = graphql(
  `
    fragment ServicePeriodCardForVacationScheduleFragment on UserSchedule {
      id
      ...GetRemainingWorkDayFragment
    }
  `,
  [getRemainingWorkDayFragment],
);

/**
 * The leaves go to getRestVacationDays as they are, so the fields here must cover what its
 * parameter asks for.
 */
export const servicePeriodCardForVacationFragment = graphql(`
  fragment ServicePeriodCardForVacationFragment on UserVacation {
    id
    type
    expiryDate
    totalAmount
    userVacationUsages {
      id
      amount
    }
  }
`);

interface ServicePeriodCardProps {
  vacationScheduleData: readonly FragmentOf<typeof servicePeriodCardForVacationScheduleFragment>[];
  vacationData: readonly FragmentOf<typeof servicePeriodCardForVacationFragment>[];
}

export function ServicePeriodCard({ vacationScheduleData, vacationData }: ServicePeriodCardProps) {
  const { t } = useTranslation();
  const { soldier } = useSoldierContext();
  const { isRepresentativeSoldier } = useIsRepresentativeSoldierContext();
  // 0 is days and 1 is months, in the order of the tab titles.
  const [tab, setTab] = useState(0);
  const trips = readFragment(servicePeriodCardForVacationScheduleFragment, vacationScheduleData);
  // Empty for a soldier who is not the representative one; the leave row is then left out instead
  // of showing a zero.
  const leaves = readFragment(servicePeriodCardForVacationFragment, vacationData);

  const nowDate = soldier.now();
  const startDate = soldier.startDate();
  // Months differ in length, so the months tab needs a date to count from: 31 days are 1 month
  // from 1 January, but 1 month and 3 days from 1 February in a year without a leap day. Total and
  // served days run from the start of service, the others from now. Zero is an answer here, so
  // both tabs show it as 0 days and not as a dash.
  const format = (day: number, from: Date) =>
    tab === 0
      ? getFormattedDay({ day, t, isDash: false })
      : getFormattedMonthDay({ startDate: from, dayOffset: day, t });

  return (
    <Card>
      <CardHeader title={t('복무일')}>
        <TabSwitch titles={[t('일'), t('개월')]} index={tab} onIndexChange={setTab} />
      </CardHeader>
      <CardBody>
        <CardListItem title={t('전체 복무일')} value={format(soldier.totalServiceDay(), startDate)} />
        <CardListItem title={t('현재 복무일')} value={format(soldier.currentServiceDay(), startDate)} />
        <CardListItem title={t('남은 복무일')} value={format(soldier.remainingServiceDay(), nowDate)} />
        <CardListItem title={t('남은 일과일')} value={format(getRemainingWorkDay(soldier, trips), nowDate)} />
      </CardBody>
      <CardFold label={t('더 보기')}>
        <CardListItem
          title={t('남은 휴무일')}
          value={format(getRemainingNonWorkingDay(soldier, trips), nowDate)}
        />
        {isRepresentativeSoldier && (
          <CardListItem
            title={t('남은 휴가일')}
            value={format(getRemainingVacationDay({ vacationData: leaves, nowDate }), nowDate)}
          />
        )}
        <CardListItem
          title={t('일과 밀도')}
          tooltip={t('남은 복무일 중 일과일 비율')}
          value={`${getWorkDayDensity(soldier, trips)}%`}
        />
      </CardFold>
    </Card>
  );
}
