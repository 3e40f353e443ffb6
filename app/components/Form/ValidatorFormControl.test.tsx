import { fireEvent, render, screen } from '@testing-library/react-native';
import { StyleSheet } from 'react-native';
import { ThemeColors } from '../../theme/palette';
import { ValidatorFormControl } from './ValidatorFormControl';

function isFramedRed() {
  let box = screen.getByTestId('email').parent;
  while (box && !StyleSheet.flatten(box.props.style)?.borderWidth) box = box.parent;
  return StyleSheet.flatten(box?.props.style).borderColor === ThemeColors.formError;
}

test('a required control reports trimmed values and is wrong while it holds only blanks', () => {
  const onChange = jest.fn();
  render(<ValidatorFormControl required testID="email" field="email" value="a" onChange={onChange} />);
  const type = (text: string) => fireEvent.changeText(screen.getByTestId('email'), text);
  type(' lin@example.org ');
  expect(isFramedRed()).toBe(false);
  expect(screen.getByTestId('email').props.value).toBe(' lin@example.org ');
  type('  ');
  expect(isFramedRed()).toBe(true);
  type('x');
  fireEvent.press(screen.getByTestId('email_clear'));
  expect(onChange.mock.calls.map(([, value]) => value)).toEqual(['lin@example.org', '', 'x', '']);
  expect(screen.queryByTestId('email_clear')).toBeNull();
});
