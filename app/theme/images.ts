import type { ImageRequireSource } from 'react-native';
import type { TintedIcon } from './images/icon';

export type { TintedIcon };
export type Picture = ImageRequireSource | TintedIcon;

/**
 * The application's own pictures by group and key. Some keys have variants for the caller to choose from: `…_light` and
 * `…_dark`, a plain name beside `…_dark` or `dark_…`, and languages as `zh` and `en`.
 */
export * as Images from './images/groups';
