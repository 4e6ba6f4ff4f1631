/*
 * Shows the days of enlistment and discharge, both taken from the soldier in the context and
 * written by the shared date formatter, with no state or query of its own.
 */
import { useTranslation } from 'react-i18next';

import { useSoldierContext } from '@/soldiers/records/soldier-context';

import { Card, CardBody, CardHeader } from './kit/card';
import { CardListItem } from './kit/card-list-item';
import { getFormattedDate } from './texts';

export function EnlistmentAndDischargeCard() {
  const { t } = useTranslation();
  const { soldier } = useSoldierContext();
  return (
    <Card>
      <CardHeader title={t('입대 및 전역')} />
      <CardBody>
        <CardListItem title={t('입대일')} value={getFormattedDate(soldier.startDate())} />
        <CardListItem title={t('전역일')} value={getFormattedDate(soldier.endDate())} />
      </CardBody>
    </Card>
  );
}
