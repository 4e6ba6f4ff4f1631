/*
 * Answers the GraphQL queries and mutations about benefits straight from the store's data. Each
 * query and mutation first requires a user; the lists for browsing then start from the benefits
 * that are published and within their dates, while lookups by id and reactions work on the whole
 * catalogue. Resolvers hand back plain records, and the field resolvers at the end turn these into
 * what clients see: file names become full addresses, and the caller's own reaction is looked up
 * afresh.
 */
import { now } from '../clock';
import { requireUser, type Context } from '../context';
import type { Input } from '../input';
import { invalidInput, notFound, refusal } from '../refusals';
import { nextId, type Data } from '../store';

import type { BenefitRecord } from './records';

const MAX_SLOTS = 100;

/** What people can use now. */
function runningBenefits(data: Data): BenefitRecord[] {
  // ISO texts of the same UTC format sort as their moments do, so comparing strings is enough.
  // Both ends count as running.
  const time = now().toISOString();
  return data.benefits.filter(
    ({ isPublished, startDate, endDate }) => isPublished && startDate <= time && time <= endDate,
  );
}

/**
 * Publication and dates don't matter here, so an ended benefit can still be counted and reacted
 * to.
 */
function requireBenefit({ data }: Context['store'], benefitId: number): BenefitRecord {
  const benefit = data.benefits.find(({ id }) => id === benefitId);
  if (!benefit) throw notFound('Benefit');
  return benefit;
}

function pickRandom<Row>(rows: Row[]): Row | undefined {
  // With no rows the index is 0 and the result undefined, which callers have to handle.
  return rows[Math.floor(Math.random() * rows.length)];
}

/**
 * Anything but NORMAL is a partner's, so a type added later would join them without a change here.
 */
const isPartner = ({ type }: BenefitRecord) => type !== 'NORMAL';

const picture = (name: string, { publicUrl }: Context) => `${publicUrl}/pictures/benefits/${name}`;

