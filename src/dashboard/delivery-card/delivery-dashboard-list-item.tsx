import { useTranslation } from 'react-i18next';
import { View } from 'react-native';

import { CardFrame } from '@/design/card-frame';
import { DashboardSection, MoreButton } from '@/design/section-header';
import { useToday } from '@/frame/clock/use-today';
import { useCustomQuery } from '@/frame/data/use-custom-query';
import { NotThereYet } from '@/frame/errors/not-there-yet';
import { useOpenScreen } from '@/frame/routing/use-open-screen';
import { plusDays, startOnDevice } from '@/service-calendar/day-keys';

import { DeliveryOrderList } from './delivery-order-list';
import { getDeliveryOrderListQuery } from './documents';
import { isFilteredOrder } from './steps';

/**
 * Today is counted on top, so the span covers thirteen days.
 */
const DAYS_BACK = 12;
const LIMIT = 2;

/** Parcels on their way to the barracks. */
export function DeliveryDashboardListItem() {
  const { t } = useTranslation();
  const openScreen = useOpenScreen();
  return (
    <DashboardSection
      title={t('브람벨트 택배')}
      right={<MoreButton title="자세히보기" onPress={() => openScreen('/delivery')} />}
    >
      <View className="mx-4">
        <DeliveryOrderListFetcher />
      </View>
    </DashboardSection>
  );
}

function DeliveryOrderListFetcher() {
  const today = useToday();
  // The end is the start of tomorrow less one millisecond, which holds even on a day that is not
  // 24 hours long. When today changes, the variables change with it.
  const { data, loading, refetch } = useCustomQuery(getDeliveryOrderListQuery, {
    variables: {
      data: {
        limit: LIMIT,
        startDate: startOnDevice(plusDays(today, -DAYS_BACK)).toISOString(),
        endDate: new Date(startOnDevice(plusDays(today, 1)).getTime() - 1).toISOString(),
      },
    },
  });
  // The filter runs after the server has applied the limit, so fewer than two orders may remain.
  if (data) {
    return <DeliveryOrderList orders={data.getDeliveryOrderList.orderList.filter(isFilteredOrder)} />;
  }
  return (
    <CardFrame className="h-[314px]">
      <NotThereYet isLoading={loading} onRetry={refetch} />
    </CardFrame>
  );
}
