import { type ReactNode, useContext } from 'react';
import { View } from 'react-native';
import { SafeAreaInsetsContext } from 'react-native-safe-area-context';
import { IsAndroid } from '../platform/screen';

/** Android draws an application below its navigation bar as well; screens, windows, sheets and messages end above it. */
export function AboveNavigationBar({ children }: { children: ReactNode }) {
  const insets = useContext(SafeAreaInsetsContext);
  return <View style={{ flex: 1, paddingBottom: IsAndroid() ? insets?.bottom : 0 }}>{children}</View>;
}
