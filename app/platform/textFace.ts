import { type ComponentType, createElement, useContext } from 'react';
import { PixelRatio, Platform, type TextProps } from 'react-native';
import { FITTING, MustFit } from './mustFit';
import { IsAndroid } from './screen';

/**
 * Makers and owners of Android phones choose the default font, and texts would not fit their places in every font. So
 * texts that name no font are drawn in Roboto.
 */
const face = IsAndroid() && { fontFamily: 'Roboto' };

/** Allows more lines as the text size grows, so that a name that usually fits its line is not cut off. */
const linesFor = (lines = 0) => Math.round(lines * Math.max(1, PixelRatio.getFontScale()));

/** How phones draw a text. It has to be loaded before any module that draws texts. */
if (Platform.OS !== 'web') {
  const reactNative = require('react-native') as { Text: ComponentType<TextProps> };
  const { Text } = reactNative;
  const PhoneText = ({ style, numberOfLines, ...props }: TextProps) => {
    const mustFit = useContext(MustFit);
    return createElement(Text, {
      maxFontSizeMultiplier: mustFit ? FITTING : undefined,
      ...props,
      numberOfLines: mustFit || props.allowFontScaling === false ? numberOfLines : linesFor(numberOfLines),
      style: [face, style],
    });
  };
  Object.defineProperty(reactNative, 'Text', { configurable: true, get: () => PhoneText });
}
