/*
 * Opens each kind of overlay in the design system from buttons on one page: dialogs, system
 * alerts, toasts, sheets, tooltips and a menu, followed by segmented controls and a drag-aware
 * card. Dialogs are driven by state, while sheets are driven through refs and alerts and toasts by
 * plain function calls. Where an overlay reports something back, its callback writes to local
 * state that is printed beside the buttons, so the result can be read on the page. The demos share
 * no state; they have only the layout helpers and the local Button in common.
 */
import { BottomSheetScrollView, BottomSheetView } from '@gorhom/bottom-sheet';
import InfoIcon from 'lucide-react-native/icons/info';
import { useState } from 'react';
import { ScrollView, View } from 'react-native';

import { Alert } from '@/device/alert';

import { SolidButton, SolidButtonText } from '../button/solid-button';
import { Caret } from '../caret';
import {
  Dialog,
  DialogBody,
  DialogBodyText,
  DialogContent,
  DialogFooter,
  DialogHeader,
  DialogHeaderCloseButton,
  DialogHeaderText,
} from '../dialog';
import { DragSafePressable } from '../drag-safe-pressable';
import {
  DropdownMenu,
  DropdownMenuContent,
  DropdownMenuItem,
  DropdownMenuItemText,
  DropdownMenuTrigger,
} from '../dropdown-menu';
import { Icon } from '../icon';
import { bulletCounterRenderer, MarkedList } from '../list-bullets';
import { SegmentedControl } from '../segmented-control';
import {
  BottomSheet,
  BottomSheetBody,
  BottomSheetBodyText,
  BottomSheetFooter,
  BottomSheetHeader,
  BottomSheetHeaderCloseButton,
  BottomSheetHeaderText,
  useBottomSheetRef,
} from '../sheet/bottom-sheet';
import { Sheet, useSheetRef } from '../sheet/sheet';
import {
  TrueBottomSheet,
  TrueBottomSheetBody,
  TrueBottomSheetBodyText,
  TrueBottomSheetHeader,
  TrueBottomSheetHeaderCloseButtonGesture,
  TrueBottomSheetHeaderText,
  useTrueBottomSheetRef,
} from '../sheet/true-bottom-sheet';
import { Text } from '../text/text';
import { AlertDialog } from '../toast/alert-dialog';
import { Toast, ToastButton, ToastButtonText, ToastRightChevron } from '../toast/toast';
import * as Tooltip from '../tooltip';
import { Group, Row } from './group';

/**
 * Shortens the many trigger buttons below. Children must be a single string, because it goes
 * straight into the button's text component; a label with a number in it would have to be a
 * template string.
 */
function Button({ children, onPress }: { children: string; onPress?: () => void }) {
  return (
    <SolidButton variant="tertiary" onPress={onPress}>
      <SolidButtonText>{children}</SolidButtonText>
    </SolidButton>
  );
}

/**
 * Shows three dialogs that differ in how they can be closed and how much they hold. The question
 * has a close button in its header and two footer buttons, all without any effect beyond closing.
 * The long one repeats its paragraph 40 times, numbered from 1, to show a body with more text than
 * usual.
 */
function Dialogs() {
  // One value for all three dialogs, so two can never be open together; null means none is. Each
  // dialog compares it with its own name.
  const [open, setOpen] = useState<'question' | 'notice' | 'long' | null>(null);
  // Ignores whatever onOpenChange passes and always sets null, which is enough because the dialogs
  // are opened only by the buttons above them. The notice dialog gets no onOpenChange, so its
  // footer button is the only thing here that clears its state.
  const close = () => setOpen(null);
  return (
    <Group title="대화 상자">
      <Row>
        <Button onPress={() => setOpen('question')}>질문 열기</Button>
        <Button onPress={() => setOpen('notice')}>알림 열기</Button>
        <Button onPress={() => setOpen('long')}>긴 대화 상자 열기</Button>
        <Dialog open={open === 'question'} onOpenChange={close}>
          <DialogContent>
            <DialogHeader>
              <DialogHeaderText>편지를 삭제할까요?</DialogHeaderText>
              <DialogHeaderCloseButton />
            </DialogHeader>
            <DialogBody variant="text">
              <DialogBodyText>삭제한 편지는 다시 볼 수 없어요.</DialogBodyText>
            </DialogBody>
            <DialogFooter orientation="horizontal">
              <SolidButton size="xl" variant="tertiary" className="flex-1" onPress={close}>
                <SolidButtonText>취소</SolidButtonText>
              </SolidButton>
              <SolidButton size="xl" variant="danger" className="flex-1" onPress={close}>
                <SolidButtonText>삭제</SolidButtonText>
              </SolidButton>
            </DialogFooter>
          </DialogContent>
        </Dialog>
        <Dialog open={open === 'long'} onOpenChange={close}>
          <DialogContent>
            <DialogHeader>
              <DialogHeaderText>이용 약관</DialogHeaderText>
            </DialogHeader>
            <DialogBody variant="text">
              {Array.from({ length: 40 }, (_, index) => (
                <DialogBodyText key={index}>제{index + 1}조</DialogBodyText>
              ))}
            </DialogBody>
            <DialogFooter>
              <SolidButton size="xl" onPress={close}>
                <SolidButtonText>동의해요</SolidButtonText>
              </SolidButton>
            </DialogFooter>
          </DialogContent>
        </Dialog>
        <Dialog open={open === 'notice'}>
          <DialogContent>
            <DialogHeader titlePosition="center">
              <DialogHeaderText>업데이트가 필요해요</DialogHeaderText>
            </DialogHeader>
            <DialogBody variant="text">
              <DialogBodyText className="text-center">버튼으로만 닫을 수 있어요.</DialogBodyText>
            </DialogBody>
            <DialogFooter>
              <SolidButton size="xl" onPress={close}>
                <SolidButtonText>확인했어요</SolidButtonText>
              </SolidButton>
            </DialogFooter>
          </DialogContent>
        </Dialog>
      </Row>
    </Group>
  );
}

