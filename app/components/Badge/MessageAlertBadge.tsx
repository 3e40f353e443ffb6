import type { StyleProp, ViewStyle } from 'react-native';
import { CustomTabBarBadge, type NumberBadgeProps } from './CustomTabBarBadge';

interface Props extends NumberBadgeProps {
  messageCount?: number;
  hasNewBellAlerts?: boolean;
  bellAlertsNumber?: number;
  dotStyle?: StyleProp<ViewStyle>;
}

/** The number of unread messages; without any, a dot while there are new alerts. */
export function MessageAlertBadge({
  messageCount = 0,
  hasNewBellAlerts,
  bellAlertsNumber,
  dotStyle,
  count,
  ...numberStyles
}: Props) {
  if (messageCount <= 0 && hasNewBellAlerts) return <CustomTabBarBadge dot count={1} dotStyle={dotStyle} />;
  if (!messageCount) return null;
  return <CustomTabBarBadge {...numberStyles} count={count || messageCount || bellAlertsNumber} />;
}
