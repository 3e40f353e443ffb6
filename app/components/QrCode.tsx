import { useMemo } from 'react';
import { StyleSheet, View } from 'react-native';
import Svg, { Path } from 'react-native-svg';
import { encode } from 'uqr';
import { ThemeColors } from '../theme/palette';
import { createStyles } from '../theme/styleSheet';
import { Picture, type PictureSource } from './Picture/Picture';

interface Props {
  /** The text that a scan gives. */
  value: string;
  size: number;
  /** Stands in the middle. */
  logo?: PictureSource;
}

/** The logo's width as a share of the code's. Scanners can restore what the logo covers. */
const LOGO_SHARE = 0.22;
/** In fields of the code: scanners look for the white around it. */
const EDGE = 2;

function draw(value: string, hasLogo: boolean) {
  const { data, size } = encode(value, { ecc: hasLogo ? 'H' : 'M', border: EDGE });
  const runs = data.flatMap((row, y) =>
    [
      ...row
        .map((dark) => (dark ? '#' : ' '))
        .join('')
        .matchAll(/#+/g),
    ].map(({ index, 0: { length } }) => `M${index} ${y}h${length}v1h-${length}z`),
  );
  return { path: runs.join(''), fields: size };
}

/** A text as a QR code. It is black on white in the dark mode, too: not every scanner reads it otherwise. */
export function QrCode({ value, size, logo }: Props) {
  const hasLogo = Boolean(logo);
  const { path, fields } = useMemo(() => draw(value, hasLogo), [value, hasLogo]);
  const logoSize = size * LOGO_SHARE;
  return (
    <View
      accessible
      accessibilityRole="image"
      accessibilityLabel={value}
      style={[styles.code, { width: size, height: size }]}
    >
      <Svg width={size} height={size} viewBox={`0 0 ${fields} ${fields}`} style={StyleSheet.absoluteFill}>
        <Path d={path} fill={ThemeColors.black000} />
      </Svg>
      {logo && (
        <View style={styles.frame}>
          <Picture source={logo} style={{ width: logoSize, height: logoSize, borderRadius: logoSize / 5 }} />
        </View>
      )}
    </View>
  );
}

const styles = createStyles({
  code: { alignItems: 'center', justifyContent: 'center', backgroundColor: ThemeColors.white },
  frame: { padding: 2, borderRadius: 4, backgroundColor: ThemeColors.white },
});
