export interface UserRecord {
  id: number;
  email: string | null;
  authProvider: 'GOOGLE' | 'APPLE';
  userType: number | null;
  communityGroupId: number | null;
  userName: string | null;
  userNameChangedAt: string | null;
  nickname: string | null;
  nicknameChangedAt: string | null;
  createdAt: string;
  suspensionEndDate: string | null;
  adminSuspensionLog: { reasonType: string } | null;
  representativeSoldierId: number | null;
  foodUnitCode: string | null;
  isDeleted: boolean;
}

/** One signed-in device. */
export interface SessionRecord {
  id: string;
  userId: number;
  /** Access tokens of an earlier series count as expired. */
  accessSeries: number;
  /** Several can be good at once, since two renewals can cross. */
  refreshTokens: { hash: string; expiresAt: string }[];
  pushToken: string | null;
}

export interface AccountData {
  tokenSecret: string;
  users: UserRecord[];
  sessions: SessionRecord[];
  blocks: { userId: number; blockedUserId: number }[];
}
