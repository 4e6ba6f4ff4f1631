/*
 * Issues and checks the pairs of tokens that keep a user signed in: a signed JWT that lasts an
 * hour and a random refresh token. Signing in stores a session record and has a first pair issued
 * for it. Renewing reads the access token to find that record, then looks for the refresh token's
 * hash in it before issuing again. The session records in the store are the shared state, so a
 * token leads to a session only while its record is there.
 */
import { createHash, randomBytes, randomUUID } from 'node:crypto';

import { errors, jwtVerify, SignJWT, type JWTPayload } from 'jose';

import { now } from '../clock';
import { refusal } from '../refusals';
import type { Store } from '../store';

import type { SessionRecord } from './records';

const ACCESS_SECONDS = 60 * 60;
const REFRESH_MILLISECONDS = 30 * 24 * 60 * 60 * 1000;

export interface TokenPair {
  accessToken: string;
  refreshToken: string;
}

export interface Session {
  id: string;
  userId: number;
}

export interface Tokens {
  signIn(userId: number): Promise<TokenPair & { session: Session }>;
  /** Exchanges a pair, its access token expired or not, for a new one. */
  renew(pair: TokenPair): Promise<TokenPair & { session: Session }>;
  /** The open session that an access token belongs to, also when the token itself has expired. */
  read(accessToken: string): Promise<{ session: Session | null; isExpired: boolean }>;
}

export function createTokens(store: Store, ownSecret: string | undefined): Tokens {
  const secret = () => new TextEncoder().encode(ownSecret ?? store.data.tokenSecret);

  // Changes the given record in place. The refresh token itself leaves only in the result, and the
  // record keeps its hash.
  async function issue(session: SessionRecord): Promise<TokenPair & { session: Session }> {
    const time = now().getTime();
    const refreshToken = randomBytes(32).toString('base64url');
    // Expired hashes go out before the new one comes in, so the list doesn't grow with dead
    // entries.
    session.refreshTokens = session.refreshTokens.filter(({ expiresAt }) => Date.parse(expiresAt) > time);
    session.refreshTokens.push({
      hash: hash(refreshToken),
      expiresAt: new Date(time + REFRESH_MILLISECONDS).toISOString(),
    });
    // JWT times are whole seconds: 1700000000999 ms gives 1700000000, and an expiry of 1700003600.
    const seconds = Math.floor(time / 1000);
    const accessToken = await new SignJWT({ sid: session.id, series: session.accessSeries })
      .setProtectedHeader({ alg: 'HS256' })
      .setSubject(String(session.userId))
      .setJti(randomUUID())
      .setIssuedAt(seconds)
      .setExpirationTime(seconds + ACCESS_SECONDS)
      .sign(secret());
    return { accessToken, refreshToken, session: { id: session.id, userId: session.userId } };
  }

  async function read(accessToken: string) {
    let payload: JWTPayload;
    let isPast = false;
    try {
      // Expiry is judged by the same clock that set it, so a moved clock applies to both.
      const options = { algorithms: ['HS256'], currentDate: now() };
      ({ payload } = await jwtVerify(accessToken, secret(), options));
    } catch (error) {
      // Thrown only after the signature has been found good.
      if (!(error instanceof errors.JWTExpired)) return { session: null, isExpired: true };
      payload = error.payload;
      isPast = true;
    }
    const record = store.data.sessions.find(({ id }) => id === payload['sid']);
    if (!record) return { session: null, isExpired: true };
    // A token of series 1 reads as expired even within its hour once the record is at series 2.
    return {
      session: { id: record.id, userId: record.userId },
      isExpired: isPast || record.accessSeries !== payload['series'],
    };
  }

  return {
    read,
    signIn(userId) {
      const session = { id: randomUUID(), userId, accessSeries: 1, refreshTokens: [], pushToken: null };
      store.data.sessions.push(session);
      return issue(session);
    },
    async renew({ accessToken, refreshToken }) {
      const { session } = await read(accessToken);
      // Without a session the id is undefined and matches no record, which ends in the refusal
      // below.
      const record = store.data.sessions.find(({ id }) => id === session?.id);
      const known = record?.refreshTokens.find((token) => token.hash === hash(refreshToken));
      if (!record || !known || Date.parse(known.expiresAt) <= now().getTime()) {
        throw refusal('REFRESH_TOKEN_EXPIRED_ERROR', 'The refresh token has expired.');
      }
      const user = store.data.users.find(({ id }) => id === record.userId);
      if (!user || user.isDeleted) throw refusal('USER_NOT_FOUND_ERROR', 'The account no longer exists.');
      return issue(record);
    },
  };
}

function hash(token: string): string {
  return createHash('sha256').update(token).digest('base64url');
}
