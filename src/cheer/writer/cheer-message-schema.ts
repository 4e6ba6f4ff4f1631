import { z } from 'zod';

export const MIN_CHEER_MESSAGE_LENGTH = 20;

/** The title counts without the blanks around it, the message as typed. */
export const createCheerMessageFormSchema = z.object({
  title: z.string().trim().max(100),
  contents: z.string().min(MIN_CHEER_MESSAGE_LENGTH).trim(),
});

export type CheerMessageFormValues = z.input<typeof createCheerMessageFormSchema>;
export type CheckedCheerMessage = z.output<typeof createCheerMessageFormSchema>;
