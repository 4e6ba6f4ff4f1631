/*
 * Lays out live samples of buttons, app bars, list rows, badges, chips and smaller controls, one
 * group component for each family. Most samples come from mapping over variants, sizes or states,
 * so a row compares one thing at a time. Where a control has to answer a press, its group keeps a
 * little state of its own and shows the result on screen. ButtonsSection stacks the groups, which
 * share no state with each other.
 */
import BellIcon from 'lucide-react-native/icons/bell';
import HeartIcon from 'lucide-react-native/icons/heart';
import PlusIcon from 'lucide-react-native/icons/plus';
import XIcon from 'lucide-react-native/icons/x';
import { useState } from 'react';
import { Animated, ScrollView, useWindowDimensions, View } from 'react-native';

import {
  MainAppBar,
  MainAppBarDivider,
  MainAppBarIcon,
  MainAppBarIconButton,
  MainAppBarRight,
  MainAppBarTitle,
  MainAppBarTitleText,
} from '../app-bar/main-app-bar';
import {
  SubAppBar,
  SubAppBarDivider,
  SubAppBarIcon,
  SubAppBarIconButton,
  SubAppBarLeftBackButton,
  SubAppBarRight,
  SubAppBarTitle,
  SubAppBarTitleText,
} from '../app-bar/sub-app-bar';
import { DotsBear, XBear } from '../art/bear';
import { Badge, BadgeText, NewBadge, PushBadge, PushBadgeText } from '../badge';
import { BottomButtonsContainer } from '../bottom-buttons-container';
import { OutlineButton, OutlineButtonIcon, OutlineButtonText } from '../button/outline-button';
import { SolidButton, SolidButtonGesture, SolidButtonIcon, SolidButtonText } from '../button/solid-button';
import { TextButton, TextButtonText } from '../button/text-button';
import { Checkbox } from '../checkbox';
import { Chip, ChipIcon, ChipLoading, ChipText } from '../chip';
import { FullScreenCentered } from '../full-screen-centered';
import {
  List,
  ListBody,
  ListDescription,
  ListDescriptionLoading,
  ListDivider,
  ListLeftIcon,
  ListRightCheckIcon,
  ListRightChevronIcon,
  ListRightText,
  ListTitle,
  ListTitleLoading,
} from '../list/list';
import { SlidingDot } from '../sliding-dot';
import { Switch } from '../switch';
import { Text } from '../text/text';
import { Group, Row } from './group';

/**
 * The const assertion keeps the exact names; as plain strings they would not be accepted by the
 * size prop. The same holds for the inline arrays mapped further down.
 */
const SIZES = ['xl', 'lg', 'md', 'sm'] as const;
/**
 * Each entry is a name plus the props that force the state. The rows peel off the name for the key
 * and the label and spread what is left. The first entry leaves nothing to spread, so that button
 * follows real presses, while the second looks pressed without a finger. Names must be unique
 * because they serve as keys.
 */
const STATES = [
  { name: '보통' },
  { name: '눌림', isPressed: true },
  { name: '꺼짐', isDisabled: true },
  { name: '기다림', isLoading: true },
];

/**
 * Mixes a few working buttons with rows of fixed states. The rows give every button an aria-label
 * made of variant and state, such as 'primary 눌림', because the visible text alone repeats from row
 * to row.
 */
