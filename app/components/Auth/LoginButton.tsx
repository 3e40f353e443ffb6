import type { StyleProp, ViewStyle } from 'react-native';
import { CommonButton, type CommonButtonProps } from '../button/CommonButton';
import { loginStyles } from './loginStyles';

interface Props extends Pick<CommonButtonProps, 'buttonTextStyle' | 'children' | 'disabled' | 'onPress' | 'testID'> {
  /** The second choice beside another button. */
  outlined?: boolean;
  style?: StyleProp<ViewStyle>;
}

/** The round button that sends a form on its way. */
export const LoginButton = ({ outlined, style, buttonTextStyle, ...props }: Props) => (
  <CommonButton
    {...props}
    buttonTheme={outlined ? 'theme_border' : 'theme'}
    disabledTheme={outlined ? 'disabled_border' : 'disabled_theme'}
    buttonTextStyle={[
      props.disabled && (outlined ? loginStyles.disabledOutlinedText : loginStyles.disabledText),
      buttonTextStyle,
    ]}
    containerStyle={[loginStyles.btnRoundContainer, style]}
    shadowStyle={!outlined && loginStyles.buttonShadow}
  />
);
