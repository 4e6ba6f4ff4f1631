/*
 * Draws the form for requesting a new celebrity, once the categories are loaded and at least one
 * is active. The screen records the visit and hands over to a fetcher, which shows either a
 * placeholder or the form. The form's parts take no data as props: categories, form values, dialog
 * state and field refs reach them through the nested providers, so a part has to stay inside the
 * providers it reads from.
 */
import { View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';

import { FormKeyboardToolbar } from '@/design/form-keyboard-toolbar';
import { SafeAreaViewFixed } from '@/design/safe-area-view-fixed';
import { FullKeyboardAwareScrollView } from '@/design/scroll/full-keyboard-aware-scroll-view';
import { SheetHost } from '@/design/sheet/sheet-host';
import { LogEvent } from '@/frame/analytics/log-event';
import { usePageView } from '@/frame/analytics/use-page-view';
import { type FragmentOf, graphql, readFragment } from '@/frame/data/graphql';
import { useCustomQuery } from '@/frame/data/use-custom-query';
import { NotThereYet } from '@/frame/errors/not-there-yet';
import { Language } from '@/frame/languages/languages';
import { useLanguage } from '@/frame/languages/use-language';
import { useCurrentUser } from '@/frame/session/current-user';

import { GuideBanner } from '../guide-banner';

import { CelebrityCategoryListContext } from './celebrity-category-list';
import { BirthDateListItem, EndDateListItem, StartDateListItem } from './date-list-items';
import { FallbackHeader, Header } from './header';
import { AddedKeywordList, KeywordListItem } from './keyword-list-items';
import {
  BirthNameListItem,
  EnglishNameListItem,
  FormFieldRefProvider,
  GroupNameListItem,
  NameListItem,
} from './name-list-items';
import { ProfileImageListItem } from './profile-image-list-item';
import { RequestCelebrityFormProvider } from './request-celebrity-form';
import {
  CelebrityTypeListItem,
  celebrityTypeSelectBottomSheetFragment,
  SoldierTypeListItem,
} from './select-list-items';
import { SubmitDialogsStoreProvider } from './submit-dialogs';
import {
  TemporaryRequestCelebrityDialog,
  useNotifyOnExitWithTemporaryRequestCelebrity,
} from './temporary-request-celebrity-dialog';

const requestCelebrityFormProviderFragment = graphql(`
  fragment RequestCelebrityFormProviderFragment on CelebrityCategory @_unmask {
    id
    name
    enName
  }
`);

/**
 * Adds the status, by which categories are sorted out below. Since both spread fragments are
 * unmasked, reading this one yields the names too.
 */
const requestCelebrityFragment = graphql(
  `
    fragment RequestCelebrityFragment on CelebrityCategory {
      id
      status
      ...RequestCelebrityFormProviderFragment
      ...CelebrityTypeSelectBottomSheetFragment
    }
  `,
  [requestCelebrityFormProviderFragment, celebrityTypeSelectBottomSheetFragment],
);

const getCelebrityCategoryListInRequestCelebrityQuery = graphql(
  `
    query GetCelebrityCategoryListInRequestCelebrity {
      getCelebrityCategoryList {
        id
        ...RequestCelebrityFragment
      }
    }
  `,
  [requestCelebrityFragment],
);

/**
 * Both hooks stand above the fetcher, so they also run while the categories are loading or have
 * failed to load.
 */
export function RequestCelebrityScreen() {
  usePageView(LogEvent.pv.requestCeleb, { userType: useCurrentUser()?.userType });
  useNotifyOnExitWithTemporaryRequestCelebrity();
  return (
    <SafeAreaViewFixed edges={['top']} className="bg-semantic-background-normal">
      <RequestCelebrityFetcher />
    </SafeAreaViewFixed>
  );
}

function RequestCelebrityFetcher() {
  const { data, loading, refetch } = useCustomQuery(getCelebrityCategoryListInRequestCelebrityQuery);
  const categories = data?.getCelebrityCategoryList;
  // Undefined as long as there is no list, and false for an empty list or one with inactive
  // categories only; in these cases the form is not drawn.
  const hasCategory = categories?.some(
    (data) => readFragment(requestCelebrityFragment, data).status === 'ACTIVE',
  );

  // Checked before `loading`, so a list that is already there keeps the form on screen, with what
  // was typed, during a refetch.
  if (categories && hasCategory) return <RequestCelebrity data={categories} />;
  // A retry is offered only if no list came. A list without an active category is a valid answer,
  // so it gets the placeholder without a retry.
  return (
    <>
      <FallbackHeader />
      <NotThereYet isLoading={loading} {...(!categories && { onRetry: () => refetch() })} />
    </>
  );
}

function RequestCelebrity({ data }: { data: readonly FragmentOf<typeof requestCelebrityFragment>[] }) {
  const { activeLanguage } = useLanguage();
  const { bottom } = useSafeAreaInsets();
  // Of the categories 1, 2 and an inactive 4, the form gets 1 and 2. The fetcher has made sure
  // that at least one remains.
  const celebrityCategoryList = readFragment(requestCelebrityFragment, data).filter(
    ({ status }) => status === 'ACTIVE',
  );
  // The category context stands outside the form's provider, so the form can read it as well. The
  // dialogs' store surrounds the header alone: sending and its dialogs belong there, and the list
  // items cannot reach that state. The offer to restore a draft needs the form, which it resets.
  return (
    <CelebrityCategoryListContext value={{ celebrityCategoryList }}>
      <RequestCelebrityFormProvider>
        {/* The sheets are drawn in their host, where they need the form. */}
        <SheetHost>
          <SubmitDialogsStoreProvider>
            <Header />
          </SubmitDialogsStoreProvider>
          <FullKeyboardAwareScrollView bottomOffset={112} contentContainerStyle={{ paddingBottom: bottom }}>
            <GuideBanner lines={GUIDE} />
            <FormFieldRefProvider>
              <ProfileImageListItem />
              <View className="gap-4">
                <CelebrityTypeListItem />
                <NameListItem />
                <EnglishNameListItem />
                <BirthNameListItem />
                <GroupNameListItem />
                <BirthDateListItem />
                <SoldierTypeListItem />
                <StartDateListItem />
                <EndDateListItem />
                <KeywordListItem />
                <AddedKeywordList />
              </View>
            </FormFieldRefProvider>
          </FullKeyboardAwareScrollView>
          <FormKeyboardToolbar doneText={activeLanguage === Language.KO ? '완료' : 'Done'} />
          <TemporaryRequestCelebrityDialog />
        </SheetHost>
      </RequestCelebrityFormProvider>
    </CelebrityCategoryListContext>
  );
}

/**
 * Stands below its use, which works because it is read when the form is drawn, after the module
 * has run.
 */
const GUIDE = [
  '셀럽 정보와 함께 요청해 주시면, 응원 목록에 추가해 드려요.',
  '정확한 정보를 입력한 분의 요청이 우선적으로 승인돼요.',
  '단, 이미 등록된 셀럽은 중복으로 등록할 수 없어요.',
] as const;