function Buttons() {
  // Raised by both the ordinary and the gesture button but shown only in the first. Two presses on
  // one and one on the other read as 3, which proves that both kinds of press arrive.
  const [count, setCount] = useState(0);
  const [isLoading, setIsLoading] = useState(false);
  // Plays a one-second load. While isLoading is true the button swallows presses, so a second tap
  // cannot start another timer that would end a later load too early.
  const load = () => {
    setIsLoading(true);
    setTimeout(() => setIsLoading(false), 1000);
  };

  // After the three working buttons come the state rows of each family, then a row per size with
  // icons and a loading sample. The text of a loading button is not visible but still names it for
  // a screen reader. At the end two xl buttons sit in the bottom container, where flex-1 on both
  // splits the width evenly whatever their labels.
  return (
    <Group title="버튼">
      <Row>
        <SolidButton onPress={() => setCount(count + 1)}>
          <SolidButtonText>누른 횟수 {count}</SolidButtonText>
        </SolidButton>
        <SolidButtonGesture variant="secondary" onPress={() => setCount(count + 1)}>
          <SolidButtonText>제스처 버튼</SolidButtonText>
        </SolidButtonGesture>
        <SolidButton variant="tertiary" isLoading={isLoading} onPress={load}>
          <SolidButtonText>불러오기</SolidButtonText>
        </SolidButton>
      </Row>
      {(['primary', 'secondary', 'tertiary', 'danger'] as const).map((variant) => (
        <Row key={variant}>
          {STATES.map(({ name, ...state }) => (
            <SolidButton key={name} variant={variant} aria-label={`${variant} ${name}`} {...state}>
              <SolidButtonIcon as={PlusIcon} />
              <SolidButtonText>{name}</SolidButtonText>
            </SolidButton>
          ))}
        </Row>
      ))}
      {(['primary', 'tertiary'] as const).map((variant) => (
        <Row key={variant}>
          {STATES.map(({ name, ...state }) => (
            <OutlineButton key={name} variant={variant} aria-label={`테두리 ${variant} ${name}`} {...state}>
              <OutlineButtonText>{name}</OutlineButtonText>
            </OutlineButton>
          ))}
        </Row>
      ))}
      {(['primary', 'tertiary', 'danger'] as const).map((variant) => (
        <Row key={variant}>
          {STATES.map(({ name, ...state }) => (
            <TextButton key={name} variant={variant} aria-label={`글자 ${variant} ${name}`} {...state}>
              <TextButtonText>{name}</TextButtonText>
            </TextButton>
          ))}
          <TextButton variant={variant} size="xs">
            <TextButtonText>xs</TextButtonText>
          </TextButton>
        </Row>
      ))}
      {SIZES.map((size) => (
        <Row key={size}>
          <SolidButton size={size}>
            <SolidButtonIcon as={HeartIcon} />
            <SolidButtonText>{size}</SolidButtonText>
          </SolidButton>
          <OutlineButton size={size}>
            <OutlineButtonIcon as={HeartIcon} />
            <OutlineButtonText>{size}</OutlineButtonText>
          </OutlineButton>
          <SolidButton size={size} isLoading>
            <SolidButtonText>{size} 기다림</SolidButtonText>
          </SolidButton>
        </Row>
      ))}
      <BottomButtonsContainer>
        <OutlineButton variant="tertiary" size="xl" className="flex-1">
          <OutlineButtonText>취소</OutlineButtonText>
        </OutlineButton>
        <SolidButton size="xl" className="flex-1">
          <SolidButtonText>확인</SolidButtonText>
        </SolidButton>
      </BottomButtonsContainer>
    </Group>
  );
}

