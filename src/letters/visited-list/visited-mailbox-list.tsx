/*
 * Lists the mailboxes that the user last visited and leads on to one of them. The visits on the
 * phone give the addresses, their order and their times; the back-end adds names, photos and user
 * types, and drops out mailboxes that are gone. Every way out goes through one closing step that
 * dismisses the sheet before it navigates. The type of the sheet decides which button stands on
 * top, what an empty list offers and how the history changes.
 */
import { useBottomSheetModal } from '@gorhom/bottom-sheet';
import ChevronRightIcon from 'lucide-react-native/icons/chevron-right';
import RefreshIcon from 'lucide-react-native/icons/refresh-cw';
import { router } from 'expo-router';
import { type ReactNode, useRef } from 'react';
import { Pressable, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';

import { DotsBear } from '@/design/art/bear';
import { formatyyyyMMddWithDots } from '@/design/date/formats';
import { Icon } from '@/design/icon';
import { MarkedList, numberCounterRenderer } from '@/design/list-bullets';
import { RoundPhoto } from '@/design/round-photo';
import { CustomScrollView } from '@/design/scroll/custom-scroll-view';
import { BOTTOM_SHEET_CENTER_HEADER_HEIGHT } from '@/design/sheet/bottom-sheet';
import { Spinner } from '@/design/spinner';
import { Text, TextClassContext } from '@/design/text/text';
import { windowSize } from '@/design/window-size';
import { graphql, type ResultOf } from '@/frame/data/graphql';
import { useCustomQuery } from '@/frame/data/use-custom-query';
import { CommonError } from '@/frame/errors/common-error';
import { useCurrentUser } from '@/frame/session/current-user';
import { isUserType } from '@/frame/user-type/user-type';
import { UserTypeBadge } from '@/frame/user-type/user-type-badge';

import { mailboxHref } from '../records/hrefs';
import { useLastVisitedMailbox } from '../records/last-visited-mailbox';

/** Where the sheet opens: at one's own mailbox, at another's, or outside of the letters. */
export type VisitedMailboxListType = 'MY' | 'OTHERS' | 'DASHBOARD';

/**
 * Takes the addresses in the order of the visits. An entry of the answer can be null, which the
 * list leaves out.
 */
const getVisitedMailboxesQuery = graphql(`
  query GetVisitedMailboxes($secureIds: [String!]!) {
    getMailboxBySecureIds(secureIds: $secureIds) {
      id
      name
      profileImageUrl
      secureId
      user {
        id
        userType
      }
    }
  }
`);

const MAX_VISITS = 20;
/**
 * Worked out once, when the module loads. In a window 800 high the list gets 360 less the header's
 * height, and the loading state has the same height, so the sheet does not jump when the rows
 * arrive.
 */
const LIST_HEIGHT = windowSize.height * 0.45 - BOTTOM_SHEET_CENTER_HEADER_HEIGHT;
const MY_MAILBOX = '/(authenticated)/(letter)/mailbox';

/** When this user last visited each mailbox, the latest first. */
function useVisits() {
  // The store is keyed by the id as text, so 7 must become '7'. A user without an entry gets an
  // empty Map.
  const visits = useLastVisitedMailbox().get(String(useCurrentUser()?.id)) ?? new Map<string, string>();
  // The spread makes a new array, so sorting leaves the store's Map alone. Sorting has to come
  // before the cut: of 25 visits the five oldest fall away, not the five that were added last.
  return [...visits].sort(([, a], [, b]) => Date.parse(b) - Date.parse(a)).slice(0, MAX_VISITS);
}

/** Closes the sheet and goes on, once: it takes a moment to close. */
function useCloseSheet() {
  const { dismiss } = useBottomSheetModal();
  // A ref changes at once, without waiting for a render, so the second of two quick presses
  // already sees it. It is not set back, so one mounted list navigates once.
  const isClosing = useRef(false);
  return (go: () => void) => {
    if (isClosing.current) return;
    isClosing.current = true;
    dismiss();
    go();
  };
}

export function VisitedMailboxList({ type }: { type: VisitedMailboxListType }) {
  const { bottom } = useSafeAreaInsets();
  const visits = useVisits();
  // With no visits the query gets an empty list of addresses.
  const { data, loading, refetch } = useCustomQuery(getVisitedMailboxesQuery, {
    variables: { secureIds: visits.map(([secureId]) => secureId) },
  });
  const closeSheet = useCloseSheet();

  // Data decides before loading does: rows that are already there stay during a refetch. Without
  // data it is either the spinner or an error that can be tried again.
  if (!data) {
    return (
      <View className="items-center justify-center" style={{ height: LIST_HEIGHT, paddingBottom: bottom }}>
        {loading ? <Spinner /> : <CommonError type="none" onPress={() => refetch()} />}
      </View>
    );
  }

  // Pushed on top, so going back leads to where the sheet was opened.
  const goToMyMailbox = () => closeSheet(() => router.push(MY_MAILBOX));
  // Goes back down the history to the user's own mailbox, where a push would lay a second one on
  // top of it.
  const backToMyMailbox = () => closeSheet(() => router.dismissTo(MY_MAILBOX));
  const openMailbox = (secureId: string) =>
    closeSheet(() => {
      // My mailbox lies beneath, wherever this one is opened from.
      const open = type === 'OTHERS' ? router.replace : router.push;
      // Replacing keeps the history from growing as the user goes from one mailbox to the next.
      // The anchor puts the stack's initial screen beneath when the target lies in another stack,
      // so there is something to go back to.
      open(mailboxHref(secureId), { withAnchor: true });
    });

  const mailboxes = data.getMailboxBySecureIds.filter((mailbox) => mailbox !== null);
  // Judged by the answer and not by the visits: someone whose visited mailboxes are all gone sees
  // the empty state as well.
  if (mailboxes.length === 0) {
    return type === 'DASHBOARD' ? (
      <View style={{ minHeight: LIST_HEIGHT, paddingBottom: bottom }}>
        <MyMailboxButton onPress={goToMyMailbox}>내 편지함 이동하기</MyMailboxButton>
        <View className="pb-5 pt-4">
          <NoVisits />
        </View>
      </View>
    ) : (
      <View className="gap-3" style={{ paddingBottom: bottom }}>
        <NoVisits />
        <HowToWrite />
      </View>
    );
  }
  // The type MY gets no button on top, since its sheet already opens at the user's own mailbox.
  return (
    <>
      {type === 'DASHBOARD' && <MyMailboxButton onPress={goToMyMailbox}>내 편지함 이동하기</MyMailboxButton>}
      {type === 'OTHERS' && (
        <MyMailboxButton
          icon={<Icon as={RefreshIcon} className="text-semantic-icon-primary" />}
          onPress={backToMyMailbox}
        >
          내 편지함으로 돌아가기
        </MyMailboxButton>
      )}
      <CustomScrollView
        style={{ height: LIST_HEIGHT }}
        contentContainerStyle={{ gap: 4, paddingBottom: bottom }}
      >
        {mailboxes.map((mailbox) => (
          <VisitedMailbox
            key={mailbox.secureId}
            mailbox={mailbox}
            lastVisited={visits.find(([secureId]) => secureId === mailbox.secureId)?.[1]}
            onPress={() => openMailbox(mailbox.secureId)}
          />
        ))}
      </CustomScrollView>
    </>
  );
}

interface VisitedMailboxProps {
  /**
   * One entry of the answer with the null taken off, as the list filters those out before it draws
   * rows.
   */
  mailbox: NonNullable<ResultOf<typeof getVisitedMailboxesQuery>['getMailboxBySecureIds'][number]>;
  /**
   * Found by address, not by position, because a missing mailbox shifts the rows: with the second
   * visit gone, the third visit is the second row. If it is undefined, the label stands without a
   * date.
   */
  lastVisited: string | undefined;
  onPress: () => void;
}

/**
 * A user type that the app does not know is passed to the badge as null.
 */
function VisitedMailbox({ mailbox, lastVisited, onPress }: VisitedMailboxProps) {
  const { name, profileImageUrl, user } = mailbox;
  return (
    <Pressable
      role="link"
      onPress={onPress}
      className="h-16 flex-row items-center gap-3 rounded-lg px-3 active:bg-semantic-fill-interactive-quaternary"
    >
      <RoundPhoto source={profileImageUrl} size={48} />
      <View className="flex-1 gap-0.5">
        <View className="flex-row items-center gap-1.5">
          <UserTypeBadge userType={isUserType(user.userType) ? user.userType : null} />
          <Text numberOfLines={1} className="shrink font-semibold">
            {name}
          </Text>
        </View>
        <Text className="text-caption1 text-semantic-text-alternative">
          마지막 방문 {lastVisited && formatyyyyMMddWithDots(lastVisited)}
        </Text>
      </View>
      <Icon as={ChevronRightIcon} className="size-4 text-semantic-icon-assistive" />
    </Pressable>
  );
}

interface MyMailboxButtonProps {
  /**
   * Given for the way back from another's mailbox, and left out at the dashboard.
   */
  icon?: ReactNode;
  onPress: () => void;
  children: string;
}

function MyMailboxButton({ icon, onPress, children }: MyMailboxButtonProps) {
  return (
    <Pressable
      role="button"
      onPress={onPress}
      className="h-12 flex-row items-center justify-center gap-2 rounded-lg bg-semantic-fill-primary-subtle active:bg-theme-brand-primary-90"
    >
      {icon}
      <Text className="font-semibold text-semantic-text-primary-strong">{children}</Text>
    </Pressable>
  );
}

/**
 * The context hands the alignment and colour to both texts, which add just their own size and
 * weight.
 */
function NoVisits() {
  return (
    <View className="items-center gap-3">
      <DotsBear />
      <TextClassContext value="text-center text-semantic-text-alternative">
        <View className="gap-1">
          <Text className="font-semibold text-title3">아직 방문했던 편지함이 없어요.</Text>
          <Text className="text-label2">*휴대폰 기기 변경 시 편지함 방문기록이 초기화될 수 있어요.</Text>
        </View>
      </TextClassContext>
    </View>
  );
}

/**
 * Stands below the empty notice at MY and OTHERS; the dashboard offers the button to the user's
 * mailbox in its place.
 */
function HowToWrite() {
  return (
    <View className="gap-2 px-4 pb-5 pt-4">
      <Text className="font-semibold text-semantic-text-neutral text-title3">편지 보내는 방법</Text>
      <TextClassContext value="text-body1 text-semantic-text-neutral">
        <MarkedList counterRenderer={numberCounterRenderer}>
          <Text>편지 받을 분의 편지함 주소 공유 받기</Text>
          <Text>공유 받은 링크로 접속하기</Text>
          <Text>편지 작성하기</Text>
        </MarkedList>
      </TextClassContext>
    </View>
  );
}
