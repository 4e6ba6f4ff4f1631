/*
 * Builds the details screen of one soldier: a bar on top and a scrolling column of cards. The id
 * from the route goes to a fetcher, which loads the soldier and, for the representative one, the
 * user's trips and leaves. Two contexts then carry the flag and the soldier to the cards, while
 * trips and leaves are passed as props after the deleted ones are dropped. The pay card gets the
 * id alone and loads its own table.
 */
import { useLocalSearchParams } from 'expo-router';
import { useTranslation } from 'react-i18next';
import { View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';

import {
  SubAppBar,
  SubAppBarDivider,
  SubAppBarTitle,
  SubAppBarTitleText,
} from '@/design/app-bar/sub-app-bar';
import { SafeAreaViewFixed } from '@/design/safe-area-view-fixed';
import { CustomScrollView } from '@/design/scroll/custom-scroll-view';
import { graphql, type ResultOf } from '@/frame/data/graphql';
import { useCustomQuery } from '@/frame/data/use-custom-query';
import { NotThereYet } from '@/frame/errors/not-there-yet';
import { BackButton } from '@/frame/routing/back-button';
import { parseRouteId } from '@/frame/routing/route-id';
import { useIsRepresentative } from '@/soldiers/records/representative';
import {
  IsRepresentativeSoldierContext,
  SoldierProvider,
  soldierProviderFragment,
} from '@/soldiers/records/soldier-context';
import { useTimeOfRefresh } from '@/frame/clock/day-refresh';

import { AnniversaryCard } from './anniversaries/anniversary-card';
import { BasicInformationCard, basicInformationCardFragment } from './basic-information-card';
import { CommonScheduleCard } from './common-schedule/common-schedule-card';
import { DisclaimerTexts } from './disclaimer-texts';
import { EnlistmentAndDischargeCard } from './enlistment-and-discharge-card';
import { OpinionBar } from './opinion-bar';
import { PersonalScheduleCard, personalScheduleCardFragment } from './personal-schedule-card';
import { PromotionDateCard } from './promotion-dates/promotion-date-card';
import { RemainingHoursCard, remainingHoursCardFragment } from './remaining-hours/remaining-hours-card';
import { SalaryCard } from './salary/salary-card';
import {
  ServicePeriodCard,
  servicePeriodCardForVacationFragment,
  servicePeriodCardForVacationScheduleFragment,
} from './service-period/service-period-card';

/**
 * Gathers the cards' fragments into one request, so a card that needs another field adds it to its
 * own fragment. Each fragment spread in the text must also stand in the array below, which
 * supplies its definition. isDeleted is asked for directly because withoutDeleted reads it before
 * the cards get the items.
 */
const getViewDetailsScreenQuery = graphql(
  `
    query GetViewDetailsScreenQuery($soldierId: Int!, $isRepresentativeSoldier: Boolean!) {
      getSoldier(soldierId: $soldierId) {
        id
        ...SoldierProviderFragment
        ...BasicInformationCardFragment
      }
      getUserScheduleList @include(if: $isRepresentativeSoldier) {
        id
        isDeleted
        ...ServicePeriodCardForVacationScheduleFragment
        ...PersonalScheduleCardFragment
        ...RemainingHoursCardFragment
      }
      getUserVacationList @include(if: $isRepresentativeSoldier) {
        id
        isDeleted
        ...ServicePeriodCardForVacationFragment
      }
    }
  `,
  [
    soldierProviderFragment,
    basicInformationCardFragment,
    servicePeriodCardForVacationScheduleFragment,
    personalScheduleCardFragment,
    remainingHoursCardFragment,
    servicePeriodCardForVacationFragment,
  ],
);

/**
 * The bar stands outside the fetcher, so the way back is there while the data loads and when it
 * fails.
 */
export function ViewDetailsScreen() {
  const { t } = useTranslation();
  return (
    <SafeAreaViewFixed edges={['top']} className="bg-semantic-background-neutral">
      <SubAppBar className="bg-semantic-background-neutral">
        <BackButton />
        <SubAppBarTitle>
          <SubAppBarTitleText>{t('자세히 보기')}</SubAppBarTitleText>
        </SubAppBarTitle>
        <SubAppBarDivider className="bg-semantic-line-strong" />
      </SubAppBar>
      {/* An address without a proper id asks for nobody, and gets the error. */}
      <ViewDetailsScreenDataFetcher soldierId={parseRouteId(useLocalSearchParams()['id']) ?? 0} />
    </SafeAreaViewFixed>
  );
}

function ViewDetailsScreenDataFetcher({ soldierId }: { soldierId: number }) {
  // The flag is a query variable too: when it changes, the query runs with other variables and the
  // two lists come in or drop out.
  const isRepresentativeSoldier = useIsRepresentative(soldierId);
  const { data, loading, refetch } = useCustomQuery(getViewDetailsScreenQuery, {
    variables: { soldierId, isRepresentativeSoldier },
  });
  // Covers a load still under way as well as one that ended without a soldier; isLoading tells the
  // two apart. Data already there keeps the list on screen during a refetch.
  if (!data?.getSoldier) return <NotThereYet isLoading={loading} onRetry={() => refetch()} />;
  return (
    <IsRepresentativeSoldierContext value={{ isRepresentativeSoldier }}>
      <ViewDetailList data={data} />
    </IsRepresentativeSoldierContext>
  );
}

const withoutDeleted = <Item extends { isDeleted: boolean }>(items: readonly Item[] | undefined) =>
  (items ?? []).filter(({ isDeleted }) => !isDeleted);

function ViewDetailList({ data }: { data: ResultOf<typeof getViewDetailsScreenQuery> }) {
  // The provider gets this moment, and the cards count from soldier.now(). When it changes, the
  // figures are worked out anew from the same data, with no request needed.
  const now = useTimeOfRefresh();
  // The safe area view takes care of the top edge alone, so the bottom inset goes into the padding
  // of the scrolled content. An inset of 34 gives 80.
  const { bottom } = useSafeAreaInsets();
  // Filtered once for the three cards that use trips. A deleted trip left in would take hours off
  // and could pass for the next leave.
  const trips = withoutDeleted(data.getUserScheduleList);
  const leaves = withoutDeleted(data.getUserVacationList);
  return (
    <SoldierProvider data={data.getSoldier} now={now}>
      <CustomScrollView contentContainerStyle={{ paddingBottom: 46 + bottom }}>
        <View className="gap-4 px-4 pt-6">
          <View className="gap-6">
            <BasicInformationCard data={data.getSoldier} />
            <EnlistmentAndDischargeCard />
            <ServicePeriodCard vacationScheduleData={trips} vacationData={leaves} />
            <PromotionDateCard />
            <PersonalScheduleCard data={trips} />
            <CommonScheduleCard />
            <SalaryCard soldierId={data.getSoldier.id} />
            <AnniversaryCard />
            <RemainingHoursCard data={trips} />
          </View>
          <View className="gap-8 px-1">
            <DisclaimerTexts />
            <OpinionBar />
          </View>
        </View>
      </CustomScrollView>
    </SoldierProvider>
  );
}
