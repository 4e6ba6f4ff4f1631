/*
 * Checks which alert or handler a failed reload, mutation or form check leads to. The alert dialog
 * is mocked, and `alerts` turns its recorded calls into 'offline' or 'generic', so the tables can
 * compare short words. The calls gather in one shared mock, which is why it is cleared before each
 * test.
 */
import { CombinedGraphQLErrors, ServerError } from '@apollo/client/errors';
import { act, renderHook } from '@testing-library/react-native';
import { z } from 'zod';

import { AlertDialog } from '@/design/toast/alert-dialog';

import { getErrorMessage, useCreateMutationErrorHandler, useHandleQueryError } from './handlers';

jest.mock('@/design/toast/alert-dialog', () => ({ AlertDialog: { error: jest.fn() } }));

/**
 * An undefined code spreads nothing, which gives an error without `extensions`.
 */
const failure = (...codes: (string | undefined)[]) =>
  new CombinedGraphQLErrors({
    errors: codes.map((code) => ({ message: 'no', ...(code && { extensions: { code } }) })),
  });
const offline = failure('DEVICE_NETWORK_ERROR');
/**
 * Relies on titles still being Korean: whatever doesn't begin like the offline text counts as
 * generic.
 */
const alerts = () =>
  jest
    .mocked(AlertDialog.error)
    .mock.calls.map(([{ title }]) => (title?.startsWith('인터넷') ? 'offline' : 'generic'));

beforeEach(() => jest.clearAllMocks());

test.each([
  ['nothing', undefined, []],
  ['data', { data: {} }, []],
  ['no data', { data: undefined, error: failure('ANY_ERROR') }, ['generic']],
  ['no data in two of three', [{ data: {} }, {}, {}], ['generic']],
  ['the refusal of a device without a network', [{ data: {} }, { error: offline }], ['offline']],
  ['a thrown refusal of a device without a network', offline, ['offline']],
  ['a thrown failure', new Error('no'), ['generic']],
])('a reload that ends with %s', async (_, outcome, expected) => {
  const { result } = renderHook(useHandleQueryError);
  // The GraphQL failure is itself an `Error`, so `offline` alone is rejected, while `{ error:
  // offline }` resolves as a result. The handler returns no promise; `act` gives its callbacks
  // time to run.
  await act(async () =>
    result.current(outcome instanceof Error ? Promise.reject(outcome) : Promise.resolve(outcome)),
  );
  expect(alerts()).toEqual(expected);
});

/**
 * The code stands only in the JSON body of the reply, so it has to be dug out of the text.
 */
const refused = new ServerError('400', {
  response: new Response(null, { status: 400 }),
  bodyText: JSON.stringify({ errors: [{ message: 'no', extensions: { code: 'KNOWN_ERROR' } }] }),
});

// 'toString' is inherited by ordinary objects, so a lookup without the own-property check would
// take it for a known code.
test.each([
  ['no code first', failure(undefined, 'KNOWN_ERROR'), ['handled']],
  ['a known code before offline', failure('KNOWN_ERROR', 'DEVICE_NETWORK_ERROR'), ['handled']],
  ['offline before a known code', failure('DEVICE_NETWORK_ERROR', 'KNOWN_ERROR'), ['offline']],
  ['unknown codes', failure('ANY_ERROR', 'toString'), ['generic']],
  ['a known code under a failing status', refused, ['handled']],
  ['no GraphQL errors', new Error('no'), ['generic']],
])('a failed mutation with %s', (_, error, expected) => {
  const handled: string[] = [];
  const handlers = {
    KNOWN_ERROR: () => void handled.push('handled'),
    // No expected list contains 'never': offline is judged before the handlers are looked up.
    DEVICE_NETWORK_ERROR: () => void handled.push('never'),
  };
  const { result } = renderHook(() => useCreateMutationErrorHandler({ handlers, bottomOffset: 84 }));
  result.current(error);
  expect([...handled, ...alerts()]).toEqual(expected);
  for (const [options] of jest.mocked(AlertDialog.error).mock.calls) expect(options.bottomOffset).toBe(84);
});

test('a failed check tells its first issue', () => {
  // The empty object fails both fields, and the issue of `name` comes first because the schema
  // declares it first.
  const schema = z.object({ name: z.string('이름을 적어주세요'), age: z.number('나이') });
  expect(getErrorMessage(schema.safeParse({}).error)).toBe('이름을 적어주세요');
  expect(getErrorMessage('text')).toBe('문제가 발생했습니다. 나중에 다시 시도해 주세요.');
});
