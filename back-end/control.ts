/*
 * Lets tests steer the running back-end through /dev paths: reset the data, set the clock, change
 * accounts and settings, end tokens and order failures. handle looks up the action for a method
 * and path, runs it, saves the store and turns known errors into answers. Apart from that,
 * received logs each operation and takeFailure hands out the failures ordered earlier. The log and
 * the failures live in this closure's memory, not in the store.
 */
import { z } from 'zod';

import { newUser, setUserType } from './accounts/resolvers';
import { now, setClock } from './clock';
import { nextId, type Store } from './store';

/** An operation as it arrived. */
export interface Operation {
  operation: string | null;
  isChange: boolean;
  /** Its root fields, since several documents share a name. */
  fields: string[];
  variables: unknown;
}

const MAX_LOG = 2000;

/**
 * Strict, so a misspelt key is refused instead of being ignored. Without times, the failure
 * happens once.
 */
const failure = z.strictObject({
  /** Name of an operation or of one of its root fields. */
  operation: z.string(),
  code: z.string().optional(),
  httpStatus: z.int().min(400).max(599).optional(),
  delayMs: z.int().min(0).max(600_000).optional(),
  /** 0 takes the operation's failures back. */
  times: z.int().min(0).default(1),
});
export type Failure = z.infer<typeof failure>;

/**
 * Brings dates into the one form that toISOString gives: 2026-03-30T15:00:00Z becomes
 * 2026-03-30T15:00:00.000Z.
 */
const instant = z.iso.datetime().transform((text) => new Date(text).toISOString());
/**
 * Lowered before it is compared, and the comparison is exact, so stored addresses must be in lower
 * case to be found.
 */
const email = z.string().min(1).toLowerCase();

/**
 * A field left out keeps its value on an existing account, while null overwrites it.
 */
const userFields = z.strictObject({
  email,
  authProvider: z.enum(['GOOGLE', 'APPLE']).optional(),
  userType: z.int().min(1).max(7).nullable().optional(),
  communityGroupId: z.int().min(1).max(7).nullable().optional(),
  userName: z.string().nullable().optional(),
  nickname: z.string().nullable().optional(),
  createdAt: instant.optional(),
  suspensionEndDate: instant.nullable().optional(),
  adminSuspensionLog: z.strictObject({ reasonType: z.string() }).nullable().optional(),
  foodUnitCode: z.string().nullable().optional(),
});

