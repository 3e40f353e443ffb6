/*
 * Follows one Kept through hidden, shown and hidden again, to check that content is built late,
 * then stays mounted at its last size and hidden from accessibility.
 */
import { fireEvent, render, screen } from '@testing-library/react-native';
import { StyleSheet, Text } from 'react-native';
import { Kept } from './Kept';

test('an iPhone keeps a covered document in the size that it had, out of reach', () => {
  const page = (isShown: boolean) => (
    <Kept isShown={isShown} style={{ flex: 1 }}>
      <Text>Page 7</Text>
    </Kept>
  );
  const { rerender } = render(page(false));
  // Never shown so far, so nothing at all is rendered.
  expect(screen.root).toBeUndefined();
  rerender(page(true));
  const size = { width: 390, height: 512 };
  // The test renderer does no layout, so the size is sent by hand, and while shown, because Kept
  // ignores layouts when hidden.
  fireEvent(screen.root, 'layout', { nativeEvent: { layout: { ...size, x: 0, y: 0 } } });
  rerender(page(false));
  expect(screen.queryByText('Page 7')).toBeNull();
  expect(StyleSheet.flatten(screen.root.props.style)).toMatchObject({ position: 'absolute', ...size });
});
