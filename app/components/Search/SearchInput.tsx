/*
 * Draws a search bar around a text field, with an optional icon, an inner search button and a
 * cancel button. Each change of the text is first noted through `usePlace` and then passed to the
 * caller. A text found there on mount is given to `searchAgain` and, when the field is
 * uncontrolled, also becomes its starting text. Props not used by the bar go on to `TextInput`.
 */
import { memo, type Ref, useEffect } from 'react';
import { type StyleProp, Text, type TextInputProps, type TextStyle, View, type ViewStyle } from 'react-native';
import { useTheme } from '../../context/ThemeManager';
import { useLanguage } from '../../context/useLanguage';
import { usePlace } from '../../navigations/usePlace';
import { isIOS } from '../../platform/screen';
import { strings } from '../../services/translations';
import { Images } from '../../theme/images';
import { ThemeColors } from '../../theme/palette';
import { createStyles } from '../../theme/styleSheet';
import { Picture } from '../Picture/Picture';
import { PressableOpacity } from '../Pressable/PressableOpacity';
import { TextInput, type TextInputHandle } from '../TextInput/TextInput';

interface SearchInputProps extends Omit<TextInputProps, 'style'> {
  /**
   * Reaches `TextInput` with the remaining props, so the caller holds the field and not the bar
   * around it.
   */
  ref?: Ref<TextInputHandle>;
  searchplaceholder?: string;
  /** The text at the start. */
  searchValue?: string;
  /** Looks for what a visitor had typed before the sign-in. */
  searchAgain?: (text: string) => void;
  hasSearchIcon?: boolean;
  /**
   * Takes effect on iOS alone; elsewhere the shadow style, its `elevation` included, is not
   * applied.
   */
  showNavBarShadow?: boolean;
  /** A search button at the right end of the field. */
  inputRightSearchIcon?: boolean;
  pressRightIcon?: () => void;
  /** Adds a "Cancel" button. */
  onBtnPress?: () => void;
  searchBarContainer?: StyleProp<ViewStyle>;
  inputContainer?: StyleProp<ViewStyle>;
  inputStyle?: StyleProp<TextStyle>;
  btnContainer?: StyleProp<ViewStyle>;
  btnText?: StyleProp<TextStyle>;
  /**
   * Sits on the box around the field; a plain `testID` goes to the field itself.
   */
  inputTestID?: string;
  iconTestID?: string;
  btnTestID?: string;
  /** Accepted from callers that name the look; the field follows the shown mode by itself. */
  isDark?: boolean;
}

/** The search bar of search screens. */
export const SearchInput = memo(function SearchInput({
  searchplaceholder,
  searchValue,
  searchAgain,
  hasSearchIcon = true,
  showNavBarShadow = true,
  inputRightSearchIcon,
  pressRightIcon,
  onBtnPress,
  searchBarContainer,
  inputContainer,
  inputStyle,
  btnContainer,
  btnText,
  inputTestID,
  iconTestID,
  btnTestID,
  accessible: _groupsInput,
  isDark: _isDark,
  ...props
}: SearchInputProps) {
  useTheme();
  useLanguage();
  // An empty string is kept and gives a field without a hint; only a missing one falls back to the
  // translated word.
  const placeholder = searchplaceholder ?? strings('common.search');
  const [typedBefore, note] = usePlace<string>('search');
  // Runs on mount alone, with the `typedBefore` and `searchAgain` of the first render, so typing
  // later does not start this search again. An empty noted text starts none.
  useEffect(() => {
    if (typedBefore) searchAgain?.(typedBefore);
    // oxlint-disable-next-line react/exhaustive-deps -- only when the page comes back after the sign-in
  }, []);
  // Stands after the spread props on the field and so replaces the caller's `onChangeText`, which
  // therefore has to be called from here. Noting comes first, so the text is already handed over
  // when the caller's handler runs.
  const change = (text: string) => {
    note(text);
    props.onChangeText?.(text);
  };
  // A field with `value` gets no default text from here. Otherwise the noted text counts only
  // together with `searchAgain`: with "ab" noted and "cd" as `searchValue`, the field starts with
  // "ab" if `searchAgain` is given and with "cd" if not. The settings before the spread, such as
  // `autoFocus`, can be overridden by the caller; `onChangeText` and `style` after it cannot,
  // which is why the text style has its own prop.
  return (
    <View style={[styles.bar, isIOS && showNavBarShadow && styles.shadow, searchBarContainer]}>
      <View style={[styles.field, inputContainer]}>
        {hasSearchIcon && <Picture source={Images.nav.searchIcon} style={styles.icon} />}
        <View testID={inputTestID} style={styles.inputBox}>
          <TextInput
            autoFocus
            defaultValue={props.value === undefined ? ((searchAgain && typedBefore) ?? searchValue) : undefined}
            placeholder={placeholder}
            accessibilityLabel={placeholder}
            returnKeyType="search"
            clearButtonMode="while-editing"
            selectionColor={ThemeColors.theme}
            autoCorrect={false}
            autoCapitalize="none"
            underlineColorAndroid="transparent"
            {...props}
            onChangeText={change}
            style={[styles.input, inputStyle]}
          />
        </View>
        {inputRightSearchIcon && (
          <PressableOpacity
            testID={iconTestID}
            accessibilityLabel={strings('common.search')}
            style={styles.searchButton}
            onPress={pressRightIcon}
          >
            <Picture source={Images.nav.searchIcon_white} style={styles.icon} />
          </PressableOpacity>
        )}
      </View>
      {onBtnPress && (
        <PressableOpacity testID={btnTestID} style={[styles.button, btnContainer]} onPress={onBtnPress}>
          <Text style={[styles.buttonText, btnText]}>{strings('common.cancel')}</Text>
        </PressableOpacity>
      )}
    </View>
  );
});

/**
 * The hidden overflow of `field` cuts the square search button to the rounded right end.
 * `minWidth: 0` lets the input shrink on the web, where it would otherwise keep its natural width
 * and push the button out.
 */
const styles = createStyles({
  bar: {
    zIndex: 1,
    flexDirection: 'row',
    alignItems: 'center',
    height: 44,
    paddingHorizontal: 16,
    backgroundColor: '$backgroundThirdColor',
  },
  shadow: {
    borderBottomWidth: 0,
    shadowColor: '$shadowColorD8E',
    shadowOffset: { width: 0, height: 4 },
    shadowOpacity: 0.4,
    shadowRadius: 4,
    elevation: 4,
  },
  field: {
    flex: 1,
    flexDirection: 'row',
    alignItems: 'center',
    height: 36,
    paddingLeft: 12,
    borderRadius: 18,
    overflow: 'hidden',
    backgroundColor: '$backgroundColor',
  },
  icon: { width: 20, height: 20 },
  inputBox: { flex: 1, height: '100%' },
  input: { flex: 1, minWidth: 0, marginLeft: 4, color: '$fontColor2' },
  searchButton: {
    alignItems: 'center',
    justifyContent: 'center',
    width: 44,
    height: '100%',
    backgroundColor: '$themeColor',
  },
  button: { justifyContent: 'center', height: 44, paddingLeft: 15 },
  buttonText: { fontSize: 16, lineHeight: 20, color: '$fontColor2' },
});
