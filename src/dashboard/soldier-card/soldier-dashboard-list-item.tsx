/*
 * The dashboard's section of soldiers: a header with a link to edit them, and the list or its
 * placeholder below. The query sits in a component of its own, so the header is there from the
 * start and doesn't wait for an answer.
 */
import { useTranslation } from 'react-i18next';

import { DashboardSection, MoreButton } from '@/design/section-header';
import { graphql } from '@/frame/data/graphql';
import { useCustomQuery } from '@/frame/data/use-custom-query';
import { NotThereYet } from '@/frame/errors/not-there-yet';
import { useOpenScreen } from '@/frame/routing/use-open-screen';

import { DOTS_HEIGHT } from '../carousel-sizes';

import { SoldierDashboardContainer } from './containers';
import { SoldierList, soldierListInDashboardFragment } from './soldier-list';

export const getSoldierListInDashboardQuery = graphql(
  `
    query GetSoldierListInDashboard {
      getSoldierList {
        id
        ...SoldierListInDashboardFragment
      }
    }
  `,
  [soldierListInDashboardFragment],
);

/** The user's soldiers, counting down. */
export function SoldierDashboardListItem() {
  const { t } = useTranslation();
  const openScreen = useOpenScreen();
  return (
    <DashboardSection
      title={t('전역일계산기')}
      right={<MoreButton title={t('편집하기')} onPress={() => openScreen('/soldiers/soldier-list')} />}
    >
      <SoldierListFetcher />
    </DashboardSection>
  );
}

function SoldierListFetcher() {
  const { data, loading, refetch } = useCustomQuery(getSoldierListInDashboardQuery);
  // Data goes before the other states: as long as there is some, neither loading nor a failure
  // puts the placeholder in its place.
  if (data) return <SoldierList data={data.getSoldierList} />;
  // While loading, the placeholder keeps 28 free below it for the carousel's dots, so that what
  // follows doesn't move when the list arrives. After a failure that room is given up.
  return (
    <SoldierDashboardContainer
      className="bg-semantic-fill-interactive-quaternary"
      style={loading && { marginBottom: DOTS_HEIGHT }}
    >
      <NotThereYet type="none" isLoading={loading} onRetry={refetch} />
    </SoldierDashboardContainer>
  );
}
