/*
 * Shows the input, date, tab, list and header components of the design system working with sample
 * data. InputsSection stacks the demos, and each demo keeps its own state through useState or
 * useForm, passes it down as controlled props and takes changes back through callbacks. No state
 * is shared between demos, so one can be changed or removed without touching the others. What they
 * do share is constant data: the tab sets read ROUTES, and PAGES feeds both the snapping list and
 * the plain paged scroll view.
 */
import { BottomSheetView } from '@gorhom/bottom-sheet';
import { zodResolver } from '@hookform/resolvers/zod';
import HeartIcon from 'lucide-react-native/icons/heart';
import ClearIcon from 'lucide-react-native/icons/circle-x';
import SearchIcon from 'lucide-react-native/icons/search';
import { type ComponentProps, useRef, useState } from 'react';
import { useForm, useWatch } from 'react-hook-form';
import { type FlatList, View } from 'react-native';
import { z } from 'zod';

import { SolidButton, SolidButtonText } from '../button/solid-button';
import { formatRelativeTime, formatyyyyMMddInKorean } from '../date/formats';
import { DateTimePickerModal } from '../date/date-time-picker-modal';
import { FadeInImage } from '../fade-in-image';
import { Form, FormField, FormItem, FormLabel, FormMessage, HelpMessage } from '../form/form';
import {
  TextField,
  TextFieldIcon,
  TextFieldIconButton,
  TextFieldIconButtonGesture,
  TextFieldInput,
  TextFieldInputGesture,
  TextInput,
} from '../form/text-field';
import { Placeholder } from '../placeholder';
import { CustomFlatList } from '../scroll/custom-flat-list';
import { CustomRecyclerList } from '../scroll/custom-recycler-list';
import { CustomScrollView } from '../scroll/custom-scroll-view';
import {
  DashboardListItemContainer,
  MoreButton,
  SectionHeader,
  SectionHeaderLeft,
  SectionHeaderRight,
  SectionHeaderTitle,
} from '../section-header';
import { BottomSheet, useBottomSheetRef } from '../sheet/bottom-sheet';
import { Tab } from '../tab/tab';
import { TabBarLoading, type TabRoute } from '../tab/tab-bar';
import { Text } from '../text/text';
import { Group } from './group';

/**
 * Only nickname has a rule beyond being a string, so the empty unit passes. A one-letter nickname
 * fails with the message given here, and two letters pass. The upper limit of ten is not part of
 * the schema; it comes from maxLength on the input.
 */
const schema = z.object({
  nickname: z.string().min(2, '닉네임은 두 글자부터예요.'),
  unit: z.string(),
  memo: z.string(),
});

/**
 * Runs one form through three FormFields, each in a different look: required and boxed, optional
 * and underlined, and disabled with the error look. The last TextInput has no FormField around it,
 * so its text never enters the form.
 */
function Fields() {
  // With mode onChange the resolver checks the values at each change instead of waiting for a
  // submit, which this demo does not have. The keys in defaultValues must match the schema and the
  // name of each FormField; starting from strings also keeps the inputs controlled from the first
  // render.
  const form = useForm({
    resolver: zodResolver(schema),
    mode: 'onChange',
    defaultValues: { nickname: '', unit: '', memo: '고칠 수 없어요' },
  });
  // Subscribes this component to nickname alone, so the clear button can come and go while typing.
  // Clearing goes through field.onChange(''), so the form sees it as a change like any other: the
  // button disappears, and the empty value is checked against the two-letter minimum.
  const nickname = useWatch({ control: form.control, name: 'nickname' });
  return (
    <Form {...form}>
      <View className="gap-4 px-4">
        <FormField
          control={form.control}
          name="nickname"
          render={({ field }) => (
            <FormItem>
              <FormLabel variant="required">닉네임</FormLabel>
              <TextField>
                <TextFieldInput {...field} placeholder="두 글자부터" maxLength={10} />
                {nickname !== '' && (
                  <TextFieldIconButton aria-label="닉네임 지우기" onPress={() => field.onChange('')}>
                    <TextFieldIcon as={ClearIcon} className="text-semantic-icon-alternative" />
                  </TextFieldIconButton>
                )}
              </TextField>
              <FormMessage>다른 사람에게 보이는 이름이에요.</FormMessage>
            </FormItem>
          )}
        />
        <FormField
          control={form.control}
          name="unit"
          render={({ field }) => (
            <FormItem>
              <FormLabel variant="optional">부대</FormLabel>
              <TextField variant="underline">
                <TextFieldIcon as={SearchIcon} className="text-semantic-icon-assistive" />
                <TextFieldInputGesture {...field} aria-label="부대" placeholder="부대 이름" />
                <TextFieldIconButtonGesture aria-label="부대 지우기" onPress={() => field.onChange('')}>
                  <TextFieldIcon as={ClearIcon} className="text-semantic-icon-alternative" />
                </TextFieldIconButtonGesture>
              </TextField>
            </FormItem>
          )}
        />
        <FormField
          control={form.control}
          name="memo"
          render={({ field }) => (
            <FormItem>
              <FormLabel>꺼진 칸</FormLabel>
              <TextField isDisabled isError>
                <TextFieldInput {...field} aria-label="꺼진 칸" />
              </TextField>
              <HelpMessage variant="success">쓸 수 있는 이름이에요.</HelpMessage>
            </FormItem>
          )}
        />
        <TextInput aria-label="틀 없는 칸" placeholder="틀이 없는 칸" />
      </View>
    </Form>
  );
}

