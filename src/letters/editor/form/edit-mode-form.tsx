/*
 * Holds the form of the letter being written, with the schema that decides whether it can be sent.
 * The provider starts the form with empty texts and the first offered paper, ties a draft to it,
 * and hands both down. Parts of the editor read single fields through the hooks here, which need
 * the provider above them.
 */
import { useLocalSearchParams } from 'expo-router';
import { type ReactNode, useState } from 'react';
import { type Path, useForm, useFormContext, useWatch } from 'react-hook-form';
import { z } from 'zod';

import { Form } from '@/design/form/form';

import { CONTENT_MAX_LENGTH, type EditModeFormValues } from '../../records/letter';
import { defaultBackOf, useFrontLetterPaperListDataContext } from '../front-letter-paper-list-data';

import { DraftContext, useKeepDraft } from './use-keep-draft';

/**
 * Empty names pass, and content may not be empty. A paper that is still undefined fails, so a
 * letter without a back can't be sent.
 */
export const editModeFormSchema = z.object({
  to: z.string().trim(),
  from: z.string().trim(),
  content: z.string().min(1).max(CONTENT_MAX_LENGTH),
  frontLetterPaperId: z.number(),
  backLetterPaper: z.discriminatedUnion('type', [
    z.object({ type: z.literal('preset'), id: z.number() }),
    z.object({ type: z.literal('custom'), uri: z.string() }),
  ]),
});

export const useEditModeForm = () => useFormContext<EditModeFormValues>();

/**
 * Renders its caller again for changes of the named field, not for those of the others.
 */
export const useEditModeFormValue = <Name extends Path<EditModeFormValues>>(name: Name) =>
  useWatch<EditModeFormValues, Name>({ name });

/** The letter being written. What is typed is kept on the phone until it has been sent. */
export function EditModeFormProvider({ children }: { children: ReactNode }) {
  const { secureId } = useLocalSearchParams<{ secureId: string }>();
  // An empty list gives undefined here, and then both papers of the form start undefined.
  const [firstPaper] = useFrontLetterPaperListDataContext();
  // Read once: papers that arrive later don't change a letter that was begun.
  const [defaultValues] = useState(() => ({
    to: '',
    from: '',
    content: '',
    frontLetterPaperId: firstPaper?.id,
    backLetterPaper: defaultBackOf(firstPaper),
  }));
  const form = useForm<EditModeFormValues>({ defaultValues });
  return (
    <DraftContext value={useKeepDraft(form, secureId)}>
      <Form {...form}>{children}</Form>
    </DraftContext>
  );
}
