/*
 * Runs the back-end as two HTTP servers on this machine's loopback address: one for the API, files
 * and uploads, one for the delivery pages alone. The store is opened first, and tokens, uploads,
 * repeats and files are built around it. A request is routed by the first part of its path. A
 * GraphQL request can be made to fail on purpose, gets its session from the bearer token and runs
 * in Yoga, and its reply waits for the store to be saved. The main server must listen before the
 * files are set up, because their public address can depend on its port.
 */
import { once } from 'node:events';
import { createServer, type IncomingMessage, type ServerResponse } from 'node:http';
import type { AddressInfo } from 'node:net';
import { dirname, join, relative } from 'node:path';
import { setTimeout as delay } from 'node:timers/promises';

import { getOperationAST, Kind, OperationTypeNode } from 'graphql';
import { createYoga, type Plugin } from 'graphql-yoga';
import { z } from 'zod';

import { createCompanyEmailCheck } from '../src/settings/staff/company-email';

import { createIdentityCheck } from './accounts/identity';
import { createTokens } from './accounts/tokens';
import type { Context } from './context';
import { createControl, type Operation } from './control';
import { createFiles } from './files';
import { addressOf, readBody, reply, replyJson } from './http';
import { checkInput, parseQuery, requestLimits } from './limits';
import { createRepeats, isRepeatable, type Answer } from './repeats';
import { schema } from './schema';
import { seedData } from './seeds';
import { openStore } from './store';
import { createUploads } from './uploads';

const MAX_REQUEST_BYTES = 6 * 1024 * 1024;

/**
 * An unset or empty variable counts as off. Other spellings, such as `1` or `TRUE`, fail the parse
 * and stop the start instead of being read as off.
 */
const onOff = z
  .enum(['true', 'false', ''])
  .default('false')
  .transform((value) => value === 'true');
/**
 * Turns an empty string into undefined, so that `PUBLIC_URL=` acts like an unset variable; the
 * `??` further down would keep an empty string.
 */
const optionalText = z
  .string()
  .optional()
  .transform((value) => value || undefined);

const environment = z.object({
  PORT: z.coerce.number().int().min(0).max(65535).default(4100),
  /** The delivery service's pages have a server of their own, as the app trusts them by their origin. */
  DELIVERY_PORT: z.coerce.number().int().min(0).max(65535).default(4101),
  DATA_FILE: z
    .string()
    .min(1)
    .default(join(__dirname, 'data', 'data.json')),
  /** Address under which the app reaches this server, if it isn't this machine's own. */
  PUBLIC_URL: optionalText,
  DEV_SIGN_IN: onOff,
  DEV_CONTROL: onOff,
  GOOGLE_CLIENT_ID: optionalText,
  GOOGLE_KEYS_URL: z.url().default('https://www.googleapis.com/oauth2/v3/certs'),
  /** Mail domains of staff accounts: the product's, a comma, the maker's. */
  STAFF_DOMAINS: z.string().default(''),
  TOKEN_SECRET: optionalText,
});

/**
 * The order matters here: a setup step that fails rejects, and the catch at the end of the file
 * prints the reason and exits.
 */
