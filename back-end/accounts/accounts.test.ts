/** @jest-environment node */
import { createSign, generateKeyPairSync } from 'node:crypto';
import { once } from 'node:events';
import { createServer } from 'node:http';
import type { AddressInfo } from 'node:net';

import { graphql } from '../../src/frame/data/graphql';
import { LOGIN, startTestBackEnd } from '../testing';

// Jest applies this limit to the hooks as well as to the tests.
jest.setTimeout(60_000);

/**
 * The public half is served below as Google's key; the private half signs the tokens that should
 * pass.
 */
const googleKey = generateKeyPairSync('rsa', { modulusLength: 2048 });
/**
 * Answers every path with a key set of one key. Its `kid` equals the one that `sign` writes into
 * the token header, which is how the verifier finds it.
 */
const googleKeys = createServer((_, response) => {
  const key = { ...googleKey.publicKey.export({ format: 'jwk' }), kid: 'k1', alg: 'RS256', use: 'sig' };
  response.setHeader('content-type', 'application/json');
  response.end(JSON.stringify({ keys: [key] }));
});
beforeAll(async () => {
  // Port 0 lets the system pick a free port, so the address is known only after `listening`.
  googleKeys.listen(0, '127.0.0.1');
  await once(googleKeys, 'listening');
});
afterAll(() => googleKeys.close());

/**
 * The settings come as a function because the port doesn't exist yet while the file loads:
 * `address()` would still give null then.
 */
const { ask, control, signIn } = startTestBackEnd(() => ({
  GOOGLE_CLIENT_ID: 'our-app',
  GOOGLE_KEYS_URL: `http://127.0.0.1:${(googleKeys.address() as AddressInfo).port}/`,
}));

/**
 * The e-mail address shows only to the account's own session, so asking for it here also checks
 * that a renewal makes the new session the asking one.
 */
const RENEW = graphql(`
  mutation Renew($data: LoginInput!) {
    authenticateV2(data: $data) {
      accessToken
      refreshToken
      user {
        id
        email
      }
    }
  }
`);

const CHOOSE = graphql(`
  mutation Choose($userType: Int!) {
    updateInitialUser(userType: $userType) {
      userType
      communityGroup {
        id
      }
    }
  }
`);
const ME = graphql('query Me { user { id } }');

