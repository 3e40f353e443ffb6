import { StyleSheet, View } from 'react-native';
import { LoadingView } from '../LoadingView';

/** Covers a form while it is being sent. */
export const SavingCover = () => (
  <View style={StyleSheet.absoluteFill}>
    <LoadingView containerStyle={styles.cover} />
  </View>
);

const styles = StyleSheet.create({ cover: { backgroundColor: 'rgba(0, 0, 0, 0.1)' } });
