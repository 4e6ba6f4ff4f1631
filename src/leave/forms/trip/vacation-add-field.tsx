/*
 * Lists the leaves that the trip can draw from and puts the pressed one into the form, or takes it
 * out. The answer of the query goes through getOfferedLeaves, which counts a changed trip's own
 * days back in. Which rows are selected isn't kept here but read from 'vacationUsages', the same
 * field that a press writes. A press on a row, the header or the bottom button ends in
 * onPrevButtonPress, and only the row changes the form before that.
 */
import { BottomSheetScrollView } from '@gorhom/bottom-sheet';
import ChevronUpIcon from 'lucide-react-native/icons/chevron-up';
import { Pressable, View } from 'react-native';

import { OutlineButton, OutlineButtonText } from '@/design/button/outline-button';
import { cn } from '@/design/cn';
import { formatyyyyMMddInKorean } from '@/design/date/formats';
import { Icon } from '@/design/icon';
import { BottomSheetFooter } from '@/design/sheet/bottom-sheet';
import { Text } from '@/design/text/text';
import { graphql, type ResultOf } from '@/frame/data/graphql';
import { useCustomQuery } from '@/frame/data/use-custom-query';
import { NotThereYet } from '@/frame/errors/not-there-yet';
import { vacationAddFieldListItemFragment } from '@/leave/records/leave-fragments';

import { type EditedTrip, getOfferedLeaves } from './offered-leaves';
import { useScheduleForm, useScheduleFormValue } from './schedule-form';

const getVacationListInAddFieldQuery = graphql(
  `
    query GetVacationListInAddFieldQuery {
      getUserVacationList {
        id
        totalAmount
        ...VacationAddFieldListItemFragment
      }
    }
  `,
  [vacationAddFieldListItemFragment],
);

interface VacationAddFieldProps {
  /**
   * Undefined for a new trip, in which case no days are counted back.
   */
  trip: EditedTrip | undefined;
  onPrevButtonPress: () => void;
}

/** Picks a further leave for the trip, or takes one out. */
export function VacationAddField({ trip, onPrevButtonPress }: VacationAddFieldProps) {
  const { setValue } = useScheduleForm();
  const usages = useScheduleFormValue('vacationUsages');
  const { data, loading, refetch } = useCustomQuery(getVacationListInAddFieldQuery);
  const leaves = data?.getUserVacationList;

  // Comparing lengths tells whether the leave was in the trip. With leaves 1 and 2 chosen,
  // pressing 2 leaves one other, 1 < 2, so it goes; pressing 3 leaves both, so 3 is added at the
  // end. A leave taken out and added again starts over at 0 days.
  const toggle = ({ id, name, amount }: ResultOf<typeof vacationAddFieldListItemFragment>) => {
    const others = usages.filter(({ vacationId }) => vacationId !== id);
    // The offered days become the ceiling, and the draw starts at 0: a leave offered with 5 days
    // enters as 0 of 5. The ceiling is copied into the form, so a later answer of the query
    // doesn't change it.
    const added = { vacationId: id, amount: 0, remainingAmount: amount, name };
    setValue('vacationUsages', others.length < usages.length ? others : [...usages, added]);
    onPrevButtonPress();
  };

  // Only the inner area depends on the query. The header and the bottom button stay, so there is a
  // way back while it loads or after it fails.
  return (
    <>
      <View className="mx-4 mt-4 flex-1 overflow-hidden rounded-xl border border-semantic-line-strong">
        <Pressable
          role="button"
          className="h-12 flex-row items-center justify-between border-b border-semantic-line-normal px-4"
          onPress={onPrevButtonPress}
        >
          <Text className="font-semibold">휴가 추가하기</Text>
          <Icon as={ChevronUpIcon} className="size-5 text-semantic-icon-alternative" />
        </Pressable>
        <View className="flex-1">
          {leaves ? (
            <BottomSheetScrollView>
              {getOfferedLeaves(leaves, trip).map((leave) => (
                <VacationAddFieldListItem
                  key={leave.id}
                  data={leave}
                  isSelected={usages.some(({ vacationId }) => vacationId === leave.id)}
                  onPress={() => toggle(leave)}
                />
              ))}
            </BottomSheetScrollView>
          ) : (
            <NotThereYet isLoading={loading} onRetry={refetch} />
          )}
        </View>
      </View>
      <BottomSheetFooter>
        <OutlineButton size="xl" variant="tertiary" onPress={onPrevButtonPress}>
          <OutlineButtonText>추가하지 않기</OutlineButtonText>
        </OutlineButton>
      </BottomSheetFooter>
    </>
  );
}

interface VacationAddFieldListItemProps {
  data: ResultOf<typeof vacationAddFieldListItemFragment>;
  isSelected: boolean;
  onPress: () => void;
}

/**
 * The number shown is all that the trip can draw, its own stored days included. It doesn't go down
 * with the days chosen in the form: a leave offered with 6 shows 6 even when 2 of them are drawn.
 * A leave without an expiry date gets no second line.
 */
function VacationAddFieldListItem({
  data: { name, amount, expiryDate },
  isSelected,
  onPress,
}: VacationAddFieldListItemProps) {
  return (
    <Pressable
      role="button"
      aria-pressed={isSelected}
      onPress={onPress}
      className={cn(
        'h-16 flex-row items-center justify-between border-b border-semantic-line-normal px-4',
        isSelected && 'bg-semantic-fill-primary-subtle',
      )}
    >
      <View className="max-w-[70%]">
        <Text numberOfLines={1}>{name}</Text>
        {expiryDate && (
          <Text className="text-caption1 text-semantic-text-alternative">
            {`${formatyyyyMMddInKorean(expiryDate)} 만료`}
          </Text>
        )}
      </View>
      <Text className="font-semibold">{`${amount}일`}</Text>
    </Pressable>
  );
}
