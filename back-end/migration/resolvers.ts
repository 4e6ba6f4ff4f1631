import { createHash } from 'node:crypto';

import { requireUser, type Context } from '../context';
import type { Input } from '../input';
import { importLeave } from '../leave/resolvers';
import { importMealChoices } from '../meals/resolvers';
import { importSoldiers } from '../soldiers/resolvers';

export const migration = {
  Mutation: {
    migrate(_: unknown, { data: input }: { data: Input<'MigrateInput'> }, context: Context) {
      const user = requireUser(context);
      const { data } = context.store;
      // Whoever missed the answer sends the same records again, perhaps at a much later start.
      const hash = createHash('sha256').update(JSON.stringify(input)).digest('hex');
      const former = data.migrations.find((each) => each.userId === user.id && each.hash === hash);
      if (former) {
        return former.soldierIds.map((soldierId) => data.soldiers.find(({ id }) => id === soldierId));
      }
      // First, since only these can be refused: all is taken over or nothing.
      const created = importSoldiers(data, user, input.soldiers);
      importMealChoices(context, input.allergyCodes, input.deliciousMenuKeywords);
      importLeave(data, user, input);
      data.migrations.push({ userId: user.id, hash, soldierIds: created.map(({ id }) => id) });
      return created;
    },
  },
};
