import { useTranslation } from 'react-i18next';

import { BottomNavigationBar, getBottomNavigationBarIcon } from '@/design/bottom-navigation-bar';

import { requestReviewOnTabPress } from '../review/request-review';
import { useCurrentUser } from '../session/current-user';
import { isUserType, UserType } from '../user-type/user-type';

import { ALL_TABS, Tab, TAB_CONFIGS, tabLooks } from './tab-configs';
import { useHasNewBenefit } from './use-has-new-benefit';
import { useShouldHideV480Features } from './use-should-hide-v480-features';

const HIDEABLE: readonly Tab[] = [Tab.VACATION, Tab.FOOD];

export function TabsLayout() {
  const { t } = useTranslation();
  const userType = useCurrentUser()?.userType;
  const tabs = TAB_CONFIGS[isUserType(userType) ? userType : UserType.병사];
  const hasNewBenefit = useHasNewBenefit(tabs);
  const isHiding = useShouldHideV480Features();
  const shown = tabs.filter((tab) => !(isHiding && HIDEABLE.includes(tab)));

  return (
    <BottomNavigationBar screenListeners={{ tabPress: () => void requestReviewOnTabPress() }}>
      {ALL_TABS.map((tab) => {
        const { title, activeIcon, inactiveIcon } = tabLooks[tab];
        return (
          <BottomNavigationBar.Screen
            key={tab}
            name={tab}
            options={{
              title: t(title),
              tabBarIcon: ({ focused }) =>
                getBottomNavigationBarIcon({
                  isFocused: focused,
                  activeIcon,
                  inactiveIcon,
                  isDot: tab === Tab.BENEFIT && hasNewBenefit,
                }),
              // A tab that isn't the user's keeps its screen, for links, and loses its button.
              ...(!shown.includes(tab) && { tabBarItemStyle: { display: 'none' } }),
            }}
          />
        );
      })}
    </BottomNavigationBar>
  );
}
