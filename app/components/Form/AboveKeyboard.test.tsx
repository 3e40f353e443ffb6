import { act, render, screen } from '@testing-library/react-native';
import { DeviceEventEmitter, StyleSheet, Text, View } from 'react-native';
import { AboveKeyboard } from './AboveKeyboard';

const tell = (name: string, screenY: number) =>
  act(() => DeviceEventEmitter.emit(name, { duration: 250, easing: 'keyboard', endCoordinates: { screenY } }));

test('an area below a bar ends where the keyboard begins, also when it changes its place meanwhile', () => {
  // The bar above is 100 high, the home bar below 34.
  const place = { top: 100, height: 710 };
  jest
    .spyOn(View.prototype as unknown as View, 'measureInWindow')
    .mockImplementation((measured) => measured(0, place.top, 390, place.height));
  render(
    <AboveKeyboard>
      <Text>form</Text>
    </AboveKeyboard>,
  );
  const area = () => screen.UNSAFE_getByType(View);
  const covered = () => StyleSheet.flatten(area().props.style).paddingBottom;

  tell('keyboardWillShow', 508);
  expect(covered()).toBe(302);
  Object.assign(place, { top: 160, height: 600 });
  act(() => area().props.onLayout());
  expect(covered()).toBe(252);
  tell('keyboardWillHide', 844);
  expect(covered()).toBe(0);
});
