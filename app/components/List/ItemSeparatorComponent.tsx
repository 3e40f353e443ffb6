import { memo } from 'react';
import { View } from 'react-native';
import { useTheme } from '../../context/ThemeManager';
import { createStyles } from '../../theme/styleSheet';

/** The line between rows that start with an avatar. */
export const ItemSeparatorComponent = memo(function ItemSeparatorComponent() {
  useTheme();
  return <View style={styles.line} />;
});

const styles = createStyles({ line: { height: 0.5, marginLeft: 78, backgroundColor: '$borderColor2' } });
