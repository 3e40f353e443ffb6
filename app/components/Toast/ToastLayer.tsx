import { type ReactNode, useEffect, useState } from 'react';
import { StyleSheet, ToastAndroid, View } from 'react-native';
import { openWindows } from '../Modal/openWindows';

interface Props {
  text: string;
  children: ReactNode;
}

/**
 * Where short messages lie: above everything, and letting through every touch beside them. An open modal window would
 * cover them, so the phone's own toast shows the text then.
 */
export function ToastLayer({ text, children }: Props) {
  const [isCovered] = useState(openWindows.any);
  useEffect(() => {
    if (isCovered) ToastAndroid.show(text, ToastAndroid.LONG);
    // oxlint-disable-next-line react/exhaustive-deps -- a message stays as it was when it was asked for
  }, []);
  if (isCovered) return null;
  return (
    <View pointerEvents="box-none" style={StyleSheet.absoluteFill}>
      {children}
    </View>
  );
}
