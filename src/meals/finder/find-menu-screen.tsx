/*
 * Shows the dishes served at the last meal as chips, so that picking one leads to the units that
 * served it. A coach screen comes first until it has been completed; after that the menus are
 * fetched, grouped into candidates by dish and cut into columns that scroll sideways. A chip with
 * unit codes opens the screen for choosing among them, and a chip without codes raises a sheet
 * that offers the search instead. The app bar leads to the same search. The scroll position is the
 * only state kept here, and it drives the dots below the columns.
 */
import { BottomSheetView } from '@gorhom/bottom-sheet';
import SearchIcon from 'lucide-react-native/icons/search';
import { useState } from 'react';
import { View } from 'react-native';

import { SubAppBarIcon, SubAppBarIconButton } from '@/design/app-bar/sub-app-bar';
import { FindMenuCoach } from '@/design/art/meal-coaches';
import { usePress } from '@/design/button/press';
import { SolidButton, SolidButtonText } from '@/design/button/solid-button';
import { cn } from '@/design/cn';
import { SafeAreaViewFixed } from '@/design/safe-area-view-fixed';
import { CustomScrollView } from '@/design/scroll/custom-scroll-view';
import { ScrollIfLow } from '@/design/scroll/scroll-if-low';
import { useIsLowWindow } from '@/design/scroll/use-is-low-window';
import {
  BottomSheet,
  BottomSheetBody,
  BottomSheetBodyText,
  BottomSheetFooter,
  BottomSheetHeader,
  BottomSheetHeaderText,
  useBottomSheetRef,
} from '@/design/sheet/bottom-sheet';
import { SlopPressable } from '@/design/slop-pressable';
import { Text } from '@/design/text/text';
import { windowSize } from '@/design/window-size';
import { LogEvent, logEvent } from '@/frame/analytics/log-event';
import { usePageView } from '@/frame/analytics/use-page-view';
import { PushedAppBar } from '@/frame/routing/pushed-app-bar';
import { useOpenScreen } from '@/frame/routing/use-open-screen';

import { findMenuCoach } from '../coach/coach-store';
import { OnboardingModal } from '../coach/onboarding-modal';
import { FoodAppBarDivider } from '../food-app-bar-divider';
import { ProgressBar } from '../progress-bar';

import { GuideMent, GuideMentLoading } from './guide-ment';
import { type FoodMenusByMeal, LastMealFetcher, useLastMealLabel } from './last-meal';
import { type MenuCandidate, processMenuData, transformMenuChipData } from './menu-candidates';

/**
 * Taken once when the module loads. The column style, the snapping, the page index and the content
 * width all rest on this one number, so they must change together. In a window 400 wide a column
 * is 240, which leaves 160 of the next one in sight.
 */
const COLUMN_WIDTH = windowSize.width * 0.6;
/**
 * Shared by the app bar and the sheet, so both lead to the same route.
 */
const SEARCH = '/food/search-menu';

/** Finds the user's unit by what was just eaten there. */
export function FindMenuScreen() {
  // All three coach hooks run before the first return, as React needs the same hooks in the same
  // order at every render.
  const isCoachKnown = findMenuCoach.useIsKnown();
  const hasCompletedOnboarding = findMenuCoach.useHasCompletedOnboarding();
  const { completeOnboarding } = findMenuCoach.useOnboardingActions();
  // Nothing is drawn until the stored answer is known, else those who have finished the coach
  // would see it flash by.
  if (!isCoachKnown) return null;
  if (!hasCompletedOnboarding) {
    return (
      <OnboardingModal
        picture={FindMenuCoach}
        title="방금 먹은 메뉴를 골라주세요"
        text={'같은 메뉴가 나온 부대를 모아\n내 식단표를 찾아드려요.'}
        onPress={completeOnboarding}
      />
    );
  }
  return <FindMenu />;
}

/**
 * Kept apart from the screen so that its page view hook and its request start only when the coach
 * is out of the way.
 */
