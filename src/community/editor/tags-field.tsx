/*
 * Lets the writer choose tags in a full-height sheet and shows the chosen ones as chips in the
 * form row. The form's subTags value is the one place the choice is kept: a chip in the row and a
 * chip in the sheet both change it at once, so the button that ends the choice merely closes the
 * sheet. The chosen category decides which tag groups are fetched, and the sheet won't open
 * without one.
 */
import { BottomSheetScrollView } from '@gorhom/bottom-sheet';
import { Keyboard, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';

import { SUB_APP_BAR_HEIGHT } from '@/design/app-bar/sub-app-bar';
import { SolidButton, SolidButtonText } from '@/design/button/solid-button';
import { Chip, ChipIcon, ChipText } from '@/design/chip';
import { ClearIcon } from '@/design/form/clear-icon';
import { CustomScrollView } from '@/design/scroll/custom-scroll-view';
import {
  BottomSheet,
  BottomSheetFooter,
  BottomSheetHeader,
  BottomSheetHeaderText,
  useBottomSheetRef,
} from '@/design/sheet/bottom-sheet';
import { Text } from '@/design/text/text';
import { AlertDialog } from '@/design/toast/alert-dialog';
import { type FragmentOf, graphql, readFragment } from '@/frame/data/graphql';
import { useCustomQuery } from '@/frame/data/use-custom-query';
import { NotThereYet } from '@/frame/errors/not-there-yet';

import { usePostField } from './post-form';
import type { PostFormValues } from './post-form-schema';
import { SelectButton, SelectButtonText } from './select-button';

/**
 * The hint inside the sheet spells this number out in its text, so the two have to change
 * together.
 */
const MAX_TAGS = 10;
/**
 * Held outside the component so that each render hands the sheet the same array.
 */
const SNAP_POINTS = ['100%'];

/**
 * One entry of the form's subTags, so the field follows the form's own type.
 */
type Tag = PostFormValues['subTags'][number];

/**
 * The fields are masked to whoever runs the query; TagSelectField unmasks them with readFragment.
 */
const tagSelectFieldFragment = graphql(`
  fragment TagSelectFieldFragment on TagGroup {
    id
    name
    subTags {
      id
      name
    }
  }
`);

const getTagGroupListQuery = graphql(
  `
    query GetTagGroupList($subCategoryId: Int!) {
      getTagGroupList(subCategoryId: $subCategoryId) {
        id
        ...TagSelectFieldFragment
      }
    }
  `,
  [tagSelectFieldFragment],
);

/** The tags, out of those of the chosen category. */
export function TagsField() {
  const ref = useBottomSheetRef();
  const { top } = useSafeAreaInsets();
  const [category] = usePostField('subCategory');
  const [tags, setTags] = usePostField('subTags');

  // The category is checked first, since without one the query is skipped and the sheet would have
  // no tags to offer. The keyboard is put away before the sheet comes up.
  const open = () => {
    if (!category) return AlertDialog.warning({ title: '카테고리를 먼저 선택해주세요.' });
    Keyboard.dismiss();
    ref.current?.present();
  };
  // Compares ids, not objects: toggle gets a newly built tag from the sheet, which is never the
  // same object as the one in the form.
  const remove = ({ id }: Tag) => setTags(tags.filter((tag) => tag.id !== id));
  // Looks for the tag before it looks at the limit, so a chosen tag can still be taken out when
  // the list is full. With 10 chosen, pressing one of them leaves 9; pressing an eleventh leaves
  // the 10 and warns. New tags go to the end.
  const toggle = (tag: Tag) => {
    if (tags.some(({ id }) => id === tag.id)) remove(tag);
    else if (tags.length < MAX_TAGS) setTags([...tags, tag]);
    else AlertDialog.warning({ title: `태그는 ${MAX_TAGS}개까지만 선택할 수 있어요.` });
  };

  return (
    <>
      <SelectButton label="태그 선택" onPress={open}>
        {tags.length === 0 ? (
          <SelectButtonText placeholder="태그 선택" />
        ) : (
          <CustomScrollView
            horizontal
            keyboardShouldPersistTaps="handled"
            // No wider than its chips: a press beside them is one on the row.
            className="shrink grow-0"
            contentContainerClassName="gap-1.5"
          >
            {tags.map((tag) => (
              <Chip
                key={tag.id}
                variant="solid"
                aria-label={`${tag.name} 태그 빼기`}
                hitSlop={4}
                onPress={() => remove(tag)}
              >
                <ChipText>{tag.name}</ChipText>
                <ChipIcon as={ClearIcon} className="size-3.5 text-semantic-icon-assistive" />
              </Chip>
            ))}
          </CustomScrollView>
        )}
      </SelectButton>
      <BottomSheet
        ref={ref}
        snapPoints={SNAP_POINTS}
        enableDynamicSizing={false}
        topInset={top + SUB_APP_BAR_HEIGHT}
      >
        <BottomSheetHeader>
          <BottomSheetHeaderText>태그 선택</BottomSheetHeaderText>
        </BottomSheetHeader>
        <Text className="px-4 pb-3 text-label2 text-semantic-text-alternative">
          주제에 맞는 태그를 선택해주세요(최대 10개)
        </Text>
        <TagSelectFieldFetcher
          subCategoryId={category?.id}
          selectedTagIds={tags.map(({ id }) => id)}
          onPress={toggle}
          onDone={() => ref.current?.dismiss()}
        />
      </BottomSheet>
    </>
  );
}

interface TagSelectFieldProps {
  selectedTagIds: readonly number[];
  onPress: (tag: Tag) => void;
  onDone: () => void;
}

/**
 * A missing category becomes -1, which fills the required Int variable but is not sent, as skip
 * holds back any id below 0.
 */
function TagSelectFieldFetcher({
  subCategoryId = -1,
  onDone,
  ...props
}: TagSelectFieldProps & { subCategoryId: number | undefined }) {
  const { data, loading, refetch } = useCustomQuery(getTagGroupListQuery, {
    variables: { subCategoryId },
    skip: subCategoryId < 0,
  });
  // Three states come out of this. With data there is the list and a working button; while
  // loading, a disabled button keeps its place in the footer; after a failure the footer is gone
  // and only the retry is left.
  return (
    <>
      {data ? (
        <TagSelectField data={data.getTagGroupList} {...props} />
      ) : (
        <View className="flex-1">
          <NotThereYet isLoading={loading} onRetry={refetch} />
        </View>
      )}
      {(data || loading) && (
        <BottomSheetFooter isShadow>
          <SolidButton size="xl" isDisabled={!data} onPress={onDone}>
            <SolidButtonText>선택 완료하기</SolidButtonText>
          </SolidButton>
        </BottomSheetFooter>
      )}
    </>
  );
}

/**
 * Keeps no choice of its own: what is active follows from selectedTagIds, and a press only reports
 * the tag. It passes on just id and name, so that nothing else the query returned gets into the
 * form.
 */
function TagSelectField({
  data,
  selectedTagIds,
  onPress,
}: Omit<TagSelectFieldProps, 'onDone'> & { data: readonly FragmentOf<typeof tagSelectFieldFragment>[] }) {
  // The sheet library's own scroll view, which shares its gestures with the sheet, so that
  // scrolling the list and dragging the sheet don't fight each other.
  return (
    <BottomSheetScrollView contentContainerStyle={{ gap: 20, paddingHorizontal: 16, paddingVertical: 8 }}>
      {readFragment(tagSelectFieldFragment, data).map((group) => (
        <View key={group.id} className="gap-2">
          <Text role="heading" className="font-semibold text-label1">
            {group.name}
          </Text>
          <View className="flex-row flex-wrap gap-2">
            {group.subTags.map((tag) => (
              <Chip
                key={tag.id}
                size="lg"
                hitSlop={4}
                isActive={selectedTagIds.includes(tag.id)}
                onPress={() => onPress({ id: tag.id, name: tag.name })}
              >
                <ChipText>{tag.name}</ChipText>
              </Chip>
            ))}
          </View>
        </View>
      ))}
    </BottomSheetScrollView>
  );
}
