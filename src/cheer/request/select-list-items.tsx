/*
 * Provides the two form rows whose value is picked from a sheet: the celebrity's category and the
 * service type. Each turns its choices into options with a key, a label and a value, and leaves
 * button, sheet and radio rows to one shared generic component. The current value is read from the
 * form, and a choice is written back to it through `changeField`, so no row keeps a copy of its
 * own.
 */
import { BottomSheetScrollView } from '@gorhom/bottom-sheet';
import { useTranslation } from 'react-i18next';
import { Keyboard, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';

import { LIST_MD_HEIGHT, List, ListBody, ListRightCheckIcon, ListTitle } from '@/design/list/list';
import {
  BOTTOM_SHEET_LEFT_HEADER_HEIGHT,
  BottomSheet,
  BottomSheetHeader,
  BottomSheetHeaderText,
  useBottomSheetRef,
} from '@/design/sheet/bottom-sheet';
import { graphql } from '@/frame/data/graphql';
import { Language } from '@/frame/languages/languages';
import { useLanguage } from '@/frame/languages/use-language';
import { GeneralSoldierTypeLabelMap, generalSoldierTypeOptions } from '@/service-calendar/vocabulary';

import { type CelebrityType, useCelebrityCategoryListContext } from './celebrity-category-list';
import {
  CelebrityFormItem,
  CelebrityFormItemSelectButton,
  CelebrityFormItemSelectButtonText,
  CelebrityFormItemTitle,
} from './form-item';
import { useChangeField, useRequestCelebrityFormValue } from './request-celebrity-form';

export const celebrityTypeSelectBottomSheetFragment = graphql(`
  fragment CelebrityTypeSelectBottomSheetFragment on CelebrityCategory @_unmask {
    id
    name
    enName
  }
`);

/** The sheet shows half a row at its end where there are more. */
export function useGetAdjustedHeight(rowCount: number) {
  const { bottom } = useSafeAreaInsets();
  // The limit for the rows alone. The bottom inset is added separately, which is why the limit is
  // lower where there is one.
  const maxListHeight = bottom > 0 ? 288 : 314;
  // With an inset of 34 and more rows than fit, the sheet is 34 + 288 + the header high and the
  // rows scroll. With few rows the list takes just their height.
  return {
    ADJUSTED_HEIGHT:
      bottom + Math.min(LIST_MD_HEIGHT * rowCount, maxListHeight) + BOTTOM_SHEET_LEFT_HEADER_HEIGHT,
  };
}

/**
 * The key tells which option is chosen, because values may be objects that are built anew on each
 * drawing and would not compare as equal.
 */
interface Option<Value> {
  key: string | number;
  label: string;
  value: Value;
}

/**
 * `chosen` brings its own label, so the button can show a value that has no row among the options;
 * then no row is checked.
 */
interface SelectListItemProps<Value> {
  title: string;
  sheetTitle: string;
  options: readonly Option<Value>[];
  chosen: { key: string | number; label: string };
  onChoose: (value: Value) => void;
}

function SelectListItem<Value>({ title, sheetTitle, options, chosen, onChoose }: SelectListItemProps<Value>) {
  const sheetRef = useBottomSheetRef();
  const { bottom } = useSafeAreaInsets();
  // The height follows the number of options. It is the sheet's single snap point, with sizing by
  // content switched off.
  const { ADJUSTED_HEIGHT } = useGetAdjustedHeight(options.length);
  return (
    <CelebrityFormItem>
      <CelebrityFormItemTitle>{title}</CelebrityFormItemTitle>
      <CelebrityFormItemSelectButton
        aria-label={`${title} ${chosen.label}`}
        onPress={() => {
          // The keyboard may still be up from a text field and would cover part of the sheet.
          Keyboard.dismiss();
          sheetRef.current?.present();
        }}
      >
        <CelebrityFormItemSelectButtonText value={chosen.label} />
      </CelebrityFormItemSelectButton>
      <BottomSheet ref={sheetRef} snapPoints={[ADJUSTED_HEIGHT]} enableDynamicSizing={false}>
        <BottomSheetHeader>
          <BottomSheetHeaderText>{sheetTitle}</BottomSheetHeaderText>
        </BottomSheetHeader>
        {/* In a browser the sheet's own box reaches below the screen. */}
        <View className="flex-1">
          <BottomSheetScrollView role="radiogroup" contentContainerStyle={{ paddingBottom: bottom }}>
            {options.map(({ key, label, value }) => (
              <List
                key={key}
                role="radio"
                aria-checked={key === chosen.key}
                onPress={() => {
                  // Runs for the row already chosen too, so picking it again simply closes the
                  // sheet and reports the same value.
                  sheetRef.current?.dismiss();
                  onChoose(value);
                }}
              >
                <ListBody>
                  <ListTitle>{label}</ListTitle>
                </ListBody>
                {key === chosen.key && <ListRightCheckIcon />}
              </List>
            ))}
          </BottomSheetScrollView>
          <BlurBar />
        </View>
      </BottomSheet>
    </CelebrityFormItem>
  );
}

/** Veils the last row where no safe area ends the sheet. */
function BlurBar() {
  const { bottom } = useSafeAreaInsets();
  // With an inset, the list's bottom padding already keeps the last row clear of the edge.
  // Otherwise the veil is drawn over the rows, and it lets touches through to them.
  if (bottom > 0) return null;
  return (
    <View
      pointerEvents="none"
      className="absolute bottom-0 left-4 right-4 h-4 bg-[rgba(255,255,255,0.7)]"
      style={{ boxShadow: '0 0 4px rgba(255, 255, 255, 0.7)' }}
    />
  );
}

export function CelebrityTypeListItem() {
  const { t } = useTranslation();
  const { activeLanguage } = useLanguage();
  const changeField = useChangeField();
  const { celebrityCategoryList } = useCelebrityCategoryListContext();
  // Used for the list and for the form's value alike, so their keys can be compared. The value is
  // rebuilt from three fields, which keeps others, such as `status`, out of the form. Korean shows
  // `name`, any other language `enName`.
  const toOption = ({ id, name, enName }: CelebrityType) => ({
    key: id,
    label: activeLanguage === Language.KO ? name : enName,
    value: { id, name, enName },
  });
  return (
    <SelectListItem
      title={t('셀럽 분류')}
      sheetTitle={t('셀럽 선택')}
      options={celebrityCategoryList.map(toOption)}
      chosen={toOption(useRequestCelebrityFormValue('celebrityType'))}
      onChoose={(value) => changeField('celebrityType', value)}
    />
  );
}

/**
 * The service type is itself both key and value. Its labels are translation keys, so they go
 * through `t` in the options and on the button; Navy reads 해군 in Korean.
 */
export function SoldierTypeListItem() {
  const { t } = useTranslation();
  const changeField = useChangeField();
  const soldierType = useRequestCelebrityFormValue('soldierType');
  return (
    <SelectListItem
      title={t('군별')}
      sheetTitle={t('군별 선택')}
      options={generalSoldierTypeOptions.map(({ label, value }) => ({ key: value, label: t(label), value }))}
      chosen={{ key: soldierType, label: t(GeneralSoldierTypeLabelMap[soldierType]) }}
      onChoose={(value) => changeField('soldierType', value)}
    />
  );
}
