/*
 * Draws the middle part of a soldier's page: the discharge percent on top and one or two smaller
 * percents below it. SoldierBody passes the soldier, page index and data to usePercentStatus, and
 * each bar is a PercentTrack that names its percent by key. The day counts beside the bars take
 * another path, from the soldier through useDayFigure. Soldier and page index come from context,
 * so SoldierBody has to stand under their providers, while the hidden flag is read below the
 * IsPercentHiddenProvider it renders itself.
 */
import type { ReactNode } from 'react';
import { useTranslation } from 'react-i18next';
import { View } from 'react-native';

import { cn } from '@/design/cn';
import { Text } from '@/design/text/text';
import { type FragmentOf, graphql, readFragment } from '@/frame/data/graphql';
import type { CareerSoldier } from '@/service-calendar/career-soldier';
import { GeneralSoldier } from '@/service-calendar/general-soldier';
import { getNextClsLabel, getNextSalaryLabel } from '@/service-calendar/vocabulary';
import {
  getRemainingNextSalaryDay,
  getRemainingNextSalaryPromotionDay,
} from '@/soldiers/records/preview-items/figures';
import { useSoldierContext } from '@/soldiers/records/soldier-context';
import {
  PercentTileContainer,
  SubPercentDdayText,
  SubPercentLabelText,
  SubPercentSectionContainer,
  SubPercentSectionContent,
} from '@/soldiers/status/percent/percent-bar';
import { useSoldierPageIndex } from '@/soldiers/status/soldier-page';
import {
  useDayFigure,
  useIsBeforeEnlistment,
  useIsInMilitaryService,
} from '@/soldiers/status/soldier-status-store';

import { percentStatusFragment, usePercentStatus } from '../percent-status-store';

import { useCalculatorLayoutContext } from './layout-context';
import {
  IsPercentHiddenProvider,
  isPercentHiddenProviderFragment,
  useIsPercentHiddenContext,
} from './percent-hidden-context';
import { PercentTrack } from './percent-track';

export const soldierBodyFragment = graphql(
  `
    fragment SoldierBodyFragment on SoldierV2 {
      id
      ...IsPercentHiddenProviderFragment
      ...PercentStatusFragment
    }
  `,
  [isPercentHiddenProviderFragment, percentStatusFragment],
);

export function SoldierBody({ data }: { data: FragmentOf<typeof soldierBodyFragment> }) {
  const body = readFragment(soldierBodyFragment, data);
  const { soldier } = useSoldierContext();
  const index = useSoldierPageIndex();
  // One call in the common parent serves the main and the smaller tracks. The list item wraps this
  // component in PercentStatusStoreProvider, so the hook must stay below that provider.
  usePercentStatus({ soldier, index, data: body });

  // The instanceof test also narrows the type: whatever is not a GeneralSoldier goes on as a
  // CareerSoldier, so a third kind of soldier would need a branch of its own.
  return (
    <View className="flex-1 justify-center gap-6 bg-newCalculator-main px-4 pb-6 pt-4">
      <IsPercentHiddenProvider data={body}>
        <MainPercent />
        {soldier instanceof GeneralSoldier ? (
          <GeneralSoldierSubPercent soldier={soldier} />
        ) : (
          <CareerSoldierSubPercent soldier={soldier} />
        )}
      </IsPercentHiddenProvider>
    </View>
  );
}

function MainPercent() {
  const { t } = useTranslation();
  const { isTallDeviceHeight } = useCalculatorLayoutContext();
  return (
    <View className="gap-1.5">
      <PercentTileContainer>
        <Text
          className={cn(
            'font-semibold text-[rgba(255,255,255,0.90)]',
            isTallDeviceHeight ? 'text-title3' : 'text-label1',
          )}
        >
          {t('전역')}
        </Text>
        <DischargeDday />
      </PercentTileContainer>
      <PercentTrack of="mainPercent" />
    </View>
  );
}

/**
 * Neither serving nor waiting to enlist means that the service is over, and then the
 * congratulation appears even if the percent is hidden. Before and during service the text is the
 * soldier's dday, or nothing when hidden.
 */
