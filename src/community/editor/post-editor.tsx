/*
 * Lays out the post editor and carries a post from the form to the caller's send function. The
 * outer component provides the form and the word dialogs' state, and the main part inside reads
 * them through hooks, so it has to stay below those providers. A press checks the form, then looks
 * for words to warn about, and then submits, either directly or after the writer continues from
 * the warning. A sent post resets the form before onSent may leave the screen; unsaved changes
 * otherwise bring up the question whether to leave.
 */
import CloseIcon from 'lucide-react-native/icons/x';
import { useState } from 'react';
import { FormProvider, useForm, useFormState } from 'react-hook-form';
import { View } from 'react-native';
import type { z } from 'zod';

import {
  SubAppBar,
  SubAppBarDivider,
  SubAppBarIcon,
  SubAppBarIconButton,
  SubAppBarLeft,
  SubAppBarRight,
  SubAppBarTitle,
  SubAppBarTitleText,
} from '@/design/app-bar/sub-app-bar';
import { ConfirmDialog } from '@/design/confirm-dialog';
import { FullKeyboardAvoidingView } from '@/design/full-keyboard-avoiding-view';
import { SafeAreaViewFixed } from '@/design/safe-area-view-fixed';
import { CustomScrollView } from '@/design/scroll/custom-scroll-view';
import { useBottomSheetRef } from '@/design/sheet/bottom-sheet';
import { SheetHost } from '@/design/sheet/sheet-host';
import { useSubmitForm } from '@/frame/forms/use-submit-form';
import { useLeaveGuard } from '@/frame/routing/use-leave-guard';
import { useLeaveScreen } from '@/frame/routing/use-leave-screen';

import { CommunityGuidelineBanner } from '../post-detail/community-guideline-banner';
import type { CommunityGroup } from '../records/community-group';
import { ProhibitedWordDialogForPost, REFUSED_POST } from '../warnings/prohibited-word-dialog';
import { ProhibitedWordDialogStateStoreProvider } from '../warnings/prohibited-word-store';
import { useHandleRefusedText } from '../warnings/use-handle-refused-text';
import { useWarnBeforeSending } from '../warnings/use-warn-before-sending';
import { WarningWordDialog } from '../warnings/warning-word-dialog';

import { CategoryField } from './category-field';
import { CommunityField } from './community-field';
import { ImagePickerButton } from './image-picker-button';
import { usePostForm } from './post-form';
import type { CheckedPost, PostFormValues } from './post-form-schema';
import { PostImageList } from './post-image-list';
import { SelectButton, SelectButtonText } from './select-button';
import { SubmitButton } from './submit-button';
import { TagsField } from './tags-field';
import { ContentFormField, TitleFormField } from './text-fields';

/**
 * Schema may check more than CheckedPost, such as the board of a new post, and send then receives
 * that wider type.
 */
interface PostEditorProps<Schema extends z.ZodType<CheckedPost>> {
  /** Read once. */
  defaultValues: PostFormValues;
  schema: Schema;
  /** Where a new post can go. One that is there already stays where it is. */
  boards?: readonly CommunityGroup[];
  /** Answers the post's id, or nothing when none came back. */
  send: (post: z.output<Schema>) => Promise<number | undefined>;
  /**
   * Called only after send gave an id and the form was reset, so it may leave the screen without
   * the question about lost changes.
   */
  onSent: (postId: number) => void;
  suspensionText: string;
  leaveTitle: string;
  leaveText: string;
}

/** The editor of a new post and of one that is there already. */
export function PostEditor<Schema extends z.ZodType<CheckedPost>>({
  defaultValues,
  ...props
}: PostEditorProps<Schema>) {
  // State keeps the values of the first render. A caller may build a new object each time, as the
  // edit screen does, without disturbing what is being written.
  const [startValues] = useState(defaultValues);
  return (
    <FormProvider {...useForm({ defaultValues: startValues })}>
      <WarningWordDialog.StateStoreProvider>
        <ProhibitedWordDialogStateStoreProvider>
          {/* The sheets are drawn in their host, where they need the form. */}
          <SheetHost>
            <PostEditorMain {...props} />
          </SheetHost>
          <ProhibitedWordDialogForPost />
        </ProhibitedWordDialogStateStoreProvider>
      </WarningWordDialog.StateStoreProvider>
    </FormProvider>
  );
}

