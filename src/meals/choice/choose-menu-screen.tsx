/*
 * Lets the user find the own unit by its food: one row of cards for each candidate code, from
 * which one can be chosen and saved. The codes come from the route, useCardRows turns them into
 * rows, and ChooseMenu holds the chosen code that the rows show and MenuSaveButton sends. After a
 * successful save the way leads back to the tabs, or on to the allergies for those who haven't
 * finished the home onboarding.
 */
import { useMutation } from '@apollo/client/react';
import { useLocalSearchParams } from 'expo-router';
import { useState } from 'react';
import { Pressable, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';

import { Badge, BadgeText } from '@/design/badge';
import { SolidButton, SolidButtonText } from '@/design/button/solid-button';
import { cn } from '@/design/cn';
import { SafeAreaViewFixed } from '@/design/safe-area-view-fixed';
import { CustomScrollView } from '@/design/scroll/custom-scroll-view';
import { ShadowView } from '@/design/sheet/parts';
import { Text } from '@/design/text/text';
import { LogEvent, logEvent } from '@/frame/analytics/log-event';
import { usePageView } from '@/frame/analytics/use-page-view';
import { useThisHour } from '@/frame/clock/use-this-hour';
import { graphql } from '@/frame/data/graphql';
import { useCreateMutationErrorHandler } from '@/frame/errors/handlers';
import { NotThereYet } from '@/frame/errors/not-there-yet';
import { PushedAppBar } from '@/frame/routing/pushed-app-bar';
import { useOpenScreen } from '@/frame/routing/use-open-screen';
import { useReturnToTabs } from '@/frame/routing/use-return-to-tabs';

import { homeCoach } from '../coach/coach-store';
import { GuideMent, GuideMentLoading } from '../finder/guide-ment';
import { FoodAppBarDivider } from '../food-app-bar-divider';
import { ProgressBar } from '../progress-bar';
import { getPrevDayMealIndex } from '../records/meal-times';
import { Day } from '../records/vocabulary';

import { type CardRow, countNonNullArrays, type MenuCard } from './menu-cards';
import { useCardRows } from './use-card-rows';

/**
 * Asks for id and foodUnitCode back so that Apollo can update the cached object by itself; no
 * update function is needed.
 */
const updateUserFoodUnitCodeMutation = graphql(`
  mutation UpdateUserFoodUnitCode($foodUnitCode: String!) {
    updateUserFoodUnitCode(foodUnitCode: $foodUnitCode) {
      id
      foodUnitCode
    }
  }
`);

const CARD_WIDTH = 291;
/**
 * The distance from the start of one card to the start of the next. What it has beyond the width
 * becomes the gap, 300 - 291 = 9, so each swipe stops at the same place on a card.
 */
const CARD_INTERVAL = 300;

/** Shows what the candidate units served, for the user to recognise the own one. */
export function ChooseMenuScreen() {
  usePageView(LogEvent.pv.chooseFoodMenu);
  const { code } = useLocalSearchParams<{ code: string | string[] }>();
  // The route gives a string for one code and an array for several; 'A' becomes ['A'], and an
  // array stays as it is. Joined, they are also the key of ChooseMenu: the rows are fetched on
  // mount only, so other codes need a fresh one, which also drops the old choice.
  const foodUnitCodes = [code].flat();
  return (
    <SafeAreaViewFixed edges={['top']} className="bg-semantic-background-normal">
      <PushedAppBar title="식단표 찾기" divider={<FoodAppBarDivider />} />
      <ProgressBar step={2} />
      <ChooseMenu key={foodUnitCodes.join('/')} foodUnitCodes={foodUnitCodes} />
    </SafeAreaViewFixed>
  );
}

function ChooseMenu({ foodUnitCodes }: { foodUnitCodes: readonly string[] }) {
  const { rows, isLoading, retry } = useCardRows(foodUnitCodes);
  // Null while nothing is chosen, which keeps the save button disabled.
  const [selectedFoodUnitCode, setSelectedFoodUnitCode] = useState<string | null>(null);
  // Counts the units with at least one card, not the cards: two rows, of which one holds nothing
  // but nulls, count as 1.
  const count = countNonNullArrays(rows);

  // Reached after a failed walk as well as after one that found no cards, since both leave the
  // count at 0. A retry sets isLoading again, so the placeholders come back in the meantime.
  if (!isLoading && count === 0) {
    return (
      <View className="flex-1">
        <NotThereYet isLoading={false} onRetry={retry} />
      </View>
    );
  }
  return (
    <>
      {isLoading ? (
        <ChooseMenuListsLoading />
      ) : (
        <>
          <GuideMent description="좌우로 스와이프 하면 어제, 오늘 식단표를 확인 할 수 있어요." count={count}>
            식단표를 선택해주세요!
          </GuideMent>
          <CustomScrollView className="flex-1" contentContainerClassName="gap-4 py-5">
            {rows.map((row, index) => {
              // Rows and codes share their index, because the walk through the units stops at the
              // first without an answer instead of skipping it. There may be fewer rows than
              // codes, but never a shift between them.
              const foodUnitCode = foodUnitCodes[index] ?? null;
              // A press on the chosen unit takes the choice back; a press on another replaces it.
              // Every card in a row stands for the same unit, so all of them light up together.
              const isSelected = foodUnitCode === selectedFoodUnitCode;
              return (
                <ChooseMenuList
                  key={foodUnitCode}
                  row={row}
                  isSelected={isSelected}
                  onPress={() => setSelectedFoodUnitCode(isSelected ? null : foodUnitCode)}
                />
              );
            })}
          </CustomScrollView>
        </>
      )}
      <MenuSaveButton foodUnitCode={selectedFoodUnitCode} />
    </>
  );
}

interface ChooseMenuListProps {
  row: CardRow;
  isSelected: boolean;
  onPress: () => void;
}

/** One unit's meals side by side, with the one just eaten in front. */
function ChooseMenuList({ row, isSelected, onPress }: ChooseMenuListProps) {
  // Stands before the early return, as a hook has to run on each render.
  const { day, mealIndex } = getPrevDayMealIndex(useThisHour());
  // Yesterday's three meals come first in a row, so today's start at 3. A mealIndex of 1 today
  // gives slot 4 and a starting offset of 4 * 300 = 1200.
  const slot = mealIndex + (day === Day.Today ? 3 : 0);
  // A card may be there and still list no dishes. If that or null holds for the whole row, the
  // unit isn't drawn.
  if (row.every((card) => !card?.menuList.length)) return null;
  return (
    <CustomScrollView
      horizontal
      pagingEnabled
      snapToInterval={CARD_INTERVAL}
      decelerationRate="fast"
      contentOffset={{ x: CARD_INTERVAL * slot, y: 0 }}
      contentContainerClassName="px-4"
      contentContainerStyle={{ gap: CARD_INTERVAL - CARD_WIDTH }}
    >
      {row.map(
        (card, index) =>
          !!card?.menuList.length && (
            <ChooseMenuListItem key={index} {...card} isSelected={isSelected} onPress={onPress} />
          ),
      )}
    </CustomScrollView>
  );
}

/**
 * Shared with the loading placeholders, so they have the same least height, corners and padding as
 * the real cards.
 */
const CARD = 'min-h-[182px] rounded-2xl border p-4';

interface ChooseMenuListItemProps extends MenuCard {
  isSelected: boolean;
  onPress: () => void;
}

/**
 * Pressing it chooses the unit and not the single meal. Dishes are keyed by index, since the same
 * name may come twice in a meal.
 */
function ChooseMenuListItem({ mealType, day, date, menuList, isSelected, onPress }: ChooseMenuListItemProps) {
  return (
    <Pressable
      role="button"
      // Said in the phone's way and in the browser's, where a button is never "selected".
      {...{ 'aria-selected': isSelected, 'aria-pressed': isSelected }}
      onPress={onPress}
      className={cn(
        CARD,
        'gap-3',
        isSelected
          ? 'border-semantic-line-primary bg-semantic-fill-primary-subtle'
          : 'border-semantic-line-strong bg-semantic-background-neutral',
      )}
      style={{ width: CARD_WIDTH }}
    >
      <View className="flex-row items-center gap-2">
        <Text className="font-bold text-title3">{mealType}</Text>
        <Badge variant="solid">
          <BadgeText>{day}</BadgeText>
        </Badge>
        <Text className="flex-1 text-right text-body2 text-semantic-text-alternative">{date}</Text>
      </View>
      <View>
        {menuList.map((menu, index) => (
          <Text key={index} className="text-semantic-text-neutral">
            {menu}
          </Text>
        ))}
      </View>
    </Pressable>
  );
}

/**
 * Its gap of 9px is written out and must follow CARD_INTERVAL - CARD_WIDTH if either changes, else
 * the cards shift sideways once loaded. Rows that don't fit the screen are cut off.
 */
function ChooseMenuListsLoading() {
  return (
    <>
      <GuideMentLoading />
      <View className="flex-1 gap-4 overflow-hidden py-5">
        {Array.from({ length: 5 }, (_, row) => (
          <View key={row} className="flex-row gap-[9px] px-4">
            {[0, 1].map((card) => (
              <View
                key={card}
                className={cn(CARD, 'border-semantic-line-normal bg-semantic-background-neutral')}
                style={{ width: CARD_WIDTH }}
              />
            ))}
          </View>
        ))}
      </View>
    </>
  );
}

function MenuSaveButton({ foodUnitCode }: { foodUnitCode: string | null }) {
  // The screen keeps only its top edge clear, so this bar pads the bottom itself and its
  // background reaches down to the edge.
  const { bottom } = useSafeAreaInsets();
  const openScreen = useOpenScreen();
  const returnToTabs = useReturnToTabs();
  // Whether the home onboarding is done tells a user who came to change the unit from one still
  // being led through the first steps.
  const isAtHome = homeCoach.useHasCompletedOnboarding();
  const handleError = useCreateMutationErrorHandler();
  const [update, { loading }] = useMutation(updateUserFoodUnitCodeMutation);

  // Runs only after the save has succeeded, so the event counts completed choices and not presses.
  const leave = () => {
    void logEvent(LogEvent.cl.compFoodMenu);
    if (isAtHome) returnToTabs();
    else openScreen('/food/allergy-management');
  };
  const save = () => {
    // The check gives the mutation a code that is surely a string; the button is disabled for null
    // anyway.
    if (foodUnitCode !== null) void update({ variables: { foodUnitCode } }).then(leave, handleError);
  };
  return (
    <ShadowView isShadow style={{ paddingBottom: bottom }}>
      <View className="px-4 py-3">
        <SolidButton size="xl" isDisabled={foodUnitCode === null} isLoading={loading} onPress={save}>
          <SolidButtonText>식단표 결정하기</SolidButtonText>
        </SolidButton>
      </View>
    </ShadowView>
  );
}
