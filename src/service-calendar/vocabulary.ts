/*
 * Turns the codes of a soldier's kind, branch and rank into Korean labels, picker options and
 * names of drawings. The label maps are full records over their code types, so a code added
 * without a label fails to compile. The options are built from these maps once, when the module
 * loads, and carry untranslated text, whereas the label functions take `t` and return finished
 * strings. Rank names and drawings both go through `isClsCode`, which keeps unknown codes out of
 * the lookups.
 */
import type { KoreanText, Translate } from '@/translations/korean-text';

import {
  ClsCode,
  GeneralSoldierType,
  isGeneralSoldierType,
  NoncomType,
  OfficerType,
  SoldierKind,
  type SoldierType,
} from './codes';

type RankCode = number | null | undefined;

export const SoldierKindLabelMap: Record<SoldierKind, KoreanText> = {
  GeneralSoldier: '병사',
  Noncom: '부사관',
  Officer: '장교',
};

/** In the order of the picker. */
export const GeneralSoldierTypeLabelMap: Record<GeneralSoldierType, KoreanText> = {
  Army: '육군',
  Navy: '해군',
  AirForce: '공군',
  Marine: '해병',
  DutyPolice: '의경',
  Katusa: '카투사',
  SpecialWarrior: '특전사',
  DutyFire: '의무소방',
  MarinePolice: '해양의무경찰',
  SocialWorker: '사회복무요원',
  IndustrialFunctionAgent1: '산업기능요원(보충역)',
  IndustrialFunctionAgent2: '산업기능요원(현역)',
  ProfessionalResearchAgent: '전문연구요원',
};

export const NoncomTypeLabelMap: Record<NoncomType, KoreanText> = {
  ShortSergeant: '단기하사',
  PaidVolunteer: '유급지원병',
  SpecialForces: '특전사',
};

export const OfficerTypeLabelMap: Record<OfficerType, KoreanText> = {
  ROTC: 'ROTC',
  MilitaryOfficer: '학사장교',
  KAAY: '3사관',
  MilitaryAcademy: '사관학교',
};

/**
 * `SpecialWarrior` and `SpecialForces` both read '특전사', so a label can't be turned back into a
 * single type.
 */
export const SoldierTypeLabelMap: Record<SoldierType, KoreanText> = {
  ...GeneralSoldierTypeLabelMap,
  ...NoncomTypeLabelMap,
  ...OfficerTypeLabelMap,
};

export const ClsCodeLabelMap: Record<ClsCode, KoreanText> = {
  [ClsCode.이병]: '이병',
  [ClsCode.일병]: '일병',
  [ClsCode.상병]: '상병',
  [ClsCode.병장]: '병장',
  [ClsCode.하사]: '하사',
  [ClsCode.중사]: '중사',
  [ClsCode.상사]: '상사',
  [ClsCode.원사]: '원사',
  [ClsCode.소위]: '소위',
  [ClsCode.중위]: '중위',
  [ClsCode.대위]: '대위',
  [ClsCode.민간인]: '민간인',
};

/**
 * `getClsLabel` uses the rank code itself as the index here, so the order carries the meaning:
 * index 1 is '일경' for the police and '일방' for the fire service. Sorting or inserting a name would
 * shift the ranks.
 */
const POLICE_RANKS: readonly KoreanText[] = ['이경', '일경', '상경', '수경'];
const FIRE_SERVICE_RANKS: readonly KoreanText[] = ['이방', '일방', '상방', '수방'];

/**
 * `Object.keys` keeps the order in which the names are written, so moving a line in a label map
 * moves the choice in its picker.
 */
const optionsOf = <T extends string>(labels: Record<T, KoreanText>) =>
  (Object.keys(labels) as T[]).map((value) => ({ label: labels[value], value }));
/**
 * Takes the codes as a list because they are numbers: `Object.keys` would hand them back as
 * strings, and each picker needs just a part of the ranks.
 */
const clsOptionsOf = (codes: ClsCode[]) => codes.map((value) => ({ label: ClsCodeLabelMap[value], value }));

export const generalSoldierTypeOptions = optionsOf(GeneralSoldierTypeLabelMap);
export const noncomTypeOptions = optionsOf(NoncomTypeLabelMap);
export const officerTypeOptions = optionsOf(OfficerTypeLabelMap);
export const noncomClsCodeOptions = clsOptionsOf([ClsCode.하사, ClsCode.중사, ClsCode.상사, ClsCode.원사]);
export const officerClsCodeOptions = clsOptionsOf([ClsCode.소위, ClsCode.중위, ClsCode.대위]);

