/*
 * Runs useCardRows against a test client with prepared answers, and checks which units it asks
 * for, in which order, and what rows come out. Both tests start with walk, which mounts the hook
 * with three codes and waits for the first round.
 */
import { ApolloProvider } from '@apollo/client/react';
import { act, renderHook } from '@testing-library/react-native';
import type { PropsWithChildren } from 'react';

import { type Answers, createTestClient } from '@/frame/testing/draw';

import { useCardRows } from './use-card-rows';

async function walk(answers: Answers) {
  const { client, sent } = createTestClient(answers);
  const wrapper = ({ children }: PropsWithChildren) => (
    <ApolloProvider client={client}>{children}</ApolloProvider>
  );
  const { result } = renderHook(() => useCardRows(['A', 'B', 'C']), { wrapper });
  // Gives the walk on mount time to end, inside act so that its state updates are applied.
  await act(async () => new Promise((resolve) => setTimeout(resolve, 20)));
  const asked = () => sent('foodMenusByUnit').map(({ foodUnitCode }) => foodUnitCode);
  return { result, asked };
}

/**
 * Covers the three cases of a meal: with a dish, null and empty.
 */
const yesterday = {
  id: 1,
  processedBreakfasts: [{ name: '우유' }],
  processedLunchs: null,
  processedDinners: [],
};

test('a unit without an answer ends the walk', async () => {
  const { result, asked } = await walk({
    foodMenusByUnit: ({ foodUnitCode }: { foodUnitCode: string }) =>
      foodUnitCode === 'A' ? [yesterday] : null,
  });
  expect(asked()).toEqual(['A', 'B']);
  expect(result.current.isLoading).toBe(false);
  // Each card is shortened to its day and dishes. Null lunch stays null, the empty dinner keeps
  // only its day, and today's three are null because A sent one menu.
  expect(result.current.rows.map((row) => row.map((card) => card && [card.day, ...card.menuList]))).toEqual([
    [['어제', '우유'], null, ['어제'], null, null, null],
  ]);
});

test('after a failure the walk begins anew, and tells if it fails again', async () => {
  // Kept in a variable because the test swaps the answer later, while the client lives on.
  const answers: Answers = { foodMenusByUnit: new Error('no network') };
  const { result, asked } = await walk(answers);
  expect(result.current).toMatchObject({ isLoading: false, rows: [] });
  await act(() => expect(result.current.retry()).rejects.toThrow());
  answers.foodMenusByUnit = [yesterday];
  await act(() => result.current.retry());
  // The first A is the walk on mount, the second the failed retry; the last one succeeds and goes
  // on to B and C.
  expect(asked()).toEqual(['A', 'A', 'A', 'B', 'C']);
  expect(result.current.rows).toHaveLength(3);
});
