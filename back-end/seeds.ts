/*
 * Puts together the complete data of a new store. All accounts live in one shared `people`, which
 * the account seeds fill first and most feature seeds then look up, change or extend. Each feature
 * returns its own part, and the parts are spread into a single object, where a later key would
 * replace an earlier one of the same name.
 */
import { randomBytes } from 'node:crypto';

import { createPeople } from './accounts/people';
import { seedAccounts, seedFriends, seedHomes, seedMembers, seedStaff } from './accounts/seeds';
import { seedBenefits } from './benefits/seeds';
import { seedCheer } from './cheer/seeds';
import { seedCommunity } from './community/seeds';
import { seedDelivery } from './delivery/seeds';
import { seedLeave } from './leave/seeds';
import { seedLetters } from './letters/seeds';
import { seedMeals } from './meals/seeds';
import { seedSettings } from './settings';
import { seedNotices } from './notices';
import type { Data } from './store';
import { seedThemes } from './themes/seeds';

/** Fresh data, its dates counted from today in Korea. */
export function seedData(): Data {
  const people = createPeople();
  seedAccounts(people);
  seedFriends(people);
  seedMembers(people);
  seedHomes(people);
  seedStaff(people);
  // The parts are evaluated from top to bottom, so `people.data` stays last: by then the feature
  // seeds have made their changes to it.
  return {
    tokenSecret: randomBytes(32).toString('base64url'),
    uploads: [],
    sessions: [],
    migrations: [],
    madeRecords: [],
    blocks: [
      { userId: people.get('private').id, blockedUserId: people.get('noisy').id },
      { userId: people.get('home1').id, blockedUserId: people.get('homenoise').id },
    ],
    // Features may add accounts, after those above.
    ...seedBenefits(),
    ...seedCheer(people),
    ...seedCommunity(people),
    ...seedDelivery(people),
    ...seedLeave(people),
    ...seedLetters(people),
    ...seedMeals(people),
    ...seedNotices(),
    ...seedSettings(),
    ...seedThemes(people),
    ...people.data,
  };
}