export const benefits = {
  Query: {
    getBenefitListV2(
      _: unknown,
      { data: input }: { data: Input<'GetBenefitListV2Input'> },
      context: Context,
    ) {
      requireUser(context);
      const { categoryIds, types, sortingType } = input;
      // A filter left out or null lets everything through, but an empty list lets nothing through.
      // Benefits without a category drop out as soon as categories are asked for.
      const list = runningBenefits(context.store.data).filter(
        ({ categoryId, type }) =>
          (!categoryIds || (categoryId !== null && categoryIds.includes(categoryId))) &&
          (!types || types.includes(type)),
      );
      // Filtering has made a new array, so sorting in place leaves the catalogue's recommended
      // order alone. Ids settle ties.
      if (sortingType === 'LATEST') {
        return list.sort((a, b) => b.createdAt.localeCompare(a.createdAt) || a.id - b.id);
      }
      if (sortingType === 'DEADLINE') {
        return list.sort((a, b) => a.endDate.localeCompare(b.endDate) || a.id - b.id);
      }
      return list;
    },

    benefitCategoryList(_: unknown, __: unknown, context: Context) {
      requireUser(context);
      return context.store.data.benefitCategories;
    },

    getBenefitSlotList(
      _: unknown,
      { data: input }: { data: Input<'GetBenefitSlotListInput'> },
      context: Context,
    ) {
      requireUser(context);
      // Looks at the values of all fields, so a field that is not a count can't join this input
      // without a change here.
      if (Object.values(input).some((count) => count < 0 || count > MAX_SLOTS)) {
        throw invalidInput(`Each kind has 0 to ${MAX_SLOTS} benefits.`);
      }
      const list = runningBenefits(context.store.data);
      const chosen = [
        ...list.filter(isPartner).slice(0, input.partnerBenefitCount),
        ...list.filter((benefit) => !isPartner(benefit)).slice(0, input.benefitCount),
      ];
      for (let count = 0; count < input.randomBenefitCount; count += 1) {
        // The pool is worked out again each round, so nothing is chosen twice. Once it is empty
        // the remaining rounds add nothing: with 17 running and 3 chosen, 100 rounds add 14.
        const other = pickRandom(list.filter((benefit) => !chosen.includes(benefit)));
        if (other) chosen.push(other);
      }
      return chosen;
    },

    // Unpublished and ended ones too: staff look at the former, and links to the latter are still about.
    getBenefit(_: unknown, { benefitId }: { benefitId: number }, context: Context) {
      requireUser(context);
      return context.store.data.benefits.find(({ id }) => id === benefitId) ?? null;
    },

    getBenefitListWithoutSort(
      _: unknown,
      { data: { isPublished } }: { data: Input<'GetBenefitListWithoutSortInput'> },
      context: Context,
    ) {
      requireUser(context);
      // Without a value the flag is compared with itself, so all benefits pass.
      return context.store.data.benefits.filter(
        (benefit) => (isPublished ?? benefit.isPublished) === benefit.isPublished,
      );
    },

    getRandomBenefit(_: unknown, { type }: { type: Input<'BenefitType'> }, context: Context) {
      requireUser(context);
      return (
        pickRandom(runningBenefits(context.store.data).filter((benefit) => benefit.type === type)) ?? null
      );
    },
  },

  Mutation: {
    addBenefitStat(_: unknown, { data: input }: { data: Input<'AddBenefitStatInput'> }, context: Context) {
      requireUser(context);
      requireBenefit(context.store, input.benefitId);
      const { benefitStats } = context.store.data;
      let stat = benefitStats.find(
        ({ benefitId, type, countType }) =>
          benefitId === input.benefitId && type === input.type && countType === input.countType,
      );
      if (!stat) {
        // Starts at 0, as the increment below serves new rows and old ones alike.
        stat = { ...input, id: nextId(benefitStats), count: 0 };
        benefitStats.push(stat);
      }
      stat.count += 1;
      return stat;
    },

    createBenefitReaction(
      _: unknown,
      { data: { benefitId, type } }: { data: Input<'CreateBenefitReactionInput'> },
      context: Context,
    ) {
      const user = requireUser(context);
      const benefit = requireBenefit(context.store, benefitId);
      const { data } = context.store;
      const former = data.benefitReactions.find(
        (own) => own.userId === user.id && own.benefitId === benefitId,
      );
      // With no former reaction this compares undefined and goes on. The same type is refused and
      // another overwrites the row, so a user has at most one row for a benefit.
      if (former?.type === type) {
        throw refusal('BENEFIT_REACTION_ALREADY_EXISTS_ERROR', 'The reaction is there already.');
      }
      if (former) former.type = type;
      else data.benefitReactions.push({ userId: user.id, benefitId, type });
      return benefit;
    },

    deleteBenefitReaction(_: unknown, { benefitId }: { benefitId: number }, context: Context) {
      const user = requireUser(context);
      const benefit = requireBenefit(context.store, benefitId);
      const { data } = context.store;
      // Everything but the user's own row for this benefit; an unchanged length means that there
      // was none.
      const others = data.benefitReactions.filter(
        (own) => own.userId !== user.id || own.benefitId !== benefitId,
      );
      if (others.length === data.benefitReactions.length) {
        throw refusal('BENEFIT_REACTION_ALREADY_DELETED_ERROR', 'There is no reaction.');
      }
      data.benefitReactions = others;
      return benefit;
    },
  },

  BenefitV2: {
    url: ({ id }: BenefitRecord, _: unknown, { publicUrl }: Context) => `${publicUrl}/partners/${id}`,
    logoImageUrl: ({ logo }: BenefitRecord, _: unknown, context: Context) => picture(logo, context),
    logoBackgroundImageUrl: ({ logoBackground }: BenefitRecord, _: unknown, context: Context) =>
      logoBackground && picture(logoBackground.picture, context),
    logoBackgroundImageOpacity: ({ logoBackground }: BenefitRecord) => logoBackground?.opacity ?? null,
    border: ({ hasBorder }: BenefitRecord) => hasBorder,
    contentUrl: ({ page }: BenefitRecord, _: unknown, { publicUrl }: Context) =>
      page && `${publicUrl}/pages/${page}/output.html`,
    // An empty list stays an empty list, and only a missing one becomes null.
    contentImageUrls: ({ contentPictures }: BenefitRecord, _: unknown, context: Context) =>
      contentPictures?.map((name) => picture(name, context)) ?? null,
    benefitCategory: ({ categoryId }: BenefitRecord, _: unknown, { store }: Context) =>
      store.data.benefitCategories.find(({ id }) => id === categoryId) ?? null,
    // Without a session the user id is undefined, which matches no row, so the reaction is null.
    benefitReaction: ({ id }: BenefitRecord, _: unknown, { store, session }: Context) => ({
      myReaction:
        store.data.benefitReactions.find((own) => own.userId === session?.userId && own.benefitId === id)
          ?.type ?? null,
    }),
  },

  BenefitCategory: {
    // With ended ones: the app itself finds out which categories still have something to offer.
    benefits: ({ id }: { id: number }, _: unknown, { store }: Context) =>
      store.data.benefits.filter(({ categoryId, isPublished }) => categoryId === id && isPublished),
  },
};