/**
 * Asks a question through the system alert and prints which callback answered. Cancel, delete and
 * dismissal each write a different word, so the three ways out can be told apart. The simple alert
 * passes a title alone and leaves the last answer standing.
 */
function SystemAlerts() {
  // Empty until the first answer, so nothing is printed before then. A later answer replaces the
  // earlier one.
  const [answer, setAnswer] = useState('');
  return (
    <Group title="시스템 알림">
      <Row>
        <Button
          onPress={() =>
            Alert.alert(
              '기록을 지울까요?',
              '되돌릴 수 없어요.',
              [
                { text: '취소', style: 'cancel', onPress: () => setAnswer('취소함') },
                { text: '지우기', style: 'destructive', onPress: () => setAnswer('지움') },
              ],
              { cancelable: true, onDismiss: () => setAnswer('닫음') },
            )
          }
        >
          시스템 알림 열기
        </Button>
        <Button onPress={() => Alert.alert('버튼이 하나예요')}>단순 알림 열기</Button>
        <Text>{answer}</Text>
      </Row>
    </Group>
  );
}

/**
 * Fires five toasts: three through the ready-made AlertDialog kinds and two built by hand with
 * Toast.show. Of the hand-made ones, the first hides from a button on its right side and the
 * second from a press on the toast itself. Both presses only hide the toast; nothing is undone or
 * opened.
 */
function Toasts() {
  // Counts the onHide calls of all five toasts together, so a toast that fails to report its end
  // shows up as a missing step.
  const [hidden, setHidden] = useState(0);
  // Uses the updater form because a toast keeps the callback from the render in which it was
  // shown. If two toasts were shown at 0 and each set hidden + 1, both would write 1; with the
  // updater the second one makes it 2.
  const onHide = () => setHidden((count) => count + 1);
  return (
    <Group title="토스트">
      <Row>
        <Button onPress={() => AlertDialog.success({ title: '저장했어요', onHide })}>성공</Button>
        <Button onPress={() => AlertDialog.warning({ description: '날짜를 확인해 주세요', onHide })}>
          경고
        </Button>
        <Button
          onPress={() =>
            AlertDialog.error({
              title: '저장하지 못했어요',
              description: '잠시 후 다시 시도해 주세요. 계속되면 알려 주세요.',
              visibilityTime: 10000,
              onHide,
            })
          }
        >
          오류
        </Button>
        <Button
          onPress={() =>
            Toast.show({
              title: '편지를 숨겼어요',
              description: '보관함에서 볼 수 있어요',
              right: (
                <ToastButton onPress={Toast.hide}>
                  <ToastButtonText>되돌리기</ToastButtonText>
                </ToastButton>
              ),
              onHide,
            })
          }
        >
          되돌리기 토스트
        </Button>
        <Button
          onPress={() =>
            Toast.show({
              description: '글을 올렸어요',
              right: <ToastRightChevron />,
              onPress: Toast.hide,
              onHide,
            })
          }
        >
          눌리는 토스트
        </Button>
        <Text>사라진 토스트 {hidden}</Text>
      </Row>
    </Group>
  );
}

/**
 * Compares four sheets, each opened by calling present() on its ref. They differ in what sets the
 * height: the content, a fixed snap point of 60%, the simple Sheet component, and a system sheet
 * with two detents. Two of them report their position back into state, which is printed next to
 * the buttons.
 */
