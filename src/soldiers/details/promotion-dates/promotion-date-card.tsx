/*
 * Shows when a conscript reaches each rank, in one of two forms. Before the end date the card
 * counts down to the next pay step and the next rank, with a fold for the dates by rank and a tab
 * that switches between days and dates. From the end date on it lists the dates alone. Both forms
 * take their ranks from ranksOf.
 */
import { useState } from 'react';
import { useTranslation } from 'react-i18next';

import { ClsCode } from '@/service-calendar/codes';
import { getDDay } from '@/service-calendar/dates';
import { GeneralSoldier } from '@/service-calendar/general-soldier';
import { ClsCodeLabelMap } from '@/service-calendar/vocabulary';
import { useSoldierContext } from '@/soldiers/records/soldier-context';

import { Card, CardBody, CardFold, CardHeader } from '../kit/card';
import { CardListItem } from '../kit/card-list-item';
import { TabSwitch } from '../kit/tab-switch';
import { getFormattedDate, getFormattedDay } from '../texts';

interface PromotionDatesProps {
  soldier: GeneralSoldier;
}

/** The promotions of a conscript; others have no schedule. */
export function PromotionDateCard() {
  const { soldier } = useSoldierContext();
  // The check also narrows the type: the two cards below ask for a GeneralSoldier.
  if (!(soldier instanceof GeneralSoldier)) return null;
  // Equality counts as discharged, so with an end date at midnight the card changes at that very
  // midnight and not a day later.
  return soldier.now() >= soldier.endDate() ? (
    <DischargedPromotionDateCard soldier={soldier} />
  ) : (
    <GeneralPromotionDateCard soldier={soldier} />
  );
}

/**
 * Pairs the dates in order with 일병, 상병 and 병장; 이병 gets no row.
 */
const ranksOf = (soldier: GeneralSoldier) => {
  const { promotionDate0, promotionDate1, promotionDate2 } = soldier.getClsPromotionDates();
  return [
    { cls: ClsCode.일병, date: promotionDate0 },
    { cls: ClsCode.상병, date: promotionDate1 },
    { cls: ClsCode.병장, date: promotionDate2 },
  ];
};

function GeneralPromotionDateCard({ soldier }: PromotionDatesProps) {
  const { t } = useTranslation();
  // 0 is days and 1 is dates, in the order of the titles given to TabSwitch.
  const [tab, setTab] = useState(0);
  // The fold marks a rank as reached when this code is at or above its own, which needs codes that
  // rise with rank. 민간인 is ruled out before the comparison, so it marks no row.
  const rank = soldier.getClsCode();

  const item = (title: string, date: Date, isReached = false) => {
    // A date gone by is held at 0, which the days tab shows as a dash; the dates tab still shows
    // the date itself.
    const day = Math.max(0, getDDay({ targetDate: date, currentDate: soldier.now() }));
    return (
      <CardListItem
        key={title}
        title={tab === 0 ? t('{{value}}까지', { value: title }) : title}
        value={tab === 0 ? getFormattedDay({ day, t }) : getFormattedDate(date)}
        mark={isReached && t('진급완료')}
      />
    );
  };

  return (
    <Card>
      <CardHeader title={t('진급일')}>
        <TabSwitch titles={[t('일'), t('날짜')]} index={tab} onIndexChange={setTab} />
      </CardHeader>
      <CardBody>
        {item(t('호봉 승급일'), soldier.getNextSalaryPromotionDate())}
        {item(t('계급 진급일'), soldier.getNextClsPromotionDate())}
      </CardBody>
      <CardFold label={t('계급별 보기')}>
        {ranksOf(soldier).map(({ cls, date }) =>
          item(
            t('{{rank}} 진급일', { rank: t(ClsCodeLabelMap[cls]) }),
            date,
            rank !== ClsCode.민간인 && rank >= cls,
          ),
        )}
      </CardFold>
    </Card>
  );
}

/**
 * Marks are set against the end date, not against now: a promotion dated after discharge stays
 * unmarked, one at the end date itself gets the mark.
 */
function DischargedPromotionDateCard({ soldier }: PromotionDatesProps) {
  const { t } = useTranslation();
  return (
    <Card>
      <CardHeader title={t('진급일')} />
      <CardBody>
        {ranksOf(soldier).map(({ cls, date }) => (
          <CardListItem
            key={cls}
            title={t('{{rank}} 진급일', { rank: t(ClsCodeLabelMap[cls]) })}
            value={getFormattedDate(date)}
            mark={date <= soldier.endDate() && t('진급완료')}
          />
        ))}
      </CardBody>
    </Card>
  );
}
