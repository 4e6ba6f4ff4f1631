/** @jest-environment node */
import { spawn, type ChildProcess } from 'node:child_process';
import { createSign, generateKeyPairSync } from 'node:crypto';
import { once } from 'node:events';
import { mkdtempSync, readFileSync, rmSync } from 'node:fs';
import { createServer, request as httpRequest } from 'node:http';
import type { AddressInfo } from 'node:net';
import { tmpdir } from 'node:os';
import { join } from 'node:path';

jest.setTimeout(60_000);

const folder = mkdtempSync(join(tmpdir(), 'back-end-'));
const googleKey = generateKeyPairSync('rsa', { modulusLength: 2048 });
const googleKeys = createServer((_, response) => {
  const key = { ...googleKey.publicKey.export({ format: 'jwk' }), kid: 'k1', alg: 'RS256', use: 'sig' };
  response.setHeader('content-type', 'application/json');
  response.end(JSON.stringify({ keys: [key] }));
});

let child: ChildProcess;
let base: string;

async function startServer(settings: Record<string, string> = {}): Promise<void> {
  child = spawn(process.execPath, ['--import', 'tsx', join(__dirname, 'server.ts')], {
    env: {
      PATH: process.env['PATH'],
      NODE_ENV: 'test',
      PORT: '0',
      DATA_FILE: join(folder, 'data.json'),
      DEV_SIGN_IN: 'true',
      DEV_CONTROL: 'true',
      STAFF_DOMAINS: 'staff.example.com',
      GOOGLE_CLIENT_ID: 'our-app',
      GOOGLE_KEYS_URL: `http://127.0.0.1:${(googleKeys.address() as AddressInfo).port}/`,
      ...settings,
    },
    stdio: ['ignore', 'pipe', 'inherit'],
  });
  let output = '';
  for await (const chunk of child.stdout ?? []) {
    output += String(chunk);
    const found = /http:\/\/localhost:\d+/.exec(output)?.[0];
    if (found) {
      base = found.replace('localhost', '127.0.0.1');
      return;
    }
  }
  throw new Error('The server ended before it answered.');
}

async function stopServer(signal: NodeJS.Signals): Promise<void> {
  const ended = once(child, 'exit');
  child.kill(signal);
  await ended;
}

interface Reply {
  status: number;
  headers: Record<string, string | string[] | undefined>;
  body: Buffer;
}

// The preset puts the phone's fetch in place of Node's.
function send(
  method: string,
  address: string,
  body?: string | Buffer,
  headers: Record<string, string> = {},
): Promise<Reply> {
  return new Promise((resolve, reject) => {
    const request = httpRequest(new URL(address, base), { method, headers }, (response) => {
      const chunks: Buffer[] = [];
      response.on('data', (chunk: Buffer) => chunks.push(chunk));
      response.on('end', () =>
        resolve({
          status: response.statusCode ?? 0,
          headers: response.headers,
          body: Buffer.concat(chunks),
        }),
      );
    });
    request.on('error', reject);
    request.end(body);
  });
}

interface Pair {
  accessToken: string;
  refreshToken: string;
}
interface Soldier {
  id: number;
  name: string;
  isDeleted: boolean;
  startDate: string;
  endDate: string;
  clsPromotionDates0: string | null;
  profileImageUrl: string | null;
  userSoldier: { id: number; order: number | null; previewPropertyTypes: string[] };
}
interface User {
  id: number;
  email: string | null;
  userType: number | null;
  nickname: string | null;
  communityGroup: { id: number } | null;
  representativeSoldier: Soldier | null;
}
interface Answer {
  status: number;
  code: string | undefined;
  errorCount: number;
  data: Partial<{
    user: User | null;
    loginV2: Pair & { user: User };
    authenticateV2: Pair & { user: User };
    updateInitialUser: User;
    remoteConfig: string | null;
    getPresignedUrl: { key: string; presignedUrl: string };
    getSoldierList: Soldier[];
    getSoldier: Soldier;
    createSoldierV2: { soldier: Soldier; user: User };
    change: { user: User; soldiers: Soldier[] };
    getBenefitListV2: { createdAt: string }[];
  }> | null;
}