function FindMenu() {
  usePageView(LogEvent.pv.findFoodUnit);
  const openScreen = useOpenScreen();
  // The log call is not awaited, so a slow or failing log can't hold up the change of screen.
  const search = () => {
    openScreen(SEARCH);
    void logEvent(LogEvent.cl.goToSearchFoodMenu);
  };
  return (
    <SafeAreaViewFixed className="bg-semantic-background-normal">
      <PushedAppBar title="식단표 찾기" divider={<FoodAppBarDivider />}>
        <SubAppBarIconButton aria-label="메뉴 검색" onPress={search}>
          <SubAppBarIcon as={SearchIcon} />
        </SubAppBarIconButton>
      </PushedAppBar>
      <ProgressBar step={1} />
      <View className="flex-1">
        <LastMealFetcher placeholder={<FindMenuListsLoading />}>
          {(menus) => <FindMenuLists menus={menus} />}
        </LastMealFetcher>
      </View>
    </SafeAreaViewFixed>
  );
}

function FindMenuLists({ menus }: { menus: FoodMenusByMeal }) {
  const label = useLastMealLabel();
  // Follows the scroll offset divided by the column width and rounded, so the dot changes halfway
  // between two columns: with columns of 240, an offset of 130 gives 1 and one of 110 gives 0.
  // Setting the same index again during a scroll changes nothing.
  const [currentIndex, setCurrentIndex] = useState(0);
  const menuNotFoundBottomSheetRef = useBottomSheetRef();
  const openScreen = useOpenScreen();
  // Dishes come out in the order in which they were first met, each name once, which is why the
  // name can serve as the key of a chip. The count in the heading is taken from here and so leaves
  // out the "해당 메뉴 없음" chip.
  const candidates = processMenuData(menus);
  // Eight dishes give three columns: seven, one and the closing chip. In a window 400 wide the
  // content is then 240 * 1 + 400 = 640, so the furthest offset is 240, the second column of
  // dishes, with the closing chip beside it. The dots count one less than the columns for the same
  // reason: two here, and none when there are no dishes.
  const columns = transformMenuChipData(candidates);

  // Serves dish chips and the closing chip alike; the codes alone decide where a press leads, not
  // the label.
  const choose = ({ foodUnitCodes }: MenuCandidate) => {
    // The codes become the segments of a catch-all route, which needs at least one. The list is
    // empty for the closing chip, and also for a dish whose menus all came without a unit code.
    if (foodUnitCodes.length > 0) {
      openScreen({ pathname: '/food/choose-menu/[...code]', params: { code: foodUnitCodes } });
      return;
    }
    void logEvent(LogEvent.cl.foodMenuInFind);
    // The sheet is always mounted beside the list, so the ref is there to present it by the time a
    // chip can be pressed.
    menuNotFoundBottomSheetRef.current?.present();
  };

  return (
    <>
      <ScrollIfLow isLow={useIsLowWindow()}>
        <GuideMent
          description="고르신 메뉴를 기반으로 관련된 식단표를 찾아드릴게요."
          count={candidates.length}
        >
          <Text
            className="font-bold text-title1 text-semantic-text-primary"
            // Else a browser sets it lower than the words beside it.
            style={{ textAlignVertical: 'auto' }}
          >
            {label}
          </Text>
          에 나온 메뉴를 찾아주세요!
        </GuideMent>
        <CustomScrollView
          horizontal
          pagingEnabled
          snapToInterval={COLUMN_WIDTH}
          decelerationRate="fast"
          scrollEventThrottle={16}
          onScroll={({ nativeEvent }) =>
            setCurrentIndex(Math.round(nativeEvent.contentOffset.x / COLUMN_WIDTH))
          }
          className="flex-1"
          // No page of its own for "해당 메뉴 없음": it shows beside the last column of dishes.
          contentContainerStyle={{
            width: COLUMN_WIDTH * Math.max(columns.length - 2, 0) + windowSize.width,
          }}
        >
          {columns.map((column, index) => (
            <Column key={index}>
              {column.map((candidate) => (
                <MenuChip key={candidate.food} label={candidate.food} onPress={() => choose(candidate)} />
              ))}
            </Column>
          ))}
        </CustomScrollView>
        <BulletNavigator currentIndex={currentIndex} totalLength={columns.length - 1} />
      </ScrollIfLow>
      <MenuNotFoundBottomSheet ref={menuNotFoundBottomSheetRef} />
    </>
  );
}

