import type { StyleProp, ViewStyle } from 'react-native';
import { View } from 'react-native';
import { config } from '../../services/config';
import { createStyles } from '../../theme/styleSheet';
import { Picture, type PictureProps } from '../Picture/Picture';

interface Props {
  PreviewFileName?: string;
  logoStyle?: PictureProps['style'];
  logoContainerStyle?: StyleProp<ViewStyle>;
}

/** The cover of a course as a small square. */
export const CourseLogo = ({ PreviewFileName, logoStyle, logoContainerStyle }: Props) => (
  <View style={logoContainerStyle}>
    <Picture
      source={PreviewFileName ? `${config.staticVideoPreview}${PreviewFileName}` : config.shareHalvoraIcon}
      placeholder={config.shareHalvoraIcon}
      placeholderContentFit="cover"
      contentFit="cover"
      style={[styles.logo, logoStyle]}
    />
  </View>
);

const styles = createStyles({ logo: { width: 30, height: 30, borderRadius: 2 } });
