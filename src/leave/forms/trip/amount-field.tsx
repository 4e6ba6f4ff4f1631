/*
 * Shows the leaves chosen for the trip, a row with a day stepper for each, and the length of the
 * trip that they add up to. The rows hold no state: a row reports a new amount or its removal,
 * AmountField writes a new array to the form field 'vacationUsages', and the watched value renders
 * rows and total again. Since changes go straight into the form, the button at the bottom has
 * nothing to save and only closes the sheets.
 */
import { BottomSheetScrollView, useBottomSheetModal } from '@gorhom/bottom-sheet';
import CirclePlusIcon from 'lucide-react-native/icons/circle-plus';
import { View } from 'react-native';

import { SolidButton, SolidButtonText } from '@/design/button/solid-button';
import { CrossInCircleIcon } from '@/design/filled-circle-icons';
import { Icon } from '@/design/icon';
import { BottomSheetFooter } from '@/design/sheet/bottom-sheet';
import { SlopPressable } from '@/design/slop-pressable';
import { Text } from '@/design/text/text';

import { DayStepper } from '../day-stepper';

import {
  getVacationDuration,
  useScheduleForm,
  useScheduleFormValue,
  useTotalDays,
  type VacationUsage,
} from './schedule-form';

/** The leaves that the trip draws from, each with its days. */
export function AmountField({ onVacationAddButtonPress }: { onVacationAddButtonPress: () => void }) {
  const { setValue } = useScheduleForm();
  const { dismissAll } = useBottomSheetModal();
  const usages = useScheduleFormValue('vacationUsages');
  const total = useTotalDays();

  // Builds a new array and copies the changed usage instead of mutating what the form handed out.
  // With leave 1 at 2 days and leave 2 at 0, setAmount(2, 3) keeps the first object and gives a
  // total of 5.
  const setAmount = (vacationId: number, amount: number) =>
    setValue(
      'vacationUsages',
      usages.map((usage) => (usage.vacationId === vacationId ? { ...usage, amount } : usage)),
    );
  // Not the same as setting 0 days: at 0 the usage keeps its row and is still sent, while here it
  // leaves the form altogether.
  const remove = (vacationId: number) =>
    setValue(
      'vacationUsages',
      usages.filter((usage) => usage.vacationId !== vacationId),
    );

  // The total can be 0 although there are rows, because a leave enters with 0 days. The duration
  // is undefined then, hence the fallback text, and the button stays disabled.
  return (
    <>
      <View className="px-4 pb-2 pt-6">
        <SolidButton variant="secondary" size="lg" onPress={onVacationAddButtonPress}>
          <SolidButtonText>휴가 추가하기</SolidButtonText>
        </SolidButton>
      </View>
      {usages.length === 0 ? (
        <View className="flex-1 items-center justify-center gap-3">
          <Icon as={CirclePlusIcon} className="size-20 text-semantic-icon-disable" />
          <Text className="text-semantic-text-disable">휴가를 추가해주세요</Text>
        </View>
      ) : (
        <BottomSheetScrollView>
          {usages.map((usage) => (
            <UsageRow
              key={usage.vacationId}
              usage={usage}
              onChange={(amount) => setAmount(usage.vacationId, amount)}
              onRemove={() => remove(usage.vacationId)}
            />
          ))}
        </BottomSheetScrollView>
      )}
      <BottomSheetFooter>
        {usages.length > 0 && (
          <View className="h-12 flex-row items-center justify-between">
            <Text className="text-semantic-text-neutral">휴가 일수</Text>
            <Text className="font-semibold">{getVacationDuration(total) ?? '0일'}</Text>
          </View>
        )}
        <SolidButton size="xl" isDisabled={total === 0} onPress={() => dismissAll()}>
          <SolidButtonText>선택하기</SolidButtonText>
        </SolidButton>
      </BottomSheetFooter>
    </>
  );
}

interface UsageRowProps {
  usage: VacationUsage;
  /**
   * Takes the new number of days, not the difference; setAmount stores it as it comes.
   */
  onChange: (amount: number) => void;
  onRemove: () => void;
}

/**
 * remainingAmount is the ceiling of the draw, not what is left after it. With a ceiling of 6 and 2
 * days drawn, the row shows 4 as left while the stepper still runs from 0 to 6.
 */
function UsageRow({ usage: { name, amount, remainingAmount }, onChange, onRemove }: UsageRowProps) {
  return (
    <View className="h-[60px] flex-row items-center gap-4 px-4">
      <View className="flex-1">
        <Text numberOfLines={1}>{name || '-'}</Text>
        <Text className="text-caption1 text-semantic-text-alternative">
          {`남은 개수: ${remainingAmount - amount}개`}
        </Text>
      </View>
      <DayStepper label={name} days={amount} min={0} max={remainingAmount} onChange={onChange} />
      <SlopPressable role="button" aria-label={`${name} 빼기`} hitSlop={8} onPress={onRemove}>
        <Icon as={CrossInCircleIcon} className="text-[#757575]" />
      </SlopPressable>
    </View>
  );
}
