import { type StyleProp, Text, type TextStyle, View, type ViewStyle } from 'react-native';
import { useTheme } from '../../context/ThemeManager';
import { useLanguage } from '../../context/useLanguage';
import { strings } from '../../services/translations';
import { FontStyles } from '../../theme/fonts';
import { Images } from '../../theme/images';
import { createStyles } from '../../theme/styleSheet';
import { Picture, type PictureSource } from '../Picture/Picture';
import { PressableOpacity } from '../Pressable/PressableOpacity';

interface Props {
  title?: string;
  /** Opens the module in full; without it there is no "More". */
  onPressMore?: () => void;
  iconSource?: PictureSource;
  titleStyle?: StyleProp<TextStyle>;
  rightTextStyle?: StyleProp<TextStyle>;
  containerStyle?: StyleProp<ViewStyle>;
  testID?: string;
}

/** The header of a module on a home or overview page. */
export function CustomModuleHeader({
  title,
  onPressMore,
  iconSource = Images.arrow.module_header_right_arrow,
  titleStyle,
  rightTextStyle,
  containerStyle,
  testID,
}: Props) {
  useTheme();
  useLanguage();
  return (
    <View style={[styles.row, containerStyle]}>
      <Text accessibilityRole="header" numberOfLines={1} style={[styles.title, titleStyle]}>
        {title}
      </Text>
      {onPressMore && (
        <PressableOpacity testID={testID} style={styles.more} onPress={onPressMore}>
          <Text style={[styles.moreText, rightTextStyle]}>{strings('common.more')}</Text>
          <Picture source={iconSource} style={styles.arrow} />
        </PressableOpacity>
      )}
    </View>
  );
}

const styles = createStyles({
  row: { flexDirection: 'row', alignItems: 'center', justifyContent: 'space-between' },
  title: { flexShrink: 1, maxWidth: 280, ...FontStyles.style.bold, fontSize: 18, lineHeight: 22, color: '$fontColor' },
  // The touch area is taller than the row, which keeps the height of its text.
  more: { flexDirection: 'row', alignItems: 'center', height: 44, marginVertical: -11, marginLeft: 12 },
  moreText: { marginRight: 8, fontSize: 16, lineHeight: 22, color: '$fontColor2' },
  arrow: { width: 16, height: 16 },
});
