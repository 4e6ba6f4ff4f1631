/*
 * Keeps the front and back that are being tried, apart from the form that holds the letter's own.
 * The provider starts the store from the form, and a component inside it copies the form's papers
 * in again whenever the person is writing. The choosing tiles write here, and the decorating
 * header carries the result to the form.
 */
import { type ReactNode, useEffect } from 'react';

import { createProvidedStore } from '@/frame/storage/provided';

import type { EditModeFormValues } from '../../records/letter';
import { useEditModeFormValue } from '../form/edit-mode-form';
import { useMode } from '../mode-store';

type Papers = Pick<EditModeFormValues, 'frontLetterPaperId' | 'backLetterPaper'>;

interface DecorateModeTempStore extends Papers {
  actions: {
    setFrontLetterPaperId: (id: Papers['frontLetterPaperId']) => void;
    setBackLetterPaper: (choice: Papers['backLetterPaper']) => void;
  };
}

/**
 * The provider's props supply the first papers; later changes of the form come in through
 * FollowLetter.
 */
const { Provider, useSelect } = createProvidedStore<DecorateModeTempStore, Papers>(
  'Missing DecorateModeTempStoreProvider',
  ({ frontLetterPaperId, backLetterPaper }) =>
    (set) => ({
      frontLetterPaperId,
      backLetterPaper,
      actions: {
        setFrontLetterPaperId: (id) => set({ frontLetterPaperId: id }),
        setBackLetterPaper: (choice) => set({ backLetterPaper: choice }),
      },
    }),
);

export const useFrontLetterPaperId = () => useSelect((state) => state.frontLetterPaperId);
export const useBackLetterPaper = () => useSelect((state) => state.backLetterPaper);
export const useDecorateModeTempActions = () => useSelect((state) => state.actions);

/** Papers that are tried on the letter. It takes them only when the person saves. */
export function DecorateModeTempStoreProvider({ children }: { children: ReactNode }) {
  const frontLetterPaperId = useEditModeFormValue('frontLetterPaperId');
  const backLetterPaper = useEditModeFormValue('backLetterPaper');
  return (
    <Provider frontLetterPaperId={frontLetterPaperId} backLetterPaper={backLetterPaper}>
      <FollowLetter frontLetterPaperId={frontLetterPaperId} backLetterPaper={backLetterPaper} />
      {children}
    </Provider>
  );
}

/** Each trying begins with the letter's own papers. */
function FollowLetter({ frontLetterPaperId, backLetterPaper }: Papers) {
  // This is a component and not part of the provider's body, because the store's actions can be
  // read only below Provider.
  const isWriting = useMode() === 'edit';
  const { setFrontLetterPaperId, setBackLetterPaper } = useDecorateModeTempActions();
  useEffect(() => {
    // While papers are tried the copying rests, so a change in the form cannot overwrite the
    // trial. It resumes on the return to edit mode: after a cancel it discards the trial, after a
    // save it finds the same papers.
    if (!isWriting) return;
    setFrontLetterPaperId(frontLetterPaperId);
    setBackLetterPaper(backLetterPaper);
  }, [isWriting, frontLetterPaperId, backLetterPaper, setFrontLetterPaperId, setBackLetterPaper]);
  return null;
}
