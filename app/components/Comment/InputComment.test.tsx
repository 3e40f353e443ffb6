import { fireEvent, render, screen } from '@testing-library/react-native';
import { InputComment } from './InputComment';

const setUp = (value?: string) => {
  const addComment = jest.fn();
  const onChangeText = jest.fn();
  render(<InputComment testID="field" value={value} addComment={addComment} onChangeText={onChangeText} />);
  return { addComment, onChangeText, field: screen.getByTestId('field') };
};
const pressEnter = (field: ReturnType<typeof screen.getByTestId>) =>
  fireEvent(field, 'keyPress', { nativeEvent: { key: 'Enter' } });

test('Enter adds no line, and costs the next text no letter', () => {
  const { field, onChangeText } = setUp('one');
  pressEnter(field);
  fireEvent.changeText(field, 'one\n');
  expect(onChangeText).not.toHaveBeenCalled();
  pressEnter(field);
  fireEvent.changeText(field, 'one t');
  expect(onChangeText).toHaveBeenLastCalledWith('one t');
});

test('what is sent leaves an empty field, from which nothing is sent', () => {
  const { field, addComment, onChangeText } = setUp('  ');
  fireEvent.press(screen.getByTestId('send_comment'));
  expect(addComment).toHaveBeenCalledWith('  ');
  expect(onChangeText).toHaveBeenLastCalledWith('');
  fireEvent(field, 'submitEditing', { nativeEvent: { text: '' } });
  expect(addComment).toHaveBeenCalledTimes(1);
});
