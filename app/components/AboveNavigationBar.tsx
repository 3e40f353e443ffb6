import type { ReactNode } from 'react';
import { View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { IsAndroid } from '../platform/screen';

/** Android draws an application below its navigation bar as well; screens, windows, sheets and messages end above it. */
export function AboveNavigationBar({ children }: { children: ReactNode }) {
  const { bottom } = useSafeAreaInsets();
  return <View style={{ flex: 1, paddingBottom: IsAndroid() ? bottom : 0 }}>{children}</View>;
}
