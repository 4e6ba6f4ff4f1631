/*
 * Draws the lower part of a soldier's page: up to six chosen figures in rows of three, and under
 * them a link to the details screen. SoldierFooter passes its masked data to both parts, which
 * scroll together in one view. The list is validated against the soldier first, then cut into
 * rows, and each cell works out its own figure and label. Sizes come from a variant that each
 * component looks up from the layout context, so no size is passed down as a prop.
 */
import ChevronRightIcon from 'lucide-react-native/icons/chevron-right';
import { useTranslation } from 'react-i18next';
import { View } from 'react-native';

import { cn } from '@/design/cn';
import { Icon } from '@/design/icon';
import { CustomScrollView } from '@/design/scroll/custom-scroll-view';
import { SlopPressable } from '@/design/slop-pressable';
import { Text } from '@/design/text/text';
import { type FragmentOf, graphql, readFragment } from '@/frame/data/graphql';
import { Language } from '@/frame/languages/languages';
import { useLanguage } from '@/frame/languages/use-language';
import { useOpenScreen } from '@/frame/routing/use-open-screen';
import type { SoldierPreviewItem } from '@/service-calendar/preview-items';
import {
  getPreviewItemLabel,
  getValidatedPreviewList,
  getValidatedPreviewListFragment,
} from '@/soldiers/records/preview-items/catalogue';
import { getFormattedPreviewItemDday, getPreviewItemDday } from '@/soldiers/records/preview-items/figures';
import { useVacationScheduleDataContext } from '@/soldiers/records/preview-items/vacation-schedule-data-context';
import { useIsRepresentative } from '@/soldiers/records/representative';
import { useSoldierContext } from '@/soldiers/records/soldier-context';
import { useDayFigure } from '@/soldiers/status/soldier-status-store';

import { MORE_BUTTON_HEIGHT } from '../layout-constants';

import { useCalculatorLayoutContext } from './layout-context';

const selectedPreviewListFragment = graphql(
  `
    fragment SelectedPreviewListFragment on SoldierV2 {
      id
      userSoldier {
        id
        ...GetValidatedPreviewListFragment
      }
    }
  `,
  [getValidatedPreviewListFragment],
);

const soldierFooterMoreButtonFragment = graphql(`
  fragment SoldierFooterMoreButtonFragment on SoldierV2 {
    id
  }
`);

export const soldierFooterFragment = graphql(
  `
    fragment SoldierFooterFragment on SoldierV2 {
      id
      ...SelectedPreviewListFragment
      ...SoldierFooterMoreButtonFragment
    }
  `,
  [selectedPreviewListFragment, soldierFooterMoreButtonFragment],
);

/**
 * The two sets differ in more than text size: the one for shorter screens has smaller text and
 * less vertical padding, but more space at the sides and between columns.
 */
const variants = {
  androidGray: { list: 'px-7 py-4', row: 'gap-8', dday: 'text-title3', label: 'text-label2' },
  androidGreen: { list: 'px-6 py-5', row: 'gap-7', dday: 'text-title2', label: 'text-body2' },
};

/**
 * The return type is tied to the keys of variants, so renaming a key there without changing it
 * here fails to compile.
 */
const getSoldierFooterVariantsProps = (isTallDeviceHeight: boolean): keyof typeof variants =>
  isTallDeviceHeight ? 'androidGreen' : 'androidGray';

function useVariant() {
  const { isTallDeviceHeight } = useCalculatorLayoutContext();
  return variants[getSoldierFooterVariantsProps(isTallDeviceHeight)];
}

export function SoldierFooter({ data }: { data: FragmentOf<typeof soldierFooterFragment> }) {
  const footer = readFragment(soldierFooterFragment, data);
  return (
    <CustomScrollView alwaysBounceVertical={false} contentContainerClassName="grow">
      <SelectedPreviewList data={footer} />
      <SoldierFooterMoreButton data={footer} />
    </CustomScrollView>
  );
}

/**
 * Together these two set the cut: the first row takes items 0 to 2, the second 3 to 5. Five items
 * give rows of three and two, and a seventh is dropped without notice.
 */
const ITEMS_PER_ROW = 3;
const MAX_ITEMS = 6;

