import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { FullWindowOverlay } from 'react-native-screens';

/** A plain view would lie under the modal windows that iOS puts above the application's root. */
export const ToastLayer = ({ children }: { text: string; children: ReactNode }) => (
  <FullWindowOverlay unstable_accessibilityContainerViewIsModal={false}>
    <View pointerEvents="box-none" style={StyleSheet.absoluteFill}>
      {children}
    </View>
  </FullWindowOverlay>
);
