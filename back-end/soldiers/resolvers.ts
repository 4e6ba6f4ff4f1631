/*
 * Answers the queries and changes for soldiers by editing the store's records in place; saving is
 * left to the server. A soldier's record can be shared by several users, while the place in the
 * list, the preview figures and the deletion belong to each user's link. Resolvers find soldiers
 * through the user's links, so somebody else's count as not found. They finish their checks before
 * writing, so a refusal leaves the data as it was. The representative soldier is kept on the user
 * and, for users who may choose it, has to stay first in the list.
 */
import {
  isGeneralSoldierType,
  isNoncomType,
  isOfficerType,
  isSoldierKind,
  isSoldierType,
  SoldierKind,
} from '../../src/service-calendar/codes';
import { SoldierPreviewItem } from '../../src/service-calendar/preview-items';
import { MAX_SOLDIERS_PER_USER } from '../../src/soldiers/records/max-soldiers';
import { isThemeId } from '../../src/frame/soldier-record/theme-id';
import { UserType } from '../../src/soldiers/records/user-type';
import type { UserRecord } from '../accounts/records';
import { requireUser, type Context } from '../context';
import { nearestInt, type Input } from '../input';
import { invalidInput, notFound, refusal } from '../refusals';
import { nextId, type Data } from '../store';
import { imageAddress } from '../uploads';

import type { SoldierRecord, UserSoldierRecord } from './records';

/**
 * A kind with no entry here is refused by `checkedFields`, since the optional call then gives
 * undefined.
 */
const TYPES_OF_KIND: Record<string, (type: string) => boolean> = {
  [SoldierKind.GeneralSoldier]: isGeneralSoldierType,
  [SoldierKind.Noncom]: isNoncomType,
  [SoldierKind.Officer]: isOfficerType,
};

/** A conscript's monthly pay in won from January on, for private to sergeant. */
const PAY_BY_YEAR: [number, number[]][] = [
  [2021, [459_100, 496_900, 549_200, 608_500]],
  [2022, [510_100, 552_100, 610_200, 676_100]],
  [2023, [600_000, 680_000, 800_000, 1_000_000]],
  [2024, [640_000, 800_000, 1_000_000, 1_250_000]],
  [2025, [750_000, 900_000, 1_200_000, 1_500_000]],
];
/**
 * One entry for each year and class, with the class counted from 0. The start is midnight of
 * January 1 in Korea, written in UTC: the 2025 pay for class 3 is 1,500,000 from
 * `2024-12-31T15:00:00.000Z`.
 */
const SALARY_METADATA = PAY_BY_YEAR.flatMap(([year, amounts]) =>
  amounts.map((amount, cls) => ({ cls, amount, startDate: `${year - 1}-12-31T15:00:00.000Z` })),
);

/**
 * Both lists hold six different keys, the number that `updateSoldierPreviewPropertyTypeList`
 * demands. They are applied when a soldier is added; a later change of kind leaves the link's keys
 * alone.
 */
export function firstPreviewKeys(soldierKind: string): string[] {
  return soldierKind === 'GeneralSoldier'
    ? [
        'totalServiceDay',
        'currentServiceDay',
        'remainingServiceDay',
        'remainingNextClsPromotionDay',
        'remainingNextSalaryPromotionDay',
        'remainingNextSalaryDay',
      ]
    : [
        'totalServiceDay',
        'currentServiceDay',
        'remainingServiceDay',
        'remainingNextSalaryDay',
        'nextHoliday',
        'remainingWorkDay',
      ];
}

/** Only people in service see their representative soldier and choose it. */
const choosesRepresentative = ({ userType }: UserRecord) =>
  userType !== null && UserType.canHaveRepresentative(userType);

function checkPhoto(address: string | null | undefined): void {
  // Null means no photo and undefined means not mentioned; both are allowed.
  if (address == null) return;
  // `canParse` comes first because `new URL` throws its own error on text that is no address. A
  // bare picture name is refused too, so users can't set one.
  if (!URL.canParse(address) || !/^https?:$/.test(new URL(address).protocol)) {
    throw invalidInput('The photo needs an http address.');
  }
}

