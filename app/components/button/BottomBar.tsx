import type { ReactNode } from 'react';
import { type StyleProp, Text, type TextStyle, View, type ViewStyle } from 'react-native';
import { useTheme } from '../../context/ThemeManager';
import { ifIphoneX } from '../../platform/screen';
import { FontStyles } from '../../theme/fonts';
import { ThemeColors } from '../../theme/palette';
import { createStyles } from '../../theme/styleSheet';
import { PressableOpacity } from '../Pressable/PressableOpacity';

interface BarButtonProps {
  text?: string;
  /**
   * An inactive button looks disabled, and screen readers say so, but it still reports presses. On Android it reports
   * only presses on its text.
   */
  active?: boolean;
  onPress?: () => void;
  style?: StyleProp<ViewStyle>;
  textStyle?: StyleProp<TextStyle>;
  testID?: string;
}

/** The bar at the foot of a form. */
export function BottomBar({ children, style }: { children: ReactNode; style?: StyleProp<ViewStyle> }) {
  useTheme();
  return <View style={[styles.bar, style]}>{children}</View>;
}

export const BarButton = ({ text, active = false, onPress, style, textStyle, testID }: BarButtonProps) => (
  <PressableOpacity
    testID={testID}
    aria-disabled={!active}
    opacity={active ? 0.5 : 1}
    style={[styles.button, active && styles.active, style]}
    onPress={onPress}
  >
    <Text numberOfLines={1} style={[styles.label, active && styles.activeLabel, textStyle]}>
      {text}
    </Text>
  </PressableOpacity>
);

const bottomInset = ifIphoneX(34, 0);

const styles = createStyles({
  bar: {
    width: '100%',
    height: 64 + bottomInset,
    paddingTop: 12,
    paddingHorizontal: 16,
    paddingBottom: bottomInset,
    backgroundColor: '$backgroundThirdColor',
    borderTopWidth: '$androidCardBorder',
    borderTopColor: '$borderColor',
    shadowColor: '$shadowColor',
    shadowOffset: { width: 0, height: -4 },
    shadowOpacity: 0.1,
  },
  button: {
    height: 40,
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: 2,
    backgroundColor: '$actionSheetBorder',
  },
  active: { backgroundColor: '$btnTheme' },
  label: { fontFamily: FontStyles.type.base, fontSize: 16, lineHeight: 22, color: '$c2DarkFont3' },
  activeLabel: { color: ThemeColors.white },
});
