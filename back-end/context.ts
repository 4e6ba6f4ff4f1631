import type { IdentityCheck } from './accounts/identity';
import type { UserRecord } from './accounts/records';
import type { Session, Tokens } from './accounts/tokens';
import { refusal } from './refusals';
import type { Data, Store } from './store';

export interface Context {
  store: Store;
  tokens: Tokens;
  checkIdentity: IdentityCheck;
  isCompanyEmail: (email: string) => boolean;
  /** Address under which the app reaches this server. */
  publicUrl: string;
  /** Null when signed out, or when the access token's session isn't open. */
  session: Session | null;
  /** True when the request carries an access token that no longer counts. */
  isTokenExpired: boolean;
  /** What the answer has taken so far, and the data that it tells of. */
  work: { size: number; ms: number; data: Data | null };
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
