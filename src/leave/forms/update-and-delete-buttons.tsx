/*
 * Offers one button that updates a record and one that deletes it after a question in a bottom
 * sheet. The caller runs both operations and reports their progress through isUpdating and
 * isDeleting; only the sheet's ref is held here. A deletion goes from the text button to the
 * sheet, from there to onDelete, and the sheet closes once that promise settles.
 */
import { BottomSheetView } from '@gorhom/bottom-sheet';
import { Keyboard } from 'react-native';

import { SolidButton, SolidButtonText } from '@/design/button/solid-button';
import { TextButton, TextButtonText } from '@/design/button/text-button';
import {
  BottomSheet,
  BottomSheetBody,
  BottomSheetBodyText,
  BottomSheetFooter,
  BottomSheetHeader,
  BottomSheetHeaderText,
  useBottomSheetRef,
} from '@/design/sheet/bottom-sheet';

import { SubmitButton } from './form-body';

interface DeleteVacationBottomSheetProps {
  /**
   * Created by the parent, which opens the sheet and closes it after the deletion; the cancel
   * button uses it as well.
   */
  ref: ReturnType<typeof useBottomSheetRef>;
  question: string;
  consequence: string;
  isLoading: boolean;
  onPress: () => void;
}

function DeleteVacationBottomSheet({
  ref,
  question,
  consequence,
  isLoading,
  onPress,
}: DeleteVacationBottomSheetProps) {
  // Cancel is disabled during the deletion, since closing the sheet wouldn't stop the request.
  return (
    <BottomSheet ref={ref}>
      <BottomSheetView>
        <BottomSheetHeader>
          <BottomSheetHeaderText>{question}</BottomSheetHeaderText>
        </BottomSheetHeader>
        <BottomSheetBody variant="text">
          <BottomSheetBodyText>{consequence}</BottomSheetBodyText>
        </BottomSheetBody>
        <BottomSheetFooter orientation="horizontal">
          <SolidButton
            size="xl"
            variant="tertiary"
            className="flex-1"
            isDisabled={isLoading}
            onPress={() => ref.current?.dismiss()}
          >
            <SolidButtonText>취소</SolidButtonText>
          </SolidButton>
          <SolidButton size="xl" variant="danger" className="flex-1" isLoading={isLoading} onPress={onPress}>
            <SolidButtonText>삭제하기</SolidButtonText>
          </SolidButton>
        </BottomSheetFooter>
      </BottomSheetView>
    </BottomSheet>
  );
}

interface UpdateAndDeleteButtonsProps extends Pick<
  DeleteVacationBottomSheetProps,
  'question' | 'consequence'
> {
  /**
   * Blocks the update only, for example when a trip has no days; deleting stays possible.
   */
  isUpdateDisabled?: boolean;
  isUpdating: boolean;
  onUpdate: () => void;
  isDeleting: boolean;
  /** Settles when the deletion is over, however it went. */
  onDelete: () => Promise<void>;
}

/** Changes a record, or deletes it after a question. While one is under way, the other has to wait. */
export function UpdateAndDeleteButtons({
  isUpdateDisabled = false,
  isUpdating,
  onUpdate,
  isDeleting,
  onDelete,
  ...question
}: UpdateAndDeleteButtonsProps) {
  const sheetRef = useBottomSheetRef();
  // Puts the keyboard away first, so that it doesn't compete with the sheet for the bottom of the
  // screen.
  const ask = () => {
    Keyboard.dismiss();
    sheetRef.current?.present();
  };
  // Closes the sheet after success and failure alike. finally passes a rejection on and void only
  // ignores the promise, so onDelete has to handle its own errors. The ref may be empty by then,
  // as the caller can leave the screen first.
  const remove = () => void onDelete().finally(() => sheetRef.current?.dismiss());
  // question is the rest of the props, the two texts, which reach the sheet by spreading.
  return (
    <>
      <SubmitButton
        title="수정하기"
        isDisabled={isUpdateDisabled || isDeleting}
        isLoading={isUpdating}
        onPress={onUpdate}
      />
      <TextButton
        variant="danger"
        className="self-center"
        isDisabled={isUpdating}
        isLoading={isDeleting}
        onPress={ask}
      >
        <TextButtonText>삭제하기</TextButtonText>
      </TextButton>
      <DeleteVacationBottomSheet ref={sheetRef} isLoading={isDeleting} onPress={remove} {...question} />
    </>
  );
}