function PostEditorMain<Schema extends z.ZodType<CheckedPost>>({
  schema,
  boards,
  send,
  onSent,
  suspensionText,
  leaveTitle,
  leaveText,
}: Omit<PostEditorProps<Schema>, 'defaultValues'>) {
  const { getValues, reset } = usePostForm();
  // True once the form differs from its default values. It enables the submit button and arms the
  // leave guard, so an unchanged post cannot be sent.
  const { isDirty } = useFormState<PostFormValues>();
  // Made here because two fields need it: CategoryField draws the sheet, and CommunityField opens
  // it after a board is chosen.
  const categorySheetRef = useBottomSheetRef();
  const { close } = WarningWordDialog.useActions();
  const handleError = useHandleRefusedText(suspensionText, REFUSED_POST);

  const { check, submit, isSubmitting } = useSubmitForm({
    schema,
    getValues,
    // handleError is the second argument of then, so it gets the failures of send but not an error
    // thrown in the success branch. That one, such as the missing id, rejects the promise given to
    // useSubmitForm. The warning dialog is closed in each case, since it stays open with a loading
    // button while the post is sent.
    save: (post) =>
      send(post)
        .then((postId) => {
          // An undefined id counts as a failure: the form keeps its changes and the screen is not
          // left.
          if (postId === undefined) throw new Error('No post came back');
          // Nothing is left to lose, nor to be sent again.
          reset(getValues());
          // Must follow the reset. With the current values as the new defaults, isDirty turns
          // false and the guard has nothing to ask about.
          onSent(postId);
        }, handleError)
        .finally(close),
  });
  // submit is also handed to the warning dialog's continue button, which therefore sends without
  // looking for words again.
  const warnBeforeSending = useWarnBeforeSending(submit);
  const press = () => {
    // An incomplete post stops here, so nobody is warned about words in a post that could not be
    // sent anyway.
    if (!check()) return;
    const { title, contents, images, community: board } = getValues();
    // The captions are looked through too. Title "a", contents "b" and captions "c" and "" give
    // "abc", with nothing set between the parts.
    const text = [title, contents, ...images.map(({ caption }) => caption)].join('');
    warnBeforeSending({ text, communityGroupId: board?.id });
  };

  return (
    <SafeAreaViewFixed className="bg-semantic-background-normal">
      <SubAppBar>
        <SubAppBarLeft>
          <CloseButton />
        </SubAppBarLeft>
        <SubAppBarTitle>
          <SubAppBarTitleText>글쓰기</SubAppBarTitleText>
        </SubAppBarTitle>
        <SubAppBarRight>
          <SubmitButton.Root isDisabled={!isDirty} isLoading={isSubmitting} onPress={press} />
        </SubAppBarRight>
        <SubAppBarDivider />
      </SubAppBar>
      <FullKeyboardAvoidingView>
        {/* What is changed while the post is under way would be lost. */}
        <View className="flex-1" pointerEvents={isSubmitting ? 'none' : 'auto'}>
          {/* The rows above the text scroll away with it: the keyboard leaves little room. */}
          <CustomScrollView contentContainerClassName="grow" keyboardShouldPersistTaps="handled">
            {boards ? (
              <CommunityField boards={boards} categorySheetRef={categorySheetRef} />
            ) : (
              <SelectButton label="커뮤니티">
                <SelectButtonText placeholder={getValues('community')?.name ?? ''} />
              </SelectButton>
            )}
            <CategoryField sheetRef={categorySheetRef} />
            <TagsField />
            <View className="h-3 bg-semantic-line-normal" />
            <CommunityGuidelineBanner />
            <TitleFormField isDisabled={isSubmitting} />
            <ContentFormField isDisabled={isSubmitting} />
            <PostImageList isDisabled={isSubmitting} />
          </CustomScrollView>
          <ImagePickerButton />
        </View>
      </FullKeyboardAvoidingView>
      <WarningWordDialog.Container isContinueButtonLoading={isSubmitting} onContinue={submit} />
      <CancelConfirmDialog hasChanges={isDirty && !isSubmitting} title={leaveTitle} text={leaveText} />
    </SafeAreaViewFixed>
  );
}

/**
 * Asks nothing itself; the question about unsaved changes is left to CancelConfirmDialog.
 */
function CloseButton() {
  const leaveScreen = useLeaveScreen();
  return (
    <SubAppBarIconButton aria-label="닫기" hitSlop={12} onPress={leaveScreen}>
      <SubAppBarIcon as={CloseIcon} />
    </SubAppBarIconButton>
  );
}

interface CancelConfirmDialogProps {
  /**
   * False while the post is being sent, even though the form still differs from its defaults.
   */
  hasChanges: boolean;
  title: string;
  text: string;
}

/**
 * The button labels are easily mixed up: "닫기" closes the dialog and stays in the editor, while
 * "취소하기" gives up the writing and leaves.
 */
function CancelConfirmDialog({ hasChanges, title, text }: CancelConfirmDialogProps) {
  const { isAsking, stay, leave } = useLeaveGuard(hasChanges);
  return (
    <ConfirmDialog
      open={isAsking}
      title={title}
      body={text}
      cancel="닫기"
      onCancel={stay}
      action="취소하기"
      actionVariant="danger"
      onAction={leave}
    />
  );
}
