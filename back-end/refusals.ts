import { GraphQLError } from 'graphql';

/** An error that the app tells apart by its code. Some codes come with data. */
export function refusal(code: string, message: string, data?: string[]): GraphQLError {
  return new GraphQLError(message, { extensions: data ? { code, data } : { code } });
}

export function invalidInput(message: string): GraphQLError {
  return refusal('INVALID_INPUT_ERROR', message);
}

/** For every missing record but the signed-in user's own: USER_NOT_FOUND_ERROR would sign the user out. */
export function notFound(what: string): GraphQLError {
  return refusal('NOT_FOUND_ERROR', `${what} not found.`);
}
