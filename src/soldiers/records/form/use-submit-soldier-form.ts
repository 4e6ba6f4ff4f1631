import { useFormState } from 'react-hook-form';
import { useTranslation } from 'react-i18next';

import { AlertDialog } from '@/design/toast/alert-dialog';
import { getErrorMessage } from '@/frame/errors/handlers';

import { useSoldierForm } from './soldier-form';
import { type SoldierFormResult, soldierFormSchema } from './soldier-form-schema';

const DATE_PROBLEMS = new Map([
  ['CUSTOMED_CLS_PROMOTION_DATES_ERROR', '다시 진급일을 조정해주세요.'],
  ['CUSTOMED_END_DATE_ERROR', '전역일을 올바르게 조정해주세요.'],
]);

/** Checks the form and hands it to `save`; whatever is wrong with it, the person is told. */
export function useSubmitSoldierForm(save: (values: SoldierFormResult) => Promise<void>) {
  const { t } = useTranslation();
  const { control, getValues, handleSubmit } = useSoldierForm();
  const { isSubmitting } = useFormState({ control });

  const submit = handleSubmit(async () => {
    const check = soldierFormSchema.safeParse(getValues());
    if (!check.success) return AlertDialog.warning({ title: t(getErrorMessage(check.error)) });
    try {
      await save(check.data);
    } catch (error) {
      const problem = DATE_PROBLEMS.get(getErrorMessage(error));
      if (problem) AlertDialog.warning({ title: t(problem) });
      else AlertDialog.error({ title: t('문제가 발생했습니다. 나중에 다시 시도해 주세요.') });
    }
  });
  return { submit: () => void submit(), isSubmitting };
}
