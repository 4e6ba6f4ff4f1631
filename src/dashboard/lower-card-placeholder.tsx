import { useTranslation } from 'react-i18next';
import { View } from 'react-native';

import { DashboardListItemContainer, SectionHeader, SectionHeaderTitle } from '@/design/section-header';

import type { LowerSlot } from './lower-cards';

/** Stands for the week of leave while its code loads. It lies in the first picture, with the other cards below it. */
export function LowerCardPlaceholder({ slot }: { slot: LowerSlot }) {
  const { t } = useTranslation();
  if (slot !== 'VACATION') return null;
  return (
    <DashboardListItemContainer>
      <SectionHeader>
        <SectionHeaderTitle>{t('휴가')}</SectionHeaderTitle>
      </SectionHeader>
      <View className="mx-4 h-[116px] rounded-[10px] border border-semantic-line-strong" />
    </DashboardListItemContainer>
  );
}
