/** The back-end's numbers for what a user is to military service. */
export enum UserTypeCode {
  SOLDIER = 1,
  GOMSHIN,
  FAMILY,
  FAN,
  NONCOM,
  OFFICER,
  ACQUAINTANCE,
}

const MILITARY_TYPES: ReadonlySet<number> = new Set([
  UserTypeCode.SOLDIER,
  UserTypeCode.NONCOM,
  UserTypeCode.OFFICER,
]);

const DISPLAY_NAMES: Record<UserTypeCode, string> = {
  [UserTypeCode.SOLDIER]: '병사',
  [UserTypeCode.GOMSHIN]: '곰신',
  [UserTypeCode.FAMILY]: '가족',
  [UserTypeCode.FAN]: '연예인 팬',
  [UserTypeCode.NONCOM]: '부사관',
  [UserTypeCode.OFFICER]: '장교',
  [UserTypeCode.ACQUAINTANCE]: '지인',
};

const isValidCode = (code: number): code is UserTypeCode => code in DISPLAY_NAMES;
const isMilitary = (code: number) => MILITARY_TYPES.has(code);

function getDisplayName(code: number): string {
  if (!isValidCode(code)) throw new Error(`Invalid user type code: ${code}`);
  return DISPLAY_NAMES[code];
}

/** Questions about a user type. The labels and badges that users see are the frame's. */
export const UserType = {
  MILITARY_TYPES,
  DISPLAY_NAMES,
  isValidCode,
  isMilitary,
  /** Only who serves has a soldier that stands for the user. */
  canHaveRepresentative: isMilitary,
  getDisplayName,
  toString: (code: number) => `UserType(${getDisplayName(code)})`,
};