describe('sessions', () => {
  it('makes a new account without a type, which keeps its id and its type', async () => {
    const first = await signIn('new');
    expect(first.user).toMatchObject({ email: 'new@example.com', userType: null, communityGroup: null });
    // The middle one of a JWT's three parts holds the claims, as base64url JSON. `sub` is a string
    // there, while the user's id is a number.
    const claims = JSON.parse(Buffer.from(first.accessToken.split('.')[1] ?? '', 'base64url').toString());
    expect(claims.sub).toBe(String(first.user.id));

    // The same choice sent twice must succeed twice. Type 6 belongs to group 4, so the two numbers
    // differ on purpose.
    for (let call = 0; call < 2; call += 1) {
      const { data } = await ask(CHOOSE, first.accessToken, { userType: 6 });
      expect(data?.updateInitialUser).toEqual({ userType: 6, communityGroup: { id: 4 } });
    }
    // Only a different type is refused once one is chosen.
    expect((await ask(CHOOSE, first.accessToken, { userType: 4 })).code).toBe(
      'USER_TYPE_ALREADY_CHOSEN_ERROR',
    );
    // The identity check lowercases the address, so capitals lead back to the same account instead
    // of making a second one.
    expect((await signIn('NEW')).user).toMatchObject({ id: first.user.id, userType: 6 });
  });

  it('renews an expired session, twice with the same pair', async () => {
    const pair = await signIn('partner');
    const data = { accessToken: pair.accessToken, refreshToken: pair.refreshToken };
    await control('expire', { email: 'partner@example.com', token: 'access' });
    expect(await ask(ME, pair.accessToken)).toMatchObject({
      status: 200,
      code: 'TOKEN_EXPIRED_ERROR',
    });
    // The second round sends the old pair again, after the first has already renewed it. Both new
    // access tokens must work.
    for (let call = 0; call < 2; call += 1) {
      const renewed = (await ask(RENEW, pair.accessToken, { data })).data?.authenticateV2;
      expect(renewed?.user.email).toBe('partner@example.com');
      expect((await ask(ME, renewed?.accessToken)).data?.user?.id).toBe(pair.user.id);
    }
    await control('expire', { email: 'partner@example.com', token: 'refresh' });
    // The renewal sends no access token as its own sign-in, so the pair in `data` has to be
    // enough.
    expect(await ask(RENEW, '', { data })).toMatchObject({
      code: 'REFRESH_TOKEN_EXPIRED_ERROR',
      errorCount: 1,
    });
  });

  it('lets access tokens live for an hour and refresh tokens for thirty days', async () => {
    const pair = await signIn('partner');
    const data = { accessToken: pair.accessToken, refreshToken: pair.refreshToken };
    // Sets the back end's clock to the real time plus some minutes, so `after(61)` is just past
    // the hour.
    const after = (minutes: number) =>
      control('clock', { now: new Date(Date.now() + minutes * 60_000).toISOString() });
    try {
      await after(59);
      expect((await ask(ME, pair.accessToken)).code).toBeUndefined();
      await after(61);
      expect((await ask(ME, pair.accessToken)).code).toBe('TOKEN_EXPIRED_ERROR');
      // Thirty days are 43,200 minutes, tried one minute before and one after. The renewal in
      // between succeeds, yet the old refresh token still ends at its own time.
      await after(30 * 24 * 60 - 1);
      expect((await ask(RENEW, '', { data })).code).toBeUndefined();
      await after(30 * 24 * 60 + 1);
      expect((await ask(RENEW, '', { data })).code).toBe('REFRESH_TOKEN_EXPIRED_ERROR');
    } finally {
      // In `finally`, so that a failed expectation doesn't leave the clock moved for the tests
      // that follow.
      await control('clock', { now: null });
    }
  });

  it('ends a session at sign-out, even with an expired access token', async () => {
    const pair = await signIn('partner');
    await control('expire', { email: 'partner@example.com', token: 'access' });
    expect((await ask('mutation { logout { id } }', pair.accessToken)).code).toBeUndefined();
    const data = { accessToken: pair.accessToken, refreshToken: pair.refreshToken };
    // The refresh token itself had not run out: a session that is gone gives the same code as one
    // that is too old.
    expect((await ask(RENEW, '', { data })).code).toBe('REFRESH_TOKEN_EXPIRED_ERROR');
    // With the session removed, a second `logout` finds no user and falls through to the ordinary
    // check, which refuses it as it does the query.
    for (const query of ['mutation { logout { id email } }', '{ user { id email } }']) {
      expect((await ask(query, pair.accessToken)).code).toBe('TOKEN_EXPIRED_ERROR');
    }
  });

  it('tells the other devices of a deleted account at their next renewal', async () => {
    const [here, there] = [await signIn('partner'), await signIn('partner')];
    await ask('mutation { deleteUser { id } }', here.accessToken);
    // The other device first hears only that its token expired, which sends it to renew. The
    // renewal then says that the account is gone.
    expect((await ask('{ getSoldierList { id } }', there.accessToken)).code).toBe('TOKEN_EXPIRED_ERROR');
    const data = { accessToken: there.accessToken, refreshToken: there.refreshToken };
    expect((await ask(RENEW, '', { data })).code).toBe('USER_NOT_FOUND_ERROR');
    // Deleting cleared the address, so this sign-in makes a new account, without the type and
    // soldiers of the old one.
    expect((await signIn('partner')).user).toMatchObject({ userType: null, representativeSoldier: null });
  });

  it('lets people change their own name once in 30 days, and only staff their type', async () => {
    const { accessToken } = await signIn('soldier');
    const rename = 'mutation($id: Int!) { updateUser(data: { id: $id, nickname: "새이름" }) { id } }';
    // `soldier` is account 1. Somebody else's id is answered as if there were no such user.
    expect((await ask(rename, accessToken, { id: 2 })).code).toBe('NOT_FOUND_ERROR');
    expect((await ask(rename, accessToken, { id: 1 })).code).toBeUndefined();
    // It has to be another name: sending the current one again returns early and would never reach
    // the 30-day rule.
    const again = rename.replace('새이름', '또바꿈');
    expect((await ask(again, accessToken, { id: 1 })).code).toBe('CHANGE_NICKNAME_ONCE_A_MONTH_ERROR');

    const change = 'mutation { updateUserType(userType: 4) { id } }';
    expect((await ask(change, accessToken)).code).toBe('NOT_AUTHENTICATED_ERROR');
    // A company address makes the account staff. It is new and has no type yet, which
    // `updateUserType` doesn't mind.
    const staff = { provider: 'GOOGLE' as const, token: 'dev:kim@staff.example.com' };
    const staffToken = (await ask(LOGIN, '', staff)).data?.loginV2?.accessToken;
    expect((await ask(change, staffToken)).code).toBeUndefined();
  });

  it('answers without sign-in only what needs none', async () => {
    await control('config', { key: 'feature_letter', value: 'true' });
    // Without any token `user` is null and not an error, so the other field is still answered.
    const { data } = await ask('{ user { id } remoteConfig(key: "feature_letter") }');
    expect(data).toEqual({ user: null, remoteConfig: 'true' });
    // Plain objects inherit a `constructor`, so this key shows whether the lookup finds only
    // settings that were really stored.
    expect((await ask('{ remoteConfig(key: "constructor") }')).data).toEqual({ remoteConfig: null });
    expect(await ask('{ getSoldierList { id } }')).toMatchObject({
      status: 200,
      code: 'NOT_AUTHENTICATED_ERROR',
    });
  });
});

