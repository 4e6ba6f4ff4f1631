/*
 * Draws the bar above the new calculator, with a back button and icons for editing, settings and
 * the soldier list. Header looks up the soldier on the current page and hands its handlers to Bar;
 * FallbackHeader renders the same Bar without handlers. FallbackHeader reads no page context, so
 * it can be shown before there are any pages.
 */
import MenuIcon from 'lucide-react-native/icons/menu';
import SettingsIcon from 'lucide-react-native/icons/settings';
import WriteIcon from 'lucide-react-native/icons/square-pen';
import { useTranslation } from 'react-i18next';

import { SubAppBar, SubAppBarIcon, SubAppBarIconButton, SubAppBarRight } from '@/design/app-bar/sub-app-bar';
import type { Glyph } from '@/design/icon';
import { type FragmentOf, graphql, readFragment } from '@/frame/data/graphql';
import { BackButton } from '@/frame/routing/back-button';
import { useOpenScreen } from '@/frame/routing/use-open-screen';

import { useCalculatorScreenPageContext } from '../page-context';
import { useSelectedSettingButtonActions } from '../selected-setting-button-store';
import { useSoldierBottomSheetRefsContext } from '../soldier-bottom-sheet-refs';

export const headerInCalculatorPageFragment = graphql(`
  fragment HeaderInCalculatorPageFragment on SoldierV2 {
    id
    userSoldier {
      id
      hidePercentage
    }
  }
`);

/**
 * Passed as a whole or not at all, so the three icons are enabled or disabled together.
 */
interface Presses {
  onEdit: () => void;
  onSettings: () => void;
  onList: () => void;
}

/** Without `presses` only the way back works. */
function Bar({ presses }: { presses?: Presses }) {
  const { t } = useTranslation();
  // A plain function that returns an element, not a component, so it must not call hooks. A
  // missing handler is what disables the button: without `presses`, each `presses?.` lookup gives
  // undefined.
  const iconButton = (label: string, icon: Glyph, onPress: (() => void) | undefined) => (
    <SubAppBarIconButton aria-label={label} isDisabled={!onPress} onPress={onPress}>
      <SubAppBarIcon as={icon} strokeWidth={2.5} />
    </SubAppBarIconButton>
  );

  return (
    <SubAppBar className="justify-end">
      <BackButton />
      <SubAppBarRight>
        {iconButton(t('수정하기'), WriteIcon, presses?.onEdit)}
        {iconButton(t('설정'), SettingsIcon, presses?.onSettings)}
        {iconButton(t('군인 목록'), MenuIcon, presses?.onList)}
      </SubAppBarRight>
    </SubAppBar>
  );
}

export function FallbackHeader() {
  return <Bar />;
}

interface HeaderProps {
  data: readonly FragmentOf<typeof headerInCalculatorPageFragment>[];
}

export function Header({ data }: HeaderProps) {
  const openScreen = useOpenScreen();
  const { page } = useCalculatorScreenPageContext();
  const { setSoldierId } = useSelectedSettingButtonActions();
  const { settingButtonBottomSheetRef } = useSoldierBottomSheetRefsContext();
  // `data[page]` can be undefined when the page number has no soldier in the list, which is why
  // the handlers check `soldier` before using its id.
  const soldier = readFragment(headerInCalculatorPageFragment, data[page]);

  return (
    <Bar
      presses={{
        onEdit: () => {
          if (soldier) openScreen({ pathname: '/soldiers/[id]/edit', params: { id: soldier.id } });
        },
        // present() carries no soldier, so the id goes into the store first and the sheet can find
        // out whom it is for.
        onSettings: () => {
          if (soldier) setSoldierId(soldier.id);
          settingButtonBottomSheetRef.current?.present();
        },
        onList: () => openScreen('/soldiers/soldier-list'),
      }}
    />
  );
}
