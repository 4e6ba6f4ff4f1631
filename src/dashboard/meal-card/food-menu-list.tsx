/*
 * Lays out the meals of a day as pages, where the place in menuLists is also the meal's index: 0
 * breakfast, 1 lunch, 2 dinner. Each page shows the first dishes of its meal, the number of the
 * others and the calories of all, or a message if the meal has no dishes. A press on a page opens
 * the meal screen at that meal. Dishes take the user's allergies and keywords from the context, so
 * the list must be drawn inside its provider.
 */
import { useState } from 'react';
import { Pressable, View } from 'react-native';

import { Badge, BadgeText } from '@/design/badge';
import { CardFrame } from '@/design/card-frame';
import { cn } from '@/design/cn';
import { Pager } from '@/design/scroll/pager';
import { Text } from '@/design/text/text';
import { useToday } from '@/frame/clock/use-today';
import { useOpenScreen } from '@/frame/routing/use-open-screen';
import { useMenuData } from '@/meals/records/marks';
import { formatMenuDate } from '@/meals/records/meal-times';
import { type MenuLists, sumMenuKcals } from '@/meals/records/menu-lists';
import { type MealIndex, MealLabelMap } from '@/meals/records/vocabulary';

import { PADDING_HORIZONTAL, useCarouselOffset } from '../carousel-sizes';

import { getCurrentMealIndex } from './current-meal';
import { useFoodMenuListContext } from './documents';
import { FoodDashBoardFallback } from './food-dashboard-fallback';

const MENU_MAX_COUNT = 3;

/** The day's meals side by side, from that of this hour on. */
export function FoodMenuList({ menuLists }: { menuLists: readonly MenuLists[] }) {
  // The function itself is passed, so it runs on mounting only. A card open at 8:59 stays on
  // breakfast at 9:00 instead of moving under the user's finger.
  const [initialPage] = useState(getCurrentMealIndex);
  return (
    <Pager
      data={menuLists}
      keyExtractor={(_, index) => String(index)}
      pageWidth={useCarouselOffset()}
      initialPage={initialPage}
      contentContainerStyle={{ paddingHorizontal: PADDING_HORIZONTAL }}
      renderPage={(data, index) => <FoodMenuListItem data={data} mealIndex={index as MealIndex} />}
    />
  );
}

function FoodMenuListItem({ data, mealIndex }: { data: MenuLists; mealIndex: MealIndex }) {
  const openScreen = useOpenScreen();
  const today = useToday();
  // The time makes the params differ at each press, so a second press on the same meal is still a
  // change for the screen that reads them.
  const openMeal = () =>
    openScreen({
      pathname: '/food',
      params: { mealIndex: String(mealIndex), _timestamp: String(Date.now()) },
    });
  // Five dishes give 5 - 3 = 2 and the text "+2". Three or fewer give 0 or less, and the text
  // stays empty while its place in the row keeps the calories on the right.
  const hidden = data.menus.length - MENU_MAX_COUNT;
  return (
    <Pressable role="link" onPress={openMeal} style={{ width: useCarouselOffset() }} className="px-1">
      {data.menus.length === 0 ? (
        <CardFrame className="h-[170px] items-center justify-center">
          <FoodDashBoardFallback description={`${MealLabelMap[mealIndex]} 식단 정보가 없어요.`} />
        </CardFrame>
      ) : (
        <CardFrame className="h-[170px] justify-between px-4 py-3">
          <View className="flex-row items-center gap-2">
            <Text className="font-semibold text-title1">{MealLabelMap[mealIndex]}</Text>
            <Badge variant="solid" state="accent">
              <BadgeText>오늘</BadgeText>
            </Badge>
            <Text className="ml-auto text-label2 text-semantic-text-alternative">
              {formatMenuDate(today)}
            </Text>
          </View>
          <MenuList data={data} />
          <View className="flex-row items-center justify-between">
            <Text className="text-label2 text-semantic-text-alternative">{hidden > 0 && `+${hidden}`}</Text>
            <Text className="text-label2 text-semantic-text-alternative">
              총 열량 <Text className="font-semibold text-label2">{getTotalCalories(data.calories)}</Text>Kcal
            </Text>
          </View>
        </CardFrame>
      )}
    </Pressable>
  );
}

/**
 * Takes the calories of the whole meal, the hidden dishes included. The fraction is cut off, not
 * rounded: 512.7 would show as 512.
 */
const getTotalCalories = (calories: MenuLists['calories']) =>
  Math.floor(sumMenuKcals(calories)).toLocaleString();

/**
 * Dishes and allergy groups are matched by index. Cutting the list from its start keeps the two in
 * step; sorting or filtering the dishes here would give them the allergies of others. The index is
 * the key as well, since a name may occur twice in a meal.
 */
function MenuList({ data }: { data: MenuLists }) {
  return (
    <View className="gap-0.5">
      {data.menus.slice(0, MENU_MAX_COUNT).map((menu, index) => (
        <MenuListItem key={index} menu={menu} allergies={data.allergyGroups[index]} />
      ))}
    </View>
  );
}

/**
 * A component for each dish, because useMenuData is a hook and the number of dishes varies.
 */
function MenuListItem({ menu, allergies }: { menu: string; allergies: MenuLists['allergyGroups'][number] }) {
  const { menuListItemAllergy, menuListItemMenuKeyword } = useFoodMenuListContext();
  const { isAllergy, isDelicious } = useMenuData({
    menu,
    allergyCodes: allergies,
    selectedAllergyCodes: menuListItemAllergy.map(({ code }) => code),
    selectedDeliciousMenuKeywords: menuListItemMenuKeyword.map(({ keyword }) => keyword),
  });
  // The two marks are independent: a favourite dish with an allergen gets both the background and
  // the danger colour. Padding with the background and margin without it take the same room, so
  // names stay aligned.
  return (
    <View className="flex-row">
      <View className={cn('shrink', isDelicious ? 'bg-semantic-accent-highlight-subtle px-1' : 'mx-1')}>
        <Text numberOfLines={1} className={cn('text-body2', isAllergy && 'text-semantic-text-danger')}>
          {menu}
        </Text>
      </View>
    </View>
  );
}
