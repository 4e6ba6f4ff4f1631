/*
 * Checks who gets the benefits section on the home dashboard, and how its cards show titles and
 * badges. Each case draws the section for one user type with the same two benefits.
 */
import { screen } from '@testing-library/react-native';

import { draw } from '@/frame/testing/draw';
import { testUser } from '@/frame/testing/test-user';
import { UserType } from '@/frame/user-type/user-type';

import { BenefitDashboardListItem } from './benefit-dashboard-list-item';

jest.mock('expo-router', () => ({ useNavigation: () => ({}), router: {} }));

const benefit = {
  id: 1,
  title: '국밥',
  subtitle: null,
  type: 'NORMAL',
  endDate: '9999-12-31T23:59:59.999Z',
  logoImageUrl: 'https://pictures.example/1.png',
  logoBackgroundImageUrl: null,
  logoBackgroundImageOpacity: null,
  clickAction: 'DETAIL',
  url: 'https://partner.example/',
} as const;

// A user whose type is null counts among those who see the section.
test.each([
  [UserType.병사, true],
  [null, true],
  [UserType.팬, false],
])('a user of type %s has the section: %s', async (userType, hasSection) => {
  await draw(<BenefitDashboardListItem isViewable isViewableRef={{ current: true }} />, {
    user: testUser(userType),
    getBenefitListV2: [benefit, { ...benefit, id: 2, type: 'BASIC', subtitle: '부대 앞' }],
  });
  expect(screen.queryAllByText('전체 보기')).toHaveLength(hasSection ? 1 : 0);
  // The two benefits share a title but differ in subtitle, so the line limits tell them apart: 2
  // for the one without a subtitle, 1 for the one with it.
  expect(screen.queryAllByText('국밥').map((title) => title.props['numberOfLines'] as number)).toEqual(
    hasSection ? [2, 1] : [],
  );
  // Of a NORMAL and a BASIC benefit just one carries this badge.
  expect(screen.queryAllByText('제휴')).toHaveLength(hasSection ? 1 : 0);
});
