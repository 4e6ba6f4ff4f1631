import { z } from 'zod';

export const editMailboxFormSchema = z.object({
  name: z.string().trim().min(1),
  /** The stored picture, one from the phone that isn't uploaded yet, or null for the bear. */
  imageUri: z.string().nullable(),
});
export type EditMailboxFormValues = z.output<typeof editMailboxFormSchema>;
