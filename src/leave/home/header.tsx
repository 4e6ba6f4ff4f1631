/*
 * Builds the app bar of the vacation home tab, with ways to the overview, the management screen
 * and the form for a new trip. Both exported headers draw the same bar and differ only in whether
 * its buttons are disabled, so the bar keeps its layout when one takes the place of the other.
 */
import PlusIcon from 'lucide-react-native/icons/plus';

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
import { LogEvent, logEvent } from '@/frame/analytics/log-event';
import { useOpenScreen } from '@/frame/routing/use-open-screen';

export function Header() {
  return <Bar isDisabled={false} />;
}

/** Stands there while the tab loads, or after it has failed. */
export function FallbackHeader() {
  return <Bar isDisabled />;
}

/**
 * One flag disables all three buttons; a new button needs it too, or it could be pressed while the
 * fallback stands.
 */
function Bar({ isDisabled }: { isDisabled: boolean }) {
  const openScreen = useOpenScreen();
  return (
    <MainAppBar>
      <MainAppBarTitle>
        <MainAppBarTitleText>휴가</MainAppBarTitleText>
      </MainAppBarTitle>
      <MainAppBarRight>
        <OutlineButton
          size="sm"
          variant="tertiary"
          isDisabled={isDisabled}
          onPress={() => openScreen('/vacation/all-view')}
        >
          <OutlineButtonText>한눈에 보기</OutlineButtonText>
        </OutlineButton>
        <OutlineButton
          size="sm"
          variant="tertiary"
          isDisabled={isDisabled}
          onPress={() => {
            // The result of logging is dropped with void, so opening the screen does not wait for
            // it.
            void logEvent(LogEvent.cl.vacaMngInHeader);
            openScreen('/vacation/management');
          }}
        >
          <OutlineButtonText>휴가 관리</OutlineButtonText>
        </OutlineButton>
        <MainAppBarIconButton
          aria-label="휴가 일정 등록"
          isDisabled={isDisabled}
          onPress={() => {
            // Here the screen is opened first and the tap logged after; neither waits for the
            // other.
            openScreen('/vacation/schedule/create');
            void logEvent(LogEvent.cl.vacaSchedRegInHeader);
          }}
        >
          <MainAppBarIcon as={PlusIcon} className="size-7" />
        </MainAppBarIconButton>
      </MainAppBarRight>
      <MainAppBarDivider />
    </MainAppBar>
  );
}
