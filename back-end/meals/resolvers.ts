/*
 * Answers the app's questions about menus and keeps what a user prefers: a unit, allergens and
 * favourite keywords. Menus are computed by the kitchens, while choices live in shared lists in
 * the store, where each row carries its user's id. Two helpers pick out the signed-in user's rows,
 * and both the queries and the changes go through them, so nobody reads or deletes the rows of
 * another. Changes check their input completely before they touch the store. Choices brought from
 * an earlier app take a separate way in, which skips what it can't use instead of refusing it.
 */
import { requireUser, type Context } from '../context';
import type { Input } from '../input';
import { invalidInput, notFound, refusal } from '../refusals';

import { DAY, kitchens, menusFrom } from './menus';

/**
 * Counts both the first and the last day of the range.
 */
const MAX_DAYS = 100;
const MAX_KEYWORDS = 100;

/**
 * The position decides both id and code: the first is 101 and '01', the last 118 and '18'. Users'
 * choices are stored by id, so an entry moved or put in between would change what they mean.
 */
const allergies = [
  '난류',
  '우유',
  '메밀',
  '땅콩',
  '대두',
  '밀',
  '고등어',
  '게',
  '새우',
  '돼지고기',
  '복숭아',
  '토마토',
  '아황산염',
  '호두',
  '닭고기',
  '쇠고기',
  '오징어',
  '조개류',
].map((name, index) => ({
  // Far from the codes, so that one taken for the other shows at once.
  id: 101 + index,
  code: String(index + 1).padStart(2, '0'),
  name,
}));

function userAllergies(context: Context) {
  const user = requireUser(context);
  // Filtering keeps the order of the stored rows, which is the order in which the user chose them.
  return context.store.data.userAllergies
    .filter(({ userId }) => userId === user.id)
    .map(({ allergyId }) => allergies.find(({ id }) => id === allergyId));
}

function userKeywords(context: Context) {
  const user = requireUser(context);
  // A new array with the stored records themselves in it. The list query can therefore sort it
  // without reordering the store, and deleting can find a record again by identity.
  return context.store.data.menuKeywords.filter(({ userId }) => userId === user.id);
}

/** Adds what an earlier version of the app kept. Unknown codes and what is there already count for nothing. */
export function importMealChoices(context: Context, codes: string[], keywords: string[]): void {
  const userId = requireUser(context).id;
  const { data } = context.store;
  for (const code of new Set(codes)) {
    const allergyId = allergies.find((allergy) => allergy.code === code)?.id;
    // Reads the store again for each code, so allergens added by this loop are seen as well.
    if (allergyId === undefined || userAllergies(context).some((own) => own?.id === allergyId)) continue;
    data.userAllergies.push({ userId, allergyId });
  }
  // Taken once is enough, because the set in the loop below already leaves out repeated keywords.
  const known = new Set(userKeywords(context).map(({ keyword }) => keyword));
  for (const keyword of new Set(keywords)) {
    if (keyword.trim() === '' || known.has(keyword)) continue;
    data.menuKeywords.push({ id: ++data.lastKeywordId, userId, keyword });
  }
}

export const meals = {
  Query: {
    foodMenusByUnit(
      _: unknown,
      { foodUnitCode, startDate, endDate }: { foodUnitCode: string; startDate: string; endDate: string },
      context: Context,
    ) {
      requireUser(context);
      // 28 February to 1 March 2024 is two days apart and gives 3. A range that ends the day
      // before it starts gives 0 and is refused below.
      const days = 1 + (Date.parse(endDate) - Date.parse(startDate)) / DAY;
      if (days < 1 || days > MAX_DAYS) throw invalidInput(`Menus are for 1 to ${MAX_DAYS} days.`);
      const kitchen = kitchens.find(({ code }) => code === foodUnitCode);
      return kitchen ? menusFrom(kitchen, startDate, days) : [];
    },

    allFoodMenusByMeal(
      _: unknown,
      { date, mealType }: { date: string; mealType: Input<'MealType'> },
      context: Context,
    ) {
      requireUser(context);
      // Each kitchen's menu is worked out for that one day. Units that don't serve the meal drop
      // out, the others keep their order in the list.
      return kitchens
        .map(({ code, menuOf }) => ({ foodUnitCode: code, foods: menuOf(date)[mealType] }))
        .filter(({ foods }) => foods.length > 0);
    },

    getAllergyList(_: unknown, __: unknown, context: Context) {
      requireUser(context);
      return allergies;
    },

    getUserAllergyList: (_: unknown, __: unknown, context: Context) => userAllergies(context),

    getUserDeliciousMenuKeywordList: (_: unknown, __: unknown, context: Context) =>
      userKeywords(context).sort((a, b) => b.id - a.id),
  },

  Mutation: {
    updateUserFoodUnitCode(_: unknown, { foodUnitCode }: { foodUnitCode: string }, context: Context) {
      const user = requireUser(context);
      if (!kitchens.some(({ code }) => code === foodUnitCode)) throw notFound('Unit');
      // Changes the user's record in place and returns that same record.
      return Object.assign(user, { foodUnitCode });
    },

    updateUserAllergyList(_: unknown, { allergyIds }: { allergyIds: number[] }, context: Context) {
      const user = requireUser(context);
      const { data } = context.store;
      // One unknown id refuses the whole list, before the old choice is replaced.
      if (allergyIds.some((id) => !allergies.some((allergy) => allergy.id === id))) throw notFound('Allergy');
      // Replaces the user's rows and keeps everybody else's. The set drops repeated ids at their
      // later places: 118, 101, 118 is kept as 118, 101.
      data.userAllergies = [
        ...data.userAllergies.filter(({ userId }) => userId !== user.id),
        ...[...new Set(allergyIds)].map((allergyId) => ({ userId: user.id, allergyId })),
      ];
      return userAllergies(context);
    },

    // Kept as it came: spaces in a dish's name count for nothing when it is compared.
    createUserDeliciousMenuKeyword(
      _: unknown,
      { deliciousMenuKeyword: keyword }: { deliciousMenuKeyword: string },
      context: Context,
    ) {
      const own = userKeywords(context);
      if (keyword.trim() === '') throw invalidInput('A keyword has at least one letter.');
      // Comes before the check for duplicates, so with a full list even a keyword that is there
      // already is refused for the limit.
      if (own.length >= MAX_KEYWORDS) {
        throw refusal('MENU_KEYWORD_LIMIT_ERROR', `At most ${MAX_KEYWORDS} keywords.`);
      }
      if (own.some((other) => other.keyword === keyword)) {
        throw refusal('MENU_KEYWORD_EXISTS_ERROR', 'The keyword is there already.');
      }
      const { data } = context.store;
      // The counter only goes up, so the id of a deleted keyword isn't given out again.
      const created = { id: ++data.lastKeywordId, userId: requireUser(context).id, keyword };
      data.menuKeywords.push(created);
      return created;
    },

    deleteUserDeliciousMenuKeyword(_: unknown, { keywordId }: { keywordId: number }, context: Context) {
      // Searches the user's own keywords only, so the id of another's is simply not found.
      const deleted = userKeywords(context).find(({ id }) => id === keywordId);
      if (!deleted) throw notFound('Keyword');
      const { data } = context.store;
      data.menuKeywords = data.menuKeywords.filter((other) => other !== deleted);
      return deleted;
    },
  },
};
