/*
 * Checks which tabs BenefitTab.Container offers and how it copes with failing requests. The tests
 * draw it with canned answers and a fixed clock, and render plain text in place of the real tabs.
 * Where a request has to change its outcome midway, the answers object is altered after drawing.
 */
import { act, fireEvent, screen } from '@testing-library/react-native';

import { Text } from '@/design/text/text';
import { type Answers, draw } from '@/frame/testing/draw';

import { BenefitTab } from './benefit-tab';
import { useBenefitTabContext } from './benefit-tab-context';

const now = '2026-03-05T05:00:00.000Z';
/**
 * At the fixed time only category 3 still runs: it has a null entry, which is skipped, and a
 * benefit that ends one millisecond later. The benefit of category 1 ends exactly now, which
 * counts as over, and category 2 has none.
 */
const answers: Answers = {
  getBenefitSlotList: [],
  getBenefitListV2: [{ id: 1 }],
  benefitCategoryList: [
    { id: 3, name: '여행', benefits: [null, { id: 1, endDate: '2026-03-05T05:00:00.001Z' }] },
    { id: 1, name: '맛집', benefits: [{ id: 2, endDate: now }] },
    { id: 2, name: '영화', benefits: [] },
  ],
};

const open = (changed: Answers = {}) =>
  draw(
    <BenefitTab.Container>
      {({ routes }) => <Text>{routes.map(({ key, title }) => `${key} ${title}`).join(', ')}</Text>}
    </BenefitTab.Container>,
    { ...answers, ...changed },
  );

beforeEach(() => jest.useFakeTimers({ now: new Date(now), doNotFake: ['queueMicrotask', 'nextTick'] }));
afterEach(() => jest.useRealTimers());

test.each([
  ['a partner', {}, 'all 전체, partnership 브람벨트 제휴, 3 여행'],
  ['no partner', { getBenefitListV2: [] }, 'all 전체, 3 여행'],
  ['nobody to tell', { getBenefitListV2: new Error('lost') }, 'all 전체, 3 여행'],
])('the tabs of what still runs, with %s', async (_, changed, tabs) => {
  await open(changed);
  expect(screen.getByText(tabs)).toBeTruthy();
});

test('without its categories the page offers to load them anew, with the recommended ones', async () => {
  const changed: Answers = { benefitCategoryList: new Error('lost') };
  const given = { ...answers, ...changed };
  const { sent } = await draw(<BenefitTab.Container>{() => <Text>tabs</Text>}</BenefitTab.Container>, given);
  expect(screen.queryByText('tabs')).toBeNull();

  // The object handed to draw is changed in place, so that the next request gets the new answer.
  // An empty list is still data and lets the page through.
  Object.assign(given, { benefitCategoryList: [] });
  await act(async () => fireEvent.press(screen.getByText('다시 시도하기')));
  expect(screen.getByText('tabs')).toBeTruthy();
  // Two of each: the first load and the one reload from the button, which asks for the cards too
  // although only the categories had failed.
  expect([sent('GetBenefitSlotList').length, sent('GetBenefitCategoryList').length]).toEqual([2, 2]);
});

test('a reload that fails leaves what is there', async () => {
  const given = { ...answers };
  function Reload() {
    const { refetch } = useBenefitTabContext();
    return <Text onPress={() => void refetch()}>reload</Text>;
  }
  const { sent } = await draw(<BenefitTab.Container>{() => <Reload />}</BenefitTab.Container>, given);
  given.getBenefitSlotList = new Error('lost');
  await act(async () => fireEvent.press(screen.getByText('reload')));
  // The second press proves that the content outlived the first failure, since getByText throws if
  // the text is gone. One load and two reloads make three requests.
  await act(async () => fireEvent.press(screen.getByText('reload')));
  expect(sent('GetBenefitSlotList')).toHaveLength(3);
});
