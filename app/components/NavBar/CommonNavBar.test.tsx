import { fireEvent, render, screen } from '@testing-library/react-native';
import { Text } from 'react-native';
import { CommonNavBar } from './CommonNavBar';
import { NavBarText } from './NavBarText';

const mockGoBack = jest.fn();
jest.mock('../../navigations/navigation', () => ({ goBack: () => mockGoBack() }));

test('the arrow leaves the scene once, however quickly it is pressed', () => {
  render(<CommonNavBar title="Publications" />);
  const arrow = screen.getByTestId('nav_bar_left_btn');
  fireEvent.press(arrow);
  fireEvent.press(arrow);
  expect(mockGoBack).toHaveBeenCalledTimes(1);
});

test('a text on the right is pressed unless the bar forbids it', () => {
  const save = jest.fn();
  const bar = (disabled: boolean) => (
    <CommonNavBar
      rightChild={<NavBarText disabled={disabled}>Save</NavBarText>}
      rightDisabled={disabled}
      onPressRight={save}
    />
  );
  render(bar(true));
  fireEvent.press(screen.getByText('Save'));
  expect(save).not.toHaveBeenCalled();
  screen.rerender(bar(false));
  fireEvent.press(screen.getByText('Save'));
  expect(save).toHaveBeenCalledTimes(1);
});

test('the middle is the own view, else the title, else the children', () => {
  const child = <Text>children</Text>;
  render(<CommonNavBar title="">{child}</CommonNavBar>);
  expect(screen.getByText('children')).toBeTruthy();
  screen.rerender(<CommonNavBar title="title">{child}</CommonNavBar>);
  expect(screen.queryByText('children')).toBeNull();
  screen.rerender(<CommonNavBar title="title" renderMiddleNavBar={() => <Text>own</Text>} />);
  expect(screen.queryByText('title')).toBeNull();
  expect(screen.getByText('own')).toBeTruthy();
});
