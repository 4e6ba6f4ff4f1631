import { useSubmitForm } from '@/frame/forms/use-submit-form';

import { useSoldierForm } from './soldier-form';
import { type SoldierFormResult, soldierFormSchema } from './soldier-form-schema';

const problems = {
  CUSTOMED_CLS_PROMOTION_DATES_ERROR: '다시 진급일을 조정해주세요.',
  CUSTOMED_END_DATE_ERROR: '전역일을 올바르게 조정해주세요.',
} as const;

/** Checks the form and hands it to `save`; whatever is wrong with it, the person is told. */
export function useSubmitSoldierForm(save: (values: SoldierFormResult) => Promise<void>) {
  const { getValues } = useSoldierForm();
  return useSubmitForm({ schema: soldierFormSchema, getValues, save, problems });
}