function AppBars() {
  // Counts presses of the back button and appears in the title of the same bar, so a press can be
  // seen to arrive without leaving the page.
  const [backs, setBacks] = useState(0);
  // The bars cover different fillings: icon buttons with one disabled, a back button beside a
  // title, and a title too long for one line next to a button on the right. The icon buttons hold
  // no text, so their aria-label is the only name they have.
  return (
    <Group title="앱 바">
      <MainAppBar>
        <MainAppBarDivider />
        <MainAppBarTitle>
          <MainAppBarTitleText>브람벨트</MainAppBarTitleText>
        </MainAppBarTitle>
        <MainAppBarRight>
          <MainAppBarIconButton aria-label="알림">
            <MainAppBarIcon as={BellIcon} />
          </MainAppBarIconButton>
          <MainAppBarIconButton aria-label="추가" isDisabled>
            <MainAppBarIcon as={PlusIcon} />
          </MainAppBarIconButton>
        </MainAppBarRight>
      </MainAppBar>
      <SubAppBar>
        <SubAppBarDivider />
        <SubAppBarLeftBackButton onPress={() => setBacks(backs + 1)} />
        <SubAppBarTitle>
          <SubAppBarTitleText>뒤로 간 횟수 {backs}</SubAppBarTitleText>
        </SubAppBarTitle>
      </SubAppBar>
      <SubAppBar>
        <SubAppBarDivider />
        <SubAppBarTitle>
          <SubAppBarTitleText>한 줄에 다 들어가지 않을 만큼 아주아주 긴 화면 제목입니다</SubAppBarTitleText>
        </SubAppBarTitle>
        <SubAppBarRight>
          <SubAppBarIconButton aria-label="닫기">
            <SubAppBarIcon as={XIcon} />
          </SubAppBarIconButton>
        </SubAppBarRight>
      </SubAppBar>
    </Group>
  );
}

function Rows() {
  // Holds the size of the ticked row, since each of the three rows is known by its size. Pressing
  // the lg row sets 'lg', which takes the tick off md and puts it on lg; there is always exactly
  // one.
  const [chosen, setChosen] = useState('md');
  // The md row leaves out the description that lg and xl carry. The language row has a handler
  // that does nothing, so it can be pressed for its look without changing the tick. The loading
  // rows reuse the keys md and lg, which is allowed because keys need to be unique only within one
  // mapped array.
  return (
    <Group title="목록 줄">
      <View>
        {(['md', 'lg', 'xl'] as const).map((size) => (
          <List key={size} size={size} onPress={() => setChosen(size)}>
            <ListLeftIcon as={BellIcon} />
            <ListBody>
              <ListTitle>{size} 줄의 제목</ListTitle>
              {size !== 'md' && (
                <ListDescription>설명이 길면 한 줄에서 잘리고 나머지는 보이지 않습니다</ListDescription>
              )}
            </ListBody>
            {chosen === size && <ListRightCheckIcon />}
            <ListDivider />
          </List>
        ))}
        <List onPress={() => undefined}>
          <ListBody>
            <ListTitle>언어</ListTitle>
          </ListBody>
          <ListRightText>한국어</ListRightText>
          <ListRightChevronIcon />
        </List>
        {(['md', 'lg'] as const).map((size) => (
          <List key={size} size={size}>
            <ListBody>
              <ListTitleLoading />
              <ListDescriptionLoading />
            </ListBody>
          </List>
        ))}
      </View>
    </Group>
  );
}

