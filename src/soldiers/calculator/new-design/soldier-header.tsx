/*
 * Draws the upper part of a soldier's page: the profile photo beside class, name and the dates of
 * enlistment and discharge. SoldierHeader picks one variant from window width, screen height and
 * the presence of a product image, and hands it down so that the texts match the gaps around them.
 * The photo and the text column take their size from the same hook, which keeps their heights
 * related. The class is read through useDayFigure, while the dates are read straight from the
 * soldier.
 */
import { useTranslation } from 'react-i18next';
import { View } from 'react-native';

import { cn } from '@/design/cn';
import { formatyyyyMMddWithDotsInTimezone } from '@/design/date/formats';
import { tabularDigits } from '@/design/text/tabular-digits';
import { Text } from '@/design/text/text';
import { useWindowSize } from '@/design/window-size';
import { type FragmentOf, graphql, readFragment } from '@/frame/data/graphql';
import { GeneralSoldier } from '@/service-calendar/general-soldier';
import { getClsLabel, getSalaryLabel } from '@/service-calendar/vocabulary';
import { TIMEZONE_KOREA } from '@/service-calendar/zone';
import { useSoldierContext } from '@/soldiers/records/soldier-context';
import { SoldierClassIcon } from '@/soldiers/status/soldier-class-icon';
import { useDayFigure } from '@/soldiers/status/soldier-status-store';

import { ProfileImage, profileImageFragment } from '../profile-image';
import { useSoldierBottomSheetRefsContext } from '../soldier-bottom-sheet-refs';

import { useCalculatorLayoutContext } from './layout-context';
import { NARROW_WINDOW_MAX_WIDTH, useGetProfileImageSize } from './profile-image-size';

const soldierNameFragment = graphql(`
  fragment SoldierNameFragment on SoldierV2 {
    id
    name
  }
`);

const soldierInformationFragment = graphql(
  `
    fragment SoldierInformationFragment on SoldierV2 {
      id
      profileProduct {
        id
        imageUrl
      }
      ...SoldierNameFragment
    }
  `,
  [soldierNameFragment],
);

export const soldierHeaderFragment = graphql(
  `
    fragment SoldierHeaderFragment on SoldierV2 {
      id
      profileProduct {
        id
        imageUrl
      }
      ...ProfileImageFragment
      ...SoldierInformationFragment
    }
  `,
  [profileImageFragment, soldierInformationFragment],
);

/**
 * SHORT and TALL are the bases that the variants share or spread, so an edit here reaches several
 * of them: SHORT stands behind three, TALL behind two.
 */
const SHORT = {
  container: 'pb-6',
  content: 'gap-10',
  classLabel: 'text-body1',
  name: 'text-[26px]',
  date: 'text-label2',
};
const TALL = {
  container: 'pb-8',
  content: 'gap-10',
  classLabel: 'text-title2',
  name: 'text-[28px]',
  date: 'text-body2',
};

/**
 * The override has to follow the spread, or the base's gap-10 would win. The narrow variants with
 * gap-8 leave more width for the text, which can shrink.
 */
const variants = {
  androidGray: SHORT,
  androidGreen: TALL,
  androidGold: SHORT,
  androidGoldWithoutSkin: { ...SHORT, content: 'gap-8' },
  androidRed: { ...TALL, content: 'gap-8' },
};

interface HeaderSurroundings {
  isNarrow: boolean;
  isTallDeviceHeight: boolean;
  /** Whether the photo wears a frame of the store. */
  isSkin: boolean;
}

/**
 * Height is tested together with width first; were the plain isNarrow line on top, a narrow tall
 * screen would get the short sizes. isSkin counts only on narrow screens that are not tall: there
 * a photo with a product image keeps gap-10 and one without gets gap-8. Wide screens depend on
 * height alone.
 */
function getSoldierHeaderVariantsProps({
  isNarrow,
  isTallDeviceHeight,
  isSkin,
}: HeaderSurroundings): keyof typeof variants {
  if (isNarrow && isTallDeviceHeight) return 'androidRed';
  if (isNarrow) return isSkin ? 'androidGold' : 'androidGoldWithoutSkin';
  return isTallDeviceHeight ? 'androidGreen' : 'androidGray';
}

type Variant = (typeof variants)[keyof typeof variants];