/** What tests can do to the back-end from outside. */
export function createControl(store: Store, clearImages: () => Promise<void>) {
  let log: Operation[] = [];
  let failures: Failure[] = [];

  // Deleted accounts don't count. The error reaches the caller as a 404 through handle.
  function requireAccount(address: string) {
    const user = store.data.users.find((other) => other.email === address && !other.isDeleted);
    if (!user) throw new ControlError(404, `There is no account ${address}.`);
    return user;
  }

  const actions: Record<string, (body: unknown) => unknown> = {
    // Leaves the clock alone: the fresh data is made relative to it.
    'POST /dev/reset': async () => {
      log = [];
      failures = [];
      store.reset();
      await clearImages();
    },
    'POST /dev/clock': (body) => {
      const to = z.strictObject({ now: instant.nullable() }).parse(body).now;
      setClock(to === null ? null : new Date(to));
      return { now: now().toISOString() };
    },
    'POST /dev/config': (body) => {
      const entry = z.strictObject({ key: z.string(), value: z.string().nullable() }).parse(body);
      const { key, value } = entry;
      // Taking the key out first means that it never stands twice, and that null simply removes
      // it.
      const others = store.data.remoteConfig.filter((other) => other.key !== key);
      store.data.remoteConfig = value === null ? others : [...others, { key, value }];
    },
    'POST /dev/expire': (body) => {
      const { email: address, token } = z
        .strictObject({ email, token: z.enum(['access', 'refresh']) })
        .parse(body);
      const user = requireAccount(address);
      // Applies to all sessions of the account. For 'access' the series moves on and the refresh
      // tokens stay; for 'refresh' the list is emptied, but the session itself remains.
      for (const session of store.data.sessions.filter(({ userId }) => userId === user.id)) {
        if (token === 'access') session.accessSeries += 1;
        else session.refreshTokens = [];
      }
    },
    'POST /dev/fail': (body) => {
      const entry = failure.parse(body);
      // Failures queue up, even several for one operation. Taking them back needs the same name
      // that they were ordered under.
      if (entry.times > 0) failures.push(entry);
      else failures = failures.filter(({ operation }) => operation !== entry.operation);
    },
    'POST /dev/user': (body) => {
      // The type is kept apart because setting it goes through setUserType.
      const { userType, ...fields } = userFields.parse(body);
      const { users } = store.data;
      let user = users.find((other) => other.email === fields.email && !other.isDeleted);
      if (!user) {
        user = newUser(nextId(users), fields.email, 'GOOGLE');
        users.push(user);
      }
      // Clearing the type clears the board, too. The other fields are assigned afterwards, so a
      // communityGroupId in the same request has the last word.
      if (userType === null) Object.assign(user, { userType, communityGroupId: null });
      else if (userType !== undefined) setUserType(user, userType);
      return Object.assign(user, fields);
    },
    'GET /dev/log': () => log,
  };

  return {
    received(operation: Operation): void {
      log.push({ ...operation, variables: withoutSecrets(operation.variables) });
      // One operation comes in at a time, so dropping the oldest one is enough to keep the limit.
      if (log.length > MAX_LOG) log.shift();
    },

    takeFailure({ operation, fields }: Operation): Failure | undefined {
      // The earliest match wins, by the operation's name or by any of its root fields, so an
      // operation without a name can still be made to fail.
      const found = failures.find(
        (entry) => entry.operation === operation || fields.includes(entry.operation),
      );
      if (found) {
        // With times at 2, the first call leaves 1 and the entry stays; the second leaves 0 and it
        // is dropped, though it is still returned for that call.
        found.times -= 1;
        failures = failures.filter(({ times }) => times > 0);
      }
      return found;
    },

    async handle(method: string, path: string, bodyText: string): Promise<{ status: number; body: unknown }> {
      const action = actions[`${method} ${path}`];
      if (!action) return { status: 404, body: { error: 'No such control.' } };
      try {
        // An empty body stands for an empty object, so actions without input need none. Awaiting
        // covers plain and asynchronous actions alike.
        const body = await action(bodyText === '' ? {} : JSON.parse(bodyText));
        // Comes after the action, so one that throws is not followed by a save.
        await store.save();
        return { status: 200, body: body ?? {} };
      } catch (error) {
        if (error instanceof ControlError) return { status: error.status, body: { error: error.message } };
        if (error instanceof z.ZodError) return { status: 400, body: { error: z.prettifyError(error) } };
        if (error instanceof SyntaxError) return { status: 400, body: { error: 'The body is not JSON.' } };
        // Anything unexpected is left to the caller instead of being passed off as a bad request.
        throw error;
      }
    },
  };
}

export type Control = ReturnType<typeof createControl>;

/**
 * An error with the HTTP status that handle should answer with.
 */
class ControlError extends Error {
  constructor(
    readonly status: number,
    message: string,
  ) {
    super(message);
  }
}

/** Tokens go by many names, but signed ones always look the same. */
function withoutSecrets(variables: unknown): unknown {
  // JSON.stringify gives undefined for undefined, which JSON.parse would then fail on.
  if (variables === undefined) return {};
  return JSON.parse(
    JSON.stringify(variables, (key, value: unknown) => {
      // Either the key's name or the look of the value is enough. Only strings are replaced, so an
      // object under such a key is kept and its own entries are looked at in turn: { refreshToken:
      // 'abc', count: 1 } becomes { refreshToken: '[secret]', count: 1 }.
      const isSecret =
        /token|secret|presigned/i.test(key) ||
        (typeof value === 'string' && /^(eyJ|dev:)|[?&]secret=/.test(value));
      return isSecret && typeof value === 'string' ? '[secret]' : value;
    }),
  );
}
