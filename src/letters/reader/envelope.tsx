/*
 * Draws an envelope as four separate pictures: back, front, flap and seal, with one palette and
 * one outline style. Back and front share a box of 280 by 184, so their outlines meet when laid on
 * each other; the flap is just as wide. Stacking and moving them is left to the caller.
 */
import { Circle, G, Path } from 'react-native-svg';

import { BearHead } from '@/design/art/bear-parts';
import { ink } from '@/design/art/palette';
import { Picture } from '@/design/art/picture';

// Pieces of one envelope, drawn apart so that the letter can come out from between them.
export const ENVELOPE = { width: 280, height: 184 };
/**
 * Used for both the viewBox and the drawn height, so the flap keeps its scale. Its tip reaches
 * down to about 108 plus half the stroke, so a much smaller value would cut it off.
 */
export const FLAP_HEIGHT = 112;
const SEAL = 60;

/**
 * Spread before any stroke or strokeWidth of a path's own, so that those win, as with the folds on
 * the front and the seal.
 */
const line = { stroke: ink.line, strokeWidth: 3, strokeLinejoin: 'round', strokeLinecap: 'round' } as const;

export const EnvelopeBack = () => (
  <Picture viewBox="0 0 280 184" {...ENVELOPE}>
    <Path d="M2 14Q2 2 14 2H266Q278 2 278 14V170Q278 182 266 182H14Q2 182 2 170Z" fill={ink.sand} {...line} />
  </Picture>
);

/**
 * The upper edge dips from both sides to about 100 in the middle. Whatever lies between back and
 * front can be seen above that notch.
 */
export const EnvelopeFront = () => (
  <Picture viewBox="0 0 280 184" {...ENVELOPE}>
    <Path
      d="M2 8L132 98Q140 103 148 98L278 8V170Q278 182 266 182H14Q2 182 2 170Z"
      fill={ink.furLight}
      {...line}
    />
    <Path d="M8 178L112 88M272 178L168 88" fill="none" {...line} strokeWidth={2} stroke={ink.sand} />
  </Picture>
);

/** Closed it hangs down; upside down it stands open. */
export const EnvelopeFlap = ({ isInside = false }: { isInside?: boolean }) => (
  <Picture viewBox={`0 0 280 ${FLAP_HEIGHT}`} width={ENVELOPE.width} height={FLAP_HEIGHT}>
    <Path
      d="M14 2H266Q277 2 272 10L150 104Q140 112 130 104L8 10Q3 2 14 2Z"
      fill={isInside ? ink.greenSoft : ink.paper}
      {...line}
    />
  </Picture>
);

/**
 * The viewBox puts the origin at the centre, so the circle needs no position and the head only a
 * scale and a shift of 3 downwards.
 */
export const EnvelopeSeal = () => (
  <Picture viewBox="-30 -30 60 60" width={SEAL} height={SEAL}>
    <Path
      d="M0-27C9-29 15-22 21-18C28-13 27-5 28 1C29 9 22 14 18 20C13 27 5 26-1 28C-9 29-14 22-20 18C-27 13-26 5-28-1C-29-9-22-14-18-20C-13-27-6-26 0-27Z"
      fill={ink.green}
      {...line}
      strokeWidth={2.5}
    />
    <Circle r={19} fill={ink.greenMid} />
    <G transform="translate(0 3) scale(.33)">
      <BearHead mood="joy" />
    </G>
  </Picture>
);