async function ask(query: string, token = '', variables: object = {}): Promise<Answer> {
  const reply = await send('POST', '/graphql', JSON.stringify({ query, variables }), {
    'content-type': 'application/json',
    // What the app's client sends. With it servers like to answer refusals with status 400 and 500.
    accept: 'application/graphql-response+json,application/json;q=0.9',
    authorization: token && `Bearer ${token}`,
  });
  const { data, errors } = JSON.parse(reply.body.toString()) as {
    data?: Answer['data'];
    errors?: { extensions?: { code?: string } }[];
  };
  return {
    status: reply.status,
    code: errors?.[0]?.extensions?.code,
    errorCount: errors?.length ?? 0,
    data: data ?? null,
  };
}

async function control(action: string, body: object = {}): Promise<void> {
  const headers = { 'content-type': 'application/json' };
  const reply = await send('POST', `/dev/${action}`, JSON.stringify(body), headers);
  if (reply.status !== 200) throw new Error(reply.body.toString());
}

const LOGIN = `mutation Login($provider: AuthProvider!, $token: String!) {
  loginV2(data: { authProvider: $provider, token: $token }) {
    accessToken refreshToken
    user { id email userType communityGroup { id } representativeSoldier { id } }
  }
}`;
const RENEW = `mutation Renew($data: LoginInput!) {
  authenticateV2(data: $data) { accessToken refreshToken user { id email } }
}`;

async function signIn(name: string): Promise<Pair & { user: User }> {
  const { data } = await ask(LOGIN, '', { provider: 'GOOGLE', token: `dev:${name}@example.com` });
  if (!data?.loginV2) throw new Error(`${name} can't sign in.`);
  return data.loginV2;
}

beforeAll(async () => {
  googleKeys.listen(0, '127.0.0.1');
  await once(googleKeys, 'listening');
  await startServer();
});
beforeEach(() => control('reset'));
afterAll(async () => {
  await stopServer('SIGTERM');
  googleKeys.close();
  rmSync(folder, { recursive: true });
});

