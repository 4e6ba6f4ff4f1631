/*
 * Draws the meal tab's app bar with a button for the monthly menus and one for the settings. Two
 * thin wrappers decide what is enabled: one takes the unit from the context, the other does
 * without and looks at the current user instead.
 */
import SettingsIcon from 'lucide-react-native/icons/settings';

import {
  MainAppBar,
  MainAppBarDivider,
  MainAppBarIcon,
  MainAppBarIconButton,
  MainAppBarRight,
  MainAppBarTitle,
  MainAppBarTitleText,
} from '@/design/app-bar/main-app-bar';
import { OutlineButton, OutlineButtonText } from '@/design/button/outline-button';
import { useOpenScreen } from '@/frame/routing/use-open-screen';
import { useCurrentUser } from '@/frame/session/current-user';

import { useFoodUnitCodeContext } from './food-unit-code-context';

/**
 * Must stand inside the unit code context; where no unit is known yet, the fallback takes its
 * place.
 */
export function Header() {
  const { foodUnitCode } = useFoodUnitCodeContext();
  return <Bar foodUnitCode={foodUnitCode} />;
}

/** Stands there while no unit or no menu is known. */
export function FallbackHeader() {
  // A missing user and a user without a representative soldier both disable the settings.
  const hasSoldier = !!useCurrentUser()?.representativeSoldier;
  return <Bar isSettingDisabled={!hasSoldier} />;
}

interface BarProps {
  /**
   * Left out by the fallback, which is what disables the monthly view.
   */
  foodUnitCode?: string;
  isSettingDisabled?: boolean;
}

/**
 * The press checks the code again although the button is disabled without one, since the check is
 * what narrows the type to a string for the route.
 */
function Bar({ foodUnitCode, isSettingDisabled = false }: BarProps) {
  const openScreen = useOpenScreen();
  return (
    <MainAppBar>
      <MainAppBarTitle>
        <MainAppBarTitleText>식단표</MainAppBarTitleText>
      </MainAppBarTitle>
      <MainAppBarRight>
        <OutlineButton
          size="sm"
          variant="tertiary"
          isDisabled={foodUnitCode === undefined}
          onPress={() =>
            foodUnitCode !== undefined &&
            openScreen({ pathname: '/food/monthly-menu/[code]', params: { code: foodUnitCode } })
          }
        >
          <OutlineButtonText>월간 보기</OutlineButtonText>
        </OutlineButton>
        <MainAppBarIconButton
          aria-label="식단표 설정"
          isDisabled={isSettingDisabled}
          onPress={() => openScreen('/food/setting')}
        >
          <MainAppBarIcon as={SettingsIcon} />
        </MainAppBarIconButton>
      </MainAppBarRight>
      <MainAppBarDivider />
    </MainAppBar>
  );
}
