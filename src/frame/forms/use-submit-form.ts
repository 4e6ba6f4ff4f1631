import { useRef, useState } from 'react';
import { useTranslation } from 'react-i18next';
import type { z } from 'zod';

import { AlertDialog } from '@/design/toast/alert-dialog';

import { getErrorMessage } from '../errors/handlers';

interface SubmitOptions<Schema extends z.ZodType> {
  schema: Schema;
  /** Read when the person saves. */
  getValues: () => unknown;
  save: (values: z.output<Schema>) => Promise<unknown>;
  /** What to tell for a failure that `save` didn't handle, by its message. */
  problems?: Readonly<Record<string, string>>;
}

/** Checks a form, tells its first problem, and saves it once however often the button is pressed. */
export function useSubmitForm<Schema extends z.ZodType>({
  schema,
  getValues,
  save,
  problems = {},
}: SubmitOptions<Schema>) {
  const { t } = useTranslation();
  const [isSubmitting, setIsSubmitting] = useState(false);
  // A second press can come before the button is drawn as busy.
  const isLocked = useRef(false);

  const submit = async () => {
    if (isLocked.current) return;
    const check = schema.safeParse(getValues());
    if (!check.success) {
      AlertDialog.warning({ title: t(getErrorMessage(check.error)) });
      return;
    }
    isLocked.current = true;
    setIsSubmitting(true);
    try {
      await save(check.data);
    } catch (error) {
      const problem = problems[getErrorMessage(error)];
      if (problem !== undefined) AlertDialog.warning({ title: t(problem) });
      else AlertDialog.error({ title: t('문제가 발생했습니다. 나중에 다시 시도해 주세요.') });
    } finally {
      isLocked.current = false;
      setIsSubmitting(false);
    }
  };
  return { submit: () => void submit(), isSubmitting };
}
