import { Image, type ImageProps } from 'expo-image';
import type { TintedIcon } from '../../theme/images';
import { withTint } from './tint';

export type PictureSource = TintedIcon | ImageProps['source'];

export interface PictureProps extends Omit<ImageProps, 'source'> {
  source: PictureSource;
}

/** Every picture of the application: those of the picture index, and those that the server names. */
export function Picture({ source, tintColor, ...props }: PictureProps) {
  const { file, tint } = withTint(source);
  return <Image contentFit="contain" {...props} source={file} tintColor={tintColor ?? tint} />;
}
