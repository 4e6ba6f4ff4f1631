/*
 * Loads today's meals in two steps and picks what the card shows at each. The unit code comes
 * first: without an answer there is a loading or retry state, and with a null code an invitation
 * to register. Otherwise the menus of that unit are fetched for today alone, with an answer known
 * from the day before filling in until they arrive. The result goes to the pager, and the user's
 * marks go into the context around it.
 */
import { useTranslation } from 'react-i18next';
import { View, type ViewProps } from 'react-native';

import { SolidButton, SolidButtonText } from '@/design/button/solid-button';
import { CardFrame } from '@/design/card-frame';
import { cn } from '@/design/cn';
import { DashboardSection } from '@/design/section-header';
import { useToday } from '@/frame/clock/use-today';
import { useCustomQuery } from '@/frame/data/use-custom-query';
import { NotThereYet } from '@/frame/errors/not-there-yet';
import { useOpenScreen } from '@/frame/routing/use-open-screen';
import { useYesterdaysAnswer } from '@/meals/home/use-yesterdays-answer';
import { processMenuListsData } from '@/meals/records/menu-lists';

import {
  type FoodData,
  FoodMenuListContext,
  getFoodDataInDashboardQuery,
  getFoodUnitCodeInDashboardQuery,
} from './documents';
import { FoodDashBoardFallback } from './food-dashboard-fallback';
import { FoodMenuList } from './food-menu-list';

/** Today's meals of the user's unit. */
export function FoodDashboardListItem() {
  const { t } = useTranslation();
  return (
    <DashboardSection title={t('식단표')}>
      <FoodUnitCodeDataFetcher />
    </DashboardSection>
  );
}

/**
 * Has the same height as the pager below, so the section doesn't jump when loading gives way to
 * meals.
 */
const FoodDashboardContainer = ({ className, ...props }: ViewProps) => (
  <CardFrame className={cn('mx-4 h-[170px]', className)} {...props} />
);

function FoodDashboardNotThereYet(props: Pick<Parameters<typeof NotThereYet>[0], 'isLoading' | 'onRetry'>) {
  return (
    <FoodDashboardContainer>
      <NotThereYet type="none" {...props} />
    </FoodDashboardContainer>
  );
}

function FoodUnitCodeDataFetcher() {
  const { data, loading, refetch } = useCustomQuery(getFoodUnitCodeInDashboardQuery);
  // Covers loading, a failed request and an answer without a user alike.
  if (!data?.user) return <FoodDashboardNotThereYet isLoading={loading} onRetry={refetch} />;
  const { foodUnitCode } = data.user;
  // Null means that the user has registered no unit yet. The menu query needs a code, so it is
  // mounted only once there is one.
  return foodUnitCode === null ? <RegisterUnit /> : <FoodMenuListsDataFetcher foodUnitCode={foodUnitCode} />;
}

function RegisterUnit() {
  const openScreen = useOpenScreen();
  return (
    <FoodDashboardContainer className="justify-between p-4">
      <FoodDashBoardFallback description={'식단표 등록하고\n식단정보를 받아보세요!'} />
      <SolidButton onPress={() => openScreen('/food/find-menu')}>
        <SolidButtonText>등록하기</SolidButtonText>
      </SolidButton>
    </FoodDashboardContainer>
  );
}

function FoodMenuListsDataFetcher({ foodUnitCode }: { foodUnitCode: string }) {
  const today = useToday();
  const { data, loading, refetch } = useCustomQuery(getFoodDataInDashboardQuery, {
    variables: { foodUnitCode, startDate: today, endDate: today },
  });
  const known = useYesterdaysAnswer(foodUnitCode, today);
  // The query's own answer wins as soon as it is there. Without a connection the older answer
  // stays, so the retry state appears only when both are missing.
  const shown = data ?? known;
  if (!shown) return <FoodDashboardNotThereYet isLoading={loading} onRetry={refetch} />;
  // A new day mounts the list afresh. The pager picks its first page on mounting, so without the
  // key it would stay on last night's dinner in the morning.
  return <FoodMenuLists key={today} data={shown} />;
}

function FoodMenuLists({ data }: { data: FoodData }) {
  // The list and its entries can both be null. An answer of [null] therefore counts as a day
  // without menus.
  const entries = (data.foodMenusByUnit ?? []).filter((entry) => entry !== null);
  if (entries.length === 0) {
    return (
      <FoodDashboardContainer className="items-center justify-center">
        <FoodDashBoardFallback description="오늘 식단 정보가 없어요." />
      </FoodDashboardContainer>
    );
  }
  return (
    <FoodMenuListContext
      value={{
        menuListItemAllergy: data.getUserAllergyList,
        menuListItemMenuKeyword: data.getUserDeliciousMenuKeywordList,
      }}
    >
      <View className="h-[170px]">
        <FoodMenuList menuLists={processMenuListsData(entries)} />
      </View>
    </FoodMenuListContext>
  );
}
