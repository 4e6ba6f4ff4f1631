/*
 * Checks which figures a soldier may show, and in which order, and that a stored choice is cut
 * down to them. Each expected list serves twice: as the exact options, and as the filter that
 * predicts what is kept of a stored list.
 */
import { maskFragments } from '@/frame/data/graphql';

import { createSoldierInstance } from '../soldier-instance';

import {
  getPreviewItemEnumForSoldier,
  getValidatedPreviewList,
  getValidatedPreviewListFragment,
} from './catalogue';

const soldierOf = (soldierType: string) =>
  createSoldierInstance({
    startDate: '2025-01-05T15:00:00.000Z',
    endDate: null,
    soldierType,
    customedCls: null,
    clsPromotionDates0: null,
    clsPromotionDates1: null,
    clsPromotionDates2: null,
  });

const start = ['totalServiceDay', 'remainingServiceDay', 'currentServiceDay'];
const promotions = ['remainingNextClsPromotionDay', 'remainingNextSalaryPromotionDay'];
const leave = ['nextVacationDay', 'nextPassDay', 'nextOutingDay'];
const end = ['nextHoliday', 'nextKoreanHoliday', 'remainingWorkDay'];

test.each([
  ['Army', true, [...start, ...promotions, 'remainingNextSalaryDay', ...leave, ...end]],
  ['Army', false, [...start, ...promotions, 'remainingNextSalaryDay', ...end]],
  ['ROTC', true, [...start, 'remainingNextSalaryDay', ...leave, ...end]],
  ['ROTC', false, [...start, 'remainingNextSalaryDay', ...end]],
])('the figures of %s, the user’s own: %s', (type, isRepresentativeSoldier, expected) => {
  const soldier = soldierOf(type);
  expect(getPreviewItemEnumForSoldier({ soldier, isRepresentativeSoldier }).options).toEqual(expected);

  // The first key is one that the catalogue does not have, so it has to go in every row. The
  // others stand in a different order from the options, which shows that the stored order is kept:
  // ROTC as the user's own leaves `nextPassDay`, `nextHoliday`.
  const previewPropertyTypes = ['newerFigure', 'nextPassDay', 'remainingNextClsPromotionDay', 'nextHoliday'];
  const data = maskFragments([getValidatedPreviewListFragment], { id: 1, previewPropertyTypes });
  expect(getValidatedPreviewList({ data, soldier, isRepresentativeSoldier })).toEqual(
    previewPropertyTypes.filter((key) => expected.includes(key)),
  );
});
