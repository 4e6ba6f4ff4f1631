/*
 * Converts the stored food keywords and allergy codes, both lists of plain texts, for the upload.
 * Each list goes through readFormerRecords, which drops the elements that the converter refuses
 * and hands back the stored text unchanged as originalData.
 */
import { z } from 'zod';

import { V3_ALLERGY_KEY, V3_DELICIOUS_FOOD_MENU_KEY } from '@/frame/migration/former-keys';

import { checkFormerRecord, readFormerRecords } from './former-records';

/**
 * Only type and length are checked: " " passes, "" is refused.
 */
const textSchema = z.string().min(1);

export const getDeliciousMenuKeywordVariableData = (element: unknown) =>
  checkFormerRecord(textSchema, element, 'getDeliciousMenuKeywordVariableData');

export const getAllergyCodeVariableData = (element: unknown) =>
  checkFormerRecord(textSchema, element, 'getAllergyCodeVariableData');

export async function getDeliciousMenuKeywordVariableDataArray() {
  const { entries, originalData } = await readFormerRecords(
    V3_DELICIOUS_FOOD_MENU_KEY,
    getDeliciousMenuKeywordVariableData,
  );
  return { deliciousMenuKeywordVariableDataArray: entries, originalData };
}

export async function getAllergyCodeVariableDataArray() {
  const { entries, originalData } = await readFormerRecords(V3_ALLERGY_KEY, getAllergyCodeVariableData);
  return { allergyCodeVariableDataArray: entries, originalData };
}
