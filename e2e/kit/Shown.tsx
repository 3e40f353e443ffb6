import type { ReactNode } from 'react';
import { Text, View } from 'react-native';
import { createStyles } from '../../app/theme/styleSheet';

/** One state of a control, under a line that names it. */
export const Shown = ({ as, children }: { as: string; children: ReactNode }) => (
  <View style={styles.box}>
    <Text style={styles.name}>{as}</Text>
    {children}
  </View>
);

const styles = createStyles({
  box: { padding: 12 },
  name: { marginBottom: 6, fontSize: 11, color: '$grayDarkFont3' },
});
