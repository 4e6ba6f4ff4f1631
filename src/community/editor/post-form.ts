import { type Path, type PathValue, useFormContext, useWatch } from 'react-hook-form';

import type { PostFormValues } from './post-form-schema';

export const usePostForm = () => useFormContext<PostFormValues>();

/** A field of the post under the pen, and how to change it. */
export function usePostField<Name extends Path<PostFormValues>>(name: Name) {
  const { setValue } = usePostForm();
  const value = useWatch<PostFormValues, Name>({ name });
  const change = (next: PathValue<PostFormValues, Name>) => setValue(name, next, { shouldDirty: true });
  return [value, change] as const;
}
