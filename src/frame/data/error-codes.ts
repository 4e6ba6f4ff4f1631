import { CombinedGraphQLErrors, ServerError } from '@apollo/client/errors';
import type { GraphQLFormattedError } from 'graphql';

/** The GraphQL errors of a failure, also those in the body of a reply with a failing status. */
export function graphQLErrorsOf(failure: unknown): readonly GraphQLFormattedError[] {
  if (CombinedGraphQLErrors.is(failure)) return failure.errors;
  if (!ServerError.is(failure)) return [];
  try {
    const { errors } = JSON.parse(failure.bodyText) as { errors?: GraphQLFormattedError[] };
    return Array.isArray(errors) ? errors : [];
  } catch {
    return [];
  }
}

/** The code that the server, or the app itself, gave an error. */
export function codeOf({ extensions }: GraphQLFormattedError) {
  const code = extensions?.['code'];
  return typeof code === 'string' ? code : undefined;
}

/** Whether the server says that what was asked for isn't there. Each kind of record may have a code of its own. */
export const isNotFound = (error: GraphQLFormattedError) =>
  codeOf(error)?.endsWith('NOT_FOUND_ERROR') ?? false;
