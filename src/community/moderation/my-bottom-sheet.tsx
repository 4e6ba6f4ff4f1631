/*
 * Offers editing and deleting as two rows of the shared item sheet. Each press goes straight to
 * the caller.
 */
import PenIcon from 'lucide-react-native/icons/square-pen';
import TrashIcon from 'lucide-react-native/icons/trash-2';

import { ItemAction, ItemBottomSheet, type SheetHandle } from './item-bottom-sheet';

interface MyBottomSheetProps {
  ref: SheetHandle;
  /**
   * The caller has to dismiss the sheet through the ref, here as well as for deleting.
   */
  onEditButtonPress: () => void;
  onDeleteButtonPress: () => void;
}

/** For what the user has written. It doesn't close by itself. */
export function MyBottomSheet({ ref, onEditButtonPress, onDeleteButtonPress }: MyBottomSheetProps) {
  return (
    <ItemBottomSheet ref={ref}>
      <ItemAction icon={PenIcon} title="수정하기" onPress={onEditButtonPress} />
      <ItemAction icon={TrashIcon} title="삭제하기" onPress={onDeleteButtonPress} />
    </ItemBottomSheet>
  );
}
