/*
 * Draws the visited list with made-up visits and answers, and checks what it asks the back-end
 * for, which rows come of it and what stands there when none do.
 */
import { screen } from '@testing-library/react-native';

import { draw } from '@/frame/testing/draw';

import { useLastVisitedMailboxStore } from '../records/last-visited-mailbox';

import { VisitedMailboxList } from './visited-mailbox-list';

jest.mock('@gorhom/bottom-sheet', () => ({ useBottomSheetModal: () => ({ dismiss: jest.fn() }) }));
// The id is a number here, while the store's keys are text, so the list has to convert it to find
// '7'.
jest.mock('@/frame/session/current-user', () => ({ useCurrentUser: () => ({ id: 7 }) }));

/**
 * Noon in UTC is the same calendar day in Korea, so the date shown stays the one given.
 */
const day = (number: number) => `2025-01-${String(number).padStart(2, '0')}T12:00:00.000Z`;

test('lists the twenty latest visits of this user, without mailboxes that are gone', async () => {
  // From m1 on the 1st to m25 on the 25th, the oldest first.
  const visits = Array.from({ length: 25 }, (_, index) => [`m${index + 1}`, day(index + 1)] as const);
  useLastVisitedMailboxStore.setState({
    lastVisitedMailbox: new Map([
      ['7', new Map(visits)],
      ['8', new Map([['other', day(30)]])],
    ]),
  });
  const { sent } = await draw(<VisitedMailboxList type="MY" />, {
    getMailboxBySecureIds: ({ secureIds }: { secureIds: string[] }) =>
      secureIds.map((secureId, index) =>
        secureId === 'm24'
          ? null
          : {
              id: index + 1,
              secureId,
              name: secureId,
              profileImageUrl: null,
              user: { id: index, userType: 2 },
            },
      ),
  });
  // Drops m1 to m5 and turns the rest round: m25 down to m6.
  const latest = visits
    .map(([secureId]) => secureId)
    .slice(5)
    .reverse();
  expect(sent('GetVisitedMailboxes')).toEqual([{ secureIds: latest }]);
  // Twenty are asked for and m24 comes back as null.
  expect(screen.getAllByRole('link')).toHaveLength(19);
  expect(screen.getAllByRole('link')[0]).toHaveTextContent(/m25마지막 방문 2025.01.25/);
});

test.each([
  ['MY', '편지 보내는 방법'],
  ['OTHERS', '편지 보내는 방법'],
  ['DASHBOARD', '내 편지함 이동하기'],
] as const)('without visits, the sheet of %s offers a way on', async (type, text) => {
  // The empty answer is enough to reach this state, whatever visits are kept.
  await draw(<VisitedMailboxList type={type} />, { getMailboxBySecureIds: [] });
  expect(screen.getByText('아직 방문했던 편지함이 없어요.')).toBeVisible();
  expect(screen.getByText(text)).toBeVisible();
  expect(screen.queryAllByRole('button')).toHaveLength(type === 'DASHBOARD' ? 1 : 0);
});
