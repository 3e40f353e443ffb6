import type { TintedIcon } from '../../theme/images';
import { styleVariable } from '../../theme/styleSheet';
import type { ThemeVariable } from '../../theme/themeValues';
import type { PictureSource } from './Picture';

const isTinted = (source: PictureSource): source is TintedIcon =>
  typeof source === 'object' && source !== null && 'tint' in source;

const colourOf = ({ tint }: TintedIcon) => (tint.startsWith('$') ? String(styleVariable(tint as ThemeVariable)) : tint);

/** The picture itself and, for a line icon, the colour that it has in the shown mode. */
export const withTint = (source: PictureSource) =>
  isTinted(source) ? { file: source.source, tint: colourOf(source) } : { file: source };
