/*
 * Shows how much is still ahead of the soldier as four rows: congratulations, meals, Sunday
 * activities and the next D-N mark. The soldier comes from the context, the functions in figures
 * do the counting, and the text helpers turn the numbers into words, so no date arithmetic happens
 * here.
 */
import { useTranslation } from 'react-i18next';

import { useSoldierContext } from '@/soldiers/records/soldier-context';

import { Card, CardBody, CardHeader } from '../kit/card';
import { CardListItem } from '../kit/card-list-item';
import { getFormattedCountOrDash, getFormattedDay } from '../texts';

import {
  getRemainingCongratsDay,
  getRemainingDNDay,
  getRemainingMealCount,
  getRemainingReligiousActivitiesCount,
} from './figures';

export function AnniversaryCard() {
  const { t } = useTranslation();
  const { soldier } = useSoldierContext();
  // Kept in one value because the row's title and its figure must tell of the same mark. With {
  // title: 9, dDay: 90 } the row is headed D-9 and counts 90 days; past the last mark it stays at
  // D-9 with 0.
  const mark = getRemainingDNDay(soldier);
  return (
    <Card>
      <CardHeader title={t('기념일')} />
      <CardBody>
        <CardListItem
          title={t('남은 축하팝업일')}
          value={getFormattedDay({ day: getRemainingCongratsDay(soldier), t })}
        />
        <CardListItem
          title={t('남은 식사')}
          value={getFormattedCountOrDash({ count: getRemainingMealCount(soldier), t })}
        />
        <CardListItem
          title={t('남은 종교활동')}
          value={getFormattedCountOrDash({ count: getRemainingReligiousActivitiesCount(soldier), t })}
        />
        <CardListItem
          title={t('{{value}}까지', { value: `D-${mark.title}` })}
          value={getFormattedDay({ day: mark.dDay, t })}
        />
      </CardBody>
    </Card>
  );
}
