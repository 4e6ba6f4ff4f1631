/** A celebrity as the back-end answers one. */
export const testCelebrity = (id: number, isFavorite: boolean) => ({
  __typename: 'Celebrity' as const,
  id,
  profileImageUrl: 'http://images/1',
  groupName: null,
  name: `별${id}`,
  englishName: `Star ${id}`,
  totalCheerMessageCount: 10,
  startDate: null,
  endDate: '2030-01-01T15:00:00.000Z',
  birthDate: '2000-01-01T15:00:00.000Z',
  favoriteInfo: { __typename: 'CelebrityFavoriteInfo' as const, isFavorite, order: null },
});
