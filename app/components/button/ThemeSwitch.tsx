import { Switch, type SwitchProps } from 'react-native';
import { ThemeColors } from '../../theme/palette';

// Browsers give the thumb another colour while the switch is on.
const WHITE_THUMB = { thumbColor: ThemeColors.white, activeThumbColor: ThemeColors.white };

/** A switch in the application's colour. */
export const ThemeSwitch = (props: SwitchProps) => (
  <Switch trackColor={{ false: ThemeColors.grayDDD, true: ThemeColors.theme }} {...WHITE_THUMB} {...props} />
);
