import { router } from 'expo-router';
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

export function Header() {
  const { t } = useTranslation();
  return (
    <MainAppBar>
      <MainAppBarTitle>
        <Wordmark width={129} height={28} label="브람벨트" />
      </MainAppBarTitle>
      <MainAppBarRight>
        <MainAppBarIconButton aria-label={t('설정')} onPress={() => router.push('/settings')}>
          <MainAppBarIcon as={SettingsIcon} />
        </MainAppBarIconButton>
      </MainAppBarRight>
      <MainAppBarDivider />
    </MainAppBar>
  );
}
