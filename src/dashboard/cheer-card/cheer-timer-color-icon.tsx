import { Circle, G, Path } from 'react-native-svg';

import { ink } from '@/design/art/palette';
import { Picture } from '@/design/art/picture';

/** A megaphone that calls out a heart. */
export const CheerTimerColorIcon = () => (
  <Picture viewBox="0 0 56 56" width={56} height={56}>
    <Circle cx={28} cy={28} r={26} fill={ink.greenPale} />
    <G stroke={ink.line} strokeWidth={2} strokeLinecap="round" strokeLinejoin="round">
      <Path d="M20 35L22.5 42Q23.5 44 26 43.5T27.5 40.5L26 35Z" fill={ink.yellowDeep} />
      <Path d="M13 27.5Q13 24 16.5 24H22L34 17.5V42L22 35.5H16.5Q13 35.5 13 32Z" fill={ink.green} />
      <Path d="M34 17.5Q38 29.5 34 42Q30 29.5 34 17.5Z" fill={ink.yellow} />
    </G>
    <Path
      d="M44 28.5C37 23 36.5 17 40 16Q43 15.5 44 18.5Q45 15.5 48 16C51.5 17 51 23 44 28.5Z"
      fill={ink.red}
    />
  </Picture>
);