/**
 * Puts a text field inside a bottom sheet and repeats its text on the page behind, where the
 * result can be read once the sheet is gone. The sheet is opened through its ref; there is no open
 * flag in state.
 */
function FieldInSheet() {
  const sheetRef = useBottomSheetRef();
  const form = useForm({ defaultValues: { caption: '' } });
  // Holds the typed text. The render function below ignores the field it could receive, so the
  // form's own caption stays '' and the form serves only as the context for FormField and the
  // label. Code that needs the text must read this state, not the form values.
  const [caption, setCaption] = useState('');
  return (
    <View className="items-start px-4">
      <Text>{`사진 설명: ${caption}`}</Text>
      <SolidButton onPress={() => sheetRef.current?.present()}>
        <SolidButtonText>시트 안의 칸</SolidButtonText>
      </SolidButton>
      <BottomSheet ref={sheetRef}>
        <BottomSheetView>
          <Form {...form}>
            <FormField
              control={form.control}
              name="caption"
              render={() => (
                <FormItem className="p-4">
                  <FormLabel>사진 설명</FormLabel>
                  <TextField isBottomSheet>
                    <TextFieldInput value={caption} onChange={setCaption} placeholder="사진 설명" />
                  </TextField>
                </FormItem>
              )}
            />
          </Form>
        </BottomSheetView>
      </BottomSheet>
    </View>
  );
}

/**
 * Each entry covers one look: plain, with a coloured icon, disabled, and with a long title. Keys
 * must stay unique, since they identify the routes. The plain entry must stay first, because the
 * single-tab demo takes slice(0, 1) and every tab set starts at index 0.
 */
const ROUTES: TabRoute[] = [
  { key: 'meal', title: '식단' },
  {
    key: 'partner',
    title: '제휴 할인',
    leftIcon: HeartIcon,
    leftIconClassName: 'text-semantic-icon-primary',
  },
  { key: 'closed', title: '준비 중', isDisabled: true },
  { key: 'long', title: '아주 긴 이름의 탭' },
];

/**
 * Draws one tab set in the look given by the remaining props. The name goes into the scene text,
 * so the sets can be told apart although they share the same routes.
 */
function Tabs({ name, routes = ROUTES, ...props }: { name: string; routes?: TabRoute[] } & TabLook) {
  // The tab set is controlled: onIndexChange has to store the new index here, or navigationState
  // would keep pointing at the old route. Each Tabs has its own index, so switching one leaves the
  // others alone. Index 0 needs at least one route.
  const [index, setIndex] = useState(0);
  return (
    <Tab
      {...props}
      navigationState={{ index, routes }}
      onIndexChange={setIndex}
      style={{ height: 100 }}
      renderScene={({ route }) => (
        <View className="flex-1 items-center justify-center bg-semantic-background-neutral">
          <Text>{`${name}: ${route.title} 화면`}</Text>
        </View>
      )}
    />
  );
}

/**
 * Taken from the props of Tab itself, so a change of type there reaches the demos without a second
 * edit.
 */
type TabLook = Pick<
  ComponentProps<typeof Tab>,
  'size' | 'indicatorSize' | 'containerPadding' | 'isScrollEnabled'
>;

/**
 * The titles double as list keys, so they must be distinct.
 */
const PAGES = ['첫째', '둘째', '셋째', '넷째'];
/**
 * Has to equal the w-[300px] of the rendered page, because the snapping, the item layout and the
 * page number are all worked out from it. With the 45px padding on both sides, 45 + 300 + 45 =
 * 390, so a page sits in the middle of a view 390 wide.
 */
const PAGE_WIDTH = 300;

/**
 * Scrolls sideways one page at a time and names the page it rests on. When the momentum ends, the
 * offset is divided by the page width and rounded, so 598.5 / 300 gives 2, the third title. The
 * button only scrolls, to offset 3 * 300 = 900; the label changes through the scroll event alone.
 */
