/*
 * Tests the viewer from outside: fetch is replaced, the page is drawn for real, and the assertions
 * look at visible text and at the error dialog. Each test sets an answer, draws the viewer, and
 * lets the loading settle before it looks.
 */
import { act, fireEvent, screen } from '@testing-library/react-native';

import { Text } from '@/design/text/text';
import { AlertDialog } from '@/design/toast/alert-dialog';
import { draw } from '@/frame/testing/draw';

import { NotionViewer } from './notion-viewer';

jest.mock('@/design/toast/alert-dialog', () => ({ AlertDialog: { error: jest.fn() } }));

jest.mock('./load-drawing', () => ({ loadDrawing: async () => jest.requireActual('./content-page') }));

const viewer = (uri: string) => (
  <NotionViewer.Root source={{ uri }} HeaderComponent={<Text>위</Text>} FooterComponent={<Text>아래</Text>} />
);
const request = jest.spyOn(globalThis, 'fetch');
/**
 * Builds a new Response per call, since a body can be read only once and a retry fetches again.
 */
const answer = (html: string, status = 200) =>
  request.mockImplementation(async () => new Response(html, { status }));
/**
 * Waits on a real timer inside act, so that the chain of promises from fetch to the state update
 * is done before the next assertion.
 */
const settle = () => act(async () => new Promise((resolve) => setTimeout(resolve, 50)));

// Clears the recorded calls but not the implementations. The counts below, above all that of a
// fetch that must not happen, rely on it.
beforeEach(() => jest.clearAllMocks());

test('a page that fails leaves what is around it, and can be asked for again', async () => {
  answer('<p>없는 글</p>', 404);
  await draw(viewer('https://content.example/a'));
  await settle();
  for (const text of ['위', '오류가 발생했어요.', '아래']) expect(screen.getByText(text)).toBeVisible();

  fireEvent.press(screen.getByRole('button', { name: '다시 시도하기' }));
  await settle();
  // Exactly one call after two failures: the first load fails without a dialog, and only the
  // failed retry opens one.
  expect(AlertDialog.error).toHaveBeenCalledTimes(1);

  answer('<p>글</p>');
  fireEvent.press(screen.getByRole('button', { name: '다시 시도하기' }));
  await settle();
  for (const text of ['위', '글', '아래']) expect(screen.getByText(text)).toBeVisible();
  expect(AlertDialog.error).toHaveBeenCalledTimes(1);
});

test('another address is another page, and the late answer of the first is dropped', async () => {
  let answerFirst = (_: Response) => {};
  // Holds for one call only, so the first address stays pending while the second gets the answer
  // set below. The executor runs at once, so answerFirst is already the real resolver when it is
  // called.
  request.mockReturnValueOnce(new Promise((resolve) => (answerFirst = resolve)));
  await draw(viewer('https://content.example/a'));
  answer('<p>둘째</p>');
  screen.rerender(viewer('https://content.example/b'));
  await settle();
  answerFirst(new Response('<p>첫째</p>'));
  await settle();
  expect(screen.getByText('둘째')).toBeVisible();
});

test('only the web is asked', async () => {
  await draw(viewer('file:///data/a.html'));
  await settle();
  expect(request).not.toHaveBeenCalled();
  expect(screen.getByText('오류가 발생했어요.')).toBeVisible();
});
