/*
 * Ties a form to a draft: changes of the form's values are passed on to be kept, and the draft is
 * shared through a context with whoever sends the letter.
 */
import { useEffect, useState } from 'react';
import type { UseFormReturn } from 'react-hook-form';

import { useKeepUnsaved } from '@/frame/forms/use-keep-unsaved';
import { useAuthTokenStore } from '@/frame/session/auth-token-store';
import { createProvidedContext } from '@/frame/storage/provided';

import type { EditModeFormValues } from '../../records/letter';

import { createDraft } from './draft';

export const [DraftContext, useDraft] = createProvidedContext<ReturnType<typeof createDraft>>(
  'Missing EditModeFormProvider',
);

/**
 * The draft is made once, for the secureId and user of the first render; later values of either
 * don't move it.
 */
export function useKeepDraft({ subscribe }: UseFormReturn<EditModeFormValues>, secureId: string) {
  // Whoever signs out here leaves the letter as their own.
  const [draft] = useState(() => createDraft(secureId, useAuthTokenStore.getState().currentUserId));

  useEffect(
    () =>
      subscribe({
        formState: { values: true, isDirty: true },
        // The draft gets a copy of its own, apart from the form's object. A missing isDirty counts
        // as unchanged, which cancels a pending save.
        callback: ({ values, isDirty = false }) => draft.change({ ...values }, isDirty),
      }),
    [draft, subscribe],
  );
  useKeepUnsaved(draft.keepUnsaved);
  return draft;
}
