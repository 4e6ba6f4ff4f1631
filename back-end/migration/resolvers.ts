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
      // First, since only these can be refused: all is taken over or nothing.
      const created = importSoldiers(data, user, input.soldiers);
      importMealChoices(context, input.allergyCodes, input.deliciousMenuKeywords);
      importLeave(data, user, input);
      return created;
    },
  },
};
