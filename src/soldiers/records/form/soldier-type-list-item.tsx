/*
 * Shows the soldier's type in a row and lets people change it in a bottom sheet. The sheet keeps
 * its own tentative choice, and the form learns of it only when the button is pressed, because a
 * new type also recomputes the dates. Dismissing the sheet brings the tentative choice back to
 * what the form holds. The sheet's height is added up from its parts, with the list capped so that
 * longer ones scroll.
 */
import { BottomSheetScrollView } from '@gorhom/bottom-sheet';
import { useState } from 'react';
import { useTranslation } from 'react-i18next';
import { useSafeAreaInsets } from 'react-native-safe-area-context';

import { BUTTON_XL_HEIGHT, SolidButton, SolidButtonText } from '@/design/button/solid-button';
import {
  LIST_MD_HEIGHT,
  List,
  ListBody,
  ListRightCheckIcon,
  ListRightChevronIcon,
  ListRightText,
  ListTitle,
} from '@/design/list/list';
import {
  BOTTOM_SHEET_FOOTER_VERTICAL_PADDING,
  BOTTOM_SHEET_LEFT_HEADER_HEIGHT,
  BottomSheet,
  BottomSheetFooter,
  BottomSheetHeader,
  BottomSheetHeaderCloseButton,
  BottomSheetHeaderText,
  useBottomSheetRef,
} from '@/design/sheet/bottom-sheet';
import { SoldierKind } from '@/service-calendar/codes';
import {
  generalSoldierTypeOptions,
  noncomTypeOptions,
  officerTypeOptions,
  SoldierTypeLabelMap,
} from '@/service-calendar/vocabulary';

import { FormListItem } from './form-list-item';
import { useSoldierForm, useSoldierFormValue } from './soldier-form';
import { useUpdateSoldierFormDateFields } from './use-update-soldier-form-date-fields';

/**
 * The most that the list may take of the sheet's height; beyond it the list scrolls and the footer
 * gets a shadow.
 */
const MAX_LIST_HEIGHT = 312;

const TYPE_OPTIONS = {
  [SoldierKind.GeneralSoldier]: generalSoldierTypeOptions,
  [SoldierKind.Noncom]: noncomTypeOptions,
  [SoldierKind.Officer]: officerTypeOptions,
};

export function SoldierTypeListItem() {
  const { t } = useTranslation();
  const sheetRef = useBottomSheetRef();
  const soldierKind = useSoldierFormValue('soldierKind');
  const soldierType = useSoldierFormValue('soldierType');
  // The key ties the sheet to the kind: another kind mounts a new sheet, whose choice starts from
  // the form's present type instead of one that its options no longer contain.
  return (
    <>
      <FormListItem title={t('군별')} onPress={() => sheetRef.current?.present()}>
        <ListRightText className="text-body2 text-semantic-text-neutral">
          {t(SoldierTypeLabelMap[soldierType])}
        </ListRightText>
        <ListRightChevronIcon />
      </FormListItem>
      <SoldierTypeBottomSheet key={soldierKind} ref={sheetRef} />
    </>
  );
}

function SoldierTypeBottomSheet({ ref }: { ref: ReturnType<typeof useBottomSheetRef> }) {
  const { t } = useTranslation();
  const { bottom } = useSafeAreaInsets();
  const { getValues } = useSoldierForm();
  const updateDates = useUpdateSoldierFormDateFields();
  // Read once at mounting, without following the field: taps on the options change only this
  // state.
  const [choice, setChoice] = useState(() => getValues('soldierType'));

  const options = TYPE_OPTIONS[useSoldierFormValue('soldierKind')];
  // Assumes that each option takes exactly one row of this height. With few options the list is as
  // high as its rows, with many it stops at the cap.
  const listHeight = options.length * LIST_MD_HEIGHT;
  // With dynamic sizing off, this sum is the sheet's only snap point. A part added to the sheet,
  // or a change in its padding, has to be counted here too, or the contents won't fit. The bottom
  // inset keeps room for the device's edge.
  const height =
    BOTTOM_SHEET_LEFT_HEADER_HEIGHT +
    Math.min(listHeight, MAX_LIST_HEIGHT) +
    2 * BOTTOM_SHEET_FOOTER_VERTICAL_PADDING +
    BUTTON_XL_HEIGHT +
    bottom;

  const confirm = () => {
    // The form is updated before the sheet is dismissed, so when onDismiss copies the form's type
    // back, it finds the confirmed one and not the former.
    updateDates({ soldierType: choice });
    ref.current?.dismiss();
  };

  return (
    <BottomSheet
      ref={ref}
      snapPoints={[height]}
      enableDynamicSizing={false}
      // A choice that wasn't confirmed is forgotten.
      onDismiss={() => setChoice(getValues('soldierType'))}
    >
      <BottomSheetHeader>
        <BottomSheetHeaderText>{t('군별 수정')}</BottomSheetHeaderText>
        <BottomSheetHeaderCloseButton />
      </BottomSheetHeader>
      <BottomSheetScrollView role="radiogroup">
        {options.map(({ label, value }) => (
          <List key={value} role="radio" aria-checked={value === choice} onPress={() => setChoice(value)}>
            <ListBody>
              <ListTitle>{t(label)}</ListTitle>
            </ListBody>
            {value === choice && <ListRightCheckIcon />}
          </List>
        ))}
      </BottomSheetScrollView>
      <BottomSheetFooter isShadow={listHeight > MAX_LIST_HEIGHT}>
        <SolidButton size="xl" onPress={confirm}>
          <SolidButtonText>{t('선택하기')}</SolidButtonText>
        </SolidButton>
      </BottomSheetFooter>
    </BottomSheet>
  );
}
