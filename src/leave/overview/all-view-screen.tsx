/*
 * Shows a soldier's whole service on one page, loaded by two queries that run one after the other.
 * The first asks for the user; once it names a representative soldier, the start and end of
 * service go into RepSoldierContext, and only then does the second ask for the trips that
 * CalendarList draws. Without such a soldier, a guide with a button to the registration screen
 * takes the place of the calendar. While either query has no data, NotThereYet stands in for the
 * content, and the app bar stays in place above it.
 */
import { useTranslation } from 'react-i18next';
import { View } from 'react-native';

import { WelcomeBear } from '@/design/art/bear';
import { SolidButton, SolidButtonText } from '@/design/button/solid-button';
import { FullScreenCentered } from '@/design/full-screen-centered';
import { SafeAreaViewFixed } from '@/design/safe-area-view-fixed';
import { Text } from '@/design/text/text';
import { LogEvent } from '@/frame/analytics/log-event';
import { usePageView } from '@/frame/analytics/use-page-view';
import type { ResultOf } from '@/frame/data/graphql';
import { useCustomQuery } from '@/frame/data/use-custom-query';
import { NotThereYet } from '@/frame/errors/not-there-yet';
import { useOpenScreen } from '@/frame/routing/use-open-screen';
import { PushedAppBar } from '@/frame/routing/pushed-app-bar';

import { getServiceEnd } from '../records/anniversaries';
import type { repSoldierContainerFragment } from '../records/soldier-fragments';

import { CalendarList } from './calendar-list';
import { RepSoldierContext } from './contexts';
import { getRepSoldierQuery, getUserScheduleListInVacationAllViewQuery } from './documents';

/** The whole service on one page. */
export function VacationAllView() {
  const { t } = useTranslation();
  usePageView(LogEvent.pv.vacaAllView);
  return (
    <SafeAreaViewFixed edges={['top']} className="bg-semantic-static-white">
      <PushedAppBar title={t('한눈에 보기')} />
      <View className="flex-1">
        <RepSoldierFetcher />
      </View>
    </SafeAreaViewFixed>
  );
}

/**
 * Network-only skips a soldier that is already cached and asks the server on mount. An answer with
 * a null user is treated like no answer: once loading has ended, NotThereYet gets isLoading false
 * and can offer the retry.
 */
function RepSoldierFetcher() {
  const { data, loading, refetch } = useCustomQuery(getRepSoldierQuery, { fetchPolicy: 'network-only' });
  if (!data?.user) return <NotThereYet isLoading={loading} onRetry={() => refetch()} />;
  return <RepSoldierContainer data={data.user} />;
}

/**
 * The provider has to wrap the fetcher, because both the calendar and the figures in its footer
 * take their dates from this context. The end of service may be null in the record, so it goes
 * through getServiceEnd, and everything below can count on two dates.
 */
function RepSoldierContainer({ data }: { data: ResultOf<typeof repSoldierContainerFragment> }) {
  const soldier = data.representativeSoldier;
  if (!soldier) return <RepSoldierRoot />;
  return (
    <RepSoldierContext value={{ startDate: new Date(soldier.startDate), endDate: getServiceEnd(soldier) }}>
      <CalendarListFetcher />
    </RepSoldierContext>
  );
}

function RepSoldierRoot() {
  const { t } = useTranslation();
  return (
    <FullScreenCentered className="z-0">
      <EmptySoldierGuide
        firstLineText={t('{{feature}}를 이용하기 위해서는', { feature: t('한눈에 보기') })}
        secondLineText={t('군인등록이 필요해요.')}
      />
    </FullScreenCentered>
  );
}

interface EmptySoldierGuideProps {
  firstLineText: string;
  secondLineText: string;
}

function EmptySoldierGuide({ firstLineText, secondLineText }: EmptySoldierGuideProps) {
  const { t } = useTranslation();
  const openScreen = useOpenScreen();
  return (
    <View className="items-center gap-6">
      <WelcomeBear />
      <View className="items-center">
        <Text className="text-center font-semibold text-title1">{firstLineText}</Text>
        <Text className="text-center font-semibold text-title1">{secondLineText}</Text>
      </View>
      <SolidButton size="xl" className="w-40" onPress={() => openScreen('/soldiers/create')}>
        <SolidButtonText>{t('등록하기')}</SolidButtonText>
      </SolidButton>
    </View>
  );
}

/**
 * An empty list of trips is still data, so a soldier without leave sees the calendar and not
 * NotThereYet.
 */
function CalendarListFetcher() {
  const { data, loading, refetch } = useCustomQuery(getUserScheduleListInVacationAllViewQuery);
  if (!data) return <NotThereYet isLoading={loading} onRetry={() => refetch()} />;
  return <CalendarList data={data} />;
}
