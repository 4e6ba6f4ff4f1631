/*
 * Shows in a bottom sheet what falls on the selected day: a trip, if there is one, and the
 * anniversaries. The container takes the records from the calendar's context, the day from the
 * store and the ref from its provider, looks up the day's entries and hands them to the sheet as
 * props. From the sheet a press leads either to the edit screen of the trip or to the create
 * screen for that day.
 */
import { BottomSheetView } from '@gorhom/bottom-sheet';
import { Pressable, View } from 'react-native';

import { SolidButton, SolidButtonText } from '@/design/button/solid-button';
import { TextButton, TextButtonText } from '@/design/button/text-button';
import {
  BottomSheet,
  BottomSheetBody,
  BottomSheetFooter,
  BottomSheetHeader,
  BottomSheetHeaderText,
  type useBottomSheetRef,
} from '@/design/sheet/bottom-sheet';
import { Text } from '@/design/text/text';
import { LogEvent, logEvent } from '@/frame/analytics/log-event';
import type { ResultOf } from '@/frame/data/graphql';
import { useOpenScreen } from '@/frame/routing/use-open-screen';
import { type AnniversaryType, AnniversaryTypeLabelMap } from '@/service-calendar/anniversaries';

import { formatDayWithDots, formatDayWithWeekday } from '../calendar/day-texts';
import type { vacationScheduleListItemFragment } from '../records/trip-fragments';
import { getVacationScheduleForDate } from '../records/trips';

import { useCalendarListContext } from './calendar-list-context';
import {
  useDayDetailBottomSheetRefContext,
  useSelectedDateString,
} from './day-detail-bottom-sheet-providers';
import { VacationScheduleListItem } from './vacation-schedule-list-item';

/** The day sheet of the calendar around it. */
export function DayDetailBottomSheetContainer() {
  // This context has empty defaults, so without a calendar around it the sheet finds no trips and
  // no anniversaries and still renders.
  const { anniversaries, vacationScheduleList } = useCalendarListContext();
  const { dayDetailBottomSheetRef } = useDayDetailBottomSheetRefContext();
  // Null until a day has been chosen. The sheet is rendered in that state too, so the lookup below
  // turns both a null day and a day without anniversaries into an empty list.
  const selectedDateString = useSelectedDateString();
  return (
    <DayDetailBottomSheet
      ref={dayDetailBottomSheetRef}
      selectedDateString={selectedDateString}
      vacationSchedule={getVacationScheduleForDate({
        data: vacationScheduleList,
        dateString: selectedDateString,
      })}
      anniversaryTypes={(selectedDateString !== null && anniversaries.get(selectedDateString)) || []}
    />
  );
}

interface DayDetailBottomSheetProps {
  /**
   * The same ref that useShowDay presents; the sheet itself uses it to dismiss.
   */
  ref: ReturnType<typeof useBottomSheetRef>;
  selectedDateString: string | null;
  /**
   * Decides the footer as well: with a trip the footer has no buttons, without one it offers to
   * register a trip or to close.
   */
  vacationSchedule: ResultOf<typeof vacationScheduleListItemFragment> | null | undefined;
  /**
   * The types serve as list keys, so a type may stand only once in a day's list.
   */
  anniversaryTypes: readonly AnniversaryType[];
}

export function DayDetailBottomSheet({
  ref,
  selectedDateString,
  vacationSchedule,
  anniversaryTypes,
}: DayDetailBottomSheetProps) {
  const openScreen = useOpenScreen();

  // The event is sent without waiting for it, so logging doesn't hold up the press. The sheet is
  // dismissed before the screen opens, or it could still be up when the user comes back.
  const edit = (id: number) => {
    void logEvent(LogEvent.cl.vacaSchedEditInCalDetail);
    ref.current?.dismiss();
    openScreen({ pathname: '/vacation/schedule/[id]/edit', params: { id } });
  };
  // Takes the same steps as edit. The chosen day goes along as a parameter, for instance
  // dateString "2025-03-10"; without a day the parameter is left out, so the create screen gets no
  // null.
  const register = () => {
    void logEvent(LogEvent.cl.vacaSchedRegInCalDetail);
    ref.current?.dismiss();
    openScreen({
      pathname: '/vacation/schedule/create',
      params: selectedDateString === null ? {} : { dateString: selectedDateString },
    });
  };

  // The header shows "-" while no day is chosen, since formatDayWithWeekday needs a real day to
  // cut into parts.
  return (
    <BottomSheet ref={ref}>
      <BottomSheetView>
        <BottomSheetHeader>
          <BottomSheetHeaderText>
            {selectedDateString === null ? '-' : formatDayWithWeekday(selectedDateString)}
          </BottomSheetHeaderText>
        </BottomSheetHeader>
        <BottomSheetBody>
          {vacationSchedule && (
            <Pressable
              role="button"
              className="active:bg-semantic-fill-interactive-quaternary"
              onPress={() => edit(vacationSchedule.id)}
            >
              <VacationScheduleListItem data={vacationSchedule} />
            </Pressable>
          )}
          {anniversaryTypes.map((type) => (
            <AnniversaryListItem key={type} anniversaryType={type} dateString={selectedDateString} />
          ))}
        </BottomSheetBody>
        <BottomSheetFooter>
          {!vacationSchedule && (
            <>
              <SolidButton size="xl" onPress={register}>
                <SolidButtonText>휴가 일정 등록하기</SolidButtonText>
              </SolidButton>
              <TextButton variant="tertiary" onPress={() => ref.current?.dismiss()}>
                <TextButtonText>닫기</TextButtonText>
              </TextButton>
            </>
          )}
        </BottomSheetFooter>
      </BottomSheetView>
    </BottomSheet>
  );
}

interface AnniversaryListItemProps {
  anniversaryType: AnniversaryType;
  /**
   * Null has to be allowed because the sheet's own day can be null.
   */
  dateString: string | null;
}

/**
 * Writes the day with dots, "2025. 03. 10", where the sheet's header has the weekday form. Both
 * texts are held to one line, as the row has a fixed height.
 */
function AnniversaryListItem({ anniversaryType, dateString }: AnniversaryListItemProps) {
  return (
    <View className="h-[90px] justify-center gap-1 border-b border-semantic-line-normal px-4">
      <Text numberOfLines={1} className="font-semibold text-title3">
        {AnniversaryTypeLabelMap[anniversaryType]}
      </Text>
      <Text numberOfLines={1} className="text-label2 text-semantic-text-alternative">
        {dateString === null ? '-' : formatDayWithDots(dateString)}
      </Text>
    </View>
  );
}
