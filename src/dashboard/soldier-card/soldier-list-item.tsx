/*
 * One page of the dashboard's carousel, with its content laid over a button that fills the page.
 * SoldierListItem subscribes the page to the soldier's status and hands the masked record to small
 * parts, which read their own fragments, while dates and figures come from the soldier instance in
 * the context. A press on the background ends the tip and opens the calculator; the three dots
 * choose the soldier and present the shared sheet. The page therefore has to be drawn below the
 * providers of the soldier, the page and the sheets.
 */
import EllipsisVerticalIcon from 'lucide-react-native/icons/ellipsis-vertical';
import { useTranslation } from 'react-i18next';
import { View } from 'react-native';

import { Badge, BadgeText } from '@/design/badge';
import { DragSafePressable } from '@/design/drag-safe-pressable';
import { Icon } from '@/design/icon';
import { SlopPressable } from '@/design/slop-pressable';
import { tabularDigits } from '@/design/text/tabular-digits';
import { Text } from '@/design/text/text';
import { type FragmentOf, graphql, readFragment } from '@/frame/data/graphql';
import { Language } from '@/frame/languages/languages';
import { useLanguage } from '@/frame/languages/use-language';
import { useOpenScreen } from '@/frame/routing/use-open-screen';
import { dayInKorea } from '@/service-calendar/day-keys';
import { getClsLabel } from '@/service-calendar/vocabulary';
import { getProfileSize } from '@/soldiers/photo/profile-sizes';
import { ProfileImage, profileImageFragment } from '@/soldiers/calculator/profile-image';
import { useIsRepresentative } from '@/soldiers/records/representative';
import { useSoldierContext } from '@/soldiers/records/soldier-context';
import { SoldierClassIcon } from '@/soldiers/status/soldier-class-icon';
import { useSoldierPageIndex } from '@/soldiers/status/soldier-page';
import { useDayFigure, useSoldierStatusSubscription } from '@/soldiers/status/soldier-status-store';

import { SoldierListItemItemContainer } from './containers';
import { useHasPressedDashboardDischargeTrackerActions } from './discharge-tracker-store';
import { MainPercent, mainPercentFragment } from './main-percent';
import { useSoldierPageContext } from './page-context';
import { useSelectedMoreButtonActions } from './sheets/selected-more-button-store';
import { useSoldierBottomSheetRefsContext } from './sheets/sheet-refs';

/**
 * The id is enough, to find out whether this is the representative. The class itself is computed
 * by the soldier instance.
 */
const classIconAndClassLabelFragment = graphql(`
  fragment ClassIconAndClassLabelFragment on SoldierV2 {
    id
  }
`);

const moreButtonFragment = graphql(`
  fragment MoreButtonFragment on SoldierV2 {
    id
    userSoldier {
      id
      hidePercentage
    }
  }
`);

const nameFragment = graphql(`
  fragment NameFragment on SoldierV2 {
    id
    name
  }
`);

/**
 * Other parts ask for `hidePercentage` too. GraphQL merges equal selections, so each part can name
 * what it reads without the field being sent twice.
 */
export const infoFragment = graphql(`
  fragment InfoFragment on SoldierV2 {
    id
    userSoldier {
      id
      hidePercentage
    }
  }
`);

/**
 * A part with a new fragment needs it in two places: spread in the text and listed in the array
 * below.
 */
export const soldierListItemInDashboardFragment = graphql(
  `
    fragment SoldierListItemInDashboardFragment on SoldierV2 {
      id
      ...ProfileImageFragment
      ...ClassIconAndClassLabelFragment
      ...MoreButtonFragment
      ...NameFragment
      ...MainPercentFragment
      ...InfoFragment
    }
  `,
  [
    profileImageFragment,
    classIconAndClassLabelFragment,
    moreButtonFragment,
    nameFragment,
    mainPercentFragment,
    infoFragment,
  ],
);

/** One soldier at a glance; a press opens the calculator on them. */
export function SoldierListItem({ data }: { data: FragmentOf<typeof soldierListItemInDashboardFragment> }) {
  const item = readFragment(soldierListItemInDashboardFragment, data);
  const { soldier } = useSoldierContext();
  const { changeProfileImageBottomSheetRef } = useSoldierBottomSheetRefsContext();
  useSoldierStatusSubscription({ soldier, index: useSoldierPageIndex(), page: useSoldierPageContext().page });

  // Later children lie on top, so OpenButton has to come first. A `box-none` row takes no presses
  // itself but leaves them to its children, such as the photo and the three dots, and `none` turns
  // them off for everything inside. A row without either would be a spot where a press doesn't
  // reach the button behind.
  return (
    <SoldierListItemItemContainer className="px-4 py-5">
      {/* Behind the rest, which lets presses through: a button inside a button would confuse screen readers. */}
      <OpenButton data={item} />
      <View className="flex-row items-center gap-4" pointerEvents="box-none">
        <View className="size-20 items-center justify-center">
          <ProfileImage data={item} getSize={getProfileSize} sheetRef={changeProfileImageBottomSheetRef} />
        </View>
        <View className="flex-1 gap-1" pointerEvents="box-none">
          <View className="flex-row items-center justify-between gap-2" pointerEvents="box-none">
            <ClassIconAndClassLabel data={item} />
            <MoreButton data={item} />
          </View>
          <Name data={item} />
        </View>
      </View>
      <View className="gap-1.5" pointerEvents="none">
        <Info data={item} />
        <MainPercent data={item} />
      </View>
    </SoldierListItemItemContainer>
  );
}

/**
 * Needs two fragments, because the label is made of the name and of whether the days may be told.
 */
