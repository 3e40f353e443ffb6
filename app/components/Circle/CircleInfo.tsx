import { type StyleProp, Text, type TextStyle, View, type ViewStyle } from 'react-native';
import { config } from '../../services/config';
import { strings } from '../../services/translations';
import { inEitherLanguage, type NameByLanguage } from '../../services/translations/byLanguage';
import { FontStyles } from '../../theme/fonts';
import { ThemeColors } from '../../theme/palette';
import { createStyles } from '../../theme/styleSheet';
import { Picture, type PictureProps } from '../Picture/Picture';

interface Props {
  icon?: NameByLanguage;
  name?: NameByLanguage;
  postCount?: number;
  language: 'en' | 'zh';
  containerStyle?: StyleProp<ViewStyle>;
  nameStyle?: StyleProp<TextStyle>;
  activityStyle?: StyleProp<TextStyle>;
  iconStyle?: PictureProps['style'];
}

/** Which circle it is, in white on the circle's own colour. */
export function CircleInfo({ icon, name, postCount, language, ...look }: Props) {
  const file = icon?.[language];
  return (
    <View style={[styles.row, look.containerStyle]}>
      <Picture
        source={file && `${config.staticCircle}${file}`}
        contentFit="cover"
        style={[styles.icon, look.iconStyle]}
      />
      <View style={styles.texts}>
        <Text numberOfLines={1} style={[styles.name, look.nameStyle]}>
          {inEitherLanguage(name, language)}
        </Text>
        <Text numberOfLines={1} style={[styles.activity, look.activityStyle]}>
          {postCount === undefined ? '' : `${postCount}  ${strings('profile.activity')}`}
        </Text>
      </View>
    </View>
  );
}

const styles = createStyles({
  row: { flexDirection: 'row', alignItems: 'center' },
  icon: { width: 50, height: 50, borderRadius: 8 },
  texts: { flex: 1, marginLeft: 12 },
  name: { ...FontStyles.style.bold, fontSize: 18, color: ThemeColors.white },
  activity: { marginTop: 2, fontSize: 14, color: ThemeColors.white },
});
