import { memo } from 'react';
import { type StyleProp, type TextInputProps, type TextStyle, View, type ViewStyle } from 'react-native';
import { type Themed, withConsumerComponent } from '../../context/ThemeManager';
import { useLanguage } from '../../context/useLanguage';
import { strings } from '../../services/translations';
import { Images } from '../../theme/images';
import { ThemeColors } from '../../theme/palette';
import { createStyles } from '../../theme/styleSheet';
import { themeValues } from '../../theme/themeValues';
import { Picture, type PictureProps } from '../Picture/Picture';
import { PressableOpacity } from '../Pressable/PressableOpacity';
import { TextInput } from '../TextInput/TextInput';

interface Props extends Omit<TextInputProps, 'style'> {
  /** Off: an editable field. On: a tap anywhere calls `onPress`, as a rule to open a search screen. */
  touchable?: boolean;
  onPress?: () => void;
  customerStyle?: { searchBarContainer?: StyleProp<ViewStyle>; inputStyle?: StyleProp<TextStyle> };
  searchIconStyle?: PictureProps['style'];
}

/** The search field at the top of a list. */
function SearchField({
  touchable = true,
  onPress,
  customerStyle,
  searchIconStyle = styles.icon,
  testID,
  theme,
  ...props
}: Props & Themed) {
  useLanguage();
  const content = (
    <>
      <Picture source={Images.nav.searchIcon} tintColor={themeValues[theme].$fontColor2} style={searchIconStyle} />
      <TextInput
        editable={!touchable}
        tabIndex={touchable ? -1 : 0}
        pointerEvents={touchable ? 'none' : 'auto'}
        aria-hidden={touchable}
        accessibilityLabel={props.placeholder}
        selectTextOnFocus={false}
        returnKeyType="search"
        selectionColor={ThemeColors.theme}
        clearButtonMode="while-editing"
        placeholderTextColor={themeValues[theme].$c2DarkFont3}
        underlineColorAndroid="transparent"
        {...props}
        style={[styles.input, customerStyle?.inputStyle]}
      />
    </>
  );
  const rowStyle = [styles.row, customerStyle?.searchBarContainer];
  if (!touchable) {
    return (
      <View testID={testID} style={rowStyle}>
        {content}
      </View>
    );
  }
  return (
    <PressableOpacity
      testID={testID}
      accessibilityLabel={props.placeholder ?? strings('common.search')}
      style={rowStyle}
      onPress={onPress}
    >
      {content}
    </PressableOpacity>
  );
}

export const StaticSearchInput = memo(withConsumerComponent(SearchField));

const styles = createStyles({
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    height: 48,
    paddingLeft: 17,
    paddingRight: 15,
    borderBottomWidth: 0.5,
    borderBottomColor: '$borderColor',
  },
  icon: { width: 20, height: 20 },
  input: { flex: 1, minWidth: 0, height: '100%', marginLeft: 10, color: '$fontColor2' },
});
