import type { ReactNode } from 'react';
import { useTranslation } from 'react-i18next';

import { cn } from '@/design/cn';

import {
  Percent,
  PercentBar,
  PercentBarWrapper,
  PercentHiddenText,
  PercentLabel,
  PercentText,
} from '../percent/percent-bar';
import { useIsPercentMovementEnabled } from '../percent/percent-movement';
import {
  asLength,
  LivePercentDigits,
  useMainPercent,
  useNextClsPercent,
  useNextSalaryPercent,
} from '../percent/percent-status-store';
import { useDayFigure } from '../soldier-status-store';

import { useCalculatorLayoutContext } from './layout-context';
import { useIsPercentHiddenContext } from './percent-hidden-context';

const styles = {
  main: {
    track: 'bg-newCalculator-track',
    fill: 'bg-newCalculator-point1',
    text: 'font-medium text-newCalculator-text',
    hiddenText: 'font-medium text-[rgba(255,255,255,0.50)]',
    short: { track: 'h-8', text: 'text-body1' },
    tall: { track: 'h-10', text: 'text-title2' },
  },
  sub: {
    track: 'rounded-sm bg-newCalculator-track',
    fill: 'bg-newCalculator-point2',
    text: 'text-[rgba(255,255,255,0.85)]',
    hiddenText: 'font-medium text-caption1 text-[rgba(255,255,255,0.50)]',
    short: { track: 'h-5', text: 'text-label2' },
    tall: { track: 'h-6', text: 'text-label2' },
  },
};

type Size = keyof typeof styles;

function useStyles(size: Size) {
  const { isTallDeviceHeight } = useCalculatorLayoutContext();
  const { fill, hiddenText, short, tall, ...common } = styles[size];
  const variant = isTallDeviceHeight ? tall : short;
  return {
    fill,
    track: cn(common.track, variant.track),
    text: cn(common.text, variant.text),
    hiddenText: cn(variant.text, hiddenText),
  };
}

interface PercentTrackProps {
  size: Size;
  /** The fill and the label that run with the time. */
  live: ReactNode;
  /** The percent of this moment, for a track that stands still. */
  read: () => number;
}

/** A track in the state that the user chose: hidden, running or still. */
export function PercentTrack({ size, live, read }: PercentTrackProps) {
  const { t } = useTranslation();
  const { isPercentHidden } = useIsPercentHiddenContext();
  const isMoving = useIsPercentMovementEnabled();
  const { track, hiddenText } = useStyles(size);

  return (
    <Percent>
      {isPercentHidden ? (
        <PercentBarWrapper className={cn(track, 'bg-newCalculator-hiddenTrack')}>
          <PercentHiddenText title={t('퍼센트 숨김')} className={hiddenText} />
        </PercentBarWrapper>
      ) : (
        <PercentBarWrapper className={track}>
          {isMoving ? live : <StoppedPercent size={size} read={read} />}
        </PercentBarWrapper>
      )}
    </Percent>
  );
}

function StoppedPercent({ size, read }: Pick<PercentTrackProps, 'size' | 'read'>) {
  const { fill, text } = useStyles(size);
  const percent = useDayFigure(read);
  return (
    <>
      <PercentBar percent={percent} className={fill} />
      <PercentText percent={percent} fractionDigits={2} className={text} />
    </>
  );
}

interface LivePercentProps {
  size: Size;
  percent: number;
  children: ReactNode;
}

function LivePercent({ size, percent, children }: LivePercentProps) {
  const { fill, text } = useStyles(size);
  return (
    <>
      <PercentBar percent={percent} className={fill} />
      <PercentLabel className={text}>{children}</PercentLabel>
    </>
  );
}

export function LiveMainPercent() {
  return (
    <LivePercent size="main" percent={useMainPercent(asLength)}>
      <LivePercentDigits of="mainPercent" fractionDigits={7} />
    </LivePercent>
  );
}

export function LiveNextSalaryPercent() {
  return (
    <LivePercent size="sub" percent={useNextSalaryPercent(asLength)}>
      <LivePercentDigits of="nextSalaryPercent" fractionDigits={5} />
    </LivePercent>
  );
}

export function LiveNextClsPercent() {
  return (
    <LivePercent size="sub" percent={useNextClsPercent(asLength)}>
      <LivePercentDigits of="nextClsPercent" fractionDigits={5} />
    </LivePercent>
  );
}
