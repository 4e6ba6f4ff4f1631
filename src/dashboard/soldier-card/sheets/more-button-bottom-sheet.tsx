/*
 * Offers the percent screen and the switch that hides the figures, for the soldier whose three
 * dots were pressed last. One sheet serves the whole carousel, so it takes its soldier from a
 * store and not from props. That record is the one handed over at the press, and `toggle`
 * therefore has to write the new setting back for the switch to follow.
 */
import { BottomSheetView } from '@gorhom/bottom-sheet';
import { router } from 'expo-router';
import { useEffect } from 'react';
import { useTranslation } from 'react-i18next';
import { useSafeAreaInsets } from 'react-native-safe-area-context';

import { List, ListBody, ListDivider, ListRightChevronIcon, ListTitle } from '@/design/list/list';
import {
  BottomSheet,
  BottomSheetBody,
  BottomSheetHeader,
  BottomSheetHeaderCloseButton,
  BottomSheetHeaderText,
  type useBottomSheetRef,
} from '@/design/sheet/bottom-sheet';
import { useDismissThen } from '@/design/sheet/use-dismiss-then';
import { Switch } from '@/design/switch';
import { useHidePercentage } from '@/soldiers/records/use-hide-percentage';

import { useSelectedMoreButtonSoldier, useSelectedMoreButtonStore } from './selected-more-button-store';

/** What a soldier's three dots offer. */
export function MoreButtonBottomSheet({ ref }: { ref: ReturnType<typeof useBottomSheetRef> }) {
  const { t } = useTranslation();
  const { bottom } = useSafeAreaInsets();
  const { dismissWith } = useDismissThen(ref);
  const soldier = useSelectedMoreButtonSoldier();
  const store = useSelectedMoreButtonStore();
  const toggleHidden = useHidePercentage();
  const hideTitle = t('퍼센트/디데이 숨기기');

  // The three dots may have been pressed before the sheet's code was there.
  useEffect(() => {
    // Reads the store directly, without subscribing, so a later choice doesn't run this effect
    // again; those presses present the sheet themselves.
    if (store.getState().soldier) ref.current?.present();
  }, [ref, store]);

  // No soldier is chosen until the first press on three dots, and the id falls back to -1 then.
  const viewPercent = () =>
    dismissWith(() =>
      router.push({ pathname: '/soldiers/[id]/view-percent', params: { id: soldier?.id ?? -1 } }),
    );

  // `soldier` stays the one of the render that made this function, even after the wait. If the
  // request was for soldier 1 and the store holds soldier 2 by then, the ids differ and the answer
  // is dropped. An undefined answer also leaves the switch as it was.
  async function toggle() {
    if (!soldier) return;
    const hidePercentage = await toggleHidden(soldier);
    // The sheet may have been opened for somebody else meanwhile.
    if (hidePercentage === undefined || store.getState().soldier?.id !== soldier.id) return;
    const { id, userSoldier } = soldier;
    // A new object, because the selector compares by identity: a change inside the old one would
    // not move the switch. A `userSoldier` of null stays null.
    store.setState({ soldier: { id, userSoldier: userSoldier && { ...userSoldier, hidePercentage } } });
  }

  return (
    <BottomSheet ref={ref}>
      <BottomSheetView style={{ paddingBottom: bottom + 40 }}>
        <BottomSheetHeader>
          <BottomSheetHeaderText>{t('전역일계산기')}</BottomSheetHeaderText>
          <BottomSheetHeaderCloseButton />
        </BottomSheetHeader>
        <BottomSheetBody>
          <List onPress={viewPercent}>
            <ListBody>
              <ListTitle>{t('퍼센트 멍때리기')}</ListTitle>
            </ListBody>
            <ListRightChevronIcon />
            <ListDivider />
          </List>
          <List>
            <ListBody>
              <ListTitle>{hideTitle}</ListTitle>
            </ListBody>
            <Switch
              aria-label={hideTitle}
              value={soldier?.userSoldier?.hidePercentage ?? false}
              onToggle={() => void toggle()}
            />
            <ListDivider />
          </List>
        </BottomSheetBody>
      </BottomSheetView>
    </BottomSheet>
  );
}
