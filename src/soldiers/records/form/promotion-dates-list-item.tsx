/*
 * Adds one row to the soldier form that opens a bottom sheet with a date row for each entry of
 * PROMOTIONS. The row owns the sheet's ref and presents it on press. The date rows read and set
 * the form themselves, so a date confirmed in its picker is in the form at once and closing the
 * sheet undoes nothing. They take the form from context, so this must be rendered inside a form
 * provider.
 */
import { BottomSheetView } from '@gorhom/bottom-sheet';
import { useTranslation } from 'react-i18next';
import { useSafeAreaInsets } from 'react-native-safe-area-context';

import { ListRightChevronIcon, ListRightText } from '@/design/list/list';
import {
  BottomSheet,
  BottomSheetHeader,
  BottomSheetHeaderCloseButton,
  BottomSheetHeaderText,
  type BottomSheetProps,
  useBottomSheetRef,
} from '@/design/sheet/bottom-sheet';
import { tabularDigits } from '@/design/text/tabular-digits';

import { DateListItem } from './date-list-item';
import { FormListItem } from './form-list-item';
import { useSoldierForm, useSoldierFormValue } from './soldier-form';

/**
 * A name is the form path that its row watches and sets, and its React key too. The const
 * assertion keeps the paths literal, so the compiler can check them against the form's values.
 */
const PROMOTIONS = [
  { rank: '일병', name: 'clsPromotionDates.promotionDate0' },
  { rank: '상병', name: 'clsPromotionDates.promotionDate1' },
  { rank: '병장', name: 'clsPromotionDates.promotionDate2' },
] as const;

export function PromotionDatesListItem() {
  const { t } = useTranslation();
  const sheetRef = useBottomSheetRef();
  return (
    <>
      <FormListItem
        title={t('진급일')}
        description={t('조기 진급을 설정할 수 있어요')}
        onPress={() => sheetRef.current?.present()}
      >
        <ListRightText className="text-body2">{t('조정하기')}</ListRightText>
        <ListRightChevronIcon />
      </FormListItem>
      <PromotionDatesBottomSheet ref={sheetRef} />
    </>
  );
}

function PromotionDatesBottomSheet({ ref }: { ref: BottomSheetProps['ref'] }) {
  const { t } = useTranslation();
  const { bottom } = useSafeAreaInsets();
  return (
    <BottomSheet ref={ref}>
      <BottomSheetView style={{ paddingBottom: bottom }}>
        <BottomSheetHeader>
          <BottomSheetHeaderText>{t('진급일 조정')}</BottomSheetHeaderText>
          <BottomSheetHeaderCloseButton />
        </BottomSheetHeader>
        {PROMOTIONS.map((promotion) => (
          <PromotionDatesBottomSheetListItem key={promotion.name} {...promotion} />
        ))}
      </BottomSheetView>
    </BottomSheet>
  );
}

function PromotionDatesBottomSheetListItem({ rank, name }: (typeof PROMOTIONS)[number]) {
  const { t } = useTranslation();
  const { setValue } = useSoldierForm();
  const date = useSoldierFormValue(name);
  // The promotion dates are optional in the form's values: a form opened for a noncom or an
  // officer starts without them.
  if (!date) return null;
  return (
    <DateListItem
      title={`${t(rank)} ${t('진급일')}`}
      date={date}
      onPickerConfirm={(picked) => setValue(name, picked, { shouldDirty: true })}
      dateText={{
        className: '-mr-1 font-semibold text-body1 text-semantic-text-neutral',
        style: tabularDigits,
      }}
    />
  );
}
