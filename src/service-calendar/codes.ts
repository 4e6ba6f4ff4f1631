// The values of the kinds and types are also what the back-end stores.

export const SoldierKind = {
  GeneralSoldier: 'GeneralSoldier',
  Noncom: 'Noncom',
  Officer: 'Officer',
} as const;
/**
 * Keys and values are the same texts, so the type made from the keys also describes the stored
 * values. Keep them equal when adding one.
 */
export type SoldierKind = keyof typeof SoldierKind;

export const GeneralSoldierType = {
  Army: 'Army',
  Marine: 'Marine',
  DutyPolice: 'DutyPolice',
  Katusa: 'Katusa',
  SpecialWarrior: 'SpecialWarrior',
  Navy: 'Navy',
  MarinePolice: 'MarinePolice',
  DutyFire: 'DutyFire',
  AirForce: 'AirForce',
  SocialWorker: 'SocialWorker',
  IndustrialFunctionAgent1: 'IndustrialFunctionAgent1',
  IndustrialFunctionAgent2: 'IndustrialFunctionAgent2',
  ProfessionalResearchAgent: 'ProfessionalResearchAgent',
} as const;
export type GeneralSoldierType = keyof typeof GeneralSoldierType;

export const NoncomType = {
  ShortSergeant: 'ShortSergeant',
  PaidVolunteer: 'PaidVolunteer',
  SpecialForces: 'SpecialForces',
} as const;
export type NoncomType = keyof typeof NoncomType;

export const OfficerType = {
  ROTC: 'ROTC',
  MilitaryOfficer: 'MilitaryOfficer',
  KAAY: 'KAAY',
  MilitaryAcademy: 'MilitaryAcademy',
} as const;
export type OfficerType = keyof typeof OfficerType;

export type SoldierType = GeneralSoldierType | NoncomType | OfficerType;

/** Rank codes, read both ways: `ClsCode.병장` is 3 and `ClsCode[3]` is "병장". */
export enum ClsCode {
  /**
   * The first code is 0 and so falsy: test for a missing rank with `??` or `undefined`, not by
   * truth.
   */
  이병 = 0,
  일병 = 1,
  상병 = 2,
  병장 = 3,
  하사 = 10,
  중사 = 11,
  상사 = 12,
  원사 = 13,
  소위 = 20,
  중위 = 21,
  대위 = 22,
  민간인 = 100,
}

/**
 * Makes a type guard from a table. It compares with the values, strictly, so 'toString' is refused
 * although every object inherits that name, and so is anything that isn't a text.
 */
const isValueOf =
  <T extends string>(values: Record<string, T>) =>
  (value: unknown): value is T =>
    (Object.values(values) as unknown[]).includes(value);

export const isSoldierKind = isValueOf<SoldierKind>(SoldierKind);
export const isGeneralSoldierType = isValueOf<GeneralSoldierType>(GeneralSoldierType);
export const isNoncomType = isValueOf<NoncomType>(NoncomType);
export const isOfficerType = isValueOf<OfficerType>(OfficerType);
/**
 * The three tables share no value, so a type belongs to one family at most.
 */
export const isSoldierType = (value: unknown): value is SoldierType =>
  isGeneralSoldierType(value) || isNoncomType(value) || isOfficerType(value);
