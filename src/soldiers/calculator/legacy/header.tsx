/*
 * Draws the bar at the top of the calculator, with a back button on the left and the other buttons
 * on the right. The buttons that act on a soldier take the one of the page in view, which they
 * find through the page context. Each logs or stores what it needs first and then hands over: to a
 * route, to the sharing of the captured view, or to a bottom sheet reached through a ref.
 */
import ChevronLeftIcon from 'lucide-react-native/icons/chevron-left';
import MenuIcon from 'lucide-react-native/icons/menu';
import SettingsIcon from 'lucide-react-native/icons/settings';
import ShareIcon from 'lucide-react-native/icons/share-2';
import WriteIcon from 'lucide-react-native/icons/square-pen';
import type { ReactNode } from 'react';
import { useTranslation } from 'react-i18next';
import { View } from 'react-native';

import { type Glyph, Icon, IconClassContext } from '@/design/icon';
import { SlopPressable } from '@/design/slop-pressable';
import { useOneAtATime } from '@/design/use-one-at-a-time';
import { LogEvent, logEvent } from '@/frame/analytics/log-event';
import { type FragmentOf, graphql, readFragment } from '@/frame/data/graphql';
import { requestReviewOnSoldierShare } from '@/frame/review/request-review';
import { useLeaveScreen } from '@/frame/routing/use-leave-screen';
import { useOpenScreen } from '@/frame/routing/use-open-screen';

import { useCaptureViewRefContext } from '../capture-view-ref-context';
import { HEADER_HEIGHT } from '../layout-constants';
import { useCalculatorScreenPageContext } from '../page-context';
import { useSelectedSettingButtonActions } from '../selected-setting-button-store';
import { shareView } from '@/frame/sharing/share-view';
import { useSoldierBottomSheetRefsContext } from '../soldier-bottom-sheet-refs';

export const headerFragment = graphql(`
  fragment HeaderFragment on SoldierV2 {
    id
    userSoldier {
      id
      hidePercentage
    }
  }
`);

interface IconButtonProps {
  as: Glyph;
  /**
   * The button shows nothing but an icon, so this is all a screen reader has to announce.
   */
  label: string;
  hitSlop: number;
  role?: 'button' | 'link';
  onPress: () => void;
}

/**
 * Apart from the icon and its label, the props go straight to the pressable, so the role, the hit
 * slop and the handler take effect there.
 */
function IconButton({ as, label, ...props }: IconButtonProps) {
  return (
    <SlopPressable aria-label={label} {...props}>
      <Icon as={as} strokeWidth={2.5} />
    </SlopPressable>
  );
}

/**
 * The context value gives the icons inside their size and colour, so the buttons need no classes
 * for it. Without children the back button stays on the left, as justify-between puts a single
 * item at the start.
 */
function Row({ children }: { children?: ReactNode }) {
  const { t } = useTranslation();
  return (
    <IconClassContext value="size-5 text-semantic-icon-normal">
      <View className="flex-row items-center justify-between px-5" style={{ height: HEADER_HEIGHT }}>
        <IconButton as={ChevronLeftIcon} label={t('뒤로 가기')} hitSlop={12} onPress={useLeaveScreen()} />
        {children}
      </View>
    </IconClassContext>
  );
}

/** For a screen without a soldier: it only goes back. */
export function FallbackHeader() {
  return <Row />;
}

/**
 * The list button stands even when data is empty. The soldier buttons are not mounted then, so
 * their hooks and their lookup by page don't run without a soldier.
 */
export function Header({ data }: { data: readonly FragmentOf<typeof headerFragment>[] }) {
  const { t } = useTranslation();
  const openScreen = useOpenScreen();

  return (
    <Row>
      <View className="flex-row gap-3">
        <IconButton
          as={MenuIcon}
          label={t('군인 목록')}
          hitSlop={12}
          role="link"
          onPress={() => {
            void logEvent(LogEvent.cl.goToSoldierList);
            openScreen('/soldiers/soldier-list');
          }}
        />
        {data.length > 0 && <SoldierButtons data={data} />}
      </View>
    </Row>
  );
}

function SoldierButtons({ data }: { data: readonly FragmentOf<typeof headerFragment>[] }) {
  const { t } = useTranslation();
  const openScreen = useOpenScreen();
  const { page } = useCalculatorScreenPageContext();
  const { captureViewRef } = useCaptureViewRefContext();
  const { setSoldierId } = useSelectedSettingButtonActions();
  const { settingButtonBottomSheetRef } = useSoldierBottomSheetRefsContext();
  // The page number serves as an index, so data has to keep the order of the pages. The checks for
  // a missing soldier further down cover a page that has no entry.
  const soldier = readFragment(headerFragment, data[page]);
  const { run } = useOneAtATime();

  // Completion is logged and the review requested only once shareView has resolved to a truthy
  // value. Otherwise the function ends with just the first event logged.
  async function share() {
    void logEvent(LogEvent.cl.goToSoldierShare);
    if (!(await shareView(captureViewRef, t))) return;
    void logEvent(LogEvent.cl.goToSoldierShareComplete);
    void requestReviewOnSoldierShare();
  }

  function edit() {
    if (!soldier) return;
    void logEvent(LogEvent.cl.goToSoldierEdit);
    openScreen({ pathname: '/soldiers/[id]/edit', params: { id: soldier.id } });
  }

  function openSettings() {
    // The id is stored before the sheet is presented, so the selection already names this page's
    // soldier when the sheet comes up.
    if (soldier) setSoldierId(soldier.id);
    settingButtonBottomSheetRef.current?.present();
  }

  return (
    <>
      <IconButton as={ShareIcon} label={t('공유하기')} hitSlop={6} onPress={() => void run(share)} />
      <IconButton as={WriteIcon} label={t('수정하기')} hitSlop={6} role="link" onPress={edit} />
      <IconButton as={SettingsIcon} label={t('설정')} hitSlop={6} onPress={openSettings} />
    </>
  );
}
