import { useLocalSearchParams } from 'expo-router';
import CloseIcon from 'lucide-react-native/icons/x';
import { useEffect } from 'react';
import { useTranslation } from 'react-i18next';
import { View } from 'react-native';

import { Icon } from '@/design/icon';
import { SafeAreaViewFixed } from '@/design/safe-area-view-fixed';
import { SlopPressable } from '@/design/slop-pressable';
import { LogEvent, logEvent } from '@/frame/analytics/log-event';
import { usePageView } from '@/frame/analytics/use-page-view';
import { graphql } from '@/frame/data/graphql';
import { useCustomQuery } from '@/frame/data/use-custom-query';
import { NotThereYet } from '@/frame/errors/not-there-yet';
import { parseRouteId } from '@/frame/routing/route-id';
import { useLeaveScreen } from '@/frame/routing/use-leave-screen';
import { presentedCongratsMap } from '@/soldiers/records/presented-congrats';

import { Congrats, congratsFragment, CongratsLogo } from './congrats';

const getSoldierQuery = graphql(
  `
    query GetSoldier($soldierId: Int!) {
      getSoldier(soldierId: $soldierId) {
        id
        ...CongratsFragment
      }
    }
  `,
  [congratsFragment],
);

export function CongratsScreen() {
  const soldierId = parseRouteId(useLocalSearchParams()['id']);
  usePageView(LogEvent.pv.congrat);
  useEffect(() => {
    if (soldierId !== undefined) presentedCongratsMap.set(soldierId, true);
  }, [soldierId]);

  return (
    // The buttons at the bottom keep clear of the edge by themselves.
    <SafeAreaViewFixed edges={['top', 'left', 'right']} className="bg-semantic-static-white">
      <View className="flex-1">
        <CongratsFetcher soldierId={soldierId} />
        <CloseButton />
      </View>
    </SafeAreaViewFixed>
  );
}

/** An address without a proper id asks for nobody, and gets the error. */
function CongratsFetcher({ soldierId = 0 }: { soldierId: number | undefined }) {
  const { data, loading, refetch } = useCustomQuery(getSoldierQuery, { variables: { soldierId } });
  if (data?.getSoldier) return <Congrats key={soldierId} data={data.getSoldier} />;
  return (
    <>
      <CongratsLogo />
      <NotThereYet isLoading={loading} onRetry={refetch} />
    </>
  );
}

function CloseButton() {
  const { t } = useTranslation();
  const leaveScreen = useLeaveScreen();
  const close = () => {
    leaveScreen();
    void logEvent(LogEvent.cl.congratClose);
  };
  return (
    <View className="absolute right-3 top-0 z-10 h-14 justify-center">
      <SlopPressable role="button" aria-label={t('닫기')} hitSlop={12} onPress={close}>
        <Icon as={CloseIcon} className="size-8 text-semantic-icon-alternative" />
      </SlopPressable>
    </View>
  );
}
