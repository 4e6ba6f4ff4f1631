import { fireEvent, render, screen } from '@testing-library/react-native';
import { type ComponentProps, useState } from 'react';
import { StyleSheet } from 'react-native';

import { Text } from '../text/text';
import { Tab } from './tab';
import type { TabRoute } from './tab-bar';

const routes: TabRoute[] = [
  { key: 'a', title: 'meals' },
  { key: 'b', title: 'discounts' },
  { key: 'c', title: 'closed', isDisabled: true },
];

function Pages(props: Partial<ComponentProps<typeof Tab>>) {
  const [index, setIndex] = useState(0);
  return (
    <Tab
      navigationState={{ index, routes }}
      onIndexChange={setIndex}
      renderScene={({ route }) => <Text>{`page of ${route.title}`}</Text>}
      {...props}
    />
  );
}

const tab = (name: string) => screen.getByRole('tab', { name });
const styleOf = (element: ReturnType<typeof tab>) =>
  StyleSheet.flatten(element.props['style'] as object) as Record<string, unknown>;
const colorOf = (title: string) => styleOf(screen.getByText(title))['color'];

test('a press shows the page, which is built only then, and is told afterwards', () => {
  const onTabBarItemPress = jest.fn();
  render(<Pages onTabBarItemPress={onTabBarItemPress} />);
  expect(screen.getByText('page of meals')).toBeTruthy();
  expect(screen.queryByText('page of discounts')).toBeNull();

  fireEvent.press(tab('discounts'));
  expect(tab('discounts')).toBeSelected();
  expect(screen.getByText('page of discounts')).toBeTruthy();
  expect([colorOf('meals'), colorOf('discounts'), colorOf('closed')]).toEqual([
    '#8a8a8a',
    '#171717',
    '#dcdcdc',
  ]);
  expect(onTabBarItemPress).toHaveBeenCalledTimes(1);
});

test('a disabled tab neither switches nor reports, and looks disabled even as the active one', () => {
  const onTabBarItemPress = jest.fn();
  const { unmount } = render(<Pages onTabBarItemPress={onTabBarItemPress} />);
  fireEvent.press(tab('closed'));
  expect(tab('meals')).toBeSelected();
  expect(onTabBarItemPress).not.toHaveBeenCalled();
  unmount();

  render(<Pages navigationState={{ index: 2, routes }} />);
  expect(colorOf('closed')).toBe('#dcdcdc');
});

test.each(['sm', 'md'] as const)(
  'the %s indicator fits the content whatever the caller says',
  (indicatorSize) => {
    render(<Pages indicatorSize={indicatorSize} isAutoWidth={false} innerPadding={30} />);
    expect(styleOf(tab('meals'))).toMatchObject({ paddingHorizontal: 12 });
  },
);
