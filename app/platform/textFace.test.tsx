import { render, screen } from '@testing-library/react-native';
import { Platform, StyleSheet } from 'react-native';

test('on Android a text is drawn in Roboto unless it names a font itself', () => {
  const android = jest.replaceProperty(Platform, 'OS', 'android');
  require('./textFace');
  android.restore();
  const { Text } = require('react-native') as typeof import('react-native');
  render(
    <Text style={{ fontSize: 12 }}>
      plain <Text style={{ fontFamily: 'monospace' }}>code</Text>
    </Text>,
  );
  const styleOf = (text: RegExp) => StyleSheet.flatten(screen.getByText(text).props.style);
  expect(styleOf(/plain/)).toEqual({ fontFamily: 'Roboto', fontSize: 12 });
  expect(styleOf(/^code/)).toEqual({ fontFamily: 'monospace' });
});
