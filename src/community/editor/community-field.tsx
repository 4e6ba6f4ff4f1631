/*
 * Lets the writer choose the board of a post from a bottom sheet and leads on to the category. The
 * sheet presents itself when the screen has opened, and again on a tap of the button. A choice is
 * written to the shared form, then this sheet is dismissed and the category sheet, whose ref the
 * parent hands to both fields, is presented.
 */
import { BottomSheetView } from '@gorhom/bottom-sheet';
import { Keyboard } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';

import { List, ListBody, ListDivider, ListRightCheckIcon, ListTitle } from '@/design/list/list';
import {
  BottomSheet,
  BottomSheetHeader,
  BottomSheetHeaderText,
  useBottomSheetRef,
} from '@/design/sheet/bottom-sheet';
import { useDismissThen } from '@/design/sheet/use-dismiss-then';
import { useOnOpened } from '@/frame/routing/use-on-opened';

import { type CommunityGroup, CommunityGroupLabelMap } from '../records/community-group';

import { usePostField, usePostForm } from './post-form';
import { SelectButton, SelectButtonText } from './select-button';

interface CommunityFieldProps {
  boards: readonly CommunityGroup[];
  /** Opens next. */
  categorySheetRef: ReturnType<typeof useBottomSheetRef>;
}

/** The board of a new post, asked for as soon as the editor stands open. */
export function CommunityField({ boards, categorySheetRef }: CommunityFieldProps) {
  const ref = useBottomSheetRef();
  const { bottom } = useSafeAreaInsets();
  // onDismiss must be given to the sheet below, since dismissThen relies on it to know when the
  // sheet has gone.
  const { dismissThen, onDismiss } = useDismissThen(ref);
  const { setValue } = usePostForm();
  const [community, setCommunity] = usePostField('community');
  useOnOpened(() => ref.current?.present());

  const choose = (id: CommunityGroup) => {
    // Choosing the same board again keeps category and tags, yet still leads on to the category
    // sheet.
    if (id !== community?.id) {
      setCommunity({ id, name: CommunityGroupLabelMap[id] });
      // Category and tags belong to the former board. Null makes the schema ask for a category
      // again before the post can be sent.
      setValue('subCategory', null, { shouldDirty: true });
      setValue('subTags', [], { shouldDirty: true });
    }
    // The category sheet waits until this one is dismissed, so the two do not stand open together.
    dismissThen(() => categorySheetRef.current?.present());
  };

  return (
    <>
      <SelectButton
        label="커뮤니티 선택"
        onPress={() => {
          Keyboard.dismiss();
          ref.current?.present();
        }}
      >
        <SelectButtonText placeholder="커뮤니티 선택">{community?.name}</SelectButtonText>
      </SelectButton>
      <BottomSheet ref={ref} onDismiss={onDismiss}>
        <BottomSheetView style={{ paddingBottom: bottom }}>
          <BottomSheetHeader>
            <BottomSheetHeaderText>커뮤니티 선택</BottomSheetHeaderText>
          </BottomSheetHeader>
          {boards.map((id) => (
            <List key={id} onPress={() => choose(id)}>
              <ListBody>
                <ListTitle>{CommunityGroupLabelMap[id]}</ListTitle>
              </ListBody>
              {community?.id === id && <ListRightCheckIcon />}
              <ListDivider />
            </List>
          ))}
        </BottomSheetView>
      </BottomSheet>
    </>
  );
}
