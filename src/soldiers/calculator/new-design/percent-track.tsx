/*
 * Draws one percentage track in the new design, for the main figure or a smaller one. PercentTrack
 * picks one of three states: a hidden text, LivePercent with running digits, or StillPercent with
 * two decimals. All of them take their classes from useStyles, which combines the kind of
 * percentage with the device height, so the layout and percent-hidden contexts must both be
 * provided above.
 */
import { useTranslation } from 'react-i18next';

import { cn } from '@/design/cn';
import { useSoldierContext } from '@/soldiers/records/soldier-context';
import {
  PercentBar,
  PercentBarWrapper,
  PercentHiddenText,
  PercentLabel,
  PercentText,
} from '@/soldiers/status/percent/percent-bar';
import { useIsPercentMovementEnabled } from '@/soldiers/status/percent/percent-movement';
import { useDayFigure } from '@/soldiers/status/soldier-status-store';

import { LivePercentDigits, type PercentName, readPercents, usePercentLength } from '../percent-status-store';

import { useCalculatorLayoutContext } from './layout-context';
import { useIsPercentHiddenContext } from './percent-hidden-context';

/**
 * `short` and `tall` hold only what depends on the device height; the rest is common to both.
 * `liveDigits` is the number of decimals while the figure runs.
 */
const styles = {
  main: {
    track: 'bg-newCalculator-track',
    fill: 'bg-newCalculator-point1',
    text: 'font-medium text-newCalculator-text',
    hiddenText: 'font-medium text-[rgba(255,255,255,0.50)]',
    liveDigits: 7,
    short: { track: 'h-8', text: 'text-body1' },
    tall: { track: 'h-10', text: 'text-title2' },
  },
  sub: {
    track: 'rounded-sm bg-newCalculator-track',
    fill: 'bg-newCalculator-point2',
    text: 'text-[rgba(255,255,255,0.85)]',
    hiddenText: 'font-medium text-caption1 text-[rgba(255,255,255,0.50)]',
    liveDigits: 5,
    short: { track: 'h-5', text: 'text-label2' },
    tall: { track: 'h-6', text: 'text-label2' },
  },
};

function useStyles(of: PercentName) {
  const { isTallDeviceHeight } = useCalculatorLayoutContext();
  // Every name other than 'mainPercent' gets the `sub` styles.
  const { short, tall, ...common } = of === 'mainPercent' ? styles.main : styles.sub;
  const variant = isTallDeviceHeight ? tall : short;
  // hiddenText is joined the other way round from the rest: the common classes come last. That
  // places the sub track's own text-caption1 after the variant's text-label2. The main track names
  // no size there, so it keeps text-body1 or text-title2.
  return {
    ...common,
    track: cn(common.track, variant.track),
    text: cn(common.text, variant.text),
    hiddenText: cn(variant.text, common.hiddenText),
  };
}

interface PercentProps {
  of: PercentName;
}

/** A track in the state that the user chose: hidden, running or still. */
export function PercentTrack({ of }: PercentProps) {
  const { t } = useTranslation();
  const { isPercentHidden } = useIsPercentHiddenContext();
  const isMoving = useIsPercentMovementEnabled();
  const { track, hiddenText } = useStyles(of);

  // Hiding wins over movement. Neither percent component is mounted in this case, so their hooks
  // do not run.
  if (isPercentHidden) {
    return (
      <PercentBarWrapper className={cn(track, 'bg-newCalculator-hiddenTrack')}>
        <PercentHiddenText title={t('퍼센트 숨김')} className={hiddenText} />
      </PercentBarWrapper>
    );
  }
  return (
    <PercentBarWrapper className={track}>
      {isMoving ? <LivePercent of={of} /> : <StillPercent of={of} />}
    </PercentBarWrapper>
  );
}

/**
 * Bar and text share one value, read inside useDayFigure. Being separate from LivePercent lets
 * each call its own hooks, and switching the movement setting unmounts one and mounts the other.
 */
function StillPercent({ of }: PercentProps) {
  const { fill, text } = useStyles(of);
  const { soldier } = useSoldierContext();
  const percent = useDayFigure(() => readPercents(soldier)[of]);
  return (
    <>
      <PercentBar percent={percent} className={fill} />
      <PercentText percent={percent} fractionDigits={2} className={text} />
    </>
  );
}

/**
 * The bar's length and the digits come from separate sources in the percent store, so the digits
 * are not passed down from here.
 */
function LivePercent({ of }: PercentProps) {
  const { fill, text, liveDigits } = useStyles(of);
  return (
    <>
      <PercentBar percent={usePercentLength(of)} className={fill} />
      <PercentLabel className={text}>
        <LivePercentDigits of={of} fractionDigits={liveDigits} />
      </PercentLabel>
    </>
  );
}
