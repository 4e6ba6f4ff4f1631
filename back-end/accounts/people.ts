/*
 * Gathers in memory the accounts and soldiers that a fresh store starts with. `add` makes a user,
 * turns each seed into a soldier with its promotions, and has `link` join the two; `link` alone
 * lets a second user share a soldier. Everything lands in three arrays that `data` exposes, so
 * later additions show there too. Ids come from the arrays' lengths, so the order of the calls
 * decides them and nothing may be taken out.
 */
import { isGeneralSoldierType } from '../../src/service-calendar/codes';
import { createSoldier } from '../../src/service-calendar/create-soldier';
import { TIMEZONE_KOREA } from '../../src/service-calendar/zone';
import { koreaDay } from '../clock';
import type { SoldierData, SoldierRecord, UserSoldierRecord } from '../soldiers/records';
import { firstPreviewKeys } from '../soldiers/resolvers';

import type { UserRecord } from './records';
import { newUser, setUserType } from './resolvers';

/**
 * `order` and `isDeleted` belong to the link between user and soldier, so `add` splits them off
 * before it stores the rest as the soldier.
 */
export type SeedSoldier = Pick<SoldierRecord, 'name' | 'startDate' | 'endDate'> &
  Partial<SoldierRecord> &
  Partial<Pick<UserSoldierRecord, 'order' | 'isDeleted'>>;

/** Conscripts are stored with their promotions, which the app works out by the rules of service. */
function promotionsOf({ soldierType = 'Army', startDate }: Partial<SoldierRecord> & { startDate: string }) {
  // Other kinds get nulls here, since only general soldiers' promotions are worked out.
  if (!isGeneralSoldierType(soldierType)) {
    return { clsPromotionDates0: null, clsPromotionDates1: null, clsPromotionDates2: null };
  }
  const soldier = createSoldier(soldierType, { startDate: new Date(startDate), timezone: TIMEZONE_KOREA });
  const { promotionDate0, promotionDate1, promotionDate2 } = soldier.getOriginalClsPromotionDates();
  return {
    clsPromotionDates0: promotionDate0.toISOString(),
    clsPromotionDates1: promotionDate1.toISOString(),
    clsPromotionDates2: promotionDate2.toISOString(),
  };
}

/** Collects the accounts and soldiers with which fresh data begins. */
export function createPeople() {
  const users: UserRecord[] = [];
  const soldiers: SoldierRecord[] = [];
  const userSoldiers: UserSoldierRecord[] = [];

  return {
    data: { users, soldiers, userSoldiers } satisfies SoldierData & { users: UserRecord[] },

    /** An account that signs in as `name@example.com`. Its first soldier represents it. */
    add(
      name: string,
      userType: number,
      seeds: SeedSoldier[] = [],
      fields: Partial<UserRecord> = {},
    ): UserRecord {
      const user = newUser(users.length + 1, `${name}@example.com`, 'GOOGLE');
      // `fields` comes last and wins, even over what `setUserType` wrote: `userType: null` there
      // leaves the community group of the number given.
      Object.assign(setUserType(user, userType), { createdAt: koreaDay({ days: -400 }), ...fields });
      users.push(user);
      for (const { order, isDeleted, ...seed } of seeds) {
        const soldier = {
          id: soldiers.length + 1,
          soldierKind: 'GeneralSoldier',
          soldierType: 'Army',
          ...promotionsOf(seed),
          customedCls: null,
          themeId: 'MAIN',
          profileImageUrl: null,
          profileProductId: null,
          ...seed,
        };
        soldiers.push(soldier);
        this.link(user, soldier, order, isDeleted);
      }
      return user;
    },

    /** Gives the user a soldier, whom others may have too. */
    link(user: UserRecord, soldier: SoldierRecord, order?: number | null, isDeleted = false): void {
      // Counts every link, deleted ones too: a seventh soldier gets 6 even if an earlier one is
      // deleted or has no place. An `order` of null is kept, and only a missing one takes this
      // number.
      const place = userSoldiers.filter(({ userId }) => userId === user.id).length;
      userSoldiers.push({
        // Far from the soldiers' own ids, so that one taken for the other shows at once.
        id: 1001 + userSoldiers.length,
        userId: user.id,
        soldierId: soldier.id,
        order: order === undefined ? place : order,
        hidePercentage: false,
        isCongratsNotificationOn: true,
        previewPropertyTypes: firstPreviewKeys(soldier.soldierKind),
        isDeleted,
      });
      // Only the first link sets it, so later soldiers don't replace the representative.
      user.representativeSoldierId ??= soldier.id;
    },

    // Looks only among the user's own links, since several accounts have soldiers of the same
    // name.
    soldierOf(user: UserRecord, name: string): SoldierRecord {
      const ids = userSoldiers.filter(({ userId }) => userId === user.id).map(({ soldierId }) => soldierId);
      const soldier = soldiers.find((other) => ids.includes(other.id) && other.name === name);
      if (!soldier) throw new Error(`There is no soldier ${name}.`);
      return soldier;
    },

    // Goes by the address, so an account seeded with another `email` isn't found by its name.
    get(name: string): UserRecord {
      const user = users.find(({ email }) => email === `${name}@example.com`);
      if (!user) throw new Error(`No account is named ${name}.`);
      return user;
    },
  };
}

export type People = ReturnType<typeof createPeople>;
