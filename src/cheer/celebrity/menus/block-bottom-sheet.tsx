import { useTranslation } from 'react-i18next';

import { BlockBottomSheet as SharedBlockBottomSheet } from '@/community/moderation/block-writer-bottom-sheet';
import type { SheetHandle } from '@/community/moderation/item-bottom-sheet';

import { useSelectedUserId, useSelectedUserName } from './more-bottom-sheet-store';

export function BlockBottomSheet({ ref }: { ref: SheetHandle }) {
  const { t } = useTranslation();
  const name = useSelectedUserName();
  return (
    <SharedBlockBottomSheet
      ref={ref}
      t={t}
      title={t('{{name}}님을 차단할까요?', { name })}
      userId={useSelectedUserId()}
    />
  );
}
