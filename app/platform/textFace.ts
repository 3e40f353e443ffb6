import { type ComponentType, createElement, useContext } from 'react';
import { Platform, type TextProps } from 'react-native';
import { FITTING, MustFit } from './mustFit';
import { IsAndroid } from './screen';

/**
 * Android phones come with fonts of their makers' and owners' choice, in which texts would not fit their places: what
 * names no font is drawn in Roboto there.
 */
const face = IsAndroid() && { fontFamily: 'Roboto' };

/** How phones draw a text. It has to be loaded before any module that draws texts. */
if (Platform.OS !== 'web') {
  const reactNative = require('react-native') as { Text: ComponentType<TextProps> };
  const { Text } = reactNative;
  const PhoneText = ({ style, ...props }: TextProps) =>
    createElement(Text, {
      maxFontSizeMultiplier: useContext(MustFit) ? FITTING : undefined,
      ...props,
      style: [face, style],
    });
  Object.defineProperty(reactNative, 'Text', { configurable: true, get: () => PhoneText });
}