async function start() {
  const parsed = environment.safeParse(process.env);
  if (!parsed.success) throw new Error(`A setting is wrong.\n${z.prettifyError(parsed.error)}`);
  const settings = parsed.data;

  const store = await openStore(settings.DATA_FILE, seedData);
  const tokens = createTokens(store, settings.TOKEN_SECRET);
  // The images stand beside the data file, so moving DATA_FILE moves both.
  const uploads = createUploads(store, join(dirname(settings.DATA_FILE), 'images'));
  const repeats = createRepeats(store);
  // Null doubles as the off switch: GraphQL requests then skip the failures made on purpose, and
  // the `dev` paths answer 404.
  const control = settings.DEV_CONTROL ? createControl(store, uploads.clear) : null;
  const checkIdentity = createIdentityCheck({
    googleClientId: settings.GOOGLE_CLIENT_ID,
    googleKeysUrl: settings.GOOGLE_KEYS_URL,
    isDevSignInOn: settings.DEV_SIGN_IN,
  });
  const isCompanyEmail = createCompanyEmailCheck(settings.STAFF_DOMAINS);
  // Notes which data object the fields are about to work on. `work` is made in `execute` and
  // handed in through the context, so `execute` can read the note afterwards. It stays null when a
  // request is refused before execution.
  const rememberData: Plugin<Context> = {
    // The fields are resolved right after this, with no failed save in between.
    onExecute({ args }) {
      (args.contextValue as Context).work.data = store.data;
    },
  };
  const yoga = createYoga<Context>({
    schema,
    plugins: [requestLimits, rememberData],
    cors: false,
    graphiql: false,
    landingPage: false,
  });

  const server = createServer();
  // Only this machine can reach it: it has accounts that anybody can sign in to.
  server.listen(settings.PORT, '127.0.0.1');
  // Until this event `address()` gives null. `once` also rejects on an `error` event, which is how
  // a taken port reaches the catch at the end.
  await once(server, 'listening');
  const { port } = server.address() as AddressInfo;
  // With PORT 0 the system picks a free port, so the address uses the real one and not the
  // setting. The final slash goes because paths are appended with their own.
  const publicUrl = (settings.PUBLIC_URL ?? `http://localhost:${port}`).replace(/\/$/, '');

  const files = createFiles(store, publicUrl);
  const deliverySite = createServer((request, response) => {
    void files.getDeliveryPage(response, addressOf(request).pathname);
  });
  deliverySite.listen(settings.DELIVERY_PORT, '127.0.0.1');
  await once(deliverySite, 'listening');

  async function answerGraphql(request: IncomingMessage, response: ServerResponse) {
    const body = await readBody(request, MAX_REQUEST_BYTES);
    if (!body) return reply(response, 413, 'The request is too long.');
    const text = body.toString('utf8');

    const operation = readOperation(text);
    if (control) {
      control.received(operation);
      // A failure with only a delay waits and then runs the request as usual. One with a code
      // answers as a GraphQL error, with status 200 unless it names another; one with only a
      // status answers in plain text. The last two return before the token is read, so no data
      // changes.
      const failure = control.takeFailure(operation);
      if (failure?.delayMs) await delay(failure.delayMs);
      if (failure?.code) {
        const error = { message: 'This failure was asked for.', extensions: { code: failure.code } };
        return replyJson(response, failure.httpStatus ?? 200, { errors: [error], data: null });
      }
      if (failure?.httpStatus) return reply(response, failure.httpStatus, 'This failure was asked for.');
    }

    // `Bearer abc` gives `abc`. Without a header of that form the request goes on with no session,
    // and the resolvers decide whether they need a user.
    const accessToken = /^Bearer +(\S+)$/i.exec(request.headers.authorization ?? '')?.[1];
    const read = accessToken === undefined ? null : await tokens.read(accessToken);
    // Runs the operation once and gives its answer. It is a function so that `repeats.once` can
    // decide whether to run it and can pass `keep` to receive the answer.
    const execute = async (keep?: (answer: Answer) => void) => {
      const work: Context['work'] = { size: 0, ms: 0, data: null };
      const result = await yoga.fetch(
        `${publicUrl}/graphql`,
        {
          method: 'POST',
          // With this type of answer, refusals come with status 200 too.
          headers: { 'content-type': 'application/json', accept: 'application/json' },
          body: text,
        },
        {
          store,
          tokens,
          checkIdentity,
          isCompanyEmail,
          publicUrl,
          session: read?.session ?? null,
          isTokenExpired: read?.isExpired ?? false,
          work,
        },
      );
      const answer = { status: result.status, text: await result.text() };
      // Another request's failed save has undone what this one changed.
      if (work.data && work.data !== store.data) throw new Error('What the answer tells of was undone.');
      // This comes before the save, so whatever `keep` puts in the store is written together with
      // the change it belongs to.
      keep?.(answer);
      // Nobody is told of a change that a crash could still undo.
      await store.save();
      return answer;
    };
    const key = request.headers['idempotency-key'];
    // An expired token counts as no user here, so such a request runs directly and doesn't touch
    // the remembered answers.
    const userId = read?.isExpired ? undefined : read?.session?.userId;
    const answer =
      typeof key === 'string' && userId !== undefined && isRepeatable(operation)
        ? await repeats.once(userId, key, text, execute)
        : await execute();
    return reply(response, answer.status, answer.text, { 'content-type': 'application/json; charset=utf-8' });
  }

  async function answerControl(request: IncomingMessage, response: ServerResponse, path: string) {
    // Web pages can send plain requests here without asking, so take only what they can't send.
    const isOwnHost = /^(localhost|127\.0\.0\.1)(:\d+)?$/.test(request.headers.host ?? '');
    const isJson = request.headers['content-type']?.startsWith('application/json') ?? false;
    // This is checked before the body is read, and a control that is off looks the same as a
    // foreign host name.
    if (!control || !isOwnHost) return reply(response, 404, 'Not found.');
    if (request.method === 'POST' && !isJson) return reply(response, 415, 'Send application/json.');
    const body = await readBody(request, MAX_REQUEST_BYTES);
    const answer = await control.handle(request.method ?? '', path, body?.toString('utf8') ?? '');
    return replyJson(response, answer.status, answer.body);
  }

  async function answer(request: IncomingMessage, response: ServerResponse): Promise<void> {
    const address = addressOf(request);
    // `/images/a/b.png` gives the area `images`, the name `a` and the rest `['b.png']`.
    const [, area = '', name = '', ...rest] = address.pathname.split('/');
    // This must stay above the headers below, which let pages of any origin read an answer.
    if (area === 'dev') return answerControl(request, response, address.pathname);

    response.setHeader('access-control-allow-origin', '*');
    response.setHeader('cross-origin-resource-policy', 'cross-origin');
    if (request.method === 'OPTIONS') {
      response.setHeader('access-control-allow-methods', 'GET, POST, PUT');
      // The names asked for are sent back one by one, because a `*` would not cover the
      // `authorization` header. The browser may keep this answer for 600 seconds, ten minutes.
      const headers = request.headers['access-control-request-headers'];
      if (headers) response.setHeader('access-control-allow-headers', headers);
      response.setHeader('access-control-max-age', '600');
      response.writeHead(204).end();
      return;
    }
    const method = request.method === 'HEAD' ? 'GET' : request.method;
    // Paths with a third part get an empty route, so `/uploads/a/b` matches none of the fixed
    // routes. `/graphql/` still matches, as its name is empty, while `/graphql/x` ends in the 404.
    const route = rest.length === 0 ? `${method} ${area}` : '';
    if (route === 'GET health' && name === '') return reply(response, 200, 'ok');
    if (route === 'POST graphql' && name === '') return answerGraphql(request, response);
    // These are the name and secret that `getPresignedUrl` wrote into the address.
    if (route === 'PUT uploads') {
      return uploads.put(request, response, name, address.searchParams.get('secret'));
    }
    if (method === 'GET') {
      const path = [name, ...rest].join('/');
      if (area === 'pictures') return files.getPicture(response, path);
      if (area === 'pages') return files.getPage(response, path);
      // The same pages where the app must not trust them.
      if (area === 'delivery') return files.getDeliveryPage(response, `/${path}`, '/delivery');
      if (area === 'partners') return files.getPartner(response, path);
      // Photos of seeded people stand among the uploaded ones.
      if (area === 'images' && path.endsWith('.png')) return files.getPicture(response, `photos/${path}`);
      if (area === 'images') return uploads.get(response, path);
    }
    return reply(response, 404, 'Not found.');
  }

  server.on('request', (request, response) => {
    // `answer` is async, so even an error thrown while routing arrives here as a rejection. A
    // request that was read in full is logged even if its connection has gone since.
    answer(request, response).catch((error: unknown) => {
      // A sender that hung up is no failure of ours.
      if (!request.destroyed || request.complete) console.error(error);
      // Once the headers are out the status can't change any more, so cutting the connection is
      // what tells the client that the answer is broken.
      if (response.headersSent) response.destroy();
      else reply(response, 500, 'The server failed.');
    });
  });

  await store.save();
  console.log(`The back-end answers at ${publicUrl}/graphql (data in ${relative('.', settings.DATA_FILE)})`);

  let isStopping = false;
  async function stop() {
    // A second signal, such as another Ctrl+C, must not start a second shutdown.
    if (isStopping) return;
    isStopping = true;
    deliverySite.close();
    server.close();
    // Kept-alive connections without a request are ended, so that the wait below is for those
    // still in use.
    server.closeIdleConnections();
    // Requests under way get a moment to end.
    await Promise.race([once(server, 'close'), delay(1000)]);
    // This comes after the wait, to include what the last requests changed. The exit is explicit
    // because connections still open after the second would keep the process alive.
    await store.save();
    process.exit(0);
  }
  process.on('SIGINT', stop);
  process.on('SIGTERM', stop);
}

