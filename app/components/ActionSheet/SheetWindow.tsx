import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { TapShield } from '../../navigations/TapShield';
import { useBackPress } from '../../platform/useBackPress';

interface Props {
  children: ReactNode;
  /** What a browser's screen reader calls the window. */
  label?: string;
  onBack: () => void;
}

/** The whole screen, for a sheet. A plain view: a picture picker that a choice opens cannot rise above a closing modal window. */
export function SheetWindow({ children, onBack }: Props) {
  useBackPress(() => {
    onBack();
    return true;
  });
  return (
    <View accessibilityViewIsModal importantForAccessibility="yes" style={StyleSheet.absoluteFill}>
      {children}
      <TapShield />
    </View>
  );
}
