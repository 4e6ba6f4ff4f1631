/*
 * Shows the meals of one food unit from today on, a row for each day with breakfast, lunch and
 * dinner. One query brings the menus together with the user's allergies and keywords. The answer
 * goes into a context, from which each dish reads what it needs to colour itself, and the keywords
 * also feed the provider for long presses. The list is drawn only when there is at least one menu;
 * otherwise the same header stands over a placeholder, a retry view or an empty text.
 */
import type { FlashListRef } from '@shopify/flash-list';
import { useLocalSearchParams } from 'expo-router';
import { useRef } from 'react';
import { Pressable, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';

import { Badge, BadgeText } from '@/design/badge';
import { OutlineButton, OutlineButtonText } from '@/design/button/outline-button';
import { cn } from '@/design/cn';
import { NothingYet } from '@/design/nothing-yet';
import { Placeholder } from '@/design/placeholder';
import { SafeAreaViewFixed } from '@/design/safe-area-view-fixed';
import { CustomRecyclerList } from '@/design/scroll/custom-recycler-list';
import { Text } from '@/design/text/text';
import { LogEvent, logEvent } from '@/frame/analytics/log-event';
import { usePageView } from '@/frame/analytics/use-page-view';
import { useToday } from '@/frame/clock/use-today';
import { graphql, type ResultOf } from '@/frame/data/graphql';
import { useCustomQuery } from '@/frame/data/use-custom-query';
import { NotThereYet } from '@/frame/errors/not-there-yet';
import { PushedAppBar } from '@/frame/routing/pushed-app-bar';
import { createProvidedContext } from '@/frame/storage/provided';
import { plusDays } from '@/service-calendar/day-keys';

import { DeliciousMark } from '../delicious-mark';
import { FoodAppBarDivider } from '../food-app-bar-divider';
import {
  deliciousMenuActionsProviderFragment,
  DeliciousMenuActionsProvider,
  useDeliciousMenuActionsContext,
} from '../keywords/delicious-menu-actions';
import { menuListItemAllergyFragment, menuListItemMenuKeywordFragment, useMenuData } from '../records/marks';
import { formatMenuDate } from '../records/meal-times';
import { DayLabelMap, MealIndex, MealLabelMap } from '../records/vocabulary';

/**
 * The three meals ask for the same fields, which lets one Meal component draw them all. Calories
 * aren't asked for, as the rows don't show any.
 */
const monthlyMenuListItemFragment = graphql(`
  fragment MonthlyMenuListItemFragment on FoodMenu @_unmask {
    id
    date
    processedBreakfasts {
      allergies
      name
    }
    processedLunchs {
      allergies
      name
    }
    processedDinners {
      allergies
      name
    }
  }
`);

/**
 * The keyword list spreads two fragments: one for marking the dishes, one for the long press. Both
 * read the same cached list, so a keyword added or deleted by a long press changes the marks here
 * without a refetch.
 */
const getMonthlyMenuDataQuery = graphql(
  `
    query GetMonthlyMenuData($foodUnitCode: String!, $startDate: Date!, $endDate: Date!) {
      getUserAllergyList {
        id
        ...MenuListItemAllergyFragment
      }
      getUserDeliciousMenuKeywordList {
        id
        ...MenuListItemMenuKeywordFragment
        ...DeliciousMenuActionsProviderFragment
      }
      foodMenusByUnit(foodUnitCode: $foodUnitCode, startDate: $startDate, endDate: $endDate) {
        id
        ...MonthlyMenuListItemFragment
      }
    }
  `,
  [
    menuListItemAllergyFragment,
    menuListItemMenuKeywordFragment,
    deliciousMenuActionsProviderFragment,
    monthlyMenuListItemFragment,
  ],
);

type MonthlyMenuData = ResultOf<typeof getMonthlyMenuDataQuery>;
type FoodMenu = ResultOf<typeof monthlyMenuListItemFragment>;

/**
 * Spares the list, the day rows and the meals from passing the user's data down. The value has no
 * empty state, so the provider is mounted only once data is there.
 */
const [MonthlyMenuDataContext, useMonthlyMenuDataContext] = createProvidedContext<{
  monthlyMenuData: MonthlyMenuData;
}>('Missing MonthlyMenuDataProvider');

/** Today is the first. */
const DAYS = 31;

/** One unit's meals of a whole month, a row for each day. */
export function MonthlyMenuScreen() {
  usePageView(LogEvent.pv.monthlyFoodMenu);
  const { code } = useLocalSearchParams<{ code: string }>();
  // Part of the query's variables, so when the day changes, the range moves along and is asked for
  // anew.
  const today = useToday();
  // Both ends of the range count, hence the minus one: from 1 May, 30 days on is 31 May, which
  // makes 31 days.
  const { data, loading, refetch } = useCustomQuery(getMonthlyMenuDataQuery, {
    variables: { foodUnitCode: code, startDate: today, endDate: plusDays(today, DAYS - 1) },
  });
  // The server may send null for the list or for single days. Null days are dropped, and without a
  // list the result is empty, which leads to the empty text below.
  const menus = data?.foodMenusByUnit?.filter((menu) => menu !== null) ?? [];
  // Only the top edge is kept free here. The list adds the bottom inset to its own content, so
  // that rows can scroll through that area.
  return (
    <SafeAreaViewFixed edges={['top']} className="bg-semantic-background-normal">
      {data && menus.length > 0 ? (
        <MonthlyMenuDataContext value={{ monthlyMenuData: data }}>
          <DeliciousMenuActionsProvider data={data.getUserDeliciousMenuKeywordList}>
            <MonthlyMenuList menus={menus} />
          </DeliciousMenuActionsProvider>
        </MonthlyMenuDataContext>
      ) : (
        <>
          <MonthHeader />
          <View className="flex-1">
            {data ? (
              <NothingYet title="식단 정보가 없어요." />
            ) : (
              <NotThereYet
                isLoading={loading}
                onRetry={() => refetch()}
                placeholder={<MonthlyMenuListLoading />}
              />
            )}
          </View>
        </>
      )}
    </SafeAreaViewFixed>
  );
}

/**
 * Without onToday the button is still drawn but disabled, so the bar looks the same before and
 * after the menus arrive.
 */
function MonthHeader({ onToday }: { onToday?: () => void }) {
  return (
    <PushedAppBar title="월간 보기" divider={<FoodAppBarDivider />}>
      <OutlineButton size="sm" variant="tertiary" isDisabled={!onToday} onPress={onToday}>
        <OutlineButtonText>Today</OutlineButtonText>
      </OutlineButton>
    </PushedAppBar>
  );
}

function MonthlyMenuList({ menus }: { menus: readonly FoodMenu[] }) {
  // Lives beside the header, because the header's button has to scroll the list below it.
  const listRef = useRef<FlashListRef<FoodMenu>>(null);
  const { bottom } = useSafeAreaInsets();
  // Row 0 stands for today because the range starts there. The list is mounted only with at least
  // one menu, so that row exists.
  const showToday = () => {
    void logEvent(LogEvent.cl.monthlyFoodMenuToday);
    void listRef.current?.scrollToIndex({ index: 0, animated: true });
  };
  return (
    <>
      <MonthHeader onToday={showToday} />
      <CustomRecyclerList
        ref={listRef}
        data={menus}
        keyExtractor={(_, index) => String(index)}
        renderItem={({ item }) => <MonthlyMenuListItem data={item} />}
        contentContainerStyle={{ paddingBottom: bottom }}
      />
    </>
  );
}

function MonthlyMenuListItem({ data }: { data: FoodMenu }) {
  // Compares the dates and not the row's position, so if today has no menu, the first row doesn't
  // get the badge by mistake.
  const isToday = data.date === useToday();
  return (
    <View className="gap-3 border-b border-semantic-line-normal px-4 py-5">
      <View className="flex-row items-center gap-2">
        <Text role="heading" className="font-bold text-title3">
          {formatMenuDate(data.date)}
        </Text>
        {isToday && (
          <Badge variant="solid" state="accent">
            <BadgeText>{DayLabelMap.Today}</BadgeText>
          </Badge>
        )}
      </View>
      <Meal label={MealLabelMap[MealIndex.Breakfast]} dishes={data.processedBreakfasts} />
      <Meal label={MealLabelMap[MealIndex.Lunch]} dishes={data.processedLunchs} />
      <Meal label={MealLabelMap[MealIndex.Dinner]} dishes={data.processedDinners} />
    </View>
  );
}

/**
 * Null and an empty list are treated alike: both show the text for no menu. The type is taken from
 * breakfast but fits all three meals. The fixed width of the label lines up the dishes of a day.
 */
function Meal({ label, dishes }: { label: string; dishes: FoodMenu['processedBreakfasts'] }) {
  return (
    <View className="flex-row">
      <Text className="w-12 font-semibold text-semantic-text-alternative">{label}</Text>
      {dishes?.length ? (
        <View className="flex-1 flex-row flex-wrap gap-y-0.5">
          {dishes.map(({ name, allergies }, index) => (
            <MenuListItem
              key={index}
              menu={name}
              allergies={allergies}
              isLastIndex={index === dishes.length - 1}
            />
          ))}
        </View>
      ) : (
        <Text className="text-semantic-text-assistive">식단 정보 없음</Text>
      )}
    </View>
  );
}

interface MenuListItemProps {
  menu: string;
  /**
   * Null is passed on to useMenuData as it is.
   */
  allergies: readonly string[] | null;
  /**
   * Tells the dish to leave out the comma. With three dishes, those at 0 and 1 get one and the one
   * at 2 doesn't.
   */
  isLastIndex: boolean;
}

/**
 * Each dish is a box of its own in a wrapping row, so that it can be pressed and marked
 * separately. A long name is limited to the width of the row.
 */
function MenuListItem({ menu, allergies, isLastIndex }: MenuListItemProps) {
  const { monthlyMenuData } = useMonthlyMenuDataContext();
  const { onLongPress } = useDeliciousMenuActionsContext();
  // The saved objects are cut down to codes and words, the form in which the hook compares them.
  const { isAllergy, isDelicious } = useMenuData({
    menu,
    allergyCodes: allergies,
    selectedAllergyCodes: monthlyMenuData.getUserAllergyList.map(({ code }) => code),
    selectedDeliciousMenuKeywords: monthlyMenuData.getUserDeliciousMenuKeywordList.map(
      ({ keyword }) => keyword,
    ),
  });
  // Reacts to a long press only, as there is no detail sheet to open here, and stays out of the
  // focus order. The comma stands outside DeliciousMark, so that the mark covers just the name.
  return (
    <Pressable
      focusable={false}
      tabIndex={-1}
      className="max-w-full flex-row items-end"
      onLongPress={() => onLongPress({ menu, from: 'monthlyFoodMenuPage' })}
    >
      <DeliciousMark isDelicious={isDelicious} className="shrink">
        <Text className={cn('text-semantic-text-neutral', isAllergy && 'text-semantic-text-danger')}>
          {menu}
        </Text>
      </DeliciousMark>
      {!isLastIndex && <Text className="text-semantic-text-neutral">{', '}</Text>}
    </Pressable>
  );
}

/**
 * Imitates five day rows with the same spacing as MonthlyMenuListItem, and cuts off what doesn't
 * fit the screen. The widths double as keys, so they must stay different from each other.
 */
function MonthlyMenuListLoading() {
  return (
    <View className="flex-1 overflow-hidden">
      {Array.from({ length: 5 }, (_, row) => (
        <View key={row} className="gap-3 border-b border-semantic-line-normal px-4 py-5">
          <Placeholder.Text width={110} fontSize={18} lineHeight={26} />
          {[260, 220, 240].map((width) => (
            <View key={width} className="flex-row gap-5">
              <Placeholder.Text width={28} fontSize={16} lineHeight={24} />
              <Placeholder.Text width={width} fontSize={16} lineHeight={24} />
            </View>
          ))}
        </View>
      ))}
    </View>
  );
}
