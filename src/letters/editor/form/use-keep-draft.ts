import { useEffect, useState } from 'react';
import type { UseFormReturn } from 'react-hook-form';

import { useKeepUnsaved } from '@/frame/forms/use-keep-unsaved';
import { createProvidedContext } from '@/frame/storage/provided';

import type { EditModeFormValues } from '../../records/letter';

import { createDraft } from './draft';

export const [DraftContext, useDraft] = createProvidedContext<ReturnType<typeof createDraft>>(
  'Missing EditModeFormProvider',
);

export function useKeepDraft({ subscribe }: UseFormReturn<EditModeFormValues>, secureId: string) {
  const [draft] = useState(() => createDraft(secureId));

  useEffect(
    () =>
      subscribe({
        formState: { values: true, isDirty: true },
        callback: ({ values, isDirty = false }) => draft.change({ ...values }, isDirty),
      }),
    [draft, subscribe],
  );
  useKeepUnsaved(draft.keepUnsaved);
  return draft;
}
