/*
 * Ranks celebrities by their cheer messages and keeps each user's ordered list of favourites. The
 * ranking query narrows the store's celebrities to a category, filters and sorts them, cuts out a
 * page and only then works out the ranks, by today's count in Korea and by the total. Favourites
 * are rows in one list shared by all users, where the order of a user's rows is the order of that
 * user's favourites. The mutations read the user's ids, work out a new list and write it back as a
 * whole.
 */
import { koreaDay } from '../clock';
import { requireUser, type Context } from '../context';
import type { Input } from '../input';
import { offsetPage } from '../paging';
import { invalidInput, notFound, refusal } from '../refusals';
import type { Data } from '../store';

import type { CelebrityRecord } from './records';

const MAX_FAVORITES = 7;

/** In display order. */
export const celebrityCategories = [
  { id: 1, name: '가수', enName: 'Singer', status: 'ACTIVE' },
  { id: 2, name: '배우', enName: 'Actor', status: 'ACTIVE' },
  { id: 3, name: '개그맨', enName: 'Comedian', status: 'ACTIVE' },
  { id: 4, name: '유튜버', enName: 'YouTuber', status: 'INACTIVE' },
];

type Sorting = Input<'CelebritySortingType'>;

/**
 * A count belongs to the day noted beside it, so one from another day reads as 0 without having
 * been reset at midnight.
 */
export const dailyCountOf = ({ dailyCount, countedDay }: CelebrityRecord, today: string) =>
  countedDay === today ? dailyCount : 0;

const countOf = (celebrity: CelebrityRecord, sorting: Sorting, today: string) =>
  sorting === 'DAILYRANK' ? dailyCountOf(celebrity, today) : celebrity.totalCount;

export function requireCelebrity({ celebrities }: Data, id: number): CelebrityRecord {
  const found = celebrities.find((other) => other.id === id);
  if (!found) throw notFound('Celebrity');
  return found;
}

/**
 * Loose equality catches null and undefined alike. Without a category this is the store's own
 * array, so callers must copy it before sorting.
 */
const inCategory = ({ celebrities }: Data, categoryId: number | null | undefined) =>
  categoryId == null ? celebrities : celebrities.filter((other) => other.categoryId === categoryId);

/** The places among these. Whoever has never been cheered has none. */
function rankingOf(celebrity: CelebrityRecord, among: CelebrityRecord[]) {
  const today = koreaDay();
  const rank = (sorting: Sorting) => {
    // Tested on the total even for the daily rank, so someone cheered before but not today still
    // has a daily place.
    if (celebrity.totalCount === 0) return null;
    const count = countOf(celebrity, sorting, today);
    // Only those strictly ahead count, so equals share a place: 50, 40, 40 and 10 rank 1, 2, 2 and
    // 4.
    return 1 + among.filter((other) => countOf(other, sorting, today) > count).length;
  };
  return { celebrity, dailyRank: rank('DAILYRANK'), totalRank: rank('TOTALRANK') };
}

function matches({ name, englishName, groupName }: CelebrityRecord, keyword: string): boolean {
  return [name, englishName, groupName ?? ''].some((text) =>
    text.toLowerCase().includes(keyword.toLowerCase()),
  );
}

function ownFavorites({ favorites }: Data, userId: number | undefined): number[] {
  return favorites.filter((favorite) => favorite.userId === userId).map(({ celebrityId }) => celebrityId);
}

/**
 * Replaces the user's rows as a block and leaves those of others in order. Limit, duplicates and
 * existence are up to the callers.
 */
function setFavorites({ data }: Context['store'], userId: number, celebrityIds: number[]): void {
  data.favorites = [
    ...data.favorites.filter((favorite) => favorite.userId !== userId),
    ...celebrityIds.map((celebrityId) => ({ userId, celebrityId })),
  ];
}