function SelectedPreviewList({ data }: { data: FragmentOf<typeof selectedPreviewListFragment> }) {
  // This id is the SoldierV2's own, and it is the one useIsRepresentative receives; userSoldier
  // has another id.
  const { id, userSoldier } = readFragment(selectedPreviewListFragment, data);
  const { soldier } = useSoldierContext();
  const isRepresentativeSoldier = useIsRepresentative(id);
  const variant = useVariant();
  // Without a userSoldier there is no selection to validate. The empty list still renders one
  // empty Row, which keeps its share of the height above the button.
  const items = userSoldier
    ? getValidatedPreviewList({ data: userSoldier, soldier, isRepresentativeSoldier })
    : [];
  // With three items or fewer this slice is empty, so the second Row is left out and the first
  // keeps its content at the top and takes the full height.
  const secondRow = items.slice(ITEMS_PER_ROW, MAX_ITEMS);
  return (
    <View className={cn('grow gap-5', variant.list)}>
      {/* Two rows meet in the middle. */}
      <Row items={items.slice(0, ITEMS_PER_ROW)} className={secondRow.length > 0 && 'justify-end'} />
      {secondRow.length > 0 && <Row items={secondRow} />}
    </View>
  );
}

interface RowProps {
  items: readonly SoldierPreviewItem[];
  /**
   * False is allowed so that a caller can write a condition with && and pass its result straight
   * on; cn drops it.
   */
  className?: string | false;
}

/** The figures stand at one height, however many lines their labels take. */
function Row({ items, className }: RowProps) {
  // Each cell takes an equal share of its row, so two items in a second row get half the width
  // each and do not line up with the three above. Items also serve as React keys and must not
  // repeat within a row.
  const { row } = useVariant();
  return (
    <View className={cn('flex-1', className)}>
      <View className={cn('flex-row', row)}>
        {items.map((item) => (
          <View key={item} className="flex-1 items-center gap-px">
            <DdayText data={item} />
            <LabelText data={item} />
          </View>
        ))}
      </View>
    </View>
  );
}

/**
 * The figure is computed inside useDayFigure from the soldier and the vacation schedule, and stays
 * raw until the formatter, which needs the type again to know how to write it.
 */
function DdayText({ data: type }: { data: SoldierPreviewItem }) {
  const { soldier } = useSoldierContext();
  const { vacationScheduleData } = useVacationScheduleDataContext();
  const dday = useDayFigure(() => getPreviewItemDday({ vacationScheduleData, soldier, type }));
  return (
    <Text className={cn('font-semibold', useVariant().dday)}>
      {getFormattedPreviewItemDday({ type, dday })}
    </Text>
  );
}

/**
 * Only Korean uses the variant's label size. Other languages get the fixed text-caption2 on short
 * and tall screens alike, and a label that needs more than two lines is cut off.
 */
function LabelText({ data }: { data: SoldierPreviewItem }) {
  const { t } = useTranslation();
  const { activeLanguage } = useLanguage();
  const { label } = useVariant();
  return (
    <Text
      numberOfLines={2}
      className={cn(
        'text-center font-medium text-semantic-text-alternative',
        activeLanguage === Language.KO ? label : 'text-caption2',
      )}
    >
      {t(getPreviewItemLabel(data))}
    </Text>
  );
}

/**
 * The row's height is the shared MORE_BUTTON_HEIGHT, so layout sums that use the constant stay
 * right. hitSlop adds 8 above and below to the area that takes touches without changing that
 * height, and the dividing line is positioned absolutely, so it takes no room either.
 */
function SoldierFooterMoreButton({ data }: { data: FragmentOf<typeof soldierFooterMoreButtonFragment> }) {
  const { id } = readFragment(soldierFooterMoreButtonFragment, data);
  const { t } = useTranslation();
  const openScreen = useOpenScreen();
  return (
    <SlopPressable
      role="link"
      hitSlop={{ top: 8, bottom: 8 }}
      onPress={() => openScreen({ pathname: '/soldiers/[id]/view-details', params: { id } })}
    >
      <View className="items-center justify-center" style={{ height: MORE_BUTTON_HEIGHT }}>
        <View className="absolute left-6 right-6 top-0 h-px bg-semantic-line-normal" />
        <View className="flex-row items-center gap-0.5">
          <Text className="text-label2 text-semantic-text-alternative">{t('자세히 보기')}</Text>
          <Icon as={ChevronRightIcon} strokeWidth={2.5} className="size-4 text-semantic-text-alternative" />
        </View>
      </View>
    </SlopPressable>
  );
}
