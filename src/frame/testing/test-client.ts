import { readFileSync } from 'node:fs';
import { join } from 'node:path';

import { ApolloClient, ApolloLink, Observable } from '@apollo/client';
import { buildSchema, execute, GraphQLError } from 'graphql';

import { cache } from '../data/cache';
import { clientOptions } from '../data/client-options';
import type { introspection } from '../data/graphql-env';
import { failedAnswerLink } from '../data/links';

type Types = introspection['types'];
interface Scalars {
  Int: number;
  Float: number;
  String: string;
  Boolean: boolean;
  Date: string;
  DateTime: string;
}

type Value<Type> = Type extends { kind: 'NON_NULL'; ofType: infer Inner }
  ? Present<Inner>
  : Present<Type> | null | undefined;
type Present<Type> = Type extends { kind: 'LIST'; ofType: infer Item }
  ? readonly Value<Item>[]
  : Type extends { name: infer Name extends keyof Types }
    ? Named<Name>
    : never;
type Named<Name extends keyof Types> = Name extends keyof Scalars
  ? Scalars[Name]
  : Types[Name] extends { enumValues: infer Names }
    ? Names
    : Types[Name] extends { fields: infer Fields }
      ? ObjectOf<Fields>
      : never;
type ObjectOf<Fields> = {
  [Field in keyof Fields]?: Fields[Field] extends { type: infer Type } ? Value<Type> : never;
};

type Answer<Data> = Data | Error | ((args: never) => Data | Error | Promise<Data | Error>);
type AnswersOf<Fields> = {
  [Field in keyof Fields]?: Fields[Field] extends { type: infer Type } ? Answer<Value<Type>> : never;
};

/** What the back-end says, by the fields of its queries and mutations. */
export type Answers = AnswersOf<Types['Query']['fields'] & Types['Mutation']['fields']>;

/** A refusal with its code. Any other error is a request that failed on its way. */
export const refusal = (code: string) => new GraphQLError(code, { extensions: { code } });

/** The answer to a request that goes on and on. */
export const never = () => new Promise<never>(() => undefined);

const schema = buildSchema(readFileSync(join(__dirname, '../../../back-end/schema.graphql'), 'utf8'));
const mistakes = new Set<string>();

const clients: ApolloClient[] = [];

beforeEach(() => {
  // Under a stopped clock their queries outlive the test and would fill the cache again.
  for (const client of clients.splice(0)) client.stop();
  return cache.reset();
});
afterEach(() => {
  const found = [...mistakes];
  mistakes.clear();
  if (found.length > 0) throw new Error(`The test's answers don't suit the API:\n${found.join('\n')}`);
});

/**
 * A client like the app's, with the app's cache. Instead of the back-end the given answers reply; their objects need
 * hold no more than what is asked for. Change `answers` to change later replies.
 */
export function createTestClient(answers: Answers) {
  const requests: { operation: string; variables: Record<string, unknown> }[] = [];

  async function reply({ query, variables, operationName }: ApolloLink.Operation) {
    const given = new Set<unknown>();
    const resolve = async (field: string, args: unknown) => {
      if (!(field in answers)) throw new Error(`There is no answer for "${field}"`);
      const answer = answers[field as keyof Answers] as unknown;
      const value: unknown = typeof answer === 'function' ? await answer(args) : answer;
      if (value instanceof Error) given.add(value);
      return value;
    };
    const { data, errors = [] } = await execute({
      schema,
      document: query,
      variableValues: variables,
      fieldResolver: (source, args, _, { fieldName, parentType }) =>
        parentType === schema.getQueryType() || parentType === schema.getMutationType()
          ? resolve(fieldName, args)
          : (source as Record<string, unknown>)[fieldName],
    });
    for (const { originalError, message } of errors) {
      if (!given.has(originalError)) mistakes.add(`${operationName}: ${message}`);
      else if (!(originalError instanceof GraphQLError)) throw originalError;
    }
    return { data, ...(errors.length > 0 && { errors: errors.map((error) => error.toJSON()) }) };
  }

  const link = new ApolloLink(
    (operation) =>
      new Observable((observer) => {
        requests.push({ operation: operation.operationName ?? '', variables: operation.variables });
        reply(operation).then(
          (result) => {
            observer.next(result);
            observer.complete();
          },
          (error: unknown) => observer.error(error),
        );
      }),
  );
  const client = new ApolloClient({
    ...clientOptions,
    link: ApolloLink.from([failedAnswerLink, link]),
    devtools: { enabled: false },
  });
  clients.push(client);
  return {
    client,
    /** The variables of each request of this name, oldest first. */
    sent: (operation: string) =>
      requests.filter((request) => request.operation === operation).map(({ variables }) => variables),
  };
}
