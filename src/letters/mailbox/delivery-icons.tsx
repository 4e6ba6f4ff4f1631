import type { ReactNode } from 'react';
import { Circle, G, Path, Rect } from 'react-native-svg';

import { ink } from '@/design/art/palette';
import { Picture } from '@/design/art/picture';

const Drawing = ({ children }: { children: ReactNode }) => (
  <Picture viewBox="0 0 24 24" width={24} height={24}>
    <G stroke={ink.line} strokeWidth={1.6} strokeLinecap="round" strokeLinejoin="round">
      {children}
    </G>
  </Picture>
);

export const DocumentColorIcon = () => (
  <Drawing>
    <Path d="M5 4.5Q5 2.5 7 2.5H14L19 7.5V19.5Q19 21.5 17 21.5H7Q5 21.5 5 19.5Z" fill={ink.paper} />
    <Path d="M14 2.5V7.5H19Z" fill={ink.yellow} />
    <Path d="M8.5 12H15.5M8.5 16H13" stroke={ink.green} />
  </Drawing>
);

export const TruckColorIcon = () => (
  <Drawing>
    <Rect x={1.5} y={5} width={13} height={12} rx={1.5} fill={ink.green} />
    <Path d="M14.5 9H18.5L22.5 13V17H14.5Z" fill={ink.yellow} />
    <Circle cx={6.5} cy={17.5} r={2.4} fill={ink.paper} />
    <Circle cx={17.5} cy={17.5} r={2.4} fill={ink.paper} />
  </Drawing>
);

export const CalendarCheckColorIcon = () => (
  <Drawing>
    <Rect x={3} y={4.5} width={18} height={17} rx={2.5} fill={ink.paper} />
    <Path d="M3 9.5V7Q3 4.5 5.5 4.5H18.5Q21 4.5 21 7V9.5Z" fill={ink.red} />
    <Path d="M8 2.5V6M16 2.5V6" />
    <Path d="M8.5 15L11 17.5L15.5 12.8" stroke={ink.green} strokeWidth={2.2} fill="none" />
  </Drawing>
);
