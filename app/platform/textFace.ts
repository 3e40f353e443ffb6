import { type ComponentType, createElement } from 'react';
import type { TextProps } from 'react-native';
import { IsAndroid } from './screen';

const face = { fontFamily: 'Roboto' };

/**
 * Android phones come with fonts of their makers' and owners' choice, in which texts would not fit their places: what
 * names no font is drawn in Roboto there. It has to be loaded before any module that draws texts.
 */
if (IsAndroid()) {
  const reactNative = require('react-native') as { Text: ComponentType<TextProps> };
  const { Text } = reactNative;
  const RobotoText = ({ style, ...props }: TextProps) => createElement(Text, { ...props, style: [face, style] });
  Object.defineProperty(reactNative, 'Text', { configurable: true, get: () => RobotoText });
}
