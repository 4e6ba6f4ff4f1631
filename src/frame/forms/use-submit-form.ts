import { useTranslation } from 'react-i18next';
import type { z } from 'zod';

import { AlertDialog } from '@/design/toast/alert-dialog';
import { useOneAtATime } from '@/design/use-one-at-a-time';
import type { KoreanText } from '@/translations/korean-text';

import { getErrorMessage } from '../errors/handlers';

interface SubmitOptions<Schema extends z.ZodType> {
  schema: Schema;
  /** Read when the person saves. */
  getValues: () => unknown;
  save: (values: z.output<Schema>) => Promise<unknown>;
  /** What to tell for a failure that `save` didn't handle, by its message. */
  problems?: Readonly<Record<string, KoreanText>>;
  /** Lifts what is told above a bar at the bottom. */
  bottomOffset?: number;
}

/** Checks a form, tells its first problem, and saves it once however often the button is pressed. */
export function useSubmitForm<Schema extends z.ZodType>({
  schema,
  getValues,
  save,
  problems = {},
  bottomOffset,
}: SubmitOptions<Schema>) {
  const { t } = useTranslation();
  const { run, isBusy } = useOneAtATime();
  const place = bottomOffset !== undefined && { bottomOffset };

  const check = () => {
    const result = schema.safeParse(getValues());
    if (result.success) return result;
    const message = getErrorMessage(result.error);
    AlertDialog.warning({ title: t(message, message), ...place });
    return undefined;
  };

  const submit = () => {
    if (isBusy) return;
    const checked = check();
    if (!checked) return;
    void run(() => save(checked.data)).catch((error: unknown) => {
      const problem = problems[getErrorMessage(error)];
      if (problem !== undefined) AlertDialog.warning({ title: t(problem), ...place });
      else AlertDialog.error({ title: t('문제가 발생했습니다. 나중에 다시 시도해 주세요.'), ...place });
    });
  };
  return {
    /** For a form about which something else has to be asked first: answers nothing when it has a problem. */
    check,
    submit,
    isSubmitting: isBusy,
  };
}
