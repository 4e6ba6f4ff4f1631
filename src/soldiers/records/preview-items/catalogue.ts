/*
 * Decides which preview figures a soldier may show and cuts a stored choice down to them. The full
 * set is narrowed by two questions: a career soldier loses the two promotion figures, and a
 * soldier who is not the user's own loses the three leave figures. Validation asks the same
 * function as the settings list does, so what is offered and what is kept cannot drift apart.
 */
import { z } from 'zod';

import { type FragmentOf, graphql, readFragment } from '@/frame/data/graphql';
import { GeneralSoldier } from '@/service-calendar/general-soldier';
import { SoldierPreviewItem, SoldierPreviewItemLabelMap } from '@/service-calendar/preview-items';

import type { SoldierInstance } from '../soldier-context';

export const SoldierPreviewItemTypeEnum = z.enum(SoldierPreviewItem);
export const VacationPreviewItemTypeEnum = SoldierPreviewItemTypeEnum.extract([
  'nextVacationDay',
  'nextPassDay',
  'nextOutingDay',
]);
export const GeneralSoldierPreviewItemTypeEnum = SoldierPreviewItemTypeEnum;
export const CareerSoldierPreviewItemTypeEnum = SoldierPreviewItemTypeEnum.exclude([
  'remainingNextClsPromotionDay',
  'remainingNextSalaryPromotionDay',
]);

/**
 * One type for enums whose literal types differ, with just the `options` that callers here read.
 */
type PreviewItemEnum = z.ZodType<SoldierPreviewItem> & { options: SoldierPreviewItem[] };

interface SoldierOfUser {
  soldier: SoldierInstance;
  isRepresentativeSoldier: boolean;
}

/** The figures that a soldier may show. The user's leave says something about the user's own soldier alone. */
export function getPreviewItemEnumForSoldier({
  soldier,
  isRepresentativeSoldier,
}: SoldierOfUser): PreviewItemEnum {
  const leaveItems = VacationPreviewItemTypeEnum.options;
  if (soldier instanceof GeneralSoldier) {
    return isRepresentativeSoldier
      ? GeneralSoldierPreviewItemTypeEnum
      : GeneralSoldierPreviewItemTypeEnum.exclude(leaveItems);
  }
  return isRepresentativeSoldier
    ? CareerSoldierPreviewItemTypeEnum
    : CareerSoldierPreviewItemTypeEnum.exclude(leaveItems);
}

export const getPreviewItemLabel = (key: SoldierPreviewItem) => SoldierPreviewItemLabelMap[key];

export const getValidatedPreviewListFragment = graphql(`
  fragment GetValidatedPreviewListFragment on UserSoldier {
    id
    previewPropertyTypes
  }
`);

/** The stored choice without what the soldier may not show. It can be shorter or longer than six. */
export function getValidatedPreviewList({
  data,
  ...soldierOfUser
}: SoldierOfUser & { data: FragmentOf<typeof getValidatedPreviewListFragment> }): SoldierPreviewItem[] {
  // Widened to strings so that `includes` accepts a stored key that is not in the catalogue, which
  // is then dropped.
  const allowed: readonly string[] = getPreviewItemEnumForSoldier(soldierOfUser).options;
  return readFragment(getValidatedPreviewListFragment, data).previewPropertyTypes.filter(
    (key): key is SoldierPreviewItem => allowed.includes(key),
  );
}