/**
 * Finds out what a request asks for before Yoga runs it, for the control and the check for
 * repeatable operations. `mutation A { x y }` gives the name `A`, `isChange` true and the fields
 * `x` and `y`. Aliases are ignored in favour of the real field names, and fragments at the top
 * level are left out.
 */
function readOperation(text: string): Operation {
  try {
    const params: unknown = JSON.parse(text);
    checkInput(params);
    const { query, operationName, variables } = z
      .object({ query: z.string(), operationName: z.string().nullish(), variables: z.unknown().optional() })
      .parse(params);
    // This is null when the text holds several operations and no name picks one; the result then
    // has no name and no fields.
    const operation = getOperationAST(parseQuery(query), operationName);
    const fields = (operation?.selectionSet.selections ?? []).flatMap((selection) =>
      selection.kind === Kind.FIELD ? [selection.name.value] : [],
    );
    const isChange = operation?.operation === OperationTypeNode.MUTATION;
    return { operation: operation?.name?.value ?? null, isChange, fields, variables };
  } catch {
    // Text that can't be read is not refused here: Yoga gets the same text and answers with its
    // own error.
    return { operation: null, isChange: false, fields: [], variables: {} };
  }
}

start().catch((error: unknown) => {
  const isPortTaken = error instanceof Error && 'code' in error && error.code === 'EADDRINUSE';
  const message = error instanceof Error ? error.message : String(error);
  console.error(
    isPortTaken
      ? `A port is taken: ${message}. Stop what uses it, or set PORT and DELIVERY_PORT to other ones.`
      : `The back-end can't start. ${message}`,
  );
  // The main server may already be listening when the delivery port fails, and would keep the
  // process running without this.
  process.exit(1);
});
