import { memo, type ReactNode } from 'react';
import { Text } from 'react-native';
import { useTheme } from '../../context/ThemeManager';
import { createStyles } from '../../theme/styleSheet';

interface Props {
  disabled?: boolean;
  children?: ReactNode;
}

/** The label of a text button in the navigation bar. The bar takes the press, so it needs `rightDisabled` as well. */
export const NavBarText = memo(function NavBarText({ disabled, children }: Props) {
  useTheme();
  return <Text style={[styles.text, disabled && styles.disabled]}>{children}</Text>;
});

const styles = createStyles({
  text: { minWidth: 65, padding: 5, fontSize: 16, textAlign: 'right', color: '$navBarRightActiveText' },
  disabled: { color: '$grayDarkFont3' },
});
