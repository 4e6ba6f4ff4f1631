import type { BrowserContext } from '@playwright/test';

import type { BackEnd } from './back-end';

interface Failure {
  /** Name of an operation or of one of its root fields. */
  operation: string;
  code?: string;
  httpStatus?: number;
  delayMs?: number;
  times?: number;
}

interface Operation {
  operation: string | null;
  fields: string[];
  variables: Record<string, unknown>;
}

/** What a journey can do behind the app's back. */
export function createControl(backEnd: BackEnd, context: BrowserContext) {
  async function send(path: string, body?: object): Promise<unknown> {
    const response = await fetch(`${backEnd.address}/dev/${path}`, {
      method: body ? 'POST' : 'GET',
      headers: { 'content-type': 'application/json' },
      body: body ? JSON.stringify(body) : undefined,
    });
    if (!response.ok) throw new Error(`${path}: ${await response.text()}`);
    return response.json();
  }

  return {
    reset: () => send('reset', {}),
    /** Sets the time of the back-end and of the browser. Both go on ticking. Null is the machine's own. */
    async clock(now: string | null) {
      await send('clock', { now: now && new Date(now).toISOString() });
      if (now) await context.clock.install({ time: now });
    },
    config: (key: string, value: string | null) => send('config', { key, value }),
    expire: (email: string, token: 'access' | 'refresh') => send('expire', { email, token }),
    /** Lets the next calls of an operation fail, or only wait. */
    fail: (failure: Failure) => send('fail', failure),
    user: (email: string, fields: Record<string, unknown>) => send('user', { email, ...fields }),
    log: () => send('log') as Promise<Operation[]>,
    /** What the app sent under this name, oldest first. */
    async sent(operation: string) {
      const log = (await send('log')) as Operation[];
      return log.filter((entry) => entry.operation === operation || entry.fields.includes(operation));
    },
    restart: backEnd.restart,
    stop: backEnd.stop,
  };
}

export type Control = ReturnType<typeof createControl>;