function Sheets() {
  // Follows the height of its content, so the content sits in a BottomSheetView, which can be
  // measured. The footer button closes it with dismiss() on the same ref.
  const choice = useBottomSheetRef();
  // Opened from the page and also from inside the first sheet, which is not dismissed beforehand,
  // so this shows one sheet presented over another. Dynamic sizing is switched off so that 60% is
  // the only height, and the 30 lines scroll in a BottomSheetScrollView, which works together with
  // the sheet's own drag gesture.
  const fixed = useBottomSheetRef();
  const plain = useSheetRef();
  // Its detents are addressed by index: 0 is 0.6 of the height and 1 is the full height. The
  // button inside calls resize(1), so it goes to the full one. Reordering the detents means
  // changing that argument too.
  const search = useTrueBottomSheetRef();
  // Index of the detent last reported by the system sheet, not a height. It reads 0 before the
  // sheet has ever been opened, the same as for the smaller detent.
  const [size, setSize] = useState(0);
  // Index last reported by the first sheet. It starts at -1, the index the bottom sheet library
  // uses for closed, so the text is right before any event arrives.
  const [position, setPosition] = useState(-1);
  return (
    <Group title="시트">
      <Row>
        <Button onPress={() => choice.current?.present()}>내용만큼 시트</Button>
        <Button onPress={() => fixed.current?.present()}>정해진 높이 시트</Button>
        <Button onPress={() => plain.current?.present()}>단순 시트</Button>
        <Button onPress={() => search.current?.present()}>시스템 시트</Button>
        <Text>시스템 시트 크기 {size}</Text>
        <Text>내용만큼 시트 위치 {position}</Text>

        <BottomSheet ref={choice} onChange={setPosition}>
          <BottomSheetView>
            <BottomSheetHeader>
              <BottomSheetHeaderText>정렬 순서</BottomSheetHeaderText>
              <BottomSheetHeaderCloseButton />
            </BottomSheetHeader>
            <BottomSheetBody variant="text">
              <BottomSheetBodyText>시트의 높이는 내용을 따라가요.</BottomSheetBodyText>
              <Button onPress={() => fixed.current?.present()}>위에 하나 더</Button>
            </BottomSheetBody>
            <BottomSheetFooter isShadow>
              <SolidButton size="xl" onPress={() => choice.current?.dismiss()}>
                <SolidButtonText>완료</SolidButtonText>
              </SolidButton>
            </BottomSheetFooter>
          </BottomSheetView>
        </BottomSheet>

        <BottomSheet
          ref={fixed}
          snapPoints={['60%']}
          enableDynamicSizing={false}
          enableBackdropPress={false}
          opacity={0.4}
        >
          <BottomSheetHeader titlePosition="center">
            <BottomSheetHeaderText>긴 목록</BottomSheetHeaderText>
            <BottomSheetHeaderCloseButton />
          </BottomSheetHeader>
          <BottomSheetScrollView>
            {Array.from({ length: 30 }, (_, index) => (
              <Text key={index} className="px-4 py-3">
                줄 {index + 1}
              </Text>
            ))}
          </BottomSheetScrollView>
        </BottomSheet>

        <Sheet ref={plain}>
          <BottomSheetView>
            <BottomSheetBody variant="text">
              <BottomSheetBodyText>손잡이가 있는 시트예요.</BottomSheetBodyText>
            </BottomSheetBody>
          </BottomSheetView>
        </Sheet>

        <TrueBottomSheet
          ref={search}
          detents={[0.6, 1]}
          onDetentChange={(event) => setSize(event.nativeEvent.index)}
        >
          <TrueBottomSheetHeader>
            <TrueBottomSheetHeaderText>연예인 찾기</TrueBottomSheetHeaderText>
            <TrueBottomSheetHeaderCloseButtonGesture />
          </TrueBottomSheetHeader>
          <TrueBottomSheetBody variant="text">
            <TrueBottomSheetBodyText>크기가 둘인 시트예요.</TrueBottomSheetBodyText>
            <Button onPress={() => search.current?.resize(1)}>크게 보기</Button>
          </TrueBottomSheetBody>
          <ScrollView className="flex-1">
            {Array.from({ length: 30 }, (_, index) => (
              <Text key={index} className="px-4 py-3">
                이름 {index + 1}
              </Text>
            ))}
          </ScrollView>
        </TrueBottomSheet>
      </Row>
    </Group>
  );
}

/**
 * Each string is the key, the label and the stored value at once, so they must be distinct. The
 * starting order below has to be one of them, or no item would be marked as selected.
 */
