/*
 * Draws the settings sheet for the soldier whose id is in the selection store. Whoever holds the
 * ref presents the sheet, so the id has to be in the store by then. The sheet looks the soldier up
 * in the list that it was given and passes the match to the global and the individual section.
 */
import { BottomSheetView } from '@gorhom/bottom-sheet';
import { useTranslation } from 'react-i18next';
import { View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';

import {
  BottomSheet,
  BottomSheetBody,
  BottomSheetHeader,
  BottomSheetHeaderCloseButton,
  BottomSheetHeaderText,
  type useBottomSheetRef,
} from '@/design/sheet/bottom-sheet';
import { type FragmentOf, graphql, readFragment } from '@/frame/data/graphql';
import { CommonError } from '@/frame/errors/common-error';

import { useSelectedSettingButtonSoldierId } from '../selected-setting-button-store';

import { GlobalSettingsSection, globalSettingsSectionFragment } from './global-settings-section';
import { IndividualSettingsSection, individualSettingsSectionFragment } from './individual-settings-section';

/**
 * Made up of the fragments of both sections, so one soldier read through it can go to either of
 * them.
 */
export const settingButtonBottomSheetFragment = graphql(
  `
    fragment SettingButtonBottomSheetFragment on SoldierV2 {
      id
      ...GlobalSettingsSectionFragment
      ...IndividualSettingsSectionFragment
    }
  `,
  [globalSettingsSectionFragment, individualSettingsSectionFragment],
);

interface SettingButtonBottomSheetProps {
  ref: ReturnType<typeof useBottomSheetRef>;
  data: readonly FragmentOf<typeof settingButtonBottomSheetFragment>[];
}

export function SettingButtonBottomSheet({ ref, data }: SettingButtonBottomSheetProps) {
  const { t } = useTranslation();
  // Keeps the last row clear of the system's bottom edge: an inset of 34 gives a padding of 74.
  const { bottom } = useSafeAreaInsets();
  const soldierId = useSelectedSettingButtonSoldierId();
  // Nobody is found while no soldier is selected or when the selected one isn't in the list. The
  // sheet itself is drawn even then, which keeps its ref usable, and shows the error in place of
  // the sections.
  const soldier = readFragment(settingButtonBottomSheetFragment, data).find(({ id }) => id === soldierId);

  return (
    <BottomSheet ref={ref}>
      <BottomSheetView style={{ paddingBottom: bottom + 40 }}>
        <BottomSheetHeader>
          <BottomSheetHeaderText>{t('{{name}} 설정', { name: t('전역일계산기') })}</BottomSheetHeaderText>
          <BottomSheetHeaderCloseButton />
        </BottomSheetHeader>
        <BottomSheetBody>
          {soldier ? (
            <>
              <GlobalSettingsSection data={soldier} />
              <IndividualSettingsSection data={soldier} />
            </>
          ) : (
            <View className="pt-3">
              <CommonError />
            </View>
          )}
        </BottomSheetBody>
      </BottomSheetView>
    </BottomSheet>
  );
}
