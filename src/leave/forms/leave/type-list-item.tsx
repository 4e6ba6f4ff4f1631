/*
 * Lets the person choose the type of a leave from a sheet of radio rows. The row in the form and
 * the sheet share no props but the sheet's ref: both watch the type in the form, so a choice
 * written there updates the row's label and the check mark together.
 */
import { BottomSheetView } from '@gorhom/bottom-sheet';
import { useSafeAreaInsets } from 'react-native-safe-area-context';

import { List, ListBody, ListRightCheckIcon, ListTitle } from '@/design/list/list';
import {
  BottomSheet,
  BottomSheetBody,
  BottomSheetHeader,
  BottomSheetHeaderCloseButton,
  BottomSheetHeaderText,
  useBottomSheetRef,
} from '@/design/sheet/bottom-sheet';
import { type VacationType, VacationTypeLabelMap, VacationTypeOptions } from '@/service-calendar/leave';

import { PickerListItem } from '../picker-list-item';

import { useVacationForm, useVacationFormValue } from './vacation-form';

/**
 * Creates the ref and passes it down, since the row opens the sheet and the sheet closes itself
 * through it.
 */
export function TypeListItem() {
  const sheetRef = useBottomSheetRef();
  return (
    <>
      <PickerListItem
        title="휴가 타입"
        value={VacationTypeLabelMap[useVacationFormValue('type')]}
        onPress={() => sheetRef.current?.present()}
      />
      <TypeSelectBottomSheet ref={sheetRef} />
    </>
  );
}

function TypeSelectBottomSheet({ ref }: { ref: ReturnType<typeof useBottomSheetRef> }) {
  const { bottom } = useSafeAreaInsets();
  const { setValue } = useVacationForm();
  const selectedType = useVacationFormValue('type');

  // A tap is the whole choice: it writes the type to the form and closes the sheet, with no
  // separate confirmation. Tapping the current type just closes it.
  const select = (type: VacationType) => {
    setValue('type', type);
    ref.current?.dismiss();
  };
  // The bottom padding is the larger of the safe area and 12, so an inset of 34 gives 34 and an
  // inset of 0 still gives 12.
  return (
    <BottomSheet ref={ref}>
      <BottomSheetView style={{ paddingBottom: Math.max(bottom, 12) }}>
        <BottomSheetHeader>
          <BottomSheetHeaderText>휴가 타입</BottomSheetHeaderText>
          <BottomSheetHeaderCloseButton />
        </BottomSheetHeader>
        <BottomSheetBody role="radiogroup" aria-label="휴가 타입">
          {VacationTypeOptions.map(({ label, value }) => (
            <List
              key={value}
              role="radio"
              aria-checked={value === selectedType}
              onPress={() => select(value)}
            >
              <ListBody>
                <ListTitle {...(value === selectedType && { className: 'text-semantic-text-primary' })}>
                  {label}
                </ListTitle>
              </ListBody>
              {value === selectedType && <ListRightCheckIcon />}
            </List>
          ))}
        </BottomSheetBody>
      </BottomSheetView>
    </BottomSheet>
  );
}
