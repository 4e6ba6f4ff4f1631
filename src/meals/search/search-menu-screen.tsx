/*
 * Lets the user type the name of a dish and lists the matching dishes of the last meal, each with
 * the number of units that served it. The typed text lives in one form: the header writes it, and
 * the list below watches it and filters again on each change. The meal's menus come from
 * LastMealFetcher, which hands them to the results. A tap on a dish carries its unit codes to the
 * next screen, where the choice goes on.
 */
import ChevronLeftIcon from 'lucide-react-native/icons/chevron-left';
import SearchIcon from 'lucide-react-native/icons/search';
import { useRef } from 'react';
import { useForm, useFormContext, useWatch } from 'react-hook-form';
import { type TextInput, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';

import { SubAppBar, SubAppBarIcon, SubAppBarIconButton } from '@/design/app-bar/sub-app-bar';
import { ClearIcon } from '@/design/form/clear-icon';
import { Form, FormField, FormItem } from '@/design/form/form';
import { TextField, TextFieldIcon, TextFieldIconButton, TextFieldInput } from '@/design/form/text-field';
import { FullKeyboardAvoidingView } from '@/design/full-keyboard-avoiding-view';
import {
  List,
  ListBody,
  ListDivider,
  ListRightChevronIcon,
  ListRightText,
  ListTitle,
  ListTitleLoading,
} from '@/design/list/list';
import { Placeholder } from '@/design/placeholder';
import { SafeAreaViewFixed } from '@/design/safe-area-view-fixed';
import { CustomRecyclerList } from '@/design/scroll/custom-recycler-list';
import { Text } from '@/design/text/text';
import { LogEvent } from '@/frame/analytics/log-event';
import { usePageView } from '@/frame/analytics/use-page-view';
import { goBack } from '@/frame/routing/go-back';
import { useOnOpened } from '@/frame/routing/use-on-opened';
import { useOpenScreen } from '@/frame/routing/use-open-screen';

import { type FoodMenusByMeal, LastMealFetcher, useLastMealLabel } from '../finder/last-meal';

import { allProcessedMenuData, getAutoCompleteFood } from './search-index';

interface MenuSearch {
  searchKeyword: string;
}

/** Finds the user's unit by any dish of the meal that was just eaten. */
export function SearchMenuScreen() {
  usePageView(LogEvent.pv.searchFoodMenu);
  // The form is never submitted. It is the shared state between Header and SearchMenuList, which
  // both reach it through the Form context, so they must stay inside Form. The empty default
  // matters: the clear button and the search tip both compare the keyword with ''.
  const form = useForm<MenuSearch>({ defaultValues: { searchKeyword: '' } });
  return (
    <Form {...form}>
      <SafeAreaViewFixed edges={['top']} className="bg-semantic-background-normal">
        <FullKeyboardAvoidingView>
          <Header />
          <View className="flex-1">
            <SearchMenuList />
          </View>
        </FullKeyboardAvoidingView>
      </SafeAreaViewFixed>
    </Form>
  );
}

function Header() {
  const { control } = useFormContext<MenuSearch>();
  // The label goes into the placeholder, so the user sees which meal the search covers.
  const label = useLastMealLabel();
  const input = useRef<TextInput>(null);
  // Focus waits for the useOnOpened callback instead of being set at mount. The optional chaining
  // covers the case that the input isn't mounted at that moment.
  useOnOpened(() => input.current?.focus());

  return (
    <SubAppBar className="gap-3">
      <SubAppBarIconButton aria-label="뒤로 가기" hitSlop={12} onPress={goBack}>
        <SubAppBarIcon as={ChevronLeftIcon} />
      </SubAppBarIconButton>
      <FormField
        control={control}
        name="searchKeyword"
        render={({ field: { value, onChange, onBlur } }) => (
          <FormItem className="flex-1">
            <TextField className="h-10 rounded-lg border-0 bg-semantic-fill-interactive-quaternary px-3">
              <TextFieldIconButton aria-label="메뉴 입력" focusable={false} tabIndex={-1}>
                <TextFieldIcon as={SearchIcon} className="text-semantic-icon-alternative" />
              </TextFieldIconButton>
              <TextFieldInput
                ref={input}
                aria-label="메뉴"
                value={value}
                onChange={onChange}
                onBlur={onBlur}
                placeholder={`${label} 메뉴를 검색해주세요`}
                returnKeyType="search"
              />
              {value !== '' && (
                <TextFieldIconButton aria-label="지우기" onPress={() => onChange('')}>
                  <TextFieldIcon as={ClearIcon} className="text-semantic-icon-assistive" />
                </TextFieldIconButton>
              )}
            </TextField>
          </FormItem>
        )}
      />
    </SubAppBar>
  );
}

/**
 * Watching the keyword here rather than in SearchMenuScreen keeps the renders that typing causes
 * away from the screen's outer layout.
 */
function SearchMenuList() {
  const { control } = useFormContext<MenuSearch>();
  const keyword = useWatch({ control, name: 'searchKeyword' });
  // While the keyword is empty, the tip is passed as the cover; from the first character on, cover
  // is false. The render function closes over the current keyword, so the fetched menus are
  // filtered by what is typed now.
  return (
    <LastMealFetcher cover={keyword === '' && <SearchTip />} placeholder={<SearchMenuListLoading />}>
      {(menus) => <SearchResults keyword={keyword} menus={menus} />}
    </LastMealFetcher>
  );
}

/**
 * The advice follows from how results are used: a dish that many units serve leaves a long list of
 * candidates, while a rare one leaves few. The line break inside the string is part of the text,
 * hence the braces.
 */
function SearchTip() {
  return (
    <View className="gap-1 px-4 py-5">
      <Text className="font-semibold text-semantic-text-primary">검색 Tip</Text>
      <Text className="text-body2 text-semantic-text-alternative">
        {'배추김치, 깍두기, 밥, 맛김, 우유 등\n여러 식단에 중복되는 메뉴명 검색은 지양해주세요!'}
      </Text>
    </View>
  );
}

function SearchResults({ keyword, menus }: { keyword: string; menus: FoodMenusByMeal }) {
  const openScreen = useOpenScreen();
  const { bottom } = useSafeAreaInsets();
  // Both steps run again in each render. The first turns menus per unit into units per dish: if
  // units A and B both served 밥, it becomes one candidate with the codes [A, B]. The second keeps
  // the matches and puts those with the fewest units first.
  const candidates = allProcessedMenuData(menus);
  const results = getAutoCompleteFood(keyword, candidates);
  // The count in the heading is the number of dishes, while the count in a row is the number of
  // units behind that dish. Rows are keyed by position, so a key doesn't stay with a dish when the
  // results change. Taps are handled while the keyboard is up, so a first tap opens the row
  // instead of just closing the keyboard.
  return (
    <>
      <Text className="px-4 py-3 text-body2 text-semantic-text-alternative">
        검색 결과 {results.length}개
      </Text>
      <CustomRecyclerList
        data={results}
        keyExtractor={(_, index) => String(index)}
        keyboardShouldPersistTaps="handled"
        contentContainerStyle={{ paddingBottom: bottom }}
        renderItem={({ item: { food, foodUnitCodes } }) => (
          <List
            onPress={() =>
              openScreen({ pathname: '/food/choose-menu/[...code]', params: { code: foodUnitCodes } })
            }
          >
            <TopDivider />
            <ListBody>
              <ListTitle>{food}</ListTitle>
            </ListBody>
            <ListRightText>후보 {foodUnitCodes.length}개</ListRightText>
            <ListRightChevronIcon />
          </List>
        )}
      />
    </>
  );
}

/**
 * Anchors the line to the top of a row instead of the bottom, so that the first row is set off
 * from the text above it. Result rows and loading rows share it.
 */
const TopDivider = () => <ListDivider className="bottom-auto top-0" />;

/**
 * Mirrors the layout of SearchResults, a line for the count and then five rows with a title and a
 * text at the right, so that little moves when the results arrive.
 */
function SearchMenuListLoading() {
  return (
    <>
      <View className="px-4 py-3">
        <Placeholder.Text width={84} fontSize={14} lineHeight={20} />
      </View>
      {Array.from({ length: 5 }, (_, row) => (
        <List key={row}>
          <TopDivider />
          <ListBody>
            <ListTitleLoading />
          </ListBody>
          <Placeholder.Text width={56} fontSize={16} lineHeight={24} />
        </List>
      ))}
    </>
  );
}
