/** A signed-in user's whole record, for tests. */
export const testUser = (userType: number | null) => ({
  __typename: 'User' as const,
  id: 7,
  userName: null,
  nickname: '곰',
  suspensionEndDate: null,
  email: 'soldier@example.com',
  userType,
  authProvider: 'GOOGLE' as const,
  communityGroup: null,
  createdAt: '2026-01-01T00:00:00.000Z',
  representativeSoldier: null,
});
