/*
 * Draws the top bar of the community screen: the board switcher or a plain title, and icon buttons
 * that open other screens. The switcher keeps no state of its own. It reads the selected board
 * from the header store and writes a tapped one back, and the post tab reads the same store, so a
 * change here also changes the posts below.
 */
import BellIcon from 'lucide-react-native/icons/bell';
import SearchIcon from 'lucide-react-native/icons/search';
import UserIcon from 'lucide-react-native/icons/user-round';
import { useTranslation } from 'react-i18next';

import {
  MainAppBar,
  MainAppBarDivider,
  MainAppBarIcon,
  MainAppBarIconButton,
  MainAppBarRight,
  MainAppBarTitle,
  MainAppBarTitleText,
} from '@/design/app-bar/main-app-bar';
import { useOpenScreen } from '@/frame/routing/use-open-screen';

import { CommunityGroup, CommunityGroupLabelMap, useOwnCommunityGroup } from '../records/community-group';

import { HeaderTabBar } from './header-tab-bar';
import { useHeaderTabBarActions, useSelectedCommunityGroupId } from './header-tab-bar-store';

/**
 * The buttons show an icon without text, so the label goes to screen readers, and the href doubles
 * as the React key and must stay unique.
 */
const BUTTONS = [
  { label: '알림', icon: BellIcon, href: '/community/notification' },
  { label: '검색', icon: SearchIcon, href: '/community/search' },
  { label: '내 활동', icon: UserIcon, href: '/community/my-page' },
] as const;

export function Header() {
  const openScreen = useOpenScreen();
  return (
    <MainAppBar>
      <MainAppBarDivider />
      <MainAppBarTitle className="h-full justify-center">
        <Boards />
      </MainAppBarTitle>
      <MainAppBarRight>
        {BUTTONS.map(({ label, icon, href }) => (
          <MainAppBarIconButton key={href} aria-label={label} onPress={() => openScreen(href)}>
            <MainAppBarIcon as={icon} />
          </MainAppBarIconButton>
        ))}
      </MainAppBarRight>
    </MainAppBar>
  );
}

function Boards() {
  const { t } = useTranslation();
  const own = useOwnCommunityGroup();
  const selected = useSelectedCommunityGroupId();
  const { setSelectedCommunityGroupId } = useHeaderTabBarActions();
  // This group has no second board to switch to, so a fixed title stands in for the tabs.
  if (own === CommunityGroup.지인) return <MainAppBarTitleText>{t('커뮤니티')}</MainAppBarTitleText>;

  // The order gives the tab index: with 곰신 as the own group and 라운지 selected, the index is 1, and
  // tapping tab 0 stores 곰신.
  const groups = [own, CommunityGroup.라운지];
  return (
    <HeaderTabBar
      navigationState={{
        index: groups.indexOf(selected),
        routes: groups.map((group) => ({ key: String(group), title: CommunityGroupLabelMap[group] })),
      }}
      onIndexChange={(index) => setSelectedCommunityGroupId(groups[index] ?? CommunityGroup.라운지)}
    />
  );
}
