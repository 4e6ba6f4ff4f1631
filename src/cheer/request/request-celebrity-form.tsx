/*
 * Sets up the request form, gives its fields to the rows and keeps a draft of them. The defaults
 * are made once from the route's category and today's date; after that the rows read through
 * useRequestCelebrityFormValue and write through useChangeField. Each such write marks the form as
 * dirty and validates it, and the dirty mark is what lets Autosave store the values. The provider
 * has to stand inside the category list's context, with at least one category in it.
 */
import { zodResolver } from '@hookform/resolvers/zod';
import { useLocalSearchParams } from 'expo-router';
import { type ReactNode, useEffect, useState } from 'react';
import { FormProvider, type Path, useForm, useFormContext, useFormState, useWatch } from 'react-hook-form';
import type { z } from 'zod';

import { createAutosave } from '@/frame/forms/autosave';
import { useKeepUnsaved } from '@/frame/forms/use-keep-unsaved';
import { parseRouteId } from '@/frame/routing/route-id';
import { onceHydrated } from '@/frame/storage/persisted';
import { GeneralSoldierType } from '@/service-calendar/codes';
import { Army } from '@/service-calendar/general-soldier';
import { TIMEZONE_LOCAL } from '@/service-calendar/zone';

import { type CelebrityType, useCelebrityCategoryListContext } from './celebrity-category-list';
import {
  type CheckedRequest,
  type RequestCelebrityFormValues,
  requestCelebrityFormSchema,
} from './request-celebrity-form-schema';
import {
  temporaryRequestCelebrityStore,
  useTemporaryRequestCelebrityActions,
} from './temporary-request-celebrity';

export const useRequestCelebrityForm = () => useFormContext<RequestCelebrityFormValues>();

/**
 * Renders the calling component again when this one field changes, not for the others.
 */
export const useRequestCelebrityFormValue = <Name extends Path<RequestCelebrityFormValues>>(name: Name) =>
  useWatch<RequestCelebrityFormValues, Name>({ name });

/** Sets a field as a person does. */
export function useChangeField() {
  const { setValue } = useRequestCelebrityForm();
  // setValue does neither by itself: without shouldDirty no draft would be kept, and without
  // shouldValidate the field's message would lag behind its value.
  return ((name, value) =>
    setValue(name, value, { shouldDirty: true, shouldValidate: true })) as typeof setValue;
}

function createDefaults(
  categories: readonly CelebrityType[],
  wantedId: number | undefined,
): RequestCelebrityFormValues {
  // An id that is missing or not in the list falls back to the first category.
  const category = categories.find(({ id }) => id === wantedId) ?? categories[0];
  if (!category) throw new Error('There is no category to choose');
  // Copies just the three fields that the schema knows, so anything else an entry carries stays
  // out of the form and its draft.
  const { id, name, enName } = category;
  const soldier = new Army({ startDate: new Date(), timezone: TIMEZONE_LOCAL });
  return {
    celebrityType: { id, name, enName },
    soldierType: GeneralSoldierType.Army,
    startDate: soldier.startDate(),
    endDate: soldier.endDate(),
    // Named, so that an emptied field counts as unchanged.
    name: undefined,
    englishName: undefined,
    birthName: undefined,
    groupName: undefined,
    keywords: undefined,
  };
}

export function RequestCelebrityFormProvider({ children }: { children: ReactNode }) {
  const { id } = useLocalSearchParams<{ id?: string }>();
  const { celebrityCategoryList } = useCelebrityCategoryListContext();
  // Kept in state so that later renders don't build new defaults with a new current time. A
  // category list or route id that changes afterwards has no effect on the form.
  const [defaultValues] = useState(() => createDefaults(celebrityCategoryList, parseRouteId(id)));
  const form = useForm({
    defaultValues,
    mode: 'onChange',
    resolver: zodResolver(
      requestCelebrityFormSchema as z.ZodType<CheckedRequest, RequestCelebrityFormValues>,
    ),
  });
  return (
    <FormProvider {...form}>
      <Autosave />
      {children}
    </FormProvider>
  );
}

/** Keeps what was changed on the device, until the first attempt to send it. */
function Autosave() {
  const { getValues } = useRequestCelebrityForm();
  const { isDirty, isSubmitted } = useFormState<RequestCelebrityFormValues>();
  const values = useWatch<RequestCelebrityFormValues>();
  const { update } = useTemporaryRequestCelebrityActions();
  // One instance for the component's whole life: cancel has to reach the same object that was
  // given the change.
  const [autosave] = useState(() =>
    createAutosave((request: RequestCelebrityFormValues) =>
      onceHydrated(temporaryRequestCelebrityStore, () => update(request)),
    ),
  );

  useEffect(() => {
    // The watched values are a dependency only to run this on each edit; what is stored is a fresh
    // copy from getValues. Going back to the defaults clears isDirty and so cancels. isSubmitted
    // stays true after an attempt that failed, so later edits aren't stored either.
    if (isDirty && !isSubmitted) autosave.change({ ...getValues() });
    else autosave.cancel();
  }, [autosave, values, isDirty, isSubmitted, getValues]);
  useKeepUnsaved(autosave.keepUnsaved);
  return null;
}