/** The record's fields that the form decides, all of them, so that what the input lacks is cleared. */
function checkedFields(
  input: Input<'CreateSoldierInput'>,
): Required<Omit<Input<'CreateSoldierInput'>, 'isCongratsNotificationOn'>> {
  // Trimming is for the check alone; the name is stored as it was sent.
  if (input.name.trim() === '') throw invalidInput('The name is missing.');
  if (!isThemeId(input.themeId)) throw invalidInput('No such theme.');
  if (!isSoldierKind(input.soldierKind) || !TYPES_OF_KIND[input.soldierKind]?.(input.soldierType)) {
    throw invalidInput('The service type does not belong to the kind.');
  }
  // The dates are compared as text, which gives the right order as long as both are written in the
  // same ISO form. Equal dates are refused.
  if (input.endDate <= input.startDate) throw invalidInput('The end must come after the start.');
  // Missing dates are dropped first, so with only the first and third given, those two are
  // compared with each other.
  const promotions = [input.clsPromotionDates0, input.clsPromotionDates1, input.clsPromotionDates2]
    .filter((date) => date != null)
    .map((date) => Date.parse(date));
  // The first date has none before it and is compared with itself, which passes. Equal neighbours
  // pass too; March 1 followed by February 1 does not.
  if (promotions.some((date, index) => date < (promotions[index - 1] ?? date))) {
    throw invalidInput('The promotion dates are out of order.');
  }
  checkPhoto(input.profileImageUrl);
  // The fields are listed one by one because `updateSoldierV2` assigns this object onto the
  // record: a spread would also carry over `soldierId` and the notification choice, which belongs
  // to the link.
  return {
    name: input.name,
    themeId: input.themeId,
    startDate: input.startDate,
    endDate: input.endDate,
    soldierKind: input.soldierKind,
    soldierType: input.soldierType,
    profileImageUrl: input.profileImageUrl ?? null,
    customedCls: input.customedCls ?? null,
    clsPromotionDates0: input.clsPromotionDates0 ?? null,
    clsPromotionDates1: input.clsPromotionDates1 ?? null,
    clsPromotionDates2: input.clsPromotionDates2 ?? null,
  };
}

/**
 * Both are the store's own objects and not copies, so writing to them changes the data.
 */
interface OwnSoldier {
  soldier: SoldierRecord;
  link: UserSoldierRecord;
}

/** The user's soldiers in the order of the soldier list, where a missing place counts as the first. */
function ownSoldiers(data: Data, user: UserRecord): OwnSoldier[] {
  // Deleted links are included. The second sort is stable, so soldiers with the same place stay in
  // order of id: ids 5, 7 and 9 with the places 1, none and 0 come out as 7, 9, 5. A link whose
  // soldier is gone is left out.
  return data.userSoldiers
    .filter(({ userId }) => userId === user.id)
    .flatMap((link) => {
      const soldier = data.soldiers.find(({ id }) => id === link.soldierId);
      return soldier ? [{ soldier, link }] : [];
    })
    .sort((a, b) => a.soldier.id - b.soldier.id)
    .sort((a, b) => (a.link.order ?? 0) - (b.link.order ?? 0));
}

function activeSoldiers(data: Data, user: UserRecord): OwnSoldier[] {
  return ownSoldiers(data, user).filter(({ link }) => !link.isDeleted);
}

/**
 * Takes the soldier's id, not the link's, which is numbered separately.
 */
function findOwn(own: OwnSoldier[], soldierId: number): OwnSoldier {
  const found = own.find(({ soldier }) => soldier.id === soldierId);
  if (!found) throw notFound('Soldier');
  return found;
}

/**
 * Soldiers the user has deleted are not found here, so they can't be edited.
 */