function Pager() {
  const listRef = useRef<FlatList<string>>(null);
  // Must match initialScrollIndex, since no scroll event has yet corrected it when the label is
  // first drawn.
  const [page, setPage] = useState(1);
  return (
    <View className="gap-2">
      <CustomFlatList
        ref={listRef}
        testID="pager"
        horizontal
        pagingEnabled
        snapToInterval={PAGE_WIDTH}
        decelerationRate="fast"
        initialScrollIndex={1}
        getItemLayout={(_, index) => ({ index, length: PAGE_WIDTH, offset: PAGE_WIDTH * index })}
        contentContainerClassName="px-[45px]"
        data={PAGES}
        keyExtractor={(title) => title}
        onMomentumScrollEnd={(event) => setPage(Math.round(event.nativeEvent.contentOffset.x / PAGE_WIDTH))}
        renderItem={({ item }) => (
          <View className="h-20 w-[300px] px-1">
            <View className="flex-1 items-center justify-center rounded-xl bg-semantic-fill-primary-subtle">
              <Text>{`${item} 장`}</Text>
            </View>
          </View>
        )}
      />
      <View className="flex-row items-center justify-center gap-4">
        <Text>{`지금은 ${PAGES[page]} 장`}</Text>
        <SolidButton size="sm" onPress={() => listRef.current?.scrollToIndex({ index: 3 })}>
          <SolidButtonText>넷째 장으로</SolidButtonText>
        </SolidButton>
      </View>
    </View>
  );
}

function Dates() {
  // Months count from zero, so this is 7 March 2025, 13:30 in the device's time zone. The
  // initialiser function runs on the first render only.
  const [date, setDate] = useState(() => new Date(2025, 2, 7, 13, 30));
  const [isVisible, setIsVisible] = useState(false);
  return (
    <View className="items-start gap-2 px-4">
      <Text>{`${formatyyyyMMddInKorean(date)}, ${formatRelativeTime(date)}`}</Text>
      <SolidButton onPress={() => setIsVisible(true)}>
        <SolidButtonText>날짜 고르기</SolidButtonText>
      </SolidButton>
      <DateTimePickerModal
        isVisible={isVisible}
        mode="date"
        date={date}
        onConfirm={(picked) => {
          // Confirming stores the date and also has to close the picker, whose visibility is
          // controlled from here. Cancelling only closes it, so the earlier date stays.
          setDate(picked);
          setIsVisible(false);
        }}
        onCancel={() => setIsVisible(false)}
      />
    </View>
  );
}

/**
 * Built once at module level, so the list gets the same array on each render. The numbers run from
 * 1 to 500.
 */
const ROWS = Array.from({ length: 500 }, (_, index) => `${index + 1}번째 줄`);

/**
 * Carries the picture inside the address, so it needs no network. The encoding matters: a bare #
 * in the fill colour would start a URL fragment and cut the drawing short.
 */
const PICTURE =
  'data:image/svg+xml,' +
  encodeURIComponent(
    '<svg xmlns="http://www.w3.org/2000/svg" width="80" height="80"><circle cx="40" cy="40" r="40" fill="#3fb382"/></svg>',
  );

/**
 * The plain scroll view starts at x = 390, exactly one page of w-[390px], so it opens on the
 * second page; change both numbers together. The long list sits in a box of fixed height, which
 * gives it something to scroll within.
 */
export function InputsSection() {
  // Shown in the title of the more button, so a press that arrives can be seen.
  const [presses, setPresses] = useState(0);
  return (
    <>
      <Group title="입력 칸">
        <Fields />
        <FieldInSheet />
      </Group>
      <Group title="날짜">
        <Dates />
      </Group>
      <Group title="탭">
        <Tabs name="보통" />
        <Tabs name="작은" size="sm" indicatorSize="sm" containerPadding={8} isScrollEnabled />
        <Tabs name="하나" indicatorSize="md" routes={ROUTES.slice(0, 1)} />
        <TabBarLoading />
      </Group>
      <Group title="넘기는 목록">
        <Pager />
        <CustomScrollView horizontal pagingEnabled contentOffset={{ x: 390, y: 0 }} testID="pages">
          {PAGES.map((title) => (
            <View key={title} className="h-12 w-[390px] items-center justify-center bg-semantic-fill-warning">
              <Text>{`${title} 쪽`}</Text>
            </View>
          ))}
        </CustomScrollView>
      </Group>
      <Group title="긴 목록">
        <View className="h-40">
          <CustomRecyclerList
            nestedScrollEnabled
            data={ROWS}
            contentContainerClassName="px-4"
            renderItem={({ item }) => <Text className="py-2">{item}</Text>}
          />
        </View>
      </Group>
      <DashboardListItemContainer>
        <SectionHeader>
          <SectionHeaderLeft>
            <SectionHeaderTitle>한 줄을 넘으면 잘리는 아주 긴 부분 제목</SectionHeaderTitle>
          </SectionHeaderLeft>
          <SectionHeaderRight>
            <MoreButton title={`더보기 ${presses}`} onPress={() => setPresses(presses + 1)} />
          </SectionHeaderRight>
        </SectionHeader>
        <View className="flex-row items-center gap-4 px-4">
          <FadeInImage source={PICTURE} alt="초록 동그라미" className="size-20" />
          <Placeholder.Square width={80} height={80} borderRadius={12} />
          <Placeholder.Text width={120} fontSize={16} lineHeight={24} />
        </View>
      </DashboardListItemContainer>
    </>
  );
}
