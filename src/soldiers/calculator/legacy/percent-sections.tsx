/*
 * Shows how far the service has come: a wide section for the whole of it, and beneath that one or
 * two sections for what comes next, depending on the kind of soldier. Labels, dates and still
 * figures are read from the soldier through useDayFigure. The percents pass through
 * ServicePercent, which decides whether the digits run or stand still.
 */
import { tz } from '@date-fns/tz';
import { format } from 'date-fns';
import ChevronRightIcon from 'lucide-react-native/icons/chevron-right';
import { useTranslation } from 'react-i18next';
import { Pressable, View } from 'react-native';

import { formatyyyyMMddWithDotsInTimezone } from '@/design/date/formats';
import { Icon } from '@/design/icon';
import { useOpenScreen } from '@/frame/routing/use-open-screen';
import type { CareerSoldier } from '@/service-calendar/career-soldier';
import { GeneralSoldier } from '@/service-calendar/general-soldier';
import { getClsLabel, getClsSalaryLabel } from '@/service-calendar/vocabulary';
import { TIMEZONE_KOREA } from '@/service-calendar/zone';
import { useSoldierContext } from '@/soldiers/records/soldier-context';
import { getPercentText } from '@/soldiers/status/percent/get-percent-text';
import { useIsPercentMovementEnabled } from '@/soldiers/status/percent/percent-movement';
import {
  useDayFigure,
  useIsBeforeEnlistment,
  useIsInMilitaryService,
} from '@/soldiers/status/soldier-status-store';

import { LivePercentDigits, type PercentName, readPercents, usePercentLength } from '../percent-status-store';

import {
  Percent,
  PercentSectionContainer,
  PercentSectionLeftText,
  PercentSectionRightText,
  PercentSectionRightTopText,
  PercentSectionTextContainer,
} from './percent';
import { useSoldierRecord } from './soldier-context';

/** Writes a date of Korea as the interface's language does. */
function useFormatDate() {
  const { t } = useTranslation();
  // The pattern is itself a translated text, so each language can bring its own order of year,
  // month and day; the Korean one writes 2026년 09월 03일. The fixed timezone matters for a phone
  // west of Korea, where midnight in Korea would still be the day before.
  return (date: Date) => format(date, t('yyyy년 MM월 dd일'), { in: tz(TIMEZONE_KOREA) });
}

/**
 * The end date shows before and during the service. Only when neither flag holds do the
 * congratulations replace it. The whole section is one link, so the chevron needs no handler of
 * its own.
 */
export function MainPercentSection() {
  const { t } = useTranslation();
  const openScreen = useOpenScreen();
  const { id } = useSoldierRecord();
  const { soldier } = useSoldierContext();
  const isInMilitaryService = useIsInMilitaryService();
  const isBeforeEnlistment = useIsBeforeEnlistment();
  const formatDate = useFormatDate();

  // The negative margin lets the next section overlap this one by a pixel, which covers the
  // hairline that rounded flex heights can leave between two backgrounds.
  return (
    <Pressable
      role="link"
      className="-mb-px flex-1"
      onPress={() => openScreen({ pathname: '/soldiers/[id]/view-percent', params: { id } })}
    >
      <PercentSectionContainer className="bg-calculator-main2">
        <PercentSectionTextContainer>
          <View className="flex-row items-start">
            <PercentSectionLeftText>{t('전역')}</PercentSectionLeftText>
            <Icon as={ChevronRightIcon} className="size-3.5 text-semantic-static-white" />
          </View>
          <PercentSectionRightText>
            {isInMilitaryService || isBeforeEnlistment
              ? formatDate(soldier.endDate())
              : t('전역 축하드립니다!')}
          </PercentSectionRightText>
        </PercentSectionTextContainer>
        <ServicePercent of="mainPercent" liveDigits={7} />
      </PercentSectionContainer>
    </Pressable>
  );
}

/**
 * A GeneralSoldier gets two halves side by side, while a CareerSoldier gets one section across the
 * full width. The instanceof check also narrows the type, so each child can call the methods of
 * its own kind.
 */
