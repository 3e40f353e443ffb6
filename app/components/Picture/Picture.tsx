import { Image, type ImageProps } from 'expo-image';
import type { TintedIcon } from '../../theme/images';
import { styleVariable } from '../../theme/styleSheet';
import type { ThemeVariable } from '../../theme/themeValues';

export type PictureSource = TintedIcon | ImageProps['source'];

export interface PictureProps extends Omit<ImageProps, 'source'> {
  source: PictureSource;
}

const isTinted = (source: PictureSource): source is TintedIcon =>
  typeof source === 'object' && source !== null && 'tint' in source;

/** The colour that a line icon has in the shown mode. */
export const colourOf = ({ tint }: TintedIcon) =>
  tint.startsWith('$') ? String(styleVariable(tint as ThemeVariable)) : tint;

/** Every picture of the application: those of the picture index, and those that the server names. */
export function Picture({ source, tintColor, ...props }: PictureProps) {
  const tinted = isTinted(source);
  return (
    <Image
      contentFit="contain"
      {...props}
      source={tinted ? source.source : source}
      tintColor={tintColor ?? (tinted ? colourOf(source) : undefined)}
    />
  );
}