describe('identity tokens', () => {
  // The bad tokens below each change one claim of this, so a refusal has one cause. `exp` counts
  // seconds, which puts the end ten minutes ahead.
  const good = {
    iss: 'https://accounts.google.com',
    aud: 'our-app',
    email: 'real@example.com',
    email_verified: true,
    exp: Math.floor(Date.now() / 1000) + 600,
  };
  // Puts a JWT together by hand: header, claims and an RS256 signature over both. The header names
  // `k1` whatever the key, so a stranger's token fails by its signature and not for want of a key.
  function sign(claims: object, key = googleKey.privateKey): string {
    const part = (value: object) => Buffer.from(JSON.stringify(value)).toString('base64url');
    const text = `${part({ alg: 'RS256', kid: 'k1' })}.${part(claims)}`;
    return `${text}.${createSign('RSA-SHA256').update(text).sign(key, 'base64url')}`;
  }
  const stranger = generateKeyPairSync('rsa', { modulusLength: 2048 }).privateKey;

  // The last column is the expected error code, and undefined means that the sign-in succeeds. The
  // two `dev:` rows need the seeded account `apple`, whose provider is APPLE: the same address
  // fails with one provider and passes with the other.
  it.each<[string, 'GOOGLE' | 'APPLE', string, string | undefined]>([
    ['a good one', 'GOOGLE', sign(good), undefined],
    ['another app', 'GOOGLE', sign({ ...good, aud: 'other-app' }), 'INVALID_IDENTITY_TOKEN_ERROR'],
    [
      'another issuer',
      'GOOGLE',
      sign({ ...good, iss: 'https://example.com' }),
      'INVALID_IDENTITY_TOKEN_ERROR',
    ],
    ['an old one', 'GOOGLE', sign({ ...good, exp: 1 }), 'INVALID_IDENTITY_TOKEN_ERROR'],
    ['unverified mail', 'GOOGLE', sign({ ...good, email_verified: false }), 'INVALID_IDENTITY_TOKEN_ERROR'],
    ['another signer', 'GOOGLE', sign(good, stranger), 'INVALID_IDENTITY_TOKEN_ERROR'],
    ['no token', 'GOOGLE', 'nonsense', 'INVALID_IDENTITY_TOKEN_ERROR'],
    ['the wrong provider', 'APPLE', sign(good), 'INVALID_IDENTITY_TOKEN_ERROR'],
    ["the other provider's mail", 'GOOGLE', 'dev:apple@example.com', 'EMAIL_ALREADY_SIGNUP_ERROR'],
    ['the right provider', 'APPLE', 'dev:apple@example.com', undefined],
  ])('%s', async (_, provider, token, code) => {
    expect((await ask(LOGIN, '', { provider, token })).code).toBe(code);
  });
});
