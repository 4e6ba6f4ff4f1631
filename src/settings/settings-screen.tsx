import type { PropsWithChildren } from 'react';
import { useTranslation } from 'react-i18next';
import { View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';

import { isInKorea } from '@/device/region';
import { SafeAreaViewFixed } from '@/design/safe-area-view-fixed';
import { CustomScrollView } from '@/design/scroll/custom-scroll-view';
import { Text } from '@/design/text/text';
import { UnifiedBannerAd } from '@/frame/ads/unified-banner-ad';
import { AdmobUnitIds, PrimaryUnitIds } from '@/frame/ads/unit-ids';
import { LogEvent } from '@/frame/analytics/log-event';
import { usePageView } from '@/frame/analytics/use-page-view';
import { LinkListItem } from '@/frame/routing/link-list-item';
import { PushedAppBar } from '@/frame/routing/pushed-app-bar';
import { useIsTestMode } from '@/frame/settings/settings-store';

import { DeliveryListItem, LetterListItem } from './feature-list-items';
import {
  CheerBramveltListItem,
  InquireListItem,
  NoticeListItem,
  PatchNoteListItem,
  PrivacyPolicyListItem,
  TermsOfUseListItem,
  VersionListItem,
} from './information-list-items';
import { NoticeCard } from './notice-card';
import { StaffListItems } from './staff/staff-list-items';

export function SettingsScreen() {
  usePageView(LogEvent.pv.setting);
  const { t } = useTranslation();
  const { bottom } = useSafeAreaInsets();
  const isTestMode = useIsTestMode();

  return (
    <SafeAreaViewFixed edges={['top']} className="bg-semantic-background-normal">
      <PushedAppBar title={isTestMode ? `${t('설정')} (TEST MODE)` : t('설정')} />
      <CustomScrollView contentContainerStyle={{ paddingBottom: bottom }}>
        <NoticeCard />
        <Section title={t('계정 설정')}>
          <LinkListItem title={t('내 계정')} href="/settings/my-account" />
          <LinkListItem title={t('언어')} href="/(authenticated)/settings/language" />
        </Section>
        <Section title={t('기능')} hasBorder={false}>
          {isInKorea && <DeliveryListItem />}
          <LetterListItem />
          <LinkListItem title={`⭐ ${t('스타 응원하기')}`} href="/cheer/home" />
        </Section>
        <View className="mx-2.5 my-2">
          <UnifiedBannerAd
            primaryUnitId={PrimaryUnitIds.banner.setting}
            admobUnitId={AdmobUnitIds.banner.setting}
          />
        </View>
        <Section title={t('기타')}>
          <NoticeListItem />
          <PatchNoteListItem />
          <InquireListItem />
          <CheerBramveltListItem />
          <TermsOfUseListItem />
          <PrivacyPolicyListItem />
          <LinkListItem title={t('라이센스')} href="/settings/license" />
          <VersionListItem />
          {isTestMode && <StaffListItems />}
        </Section>
      </CustomScrollView>
    </SafeAreaViewFixed>
  );
}

interface SectionProps {
  title: string;
  hasBorder?: boolean;
}

function Section({ title, hasBorder = true, children }: PropsWithChildren<SectionProps>) {
  return (
    <View>
      <View className="h-12 justify-end px-4 pb-2">
        <Text role="heading" className="font-semibold text-caption1">
          {title}
        </Text>
      </View>
      {children}
      {hasBorder && <View className="mx-2 h-2 border-b border-semantic-line-normal" />}
    </View>
  );
}
