/*
 * Builds the GraphQL schema once, when the module is loaded. The type definitions are read from
 * disk and joined with the resolvers of the features and the two date scalars. Root fields that
 * are still without a resolver then get one that refuses, and `limitAnswers` receives the finished
 * schema last.
 */
import { readFileSync } from 'node:fs';
import { join } from 'node:path';

import { GraphQLScalarType, Kind } from 'graphql';
import { createSchema } from 'graphql-yoga';

import { accounts } from './accounts/resolvers';
import { benefits } from './benefits/resolvers';
import { cheer } from './cheer/resolvers';
import { community } from './community/resolvers';
import type { Context } from './context';
import { delivery } from './delivery/resolvers';
import { leave } from './leave/resolvers';
import { letters } from './letters/resolvers';
import { limitAnswers } from './limits';
import { meals } from './meals/resolvers';
import { migration } from './migration/resolvers';
import { notices } from './notices';
import { invalidInput, refusal } from './refusals';
import { settings } from './settings';
import { soldiers } from './soldiers/resolvers';
import { themes } from './themes/resolvers';

/** Text that is kept and answered as it came: no zone may ever shift it. */
function dateScalar(name: string, isValid: (text: string) => boolean): GraphQLScalarType {
  const serialize = (value: unknown) => {
    if (typeof value === 'string' && isValid(value)) return value;
    throw invalidInput(`${JSON.stringify(value)} is not a ${name}.`);
  };
  // Only what people send is held to this range; answers go through `serialize` alone.
  const check = (value: unknown) => {
    const text = serialize(value);
    // Days are counted on from what people send, and years of more or fewer digits don't compare as texts.
    if (text >= '1000' && text < '9900') return text;
    throw invalidInput(`${text} is too far away.`);
  };
  return new GraphQLScalarType({
    name,
    serialize,
    parseValue: check,
    // A literal that isn't a string becomes undefined, which `serialize` refuses.
    parseLiteral: (node) => check(node.kind === Kind.STRING ? node.value : undefined),
  });
}

function isInstant(text: string): boolean {
  const time = Date.parse(text);
  // The round trip admits one spelling per instant: 2024-01-09T15:00:00Z parses, but comes back
  // with .000 and is refused. Equal spelling is also what lets instants be compared as texts.
  return !Number.isNaN(time) && new Date(time).toISOString() === text;
}

const scalars = {
  DateTime: dateScalar('DateTime', isInstant),
  Date: dateScalar('Date', (text) => isInstant(`${text}T00:00:00.000Z`)),
};

export const schema = createSchema<Context>({
  typeDefs: readFileSync(join(__dirname, 'schema.graphql'), 'utf8'),
  resolvers: [
    scalars,
    accounts,
    benefits,
    ...cheer,
    ...community,
    delivery,
    leave,
    letters,
    meals,
    migration,
    notices,
    settings,
    soldiers,
    themes,
  ],
});

for (const type of [schema.getQueryType(), schema.getMutationType()]) {
  for (const field of Object.values(type?.getFields() ?? {})) {
    // Without this, GraphQL's default resolver would look for the field on the root value instead
    // of refusing.
    field.resolve ??= () => {
      throw refusal('NOT_IMPLEMENTED_ERROR', `${field.name} isn't built yet.`);
    };
  }
}
limitAnswers(schema);
