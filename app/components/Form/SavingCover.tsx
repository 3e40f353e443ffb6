import { useEffect } from 'react';
import { Keyboard, StyleSheet, View } from 'react-native';
import { LoadingView } from '../LoadingView';

/** Covers a form while it is being sent. The bar above it still leads back. */
export function SavingCover() {
  // Else the keyboard would go on typing into the form.
  useEffect(() => Keyboard.dismiss(), []);
  return (
    <View style={StyleSheet.absoluteFill}>
      <LoadingView containerStyle={styles.cover} />
    </View>
  );
}

const styles = StyleSheet.create({ cover: { backgroundColor: 'rgba(0, 0, 0, 0.1)' } });