export function SoldierHeader({ data }: { data: FragmentOf<typeof soldierHeaderFragment> }) {
  const header = readFragment(soldierHeaderFragment, data);
  const { isTallDeviceHeight } = useCalculatorLayoutContext();
  const { changeProfileImageBottomSheetRef } = useSoldierBottomSheetRefsContext();
  // The limit itself counts as narrow, since the comparison includes equality.
  const isNarrow = useWindowSize().width <= NARROW_WINDOW_MAX_WIDTH;
  // A missing product, a null address and an empty one all come out as false, so a product without
  // a picture is treated like no product.
  const isSkin = !!header.profileProduct?.imageUrl;
  const variant = variants[getSoldierHeaderVariantsProps({ isNarrow, isTallDeviceHeight, isSkin })];

  return (
    <View className={cn('flex-1 flex-row items-end justify-center', variant.container)}>
      <View className={cn('flex-row items-center', variant.content)}>
        <ProfileImage
          data={header}
          getSize={useGetProfileImageSize()}
          sheetRef={changeProfileImageBottomSheetRef}
        />
        <SoldierInformation data={header} variant={variant} />
      </View>
    </View>
  );
}

interface SoldierInformationProps {
  data: FragmentOf<typeof soldierInformationFragment>;
  variant: Variant;
}

/**
 * The column is at least as high as the size that getSize gives for this kind of photo, and its
 * content is centred in it. It is a minimum and not a fixed height, so larger text can still grow.
 */
function SoldierInformation({ data, variant }: SoldierInformationProps) {
  const information = readFragment(soldierInformationFragment, data);
  // The name sits behind a mask of its own, so it takes a second readFragment on the data that the
  // first has just opened.
  const { name } = readFragment(soldierNameFragment, information);
  const getSize = useGetProfileImageSize();
  // Must follow the same test as isSkin in SoldierHeader; if the two drifted apart, the gap and
  // the minimum height would assume different photos.
  const isProfileProduct = !!information.profileProduct?.imageUrl;

  return (
    <View className="shrink justify-center gap-2.5" style={{ minHeight: getSize({ isProfileProduct }) }}>
      <View className="gap-0.5">
        <View className="flex-row items-center gap-1.5">
          <ClassIcon />
          <ClassLabel className={variant.classLabel} />
        </View>
        <Text numberOfLines={1} className={cn('font-bold leading-8 tracking-[-0.672px]', variant.name)}>
          {name}
        </Text>
      </View>
      <StartDateAndEndDate className={variant.date} />
    </View>
  );
}

/**
 * Reads getClsCode for both kinds of soldier, as the icon needs no salary step.
 */
function ClassIcon() {
  const { soldier } = useSoldierContext();
  const clsCode = useDayFigure(() => soldier.getClsCode());
  return <SoldierClassIcon clsCode={clsCode} className="size-5" />;
}

function ClassLabel({ className }: { className: string }) {
  const { t } = useTranslation();
  const { soldier } = useSoldierContext();
  // getCls gives a general soldier's code and salary in one read, so both belong to the same
  // moment. A career soldier has no salary step here, and null fills the place to give both
  // branches one shape.
  const { code, salary } = useDayFigure(() =>
    soldier instanceof GeneralSoldier ? soldier.getCls() : { code: soldier.getClsCode(), salary: null },
  );
  const { soldierType } = soldier;
  const salaryLabel = getSalaryLabel({ t, clsCode: code, salary, soldierType });
  const classes = cn('font-semibold text-semantic-text-neutral', className);

  return (
    <View className="flex-row gap-0.5">
      <Text className={classes}>{getClsLabel(t, code, soldierType)}</Text>
      {salaryLabel && <Text className={classes}>{salaryLabel}</Text>}
    </View>
  );
}

/**
 * Neither date goes through useDayFigure, unlike the class above, because they do not depend on
 * what day it is.
 */
function StartDateAndEndDate({ className }: { className: string }) {
  const { t } = useTranslation();
  const { soldier } = useSoldierContext();
  return (
    <View className="gap-0.5">
      <DateRow label={t('입대')} date={soldier.startDate()} className={className} />
      <DateRow label={t('전역')} date={soldier.endDate()} className={className} />
    </View>
  );
}

/**
 * The zone is fixed to Korea so that the day does not move with the phone. Midnight of 4 March
 * 2029 in Korea is 15:00 UTC on 3 March, and a phone set to UTC would otherwise show the day
 * before.
 */
function DateRow({ label, date, className }: { label: string; date: Date; className: string }) {
  return (
    <View className="flex-row gap-1.5">
      <Text className={cn('font-medium text-semantic-text-alternative', className)}>{label}</Text>
      <Text className={cn('text-semantic-text-neutral', className)} style={tabularDigits}>
        {formatyyyyMMddWithDotsInTimezone(date, TIMEZONE_KOREA)}
      </Text>
    </View>
  );
}
