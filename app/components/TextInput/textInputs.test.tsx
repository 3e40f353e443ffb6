import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { createRef, useState } from 'react';
import { ClearTextInput } from './ClearTextInput';
import { FloatingInput, type FloatingInputHandle } from './FloatingInput';
import { NumberInput } from './NumberInput';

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

test('a number stays as it is typed, and what is wrong with it is said after a pause or once it is left', () => {
  function Field() {
    const [text, setText] = useState('10');
    return (
      <NumberInput testID="number" value={text} problem={text === '0' ? 'Not 0' : undefined} onChangeText={setText} />
    );
  }
  render(<Field />);
  const type = (text: string) => fireEvent.changeText(screen.getByTestId('number'), text);
  type('0');
  expect([screen.getByTestId('number').props.value, screen.queryByText('Not 0')]).toEqual(['0', null]);
  fireEvent(screen.getByTestId('number'), 'blur');
  screen.getByText('Not 0');
  type('20');
  expect(screen.queryByText('Not 0')).toBeNull();
  type('0');
  expect(screen.queryByText('Not 0')).toBeNull();
  act(() => void jest.runAllTimers());
  screen.getByText('Not 0');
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
