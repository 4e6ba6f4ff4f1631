/*
 * Runs the real server as a child process, with its data in a temporary folder, and lets tests
 * talk to it over HTTP. startTestBackEnd registers Jest hooks, so it has to be called while tests
 * are being defined, not inside one. Starting finds out the server's address, which every request
 * is resolved against; GraphQL questions, sign-ins and control actions all go through the same
 * sending function. The data is reset before each test, and the process ends before its folder is
 * removed.
 */
import { spawn, type ChildProcess } from 'node:child_process';
import { once } from 'node:events';
import { mkdtempSync, rmSync } from 'node:fs';
import { request as httpRequest } from 'node:http';
import { tmpdir } from 'node:os';
import { join } from 'node:path';

import type { TadaDocumentNode } from 'gql.tada';
import { print } from 'graphql';

import { graphql, type ResultOf } from '../src/frame/data/graphql';

export interface Reply {
  status: number;
  headers: Record<string, string | string[] | undefined>;
  body: Buffer;
}

export interface Answer<Result> {
  status: number;
  /** Code of the first error. */
  code: string | undefined;
  /**
   * Tells an error without a code from no error at all, as `code` is undefined in both cases.
   */
  errorCount: number;
  data: Result | null;
}

export const LOGIN = graphql(`
  mutation Login($provider: AuthProvider!, $token: String!) {
    loginV2(data: { authProvider: $provider, token: $token }) {
      accessToken
      refreshToken
      user {
        id
        email
        userType
        communityGroup {
          id
        }
        representativeSoldier {
          id
        }
      }
    }
  }
`);

/** A back-end of its own for the tests of one file, with fresh data for each. */
export function startTestBackEnd(ownSettings: () => Record<string, string> = () => ({})) {
  // Made at once and not in a hook, because the path is returned to the caller before any hook
  // runs.
  const folder = mkdtempSync(join(tmpdir(), 'back-end-'));
  let child: ChildProcess;
  let base: string;

  // May be called again after stop. The data file stays in the same folder, so the new process
  // finds what the old one saved. Settings given here win over the caller's own, and those over
  // the defaults.
  async function start(settings: Record<string, string> = {}): Promise<void> {
    // The environment is replaced, not extended: only PATH is taken over, so a developer's
    // variables can't change results. Port 0 lets the system pick a free one, so test files can
    // run side by side.
    child = spawn(process.execPath, ['--import', 'tsx', join(__dirname, 'server.ts')], {
      env: {
        PATH: process.env['PATH'],
        NODE_ENV: 'test',
        PORT: '0',
        DELIVERY_PORT: '0',
        DATA_FILE: join(folder, 'data.json'),
        DEV_SIGN_IN: 'true',
        DEV_CONTROL: 'true',
        STAFF_DOMAINS: 'staff.example.com',
        ...ownSettings(),
        ...settings,
      },
      stdio: ['ignore', 'pipe', 'inherit'],
    });
    // Collected, because the address may arrive in several pieces.
    let output = '';
    for await (const chunk of child.stdout ?? []) {
      output += String(chunk);
      const found = /http:\/\/localhost:\d+/.exec(output)?.[0];
      if (found) {
        // The name can also resolve to an IPv6 address; the number settles which one is used.
        base = found.replace('localhost', '127.0.0.1');
        return;
      }
    }
    throw new Error('The server ended before it answered.');
  }

  async function stop(signal: NodeJS.Signals = 'SIGTERM'): Promise<void> {
    // Listening starts before the signal is sent, so the exit can't be missed.
    const ended = once(child, 'exit');
    child.kill(signal);
    await ended;
  }

  // The preset puts the phone's fetch in place of Node's.
  function send(
    method: string,
    address: string,
    body?: string | Buffer,
    headers: Record<string, string> = {},
  ): Promise<Reply> {
    return new Promise((resolve, reject) => {
      // An absolute address ignores the base. Any status resolves, and only a failed connection
      // rejects.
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

  async function ask<Result, Variables = object>(
    document: TadaDocumentNode<Result, Variables> | string,
    token = '',
    variables?: Variables,
  ): Promise<Answer<Result>> {
    const query = typeof document === 'string' ? document : print(document);
    const reply = await send('POST', '/graphql', JSON.stringify({ query, variables }), {
      'content-type': 'application/json',
      // What the app's client sends. With it servers like to answer refusals with status 400 and 500.
      accept: 'application/graphql-response+json,application/json;q=0.9',
      authorization: token && `Bearer ${token}`,
    });
    const { data, errors } = JSON.parse(reply.body.toString()) as {
      data?: Result;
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
    // A reset that fails must stop the test, or it would run on the data of the one before.
    if (reply.status !== 200) throw new Error(reply.body.toString());
  }

  async function signIn(name: string): Promise<ResultOf<typeof LOGIN>['loginV2']> {
    const { data } = await ask(LOGIN, '', { provider: 'GOOGLE', token: `dev:${name}@example.com` });
    if (!data) throw new Error(`${name} can't sign in.`);
    return data.loginV2;
  }

  beforeAll(() => start(), 60_000);
  // Hooks run in the order they are registered, so a test file's own beforeEach, registered later,
  // finds the data already reset.
  beforeEach(() => control('reset'));
  afterAll(async () => {
    await stop();
    rmSync(folder, { recursive: true });
  });

  return { folder, start, stop, send, ask, control, signIn };
}