function requireSoldier(context: Context, soldierId: number): OwnSoldier {
  return findOwn(activeSoldiers(context.store.data, requireUser(context)), soldierId);
}

/** Where nobody chooses, the first in the list represents the user: leave planning and the theme store need one. */
function representFirst(data: Data, user: UserRecord): void {
  // Gives null once no undeleted soldier is left.
  user.representativeSoldierId = activeSoldiers(data, user)[0]?.soldier.id ?? null;
}

/**
 * Writes the places 0, 1, 2 and so on in the order given. Links that aren't passed in keep the
 * place they had.
 */
function renumber(own: OwnSoldier[]): SoldierRecord[] {
  own.forEach(({ link }, index) => (link.order = index));
  return own.map(({ soldier }) => soldier);
}

type SoldierFields = Omit<SoldierRecord, 'id' | 'profileProductId'>;

function addSoldier(
  data: Data,
  user: UserRecord,
  fields: SoldierFields,
  isCongratsNotificationOn: boolean,
): SoldierRecord {
  // Collected before the new link is pushed, so that it tells whether this is the first soldier.
  // The limit per user is not checked here: `createSoldierV2` does that itself, and an import has
  // none.
  const own = data.userSoldiers.filter(({ userId, isDeleted }) => userId === user.id && !isDeleted);
  const soldier = { ...fields, id: nextId(data.soldiers), profileProductId: null };
  data.soldiers.push(soldier);
  // The new soldier goes last: the places 0, 1 and 2 give 3, and no soldiers give -1 + 1 = 0. A
  // missing place counts as 0, as it does in the sorting.
  data.userSoldiers.push({
    id: nextId(data.userSoldiers),
    userId: user.id,
    soldierId: soldier.id,
    order: Math.max(-1, ...own.map(({ order }) => order ?? 0)) + 1,
    hidePercentage: false,
    isCongratsNotificationOn,
    previewPropertyTypes: firstPreviewKeys(soldier.soldierKind),
    isDeleted: false,
  });
  // This holds for all types of user, including those who can't choose a representative
  // themselves.
  if (own.length === 0) user.representativeSoldierId = soldier.id;
  return soldier;
}

/**
 * Takes over soldiers from an earlier version of the app, whose limits were others. What no version ever knew is
 * refused before anything is written.
 */
export function importSoldiers(
  data: Data,
  user: UserRecord,
  inputs: Input<'MigrateSoldierInput'>[],
): SoldierRecord[] {
  // All inputs are checked before the first is added, so a bad third one doesn't leave two
  // soldiers behind.
  for (const { themeId, soldierKind, soldierType } of inputs) {
    if (!isThemeId(themeId)) throw invalidInput('No such theme.');
    // Looser than `checkedFields`: the kind and the type need only exist, not belong together, and
    // the order of the dates isn't checked.
    if (!isSoldierKind(soldierKind) || !isSoldierType(soldierType)) {
      throw invalidInput('No such service type.');
    }
  }
  return inputs.map(({ isCongratsNotificationOn, customedCls, ...input }) =>
    addSoldier(
      data,
      user,
      {
        name: input.name,
        themeId: input.themeId,
        startDate: input.startDate,
        endDate: input.endDate,
        soldierKind: input.soldierKind,
        soldierType: input.soldierType,
        profileImageUrl: null,
        customedCls: customedCls == null ? null : nearestInt(customedCls),
        clsPromotionDates0: input.clsPromotionDates0 ?? null,
        clsPromotionDates1: input.clsPromotionDates1 ?? null,
        clsPromotionDates2: input.clsPromotionDates2 ?? null,
      },
      isCongratsNotificationOn,
    ),
  );
}

/**
 * Finds the link of whoever is asking, deleted or not, so the same soldier can show different
 * values to two users. Without a session it finds none.
 */
const linkTo = ({ id }: SoldierRecord, { store, session }: Context) =>
  store.data.userSoldiers.find(({ soldierId, userId }) => soldierId === id && userId === session?.userId);

