import type { ReactNode } from 'react';
import { type StyleProp, StyleSheet, Text, type TextStyle, type ViewStyle } from 'react-native';
import { withConsumerComponent } from '../../context/ThemeManager';
import { BUTTON_THEME, type ButtonTheme } from '../../services/constants/controls';
import { FontStyles } from '../../theme/fonts';
import { ThemeColors } from '../../theme/palette';
import { createStyles } from '../../theme/styleSheet';
import { PressableOpacity } from '../Pressable/PressableOpacity';

export interface CommonButtonProps {
  children?: ReactNode;
  buttonTheme?: ButtonTheme;
  disabled?: boolean;
  disabledTheme?: ButtonTheme;
  onPress?: () => void;
  shadowStyle?: StyleProp<ViewStyle>;
  disabledShadowStyle?: StyleProp<ViewStyle>;
  containerStyle?: StyleProp<ViewStyle>;
  buttonTextStyle?: StyleProp<TextStyle>;
  /** Lets a small button be hit beside its edges too. */
  hitSlop?: number;
  testID?: string;
}

/** The application's button; it takes the free space of its parent. */
export const CommonButton = withConsumerComponent(function CommonButton({
  children,
  buttonTheme = BUTTON_THEME.theme,
  disabled = false,
  disabledTheme = BUTTON_THEME.disabled,
  onPress,
  shadowStyle,
  disabledShadowStyle,
  containerStyle,
  buttonTextStyle,
  hitSlop,
  testID,
}: CommonButtonProps) {
  const look = disabled ? disabledTheme : buttonTheme;
  const style = StyleSheet.flatten([
    styles.button,
    looks[look],
    disabled ? disabledShadowStyle : shadowStyle,
    containerStyle,
  ]);
  // In a column, `flex` would override the height.
  if (style.flex === 1) Object.assign(style, { flexShrink: 1, flexBasis: style.height });
  return (
    <PressableOpacity
      testID={testID}
      hitSlop={hitSlop}
      disabled={disabled}
      opacity={0.7}
      style={style}
      onPress={onPress}
    >
      <Text numberOfLines={1} adjustsFontSizeToFit style={[styles.label, labels[look], buttonTextStyle]}>
        {children}
      </Text>
    </PressableOpacity>
  );
});

const styles = createStyles({
  button: { flex: 1, height: 48, alignItems: 'center', justifyContent: 'center', borderRadius: 4 },
  label: { paddingHorizontal: 8, fontSize: 16, textAlign: 'center' },
});

const looks = createStyles({
  default: { backgroundColor: '$whiteAndDark', borderWidth: 0.5, borderColor: '$borderColorForButton' },
  theme: { backgroundColor: '$btnTheme' },
  disabled: { backgroundColor: '$disabledAppliedButton' },
  theme_border: { borderWidth: 0.5, borderColor: '$borderThemeColor' },
  disabled_border: { borderWidth: 0.5, borderColor: '$summaryBorder' },
  disabled_theme: { backgroundColor: '$disabledThemeButtonWithDark26' },
});

const labels = createStyles({
  default: { color: '$fontColor2' },
  theme: { color: ThemeColors.white },
  disabled: { color: '$c2DarkFont6' },
  theme_border: { color: '$btnTheme', fontFamily: FontStyles.type.bold },
  disabled_border: { color: '$c2DarkFont6', fontFamily: FontStyles.type.bold, fontWeight: '500' },
  disabled_theme: { color: '$fontColor6' },
});
