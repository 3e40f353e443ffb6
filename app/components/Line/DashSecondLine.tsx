import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';

interface Props {
  /** The number of dashes. */
  len: number;
  vertical?: boolean;
  backgroundColor?: string;
  style?: StyleProp<ViewStyle>;
  /** Laid over each dash. */
  itemStyle?: StyleProp<ViewStyle>;
}

export const DashSecondLine = ({ len, vertical = false, backgroundColor, style, itemStyle }: Props) => (
  <View style={[style, vertical ? styles.column : styles.row]}>
    {Array.from({ length: len }, (_, index) => (
      <View
        key={index}
        style={[styles.dash, vertical ? styles.gapBelow : styles.gapAfter, itemStyle, { backgroundColor }]}
      />
    ))}
  </View>
);

const styles = StyleSheet.create({
  row: { flexDirection: 'row' },
  column: { flexDirection: 'column' },
  dash: { flex: 1, width: 3 },
  gapAfter: { marginRight: 3 },
  gapBelow: { marginBottom: 3 },
});
