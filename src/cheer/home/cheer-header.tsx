import { useTranslation } from 'react-i18next';

import {
  MainAppBar,
  MainAppBarDivider,
  MainAppBarRight,
  MainAppBarTitle,
  MainAppBarTitleText,
} from '@/design/app-bar/main-app-bar';
import { OutlineButton, OutlineButtonText } from '@/design/button/outline-button';
import { LogEvent, logEvent } from '@/frame/analytics/log-event';
import { useOpenScreen } from '@/frame/routing/use-open-screen';

import { useRequestCelebrity } from './use-request-celebrity';

export function CheerHeader() {
  const { t } = useTranslation();
  const openScreen = useOpenScreen();
  const { requestCelebrity, sheets } = useRequestCelebrity();
  const openMyCheer = () => {
    void logEvent(LogEvent.cl.cheerMy);
    openScreen('/cheer/my-cheer');
  };
  return (
    <MainAppBar>
      <MainAppBarTitle>
        <MainAppBarTitleText>{t('응원')}</MainAppBarTitleText>
      </MainAppBarTitle>
      <MainAppBarRight>
        <OutlineButton size="sm" variant="tertiary" onPress={requestCelebrity}>
          <OutlineButtonText>{t('셀럽 등록')}</OutlineButtonText>
        </OutlineButton>
        <OutlineButton size="sm" variant="tertiary" onPress={openMyCheer}>
          <OutlineButtonText>MY</OutlineButtonText>
        </OutlineButton>
      </MainAppBarRight>
      <MainAppBarDivider />
      {sheets}
    </MainAppBar>
  );
}
