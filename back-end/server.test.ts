/** @jest-environment node */
import { once } from 'node:events';
import { mkdirSync, readFileSync, rmdirSync } from 'node:fs';
import { createServer, get, request, type IncomingMessage } from 'node:http';
import type { AddressInfo } from 'node:net';
import { join } from 'node:path';

import { graphql } from '../src/frame/data/graphql';

import { LOGIN, startTestBackEnd } from './testing';

// Holds for hooks as well as tests, in place of Jest's default of five seconds.
jest.setTimeout(60_000);

/**
 * The tests share one back end and its folder, so whoever stops it has to start it again.
 */
const { folder, start, stop, send, ask, control, signIn } = startTestBackEnd();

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

const SIGN_IN =
  'mutation { loginV2(data: { authProvider: GOOGLE, token: "dev:a@example.com" }) { accessToken } }';

/** Where it stands, the data can't be written. */
const blocker = join(folder, 'data.json.new');

/**
 * Uses `send` since the HTTP status is what counts. A sign-in has to be saved, which makes it a
 * handy change to fail while `blocker` stands.
 */
async function signInStatus() {
  const headers = { 'content-type': 'application/json' };
  return (await send('POST', '/graphql', JSON.stringify({ query: SIGN_IN }), headers)).status;
}

describe('images', () => {
  // The eight bytes that open every PNG, then filler: enough to be taken for an image. In latin1
  // \x89 stays one byte, where UTF-8 would make two of it.
  const png = Buffer.concat([Buffer.from('\x89PNG\r\n\x1a\n', 'latin1'), Buffer.alloc(64, 7)]);
  async function slot() {
    const { accessToken } = await signIn('soldier');
    const issued = (await ask(graphql('query Slot { getPresignedUrl { key presignedUrl } }'), accessToken))
      .data?.getPresignedUrl;
    if (!issued) throw new Error('No slot.');
    const { key, presignedUrl } = issued;
    // `send` wants a bare path, while the upload written by hand below needs the port as well.
    return { key, path: presignedUrl.replace(/^http:\/\/[^/]+/, ''), port: new URL(presignedUrl).port };
  }

  it('takes one image for a key and serves it to every origin', async () => {
    const { key, path } = await slot();
    expect(key).toMatch(/^[0-9a-f]{8}-[0-9a-f]{4}-4[0-9a-f]{3}-[89ab][0-9a-f]{3}-[0-9a-f]{12}$/);
    expect((await send('GET', `/images/${key}`)).status).toBe(404);
    // A wrong secret must not use up the slot, since the next line still uploads to it.
    expect((await send('PUT', path.replace(/secret=.*/, 'secret=x'), png)).status).toBe(404);
    // Sent as text/html yet served as image/png further down: the sender's content type is not
    // believed.
    expect((await send('PUT', path, png, { 'content-type': 'text/html' })).status).toBe(200);
    expect((await send('PUT', path, png)).status).toBe(409);
    const image = await send('GET', `/images/${key}`);
    expect(image.body.equals(png)).toBe(true);
    expect(image.headers).toMatchObject({
      'content-type': 'image/png',
      'access-control-allow-origin': '*',
      'x-content-type-options': 'nosniff',
    });
  });

  it('keeps one that is on its way while another change fails to be saved', async () => {
    const { key, path, port } = await slot();
    // With this header the server answers "continue" before any of the body is sent, which holds
    // the upload open at a known point.
    const headers = { expect: '100-continue' };
    const upload = request({ host: '127.0.0.1', port, path, method: 'PUT', headers });
    // Node keeps the headers back until the body begins; unflushed, they would leave the next line
    // waiting for good.
    upload.flushHeaders();
    await once(upload, 'continue');
    // A directory in place of the file makes the write fail, so the sign-in gets 500 while the
    // upload is still open.
    mkdirSync(blocker);
    expect(await signInStatus()).toBe(500);
    // Has to go before the body ends, or saving the upload would fail as well.
    rmdirSync(blocker);
    upload.end(png);
    const [response] = (await once(upload, 'response')) as [IncomingMessage];
    expect(response.resume().statusCode).toBe(200);
    expect((await send('GET', `/images/${key}`)).status).toBe(200);
  });

  it('refuses what is no image, what is too large, and keys that it never gave out', async () => {
    const { path } = await slot();
    expect((await send('PUT', path, '<html><script>alert(1)</script>')).status).toBe(415);
    // Begins as a proper PNG, so that only its size can be the reason for the refusal.
    const large = Buffer.concat([png, Buffer.alloc(20 * 1024 * 1024)]);
    expect((await send('PUT', path, large)).status).toBe(413);
    // The two refusals above have not used up the slot.
    expect((await send('PUT', path, png)).status).toBe(200);
    // `data.json` does exist in the back end's folder, so a 404 here means that it is withheld.
    for (const key of ['..%2Fdata.json', '../data.json', 'data.json']) {
      expect((await send('GET', `/images/${key}`)).status).toBe(404);
    }
  });
});

