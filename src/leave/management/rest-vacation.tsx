/*
 * Shows the leaves as a list of types that open and close. The query's leaves are grouped and
 * sorted first; each group then becomes one row with its remaining days and, when open, a row for
 * each leave beneath it. Which types are open is held by the list and passed down, and the rows
 * only report presses. A press on a leave opens its edit screen, while a press on a type merely
 * toggles it.
 */
import ChevronDownIcon from 'lucide-react-native/icons/chevron-down';
import ChevronRightIcon from 'lucide-react-native/icons/chevron-right';
import ChevronUpIcon from 'lucide-react-native/icons/chevron-up';
import { useState } from 'react';
import { Pressable, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';

import { Badge, BadgeText } from '@/design/badge';
import { cn } from '@/design/cn';
import { formatyyyyMMddInKorean } from '@/design/date/formats';
import { Icon } from '@/design/icon';
import { CustomRecyclerList } from '@/design/scroll/custom-recycler-list';
import { Text } from '@/design/text/text';
import { useWindowSize } from '@/design/window-size';
import { LogEvent, logEvent } from '@/frame/analytics/log-event';
import { useToday } from '@/frame/clock/use-today';
import { graphql, type ResultOf } from '@/frame/data/graphql';
import { useCustomQuery } from '@/frame/data/use-custom-query';
import { NotThereYet } from '@/frame/errors/not-there-yet';
import { useOpenScreen } from '@/frame/routing/use-open-screen';
import { getUsedDays } from '@/leave/records/balances';
import { vacationManagementTabRestListFragment } from '@/leave/records/leave-fragments';
import { startOnDevice } from '@/service-calendar/day-keys';
import { checkExpired, type VacationType, VacationTypeLabelMap } from '@/service-calendar/leave';

import { getRestVacationGroups } from './rest-vacation-groups';
import { VacationManagementTabEmpty } from './vacation-management-tab-empty';

const getUserVacationListInVacationManagementTabRestListQuery = graphql(
  `
    query GetUserVacationListInVacationManagementTabRestList {
      getUserVacationList {
        id
        ...VacationManagementTabRestListFragment
      }
    }
  `,
  [vacationManagementTabRestListFragment],
);

type Leave = ResultOf<typeof vacationManagementTabRestListFragment>;

export function RestVacation() {
  const { data, loading, refetch } = useCustomQuery(getUserVacationListInVacationManagementTabRestListQuery);
  // Covers loading, failure and a missing list. An empty array gets past this check and ends in
  // the empty view further down.
  if (!data?.getUserVacationList) return <NotThereYet isLoading={loading} onRetry={refetch} />;
  return <RestVacationList data={data.getUserVacationList} />;
}

function RestVacationList({ data }: { data: readonly Leave[] }) {
  const { bottom } = useSafeAreaInsets();
  // The start of today serves as now for the grouping and for every row, so the sum of a group and
  // the badges of its leaves agree on what has expired.
  const now = startOnDevice(useToday());
  // Kept here: the list uses its rows again for other groups.
  const [openTypes, setOpenTypes] = useState<readonly VacationType[]>([]);
  // Works from the previous state, so quick presses in a row do not overwrite each other. Each
  // press makes a new array instead of changing the old one, which lets React see the change.
  // Several types can be open at once.
  const toggle = (type: VacationType) =>
    setOpenTypes((types) =>
      types.includes(type) ? types.filter((other) => other !== type) : [...types, type],
    );

  const groups = getRestVacationGroups(data, now);
  // Types without leaves are already dropped, so no groups means no leaves that are not deleted.
  // Leaves that have all expired still make a group, which shows 0 days, and the empty view does
  // not appear.
  if (groups.length === 0) return <VacationManagementTabEmpty description="남은 휴가가 없어요." />;
  // The rows read openTypes besides their data, so it is passed as extraData to have them drawn
  // again after a toggle. There is one group for each type, which makes the type a unique key.
  return (
    <View className="flex-1">
      <CustomRecyclerList
        data={groups}
        extraData={openTypes}
        keyExtractor={({ vacationType }) => vacationType}
        renderItem={({ item }) => (
          <RestListItemWithRestChild
            data={item}
            now={now}
            isOpen={openTypes.includes(item.vacationType)}
            onPress={() => toggle(item.vacationType)}
          />
        )}
        contentContainerStyle={{ paddingBottom: bottom }}
      />
    </View>
  );
}

interface RestListItemWithRestChildProps {
  /**
   * Taken from the grouping function, so the row follows whatever that returns, with the leaves
   * typed as this query delivers them.
   */
  data: ReturnType<typeof getRestVacationGroups<Leave>>[number];
  now: Date;
  isOpen: boolean;
  onPress: () => void;
}

/**
 * Shared by the rows of types and of leaves, to keep their height and right edge the same;
 * background and left padding are added by each.
 */
const ROW = 'h-20 flex-row items-center border-b border-semantic-line-normal pr-4';

function RestListItemWithRestChild({
  data: { vacationType, vacationList, restDays },
  now,
  isOpen,
  onPress,
}: RestListItemWithRestChildProps) {
  // The leaves are drawn inside the list item of their type, not as items of the list, so an open
  // type is one tall item and all its leaves are rendered at once.
  return (
    <>
      <Pressable
        role="button"
        aria-expanded={isOpen}
        className={cn(ROW, 'gap-2 pl-4 active:bg-semantic-fill-interactive-quaternary')}
        onPress={onPress}
      >
        <Text className={cn('flex-1 text-title3', isOpen && 'font-semibold')}>
          {VacationTypeLabelMap[vacationType]}
        </Text>
        <Text className="text-title3">{`${restDays}일`}</Text>
        <Icon
          as={isOpen ? ChevronUpIcon : ChevronDownIcon}
          className="size-5 text-semantic-icon-alternative"
        />
      </Pressable>
      {isOpen && vacationList.map((leave) => <RestListChildItem key={leave.id} data={leave} now={now} />)}
    </>
  );
}

function RestListChildItem({ data, now }: { data: Leave; now: Date }) {
  const openScreen = useOpenScreen();
  const isExpired = checkExpired(data.expiryDate, now);
  // The days left in this row are the total less these, whereas the sum in the row of the type
  // adds up amount. A change to one does not carry over to the other.
  const usedDays = getUsedDays(data);

  const open = () => {
    void logEvent(LogEvent.cl.vacaEditInMng);
    openScreen({ pathname: '/vacation/management/[id]/edit', params: { id: data.id } });
  };
  // With a total of 10 and 3 used it reads 7일 / 10일; with none used just 10일. Once expired, both
  // parts are struck through and the badge appears. The window's width is read by a hook within
  // the JSX, so that element must not become conditional.
  return (
    <Pressable
      role="button"
      className={cn(
        ROW,
        'gap-2 bg-semantic-fill-interactive-quaternary pl-7 active:bg-semantic-fill-interactive-quaternary-pressed',
      )}
      onPress={open}
    >
      <View className="flex-1 gap-0.5">
        <View className="flex-row items-center gap-1.5">
          <Text numberOfLines={1} style={{ maxWidth: useWindowSize().width * 0.6 }} className="shrink">
            {data.name}
          </Text>
          {isExpired && (
            <Badge>
              <BadgeText>만료</BadgeText>
            </Badge>
          )}
        </View>
        {data.expiryDate && (
          <Text className="text-label2 text-semantic-text-alternative">
            {`${formatyyyyMMddInKorean(data.expiryDate)} ${isExpired ? '만료됨' : '만료 예정'}`}
          </Text>
        )}
      </View>
      <Text className={cn('font-semibold', isExpired && 'line-through')}>
        {`${data.totalAmount - usedDays}일`}
        {usedDays > 0 && (
          <Text className={cn('text-semantic-text-alternative', isExpired && 'line-through')}>
            {` / ${data.totalAmount}일`}
          </Text>
        )}
      </Text>
      <Icon as={ChevronRightIcon} className="size-5 text-semantic-icon-alternative" />
    </Pressable>
  );
}
