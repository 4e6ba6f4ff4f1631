import { useTranslation } from 'react-i18next';

import { CardFrame } from '@/design/card-frame';
import { DashboardSection } from '@/design/section-header';

import type { LowerSlot } from './lower-cards';

/** Stands for the week of leave while its code loads. It lies in the first picture, with the other cards below it. */
export function LowerCardPlaceholder({ slot }: { slot: LowerSlot }) {
  const { t } = useTranslation();
  if (slot !== 'VACATION') return null;
  return (
    <DashboardSection title={t('휴가')}>
      <CardFrame className="mx-4 h-[116px]" />
    </DashboardSection>
  );
}
