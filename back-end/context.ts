import { GraphQLError } from 'graphql';

import type { IdentityCheck } from './identity';
import type { Store, UserRecord } from './store';
import type { Session, Tokens } from './tokens';

export interface Context {
  store: Store;
  tokens: Tokens;
  checkIdentity: IdentityCheck;
  staffDomains: string[];
  /** Address under which the app reaches this server. */
  publicUrl: string;
  /** Null when signed out, or when the access token isn't one of ours. */
  session: Session | null;
  /** True when the request carries an access token that no longer counts. */
  isTokenExpired: boolean;
}

/** An error that the app tells apart by its code. */
export function refusal(code: string, message: string): GraphQLError {
  return new GraphQLError(message, { extensions: { code } });
}

export function invalidInput(message: string): GraphQLError {
  return refusal('INVALID_INPUT_ERROR', message);
}

/** For every missing record but the signed-in user's own: USER_NOT_FOUND_ERROR would sign the user out. */
export function notFound(what: string): GraphQLError {
  return refusal('NOT_FOUND_ERROR', `${what} not found.`);
}

export function requireUser({ store, session, isTokenExpired }: Context): UserRecord {
  const user = store.data.users.find(({ id }) => id === session?.userId);
  // For an account that is gone, too: the renewal that follows tells the app so.
  if (isTokenExpired || (session && (!user || user.isDeleted))) {
    throw refusal('TOKEN_EXPIRED_ERROR', 'The access token has expired.');
  }
  if (!user) throw refusal('NOT_AUTHENTICATED_ERROR', 'Sign in first.');
  return user;
}
