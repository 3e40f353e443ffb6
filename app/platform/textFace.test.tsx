import { render, screen } from '@testing-library/react-native';
import { PixelRatio, Platform, StyleSheet } from 'react-native';
import { DimmingPressable } from '../components/Pressable/PressableOpacity';

const android = jest.replaceProperty(Platform, 'OS', 'android');
require('./textFace');
android.restore();
const { Text } = require('react-native') as typeof import('react-native');

test('on Android a text is drawn in Roboto unless it names a font itself', () => {
  render(
    <Text style={{ fontSize: 12 }}>
      plain <Text style={{ fontFamily: 'monospace' }}>code</Text>
    </Text>,
  );
  const styleOf = (text: RegExp) => StyleSheet.flatten(screen.getByText(text).props.style);
  expect(styleOf(/plain/)).toEqual({ fontFamily: 'Roboto', fontSize: 12 });
  expect(styleOf(/^code/)).toEqual({ fontFamily: 'monospace' });
});

test('what is read grows with the text size of the phone, and gets lines for that; what has to fit a button or a tab stops before', () => {
  jest.spyOn(PixelRatio, 'getFontScale').mockReturnValue(2);
  render(
    <DimmingPressable>
      <Text numberOfLines={1}>row</Text>
      <DimmingPressable style={[{ height: 44 }, { width: 80 }]}>
        <Text numberOfLines={1}>button</Text>
        <DimmingPressable>
          <Text>icon in a button</Text>
        </DimmingPressable>
      </DimmingPressable>
      <DimmingPressable accessibilityRole="tab">
        <Text>tab</Text>
      </DimmingPressable>
    </DimmingPressable>,
  );
  const linesOf = (text: string) => screen.getByText(text).props.numberOfLines;
  expect(['row', 'button'].map(linesOf)).toEqual([2, 1]);
  const limitOf = (text: string) => screen.getByText(text).props.maxFontSizeMultiplier;
  expect(['row', 'button', 'icon in a button', 'tab'].map(limitOf)).toEqual([undefined, 1.4, 1.4, 1.4]);
});
