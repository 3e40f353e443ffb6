import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { createRef, useState } from 'react';
import { ClearTextInput } from './ClearTextInput';
import { FloatingInput, type FloatingInputHandle } from './FloatingInput';

jest.useFakeTimers();

test('a field is emptied by its cross, and from outside whenever it holds text', () => {
  const changes = jest.fn();
  function Field({ clearInput }: { clearInput?: boolean }) {
    const [text, setText] = useState('138');
    const change = (next: string) => {
      changes(next);
      setText(next);
    };
    return <ClearTextInput testID="field" value={text} clearInput={clearInput} onChangeText={change} />;
  }
  render(<Field />);
  fireEvent.press(screen.getByTestId('text_input_clear_button'));
  expect(screen.getByTestId('field').props.value).toBe('');
  expect(screen.queryByTestId('text_input_clear_button')).toBeNull();

  screen.rerender(<Field clearInput />);
  expect(changes).toHaveBeenCalledTimes(1);
  fireEvent.changeText(screen.getByTestId('field'), '1');
  expect(changes.mock.calls).toEqual([[''], ['1'], ['']]);
});

test('a floating input that is cleared stays empty and tells its owner', () => {
  const ref = createRef<FloatingInputHandle>();
  const onChange = jest.fn();
  render(<FloatingInput ref={ref} testID="field" label="Title" defaultValue="Physician" onChange={onChange} />);
  act(() => ref.current?.clear());
  screen.rerender(
    <FloatingInput ref={ref} testID="field" label="Title" defaultValue="Physician" onChange={onChange} />,
  );
  expect(screen.getByTestId('field').props.value).toBe('');
  expect(onChange).toHaveBeenCalledWith({ nativeEvent: { text: '' } });
});