/**
 * An empty key sends no header at all, as spreading an empty string adds nothing. Errors are
 * dropped: a refused change shows only as null in the data.
 */
async function askWithKey<Result>(query: string, token: string, key: string) {
  const answer = await send('POST', '/graphql', JSON.stringify({ query }), {
    'content-type': 'application/json',
    authorization: `Bearer ${token}`,
    ...(key && { 'idempotency-key': key }),
  });
  return (JSON.parse(answer.body.toString()) as { data: Result }).data;
}

it('answers a change that is sent again with what it made the first time', async () => {
  const { accessToken: one } = await signIn('boots');
  const { accessToken: other } = await signIn('keywords');
  const reply = async (token: string, key: string, content = '안녕하세요') => {
    const query = `mutation { createReply(data: { postId: 802, content: "${content}" }) { id } }`;
    const data = await askWithKey<{ createReply: { id: number } | null }>(query, token, key);
    return data.createReply?.id;
  };
  // The blank reply is refused, and the key 'a' remains usable for a proper one.
  expect(await reply(one, 'a', ' ')).toBeUndefined();
  // Sent together, so that the second can meet the first while it is still under way.
  const [first, beside] = await Promise.all([reply(one, 'a'), reply(one, 'a')]);
  // A restart empties the map of changes under way; the third answer can only come from the saved
  // records.
  await stop();
  await start();
  const again = await reply(one, 'a');
  expect([beside, again]).toEqual([first, first]);
  // Each differs from the first in one respect: the key, no key, the user, the content. All four
  // must make a reply of their own, which gives five ids in all.
  const others = [
    await reply(one, 'b'),
    await reply(one, ''),
    await reply(other, 'a'),
    await reply(one, 'a', '반갑습니다'),
  ];
  expect(new Set([first, ...others]).size).toBe(5);
  // One hour more than the 24 for which an answer is kept.
  await control('clock', { now: new Date(Date.now() + 25 * 60 * 60 * 1000).toISOString() });
  expect(await reply((await signIn('boots')).accessToken, 'a')).not.toBe(first);
  await control('clock', { now: null });
});

it('keeps neither tokens nor the answers of queries under a key', async () => {
  const { accessToken } = await signIn('newcomer');
  const { loginV2 } = await askWithKey<{ loginV2: { accessToken: string } }>(SIGN_IN, accessToken, 'a');
  expect(readFileSync(join(folder, 'data.json'), 'utf8')).not.toContain(loginV2.accessToken);

  // Asked twice under one key with a change in between: a kept answer would still lack the new
  // keyword.
  const keywords = () => askWithKey('{ getUserDeliciousMenuKeywordList { keyword } }', accessToken, 'b');
  await keywords();
  await ask('mutation { createUserDeliciousMenuKeyword(deliciousMenuKeyword: "김치") { id } }', accessToken);
  expect(await keywords()).toEqual({ getUserDeliciousMenuKeywordList: [{ keyword: '김치' }] });
});

it('tells nobody of a sign-in that could not be saved', async () => {
  mkdirSync(blocker);
  const answers = await Promise.all(Array.from({ length: 5 }, signInStatus));
  // Removed before the expectation, so that a failure doesn't leave the blocker standing for later
  // tests.
  rmdirSync(blocker);
  expect(new Set(answers)).toEqual(new Set([500]));
});

it('goes on after requests for what is no address', async () => {
  // Port 0 lets the system choose a free port. It is noted and released, then given to the back
  // end, because `get` below needs to know it.
  const free = createServer().listen(0, '127.0.0.1');
  await once(free, 'listening');
  const { port } = free.address() as AddressInfo;
  free.close();
  await stop();
  await start({ DELIVERY_PORT: String(port) });
  // `get` sends these as they stand. In the last two the port is above 65535, which makes `new
  // URL` throw.
  for (const path of ['*:99999', '//a:99999', 'http://a:99999']) {
    const [response] = (await once(get({ port, host: '127.0.0.1', path }), 'response')) as [IncomingMessage];
    expect(response.resume().statusCode).toBe(404);
  }
  // An error that nobody caught would have ended the process, and this request would find no
  // server.
  expect((await send('GET', '/health')).status).toBe(200);
});