const orders = ['최신순', '인기순', '댓글순'];
/**
 * The const assertion keeps the literal types 'top' and 'bottom'; without it the values would
 * widen to string. The caret directions further down do the same.
 */
const sides = ['top', 'bottom'] as const;

/**
 * Draws one tooltip per side, a caret in each direction and a sorting menu. Each tooltip holds a
 * short and a long bullet line, so the wrapping beside the bullet can be checked. The empty flex-1
 * view takes the free width in its line and pushes the menu to the far end, where align="end"
 * suits it.
 */
function SmallOverlays() {
  // Drives both the trigger text and the selected mark. Pressing 인기순 stores that string, so the
  // trigger shows it and only that item compares equal.
  const [order, setOrder] = useState('최신순');
  return (
    <Group title="메뉴와 말풍선">
      <Row>
        {sides.map((side) => (
          <Tooltip.Root key={side} side={side} arrow={{ width: 14, height: 8, color: '#2A2A2A' }}>
            <Tooltip.Trigger hitSlop={8} aria-label={`말풍선 ${side}`}>
              <Icon as={InfoIcon} className="size-5" />
            </Tooltip.Trigger>
            <Tooltip.Portal>
              <Tooltip.Overlay>
                <Tooltip.Content
                  insets={{ left: 16, right: 16 }}
                  className="w-[300px] rounded-lg bg-theme-neutral-20 p-3"
                >
                  <MarkedList
                    counterRenderer={bulletCounterRenderer}
                    markerTextClassName="text-caption1 text-semantic-text-inverse"
                  >
                    <Text className="text-caption1 text-semantic-text-inverse">짧은 줄이에요.</Text>
                    <Text className="text-caption1 text-semantic-text-inverse">
                      긴 줄은 점 옆에서 다음 줄로 넘어가고, 점 아래로는 들어가지 않아요.
                    </Text>
                  </MarkedList>
                </Tooltip.Content>
              </Tooltip.Overlay>
            </Tooltip.Portal>
          </Tooltip.Root>
        ))}
        {(['up', 'down', 'left', 'right'] as const).map((direction) => (
          <Caret key={direction} direction={direction} width={16} height={16} />
        ))}
        <View className="flex-1" />
        <DropdownMenu>
          <DropdownMenuTrigger>
            <Text>정렬: {order}</Text>
          </DropdownMenuTrigger>
          <DropdownMenuContent align="end" sideOffset={8} className="w-[140px]">
            {orders.map((value) => (
              <DropdownMenuItem key={value} selected={value === order} onPress={() => setOrder(value)}>
                <DropdownMenuItemText>{value}</DropdownMenuItemText>
              </DropdownMenuItem>
            ))}
          </DropdownMenuContent>
        </DropdownMenu>
      </Row>
    </Group>
  );
}

/**
 * Shows a segmented control in its default look, one with its own tint and fonts, and a card that
 * counts presses. Both controls are controlled: the native event carries the new segment index,
 * and it has to be stored for the selection to move.
 */
function Segments() {
  const [index, setIndex] = useState(0);
  // Matches no segment, so the second control starts with nothing chosen. Pressing the second
  // segment reports 1 and stores it.
  const [side, setSide] = useState(-1);
  // Goes up only when onPress runs, so dragging across the card and then looking at the number
  // shows whether the drag was taken for a press.
  const [presses, setPresses] = useState(0);
  return (
    <Group title="나누어진 스위치">
      <Row>
        <SegmentedControl
          className="h-[30px] w-[216px]"
          values={['병사', '부사관', '장교']}
          selectedIndex={index}
          onChange={(event) => setIndex(event.nativeEvent.selectedSegmentIndex)}
        />
        <SegmentedControl
          className="w-[152px]"
          tintClassName="bg-semantic-static-white"
          fontClassName="font-regular text-semantic-text-neutral"
          activeFontClassName="font-medium text-semantic-text-neutral"
          values={['앞면', '뒷면']}
          selectedIndex={side}
          onChange={(event) => setSide(event.nativeEvent.selectedSegmentIndex)}
        />
        <DragSafePressable
          onPress={() => setPresses(presses + 1)}
          className="rounded-lg bg-semantic-fill-primary-subtle p-4"
        >
          <Text>끌면 눌리지 않는 카드 {presses}</Text>
        </DragSafePressable>
      </Row>
    </Group>
  );
}

/**
 * Takes no props and passes none on, so the demos can be reordered freely.
 */
export function OverlaysSection() {
  return (
    <View className="gap-8">
      <Dialogs />
      <SystemAlerts />
      <Toasts />
      <Sheets />
      <SmallOverlays />
      <Segments />
    </View>
  );
}
