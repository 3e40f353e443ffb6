import { Dimensions } from 'react-native';

export const Colors = {
  codeViewBorderColor: 'grey',
  focusedCodeViewBorderColor: '#1192F6',
  coverColor: 'black',
} as const;

export const Constants = {
  autoFocus: false,
  verifyCodeLength: 5,
  codeViewBorderWidth: 1.5,
  codeViewBorderRadius: 5,
  codeFontSize: 16,
  warningTitle: 'Warining',
  warningContent: 'Only numbers to be entered',
  warningButtonText: 'OK',
} as const;

export const getScreenWidth = () => Dimensions.get('window').width;
export const getScreenHeight = () => Dimensions.get('window').height;

/** One character for each box, and an empty text for each that is still to be filled. */
export const getCodeArray = (characters: readonly string[], length: number) => [
  ...characters,
  ...Array.from({ length: Math.max(0, length - characters.length) }, () => ''),
];