/**
 * Compares with null instead of testing for truth, so that a code of 0 isn't taken for a missing
 * one.
 */
const isClsCode = (code: RankCode): code is ClsCode => code != null && code in ClsCodeLabelMap;

/** The rank's name, which the police and the fire service have their own of; "민간인" for anything unknown. */
export function getClsLabel(t: Translate, clsCode: RankCode, soldierType?: string | null): string {
  if (!isClsCode(clsCode)) return t(ClsCodeLabelMap[ClsCode.민간인]);
  const isPolice =
    soldierType === GeneralSoldierType.DutyPolice || soldierType === GeneralSoldierType.MarinePolice;
  const isFireService = soldierType === GeneralSoldierType.DutyFire;
  // A police or fire service rank beyond the fourth name finds undefined here, and the line below
  // falls back to the common name.
  const ownName = isPolice ? POLICE_RANKS[clsCode] : isFireService ? FIRE_SERVICE_RANKS[clsCode] : undefined;
  return t(ownName ?? ClsCodeLabelMap[clsCode]);
}

/** The rank's name with the pay step, as in "일병 3호봉"; the name alone for those who have no pay steps. */
export function getClsSalaryLabel(
  t: Translate,
  clsCode: RankCode,
  salary: number | null | undefined,
  soldierType?: string | null,
): string {
  const label = getClsLabel(t, clsCode, soldierType);
  // A missing or empty type counts as having pay steps, so callers who don't know the type still
  // get the step.
  const hasPaySteps = clsCode !== ClsCode.민간인 && (!soldierType || isGeneralSoldierType(soldierType));
  return hasPaySteps ? `${label} ${salary}${t('호봉')}` : label;
}

type ClsLabelOptions = { t: Translate; clsCode: RankCode; soldierType?: string | null };
type SalaryLabelOptions = ClsLabelOptions & { salary: number | null | undefined };

/**
 * Gives undefined, not an empty string, for those without pay steps, so the caller has to decide
 * what to show instead.
 */
export function getSalaryLabel({ t, clsCode, salary, soldierType }: SalaryLabelOptions): string | undefined {
  if (clsCode === ClsCode.민간인 || !isGeneralSoldierType(soldierType)) return undefined;
  return `${salary}${t('호봉')}`;
}

/**
 * Names the rank exactly as passed: the code for 상병 gives "상병 진급". Nothing here moves on to the
 * following rank.
 */
export function getNextClsLabel({ t, clsCode, soldierType }: ClsLabelOptions): string {
  return `${getClsLabel(t, clsCode, soldierType)} ${t('진급')}`;
}

export function getNextSalaryLabel({ t, clsCode, salary, soldierType }: SalaryLabelOptions): string {
  // The step is printed as given, with nothing added: a salary of 3 gives "3호봉 승급". A civilian has
  // no step, so the rank's name takes its place.
  const step = clsCode === ClsCode.민간인 ? getClsLabel(t, clsCode, soldierType) : `${salary}${t('호봉')}`;
  return `${step} ${t('승급')}`;
}

/**
 * The template turns the numeric codes into their digits as string types, so both key types below
 * follow `ClsCode` when a rank is added.
 */
type InsigniaCode = `${Exclude<ClsCode, ClsCode.민간인>}`;
/** Names of the drawings, which the design keeps. */
export type ClsImageKey = `class-${InsigniaCode}`;
export type ClsIconKey = `Class${InsigniaCode}Icon`;

/**
 * `as const` keeps the exact string type; without it the template would widen to `string` and no
 * longer fit the keys.
 */
const insigniaCode = (code: RankCode): InsigniaCode | undefined =>
  isClsCode(code) && code !== ClsCode.민간인 ? (`${code}` as const) : undefined;

/**
 * A code of 2 becomes `class-2` here and `Class2Icon` below. The `&&` passes undefined on, and
 * since the code is a string by now, even '0' counts as present.
 */
export function getClsImage(clsCode: RankCode): ClsImageKey | undefined {
  const code = insigniaCode(clsCode);
  return code && `class-${code}`;
}

export function getClsIcon(clsCode: RankCode): ClsIconKey | undefined {
  const code = insigniaCode(clsCode);
  return code && `Class${code}Icon`;
}
