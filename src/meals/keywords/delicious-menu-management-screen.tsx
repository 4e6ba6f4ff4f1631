/*
 * Lets users add and delete the keywords that mark their favourite dishes. The list comes from one
 * query; the text field and the chips change it through the cache, so that a new or deleted
 * keyword appears without a refetch. Adding waits for the server, while deleting shows at once and
 * is undone on a refusal. The field and the list share a scroll ref, by which a successful
 * addition brings the top of the list into view. When the limit is reached, the field is locked
 * and a tap on it opens a sheet with the reason.
 */
import { zodResolver } from '@hookform/resolvers/zod';
import { useMutation } from '@apollo/client/react';
import { type RefObject, useRef } from 'react';
import { type SubmitHandler, useForm, useWatch } from 'react-hook-form';
import { Keyboard, Pressable, type ScrollView, View } from 'react-native';
import { z } from 'zod';

import { DotsBear } from '@/design/art/bear';
import { SolidButton, SolidButtonText } from '@/design/button/solid-button';
import { Chip, ChipIcon, ChipText } from '@/design/chip';
import { ClearIcon } from '@/design/form/clear-icon';
import { Form, FormField, FormItem, FormMessage } from '@/design/form/form';
import { TextField, TextFieldInput } from '@/design/form/text-field';
import { FullKeyboardAvoidingView } from '@/design/full-keyboard-avoiding-view';
import { SafeAreaViewFixed } from '@/design/safe-area-view-fixed';
import { CustomScrollView } from '@/design/scroll/custom-scroll-view';
import { useBottomSheetRef } from '@/design/sheet/bottom-sheet';
import { SlopPressable } from '@/design/slop-pressable';
import { Text } from '@/design/text/text';
import { LogEvent, logEvent } from '@/frame/analytics/log-event';
import { usePageView } from '@/frame/analytics/use-page-view';
import { graphql } from '@/frame/data/graphql';
import { useCustomQuery } from '@/frame/data/use-custom-query';
import { useCreateMutationErrorHandler } from '@/frame/errors/handlers';
import { NotThereYet } from '@/frame/errors/not-there-yet';
import { PushedAppBar } from '@/frame/routing/pushed-app-bar';

import { useKeywordData } from './keyword-limit';
import { KeywordLimitSheet } from './keyword-limit-sheet';
import { addKeyword, isPending, type Keyword, useDeleteKeyword } from './keyword-list';

const deliciousMenuManagementDataFragment = graphql(`
  fragment DeliciousMenuManagementDataFragment on UserMenuKeyword @_unmask {
    id
    keyword
  }
`);

const getDeliciousMenuManagementDataQuery = graphql(
  `
    query GetDeliciousMenuManagementData {
      getUserDeliciousMenuKeywordList {
        id
        ...DeliciousMenuManagementDataFragment
      }
    }
  `,
  [deliciousMenuManagementDataFragment],
);

/**
 * Asks for the id and the word, which is what the cache needs to show the new chip. Unlike the
 * long press on a dish, this sends no optimistic answer: the form shows its progress on the button
 * instead.
 */
const createKeywordMutation = graphql(
  `
    mutation CreateUserDeliciousMenuKeyword($deliciousMenuKeyword: String!) {
      createUserDeliciousMenuKeyword(deliciousMenuKeyword: $deliciousMenuKeyword) {
        id
        ...DeliciousMenuManagementDataFragment
      }
    }
  `,
  [deliciousMenuManagementDataFragment],
);

/**
 * Trimming comes before the length check, so three spaces become an empty string and fail. What
 * passes on is the trimmed word: " 제육 " arrives in add as "제육".
 */
const deliciousMenuKeywordFormSchema = z.object({
  keyword: z.string().trim().min(1, '키워드를 입력해주세요.'),
});
type KeywordForm = z.output<typeof deliciousMenuKeywordFormSchema>;

/** Where users keep the words that mark their favourite dishes. */
export function DeliciousMenuManagementScreen() {
  usePageView(LogEvent.pv.deliciousMenuManagement);
  // Data is looked at before loading, so a list that is already there stays on the screen during a
  // refetch. Only without data does the waiting or retry view appear.
  const { data, loading, refetch } = useCustomQuery(getDeliciousMenuManagementDataQuery);
  return (
    <SafeAreaViewFixed className="bg-semantic-background-normal">
      <PushedAppBar title="맛있는 메뉴 관리" />
      {data ? (
        <DeliciousMenuManagement keywords={data.getUserDeliciousMenuKeywordList} />
      ) : (
        <View className="flex-1">
          <NotThereYet isLoading={loading} onRetry={() => refetch()} />
        </View>
      )}
    </SafeAreaViewFixed>
  );
}

