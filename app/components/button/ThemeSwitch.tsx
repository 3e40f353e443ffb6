import { Switch, type SwitchProps } from 'react-native';
import { ThemeColors } from '../../theme/palette';

// The browser's switch has a colour of its own for the thumb that stands on.
const WHITE_THUMB = { thumbColor: ThemeColors.white, activeThumbColor: ThemeColors.white };

/** A switch in the application's colour. */
export const ThemeSwitch = (props: SwitchProps) => (
  <Switch trackColor={{ false: ThemeColors.grayDDD, true: ThemeColors.theme }} {...WHITE_THUMB} {...props} />
);
