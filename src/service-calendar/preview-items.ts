/*
 * Names the figures a soldier's card can show and gives each a Korean label, with a dash for a
 * figure that has nothing to show. Keys equal their values, so a stored choice can serve directly
 * as a key of the label map.
 */
import type { KoreanText } from '@/translations/korean-text';

/** The figures of which a soldier's card shows six, chosen by the user. */
export const SoldierPreviewItem = {
  totalServiceDay: 'totalServiceDay',
  remainingServiceDay: 'remainingServiceDay',
  currentServiceDay: 'currentServiceDay',
  remainingNextClsPromotionDay: 'remainingNextClsPromotionDay',
  remainingNextSalaryPromotionDay: 'remainingNextSalaryPromotionDay',
  remainingNextSalaryDay: 'remainingNextSalaryDay',
  nextVacationDay: 'nextVacationDay',
  nextPassDay: 'nextPassDay',
  nextOutingDay: 'nextOutingDay',
  nextHoliday: 'nextHoliday',
  nextKoreanHoliday: 'nextKoreanHoliday',
  remainingWorkDay: 'remainingWorkDay',
} as const;
export type SoldierPreviewItem = keyof typeof SoldierPreviewItem;

/**
 * The Record type ties the two lists together: a figure added above without a label here fails to
 * compile, as does a label without a figure.
 */
export const SoldierPreviewItemLabelMap: Record<SoldierPreviewItem, KoreanText> = {
  totalServiceDay: '전체 복무일',
  remainingServiceDay: '남은 복무일',
  currentServiceDay: '현재 복무일',
  remainingNextClsPromotionDay: '계급 진급일',
  remainingNextSalaryPromotionDay: '호봉 승급일',
  remainingNextSalaryDay: '남은 월급일',
  nextVacationDay: '다음 휴가일',
  nextPassDay: '다음 외박일',
  nextOutingDay: '다음 외출일',
  nextHoliday: '다음 공휴일',
  nextKoreanHoliday: '다음 명절일',
  remainingWorkDay: '남은 일과일',
};

/** Stands in place of an empty or zero figure. */
export const DASH = '-';
