import { Asset } from 'expo-asset';
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { createStyles } from '../theme/styleSheet';
import { decodeSafely } from '../utils/decodeSafely';
import { Picture, type PictureProps } from './Picture/Picture';

interface Props extends PictureProps {
  containerStyle?: StyleProp<ViewStyle>;
}

const INLINE = /^data:image\/svg/i;

const base64 = (text: string) => btoa(String.fromCharCode(...new TextEncoder().encode(text)));

function addressOf(source: PictureProps['source']) {
  if (typeof source === 'number') return Asset.fromModule(source).uri;
  if (typeof source === 'string') return source;
  return source && typeof source === 'object' && 'uri' in source ? (source.uri ?? '') : '';
}

/** The phones' picture view reads inline pictures in one encoding only. */
function readable(address: string) {
  const text = INLINE.test(address) ? decodeSafely(address) : '';
  const start = text.indexOf('<svg');
  return start < 0 ? undefined : `data:image/svg+xml;base64,${base64(text.slice(start))}`;
}

const sizeOf = (source: PictureProps['source']) => {
  if (typeof source !== 'number') return undefined;
  const { width, height } = Asset.fromModule(source);
  return { width: width ?? undefined, height: height ?? undefined };
};

/** A picture that may be an SVG drawing from anywhere. It is drawn as a picture, so that no script in it ever runs. */
export function SvgImage({ containerStyle, ...props }: Props) {
  const { source, style } = props;
  const address = addressOf(source);
  if (!address.includes('.svg') && !INLINE.test(address)) return <Picture {...props} />;
  return (
    <View style={[styles.box, sizeOf(source), style as StyleProp<ViewStyle>, containerStyle]}>
      <Picture {...props} source={readable(address) ?? source} style={StyleSheet.absoluteFill} />
    </View>
  );
}

const styles = createStyles({ box: { width: 200, height: 100, pointerEvents: 'none' } });
