/*
 * Turns the fetched days into pages of meals and decides what stands in their place when they
 * can't be shown yet. An answer without menus gives a notice, an unread coach state gives the
 * loading view, and an unfinished coach gives the onboarding. Only then do the pager and the
 * providers for the dish sheet and the keywords appear. The first page comes from the address if
 * it names a meal, else from the clock.
 */
import { useLocalSearchParams } from 'expo-router';
import { useState } from 'react';
import { View } from 'react-native';

import { DishPressCoach } from '@/design/art/meal-coaches';
import { NothingYet } from '@/design/nothing-yet';
import { useToday } from '@/frame/clock/use-today';
import { startOnDevice } from '@/service-calendar/day-keys';

import { homeCoach } from '../coach/coach-store';
import { OnboardingModal } from '../coach/onboarding-modal';
import { MenuDetailBottomSheetRefProvider } from '../dish-sheet/menu-detail-bottom-sheet';
import { MenuDetailBottomSheetStoreProvider } from '../dish-sheet/menu-detail-store';
import { DeliciousMenuActionsProvider } from '../keywords/delicious-menu-actions';
import { getNextDayMealIndex } from '../records/meal-times';
import { processMenuListsData } from '../records/menu-lists';
import { Day } from '../records/vocabulary';

import { FoodMenuPagerView } from './food-menu-pager-view';
import { type FoodMenusData, FoodMenusDataContext } from './food-menus-data';
import { FoodStickerAd } from './food-sticker-ad';
import { FallbackHeader, Header } from './header';
import { MenuLoading } from './menu-loading';

export function FoodMenus({ data }: { data: FoodMenusData }) {
  // Part of the pager's key. A new value mounts the pager afresh even when the page number is the
  // same, which brings back a user who had swiped away.
  const { _timestamp } = useLocalSearchParams<{ _timestamp?: string }>();
  const entries = data.foodMenusByUnit ?? [];
  const processedMenuLists = processMenuListsData(entries);
  const initialPage = useInitialPage(processedMenuLists.length);
  const isCoachKnown = homeCoach.useIsKnown();
  const hasCompletedOnboarding = homeCoach.useHasCompletedOnboarding();
  const { completeOnboarding } = homeCoach.useOnboardingActions();

  // Also true of an empty list. It stands before the coach checks, so nobody is taught to press
  // dishes on a day that has none.
  if (entries.every((entry) => entry === null)) {
    return (
      <>
        <Header />
        <View className="flex-1">
          <NothingYet title="오늘 식단 정보가 없어요." />
          <FoodStickerAd />
        </View>
      </>
    );
  }
  // Shows the loading view rather than the coach, which would flash by for those who have
  // completed it.
  if (!isCoachKnown) {
    return (
      <>
        <FallbackHeader />
        <MenuLoading />
      </>
    );
  }
  if (!hasCompletedOnboarding) {
    return (
      <OnboardingModal
        picture={DishPressCoach}
        title="맛있는 메뉴를 길게 눌러보세요"
        text={'좋아하는 메뉴가 나오는 날마다\n식단표에서 눈에 띄게 알려드려요.'}
        onPress={completeOnboarding}
      />
    );
  }
  // The sheet's store and ref enclose the keyword actions and the pager, so every page shares one
  // sheet.
  return (
    <FoodMenusDataContext value={{ foodMenusData: data }}>
      <Header />
      <View className="flex-1">
        <MenuDetailBottomSheetStoreProvider>
          <MenuDetailBottomSheetRefProvider>
            <DeliciousMenuActionsProvider data={data.getUserDeliciousMenuKeywordList}>
              <FoodMenuPagerView
                key={`${initialPage}-${_timestamp}`}
                processedMenuLists={processedMenuLists}
                initialPage={initialPage}
              />
            </DeliciousMenuActionsProvider>
          </MenuDetailBottomSheetRefProvider>
        </MenuDetailBottomSheetStoreProvider>
        <FoodStickerAd />
      </View>
    </FoodMenusDataContext>
  );
}

/** The meal that was asked for, else the next one to eat: told once, as the hours must not turn pages by themselves. */
function useInitialPage(pages: number) {
  const { mealIndex: asked, _timestamp } = useLocalSearchParams<{
    mealIndex?: string | string[];
    _timestamp?: string;
  }>();
  // Changes at midnight, which makes an address from the day before old even if the app stayed
  // open.
  const today = useToday();
  // The address keeps what was asked for, though nobody wants it on the next day.
  const isOld = Number(_timestamp) < startOnDevice(today).getTime();
  // Named twice it is a list, a new one at every look.
  const mealIndex = isOld ? undefined : asked?.toString();
  // The inputs are kept beside the page, so that a later render can tell whether they changed. The
  // clock is read only when they do.
  const [start, setStart] = useState(() => ({ pages, mealIndex, page: getInitialPage(pages, mealIndex) }));
  // Setting state while rendering is allowed only behind such a check, else it would loop.
  // Comparing strings matters here, as a fresh list would differ every time.
  if (start.pages !== pages || start.mealIndex !== mealIndex) {
    const next = { pages, mealIndex, page: getInitialPage(pages, mealIndex) };
    setStart(next);
    // Returned at once, so this pass doesn't use the page of the old inputs.
    return next.page;
  }
  return start.page;
}

/**
 * Pages 0 to 2 are today's meals and 3 to 5 tomorrow's.
 */
function getInitialPage(pages: number, mealIndex: string | undefined) {
  const next = getNextDayMealIndex();
  // Only a single digit from 0 to 5 is taken; a list joined to "1,2" falls through to the next
  // meal. If that is meal 1 of tomorrow, the page is 1 + 3 = 4.
  const page = /^[0-5]$/.test(mealIndex ?? '')
    ? Number(mealIndex)
    : next.mealIndex + (next.day === Day.Tomorrow ? 3 : 0);
  // With three pages a 4 becomes 2, and with none the -1 is raised to 0.
  return Math.max(0, Math.min(page, pages - 1));
}
