import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';

/** Where short messages lie: above everything, and letting through every touch beside them. */
export const ToastLayer = ({ children }: { children: ReactNode }) => (
  <View pointerEvents="box-none" style={StyleSheet.absoluteFill}>
    {children}
  </View>
);
