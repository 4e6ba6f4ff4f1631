import { useNavigation } from 'expo-router';
import { useEffect, useState } from 'react';
import type { UseFormReturn } from 'react-hook-form';

import { watchForeground } from '@/device/foreground';
import { createProvidedContext } from '@/frame/storage/provided';

import type { EditModeFormValues } from '../../records/letter';
import { useTemporaryLetterStore } from '../../records/temporary-letter';

/** How long a person pauses before what they typed is kept. */
const PAUSE = 1000;

/** Keeps a letter on the phone while it is written. */
export function createDraft(secureId: string) {
  let unsaved: EditModeFormValues | null = null;
  let timer: ReturnType<typeof setTimeout> | undefined;

  function keep(values: EditModeFormValues) {
    clearTimeout(timer);
    unsaved = null;
    useTemporaryLetterStore.getState().actions.update(secureId, values);
    return values;
  }
  const keepUnsaved = () => void (unsaved && keep(unsaved));

  return {
    /** Keeps the values after a pause; those of an unchanged letter not at all. */
    change(values: EditModeFormValues, isDirty: boolean) {
      clearTimeout(timer);
      unsaved = isDirty ? values : null;
      if (isDirty) timer = setTimeout(keepUnsaved, PAUSE);
    },
    /** Keeps them now. */
    keep,
    /** Keeps what the pause still holds back. */
    keepUnsaved,
    /** Forgets a letter that was kept and then sent, unless more has been written since. */
    forget(sent: EditModeFormValues) {
      keepUnsaved();
      const { temporaryLetter, actions } = useTemporaryLetterStore.getState();
      if (temporaryLetter.get(secureId) === sent) actions.reset(secureId);
    },
  };
}

export const [DraftContext, useDraft] = createProvidedContext<ReturnType<typeof createDraft>>(
  'Missing EditModeFormProvider',
);

export function useKeepDraft({ subscribe }: UseFormReturn<EditModeFormValues>, secureId: string) {
  const navigation = useNavigation();
  const [draft] = useState(() => createDraft(secureId));

  useEffect(() => {
    const unsubscribe = subscribe({
      formState: { values: true, isDirty: true },
      callback: ({ values, isDirty = false }) => draft.change({ ...values }, isDirty),
    });
    // The system may end an app that nobody looks at.
    const stopWatching = watchForeground({ onLeave: draft.keepUnsaved, onReturn: () => undefined });
    const stopListening = navigation.addListener('beforeRemove', draft.keepUnsaved);
    return () => {
      unsubscribe();
      stopWatching();
      stopListening();
      draft.keepUnsaved();
    };
  }, [draft, navigation, subscribe]);
  return draft;
}
