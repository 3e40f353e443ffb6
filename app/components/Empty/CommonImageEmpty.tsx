import { type StyleProp, Text, View, type ViewStyle } from 'react-native';
import { useTheme } from '../../context/ThemeManager';
import { useLanguage } from '../../context/useLanguage';
import { EMPTY_TYPE, type EmptyType } from '../../services/constants/lists';
import { createStyles } from '../../theme/styleSheet';
import { Picture, type PictureSource } from '../Picture/Picture';
import { emptyContent } from './emptyContent';

interface Props {
  type?: EmptyType;
  /** Shown for the kinds that have no picture of their own. */
  image?: PictureSource;
  containerStyle?: StyleProp<ViewStyle>;
}

export function CommonImageEmpty({ type = EMPTY_TYPE.NoResults, image, containerStyle }: Props) {
  useTheme();
  useLanguage();
  const content = emptyContent(type);
  return (
    <View style={[styles.container, containerStyle]}>
      <Picture source={content.image ?? image} style={styles.picture} />
      <Text style={styles.title}>{content.title}</Text>
    </View>
  );
}

const styles = createStyles({
  container: {
    flex: 1,
    height: '100%',
    alignItems: 'center',
    justifyContent: 'center',
    paddingBottom: 40,
    backgroundColor: '$backgroundThirdColor',
  },
  picture: { width: 160, height: 140 },
  title: { marginTop: 20, fontSize: 14, lineHeight: 20, color: '$grayDarkFont3' },
});
