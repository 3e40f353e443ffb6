import type { ImageRequireSource } from 'react-native';
import { ThemeColors } from '../palette';
import type { ThemeVariable } from '../themeValues';

declare global {
  interface NodeRequire {
    (file: `${string}.${'svg' | 'webp'}`): ImageRequireSource;
  }
}

/** A one-colour picture and the colour it is shown in: a theme variable follows the mode, a palette colour stays. */
export interface TintedIcon {
  readonly source: ImageRequireSource;
  readonly tint: ThemeVariable | `#${string}` | `rgba(${string})`;
}

export const icon = (source: ImageRequireSource, tint: TintedIcon['tint']): TintedIcon => ({ source, tint });

/** One icon in the colours of the two modes. */
export const iconByMode = (
  source: ImageRequireSource,
  light: TintedIcon['tint'] = ThemeColors.common,
  dark: TintedIcon['tint'] = ThemeColors.darkFont2,
) => ({ light: icon(source, light), dark: icon(source, dark) });