export const soldiers = {
  Query: {
    // Deleted soldiers are in this list, marked by their `isDeleted` field, whereas `getSoldier`
    // doesn't find them.
    getSoldierList: (_: unknown, __: unknown, context: Context) =>
      ownSoldiers(context.store.data, requireUser(context)).map(({ soldier }) => soldier),

    getSoldier: (_: unknown, { soldierId }: { soldierId: number }, context: Context) =>
      requireSoldier(context, soldierId).soldier,
  },

  Mutation: {
    createSoldierV2(_: unknown, { data: input }: { data: Input<'CreateSoldierInput'> }, context: Context) {
      const user = requireUser(context);
      const { data } = context.store;
      const fields = checkedFields(input);
      const own = activeSoldiers(data, user);
      // Deleted soldiers don't count, so deleting one makes room for another.
      if (own.length >= MAX_SOLDIERS_PER_USER) {
        throw refusal(
          'SOLDIER_USAGE_EXCEEDED_ERROR',
          `A user has at most ${MAX_SOLDIERS_PER_USER} soldiers.`,
        );
      }
      return { soldier: addSoldier(data, user, fields, input.isCongratsNotificationOn), user };
    },

    updateSoldierV2(_: unknown, { data }: { data: Input<'UpdateSoldierV2Input'> }, context: Context) {
      const { soldier, link } = requireSoldier(context, data.soldierId);
      // Replaces all the fields of the form, for everybody who shares the soldier. The
      // notification choice on the next line is this user's alone.
      Object.assign(soldier, checkedFields(data));
      link.isCongratsNotificationOn = data.isCongratsNotificationOn;
      return soldier;
    },

    updateSoldierProfileImageUrl(
      _: unknown,
      { data }: { data: Input<'UpdateSoldierProfileImageUrlInput'> },
      context: Context,
    ) {
      const { soldier, link } = requireSoldier(context, data.soldierId);
      const { profileImageUrl, profileProductId } = data;
      checkPhoto(profileImageUrl);
      const isOwned = context.store.data.profilePurchases.some(
        (purchase) => purchase.userId === link.userId && purchase.profileProductId === profileProductId,
      );
      // Removing the product with null needs no purchase. Both checks stand before the writes, so
      // a refused product doesn't leave a new photo behind.
      if (profileProductId != null && !isOwned) throw notFound('Profile theme');
      // Undefined leaves a field as it is and null clears it: sending only `profileImageUrl: null`
      // removes the photo and keeps the product.
      if (profileImageUrl !== undefined) soldier.profileImageUrl = profileImageUrl;
      if (profileProductId !== undefined) soldier.profileProductId = profileProductId;
      return soldier;
    },

    updateSoldierHidePercentage(
      _: unknown,
      { data }: { data: Input<'UpdateSoldierHidePercentageInput'> },
      context: Context,
    ) {
      const { soldier, link } = requireSoldier(context, data.soldierId);
      link.hidePercentage = data.hidePercentage;
      return soldier;
    },

    updateSoldierPreviewPropertyTypeList(
      _: unknown,
      { data }: { data: Input<'UpdateSoldierPreviewPropertyTypeListInput'> },
      context: Context,
    ) {
      const { soldier, link } = requireSoldier(context, data.soldierId);
      const keys = data.previewPropertyTypes;
      // The length alone would let a repeated key through: six keys with one twice make a set of
      // five. `hasOwn` keeps out inherited names such as `toString`.
      if (
        keys.length !== 6 ||
        new Set(keys).size !== 6 ||
        !keys.every((key) => Object.hasOwn(SoldierPreviewItem, key))
      ) {
        throw invalidInput('Six different preview figures are needed.');
      }
      link.previewPropertyTypes = keys;
      return soldier;
    },

    updateSoldierOrderV2(_: unknown, { soldierIds }: { soldierIds: number[] }, context: Context) {
      const user = requireUser(context);
      const { data } = context.store;
      const own = activeSoldiers(data, user);
      if (new Set(soldierIds).size !== soldierIds.length) throw invalidInput('A soldier stands there twice.');
      // Soldiers whose deletion can still be undone are not named, and keep their places.
      const named = soldierIds.map((id) => findOwn(own, id));
      const first = named[0]?.soldier.id ?? null;
      if (choosesRepresentative(user)) {
        // A user without a representative gets the first one named. The comparison below then
        // holds, so a refusal never follows this write. An empty list is refused if there is a
        // representative.
        user.representativeSoldierId ??= first;
        if (first !== user.representativeSoldierId) {
          throw refusal(
            'REPRESENTATIVE_SOLDIER_NOT_ALLOWED_UPDATE_ORDER_ERROR',
            'The representative soldier stays first.',
          );
        }
      }
      const soldiers = renumber(named);
      // This has to follow the renumbering, because it reads the new places.
      if (!choosesRepresentative(user)) representFirst(data, user);
      return { user, soldiers };
    },

    updateToRepresentativeSoldierV2(_: unknown, { soldierId }: { soldierId: number }, context: Context) {
      const user = requireUser(context);
      const own = activeSoldiers(context.store.data, user);
      const chosen = findOwn(own, soldierId);
      if (!choosesRepresentative(user)) {
        throw refusal('REPRESENTATIVE_SOLDIER_NOT_ALLOWED_ERROR', 'This type of user has no representative.');
      }
      // The count includes the chosen soldier, so two means there is one other.
      if (own.length < 2) {
        throw refusal('AT_LEAST_TWO_SOLDIERS_REQUIRED_ERROR', 'There is no other soldier to choose.');
      }
      user.representativeSoldierId = soldierId;
      // The chosen one moves to the front and the others keep their order: choosing 9 from 4, 6, 9
      // gives 9, 4, 6. That keeps the rule that `updateSoldierOrderV2` checks.
      return { user, soldiers: renumber([chosen, ...own.filter((other) => other !== chosen)]) };
    },

    deleteSoldierListV2(_: unknown, { ids }: { ids: number[] }, context: Context) {
      const user = requireUser(context);
      const { data } = context.store;
      // Deleted ones are found too, so that a request sent again succeeds.
      const own = ownSoldiers(data, user);
      const chosen = [...new Set(ids)].map((id) => findOwn(own, id));
      const isRepresentativeChosen = chosen.some(
        ({ soldier }) => soldier.id === user.representativeSoldierId,
      );
      // One representative among the ids refuses the whole request, before anything is marked.
      if (isRepresentativeChosen && choosesRepresentative(user)) {
        throw refusal('REPRESENTATIVE_SOLDIER_NOT_ALLOWED_DELETE_ERROR', 'The representative soldier stays.');
      }
      for (const { link } of chosen) link.isDeleted = true;
      // This runs after the marking, so that the next undeleted soldier is picked and not the one
      // just deleted.
      if (isRepresentativeChosen) representFirst(data, user);
      return { user, soldiers: chosen.map(({ soldier }) => soldier) };
    },
  },

  SoldierV2: {
    // A full address is passed on as it is; a picture's name, or null, goes through
    // `imageAddress`.
    profileImageUrl: ({ profileImageUrl }: SoldierRecord, _: unknown, context: Context) =>
      profileImageUrl?.startsWith('http') ? profileImageUrl : imageAddress(context, profileImageUrl),
    isDeleted: (soldier: SoldierRecord, _: unknown, context: Context) =>
      linkTo(soldier, context)?.isDeleted ?? false,
    userSoldier: (soldier: SoldierRecord, _: unknown, context: Context) => linkTo(soldier, context),
    // The table holds conscripts' pay, so other kinds get an empty list.
    salaryMetadata: ({ soldierKind }: SoldierRecord) =>
      soldierKind === 'GeneralSoldier' ? SALARY_METADATA : [],
  },
};
