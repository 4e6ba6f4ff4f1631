/*
 * Counts the days to the next public holiday, the next long holiday and the next traditional one.
 * These depend on the date alone, so the soldier in the context serves only as the clock.
 */
import { useTranslation } from 'react-i18next';

import { getNextHoliday, getNextKoreanHoliday } from '@/soldiers/records/preview-items/figures';
import { useSoldierContext } from '@/soldiers/records/soldier-context';

import { Card, CardBody, CardHeader } from '../kit/card';
import { CardListItem } from '../kit/card-list-item';
import { getFormattedDay } from '../texts';

import { getNextLongHoliday } from './next-long-holiday';

export function CommonScheduleCard() {
  const { t } = useTranslation();
  // Read once, so that the three rows count from the same moment and cannot fall on two sides of
  // midnight.
  const nowDate = useSoldierContext().soldier.now();
  return (
    <Card>
      <CardHeader title={t('공통 일정')} />
      <CardBody>
        <CardListItem
          title={t('공휴일까지')}
          value={getFormattedDay({ day: getNextHoliday({ nowDate }), t })}
        />
        <CardListItem
          title={t('황금연휴까지')}
          value={getFormattedDay({ day: getNextLongHoliday({ nowDate }), t })}
        />
        <CardListItem
          title={t('명절까지')}
          value={getFormattedDay({ day: getNextKoreanHoliday({ nowDate }), t })}
        />
      </CardBody>
    </Card>
  );
}