describe('sessions', () => {
  it('makes a new account without a type, which keeps its id and its type', async () => {
    const first = await signIn('new');
    expect(first.user).toMatchObject({ email: 'new@example.com', userType: null, communityGroup: null });
    const claims = JSON.parse(Buffer.from(first.accessToken.split('.')[1] ?? '', 'base64url').toString());
    expect(claims.sub).toBe(String(first.user.id));

    for (let call = 0; call < 2; call += 1) {
      const { data } = await ask(
        'mutation { updateInitialUser(userType: 6) { userType communityGroup { id } } }',
        first.accessToken,
      );
      expect(data?.updateInitialUser).toEqual({ userType: 6, communityGroup: { id: 4 } });
    }
    expect((await signIn('NEW')).user).toMatchObject({ id: first.user.id, userType: 6 });
  });

  it('renews an expired session, twice with the same pair', async () => {
    const pair = await signIn('partner');
    const data = { accessToken: pair.accessToken, refreshToken: pair.refreshToken };
    await control('expire', { email: 'partner@example.com', token: 'access' });
    expect(await ask('{ user { id } }', pair.accessToken)).toMatchObject({
      status: 200,
      code: 'TOKEN_EXPIRED_ERROR',
    });
    for (let call = 0; call < 2; call += 1) {
      const renewed = (await ask(RENEW, pair.accessToken, { data })).data?.authenticateV2;
      expect(renewed?.user.email).toBe('partner@example.com');
      expect((await ask('{ user { id } }', renewed?.accessToken)).data?.user?.id).toBe(pair.user.id);
    }
    await control('expire', { email: 'partner@example.com', token: 'refresh' });
    expect(await ask(RENEW, '', { data })).toMatchObject({
      code: 'REFRESH_TOKEN_EXPIRED_ERROR',
      errorCount: 1,
    });
  });

  it('lets access tokens live for an hour and refresh tokens for thirty days', async () => {
    const pair = await signIn('partner');
    const data = { accessToken: pair.accessToken, refreshToken: pair.refreshToken };
    const after = (minutes: number) =>
      control('clock', { now: new Date(Date.now() + minutes * 60_000).toISOString() });
    try {
      await after(59);
      expect((await ask('{ user { id } }', pair.accessToken)).code).toBeUndefined();
      await after(61);
      expect((await ask('{ user { id } }', pair.accessToken)).code).toBe('TOKEN_EXPIRED_ERROR');
      await after(30 * 24 * 60 - 1);
      expect((await ask(RENEW, '', { data })).code).toBeUndefined();
      await after(30 * 24 * 60 + 1);
      expect((await ask(RENEW, '', { data })).code).toBe('REFRESH_TOKEN_EXPIRED_ERROR');
    } finally {
      await control('clock', { now: null });
    }
  });

  it('ends a session at sign-out, even with an expired access token', async () => {
    const pair = await signIn('partner');
    await control('expire', { email: 'partner@example.com', token: 'access' });
    expect((await ask('mutation { logout { id } }', pair.accessToken)).code).toBeUndefined();
    const data = { accessToken: pair.accessToken, refreshToken: pair.refreshToken };
    expect((await ask(RENEW, '', { data })).code).toBe('REFRESH_TOKEN_EXPIRED_ERROR');
  });

  it('tells the other devices of a deleted account at their next renewal', async () => {
    const [here, there] = [await signIn('partner'), await signIn('partner')];
    await ask('mutation { deleteUser { id } }', here.accessToken);
    expect((await ask('{ getSoldierList { id } }', there.accessToken)).code).toBe('TOKEN_EXPIRED_ERROR');
    const data = { accessToken: there.accessToken, refreshToken: there.refreshToken };
    expect((await ask(RENEW, '', { data })).code).toBe('USER_NOT_FOUND_ERROR');
    expect((await signIn('partner')).user).toMatchObject({ userType: null, representativeSoldier: null });
  });

  it('lets people change their own name once in 30 days, and only staff their type', async () => {
    const { accessToken } = await signIn('soldier');
    const rename = 'mutation($id: Int!) { updateUser(data: { id: $id, nickname: "새이름" }) { id } }';
    expect((await ask(rename, accessToken, { id: 2 })).code).toBe('NOT_FOUND_ERROR');
    expect((await ask(rename, accessToken, { id: 1 })).code).toBeUndefined();
    const again = rename.replace('새이름', '또바꿈');
    expect((await ask(again, accessToken, { id: 1 })).code).toBe('CHANGE_NICKNAME_ONCE_A_MONTH_ERROR');

    const change = 'mutation { updateUserType(userType: 4) { id } }';
    expect((await ask(change, accessToken)).code).toBe('NOT_AUTHENTICATED_ERROR');
    const staff = { provider: 'GOOGLE', token: 'dev:kim@staff.example.com' };
    const staffToken = (await ask(LOGIN, '', staff)).data?.loginV2?.accessToken;
    expect((await ask(change, staffToken)).code).toBeUndefined();
  });

  it('answers without sign-in only what needs none', async () => {
    await control('config', { key: 'feature_letter', value: 'true' });
    const { data } = await ask('{ user { id } remoteConfig(key: "feature_letter") }');
    expect(data).toEqual({ user: null, remoteConfig: 'true' });
    expect((await ask('{ remoteConfig(key: "constructor") }')).data).toEqual({ remoteConfig: null });
    expect((await ask('{ getSoldierList { id } }')).code).toBe('NOT_AUTHENTICATED_ERROR');
    expect(await ask('{ getPost(postId: 1) { id } }')).toMatchObject({
      status: 200,
      code: 'NOT_IMPLEMENTED_ERROR',
    });
  });
});

