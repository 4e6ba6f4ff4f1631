/*
 * Defines the values of the leave form, the two providers that fill it, and the conversion to what
 * is sent. Creating starts from fixed defaults and editing from the stored leave, but both yield
 * the same shape, so the fields and the conversion needn't know which it is. In the form, dates
 * are plain days, and they become instants on sending.
 */
import { type ReactNode, useState } from 'react';
import { FormProvider, type Path, useForm, useFormContext, useWatch } from 'react-hook-form';
import { z } from 'zod';

import type { ResultOf } from '@/frame/data/graphql';
import type { editVacationFormFragment } from '@/leave/records/leave-fragments';
import { dayInKorea, dayOnDevice, toStoredDate } from '@/service-calendar/day-keys';
import { VacationType, VacationTypeLabelMap } from '@/service-calendar/leave';

export const vacationFormSchema = z.object({
  name: z.string().trim(),
  type: z.enum(VacationType),
  totalAmount: z.number(),
  /** Days as "yyyy-MM-dd". */
  receivedDate: z.string(),
  /** Null when the leave never expires. */
  expiryDate: z.string().nullable(),
});

export type VacationFormValues = z.output<typeof vacationFormSchema>;

export const useVacationForm = () => useFormContext<VacationFormValues>();

/**
 * Subscribes to one field, so the component renders again when that value changes. The type of the
 * result follows from the name.
 */
export const useVacationFormValue = <Name extends Path<VacationFormValues>>(name: Name) =>
  useWatch<VacationFormValues, Name>({ name });

export function CreateVacationFormProvider({ children }: { children: ReactNode }) {
  // The initializer runs on the first render alone, so the defaults stay the same object and
  // "today" doesn't shift while the form is open.
  const [defaultValues] = useState<VacationFormValues>(() => ({
    name: '',
    type: VacationType.REWARD_LEAVE,
    totalAmount: 1,
    receivedDate: dayOnDevice(Date.now()),
    expiryDate: null,
  }));
  return <FormProvider {...useForm({ defaultValues })}>{children}</FormProvider>;
}

interface EditVacationFormProviderProps {
  /** Read once: a later answer of the server doesn't disturb what the person is changing. */
  data: ResultOf<typeof editVacationFormFragment>;
  children: ReactNode;
}

export function EditVacationFormProvider({ data, children }: EditVacationFormProviderProps) {
  // Stored instants are read as days in Korea, which reverses toStoredDate: 2024-03-01T15:00Z
  // becomes 2024-03-02, whatever the time zone of the device. A missing expiry date stays null.
  const [defaultValues] = useState<VacationFormValues>(() => ({
    name: data.name,
    type: data.type,
    totalAmount: data.totalAmount,
    receivedDate: dayInKorea(data.receivedDate),
    expiryDate: data.expiryDate && dayInKorea(data.expiryDate),
  }));
  return <FormProvider {...useForm({ defaultValues })}>{children}</FormProvider>;
}

/** What is sent. The back-end takes a missing expiry date for "never", also in place of a stored one. */
export const toVacationInput = ({
  name,
  type,
  totalAmount,
  receivedDate,
  expiryDate,
}: VacationFormValues) => ({
  name: name || VacationTypeLabelMap[type],
  type,
  totalAmount,
  receivedDate: toStoredDate(receivedDate),
  ...(expiryDate !== null && { expiryDate: toStoredDate(expiryDate) }),
});
