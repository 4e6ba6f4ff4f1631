import { z } from 'zod';

import { GeneralSoldierType } from '@/service-calendar/codes';
import type { KoreanText } from '@/translations/korean-text';

export const MAX_KEYWORDS = 5;

// Punctuation and symbols are part of many a stage name.
const KOREAN = /^[가-힣ㄱ-ㅣ0-9\p{P}\p{S}]*$/u;
const LATIN = /^[A-Za-z0-9\s\p{P}\p{S}]*$/u;

/** A field that is only missing says nothing: the button stays disabled. */
const silent = { error: () => '' };
const text = z.string(silent).trim().min(1, silent);

export const requestCelebrityFormSchema = z.object({
  /** The local address of the photo. */
  profileImage: z.string(silent),
  celebrityType: z.object({ id: z.int(), name: z.string(), enName: z.string() }),
  name: text.regex(KOREAN, '예명을 한글로 입력해 주세요.' satisfies KoreanText),
  englishName: text.regex(LATIN, '예명(영어)를 영어로 입력해 주세요.' satisfies KoreanText),
  birthName: text.regex(KOREAN, '본명을 한글로 입력해 주세요.' satisfies KoreanText),
  groupName: text,
  birthDate: z.date(silent),
  soldierType: z.enum(GeneralSoldierType),
  startDate: z.date(),
  endDate: z.date(),
  keywords: z.array(z.string().trim()).max(MAX_KEYWORDS).optional(),
});

export type CheckedRequest = z.output<typeof requestCelebrityFormSchema>;

type Given = 'celebrityType' | 'soldierType' | 'startDate' | 'endDate';

/** As typed so far. Dates are days on the device, whatever their time. */
export type RequestCelebrityFormValues = Pick<CheckedRequest, Given> & Partial<Omit<CheckedRequest, Given>>;
