/*
 * Draws the app bar of the home screen, with the wordmark as its title and a button that opens the
 * settings.
 */
import SettingsIcon from 'lucide-react-native/icons/settings';
import { useTranslation } from 'react-i18next';

import {
  MainAppBar,
  MainAppBarDivider,
  MainAppBarIcon,
  MainAppBarIconButton,
  MainAppBarRight,
  MainAppBarTitle,
} from '@/design/app-bar/main-app-bar';
import { Wordmark } from '@/design/art/wordmark';
import { useOpenScreen } from '@/frame/routing/use-open-screen';

export function Header() {
  // The Korean text is itself the key given to t, so rewording it also changes which translation
  // is looked up.
  const { t } = useTranslation();
  const openScreen = useOpenScreen();
  return (
    <MainAppBar>
      <MainAppBarTitle>
        <Wordmark width={129} height={28} label="브람벨트" />
      </MainAppBarTitle>
      <MainAppBarRight>
        <MainAppBarIconButton aria-label={t('설정')} onPress={() => openScreen('/settings')}>
          <MainAppBarIcon as={SettingsIcon} />
        </MainAppBarIconButton>
      </MainAppBarRight>
      <MainAppBarDivider />
    </MainAppBar>
  );
}