function DischargeDday() {
  const { t } = useTranslation();
  const { soldier } = useSoldierContext();
  const { isPercentHidden } = useIsPercentHiddenContext();
  const { isTallDeviceHeight } = useCalculatorLayoutContext();
  const isInMilitaryService = useIsInMilitaryService();
  const isBeforeEnlistment = useIsBeforeEnlistment();
  // This hook stays above the early return because React needs the same hooks in the same order on
  // the render where a serving soldier becomes a discharged one.
  const dday = useDayFigure(() => soldier.dday());
  const classes = cn('text-[rgba(255,255,255,0.80)]', isTallDeviceHeight ? 'text-body2' : 'text-label2');

  if (!isInMilitaryService && !isBeforeEnlistment) {
    return <Text className={classes}>{t('전역 축하드립니다!')}</Text>;
  }
  return isPercentHidden ? null : <Text className={cn(classes, 'font-medium')}>{dday}</Text>;
}

interface SubPercentProps {
  label: string;
  /** Days until the percent is full. */
  readDays: () => number;
  children: ReactNode;
}

/**
 * The days need both conditions, a service under way and a percent that is not hidden; the label
 * and the children stay in either case. The minus sign is fixed text, so 12 from readDays becomes
 * D-12, and readDays has to give a count that falls towards zero.
 */
function SubPercent({ label, readDays, children }: SubPercentProps) {
  const { isPercentHidden } = useIsPercentHiddenContext();
  const { isTallDeviceHeight } = useCalculatorLayoutContext();
  const isInMilitaryService = useIsInMilitaryService();
  const days = useDayFigure(readDays);
  const size = isTallDeviceHeight ? 'text-body2' : 'text-label2';

  return (
    <SubPercentSectionContent>
      <PercentTileContainer>
        <SubPercentLabelText className={size}>{label}</SubPercentLabelText>
        {isInMilitaryService && !isPercentHidden && (
          <SubPercentDdayText className={size}>{`D-${days}`}</SubPercentDdayText>
        )}
      </PercentTileContainer>
      {children}
    </SubPercentSectionContent>
  );
}

function GeneralSoldierSubPercent({ soldier }: { soldier: GeneralSoldier }) {
  return (
    <SubPercentSectionContainer>
      <NextSalaryPercent soldier={soldier} />
      <NextClsPercent soldier={soldier} />
    </SubPercentSectionContainer>
  );
}

/**
 * Label and days come from separate reads: getNextSalary gives the code and salary for the label,
 * while the days run from soldier.now() to getNextSalaryPromotionDate(). Both have to speak of the
 * same promotion.
 */
function NextSalaryPercent({ soldier }: { soldier: GeneralSoldier }) {
  const { t } = useTranslation();
  const { code, salary } = useDayFigure(() => soldier.getNextSalary());
  return (
    <SubPercent
      label={getNextSalaryLabel({ t, clsCode: code, salary, soldierType: soldier.soldierType })}
      readDays={() =>
        getRemainingNextSalaryPromotionDay({
          nowDate: soldier.now(),
          nextSalaryPromotionDate: soldier.getNextSalaryPromotionDate(),
        })
      }
    >
      <PercentTrack of="nextSalaryPercent" />
    </SubPercent>
  );
}

/**
 * The soldier works out the remaining days itself here, where NextSalaryPercent hands two dates to
 * a helper.
 */
function NextClsPercent({ soldier }: { soldier: GeneralSoldier }) {
  const { t } = useTranslation();
  const clsCode = useDayFigure(() => soldier.getNextCls());
  return (
    <SubPercent
      label={getNextClsLabel({ t, clsCode, soldierType: soldier.soldierType })}
      readDays={() => soldier.remainingNextClsPromotionDay()}
    >
      <PercentTrack of="nextClsPercent" />
    </SubPercent>
  );
}

/**
 * A career soldier gets a single row, counted to the next payday and not to a promotion. It shares
 * the nextSalaryPercent key with the general soldier's row, so a change to that key touches both
 * kinds.
 */
function CareerSoldierSubPercent({ soldier }: { soldier: CareerSoldier }) {
  const { t } = useTranslation();
  return (
    <SubPercentSectionContainer>
      <SubPercent label={t('다음 월급날')} readDays={() => getRemainingNextSalaryDay(soldier)}>
        <PercentTrack of="nextSalaryPercent" />
      </SubPercent>
    </SubPercentSectionContainer>
  );
}
