import { type StyleProp, View, type ViewStyle } from 'react-native';
import { config } from '../../services/config';
import { createStyles } from '../../theme/styleSheet';
import { Picture, type PictureProps } from '../Picture/Picture';

interface Props {
  IconfileName?: string;
  logoContainer?: StyleProp<ViewStyle>;
  logoStyle?: PictureProps['style'];
}

/** The mark of a key opinion leader. */
export const KolLogo = ({ IconfileName = 'kol_silver_level.png', logoContainer, logoStyle }: Props) => (
  <View style={[styles.box, logoContainer]}>
    <Picture source={`${config.staticAcademyIcon}${IconfileName}`} style={[logoStyle, styles.logo]} />
  </View>
);

const styles = createStyles({
  box: { marginLeft: 8 },
  logo: { width: 16, height: 15 },
});
