import { router } from 'expo-router';
import PlusIcon from 'lucide-react-native/icons/plus';
import { useTranslation } from 'react-i18next';
import { View } from 'react-native';

import { SolidButton, SolidButtonText } from '@/design/button/solid-button';
import { Icon } from '@/design/icon';
import { SectionHeader, SectionHeaderTitle } from '@/design/section-header';
import { Text } from '@/design/text/text';
import { AdmobUnitIds } from '@/frame/ads/unit-ids';
import { useRewardAction } from '@/frame/ads/use-reward-action';
import { graphql, type ResultOf } from '@/frame/data/graphql';
import { useCustomQuery } from '@/frame/data/use-custom-query';
import { NotThereYet } from '@/frame/errors/not-there-yet';
import { scheduleCongratsFragment } from '@/soldiers/calculator/notifications/plan-congrats';
import { useScheduleCongrats } from '@/soldiers/calculator/notifications/use-schedule-congrats';
import {
  soldierListWidgetFragment,
  useSetSoldierListWidgetData,
} from '@/soldiers/records/soldier-list-widget';
import { FocusStatusProvider } from '@/soldiers/status/focus-status';
import { getPagedSoldiers } from '@/soldiers/status/paged-soldiers';

import { SoldierCard, soldierCardFragment } from './soldier-card';

const MAX_SOLDIERS = 12;

const getSoldierListInDashboardQuery = graphql(
  `
    query GetSoldierListInDashboard {
      getSoldierList {
        id
        isDeleted
        userSoldier {
          id
          order
        }
        ...SoldierCardFragment
        ...ScheduleCongratsFragment
        ...SoldierListWidgetFragment
      }
    }
  `,
  [soldierCardFragment, scheduleCongratsFragment, soldierListWidgetFragment],
);

export function SoldierListFetcher() {
  const { data, loading, refetch } = useCustomQuery(getSoldierListInDashboardQuery);
  if (data) return <SoldierList data={data.getSoldierList} />;
  return <NotThereYet isLoading={loading} onRetry={refetch} />;
}

function SoldierList({ data }: { data: ResultOf<typeof getSoldierListInDashboardQuery>['getSoldierList'] }) {
  const { t } = useTranslation();
  const soldiers = getPagedSoldiers(data);
  useScheduleCongrats(soldiers);
  useSetSoldierListWidgetData(soldiers);

  return (
    <FocusStatusProvider>
      <View className="gap-3 px-4">
        <SectionHeader className="px-0 pb-1">
          <SectionHeaderTitle>{t('전역일계산기')}</SectionHeaderTitle>
        </SectionHeader>
        {soldiers.map((soldier) => (
          <SoldierCard key={soldier.id} data={soldier} />
        ))}
        {soldiers.length < MAX_SOLDIERS && <RegisterCard isFirst={soldiers.length === 0} />}
      </View>
    </FocusStatusProvider>
  );
}

function RegisterCard({ isFirst }: { isFirst: boolean }) {
  const { t } = useTranslation();
  const { isLoading, execute } = useRewardAction(
    AdmobUnitIds.reward.soldierAdd,
    () => router.push('/soldiers/create'),
    { title: t('군인 추가하기'), message: t('광고를 보고 군인을 추가하세요!') },
    { skip: isFirst },
  );
  return (
    <View className="gap-5 rounded-[10px] border border-semantic-line-strong bg-semantic-fill-interactive-tertiary px-6 py-5">
      <View className="items-center gap-2">
        <View className="size-6 items-center justify-center rounded-full bg-semantic-text-neutral">
          <Icon as={PlusIcon} className="size-4 text-semantic-static-white" />
        </View>
        <Text className="font-semibold text-title2 text-semantic-text-neutral">
          {t('새로운 군인을 등록할 수 있어요!')}
        </Text>
      </View>
      <SolidButton isLoading={isLoading} onPress={execute}>
        <SolidButtonText className="font-semibold text-body2">{t('등록하기')}</SolidButtonText>
      </SolidButton>
    </View>
  );
}
