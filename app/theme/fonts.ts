import { Platform, type TextStyle } from 'react-native';
import { checkFontWeight } from '../platform/screen';

// A phone without the named face takes its own; a browser has to be told which.
const face = (name: string) => (Platform.OS === 'web' ? `"${name}", "PingFang SC", System` : name);

const type = { base: face('PingFang SC'), bold: face('PingFangSC-Medium'), emphasis: face('HelveticaNeue-Italic') };

const size = {
  h1: 38,
  h2: 34,
  h3: 30,
  h4: 26,
  h5: 20,
  h6: 19,
  input: 18,
  medium: 16,
  regular: 14,
  small: 12,
  tiny: 8.5,
} as const;

const style = {
  h1: { fontFamily: type.base, fontSize: size.h1 },
  h2: { fontSize: size.h2, fontWeight: '500' },
  h3: { fontFamily: type.emphasis, fontSize: size.h3 },
  h4: { fontFamily: type.base, fontSize: size.h4 },
  h5: { fontFamily: type.bold, fontSize: size.h5, lineHeight: 28, fontWeight: '500' },
  h6: { fontFamily: type.emphasis, fontSize: size.h6 },
  normal: { fontFamily: type.base, fontSize: size.regular },
  medium: { fontFamily: type.bold, fontSize: size.medium, lineHeight: 22, fontWeight: '500' },
  small: { fontSize: size.small, lineHeight: 16 },
  description: { fontFamily: type.base, fontSize: size.medium },
  bold: { fontFamily: type.bold, fontWeight: checkFontWeight('500') },
} satisfies Record<string, TextStyle>;

export const FontStyles = { type, size, style };