export const celebrities = {
  Query: {
    getCelebrityCategoryList(_: unknown, __: unknown, context: Context) {
      requireUser(context);
      return celebrityCategories;
    },

    getCelebrityRankingList(
      _: unknown,
      { data: input }: { data: Input<'CelebrityListInput'> },
      context: Context,
    ) {
      requireUser(context);
      const { sortingType, searchKeyword, celebrityCategoryId } = input;
      // Ranks are taken among this whole group, before the search, so a search doesn't move anyone
      // up.
      const among = inCategory(context.store.data, celebrityCategoryId);
      const today = koreaDay();
      // Filtering makes the copy that sort may reorder. Equal counts go by the total and then by
      // id, which keeps the order the same from one page to the next.
      const sorted = among
        .filter((celebrity) => matches(celebrity, searchKeyword ?? ''))
        .sort(
          (a, b) =>
            countOf(b, sortingType, today) - countOf(a, sortingType, today) ||
            b.totalCount - a.totalCount ||
            a.id - b.id,
        );
      return offsetPage(sorted, input).map((celebrity) => rankingOf(celebrity, among));
    },

    getCelebrityRankingById(
      _: unknown,
      { id, celebrityCategoryId }: { id: number; celebrityCategoryId?: number | null },
      context: Context,
    ) {
      requireUser(context);
      const { data } = context.store;
      const celebrity = data.celebrities.find((other) => other.id === id);
      return celebrity && rankingOf(celebrity, inCategory(data, celebrityCategoryId));
    },

    celebrityById(_: unknown, { id }: { id: number }, context: Context) {
      requireUser(context);
      return context.store.data.celebrities.find((other) => other.id === id);
    },

    favoriteCelebrityList(
      _: unknown,
      { sortOptions }: { sortOptions: Input<'FavoriteCelebritySortOptionInput'> },
      context: Context,
    ) {
      const { data } = context.store;
      const list = ownFavorites(data, requireUser(context).id).map((id) => requireCelebrity(data, id));
      // Mapping has made a new array, so reversing it leaves the stored order alone.
      return sortOptions.order === 'asc' ? list : list.reverse();
    },
  },

  Mutation: {
    createCelebrityFavorite(_: unknown, { celebrityId }: { celebrityId: number }, context: Context) {
      const user = requireUser(context);
      const { data } = context.store;
      const celebrity = requireCelebrity(data, celebrityId);
      const own = ownFavorites(data, user.id);
      // Comes before the limit, so adding a favourite again succeeds even with a full list.
      if (own.includes(celebrityId)) return celebrity;
      if (own.length >= MAX_FAVORITES) {
        throw refusal(
          'CELEBRITY_FAVORITE_LIMIT_EXCEEDED_ERROR',
          `A user has at most ${MAX_FAVORITES} favourites.`,
        );
      }
      setFavorites(context.store, user.id, [...own, celebrityId]);
      return celebrity;
    },

    updateCelebrityFavorite(
      _: unknown,
      { data: { celebrityId, order } }: { data: Input<'UpdateCelebrityFavoriteInput'> },
      context: Context,
    ) {
      const user = requireUser(context);
      const { data } = context.store;
      const own = ownFavorites(data, user.id);
      if (!own.includes(celebrityId)) throw notFound('Favourite');
      // Places count from 1, and the last one is the present length of the list.
      if (order < 1 || order > own.length) throw invalidInput('The list has no such place.');
      const others = own.filter((id) => id !== celebrityId);
      // The celebrity is taken out first, so the place refers to the finished list: in [2, 4, 3],
      // moving 2 to place 3 leaves [4, 3] and gives [4, 3, 2].
      setFavorites(context.store, user.id, others.toSpliced(order - 1, 0, celebrityId));
      return requireCelebrity(data, celebrityId);
    },

    deleteCelebrityFavoriteList(_: unknown, { ids }: { ids: number[] }, context: Context) {
      const user = requireUser(context);
      const { data } = context.store;
      // Looks up all ids before anything changes, so an unknown one leaves the list untouched.
      // Those that are no favourites are returned as well.
      const chosen = ids.map((id) => requireCelebrity(data, id));
      const own = ownFavorites(data, user.id);
      setFavorites(
        context.store,
        user.id,
        own.filter((id) => !ids.includes(id)),
      );
      return chosen;
    },
  },

  Celebrity: {
    profileImageUrl: ({ picture }: CelebrityRecord, _: unknown, { publicUrl }: Context) =>
      `${publicUrl}/pictures/${picture}`,
    dailyCheerMessageCount: (celebrity: CelebrityRecord) => dailyCountOf(celebrity, koreaDay()),
    totalCheerMessageCount: ({ totalCount }: CelebrityRecord) => totalCount,
    favoriteInfo({ id }: CelebrityRecord, _: unknown, { store, session }: Context) {
      const place = ownFavorites(store.data, session?.userId).indexOf(id);
      return { isFavorite: place !== -1, order: place === -1 ? null : place + 1 };
    },
  },
};
