import type { ValueOf } from '../../utils/valueOf';

export const THEME_MODE = { DARK: 'dark', LIGHT: 'light' } as const;
export type ThemeMode = ValueOf<typeof THEME_MODE>;

/** The member's choice; `On` means dark. */
export const THEME_SETTING_ENUMS = { Automatic: 'Automatic', On: 'On', Off: 'Off' } as const;
export type ThemeSetting = ValueOf<typeof THEME_SETTING_ENUMS>;

export const THEME_MODE_SETTING = [
  { Type: THEME_SETTING_ENUMS.Automatic, DisplayText: { zh: '跟随系统', en: 'Automatic' } },
  { Type: THEME_SETTING_ENUMS.On, DisplayText: { zh: '打开', en: 'On' } },
  { Type: THEME_SETTING_ENUMS.Off, DisplayText: { zh: '关闭', en: 'Off' } },
] as const;
