import {
  BenefitFillIcon,
  BenefitIcon,
  CalendarCheckFillIcon,
  CalendarCheckIcon,
  ChatFillIcon,
  ChatIcon,
  CheerFillIcon,
  CheerIcon,
  FoodFillIcon,
  FoodIcon,
  HomeFillIcon,
  HomeIcon,
  StoreFillIcon,
  StoreIcon,
} from '@/design/art/tab-icons';
import type { Glyph } from '@/design/icon';
import type { KoreanText } from '@/translations/korean-text';

import { UserType } from '../user-type/user-type';

/** The bottom tabs; each value is the name of the tab's route. */
export enum Tab {
  INDEX = 'index',
  VACATION = 'vacation',
  COMMUNITY = 'community',
  CHEER = 'cheer',
  FOOD = 'food',
  STORE = 'store',
  BENEFIT = 'benefit',
}

/** In the order in which the bar registers them. */
export const ALL_TABS: readonly Tab[] = Object.values(Tab);

export const tabLooks: Record<Tab, { title: KoreanText; activeIcon: Glyph; inactiveIcon: Glyph }> = {
  [Tab.INDEX]: { title: '홈', activeIcon: HomeFillIcon, inactiveIcon: HomeIcon },
  [Tab.VACATION]: { title: '휴가', activeIcon: CalendarCheckFillIcon, inactiveIcon: CalendarCheckIcon },
  [Tab.COMMUNITY]: { title: '커뮤니티', activeIcon: ChatFillIcon, inactiveIcon: ChatIcon },
  [Tab.CHEER]: { title: '응원하기', activeIcon: CheerFillIcon, inactiveIcon: CheerIcon },
  [Tab.FOOD]: { title: '식단표', activeIcon: FoodFillIcon, inactiveIcon: FoodIcon },
  [Tab.STORE]: { title: '스토어', activeIcon: StoreFillIcon, inactiveIcon: StoreIcon },
  [Tab.BENEFIT]: { title: '혜택', activeIcon: BenefitFillIcon, inactiveIcon: BenefitIcon },
};

const usualTabs: readonly Tab[] = [Tab.INDEX, Tab.VACATION, Tab.COMMUNITY, Tab.FOOD, Tab.BENEFIT];

export const TAB_CONFIGS: Record<UserType, readonly Tab[]> = {
  [UserType.병사]: usualTabs,
  [UserType.곰신]: usualTabs,
  [UserType.가족]: usualTabs,
  [UserType.팬]: [Tab.INDEX, Tab.VACATION, Tab.CHEER, Tab.FOOD, Tab.STORE],
  [UserType.부사관]: usualTabs,
  [UserType.장교]: usualTabs,
  [UserType.기타]: usualTabs,
};
