/*
 * Draws a round knob and, when a number is given, a label with a small triangle pointing down at
 * it. It only shows what it is given: place and dragging are up to the parent, which can shift the
 * whole through containerStyle.
 */
import { type StyleProp, Text, View, type ViewStyle } from 'react-native';
import { useTheme } from '../../context/ThemeManager';
import { ThemeColors } from '../../theme/palette';
import { createStyles } from '../../theme/styleSheet';

interface Props {
  /** Without one the knob is grey: nobody has chosen a point. */
  number?: number | string;
  /**
   * Outer size with the white border of 3 on each side, so 24 leaves a coloured disc of 18.
   */
  dotWidth?: number;
  containerStyle?: StyleProp<ViewStyle>;
}

/**
 * Fixed whatever the number, so that a parent can centre the knob on a point by moving it left by
 * half of this, 16.
 */
export const INDICATOR_WIDTH = 32;

/** The knob of a scale with the chosen point above it. */
export function ArrowIndicator({ number, dotWidth = 24, containerStyle }: Props) {
  useTheme();
  // Compares with undefined, since point 0 is a real answer and must keep its label.
  const isChosen = number !== undefined;
  return (
    <View style={[styles.indicator, containerStyle]}>
      {isChosen && (
        <>
          <View style={styles.label}>
            <Text style={styles.number}>{number}</Text>
          </View>
          <View style={styles.triangle} />
        </>
      )}
      <View
        style={[
          styles.knob,
          { width: dotWidth, height: dotWidth, borderRadius: dotWidth / 2 },
          !isChosen && styles.unset,
        ]}
      />
    </View>
  );
}

/**
 * The triangle is a box without size: its coloured top border of 5 narrows between two transparent
 * side borders.
 */
const styles = createStyles({
  indicator: { width: INDICATOR_WIDTH, alignItems: 'center' },
  label: { width: INDICATOR_WIDTH, height: 20, borderRadius: 10, alignItems: 'center', backgroundColor: '$btnTheme' },
  number: { fontSize: 13, lineHeight: 20, color: ThemeColors.white },
  triangle: {
    width: 0,
    height: 0,
    marginBottom: 2,
    borderLeftWidth: 4,
    borderRightWidth: 4,
    borderTopWidth: 5,
    borderLeftColor: 'transparent',
    borderRightColor: 'transparent',
    borderTopColor: '$btnTheme',
  },
  knob: {
    borderWidth: 3,
    borderColor: ThemeColors.white,
    backgroundColor: '$btnTheme',
    boxShadow: '0 1px 4px rgba(0, 0, 0, 0.25)',
  },
  unset: { backgroundColor: '$iconColor' },
});
