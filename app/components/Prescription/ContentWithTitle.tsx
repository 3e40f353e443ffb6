import type { ReactNode } from 'react';
import { type StyleProp, Text, View, type ViewStyle } from 'react-native';
import { useTheme } from '../../context/ThemeManager';
import { FontStyles } from '../../theme/fonts';
import { createStyles } from '../../theme/styleSheet';

interface Props {
  title: string;
  children: ReactNode;
  style?: StyleProp<ViewStyle>;
}

/** A titled section of a prescription. */
export function ContentWithTitle({ title, children, style }: Props) {
  useTheme();
  return (
    <View style={[styles.section, style]}>
      <Text accessibilityRole="header" style={styles.title}>
        {title}
      </Text>
      {children}
    </View>
  );
}

const styles = createStyles({
  section: { marginBottom: '$grid', paddingHorizontal: 16, backgroundColor: '$backgroundThirdColor' },
  title: {
    paddingVertical: 12,
    borderBottomWidth: 0.5,
    borderBottomColor: '$borderColor2',
    ...FontStyles.style.bold,
    fontSize: 16,
    lineHeight: 22,
    color: '$fontColor',
  },
});
