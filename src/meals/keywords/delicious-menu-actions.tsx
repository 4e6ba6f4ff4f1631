/*
 * Decides what a long press on a dish does, and hands that to the dishes through a context. A dish
 * that matches saved keywords loses them; one that matches none becomes a keyword itself, or opens
 * a sheet when the list is full. Both changes show in the Apollo cache at once and are taken back
 * if the server refuses. The caller passes in the keyword list it has queried, so the provider
 * decides on what is on the screen and holds no copy.
 */
import { useMutation } from '@apollo/client/react';
import { router } from 'expo-router';
import type { PropsWithChildren } from 'react';

import { SolidButton, SolidButtonText } from '@/design/button/solid-button';
import { TextButton, TextButtonText } from '@/design/button/text-button';
import { useBottomSheetRef } from '@/design/sheet/bottom-sheet';
import { Toast, ToastButton, ToastButtonText } from '@/design/toast/toast';
import { LogEvent, logEvent } from '@/frame/analytics/log-event';
import { graphql, type ResultOf } from '@/frame/data/graphql';
import { useCreateMutationErrorHandler } from '@/frame/errors/handlers';
import { useOpenScreen } from '@/frame/routing/use-open-screen';
import { createProvidedContext } from '@/frame/storage/provided';

import { useShowDeliciousMenu } from '../records/food-settings';
import { checkMyDeliciousMenuKeyword } from '../records/marks';

import { useKeywordData, useKeywordLimit } from './keyword-limit';
import { KeywordLimitSheet } from './keyword-limit-sheet';
import { addKeyword, isPending, nextPendingId, useDeleteKeyword } from './keyword-list';

/**
 * Unmasked, so that a screen can spread it in its own query and pass the resulting list straight
 * to the provider.
 */
export const deliciousMenuActionsProviderFragment = graphql(`
  fragment DeliciousMenuActionsProviderFragment on UserMenuKeyword @_unmask {
    id
    keyword
  }
`);

/**
 * With __typename and id the optimistic answer is stored under the same kind of cache key that
 * addKeyword puts into the list.
 */
const createKeywordMutation = graphql(`
  mutation CreateUserDeliciousMenuKeyword($deliciousMenuKeyword: String!) {
    createUserDeliciousMenuKeyword(deliciousMenuKeyword: $deliciousMenuKeyword) {
      __typename
      id
      keyword
    }
  }
`);

const MANAGEMENT = '/food/delicious-menu-management';

interface DeliciousMenuActions {
  /** Makes a dish a favourite, or no longer one. `from` names the screen. */
  onLongPress: (press: { menu: string; from: string }) => void;
}

const [DeliciousMenuActionsContext, useContext] = createProvidedContext<DeliciousMenuActions>(
  'Missing DeliciousMenuActionsContextProvider',
);
export const useDeliciousMenuActionsContext = useContext;

interface ProviderProps {
  /** All of the user's keywords. */
  data: readonly ResultOf<typeof deliciousMenuActionsProviderFragment>[];
}

