import { RefreshControl, type RefreshControlProps } from 'react-native';
import { type Themed, withConsumerComponent } from '../../context/ThemeManager';
import { themeValues } from '../../theme/themeValues';

/** Pull to refresh, for the `refreshControl` of lists and scroll views. */
export const Refresh = withConsumerComponent(function Refresh({ theme, ...props }: RefreshControlProps & Themed) {
  return <RefreshControl tintColor={themeValues[theme].$fontColor3} {...props} />;
});
