import { Image, type ImageProps } from 'expo-image';
import { useContext, useState } from 'react';
import { Image as PlainImage, type ImageStyle, type StyleProp } from 'react-native';
import { IsAndroid } from '../../platform/screen';
import type { TintedIcon } from '../../theme/images';
import { onSignOut } from '../../state/signOut';
import { Capturable } from './CapturableView';
import { withTint } from './tint';

export type PictureSource = TintedIcon | ImageProps['source'];

export interface PictureProps extends Omit<ImageProps, 'source'> {
  source: PictureSource;
}

// The phone keeps what was shown, pictures of patients among it.
onSignOut(() => void Promise.allSettled([Image.clearMemoryCache(), Image.clearDiskCache()]));

type Fit = 'contain' | 'cover';

/** Every picture of the application: those of the picture index, and those that the server names. */
export function Picture({ source, tintColor, ...props }: PictureProps) {
  const { file, tint } = withTint(source);
  const isCapturable = useContext(Capturable);
  const [drawing, setDrawing] = useState<string>();
  // On Android a capture cannot read the pixels of the usual picture view, so this one takes its place. It cannot show
  // drawings, as all of our own pictures are. They have no pixels, so the usual view can be captured with them.
  if (isCapturable && IsAndroid() && typeof file === 'string' && file !== drawing) {
    return (
      <PlainImage
        source={{ uri: file }}
        resizeMode={(props.contentFit ?? 'contain') as Fit}
        tintColor={tintColor ?? undefined}
        fadeDuration={0}
        accessibilityLabel={props.accessibilityLabel}
        onError={() => setDrawing(file)}
        style={props.style as StyleProp<ImageStyle>}
      />
    );
  }
  return <Image contentFit="contain" {...props} source={file} tintColor={tintColor ?? tint} />;
}
