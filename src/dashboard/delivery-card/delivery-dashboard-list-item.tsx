import { useTranslation } from 'react-i18next';
import { View } from 'react-native';

import {
  DashboardListItemContainer,
  MoreButton,
  SectionHeader,
  SectionHeaderLeft,
  SectionHeaderRight,
  SectionHeaderTitle,
} from '@/design/section-header';
import { useToday } from '@/frame/clock/use-today';
import { useCustomQuery } from '@/frame/data/use-custom-query';
import { NotThereYet } from '@/frame/errors/not-there-yet';
import { useOpenScreen } from '@/frame/routing/use-open-screen';
import { plusDays, startOnDevice } from '@/service-calendar/day-keys';

import { CardFrame } from '../card-frame';

import { DeliveryOrderList } from './delivery-order-list';
import { getDeliveryOrderListQuery } from './documents';
import { isFilteredOrder } from './steps';

const DAYS_BACK = 12;
const LIMIT = 2;

/** Parcels on their way to the barracks. */
export function DeliveryDashboardListItem() {
  return (
    <DashboardListItemContainer>
      <Header />
      <View className="mx-4">
        <DeliveryOrderListFetcher />
      </View>
    </DashboardListItemContainer>
  );
}

function Header() {
  const { t } = useTranslation();
  const openScreen = useOpenScreen();
  return (
    <SectionHeader>
      <SectionHeaderLeft>
        <SectionHeaderTitle>{t('브람벨트 택배')}</SectionHeaderTitle>
      </SectionHeaderLeft>
      <SectionHeaderRight>
        <MoreButton title="자세히보기" onPress={() => openScreen('/delivery')} />
      </SectionHeaderRight>
    </SectionHeader>
  );
}

function DeliveryOrderListFetcher() {
  const today = useToday();
  const { data, loading, refetch } = useCustomQuery(getDeliveryOrderListQuery, {
    variables: {
      data: {
        limit: LIMIT,
        startDate: startOnDevice(plusDays(today, -DAYS_BACK)).toISOString(),
        endDate: new Date(startOnDevice(plusDays(today, 1)).getTime() - 1).toISOString(),
      },
    },
  });
  if (data) {
    return <DeliveryOrderList orders={data.getDeliveryOrderList.orderList.filter(isFilteredOrder)} />;
  }
  return (
    <CardFrame className="h-[314px]">
      <NotThereYet isLoading={loading} onRetry={refetch} />
    </CardFrame>
  );
}
