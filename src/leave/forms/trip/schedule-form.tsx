import { type ReactNode, useState } from 'react';
import { FormProvider, type Path, useForm, useFormContext, useWatch } from 'react-hook-form';
import { z } from 'zod';

import type { ResultOf } from '@/frame/data/graphql';
import type { editScheduleFormFragment } from '@/leave/records/trip-fragments';
import { dayInKorea, toStoredDate } from '@/service-calendar/day-keys';

const vacationUsageSchema = z.object({
  vacationId: z.int(),
  /** Days drawn from the leave. */
  amount: z.int().min(0),
  /** The most that can be drawn. */
  remainingAmount: z.number(),
  name: z.string(),
});

export type VacationUsage = z.output<typeof vacationUsageSchema>;

export const vacationScheduleFormSchema = z.object({
  name: z.string().trim(),
  /** "yyyy-MM-dd". The last day follows from it and the days drawn. */
  startDate: z.string('날짜를 선택해 주세요.'),
  vacationUsages: z.array(vacationUsageSchema),
});

type ScheduleResult = z.output<typeof vacationScheduleFormSchema>;
type ScheduleFormValues = Omit<ScheduleResult, 'startDate'> & { startDate: string | null };

export const useScheduleForm = () => useFormContext<ScheduleFormValues>();

export const useScheduleFormValue = <Name extends Path<ScheduleFormValues>>(name: Name) =>
  useWatch<ScheduleFormValues, Name>({ name });

/** How many days the trip lasts. */
export const useTotalDays = () =>
  useScheduleFormValue('vacationUsages').reduce((total, { amount }) => total + amount, 0);

interface CreateScheduleFormProviderProps {
  /** The first day, when one is known already. */
  dateString: string | null;
  children: ReactNode;
}

export function CreateScheduleFormProvider({ dateString, children }: CreateScheduleFormProviderProps) {
  const [defaultValues] = useState<ScheduleFormValues>(() => ({
    name: '',
    startDate: dateString,
    vacationUsages: [],
  }));
  return <FormProvider {...useForm({ defaultValues })}>{children}</FormProvider>;
}

interface EditScheduleFormProviderProps {
  /** Read once: a later answer of the server doesn't disturb what the person is changing. */
  data: ResultOf<typeof editScheduleFormFragment>;
  children: ReactNode;
}

export function EditScheduleFormProvider({ data, children }: EditScheduleFormProviderProps) {
  const [defaultValues] = useState<ScheduleFormValues>(() => ({
    name: data.name,
    startDate: dayInKorea(data.startDate),
    vacationUsages: data.userVacationUsages.map(({ userVacationId, amount, userVacation }) => ({
      vacationId: userVacationId,
      amount,
      // The trip's own days can be drawn again.
      remainingAmount: amount + (userVacation?.amount ?? 0),
      name: userVacation?.name ?? '',
    })),
  }));
  return <FormProvider {...useForm({ defaultValues })}>{children}</FormProvider>;
}

/** "2박 3일", or nothing for a trip without days. */
export function getVacationDuration(total: number) {
  if (total === 0) return undefined;
  return total === 1 ? '1일' : `${total - 1}박 ${total}일`;
}

/** What is sent. Leaves of which no day is drawn stay in the trip. */
export const toScheduleInput = ({ name, startDate, vacationUsages }: ScheduleResult) => ({
  name: name || `${startDate.slice(5, 7)}월 ${startDate.slice(8)}일 휴가`,
  startDate: toStoredDate(startDate),
  type: 'MILITARY_VACATION' as const,
  vacationUsages: vacationUsages.map(({ vacationId, amount }) => ({ vacationId, amount })),
});
