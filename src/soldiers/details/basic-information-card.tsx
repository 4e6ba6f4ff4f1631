/*
 * Shows who the soldier is, from two sources. The name is read out of the query data handed in by
 * the parent, while kind, type and rank come from the soldier in the context, so the card needs
 * both. A soldier without a kind or a type gets a dash in that row.
 */
import { useTranslation } from 'react-i18next';

import { type FragmentOf, graphql, readFragment } from '@/frame/data/graphql';
import { getClsLabel, SoldierKindLabelMap, SoldierTypeLabelMap } from '@/service-calendar/vocabulary';
import { useSoldierContext } from '@/soldiers/records/soldier-context';
import { DASH } from '@/service-calendar/preview-items';

import { Card, CardBody, CardHeader } from './kit/card';
import { CardListItem } from './kit/card-list-item';

/**
 * The type of the data prop is derived from this fragment, so a parent has to spread it in its own
 * query, and a field added here reaches the card through readFragment.
 */
export const basicInformationCardFragment = graphql(`
  fragment BasicInformationCardFragment on SoldierV2 {
    id
    name
  }
`);

export function BasicInformationCard({ data }: { data: FragmentOf<typeof basicInformationCardFragment> }) {
  const { t } = useTranslation();
  const { soldier } = useSoldierContext();
  const { soldierKind, soldierType } = soldier;
  return (
    <Card>
      <CardHeader title={t('기본 정보')} />
      <CardBody>
        <CardListItem title={t('이름')} value={readFragment(basicInformationCardFragment, data).name} />
        <CardListItem title={t('군종류')} value={soldierKind ? t(SoldierKindLabelMap[soldierKind]) : DASH} />
        <CardListItem title={t('군별')} value={soldierType ? t(SoldierTypeLabelMap[soldierType]) : DASH} />
        <CardListItem title={t('계급')} value={getClsLabel(t, soldier.getClsCode(), soldierType)} />
      </CardBody>
    </Card>
  );
}