describe('identity tokens', () => {
  const good = {
    iss: 'https://accounts.google.com',
    aud: 'our-app',
    email: 'real@example.com',
    email_verified: true,
    exp: Math.floor(Date.now() / 1000) + 600,
  };
  function sign(claims: object, key = googleKey.privateKey): string {
    const part = (value: object) => Buffer.from(JSON.stringify(value)).toString('base64url');
    const text = `${part({ alg: 'RS256', kid: 'k1' })}.${part(claims)}`;
    return `${text}.${createSign('RSA-SHA256').update(text).sign(key, 'base64url')}`;
  }
  const stranger = generateKeyPairSync('rsa', { modulusLength: 2048 }).privateKey;

  it.each([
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

describe('images', () => {
  const png = Buffer.concat([Buffer.from('\x89PNG\r\n\x1a\n', 'latin1'), Buffer.alloc(64, 7)]);
  async function slot() {
    const { accessToken } = await signIn('soldier');
    const issued = (await ask('{ getPresignedUrl { key presignedUrl } }', accessToken)).data?.getPresignedUrl;
    if (!issued) throw new Error('No slot.');
    return { key: issued.key, path: issued.presignedUrl.replace(/^http:\/\/[^/]+/, '') };
  }

  it('takes one image for a key and serves it to every origin', async () => {
    const { key, path } = await slot();
    expect(key).toMatch(/^[0-9a-f]{8}-[0-9a-f]{4}-4[0-9a-f]{3}-[89ab][0-9a-f]{3}-[0-9a-f]{12}$/);
    expect((await send('GET', `/images/${key}`)).status).toBe(404);
    expect((await send('PUT', path.replace(/secret=.*/, 'secret=x'), png)).status).toBe(404);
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

  it('refuses what is no image, what is too large, and keys that it never gave out', async () => {
    const { path } = await slot();
    expect((await send('PUT', path, '<html><script>alert(1)</script>')).status).toBe(415);
    const large = Buffer.concat([png, Buffer.alloc(20 * 1024 * 1024)]);
    expect((await send('PUT', path, large)).status).toBe(413);
    expect((await send('PUT', path, png)).status).toBe(200);
    for (const key of ['..%2Fdata.json', '../data.json', 'data.json']) {
      expect((await send('GET', `/images/${key}`)).status).toBe(404);
    }
  });
});

describe('soldiers', () => {
  const CREATE = `mutation Create($data: CreateSoldierInput!) {
    createSoldierV2(data: $data) {
      soldier { id startDate endDate clsPromotionDates0 userSoldier { id order previewPropertyTypes } }
      user { id representativeSoldier { id } }
    }
  }`;
  const UPDATE = `mutation Update($data: UpdateSoldierV2Input!) { updateSoldierV2(data: $data) { id } }`;
  const LIST = '{ getSoldierList { id name isDeleted userSoldier { id order } } }';
  const input = {
    name: '새병사',
    themeId: 'MAIN',
    startDate: '2025-03-09T15:00:00.000Z',
    endDate: '2026-09-08T15:00:00.000Z',
    soldierKind: 'GeneralSoldier',
    soldierType: 'Army',
    isCongratsNotificationOn: true,
    clsPromotionDates0: '2025-05-31T15:00:00.000Z',
    clsPromotionDates1: '2025-11-30T15:00:00.000Z',
    clsPromotionDates2: '2026-05-31T15:00:00.000Z',
  };
  const changeList = (field: string) =>
    `change: ${field} { user { representativeSoldier { id } } soldiers { id userSoldier { order } } }`;

  it('makes the first soldier the representative and keeps dates as they came', async () => {
    const { accessToken } = await signIn('other');
    const first = (await ask(CREATE, accessToken, { data: input })).data?.createSoldierV2;
    expect(first?.soldier).toMatchObject({
      startDate: input.startDate,
      endDate: input.endDate,
      clsPromotionDates0: input.clsPromotionDates0,
      userSoldier: { order: 0 },
    });
    expect(first?.soldier.userSoldier.previewPropertyTypes).toHaveLength(6);
    const second = (await ask(CREATE, accessToken, { data: input })).data?.createSoldierV2;
    expect(second?.soldier.userSoldier.order).toBe(1);
    expect(second?.user.representativeSoldier?.id).toBe(first?.soldier.id);
  });

  it('takes twelve soldiers and no more, deleted ones not counted', async () => {
    const { accessToken } = await signIn('family');
    const create = () => ask(CREATE, accessToken, { data: input });
    expect((await create()).code).toBe('SOLDIER_USAGE_EXCEEDED_ERROR');
    const id = (await ask(LIST, accessToken)).data?.getSoldierList?.[3]?.id;
    await ask(`mutation { ${changeList(`deleteSoldierListV2(ids: [${id}])`)} }`, accessToken);
    const codes = (await Promise.all([create(), create(), create()])).map(({ code }) => code);
    expect(codes.filter((code) => code === undefined)).toHaveLength(1);
  });

  it.each([
    ['a blank name', { name: '  ' }],
    ['an end at the start', { endDate: input.startDate }],
    ['promotions out of order', { clsPromotionDates1: null, clsPromotionDates2: '2025-04-30T15:00:00.000Z' }],
    ['a type of another kind', { soldierType: 'ROTC' }],
    ['an unknown theme', { themeId: 'SUNSET' }],
    ['a photo without an address', { profileImageUrl: 'data:image/png;base64,AA' }],
  ])('refuses %s', async (_, change) => {
    const { accessToken } = await signIn('soldier');
    const data = { ...input, ...change };
    expect((await ask(CREATE, accessToken, { data })).code).toBe('INVALID_INPUT_ERROR');
    expect((await ask(UPDATE, accessToken, { data: { ...data, soldierId: 1 } })).code).toBe(
      'INVALID_INPUT_ERROR',
    );
  });

  it('replaces every field, and changes the photo and the frame one by one', async () => {
    const fan = await signIn('fan');
    const soldierId = fan.user.representativeSoldier?.id;
    const photo = 'http://localhost/images/a';
    await ask(UPDATE, fan.accessToken, { data: { ...input, soldierId, profileImageUrl: photo } });
    const change = `mutation($data: UpdateSoldierProfileImageUrlInput!) {
      updateSoldierProfileImageUrl(data: $data) { id }
    }`;
    const read = async () =>
      (
        await ask(
          `{ getSoldier(soldierId: ${soldierId}) { clsPromotionDates0 profileImageUrl profileProduct { id } } }`,
          fan.accessToken,
        )
      ).data?.getSoldier;
    await ask(change, fan.accessToken, { data: { soldierId, profileProductId: null } });
    expect(await read()).toMatchObject({ profileImageUrl: photo, profileProduct: null });
    await ask(change, fan.accessToken, { data: { soldierId, profileProductId: 1, profileImageUrl: null } });
    expect(await read()).toMatchObject({ profileImageUrl: null, profileProduct: { id: 1 } });
    const { clsPromotionDates0: _, ...without } = input;
    await ask(UPDATE, fan.accessToken, { data: { ...without, soldierId } });
    expect(await read()).toMatchObject({ clsPromotionDates0: null, profileProduct: { id: 1 } });
  });

  it("treats another user's soldier as unknown", async () => {
    const [{ accessToken }, partner] = [await signIn('soldier'), await signIn('partner')];
    const id = partner.user.representativeSoldier?.id;
    const hide = `updateSoldierHidePercentage(data: { soldierId: ${id}, hidePercentage: true }) { id }`;
    for (const query of [
      `{ getSoldier(soldierId: ${id}) { id } }`,
      `mutation { ${hide} }`,
      `mutation { ${changeList(`deleteSoldierListV2(ids: [2, ${id}])`)} }`,
      `mutation { ${changeList(`updateSoldierOrderV2(soldierIds: [1, ${id}])`)} }`,
      `mutation { ${changeList(`updateToRepresentativeSoldierV2(soldierId: ${id})`)} }`,
    ]) {
      expect((await ask(query, accessToken)).code).toBe('NOT_FOUND_ERROR');
    }
    const list = (await ask(LIST, accessToken)).data?.getSoldierList;
    expect(list?.find((soldier) => soldier.id === 2)?.isDeleted).toBe(false);
    expect((await ask(LIST, partner.accessToken)).data?.getSoldierList).toHaveLength(1);
  });

  it('keeps the representative first and undeleted for people in service', async () => {
    const { accessToken } = await signIn('soldier');
    const change = (field: string) => ask(`mutation { ${changeList(field)} }`, accessToken);
    expect((await change('updateSoldierOrderV2(soldierIds: [2, 1])')).code).toBe(
      'REPRESENTATIVE_SOLDIER_NOT_ALLOWED_UPDATE_ORDER_ERROR',
    );
    expect((await change('deleteSoldierListV2(ids: [1])')).code).toBe(
      'REPRESENTATIVE_SOLDIER_NOT_ALLOWED_DELETE_ERROR',
    );
    const order = (answer: Answer) => answer.data?.change?.soldiers.map(({ id }) => id);
    expect(order(await change('updateSoldierOrderV2(soldierIds: [1, 7, 6, 4, 3, 2])'))).toEqual([
      1, 7, 6, 4, 3, 2,
    ]);
    const chosen = await change('updateToRepresentativeSoldierV2(soldierId: 4)');
    expect(order(chosen)).toEqual([4, 1, 7, 6, 3, 2]);
    expect(chosen.data?.change?.user.representativeSoldier?.id).toBe(4);
    expect((await change('deleteSoldierListV2(ids: [1])')).code).toBeUndefined();
  });

  it('passes the representative on for everybody else', async () => {
    const family = await signIn('family');
    const first = family.user.representativeSoldier?.id ?? 0;
    const { data } = await ask(
      `mutation { ${changeList(`deleteSoldierListV2(ids: [${first}])`)} }`,
      family.accessToken,
    );
    expect(data?.change?.user.representativeSoldier?.id).toBe(first + 1);
  });
});

describe('the data', () => {
  it('survives a crash', async () => {
    const pair = await signIn('keeps');
    await ask('mutation { updateInitialUser(userType: 3) { id } }', pair.accessToken);
    await stopServer('SIGKILL');
    await startServer();
    const { data } = await ask('{ user { id userType } }', pair.accessToken);
    expect(data?.user).toEqual({ id: pair.user.id, userType: 3 });
    expect(readFileSync(join(folder, 'data.json'), 'utf8')).not.toContain(pair.refreshToken);
  });

  it("is made relative to the clock's day in Korea", async () => {
    try {
      // Still the day before in UTC.
      await control('clock', { now: '2025-03-09T15:30:00.000Z' });
      await control('reset');
      const { accessToken } = await signIn('partner');
      const { data } = await ask('{ getSoldierList { endDate } }', accessToken);
      expect(data?.getSoldierList).toEqual([{ endDate: '2025-04-08T15:00:00.000Z' }]);
      const latest = '{ getBenefitListV2(data: { sortingType: LATEST }) { createdAt } }';
      const dates =
        (await ask(latest, accessToken)).data?.getBenefitListV2?.map((one) => one.createdAt) ?? [];
      expect(dates.length).toBeGreaterThan(1);
      expect(dates).toEqual([...dates].sort().reverse());
    } finally {
      await control('clock', { now: null });
    }
  });
});

describe('the control address', () => {
  it('makes an operation fail as often as asked, then lets it through', async () => {
    await control('fail', { operation: 'Me', code: 'TOKEN_EXPIRED_ERROR', httpStatus: 401, times: 2 });
    const answers = [];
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
    expect(log.map(({ operation }) => operation)).toEqual(['Login', 'Push', 'Renew', 'Config']);
    expect(log[3]?.variables).toEqual({ key: 'a' });
    for (const secret of ['dev:', 'push-1', pair.accessToken, pair.refreshToken]) {
      expect(text).not.toContain(secret);
    }
  });

  it('is closed to web pages, and gone unless it is turned on', async () => {
    expect((await send('POST', '/dev/reset', '{}', { 'content-type': 'text/plain' })).status).toBe(415);
    expect((await send('GET', '/dev/log', '', { host: 'evil.example' })).status).toBe(404);
    await stopServer('SIGTERM');
    await startServer({ DEV_CONTROL: '', DEV_SIGN_IN: '' });
    expect((await send('GET', '/dev/log')).status).toBe(404);
    const login = { provider: 'GOOGLE', token: 'dev:soldier@example.com' };
    expect((await ask(LOGIN, '', login)).code).toBe('INVALID_IDENTITY_TOKEN_ERROR');
    await stopServer('SIGTERM');
    await startServer();
  });
});
