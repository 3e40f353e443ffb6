import type { ReactNode } from 'react';
import { Platform, View } from 'react-native';
import { CommonNavBar } from '../../components/NavBar/CommonNavBar';
import { getStatusBarHeight } from '../../platform/screen';
import { createStyles } from '../../theme/styleSheet';

/** A page that is left by the phone's own way back; a browser has none, so that it gets a bar there. */
export const DebugPage = ({ children }: { children: ReactNode }) => (
  <View style={styles.page}>
    {Platform.OS === 'web' && <CommonNavBar />}
    {children}
  </View>
);

const styles = createStyles({
  page: { flex: 1, paddingTop: getStatusBarHeight(true), backgroundColor: '$backgroundColor' },
});
