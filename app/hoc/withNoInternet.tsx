import { type ComponentType, memo, useCallback, useEffect, useRef } from 'react';
import { StyleSheet, View } from 'react-native';
import { useSelector } from 'react-redux';
import { EmptyWithOffLine } from '../components/Empty/EmptyWithOffLine';
import type { RootState } from '../state/rootReducer';

interface Reloadable {
  fetchData?: () => unknown;
}

export interface ConnectionProps {
  isConnected: boolean;
  /** Takes what shall load its data again when the phone is back online. */
  getInstance: (instance: Reloadable | null) => void;
}

/**
 * Shows the offline view in place of a screen while the phone has no connection; afterwards the screen starts afresh.
 */
export function withNoInternet<Props extends object>(Screen: ComponentType<Props>) {
  return memo(function WithNoInternet(props: Omit<Props, keyof ConnectionProps>) {
    const isConnected = useSelector((state: RootState) => state.settings.isConnected);
    const instance = useRef<Reloadable | null>(null);
    const wasConnected = useRef(isConnected);
    const getInstance = useCallback((given: Reloadable | null) => void (instance.current = given), []);

    useEffect(() => {
      if (!isConnected) instance.current = null;
      else if (!wasConnected.current) instance.current?.fetchData?.();
      wasConnected.current = isConnected;
    }, [isConnected]);

    if (isConnected) return <Screen {...(props as Props)} isConnected getInstance={getInstance} />;
    return (
      <View style={styles.offline}>
        <EmptyWithOffLine />
      </View>
    );
  });
}

const styles = StyleSheet.create({ offline: { flex: 1 } });
