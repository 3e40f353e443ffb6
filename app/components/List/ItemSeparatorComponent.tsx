import { memo } from 'react';
import { View } from 'react-native';
import { useTheme } from '../../context/ThemeManager';
import { createStyles } from '../../theme/styleSheet';

/** The line between rows that start with an avatar. */
export const ItemSeparatorComponent = memo(function ItemSeparatorComponent() {
  useTheme();
  return <View style={styles.line} />;
});

const styles = createStyles({ line: { marginLeft: 78, borderBottomWidth: 0.5, borderColor: '$borderColor2' } });
