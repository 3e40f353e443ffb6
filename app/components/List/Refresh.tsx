import { RefreshControl, type RefreshControlProps } from 'react-native';
import { useTheme } from '../../context/ThemeManager';
import { styleVariable } from '../../theme/styleSheet';

/** Pull to refresh, for the `refreshControl` of lists and scroll views. */
export function Refresh(props: RefreshControlProps) {
  useTheme();
  return <RefreshControl tintColor={styleVariable('$fontColor3')} {...props} />;
}