/**
 * Both branches keep the text field above them mounted, so going from no keywords to the first one
 * loses neither its text nor its focus.
 */
function DeliciousMenuManagement({ keywords }: { keywords: readonly Keyword[] }) {
  // Created here because the field scrolls a list that is its sibling. It is null while there are
  // no keywords, as the scroll view isn't mounted then.
  const listRef = useRef<ScrollView>(null);
  return (
    <FullKeyboardAvoidingView>
      <DeliciousMenuKeywordTextField keywords={keywords} listRef={listRef} />
      <View className="border-b border-semantic-line-normal px-4 pb-2 pt-6">
        <Text role="heading" className="font-semibold text-title3">
          맛있는 메뉴 키워드
        </Text>
      </View>
      {keywords.length === 0 ? (
        <View className="flex-1 items-center justify-center gap-4">
          <DotsBear />
          <Text className="text-title3 text-semantic-text-alternative">아직 등록한 키워드가 없어요.</Text>
        </View>
      ) : (
        <CustomScrollView
          ref={listRef}
          className="flex-1"
          keyboardShouldPersistTaps="handled"
          contentContainerClassName="flex-row flex-wrap gap-2 p-4"
        >
          {keywords.map((keyword) => (
            <DeliciousMenuKeywordListItem key={keyword.id} data={keyword} />
          ))}
        </CustomScrollView>
      )}
      <View className="border-t border-semantic-line-normal px-4 py-3">
        <Text className="text-caption1 text-semantic-text-alternative">
          • 추가한 키워드를 포함한 메뉴가 식단표에서 강조됩니다.
        </Text>
      </View>
    </FullKeyboardAvoidingView>
  );
}

interface TextFieldProps {
  /**
   * The full list and not just its length: the field needs the words to find duplicates and the
   * count for the limit.
   */
  keywords: readonly Keyword[];
  listRef: RefObject<ScrollView | null>;
}

/**
 * Owns the form, the request and the limit sheet. What happens after a submit depends on the
 * keywords of the latest render.
 */
