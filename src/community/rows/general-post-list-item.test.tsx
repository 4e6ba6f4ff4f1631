import { act, render, screen } from '@testing-library/react-native';

import { GeneralPostListItem } from './general-post-list-item';

afterEach(() => jest.useRealTimers());

test("a post's age grows on a board that stays open", () => {
  jest.useFakeTimers({ now: new Date('2026-03-05T12:34:00+09:00') });
  render(
    <GeneralPostListItem
      title="첫 휴가"
      content=""
      nickname="곰돌이"
      createdAt="2026-03-05T12:00:00+09:00"
      likeCount={0}
      replyCount={0}
      viewCount={0}
    />,
  );
  expect(screen.getByText('곰돌이 · 34분 전')).toBeOnTheScreen();
  act(() => jest.advanceTimersByTime(5 * 3_600_000));
  expect(screen.getByText('곰돌이 · 약 6시간 전')).toBeOnTheScreen();
});
