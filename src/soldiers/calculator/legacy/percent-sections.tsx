import { tz } from '@date-fns/tz';
import { format } from 'date-fns';
import { useRouter } from 'expo-router';
import ChevronRightIcon from 'lucide-react-native/icons/chevron-right';
import type { ReactNode } from 'react';
import { useTranslation } from 'react-i18next';
import { Pressable, View } from 'react-native';

import { formatyyyyMMddWithDotsInTimezone } from '@/design/date/formats';
import { Icon } from '@/design/icon';
import type { CareerSoldier } from '@/service-calendar/career-soldier';
import { GeneralSoldier } from '@/service-calendar/general-soldier';
import { getClsLabel, getClsSalaryLabel } from '@/service-calendar/vocabulary';
import { TIMEZONE_KOREA } from '@/service-calendar/zone';

import { getPercentText } from '../percent/get-percent-text';
import { useIsPercentMovementEnabled } from '../percent/percent-movement';
import {
  asLength,
  LivePercentDigits,
  useMainPercent,
  useNextClsPercent,
  useNextSalaryPercent,
} from '../percent/percent-status-store';
import { useDayFigure, useIsBeforeEnlistment, useIsInMilitaryService } from '../soldier-status-store';

import {
  Percent,
  PercentSectionContainer,
  PercentSectionLeftText,
  PercentSectionRightText,
  PercentSectionRightTopText,
  PercentSectionTextContainer,
} from './percent';
import { useSoldierContext } from './soldier-context';

/** Writes a date of Korea as the interface's language does. */
function useFormatDate() {
  const { t } = useTranslation();
  return (date: Date) => format(date, t('yyyy년 MM월 dd일'), { in: tz(TIMEZONE_KOREA) });
}

export function MainPercentSection() {
  const { t } = useTranslation();
  const router = useRouter();
  const { data, soldier } = useSoldierContext();
  const isMoving = useIsPercentMovementEnabled();
  const isInMilitaryService = useIsInMilitaryService();
  const isBeforeEnlistment = useIsBeforeEnlistment();
  const formatDate = useFormatDate();

  return (
    <Pressable
      role="link"
      className="-mb-px flex-1"
      onPress={() => router.push({ pathname: '/soldiers/[id]/view-percent', params: { id: data.id } })}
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
        {isMoving ? <LiveMainPercent /> : <StillPercent size="main" read={() => soldier.percent()} />}
      </PercentSectionContainer>
    </Pressable>
  );
}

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
  return (
    <SubPercent
      label={t('다음 호봉')}
      value={getClsSalaryLabel(t, code, salary, soldier.soldierType)}
      date={useDayFigure(() => soldier.getNextSalaryPromotionDate())}
      live={<LiveNextSalaryPercent fractionDigits={5} />}
      read={() => soldier.getNextSalaryPercent()}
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
      live={<LiveNextClsPercent />}
      read={() => soldier.getNextClsPercent()}
    />
  );
}

function NextPayDay({ soldier }: { soldier: CareerSoldier }) {
  const { t } = useTranslation();
  const formatDate = useFormatDate();
  return (
    <SubPercent
      label={t('다음 월급날')}
      value={formatDate(useDayFigure(() => soldier.getNextSalaryDate()))}
      live={<LiveNextSalaryPercent fractionDigits={7} />}
      read={() => soldier.getNextSalaryPercent()}
    />
  );
}

interface SubPercentProps {
  label: string;
  value: string;
  /** When the value comes true, where it doesn't say so itself. */
  date?: Date;
  live: ReactNode;
  read: () => number;
}

function SubPercent({ label, value, date, live, read }: SubPercentProps) {
  const isMoving = useIsPercentMovementEnabled();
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
      {isMoving ? live : <StillPercent size="sub" read={read} />}
    </PercentSectionContainer>
  );
}

function StillPercent({ size, read }: { size: 'main' | 'sub'; read: () => number }) {
  const percent = useDayFigure(read);
  return (
    <Percent size={size} percent={percent}>
      {getPercentText({ percent, fractionDigits: 2 })}
    </Percent>
  );
}

function LiveMainPercent() {
  return (
    <Percent size="main" percent={useMainPercent(asLength)}>
      <LivePercentDigits of="mainPercent" fractionDigits={7} />
    </Percent>
  );
}

function LiveNextSalaryPercent({ fractionDigits }: { fractionDigits: number }) {
  return (
    <Percent size="sub" percent={useNextSalaryPercent(asLength)}>
      <LivePercentDigits of="nextSalaryPercent" fractionDigits={fractionDigits} />
    </Percent>
  );
}

function LiveNextClsPercent() {
  return (
    <Percent size="sub" percent={useNextClsPercent(asLength)}>
      <LivePercentDigits of="nextClsPercent" fractionDigits={5} />
    </Percent>
  );
}