function DeliciousMenuKeywordTextField({ keywords, listRef }: TextFieldProps) {
  // With 97 keywords there are 3 left and the field is open; with 100 there are 0 and it is
  // locked.
  const { KEYWORD_LIMIT, addableKeywordCount, isKeywordAddable } = useKeywordData(keywords.length);
  const sheetRef = useBottomSheetRef();
  // The form validates on submit only, so no error appears while the user is still typing.
  const form = useForm<KeywordForm>({
    defaultValues: { keyword: '' },
    resolver: zodResolver(deliciousMenuKeywordFormSchema),
    mode: 'onSubmit',
    reValidateMode: 'onSubmit',
  });
  const { control, getValues, setValue, setError, handleSubmit } = form;
  // Parses the text on each change just to enable the button. This is kept apart from the form's
  // own validation, so an empty field disables the button without showing an error.
  const isValid = deliciousMenuKeywordFormSchema.safeParse(useWatch({ control })).success;
  const handleError = useCreateMutationErrorHandler();
  const [createKeyword, { loading }] = useMutation(createKeywordMutation, {
    update: (cache, { data }) => {
      // New keywords go to the front, which is where the list scrolls to after an addition. The
      // long press on a dish puts them last.
      if (data) addKeyword(cache, data.createUserDeliciousMenuKeyword, 'first');
    },
  });

  // Runs only with a word that has passed the schema. The duplicate check comes first, then the
  // limit, and only then is anything sent.
  const add: SubmitHandler<KeywordForm> = async ({ keyword }) => {
    void logEvent(LogEvent.cl.deliciousMenuAdd);
    // Compares the whole trimmed word exactly, so a keyword that merely contains another one is no
    // duplicate.
    if (keywords.some((saved) => saved.keyword === keyword)) {
      // The text stays in the field, so that the user can correct it.
      setError('keyword', { message: '중복된 키워드입니다.' });
      return;
    }
    // Covers a submit that arrives although the list is full. The text is thrown away and the
    // keyboard closed before the sheet opens, so that the two don't share the screen.
    if (!isKeywordAddable) {
      setValue('keyword', '');
      Keyboard.dismiss();
      sheetRef.current?.present();
      return;
    }
    // Only a success clears the field; after a failure the word stays and can be sent again. If
    // "우유" has been typed while "제육" was on its way, it is left alone.
    await createKeyword({ variables: { deliciousMenuKeyword: keyword } }).then(() => {
      // The next one may be half written by now.
      if (getValues('keyword').trim() === keyword) setValue('keyword', '');
      // The new chip is at the front, which is out of sight if the user has scrolled down.
      listRef.current?.scrollTo({ y: 0, animated: true });
    }, handleError);
  };
  // Serves the button and the keyboard's done key. The key isn't stopped by the button's loading
  // state, so the check is needed here: until the server answers, the word isn't in the list and
  // the duplicate check would let it through twice.
  const submit = () => {
    if (!loading) void handleSubmit(add)();
  };

  // At the limit a transparent button covers the whole form item, the add button included, so a
  // tap anywhere on it opens the sheet with the reason.
  return (
    <Form {...form}>
      <FormField
        control={control}
        name="keyword"
        render={({ field: { value, onChange, onBlur } }) => (
          <FormItem className="px-4 pt-4">
            <TextField variant="underline">
              <TextFieldInput
                aria-label="맛있는 메뉴 키워드"
                value={value}
                onChange={onChange}
                onBlur={onBlur}
                placeholder="맛있는 메뉴 키워드를 입력해주세요"
                editable={isKeywordAddable}
                selectTextOnFocus={isKeywordAddable}
                submitBehavior="submit"
                returnKeyType="done"
                onSubmitEditing={submit}
              />
              <SolidButton
                size="sm"
                variant="secondary"
                isDisabled={!isValid}
                isLoading={loading}
                onPress={submit}
              >
                <SolidButtonText>추가</SolidButtonText>
              </SolidButton>
            </TextField>
            <FormMessage>
              {isKeywordAddable
                ? `키워드 ${addableKeywordCount}개 더 추가 가능합니다.`
                : `키워드 ${KEYWORD_LIMIT}개를 모두 소진하였습니다.`}
            </FormMessage>
            {!isKeywordAddable && (
              // A field that can't be edited tells nobody that it was touched.
              <Pressable
                role="button"
                aria-label="키워드를 추가할 수 없는 이유"
                className="absolute inset-0"
                onPress={() => sheetRef.current?.present()}
              />
            )}
          </FormItem>
        )}
      />
      <KeywordLimitSheet
        ref={sheetRef}
        text={`맛있는 메뉴 키워드 ${KEYWORD_LIMIT}개를 모두 사용하셨어요.\n새로운 키워드를 추가하기 위해서는 기존 키워드를 삭제해주세요.`}
      >
        <SolidButton size="xl" onPress={() => sheetRef.current?.dismiss()}>
          <SolidButtonText>닫기</SolidButtonText>
        </SolidButton>
      </KeywordLimitSheet>
    </Form>
  );
}

function DeliciousMenuKeywordListItem({ data }: { data: Keyword }) {
  const deleteKeyword = useDeleteKeyword();
  // The chip vanishes at once through the optimistic answer and returns if the server refuses. No
  // callback is passed, so there is no toast on success.
  const remove = () => {
    void logEvent(LogEvent.cl.deliciousMenuDelete);
    deleteKeyword(data);
  };
  // The chip itself takes neither a role nor the focus, which leaves the delete button as its only
  // control. The button is off for a pending keyword, whose negative id the server couldn't find.
  return (
    <Chip
      variant="solid"
      size="lg"
      role="none"
      focusable={false}
      tabIndex={-1}
      className="max-w-full bg-semantic-accent-highlight-subtle"
    >
      <ChipText numberOfLines={1} className="shrink text-semantic-text-neutral">
        {data.keyword}
      </ChipText>
      <SlopPressable
        role="button"
        aria-label={`${data.keyword} 삭제`}
        hitSlop={8}
        disabled={isPending(data)}
        onPress={remove}
      >
        <ChipIcon as={ClearIcon} className="text-semantic-icon-alternative" />
      </SlopPressable>
    </Chip>
  );
}
