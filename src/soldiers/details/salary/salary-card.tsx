/*
 * Shows a conscript's pay: days to the next pay day, the latest amount, the total so far and a
 * fold with the amounts by rank. SalaryCard decides who gets the card, SalaryCardFetcher loads the
 * pay table, and getSalaryFigures turns it into the props of Salary. While the table loads, the
 * same layout is drawn from NO_SALARY; a load that ends without data gives an error under the same
 * title.
 */
import { useTranslation } from 'react-i18next';
import { View } from 'react-native';

import { graphql } from '@/frame/data/graphql';
import { useCustomQuery } from '@/frame/data/use-custom-query';
import { CommonError } from '@/frame/errors/common-error';
import { GeneralSoldierType } from '@/service-calendar/codes';
import { GeneralSoldier } from '@/service-calendar/general-soldier';
import { ClsCodeLabelMap } from '@/service-calendar/vocabulary';
import { type SoldierInstance, useSoldierContext } from '@/soldiers/records/soldier-context';

import { Card, CardBody, CardFold, CardHeader } from '../kit/card';
import { CardListItem } from '../kit/card-list-item';
import { getFormattedDay, getFormattedSalary } from '../texts';

import { getSalaryFigures, NO_SALARY, type SalaryFigures } from './figures';

/**
 * Goes by the same operation name as the screen's main query, so a search by name finds both.
 */
const getViewDetailsScreenQuery = graphql(`
  query GetViewDetailsScreenQuery($soldierId: Int!) {
    getSoldier(soldierId: $soldierId) {
      id
      salaryMetadata {
        cls
        amount
        startDate
      }
    }
  }
`);

/** Those in a company's or an institute's service are paid there. */
const PAID_ELSEWHERE: readonly unknown[] = [
  GeneralSoldierType.IndustrialFunctionAgent1,
  GeneralSoldierType.IndustrialFunctionAgent2,
  GeneralSoldierType.ProfessionalResearchAgent,
];

/**
 * Being a type guard, it lets SalaryCard hand the soldier on as a GeneralSoldier. The list is
 * typed as unknown so that includes accepts whatever type of soldier is asked about.
 */
const isPaidAsConscript = (soldier: SoldierInstance): soldier is GeneralSoldier =>
  soldier instanceof GeneralSoldier && !PAID_ELSEWHERE.includes(soldier.soldierType);

export function SalaryCard({ soldierId }: { soldierId: number }) {
  const { soldier } = useSoldierContext();
  // The query hook lives in a component of its own because a hook can't be skipped by a condition:
  // for others the fetcher is not mounted and no request goes out. The false they get renders as
  // nothing.
  return isPaidAsConscript(soldier) && <SalaryCardFetcher soldier={soldier} soldierId={soldierId} />;
}

/** The pay table comes on its own: the other cards don't wait for it. */
function SalaryCardFetcher({ soldier, soldierId }: { soldier: GeneralSoldier; soldierId: number }) {
  const { data, loading } = useCustomQuery(getViewDetailsScreenQuery, { variables: { soldierId } });
  // Data is looked at before loading, so figures already there stay in place during a later fetch.
  if (data?.getSoldier) return <Salary {...getSalaryFigures(soldier, data.getSoldier.salaryMetadata)} />;
  return loading ? <Salary {...NO_SALARY} /> : <SalaryError />;
}

/**
 * Knows nothing of the query. With the zeros of NO_SALARY the pay day reads as a dash and the
 * amounts as 0.
 */
function Salary({ nextSalaryDay, receivedSalary, totalReceivedSalary, ranks }: SalaryFigures) {
  const { t } = useTranslation();
  return (
    <Card>
      <CardHeader title={t('월급')} />
      <CardBody>
        <CardListItem
          title={t('{{value}}까지', { value: t('월급일') })}
          value={getFormattedDay({ day: nextSalaryDay, t })}
        />
        <CardListItem title={t('받는 월급')} value={getFormattedSalary({ salary: receivedSalary, t })} />
        <CardListItem
          title={t('지금까지 받은 월급')}
          value={getFormattedSalary({ salary: totalReceivedSalary, t })}
        />
      </CardBody>
      <CardFold label={t('계급별 월급액')}>
        {ranks.map(({ cls, salary, isCurrent }) => (
          <CardListItem
            key={cls}
            title={t('{{rank}} 월급', { rank: t(ClsCodeLabelMap[cls]) })}
            value={getFormattedSalary({ salary, t })}
            mark={isCurrent && t('수령 중')}
          />
        ))}
      </CardFold>
    </Card>
  );
}

/**
 * CommonError gets no retry handler here, and the screen's test expects no retry button.
 */
function SalaryError() {
  const { t } = useTranslation();
  return (
    <Card>
      <CardHeader title={t('월급')} />
      <CommonError />
      <View className="h-[30px]" />
    </Card>
  );
}