function BadgesAndChips() {
  // One choice for both chip rows. Pressing 공지 among the outline chips also makes the solid 공지
  // active, so the active look of the two variants can be compared side by side.
  const [chosen, setChosen] = useState('전체');
  // The first checkbox is controlled: it changes only because onCheckedChange writes the new value
  // here and the next render hands it back.
  const [isChecked, setIsChecked] = useState(false);
  // The push badges hold 7 and 128 to show how the shape copes with one digit and with three. The
  // extra chips after each row are fixed samples of disabled, pressed and small, and take no part
  // in the choice. The second checkbox stays ticked, as its value is constant and its handler does
  // nothing.
  return (
    <Group title="배지, 칩, 체크박스">
      {(['outline', 'solid'] as const).map((variant) => (
        <Row key={variant}>
          {(['default', 'accent', 'important'] as const).map((state) => (
            <Badge key={state} variant={variant} state={state}>
              <BadgeText>{state}</BadgeText>
            </Badge>
          ))}
        </Row>
      ))}
      <Row>
        {(['important', 'brand'] as const).map((state) => (
          <Row key={state}>
            <PushBadge state={state}>
              <PushBadgeText>7</PushBadgeText>
            </PushBadge>
            <PushBadge state={state}>
              <PushBadgeText>128</PushBadgeText>
            </PushBadge>
            <PushBadge state={state} variant="new" />
            <PushBadge state={state} variant="dot" />
            <NewBadge state={state} size={24} textClassName="font-medium text-label2" />
          </Row>
        ))}
      </Row>
      {(['outline', 'solid'] as const).map((variant) => (
        <Row key={variant}>
          {['전체', '공지', '자유'].map((name) => (
            <Chip
              key={name}
              variant={variant}
              size="lg"
              isActive={chosen === name}
              onPress={() => setChosen(name)}
            >
              <ChipText>{name}</ChipText>
            </Chip>
          ))}
          <Chip variant={variant} isDisabled>
            <ChipText>꺼짐</ChipText>
          </Chip>
          <Chip variant={variant} isPressed>
            <ChipText>눌림</ChipText>
          </Chip>
          <Chip variant={variant} size="sm">
            <ChipText>sm</ChipText>
            <ChipIcon as={XIcon} />
          </Chip>
        </Row>
      ))}
      <Row>
        {(['lg', 'md', 'sm'] as const).map((size) => (
          <ChipLoading key={size} size={size} />
        ))}
        <Checkbox aria-label="동의" checked={isChecked} onCheckedChange={setIsChecked} />
        <Checkbox aria-label="꺼진 동의" checked disabled onCheckedChange={() => undefined} />
      </Row>
    </Group>
  );
}

function SmallPieces() {
  // Each page of the scroller takes the full window width. Paging stops at multiples of the
  // scroller's own width, so the two must agree: with both at 390, the second page rests at offset
  // 390 and the third at 780.
  const { width } = useWindowDimensions();
  // Created in a state initialiser so that the same value survives every render. A new one each
  // time would cut the link between the scroller, which writes it, and the dot, which reads it.
  // There is no setter because the value is changed in place.
  const [scrollX] = useState(() => new Animated.Value(0));
  const pages = ['하나', '둘', '셋'];
  // The switches cover one left to itself, one that starts on, one held at false by its caller and
  // one disabled. In the scroller, Animated.event copies the horizontal offset into scrollX, which
  // SlidingDot receives with the same pages array. The native driver is off because it needs an
  // Animated scroll view, and this is the plain one. The throttle of 16 milliseconds allows about
  // one event per frame at 60 frames a second.
  return (
    <Group title="스위치, 그림, 쪽 점">
      <Row>
        <Switch aria-label="알림 받기" />
        <Switch aria-label="처음부터 켜짐" defaultValue />
        <Switch aria-label="바뀌지 않음" value={false} />
        <Switch aria-label="꺼진 스위치" value isDisabled />
      </Row>
      <View className="h-12 flex-row px-4">
        <Switch aria-label="높은 줄의 스위치" />
      </View>
      <Row>
        <XBear />
        <DotsBear size="sm" />
      </Row>
      <View className="h-24 bg-semantic-background-neutral">
        <FullScreenCentered>
          <Text>가운데</Text>
        </FullScreenCentered>
      </View>
      <View className="h-24">
        <ScrollView
          horizontal
          pagingEnabled
          showsHorizontalScrollIndicator={false}
          scrollEventThrottle={16}
          onScroll={Animated.event([{ nativeEvent: { contentOffset: { x: scrollX } } }], {
            useNativeDriver: false,
          })}
        >
          {pages.map((page) => (
            <Text key={page} style={{ width }} className="text-center">
              {page}
            </Text>
          ))}
        </ScrollView>
        <SlidingDot data={pages} scrollX={scrollX} dotSize={8} />
      </View>
    </Group>
  );
}

export function ButtonsSection() {
  // The groups are separate components, so a press in one renders only that group again and not
  // the whole section.
  return (
    <View className="gap-8">
      <Buttons />
      <AppBars />
      <Rows />
      <BadgesAndChips />
      <SmallPieces />
    </View>
  );
}
