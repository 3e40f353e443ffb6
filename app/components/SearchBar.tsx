import { memo, type Ref } from 'react';
import { type StyleProp, Text, type TextInputProps, type TextStyle, View, type ViewStyle } from 'react-native';
import { checkIsDark, type Themed, withConsumerComponent } from '../context/ThemeManager';
import { useLanguage } from '../context/useLanguage';
import { strings } from '../services/translations';
import { Images } from '../theme/images';
import { ThemeColors } from '../theme/palette';
import { createStyles } from '../theme/styleSheet';
import { Picture } from './Picture/Picture';
import { PressableOpacity } from './Pressable/PressableOpacity';
import { TextInput, type TextInputHandle } from './TextInput/TextInput';

interface Props extends Omit<TextInputProps, 'style'> {
  ref?: Ref<TextInputHandle>;
  onBtnPress?: () => void;
  btnText?: string;
  hasIcon?: boolean;
  customerStyle?: {
    searchBarContainer?: StyleProp<ViewStyle>;
    inputStyle?: StyleProp<TextStyle>;
    btnContainer?: StyleProp<ViewStyle>;
    btnText?: StyleProp<TextStyle>;
  };
}

/** A search row that ends in a button, "Cancel" by default. */
function SearchRow({ onBtnPress, btnText, hasIcon = true, customerStyle, theme, ...props }: Props & Themed) {
  const dark = checkIsDark(theme);
  useLanguage();
  return (
    <View style={[styles.row, customerStyle?.searchBarContainer]}>
      {hasIcon && <Picture source={dark ? Images.feed.dark_searchIcon : Images.feed.searchIcon} style={styles.icon} />}
      <TextInput
        autoFocus
        accessibilityLabel={props.placeholder ?? strings('common.search')}
        clearButtonMode="while-editing"
        selectionColor={ThemeColors.theme}
        returnKeyType="done"
        underlineColorAndroid="transparent"
        {...props}
        style={[styles.input, customerStyle?.inputStyle]}
      />
      <PressableOpacity style={[styles.button, customerStyle?.btnContainer]} onPress={onBtnPress}>
        <Text style={[styles.buttonText, customerStyle?.btnText]}>{btnText ?? strings('common.cancel')}</Text>
      </PressableOpacity>
    </View>
  );
}

export const SearchBar = memo(withConsumerComponent(SearchRow));

const styles = createStyles({
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    height: 44,
    paddingLeft: 10,
    paddingRight: 15,
    borderBottomWidth: 0.5,
    borderBottomColor: '$borderColor2',
  },
  icon: { width: 20, height: 20 },
  input: { flex: 1, minWidth: 0, height: '100%', marginLeft: 10, color: '$fontColor2' },
  button: { justifyContent: 'center', height: 44, paddingLeft: 15 },
  buttonText: { fontSize: 16, color: '$fontColor2' },
});
