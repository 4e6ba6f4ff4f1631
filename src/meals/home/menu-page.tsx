/*
 * Draws one meal as a page: a header with the meal and its date, the dishes in a scrolling list,
 * and the calorie total below. The page index picks the day and the meal, while the dishes come in
 * as parallel lists that are joined by position. Each row asks useMenuData whether the dish holds
 * one of the user's allergens or matches a favourite keyword, and colours itself by the answer. A
 * press hands the dish to the shared detail sheet; a long press goes to the favourite actions, so
 * providers for both must stand above this page.
 */
import { View } from 'react-native';

import { Badge, BadgeText } from '@/design/badge';
import { cn } from '@/design/cn';
import { List, ListBody, ListDivider, ListRightChevronIcon } from '@/design/list/list';
import { NothingYet } from '@/design/nothing-yet';
import { CustomScrollView } from '@/design/scroll/custom-scroll-view';
import { ShadowView } from '@/design/sheet/parts';
import { Text } from '@/design/text/text';
import { useWindowSize } from '@/design/window-size';
import { LogEvent, logEvent } from '@/frame/analytics/log-event';
import { useToday } from '@/frame/clock/use-today';

import { DeliciousMark } from '../delicious-mark';
import {
  useMenuDetailBottomSheetRefContext,
  useMenuDetailSheetActions,
} from '../dish-sheet/menu-detail-store';
import { useDeliciousMenuActionsContext } from '../keywords/delicious-menu-actions';
import { useShowCalorie } from '../records/food-settings';
import { useMenuData } from '../records/marks';
import { DateFormat, getFormatDate } from '../records/meal-times';
import { formatKcal, type MenuLists, sumMenuKcals } from '../records/menu-lists';
import { Day, DayLabelMap, FoodMenuStep, MealLabelMap } from '../records/vocabulary';

import { useFoodMenusDataContext } from './food-menus-data';

interface MenuPageProps {
  /**
   * The lists inside run in parallel: position 2 of menus, allergyGroups and calories is the same
   * dish. Sorting or filtering one alone would give dishes the allergens and calories of others.
   */
  data: MenuLists;
  /** Its place among the pages. */
  menuListIndex: number;
}

/** One meal: when it is, its dishes, and what they add up to. */
export function MenuPage({ data, menuListIndex }: MenuPageProps) {
  // An index beyond the known steps falls back to the first one, so that the header and the empty
  // text have a day and a meal to name.
  const step = FoodMenuStep[menuListIndex] ?? FoodMenuStep[0];
  return (
    <>
      <MenuListHeader {...step} />
      {data.menus.length === 0 ? (
        <NothingYet title={`${MealLabelMap[step.mealIndex]} 식단 정보가 없어요.`} />
      ) : (
        <CustomScrollView className="flex-1">
          {data.menus.map((menu, index) => (
            <MenuListItem
              key={index}
              menu={menu}
              allergies={data.allergyGroups[index]}
              calorie={data.calories[index]}
            />
          ))}
        </CustomScrollView>
      )}
      <TotalCalories calories={data.calories} />
    </>
  );
}

/**
 * Takes one entry of FoodMenuStep, spread into props. The badge is accented only for Day.Today, so
 * that today's meals stand out from those of other days.
 */
function MenuListHeader({ day, mealIndex }: (typeof FoodMenuStep)[number]) {
  const today = useToday();
  return (
    <View className="h-14 flex-row items-center justify-between px-4">
      <View className="flex-row items-center gap-2">
        <Text role="heading" className="font-bold text-title1">
          {MealLabelMap[mealIndex]}
        </Text>
        <Badge variant="solid" state={day === Day.Today ? 'accent' : 'default'}>
          <BadgeText>{DayLabelMap[day]}</BadgeText>
        </Badge>
      </View>
      <Text className="text-body2 text-semantic-text-alternative">
        {getFormatDate(day, DateFormat.MMMMdeeeee, 0, today)}
      </Text>
    </View>
  );
}

interface MenuListItemProps {
  menu: string;
  allergies: MenuLists['allergyGroups'][number];
  /**
   * A falsy value is drawn as "- Kcal" and doesn't go through formatKcal.
   */
  calorie: MenuLists['calories'][number];
}

/**
 * The name gets at most 55% of the window's width, so 220 of 400, and is cut to one line. That
 * leaves room for the calories, the allergy badge and the chevron beside it.
 */
function MenuListItem({ menu, allergies, calorie }: MenuListItemProps) {
  const { foodMenusData } = useFoodMenusDataContext();
  // The hook compares plain codes and words, so the user's saved objects are reduced to these
  // first.
  const { isAllergy, isDelicious } = useMenuData({
    menu,
    allergyCodes: allergies,
    selectedAllergyCodes: foodMenusData.getUserAllergyList.map(({ code }) => code),
    selectedDeliciousMenuKeywords: foodMenusData.getUserDeliciousMenuKeywordList.map(
      ({ keyword }) => keyword,
    ),
  });
  const showCalorie = useShowCalorie();
  const { setSelectedMenu } = useMenuDetailSheetActions();
  const { menuDetailBottomSheetRef } = useMenuDetailBottomSheetRefContext();
  const { onLongPress } = useDeliciousMenuActionsContext();

  // The dish is stored before the sheet is presented, so that the sheet doesn't open on the dish
  // chosen before. Logging isn't awaited and can't hold up the opening.
  const openDetail = () => {
    void logEvent(LogEvent.cl.foodMenuDetail);
    setSelectedMenu({ menu, calorie, allergies });
    menuDetailBottomSheetRef.current?.present();
  };

  return (
    <List onPress={openDetail} onLongPress={() => onLongPress({ menu, from: 'foodMenuPage' })}>
      <ListBody className="flex-row items-center gap-2">
        <DeliciousMark
          isDelicious={isDelicious}
          className="shrink"
          style={{ maxWidth: useWindowSize().width * 0.55 }}
        >
          <Text
            numberOfLines={1}
            className={cn('text-semantic-text-neutral', isAllergy && 'text-semantic-text-danger')}
          >
            {menu}
          </Text>
        </DeliciousMark>
        {showCalorie && (
          <Text className="shrink-0 text-caption1 text-semantic-text-alternative">
            {calorie ? formatKcal(calorie) : '- Kcal'}
          </Text>
        )}
      </ListBody>
      {isAllergy && (
        <Badge variant="solid" className="bg-semantic-fill-danger-subtle">
          <BadgeText className="text-semantic-text-danger">알레르기</BadgeText>
        </Badge>
      )}
      <ListRightChevronIcon />
      <ListDivider />
    </List>
  );
}

/**
 * Stands outside the scroll view and so stays in sight under a long list. It is drawn for an empty
 * meal too, and whether or not the calories of single dishes are switched on.
 */
function TotalCalories({ calories }: Pick<MenuLists, 'calories'>) {
  return (
    <ShadowView isShadow className="h-14 flex-row items-center justify-between px-4">
      <Text className="font-semibold text-semantic-text-alternative">총 칼로리</Text>
      <Text className="font-semibold text-title3">{formatKcal(sumMenuKcals(calories))}</Text>
    </ShadowView>
  );
}
