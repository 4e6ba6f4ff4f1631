import { useAuthTokenStore } from '../session/auth-token-store';
import { createTestClient } from '../testing/test-client';

import { uploadImage } from './upload-image';

const key = '9b1deb4d-3b7d-4bad-9bdd-2b0d7b3dcb6d';

test.each([
  ['is uploaded to a slot of its own', 200, `http://localhost:4100/images/${key}`, ['GET', 'PUT']],
  ['that is gone is not', 404, new Error('The picture is gone'), ['GET']],
])('a picture %s', async (_, status, expected, methods) => {
  const { client } = createTestClient({ getPresignedUrl: { key, presignedUrl: 'http://images/slot' } });
  // The phone's own answer for a local file names no type.
  const request = jest
    .spyOn(globalThis, 'fetch')
    .mockImplementation(async () => new Response(new Uint8Array(5), { status }));
  const end = uploadImage(client, 'file:///photo.jpg');
  await (expected instanceof Error
    ? expect(end).rejects.toThrow(expected)
    : expect(end).resolves.toBe(expected));
  expect(request.mock.calls.map(([, options]) => options?.method ?? 'GET')).toEqual(methods);
  request.mockRestore();
});

test('pictures under way at the same time have different slots', async () => {
  const keys = [key, key.replace('9b1d', '0000')];
  const { client } = createTestClient({
    getPresignedUrl: () => ({ key: keys.shift() ?? '', presignedUrl: 'http://images/slot' }),
  });
  const request = jest.spyOn(globalThis, 'fetch').mockImplementation(async () => new Response('bytes'));
  const [first, second] = await Promise.all(['a', 'b'].map((uri) => uploadImage(client, uri)));
  expect(first).not.toBe(second);
  request.mockRestore();
});

test.each([200, 500])('an upload that ends with %s under another user hands nothing on', async (status) => {
  useAuthTokenStore.setState({ currentUserId: '1' });
  const { client } = createTestClient({ getPresignedUrl: { key, presignedUrl: 'http://images/slot' } });
  const request = jest.spyOn(globalThis, 'fetch').mockImplementation(async (_, options) => {
    if (options?.method !== 'PUT') return new Response('bytes');
    useAuthTokenStore.setState({ currentUserId: '2' });
    return new Response('', { status });
  });
  const handedOn = jest.fn();
  uploadImage(client, 'file:///photo.jpg').then(handedOn, handedOn);
  await new Promise((resolve) => setTimeout(resolve, 50));
  expect(request).toHaveBeenCalledTimes(2);
  expect(handedOn).not.toHaveBeenCalled();
  request.mockRestore();
});

test('an upload that meets silence fails after three minutes', async () => {
  jest.useFakeTimers();
  const { client } = createTestClient({ getPresignedUrl: { key, presignedUrl: 'http://images/slot' } });
  const request = jest.spyOn(globalThis, 'fetch').mockImplementation(async (_, options) => {
    if (options?.method !== 'PUT') return new Response('bytes');
    return new Promise((_resolve, reject) =>
      options.signal?.addEventListener('abort', () => reject(new Error('aborted'))),
    );
  });
  const fail = jest.fn();
  uploadImage(client, 'file:///photo.jpg').catch(fail);
  await jest.advanceTimersByTimeAsync(179_000);
  expect(fail).not.toHaveBeenCalled();
  await jest.advanceTimersByTimeAsync(1000);
  expect(fail).toHaveBeenCalledTimes(1);
  request.mockRestore();
  jest.useRealTimers();
});

test.each([
  ['file:///photo.jpg', '', 'image/jpeg'],
  ['file:///photo.PNG', '', 'image/png'],
  ['blob:http://localhost/1', 'image/webp', 'image/webp'],
])('the picture %s of type "%s" is sent as %s', async (uri, type, sent) => {
  const { client } = createTestClient({ getPresignedUrl: { key, presignedUrl: 'http://images/slot' } });
  const headers = { 'content-type': type };
  const request = jest
    .spyOn(globalThis, 'fetch')
    .mockImplementation(async () => new Response(new Uint8Array(5), type ? { headers } : {}));
  await uploadImage(client, uri);
  expect(request.mock.lastCall?.[1]?.body).toMatchObject({ type: sent, size: 5 });
  request.mockRestore();
});
