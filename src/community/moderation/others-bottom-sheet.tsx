/*
 * Offers blocking or unblocking, and reporting, for something another user wrote. Unblocking is
 * done right here, without a question, while blocking and reporting are handed to the caller after
 * the sheet has closed, so that a next sheet can open.
 */
import BanIcon from 'lucide-react-native/icons/ban';
import SirenIcon from 'lucide-react-native/icons/siren';
import UnblockIcon from 'lucide-react-native/icons/user-round-check';

import { useDismissThen } from '@/design/sheet/use-dismiss-then';

import { useBlockUser } from './block-user';
import { ItemAction, ItemBottomSheet, type SheetHandle } from './item-bottom-sheet';
import { useTellMissingUser } from './use-tell-missing-user';

interface OthersBottomSheetProps {
  ref: SheetHandle;
  isBlocked: boolean;
  userId: number | null | undefined;
  /** Called once the sheet has gone. */
  onBlockButtonPress: () => void;
  /** Called once the sheet has gone. */
  onReportButtonPress: () => void;
}

/** For what somebody else has written. */
export function OthersBottomSheet({
  ref,
  isBlocked,
  userId,
  onBlockButtonPress,
  onReportButtonPress,
}: OthersBottomSheetProps) {
  const { unblockUser } = useBlockUser();
  const tellMissingUser = useTellMissingUser();
  // The onDismiss of this hook must be given to the sheet: it is how the hook learns that the
  // sheet has gone and the waiting callback is due.
  const { dismissWith, dismissThen, onDismiss } = useDismissThen(ref);

  // Without a user it tells so and sends nothing.
  const unblock = () => {
    if (userId == null) return tellMissingUser();
    dismissWith(() => unblockUser(userId));
  };
  return (
    <ItemBottomSheet ref={ref} onDismiss={onDismiss}>
      {isBlocked ? (
        <ItemAction icon={UnblockIcon} title="차단 해제하기" onPress={unblock} />
      ) : (
        <ItemAction icon={BanIcon} title="차단하기" onPress={() => dismissThen(onBlockButtonPress)} />
      )}
      <ItemAction icon={SirenIcon} title="신고하기" onPress={() => dismissThen(onReportButtonPress)} />
    </ItemBottomSheet>
  );
}
