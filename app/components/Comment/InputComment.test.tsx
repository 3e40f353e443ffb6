import { fireEvent, render, screen } from '@testing-library/react-native';
import { Platform } from 'react-native';
import { RoomField } from '../../screens/chat/room/RoomField';
import { InputComment } from './InputComment';

const setUp = (value?: string) => {
  const addComment = jest.fn();
  const onChangeText = jest.fn();
  render(
    <InputComment testID="field" maxLength={300} value={value} addComment={addComment} onChangeText={onChangeText} />,
  );
  return { addComment, onChangeText, field: screen.getByTestId('field') };
};
const pressEnter = (field: ReturnType<typeof screen.getByTestId>, key: object = {}) =>
  fireEvent(field, 'keyPress', { preventDefault: jest.fn(), nativeEvent: { key: 'Enter', ...key } });

afterEach(() => jest.restoreAllMocks());

test('Enter adds no line, and costs the next text no letter', () => {
  const { field, onChangeText } = setUp('one');
  pressEnter(field);
  fireEvent.changeText(field, 'one\n');
  expect(onChangeText).not.toHaveBeenCalled();
  pressEnter(field);
  fireEvent.changeText(field, 'one t');
  expect(onChangeText).toHaveBeenLastCalledWith('one t');
});

test('what is sent leaves an empty field, into which two lines can be pasted, and blanks are not sent', () => {
  const { field, addComment, onChangeText } = setUp('one ');
  pressEnter(field);
  fireEvent(field, 'submitEditing', { nativeEvent: { text: 'one ' } });
  expect(addComment).toHaveBeenCalledWith('one');
  expect(onChangeText).toHaveBeenLastCalledWith('');
  fireEvent.changeText(field, 'two\nlines');
  expect(onChangeText).toHaveBeenLastCalledWith('two\nlines');
  fireEvent(field, 'submitEditing', { nativeEvent: { text: '   ' } });
  expect(addComment).toHaveBeenCalledTimes(1);
});

const send = jest.fn();
const room = { ref: null, text: '你好', setText: jest.fn(), onFocus: jest.fn(), isCovered: false };
test.each([
  ['a comment', { field: <InputComment maxLength={300} value="你好" addComment={send} /> }],
  ['a message', { field: <RoomField {...room} send={send} /> }],
])('in a browser Enter sends %s, but not while a word is put together', (_, { field }) => {
  jest.replaceProperty(Platform, 'OS', 'web');
  send.mockClear();
  render(field);
  const input = screen.getByDisplayValue('你好');
  pressEnter(input, { isComposing: true, keyCode: 229 });
  // In Safari the composition has already ended when this key press arrives.
  pressEnter(input, { isComposing: false, keyCode: 229 });
  expect(send).not.toHaveBeenCalled();
  pressEnter(input, { isComposing: false, keyCode: 13 });
  expect(send).toHaveBeenCalledTimes(1);
});