describe('the data', () => {
  it('survives a crash', async () => {
    const pair = await signIn('keeps');
    await ask('mutation { updateInitialUser(userType: 3) { id } }', pair.accessToken);
    // SIGKILL leaves no time to save on the way out: the change must have been on disk when it was
    // answered.
    await stop('SIGKILL');
    await start();
    // The token from before the crash must still be accepted as well.
    const { data } = await ask(graphql('query Me { user { id userType } }'), pair.accessToken);
    expect(data?.user).toEqual({ id: pair.user.id, userType: 3 });
    expect(readFileSync(join(folder, 'data.json'), 'utf8')).not.toContain(pair.refreshToken);
  });

  it("is made relative to the clock's day in Korea", async () => {
    try {
      // Still the day before in UTC.
      await control('clock', { now: '2025-03-09T15:30:00.000Z' });
      // The seeds are dated when they are made, so the clock has to be set first.
      await control('reset');
      const { accessToken } = await signIn('partner');
      const { data } = await ask(graphql('query List { getSoldierList { endDate } }'), accessToken);
      // In Korea it is already 10 March, and 30 days later is 9 April, which begins at 15:00 UTC
      // on the 8th. Counting from the UTC day would give the 7th.
      expect(data?.getSoldierList).toEqual([{ endDate: '2025-04-08T15:00:00.000Z' }]);
      const latest = graphql(
        'query Latest { getBenefitListV2(data: { sortingType: LATEST }) { createdAt } }',
      );
      const dates =
        (await ask(latest, accessToken)).data?.getBenefitListV2?.map((one) => one.createdAt) ?? [];
      // An empty or single-entry list would pass the order check below without proving anything.
      expect(dates.length).toBeGreaterThan(1);
      expect(dates).toEqual([...dates].sort().reverse());
    } finally {
      // In `finally`, so that a failed expectation doesn't leave later tests in March 2025.
      await control('clock', { now: null });
    }
  });
});

describe('the control address', () => {
  it('makes an operation fail as often as asked, then lets it through', async () => {
    await control('fail', { operation: 'Me', code: 'TOKEN_EXPIRED_ERROR', httpStatus: 401, times: 2 });
    const answers = [];
    // One after the other, so that the first two calls use up the failures and the third gets
    // through.
    for (let call = 0; call < 3; call += 1) answers.push(await ask('query Me { user { id } }'));
    expect(answers.map(({ status, code }) => [status, code])).toEqual([
      [401, 'TOKEN_EXPIRED_ERROR'],
      [401, 'TOKEN_EXPIRED_ERROR'],
      [200, undefined],
    ]);
  });

  it('lists what arrived without its secrets', async () => {
    const pair = await signIn('soldier');
    const push = 'mutation Push($fcmToken: String) { updateFcmToken(fcmToken: $fcmToken) { id } }';
    await ask(push, pair.accessToken, { fcmToken: 'push-1' });
    const data = { accessToken: pair.accessToken, refreshToken: pair.refreshToken };
    await ask(RENEW, '', { data });
    await ask('query Config($key: String!) { remoteConfig(key: $key) }', '', { key: 'a' });
    const text = (await send('GET', '/dev/log')).body.toString();
    const log = JSON.parse(text) as { operation: string; variables: object }[];
    // `Login` comes from `signIn`. The list must begin with it, in order of arrival, with nothing
    // left from earlier tests.
    expect(log.map(({ operation }) => operation)).toEqual(['Login', 'Push', 'Renew', 'Config']);
    // An ordinary variable stays readable: not everything is struck out.
    expect(log[3]?.variables).toEqual({ key: 'a' });
    // 'dev:' opens the identity tokens used for signing in here, so it stands for the one that
    // `signIn` sent.
    for (const secret of ['dev:', 'push-1', pair.accessToken, pair.refreshToken]) {
      expect(text).not.toContain(secret);
    }
  });

  it('is closed to web pages, and gone unless it is turned on', async () => {
    // A web page may post text/plain to another origin without asking first, but not JSON, so
    // insisting on JSON keeps such posts out.
    expect((await send('POST', '/dev/reset', '{}', { 'content-type': 'text/plain' })).status).toBe(415);
    expect((await send('GET', '/dev/log', '', { host: 'evil.example' })).status).toBe(404);
    await stop();
    // Empty values turn both settings off: the log is gone, and a 'dev:' token is no longer
    // accepted as an identity.
    await start({ DEV_CONTROL: '', DEV_SIGN_IN: '' });
    expect((await send('GET', '/dev/log')).status).toBe(404);
    const login = { provider: 'GOOGLE' as const, token: 'dev:soldier@example.com' };
    expect((await ask(LOGIN, '', login)).code).toBe('INVALID_IDENTITY_TOKEN_ERROR');
    await stop();
    // Back to the usual settings, which the other tests depend on.
    await start();
  });
});
