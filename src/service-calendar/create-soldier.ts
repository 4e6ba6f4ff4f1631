/*
 * Turns a service type, given as text, into a soldier object of the matching class. The overloads
 * tie the conscript types to `GeneralSoldier` and the others to `CareerSoldier`; a plain text
 * gives either, so its caller has to tell them apart, for instance by `soldierKind`.
 */
import {
  type CareerSoldier,
  type CareerSoldierOptions,
  KAAY,
  MilitaryAcademy,
  MilitaryOfficer,
  PaidVolunteer,
  ROTC,
  ShortSergeant,
  SpecialForces,
} from './career-soldier';
import { type GeneralSoldierType, isSoldierType, type NoncomType, type OfficerType } from './codes';
import {
  AirForce,
  Army,
  DutyFire,
  DutyPolice,
  type GeneralSoldier,
  type GeneralSoldierOptions,
  IndustrialFunctionAgent1,
  IndustrialFunctionAgent2,
  Katusa,
  Marine,
  MarinePolice,
  Navy,
  ProfessionalResearchAgent,
  SocialWorker,
  SpecialWarrior,
} from './general-soldier';

/**
 * The class names serve as keys, so a class must be named exactly like its type code.
 */
const soldierClasses = {
  Army,
  Marine,
  DutyPolice,
  Katusa,
  SpecialWarrior,
  Navy,
  MarinePolice,
  DutyFire,
  AirForce,
  SocialWorker,
  IndustrialFunctionAgent1,
  IndustrialFunctionAgent2,
  ProfessionalResearchAgent,
  ShortSergeant,
  PaidVolunteer,
  SpecialForces,
  ROTC,
  MilitaryOfficer,
  KAAY,
  MilitaryAcademy,
};

/** Builds the class of a service type; any other type fails. */
export function createSoldier(type: GeneralSoldierType, options: GeneralSoldierOptions): GeneralSoldier;
export function createSoldier(type: NoncomType | OfficerType, options: CareerSoldierOptions): CareerSoldier;
export function createSoldier(
  type: string,
  options: GeneralSoldierOptions & CareerSoldierOptions,
): GeneralSoldier | CareerSoldier;
export function createSoldier(
  type: string,
  options: GeneralSoldierOptions & CareerSoldierOptions,
): GeneralSoldier | CareerSoldier {
  // Narrows the text to a key of the table; without it, an inherited name such as 'constructor'
  // would find something too.
  if (!isSoldierType(type)) throw new Error(`Unknown soldier type: ${type}`);
  return new soldierClasses[type](options);
}
