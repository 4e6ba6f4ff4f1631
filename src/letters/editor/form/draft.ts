import type { EditModeFormValues } from '../../records/letter';
import { findTemporaryLetter, useTemporaryLetterStore } from '../../records/temporary-letter';

/** How long a person pauses before what they typed is kept. */
const PAUSE = 1000;

/** Keeps a letter on the phone while it is written. */
export function createDraft(secureId: string, userId: string | null) {
  let unsaved: EditModeFormValues | null = null;
  let timer: ReturnType<typeof setTimeout> | undefined;

  function keep(values: EditModeFormValues) {
    clearTimeout(timer);
    unsaved = null;
    useTemporaryLetterStore.getState().actions.update(secureId, userId, values);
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
      // Compared as text: a letter that another tab has kept is an equal object, but never the same one.
      if (JSON.stringify(findTemporaryLetter(secureId, userId)) === JSON.stringify(sent)) {
        useTemporaryLetterStore.getState().actions.reset(secureId, userId);
      }
    },
  };
}
