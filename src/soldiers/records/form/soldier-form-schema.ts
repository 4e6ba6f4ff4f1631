/*
 * Decides whether the form can be sent and narrows its loose values to one exact shape per kind.
 * The kind selects the branch, which then demands the types, rank or promotion dates that belong
 * to it. Whether the dates agree with each other isn't checked here.
 */
import { z } from 'zod';

import { ClsCode, GeneralSoldierType, NoncomType, OfficerType, SoldierKind } from '@/service-calendar/codes';
import type { KoreanText } from '@/translations/korean-text';

import { ThemeId } from '@/frame/soldier-record/theme-id';

/**
 * A form without a photo holds null and skips these checks. With one, only the status SUCCESS
 * passes both refinements.
 */
const profileImageSchema = z
  .object({
    /** The picture to show. */
    uri: z.string(),
    /** Its address once it is uploaded. */
    uploadedUrl: z.string().nullable(),
    status: z.enum(['UPLOADING', 'SUCCESS', 'ERROR']),
  })
  .refine(({ status }) => status !== 'UPLOADING', '이미지를 올리고 있어요.' satisfies KoreanText)
  .refine(({ status }) => status !== 'ERROR', '업로드에 실패한 사진을 다시 올려주세요.' satisfies KoreanText);

// People are told the first problem only: the order of the fields is the order of the problems.
const commonFields = {
  name: z
    .string()
    .trim()
    .min(1, '이름을 입력해 주세요.' satisfies KoreanText),
  startDate: z.date(),
  endDate: z.date(),
  themeId: z.enum(ThemeId),
  profileImage: profileImageSchema.nullable(),
  isCongratsNotificationOn: z.boolean(),
};

/**
 * The message also answers for a rank that was never chosen, where the value is undefined.
 */
const clsCodeSchema = z.enum(ClsCode, '계급을 선택해 주세요.' satisfies KoreanText);

/**
 * Objects drop keys they don't name, so a rank left over from another kind passes unnoticed and is
 * absent from a conscript's result.
 */
export const soldierFormSchema = z.discriminatedUnion('soldierKind', [
  z.object({
    ...commonFields,
    soldierKind: z.literal(SoldierKind.GeneralSoldier),
    soldierType: z.enum(GeneralSoldierType),
    clsPromotionDates: z.object({
      promotionDate0: z.date(),
      promotionDate1: z.date(),
      promotionDate2: z.date(),
    }),
  }),
  z.object({
    ...commonFields,
    soldierKind: z.literal(SoldierKind.Noncom),
    soldierType: z.enum(NoncomType),
    class: clsCodeSchema,
  }),
  z.object({
    ...commonFields,
    soldierKind: z.literal(SoldierKind.Officer),
    soldierType: z.enum(OfficerType),
    class: clsCodeSchema,
  }),
]);

export type SoldierFormResult = z.output<typeof soldierFormSchema>;
