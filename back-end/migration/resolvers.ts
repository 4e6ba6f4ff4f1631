import { createHash } from 'node:crypto';

import { requireUser, type Context } from '../context';
import type { Input } from '../input';
import { importLeave } from '../leave/resolvers';
import { importMealChoices } from '../meals/resolvers';
import { invalidInput } from '../refusals';
import { importSoldiers } from '../soldiers/resolvers';

/**
 * Far above what anybody had. Whoever is refused keeps everything on the phone, where a list cut short would be lost.
 */
const MAX_SOLDIERS = 100;
const MAX_KEYWORDS = 1000;
const MAX_LENGTH = 2_000_000;

export const migration = {
  Mutation: {
    migrate(_: unknown, { data: input }: { data: Input<'MigrateInput'> }, context: Context) {
      const user = requireUser(context);
      const { data } = context.store;
      // Whoever missed the answer sends the same records again, perhaps at a much later start.
      const text = JSON.stringify(input);
      const hash = createHash('sha256').update(text).digest('hex');
      const former = data.migrations.find((each) => each.userId === user.id && each.hash === hash);
      if (former) {
        return former.soldierIds.map((soldierId) => data.soldiers.find(({ id }) => id === soldierId));
      }
      const own = data.userSoldiers.filter(({ userId, isDeleted }) => userId === user.id && !isDeleted);
      if (
        own.length + input.soldiers.length > MAX_SOLDIERS ||
        input.deliciousMenuKeywords.length > MAX_KEYWORDS ||
        text.length > MAX_LENGTH
      ) {
        throw invalidInput('These are more records than the former app ever held.');
      }
      // First, since only these can still be refused: all is taken over or nothing.
      const created = importSoldiers(data, user, input.soldiers);
      importMealChoices(context, input.allergyCodes, input.deliciousMenuKeywords);
      importLeave(data, user, input);
      data.migrations.push({ userId: user.id, hash, soldierIds: created.map(({ id }) => id) });
      return created;
    },
  },
};
