/*
 * Turns the stored soldiers into input for the migrate mutation. A record is checked against the
 * schema, its dates are read, and the end and promotion dates that it lacks are computed through
 * createSoldier. Promotions out of order don't refuse a soldier: the computed ones take their
 * place, and the name is passed on for a notice. The converted soldiers keep the order of the
 * stored list, since the uploader matches them with the created ids by position.
 */
import { z } from 'zod';

import { V3_USER_KEY } from '@/frame/migration/former-keys';
import {
  GeneralSoldierType,
  isGeneralSoldierType,
  NoncomType,
  OfficerType,
  SoldierKind,
} from '@/service-calendar/codes';
import { createSoldier } from '@/service-calendar/create-soldier';
import type { ClsPromotionDates, GeneralSoldierOptions } from '@/service-calendar/general-soldier';
import { TIMEZONE_KOREA } from '@/service-calendar/zone';
import { ThemeId } from '@/frame/soldier-record/theme-id';

import { dateTextSchema, readSoldierDate } from './former-dates';
import { checkFormerRecord, limitToInt, readFormerRecords } from './former-records';
import type { SoldierVariableData } from './migrate-mutation';

/**
 * Null stands for a promotion without a chosen date, while a text has to pass as a date.
 */
const promotionSchema = dateTextSchema.nullable();

// Optional fields may be absent, but not null.
const soldierSchema = z.object({
  name: z.string().default('브람벨트'),
  themeId: z.enum(ThemeId).default(ThemeId.Main),
  isNotificationEnabled: z.boolean().default(false),
  profileImageUrl: z.string().optional(),
  soldier: z.object({
    soldierKind: z.enum(SoldierKind),
    soldierType: z.enum({ ...GeneralSoldierType, ...NoncomType, ...OfficerType }),
    soldierOptions: z.object({
      startDate: dateTextSchema,
      customedEndDate: dateTextSchema.optional(),
      customedCls: z.number().transform(limitToInt).optional(),
      customedClsPromotionDates: z.tuple([promotionSchema, promotionSchema, promotionSchema]).optional(),
    }),
  }),
});

/** The chosen promotions, and the computed ones where none was chosen. Out of order, all are the computed ones. */
function getPromotions(
  type: GeneralSoldierType,
  options: GeneralSoldierOptions,
  computed: ClsPromotionDates,
  chosen: readonly (string | null)[] = [],
) {
  const dateOf = (index: number, otherwise: Date) => {
    const text = chosen[index];
    return text == null ? otherwise : readSoldierDate(text);
  };
  const customedClsPromotionDates = {
    promotionDate0: dateOf(0, computed.promotionDate0),
    promotionDate1: dateOf(1, computed.promotionDate1),
    promotionDate2: dateOf(2, computed.promotionDate2),
  };
  try {
    // Called only for its throw; the soldier it creates is dropped. With 2023-09-01, 2024-03-01
    // and 2024-02-01 the third date lies before the second, so the good first one is given up too.
    createSoldier(type, { ...options, customedClsPromotionDates });
    return { dates: customedClsPromotionDates, areValid: true };
  } catch {
    return { dates: computed, areValid: false };
  }
}

export function getSoldierVariableData(record: unknown): {
  soldierVariableData: SoldierVariableData;
  hasValidClsPromotionDates: boolean;
} {
  const { name, themeId, isNotificationEnabled, profileImageUrl, soldier } = checkFormerRecord(
    soldierSchema,
    record,
    'getSoldierVariableData',
  );
  const { soldierKind, soldierType, soldierOptions } = soldier;
  const { customedEndDate, customedCls, customedClsPromotionDates } = soldierOptions;
  const options = { startDate: readSoldierDate(soldierOptions.startDate), timezone: TIMEZONE_KOREA };
  // A chosen end is taken even if it lies before the start; only an absent one is computed.
  const endDate =
    customedEndDate === undefined
      ? createSoldier(soldierType, options).endDate()
      : readSoldierDate(customedEndDate);
  const common = {
    name,
    themeId,
    startDate: options.startDate.toISOString(),
    endDate: endDate.toISOString(),
    soldierKind,
    soldierType,
    profileImageUrl,
    isCongratsNotificationOn: isNotificationEnabled,
  };

  // Only this branch passes customedCls on. Chosen promotions are ignored here, so there is
  // nothing to warn about.
  if (!isGeneralSoldierType(soldierType)) {
    return { soldierVariableData: { ...common, customedCls }, hasValidClsPromotionDates: true };
  }
  // Computed without the choices, so that a bad choice can't make this call fail.
  const computed = createSoldier(soldierType, options).getClsPromotionDates();
  const { dates, areValid } = getPromotions(soldierType, options, computed, customedClsPromotionDates);
  return {
    soldierVariableData: {
      ...common,
      clsPromotionDates0: dates.promotionDate0.toISOString(),
      clsPromotionDates1: dates.promotionDate1.toISOString(),
      clsPromotionDates2: dates.promotionDate2.toISOString(),
    },
    hasValidClsPromotionDates: areValid,
  };
}

/**
 * Sets the null also where no photo was stored, and lets null, lists and plain values through as
 * they are.
 */
const withoutPhoto = (record: unknown) =>
  typeof record === 'object' && record !== null && !Array.isArray(record)
    ? { ...record, profileImageUrl: null }
    : record;

/**
 * The originalData is built from records, not from entries, so it still holds the soldiers that
 * were refused.
 */
export async function getSoldierVariableDataArray() {
  const { records, entries, originalData } = await readFormerRecords(V3_USER_KEY, getSoldierVariableData);
  return {
    soldierVariableDataArray: entries.map(({ soldierVariableData }) => soldierVariableData),
    invalidClsPromotionSoldiers: entries
      .filter(({ hasValidClsPromotionDates }) => !hasValidClsPromotionDates)
      .map(({ soldierVariableData }) => soldierVariableData.name),
    // What isn't a list is kept as it was.
    originalData: records.length > 0 ? JSON.stringify(records.map(withoutPhoto)) : originalData,
  };
}
