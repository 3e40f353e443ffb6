import type { ValueOf } from '../../utils/valueOf';

export const FORM_CONTROL_TYPE = { input: 'input', select: 'select', textarea: 'textarea' } as const;
export type FormControlType = ValueOf<typeof FORM_CONTROL_TYPE>;

export const BUTTON_THEME = {
  theme: 'theme',
  disabled: 'disabled',
  theme_border: 'theme_border',
  disabled_border: 'disabled_border',
  disabled_theme: 'disabled_theme',
  default: 'default',
} as const;
export type ButtonTheme = ValueOf<typeof BUTTON_THEME>;
