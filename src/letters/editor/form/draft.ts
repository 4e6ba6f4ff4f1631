import { createAutosave } from '@/frame/forms/autosave';

import type { EditModeFormValues } from '../../records/letter';
import { findTemporaryLetter, useTemporaryLetterStore } from '../../records/temporary-letter';

/** Keeps a letter on the phone while it is written. */
export function createDraft(secureId: string, userId: string | null) {
  const { change, cancel, keepUnsaved } = createAutosave((values: EditModeFormValues) =>
    useTemporaryLetterStore.getState().actions.update(secureId, userId, values),
  );
  return {
    /** Keeps the values after a pause; those of an unchanged letter not at all. */
    change: (values: EditModeFormValues, isDirty: boolean) => (isDirty ? change(values) : cancel()),
    /** Keeps them now. */
    keep(values: EditModeFormValues) {
      change(values);
      keepUnsaved();
      return values;
    },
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
