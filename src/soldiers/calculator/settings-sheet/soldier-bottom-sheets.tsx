/*
 * Puts the two sheets of a calculator screen in place and attaches each to its ref from the
 * context, so it has to be drawn below the provider of those refs.
 */
import { type FragmentOf, graphql, readFragment } from '@/frame/data/graphql';
import { ChangeProfileImageBottomSheetContainer } from '@/soldiers/photo/change-profile-image-bottom-sheet-container';

import { useSoldierBottomSheetRefsContext } from '../soldier-bottom-sheet-refs';

import { SettingButtonBottomSheet, settingButtonBottomSheetFragment } from './setting-button-bottom-sheet';

/**
 * Asks only for what the settings sheet needs; the photo sheet gets no soldier data from here.
 */
export const soldierBottomSheetsFragment = graphql(
  `
    fragment SoldierBottomSheetsFragment on SoldierV2 {
      id
      ...SettingButtonBottomSheetFragment
    }
  `,
  [settingButtonBottomSheetFragment],
);

interface SoldierBottomSheetsProps {
  /**
   * The whole list, not one soldier: the settings sheet picks the selected one itself.
   */
  data: readonly FragmentOf<typeof soldierBottomSheetsFragment>[];
}

export function SoldierBottomSheets({ data }: SoldierBottomSheetsProps) {
  const { settingButtonBottomSheetRef, changeProfileImageBottomSheetRef } =
    useSoldierBottomSheetRefsContext();
  return (
    <>
      <SettingButtonBottomSheet
        ref={settingButtonBottomSheetRef}
        data={readFragment(soldierBottomSheetsFragment, data)}
      />
      <ChangeProfileImageBottomSheetContainer ref={changeProfileImageBottomSheetRef} />
    </>
  );
}