/**
 * The fixed width keeps every column on a snap point, whatever the length of its chips. The
 * loading view uses it too, so the chips don't shift when the menus arrive.
 */
const Column = ({ children }: { children: React.ReactNode }) => (
  <View className="items-start gap-3 px-4 py-5" style={{ width: COLUMN_WIDTH }}>
    {children}
  </View>
);

const CHIP = 'h-11 max-w-full shrink justify-center rounded-full bg-semantic-fill-interactive-quaternary';

/**
 * A name longer than the column is cut to one line, as the chip can't grow wider than its parent.
 * The pressed classes come last so that cn can let them win over the resting colours.
 */
function MenuChip({ label, onPress }: { label: string; onPress: () => void }) {
  const { isPressed, pressProps } = usePress({ onPress });
  return (
    <SlopPressable
      role="button"
      {...pressProps}
      className={cn(CHIP, 'px-4', isPressed && 'bg-semantic-fill-interactive-selected')}
    >
      <Text
        numberOfLines={1}
        className={cn('font-medium text-semantic-text-neutral', isPressed && 'text-semantic-static-white')}
      >
        {label}
      </Text>
    </SlopPressable>
  );
}

function FindMenuListsLoading() {
  return (
    <>
      <GuideMentLoading />
      <View className="flex-1 flex-row overflow-hidden">
        {[0, 1].map((column) => (
          <Column key={column}>
            {[128, 96, 144, 112, 88, 136, 104].map((width) => (
              <View key={width} className={CHIP} style={{ width }} />
            ))}
          </Column>
        ))}
      </View>
    </>
  );
}

/**
 * Draws one dot for each column of dishes and marks the one at the current index. A length of 0
 * draws no dots, but the row keeps its height.
 */
function BulletNavigator({ currentIndex, totalLength }: { currentIndex: number; totalLength: number }) {
  return (
    <View className="h-10 flex-row items-center justify-center gap-1.5">
      {Array.from({ length: totalLength }, (_, index) => (
        <View
          key={index}
          className={cn(
            'size-1.5 rounded-full bg-semantic-fill-interactive-tertiary-pressed',
            index === currentIndex && 'bg-theme-neutral-30',
          )}
        />
      ))}
    </View>
  );
}

/**
 * The parent owns the ref: it presents the sheet, while the button in here dismisses it.
 */
function MenuNotFoundBottomSheet({ ref }: { ref: ReturnType<typeof useBottomSheetRef> }) {
  const openScreen = useOpenScreen();
  const search = () => {
    // The sheet is told to close before the route changes, so that it isn't left open over the
    // search or found open on the way back.
    ref.current?.dismiss();
    openScreen(SEARCH);
    void logEvent(LogEvent.cl.foodMenuInSearch);
  };
  return (
    <BottomSheet ref={ref}>
      <BottomSheetView>
        <BottomSheetHeader>
          <BottomSheetHeaderText>목록에 찾으시는 메뉴가 없군요!</BottomSheetHeaderText>
        </BottomSheetHeader>
        <BottomSheetBody variant="text">
          <BottomSheetBodyText>
            {
              '직접 메뉴를 검색해보세요!\n\n그럼에도 찾으시는 메뉴가 없다면... 식단표가 지원되지 않는 부대일 수 있습니다.😓'
            }
          </BottomSheetBodyText>
        </BottomSheetBody>
        <BottomSheetFooter>
          <SolidButton size="xl" onPress={search}>
            <SolidButtonText>직접 검색하기</SolidButtonText>
          </SolidButton>
        </BottomSheetFooter>
      </BottomSheetView>
    </BottomSheet>
  );
}
