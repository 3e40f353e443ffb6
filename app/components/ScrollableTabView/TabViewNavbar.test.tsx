/*
 * Checks that the tab screen reports a page change once, and that it closes only after both pages
 * have been rendered with `willClose`.
 */
import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { Text } from 'react-native';
import { type TabPageProps, TabViewNavbar } from './TabViewNavbar';

const mockClose = jest.fn();
jest.mock('../../navigations/navigation', () => ({ closeRoute: () => mockClose() }));

const Page = ({ tabLabel, data, willClose }: TabPageProps<string>) => (
  <Text>{`${tabLabel} ${data}${willClose ? ' closing' : ''}`}</Text>
);
const types = [
  { key: 'a', title: 'Chats', component: Page, data: 'one' },
  { key: 'b', title: 'Notices', component: Page, data: 'two', testID: 'notices' },
];

test('a tab is opened once, and the back button first tells every page', async () => {
  const onTabChange = jest.fn();
  // Checked at the moment of closing, so closing straight from the press, before the pages render
  // again, would fail here.
  mockClose.mockImplementation(() => expect(screen.getAllByText(/closing/)).toHaveLength(2));
  render(<TabViewNavbar types={types} onTabChange={onTabChange} />);
  // The second page comes with a deferred render, so it may have to be waited for.
  await screen.findByText('Notices two');
  fireEvent.press(screen.getByTestId('notices'));
  fireEvent.press(screen.getByTestId('notices'));
  expect(onTabChange.mock.calls).toEqual([[1]]);

  act(() => void fireEvent.press(screen.getByTestId('nav_bar_left_btn')));
  expect(mockClose).toHaveBeenCalledTimes(1);
});
