import { useApolloClient } from '@apollo/client/react';
import { format } from 'date-fns';
import { Slot, useNavigationContainerRef } from 'expo-router';
import { useEffect, useState } from 'react';
import { useTranslation } from 'react-i18next';
import { View } from 'react-native';

import { Alert } from '@/device/alert';
import { hideSplashScreen } from '@/device/splash-screen';
import { RepairBear } from '@/design/art/bear';
import { BottomButtonsContainer } from '@/design/bottom-buttons-container';
import { SolidButton, SolidButtonText } from '@/design/button/solid-button';
import { SafeAreaViewFixed } from '@/design/safe-area-view-fixed';
import { Text } from '@/design/text/text';

import { useScreenLogger } from '../analytics/use-screen-logger';
import { leaveForms, watchForms } from '../data/repeat-link';
import { useInitializeNotifications } from '../push/use-initialize-notifications';
import { useLanguage } from '../languages/use-language';

import { askForMaintenance, useGateAnswers } from './gate-answers';
import { type Maintenance, maintenanceLength, parseMaintenance } from './maintenance';

const read = (answer: string | null | undefined) => {
  if (!answer) return null;
  const notice = parseMaintenance(answer);
  return notice.success ? notice.data : null;
};

/** The last gate: during a maintenance its notice stands in place of the app. */
export function MaintenanceLayout() {
  const client = useApolloClient();
  const [notice, setNotice] = useState(() => read(useGateAnswers.getState()?.maintenance));
  if (!notice) return <AppReadyLayout />;

  const refresh = async () => {
    const next = read(await askForMaintenance(client));
    setNotice(next);
    return next !== null;
  };
  return <MaintenanceContainer notice={notice} refresh={refresh} />;
}

/** Past the gates: what runs for everybody, signed in or not. */
function AppReadyLayout() {
  useScreenLogger();
  useInitializeNotifications();
  const navigation = useNavigationContainerRef();
  // Each opening of a screen has a key of its own, which stays while others lie on top.
  useEffect(() => {
    watchForms(() => (navigation.getCurrentRoute() as { key: string } | undefined)?.key);
    // The browser's "forward" opens a form anew under its old key.
    return navigation.addListener('state', () =>
      leaveForms((form) => !JSON.stringify(navigation.getRootState()).includes(form)),
    );
  }, [navigation]);
  return <Slot />;
}

interface MaintenanceContainerProps {
  notice: Maintenance;
  /** Asks again whether the maintenance goes on. */
  refresh: () => Promise<boolean>;
}

function MaintenanceContainer({ notice, refresh }: MaintenanceContainerProps) {
  const { t } = useTranslation();
  const { activeLanguage } = useLanguage();
  const [isRefreshing, setIsRefreshing] = useState(false);

  const press = async () => {
    setIsRefreshing(true);
    const goesOn = await refresh().catch(() => undefined);
    setIsRefreshing(false);
    if (goesOn === undefined) return;
    Alert.alert(t(goesOn ? '서비스 점검 중입니다.' : '서비스 점검이 완료되었습니다.'));
  };

  return (
    <SafeAreaViewFixed edges={['top']} className="bg-semantic-background-normal" onLayout={hideSplashScreen}>
      <View className="flex-1 items-center justify-center gap-4 px-4">
        <RepairBear width={184} height={160} />
        <Text role="heading" className="text-center font-bold text-headline1">
          {notice.title ?? t('서비스 점검 안내')}
        </Text>
        <Text className="text-center text-body2 text-semantic-text-alternative">
          {notice.description ?? t('더 나은 서비스 제공을 위해\n서비스 점검 중입니다.')}
        </Text>
        <Text className="text-center font-semibold text-semantic-text-primary text-title2">
          {`${format(notice.startDate, 'HH:mm')} ~ ${format(notice.endDate, 'HH:mm')} (${maintenanceLength(notice, activeLanguage)})`}
        </Text>
        <Text className="text-center text-caption1 text-semantic-text-assistive">
          {`* ${t('작업 시간은 상황에 따라 변경될 수 있습니다.')}`}
        </Text>
      </View>
      <BottomButtonsContainer isShadow={false}>
        <SolidButton
          size="xl"
          className="flex-1 bg-theme-neutral-20"
          isLoading={isRefreshing}
          onPress={() => void press()}
        >
          <SolidButtonText>{t('새로고침')}</SolidButtonText>
        </SolidButton>
      </BottomButtonsContainer>
    </SafeAreaViewFixed>
  );
}
