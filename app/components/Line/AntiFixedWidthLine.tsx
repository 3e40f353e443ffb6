import { useState } from 'react';
import { type LayoutChangeEvent, type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { ThemeColors } from '../../theme/palette';
import { DashSecondLine } from './DashSecondLine';

interface Props {
  vertical?: boolean;
  lightcolor?: string;
  darkcolor?: string;
  isDark?: boolean;
  style?: StyleProp<ViewStyle>;
}

const DASH_AND_GAP = 8;

/** A dashed line that fills whatever room it is given. */
export function AntiFixedWidthLine({
  vertical = false,
  lightcolor = ThemeColors.darkThird,
  darkcolor = ThemeColors.darkForth,
  isDark = false,
  style,
}: Props) {
  const [count, setCount] = useState(0);
  const measure = ({ nativeEvent: { layout } }: LayoutChangeEvent) => {
    const length = vertical ? layout.height : layout.width;
    if (length) setCount(Math.max(1, Math.round(length / DASH_AND_GAP)));
  };
  return (
    <View style={style} onLayout={measure}>
      <DashSecondLine
        len={count}
        vertical={vertical}
        backgroundColor={isDark ? darkcolor : lightcolor}
        style={styles.line}
        itemStyle={vertical ? styles.verticalDash : styles.horizontalDash}
      />
    </View>
  );
}

const styles = StyleSheet.create({
  line: { flex: 1, alignItems: 'center' },
  horizontalDash: { height: 1, width: 3, marginRight: 5 },
  verticalDash: { width: 1, height: 3, marginBottom: 5 },
});
