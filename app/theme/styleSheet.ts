import { type ImageStyle, Platform, type StyleProp, StyleSheet, type TextStyle, type ViewStyle } from 'react-native';
import { checkFontWeight } from '../platform/screen';
import { FontStyles } from './fonts';
import type { ThemeRow, ThemeVariable } from './themeValues';

type Themed<Style> = { [Key in keyof Style]: Style[Key] | ThemeVariable };
type AnyStyle = ViewStyle & TextStyle & ImageStyle;
type Entries = Record<string, Themed<AnyStyle>>;
/** Entries fit every kind of view, so that callers need not say which kind each is for. */
type Sheet<Names extends Entries> = { readonly [Name in keyof Names]: AnyStyle };
/** Refuses styles that only browsers know, such as `textShadow`: they would be missing on phones. */
type KnownToPhones<Names extends Entries> = {
  [Name in keyof Names]: Partial<Record<Exclude<keyof Names[Name], keyof AnyStyle>, never>>;
};

let variables: ThemeRow;
const resolvedIn = new WeakMap<ThemeRow, Map<object, AnyStyle>>();

/** Makes `row` the table that every sheet takes its variables from. */
export const buildStyles = (row: ThemeRow) => {
  variables = row;
};

export const styleVariable = <Name extends ThemeVariable>(name: Name) => variables[name];

function resolve(value: unknown): unknown {
  if (typeof value === 'string' && value.startsWith('$')) {
    if (!(value in variables)) throw new Error(`No theme variable is called ${value}`);
    return variables[value as ThemeVariable];
  }
  if (Array.isArray(value)) return value.map(resolve);
  if (value && typeof value === 'object' && Object.getPrototypeOf(value) === Object.prototype) {
    return Object.fromEntries(Object.entries(value).map(([key, entry]) => [key, resolve(entry)]));
  }
  return value;
}

/** Makes an entry look alike on every platform. */
function alike(style: AnyStyle): AnyStyle {
  // Only iPhones have the medium face; elsewhere its weight has to be asked for.
  if (style.fontFamily === FontStyles.type.bold) style = { fontWeight: FontStyles.style.bold.fontWeight, ...style };
  if (style.fontWeight) style = { ...style, fontWeight: checkFontWeight(style.fontWeight) };
  // With `flex: 0`, a phone keeps a view's own size, but a browser would shrink the view to nothing.
  if (Platform.OS === 'web' && style.flex === 0) style = { flexGrow: 0, flexShrink: 0, flexBasis: 'auto', ...style };
  return style;
}

/**
 * A style sheet whose values may name theme variables, such as `'$fontColor2'`. It is written once, when its component
 * loads; each entry is worked out when it is first read in a mode, so a component that renders again follows the mode.
 */
export function createStyles<Names extends Entries>(entries: Names & KnownToPhones<Names>): Sheet<Names> {
  const sheet = {} as Sheet<Names>;
  for (const [name, entry] of Object.entries(entries)) {
    Object.defineProperty(sheet, name, {
      enumerable: true,
      get() {
        let resolved = resolvedIn.get(variables);
        if (!resolved) resolvedIn.set(variables, (resolved = new Map()));
        let style = resolved.get(entry);
        if (!style)
          resolved.set(entry, (style = StyleSheet.create({ style: alike(resolve(entry) as AnyStyle) }).style));
        return style;
      },
    });
  }
  return sheet;
}

/** One style made of two, the second laid over the first. */
export const getStyles = (base: AnyStyle, overrides: StyleProp<ViewStyle | TextStyle> = {}): AnyStyle =>
  overrides ? StyleSheet.flatten<AnyStyle>([base, overrides as AnyStyle]) : base;
