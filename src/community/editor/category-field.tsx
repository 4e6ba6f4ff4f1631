/*
 * Shows the chosen category on a button and lets the writer pick another from a bottom sheet. The
 * field reads board and category from the shared post form, the fetcher inside the sheet queries
 * the categories for that kind of board, and the list below it hands the tapped one back. The
 * sheet's ref belongs to the parent, so the board field can open the same sheet once a board is
 * chosen.
 */
import { BottomSheetView } from '@gorhom/bottom-sheet';
import { Keyboard, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';

import {
  List,
  ListBody,
  ListDivider,
  ListRightCheckIcon,
  ListTitle,
  ListTitleLoading,
} from '@/design/list/list';
import {
  BottomSheet,
  BottomSheetHeader,
  BottomSheetHeaderText,
  type useBottomSheetRef,
} from '@/design/sheet/bottom-sheet';
import { AlertDialog } from '@/design/toast/alert-dialog';
import { type FragmentOf, graphql, readFragment } from '@/frame/data/graphql';
import { useCustomQuery } from '@/frame/data/use-custom-query';
import { CommonError } from '@/frame/errors/common-error';

import { isLounge } from '../records/community-group';

import { usePostField, usePostForm } from './post-form';
import type { PostFormValues } from './post-form-schema';
import { SelectButton, SelectButtonText } from './select-button';

const categorySelectFieldFragment = graphql(`
  fragment CategorySelectFieldFragment on Category {
    id
    name
  }
`);

const getMainCategoryListQuery = graphql(
  `
    query GetMainCategoryList($isPublic: Boolean!) {
      getMainCategoryList(isPublic: $isPublic) {
        id
        subCategories {
          id
          isNotice
          ...CategorySelectFieldFragment
        }
      }
    }
  `,
  [categorySelectFieldFragment],
);

/** The category, out of those of the chosen board. */
export function CategoryField({ sheetRef }: { sheetRef: ReturnType<typeof useBottomSheetRef> }) {
  const { bottom } = useSafeAreaInsets();
  const { setValue } = usePostForm();
  const [community] = usePostField('community');
  const [category, setCategory] = usePostField('subCategory');

  const open = () => {
    // Without a board it is not known which categories to offer, so the sheet stays shut and the
    // writer is told to choose a board first.
    if (!community) return AlertDialog.warning({ title: '커뮤니티를 먼저 선택해주세요.' });
    Keyboard.dismiss();
    sheetRef.current?.present();
  };
  const choose = (chosen: NonNullable<PostFormValues['subCategory']>) => {
    // Tapping the category that is already chosen only closes the sheet. Another one also empties
    // the tags, as those picked so far went with the former category.
    if (chosen.id !== category?.id) {
      setCategory(chosen);
      // Goes through setValue because only the category has a setter here; shouldDirty makes the
      // emptied tags count as a change.
      setValue('subTags', [], { shouldDirty: true });
    }
    sheetRef.current?.dismiss();
  };

  return (
    <>
      <SelectButton label="카테고리 선택" onPress={open}>
        <SelectButtonText placeholder="카테고리 선택">{category?.name}</SelectButtonText>
      </SelectButton>
      <BottomSheet ref={sheetRef}>
        <BottomSheetView style={{ paddingBottom: bottom }}>
          <BottomSheetHeader>
            <BottomSheetHeaderText>카테고리 선택</BottomSheetHeaderText>
          </BottomSheetHeader>
          <CategorySelectFieldFetcher
            isPublic={community !== null && isLounge(community.id)}
            selectedCategoryId={category?.id}
            onPress={choose}
          />
        </BottomSheetView>
      </BottomSheet>
    </>
  );
}

interface CategorySelectFieldProps {
  selectedCategoryId: number | undefined;
  onPress: (category: NonNullable<PostFormValues['subCategory']>) => void;
}

function CategorySelectFieldFetcher({
  isPublic,
  ...props
}: CategorySelectFieldProps & { isPublic: boolean }) {
  // The categories hang on isPublic alone, which is true for the lounge and false for any other
  // board. Moving between the two changes the variables and so the list.
  const { data, loading, refetch } = useCustomQuery(getMainCategoryListQuery, { variables: { isPublic } });
  // Only the first main category is used. It is undefined while there is no data and also when the
  // list comes back empty.
  const mainCategory = data?.getMainCategoryList[0];
  if (mainCategory) {
    // Categories marked as notices are left out, so a writer cannot choose them.
    const categories = mainCategory.subCategories.filter(({ isNotice }) => !isNotice);
    return <CategorySelectField data={categories} {...props} />;
  }
  // Reached without a main category, so a failed query and an empty answer both end in the error
  // with its retry.
  if (!loading) {
    return (
      <View className="px-4 py-10">
        <CommonError onPress={() => refetch()} />
      </View>
    );
  }
  // Placeholder rows while loading: two for the lounge, four for other boards.
  return Array.from({ length: isPublic ? 2 : 4 }, (_, index) => (
    <List key={index}>
      <ListBody>
        <ListTitleLoading />
      </ListBody>
      <ListDivider />
    </List>
  ));
}

function CategorySelectField({
  data,
  selectedCategoryId,
  onPress,
}: CategorySelectFieldProps & { data: readonly FragmentOf<typeof categorySelectFieldFragment>[] }) {
  // Passes on a fresh object with id and name alone, which is the shape the form schema holds for
  // a category.
  return readFragment(categorySelectFieldFragment, data).map(({ id, name }) => (
    <List key={id} onPress={() => onPress({ id, name })}>
      <ListBody>
        <ListTitle>{name}</ListTitle>
      </ListBody>
      {id === selectedCategoryId && <ListRightCheckIcon />}
      <ListDivider />
    </List>
  ));
}