function OpenButton({ data }: { data: FragmentOf<typeof nameFragment> & FragmentOf<typeof infoFragment> }) {
  const { id, name } = readFragment(nameFragment, data);
  const { userSoldier } = readFragment(infoFragment, data);
  const openScreen = useOpenScreen();
  const { setHasPressedDashboardDischargeTracker } = useHasPressedDashboardDischargeTrackerActions();
  const { soldier } = useSoldierContext();
  // Read even when it is hidden, since a hook has to run at each render.
  const dday = useDayFigure(() => soldier.dday());

  // Sets the flag at each press, which changes nothing after the first, and does so before
  // leaving, so the tip is gone when the user comes back.
  function open() {
    setHasPressedDashboardDischargeTracker(true);
    openScreen({ pathname: '/soldiers', params: { soldierId: id } });
  }

  // The label has to respect the setting too, or a screen reader would tell the days that the page
  // hides. A soldier named 첫째 is announced by that name alone when hidden, and by name and days
  // otherwise.
  return (
    <DragSafePressable
      aria-label={userSoldier?.hidePercentage ? name : `${name} ${dday}`}
      // A thumb is seldom quite still.
      tolerance={10}
      className="absolute inset-0 bg-dashboardCalculator-main active:opacity-90"
      onPress={open}
    />
  );
}

function ClassIconAndClassLabel({ data }: { data: FragmentOf<typeof classIconAndClassLabelFragment> }) {
  const { t } = useTranslation();
  const { id } = readFragment(classIconAndClassLabelFragment, data);
  const { soldier } = useSoldierContext();
  // Icon and label are both drawn from this one code, so they can't show different classes.
  const clsCode = useDayFigure(() => soldier.getClsCode());
  const isRepresentative = useIsRepresentative(id);

  // The row and its label may shrink, and the label stays on one line, so a long one is shortened
  // and doesn't push the three dots off the page.
  return (
    <View className="shrink flex-row items-center gap-1.5 overflow-hidden" pointerEvents="none">
      <SoldierClassIcon clsCode={clsCode} className="size-5 bg-[rgba(255,255,255,0.25)]" />
      <Text numberOfLines={1} className="shrink font-semibold text-title3 text-[rgba(255,255,255,0.85)]">
        {getClsLabel(t, clsCode, soldier.soldierType)}
      </Text>
      {isRepresentative && (
        <Badge variant="solid" className="h-5 rounded-[4px] bg-dashboardCalculator-badge px-1">
          <BadgeText className="text-dashboardCalculator-badgeText">{t('대표')}</BadgeText>
        </Badge>
      )}
    </View>
  );
}

function MoreButton({ data }: { data: FragmentOf<typeof moreButtonFragment> }) {
  const { t } = useTranslation();
  // This object goes into the store as it is, so the fragment has to keep the fields that the
  // sheet reads and that hiding the percentage needs.
  const soldier = readFragment(moreButtonFragment, data);
  const { setSoldier } = useSelectedMoreButtonActions();
  const { moreButtonBottomSheetRef } = useSoldierBottomSheetRefsContext();
  return (
    <SlopPressable
      role="button"
      aria-label={t('더보기')}
      hitSlop={8}
      onPress={() => {
        // The soldier is set before the sheet is presented, or it could open with the one chosen
        // before. If the sheet isn't mounted yet, `?.` skips the call below, and the sheet
        // presents itself on mounting because it finds a soldier here.
        setSoldier(soldier);
        moreButtonBottomSheetRef.current?.present();
      }}
    >
      <Icon as={EllipsisVerticalIcon} className="size-5 text-[rgba(255,255,255,0.85)]" />
    </SlopPressable>
  );
}

function Name({ data }: { data: FragmentOf<typeof nameFragment> }) {
  const { name } = readFragment(nameFragment, data);
  // Needs its own `none`: the `box-none` of the rows around it exempts only those rows and not
  // their children.
  return (
    <View pointerEvents="none">
      <Text numberOfLines={1} className="font-bold text-headline1 text-[rgba(255,255,255,0.95)]">
        {name}
      </Text>
    </View>
  );
}

/**
 * The setting hides only the days on the right; the date of discharge on the left stays.
 */
function Info({ data }: { data: FragmentOf<typeof infoFragment> }) {
  const { userSoldier } = readFragment(infoFragment, data);
  return (
    <View className="flex-row items-end justify-between">
      <LeftInfo />
      {!userSoldier?.hidePercentage && <RightInfo />}
    </View>
  );
}

function LeftInfo() {
  const { t } = useTranslation();
  const { activeLanguage } = useLanguage();
  const { soldier } = useSoldierContext();
  // The day is taken in Korea's time zone, whatever the device is set to. Its parts stay text, so
  // a day of 05 is shown as 05일 in Korean and as .05 otherwise.
  const [year, month, day] = dayInKorea(soldier.endDate()).split('-');
  return (
    <View className="flex-row items-end gap-1.5">
      <Text className="font-semibold text-label1 text-[rgba(255,255,255,0.90)]">{t('전역')}</Text>
      <Text className="text-caption1 text-[rgba(255,255,255,0.75)]" style={tabularDigits}>
        {activeLanguage === Language.KO ? `${year}년 ${month}월 ${day}일` : `${year}.${month}.${day}`}
      </Text>
    </View>
  );
}

/**
 * A component of its own, so that its hooks run only while the days are shown and need no
 * condition.
 */
function RightInfo() {
  const { soldier } = useSoldierContext();
  const dday = useDayFigure(() => soldier.dday());
  return (
    <Text className="font-medium text-label2 text-[rgba(255,255,255,0.80)]" style={tabularDigits}>
      {dday}
    </Text>
  );
}
