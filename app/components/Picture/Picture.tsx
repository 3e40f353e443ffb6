import { Image, type ImageProps } from 'expo-image';
import { styleVariable } from '../../theme/styleSheet';
import type { ThemeVariable } from '../../theme/themeValues';

/** A line icon with the colour that it is drawn in: a colour text, or a theme variable that follows the mode. */
export interface TintedIcon {
  source: number;
  tint: string;
}

export type PictureSource = TintedIcon | ImageProps['source'];

export interface PictureProps extends Omit<ImageProps, 'source'> {
  source: PictureSource;
}

const isTinted = (source: PictureSource): source is TintedIcon =>
  typeof source === 'object' && source !== null && 'tint' in source;

const colourOf = (tint: string) => (tint.startsWith('$') ? String(styleVariable(tint as ThemeVariable)) : tint);

/** Every picture of the application: those of the picture index, and those that the server names. */
export function Picture({ source, tintColor, ...props }: PictureProps) {
  const tinted = isTinted(source);
  return (
    <Image
      contentFit="contain"
      {...props}
      source={tinted ? source.source : source}
      tintColor={tintColor ?? (tinted ? colourOf(source.tint) : undefined)}
    />
  );
}
