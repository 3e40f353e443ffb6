/*
 * Draws a pressable row with an icon and one line of placeholder text in the shape of a search
 * field. It keeps no text of its own and hands a press straight to `onPress`. Styles from the
 * caller come after the built-in ones, so they win where both set the same property.
 */
import type { ImageStyle, StyleProp, TextStyle, ViewStyle } from 'react-native';
import { Text } from 'react-native';
import { useTheme } from '../../context/ThemeManager';
import { Images } from '../../theme/images';
import { createStyles } from '../../theme/styleSheet';
import { Picture, type PictureSource } from '../Picture/Picture';
import { PressableOpacity } from '../Pressable/PressableOpacity';

export interface SearchButtonProps {
  onPress?: () => void;
  /**
   * Serves as the visible text and as the accessibility label.
   */
  placeholder?: string;
  icon?: PictureSource;
  iconStyle?: StyleProp<ImageStyle>;
  containerStyle?: StyleProp<ViewStyle>;
  placeholderStyle?: StyleProp<TextStyle>;
  accessible?: boolean;
  testID?: string;
}

/** Looks like a search field and is a button: what is searched for is typed on the screen that it opens. */
export function SearchButton({
  onPress,
  placeholder,
  icon = Images.feed.searchIcon,
  iconStyle,
  containerStyle,
  placeholderStyle,
  accessible = true,
  testID = 'search_bar',
}: SearchButtonProps) {
  useTheme();
  return (
    <PressableOpacity
      testID={testID}
      accessibilityRole="search"
      accessibilityLabel={placeholder}
      accessible={accessible}
      style={[styles.bar, containerStyle]}
      onPress={onPress}
    >
      <Picture source={icon} style={[styles.icon, iconStyle]} />
      <Text numberOfLines={1} style={[styles.placeholder, placeholderStyle]}>
        {placeholder}
      </Text>
    </PressableOpacity>
  );
}

/**
 * The radius is half the height, 36 / 2 = 18, which makes the ends half circles; a taller bar
 * needs a larger radius to keep them.
 */
const styles = createStyles({
  bar: {
    flexDirection: 'row',
    alignItems: 'center',
    height: 36,
    paddingHorizontal: 14,
    borderRadius: 18,
    backgroundColor: '$f7AndFifthColor',
  },
  icon: { width: 18, height: 18 },
  placeholder: { flex: 1, marginLeft: 8, fontSize: 14, lineHeight: 20, color: '$grayDarkFont3' },
});