/** Gives the dishes inside it what a long press does, and the sheet that opens when no keyword is left. */
export function DeliciousMenuActionsProvider({ data, children }: PropsWithChildren<ProviderProps>) {
  const isOn = useShowDeliciousMenu();
  // Pending keywords are in the list and count too, so quick presses in a row can't go past the
  // limit once each has been drawn.
  const { isKeywordAddable } = useKeywordData(data.length);
  const sheetRef = useBottomSheetRef();
  const deleteKeyword = useDeleteKeyword();
  const createKeyword = useCreateKeyword();

  const onLongPress: DeliciousMenuActions['onLongPress'] = ({ menu, from }) => {
    if (!isOn) return;
    // Each keyword is tested alone, to learn which ones match and not just that one does. All of
    // them have to go, since a single one left over would keep the dish marked.
    const matches = data.filter(({ keyword }) =>
      checkMyDeliciousMenuKeyword({ currentMenu: menu, savedDeliciousMenuKeywords: [keyword] }),
    );
    if (matches.length > 0) {
      // The server doesn't know a pending keyword's id yet. If only pending ones match, the press
      // does nothing: it mustn't fall through to adding the same dish again.
      const deletable = matches.filter((keyword) => !isPending(keyword));
      // One event for the press, however many keywords it deletes. The toast below comes once for
      // each deletion that succeeds.
      if (deletable.length > 0) void logEvent(LogEvent.cl.deliciousMenuLPDelete, { from });
      for (const keyword of deletable) {
        deleteKeyword(keyword, () => Toast.show({ description: '키워드가 맛있는 메뉴에서 제거되었습니다.' }));
      }
    } else if (isKeywordAddable) {
      void logEvent(LogEvent.cl.deliciousMenuLPAdd, { from });
      // The whole dish name becomes the keyword, spaces included. The temporary id lies below all
      // others: ids 1 and -1 give -2.
      createKeyword({ id: nextPendingId(data), keyword: menu });
    } else {
      // Only a dish without a match gets here, so favourites can still be removed while the list
      // is full.
      sheetRef.current?.present();
    }
  };

  return (
    <DeliciousMenuActionsContext value={{ onLongPress }}>
      {children}
      <DeliciousMenuKeywordUnaddableBottomSheet ref={sheetRef} />
    </DeliciousMenuActionsContext>
  );
}

/** The toast outlives the screen, so that any may be the one shown. */
function openManagementFromToast() {
  // Works with the global router and no hook, because the screen that showed the toast may be gone
  // by the time it is pressed.
  Toast.hide();
  router.navigate(MANAGEMENT);
}

/**
 * The cache update runs twice, first with the optimistic keyword and then with the server's.
 * Apollo drops the optimistic change in between, so a list of 1, -1 becomes 1, 10 and not 1, -1,
 * 10.
 */
function useCreateKeyword() {
  const handleError = useCreateMutationErrorHandler();
  const [createKeyword] = useMutation(createKeywordMutation, {
    update: (cache, { data }) => {
      if (data) addKeyword(cache, data.createUserDeliciousMenuKeyword, 'last');
    },
  });

  // The keyword is in the list at once, but the toast waits for the server. On a refusal Apollo
  // takes the keyword out again and handleError runs instead of the toast.
  return ({ id, keyword }: { id: number; keyword: string }) =>
    void createKeyword({
      variables: { deliciousMenuKeyword: keyword },
      optimisticResponse: {
        createUserDeliciousMenuKeyword: { __typename: 'UserMenuKeyword', id, keyword },
      },
    }).then(
      () =>
        Toast.show({
          title: `[${keyword}]`,
          description: '키워드가 맛있는 메뉴에 추가되었습니다.',
          right: (
            <ToastButton onPress={openManagementFromToast}>
              <ToastButtonText>보기</ToastButtonText>
            </ToastButton>
          ),
        }),
      handleError,
    );
}

function DeliciousMenuKeywordUnaddableBottomSheet({ ref }: { ref: ReturnType<typeof useBottomSheetRef> }) {
  const openScreen = useOpenScreen();
  const limit = useKeywordLimit();
  // The sheet is dismissed first, so that it isn't left open over the management screen.
  const openManagement = () => {
    ref.current?.dismiss();
    openScreen(MANAGEMENT);
  };
  return (
    <KeywordLimitSheet
      ref={ref}
      text={`키워드 ${limit}개를 모두 사용하셨어요.\n새로운 키워드를 추가하기 위해서는 기존에 등록한 키워드를 삭제해주세요.`}
    >
      <SolidButton size="xl" onPress={openManagement}>
        <SolidButtonText>맛있는 메뉴 관리</SolidButtonText>
      </SolidButton>
      <TextButton variant="tertiary" onPress={() => ref.current?.dismiss()}>
        <TextButtonText>닫기</TextButtonText>
      </TextButton>
    </KeywordLimitSheet>
  );
}
