/*
 * Gives the shared mutation error handler a warning for each refusal that a trip can meet, shown
 * at the caller's offset.
 */
import { AlertDialog } from '@/design/toast/alert-dialog';
import { useCreateMutationErrorHandler } from '@/frame/errors/handlers';

/**
 * The keys have to equal the error codes exactly, since they become the keys of the handlers.
 */
const REFUSALS = {
  VACATION_DURATION_INVALID_ERROR: '선택하신 날짜에는 이미 등록된 휴가가 있어요.',
  VACATION_NOT_RECEIVED_ERROR: '휴가 받은 날 이후부터 일정을 등록할 수 있어요.',
  VACATION_EXPIRED_ERROR: '휴가 만료일 이전에만 일정을 등록할 수 있어요.',
};

/** Tells why a trip can't be planned like this. */
export function useScheduleErrorHandler(bottomOffset: number) {
  const handlers = Object.fromEntries(
    Object.entries(REFUSALS).map(([code, title]) => [
      code,
      () => AlertDialog.warning({ title, bottomOffset }),
    ]),
  );
  return useCreateMutationErrorHandler({ handlers, bottomOffset });
}
