import BanIcon from 'lucide-react-native/icons/ban';
import SirenIcon from 'lucide-react-native/icons/siren';
import { useTranslation } from 'react-i18next';

import { ItemAction, ItemBottomSheet } from '@/community/moderation/item-bottom-sheet';
import { useBottomSheetRef } from '@/design/sheet/bottom-sheet';
import { useDismissThen } from '@/design/sheet/use-dismiss-then';

import { BlockBottomSheet } from './block-bottom-sheet';
import { useMoreBottomSheetRefContext } from './more-bottom-sheet-ref';
import { ReportBottomSheet } from './report-bottom-sheet';

/** The menu of the messages, and what it leads to. They act on the message whose dots were pressed last. */
export function MoreBottomSheets() {
  const { t } = useTranslation();
  const { moreBottomSheetRef } = useMoreBottomSheetRefContext();
  const blockBottomSheetRef = useBottomSheetRef();
  const reportBottomSheetRef = useBottomSheetRef();
  const { dismissThen, onDismiss } = useDismissThen(moreBottomSheetRef);
  return (
    <>
      <ItemBottomSheet ref={moreBottomSheetRef} onDismiss={onDismiss}>
        <ItemAction
          icon={BanIcon}
          title={t('차단하기')}
          onPress={() => dismissThen(() => blockBottomSheetRef.current?.present())}
        />
        <ItemAction
          icon={SirenIcon}
          title={t('신고하기')}
          onPress={() => dismissThen(() => reportBottomSheetRef.current?.present())}
        />
      </ItemBottomSheet>
      <BlockBottomSheet ref={blockBottomSheetRef} />
      <ReportBottomSheet ref={reportBottomSheetRef} />
    </>
  );
}
