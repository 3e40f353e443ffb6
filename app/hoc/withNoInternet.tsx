import { type ComponentType, memo, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { useSelector } from 'react-redux';
import { EmptyWithOffLine } from '../components/Empty/EmptyWithOffLine';
import { useTheme } from '../context/ThemeManager';
import { getConnectState } from '../state/settings/selectors';
import { NAV_BAR_HEIGHT } from '../theme/adaptStyles';
import { createStyles } from '../theme/styleSheet';

const BELOW_BANNER = 20;

export interface ConnectionProps {
  isConnected: boolean;
}

function OfflineView() {
  useTheme();
  return (
    <View style={styles.offline}>
      <EmptyWithOffLine />
    </View>
  );
}

/**
 * Lays the offline view over a screen while the phone has no connection. The screen stays below as it was, so that nobody
 * loses their place; `useReconnected` loads what it lacks. Opened offline, it starts when there is a connection.
 */
export function withNoInternet<Props extends object>(Screen: ComponentType<Props>) {
  return memo(function WithNoInternet(props: Omit<Props, keyof ConnectionProps>) {
    const isConnected = useSelector(getConnectState);
    const [hasStarted, setStarted] = useState(isConnected);
    if (isConnected && !hasStarted) setStarted(true);

    return (
      <View style={styles.fill}>
        {hasStarted && (
          <View aria-hidden={!isConnected} style={styles.fill}>
            <Screen {...(props as Props)} isConnected={isConnected} />
          </View>
        )}
        {!isConnected && <OfflineView />}
      </View>
    );
  });
}

const styles = createStyles({
  fill: { flex: 1 },
  // The banner that tells of the lost connection has its place above the texts.
  offline: {
    ...StyleSheet.absoluteFill,
    paddingTop: NAV_BAR_HEIGHT + BELOW_BANNER,
    backgroundColor: '$backgroundThirdColor',
  },
});