export function SubPercentSection() {
  const { soldier } = useSoldierContext();
  return (
    <View className="flex-1 flex-row bg-calculator-main1">
      {soldier instanceof GeneralSoldier ? (
        <>
          <NextSalary soldier={soldier} />
          <NextCls soldier={soldier} />
        </>
      ) : (
        <NextPayDay soldier={soldier} />
      )}
    </View>
  );
}

function NextSalary({ soldier }: { soldier: GeneralSoldier }) {
  const { t } = useTranslation();
  const { code, salary } = useDayFigure(() => soldier.getNextSalary());
  // The hook called among the props below is fine as long as it runs on every render; putting it
  // behind a condition would break the order of hooks.
  return (
    <SubPercent
      label={t('다음 호봉')}
      value={getClsSalaryLabel(t, code, salary, soldier.soldierType)}
      date={useDayFigure(() => soldier.getNextSalaryPromotionDate())}
      of="nextSalaryPercent"
      liveDigits={5}
    />
  );
}

function NextCls({ soldier }: { soldier: GeneralSoldier }) {
  const { t } = useTranslation();
  const code = useDayFigure(() => soldier.getNextCls());
  return (
    <SubPercent
      label={t('다음 계급')}
      value={getClsLabel(t, code, soldier.soldierType)}
      date={useDayFigure(() => soldier.getNextClsPromotionDate())}
      of="nextClsPercent"
      liveDigits={5}
    />
  );
}

/**
 * The date is the value itself here, so none is passed separately. The percent keeps the name
 * nextSalaryPercent, which a general soldier's next salary step uses as well.
 */
function NextPayDay({ soldier }: { soldier: CareerSoldier }) {
  const { t } = useTranslation();
  const formatDate = useFormatDate();
  return (
    <SubPercent
      label={t('다음 월급날')}
      value={formatDate(useDayFigure(() => soldier.getNextSalaryDate()))}
      of="nextSalaryPercent"
      liveDigits={7}
    />
  );
}

interface SubPercentProps extends ServicePercentProps {
  label: string;
  value: string;
  /** When the value comes true, where it doesn't say so itself. */
  date?: Date;
}

/**
 * What remains in percent is just the name and the number of digits, handed on untouched. The date
 * is taken out of the layout by its absolute position, so a section without one keeps the same
 * height.
 */
function SubPercent({ label, value, date, ...percent }: SubPercentProps) {
  return (
    <PercentSectionContainer>
      <PercentSectionTextContainer>
        <PercentSectionLeftText>{label}</PercentSectionLeftText>
        {date && (
          <PercentSectionRightTopText>
            {formatyyyyMMddWithDotsInTimezone(date, TIMEZONE_KOREA)}
          </PercentSectionRightTopText>
        )}
        <PercentSectionRightText>{value}</PercentSectionRightText>
      </PercentSectionTextContainer>
      <ServicePercent {...percent} />
    </PercentSectionContainer>
  );
}

interface ServicePercentProps {
  of: PercentName;
  /** Decimals while it runs. */
  liveDigits: number;
}

/**
 * Chooses between two components rather than branching inside one, so each calls only the hooks of
 * its own mode and a switch mounts the other afresh.
 */
function ServicePercent({ of, liveDigits }: ServicePercentProps) {
  return useIsPercentMovementEnabled() ? (
    <LivePercent of={of} liveDigits={liveDigits} />
  ) : (
    <StillPercent of={of} />
  );
}

function LivePercent({ of, liveDigits }: ServicePercentProps) {
  return (
    <Percent size={sizeOf(of)} percent={usePercentLength(of)}>
      <LivePercentDigits of={of} fractionDigits={liveDigits} />
    </Percent>
  );
}

/**
 * Reads the percent from the soldier instead of the running store, and shows two decimals whatever
 * liveDigits was asked for.
 */
function StillPercent({ of }: Pick<ServicePercentProps, 'of'>) {
  const { soldier } = useSoldierContext();
  const percent = useDayFigure(() => readPercents(soldier)[of]);
  return (
    <Percent size={sizeOf(of)} percent={percent}>
      {getPercentText({ percent, fractionDigits: 2 })}
    </Percent>
  );
}

/**
 * Any name but mainPercent gets the thin bar, so nextClsPercent and nextSalaryPercent both give
 * sub.
 */
const sizeOf = (of: PercentName) => (of === 'mainPercent' ? 'main' : 'sub');
