import type { ReactNode } from 'react';
import type { StyleProp, TextStyle, ViewStyle } from 'react-native';
import { useTheme } from '../../context/ThemeManager';
import { authDecorator } from '../../navigations/authDecorator';
import { lightTap } from '../../platform/haptics';
import { ThemeColors } from '../../theme/palette';
import { createStyles } from '../../theme/styleSheet';
import { Button } from './Button';

interface Props {
  /** On while the member does not follow yet. */
  follow?: boolean;
  btnText?: string;
  children?: ReactNode;
  onPressBtn: () => void;
  containerStyle?: StyleProp<ViewStyle>;
  btnStyle?: StyleProp<TextStyle>;
  activeOpacity?: number;
  testID?: string;
}

export function FollowBtn({
  follow = false,
  btnText,
  children,
  onPressBtn,
  containerStyle,
  btnStyle,
  activeOpacity,
  testID = 'follow_btn',
}: Props) {
  useTheme();
  const press = authDecorator(() => {
    onPressBtn();
    lightTap();
  });
  return (
    <Button
      testID={testID}
      hitSlop={5}
      activeOpacity={activeOpacity}
      containerStyle={[styles.button, follow ? styles.follow : styles.following, containerStyle]}
      style={[styles.label, follow ? styles.followLabel : styles.followingLabel, btnStyle]}
      onPress={press}
    >
      {btnText ?? children}
    </Button>
  );
}

const styles = createStyles({
  button: { flex: 0, height: 34, paddingHorizontal: 12, borderRadius: 4 },
  follow: { backgroundColor: '$btnTheme' },
  following: { backgroundColor: '$whiteAndTransparent', borderWidth: 0.5, borderColor: '$borderColor4' },
  label: { fontSize: 12 },
  followLabel: { color: ThemeColors.white },
  followingLabel: { color: '$commonDarkFont2' },
});
