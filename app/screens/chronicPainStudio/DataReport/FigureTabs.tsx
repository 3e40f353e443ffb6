/*
 * Draws a row of equally wide tabs and slides a line below the active one. The parent holds the
 * active index and passes it in, so a press just reports an index and the line moves once the new
 * `active` comes back. The texts report their widths after layout, and those widths set both the
 * length and the place of the line.
 */
import { useEffect, useState } from 'react';
import { Animated, Text, View } from 'react-native';
import { DimmingPressable } from '../../../components/Pressable/PressableOpacity';
import { useTheme } from '../../../context/ThemeManager';
import { createStyles } from '../../../theme/styleSheet';

interface Props {
  labels: readonly string[];
  active: number;
  width: number;
  /** Called with the index of the pressed tab, unless that tab is already active. */
  onPress: (index: number) => void;
}

/**
 * Milliseconds for a move of the line. Place and width share it, so they arrive together.
 */
const MOVE_TIME = 500;
/** The line's width until the text has been measured. */
const USUAL_WIDTH = 56;

/** Equal tabs with a line that moves below the text of the active one, as wide as that text. */
export function FigureTabs({ labels, active, width, onPress }: Props) {
  useTheme();
  const tabWidth = width / labels.length;
  // Measured text widths by tab index. An index is absent until its text has been laid out.
  const [textWidths, setTextWidths] = useState<Record<number, number>>({});
  const lineWidth = textWidths[active] ?? USUAL_WIDTH;
  // The middle of the active tab less half the line. With a width of 343, three labels and tab 1
  // not yet measured, that is 1.5 * 114.33 - 28 = 143.5.
  const left = (active + 0.5) * tabWidth - lineWidth / 2;
  // Created once and kept across renders, as the animation has to go on with the same values. They
  // start at the first target, so the line stands in place on the first render instead of sliding
  // in from the edge.
  const [line] = useState(() => ({ left: new Animated.Value(left), width: new Animated.Value(lineWidth) }));

  useEffect(() => {
    // `left` and `width` are layout properties, which the native driver cannot animate, so these
    // run in JavaScript.
    const move = (value: Animated.Value, toValue: number) =>
      Animated.timing(value, { toValue, duration: MOVE_TIME, useNativeDriver: false });
    const moves = Animated.parallel([move(line.left, left), move(line.width, lineWidth)]);
    moves.start();
    // A new target stops the old move first, and the next one starts from wherever the line
    // stands.
    return () => moves.stop();
  }, [line, left, lineWidth]);

  return (
    <View accessibilityRole="tablist" style={styles.row}>
      {labels.map((label, index) => {
        const isActive = index === active;
        return (
          <DimmingPressable
            key={label}
            testID={`report_figure_${index}`}
            accessibilityRole="tab"
            aria-selected={isActive}
            style={[styles.tab, { width: tabWidth }]}
            onPress={() => {
              if (!isActive) onPress(index);
            }}
          >
            <Text
              numberOfLines={2}
              style={[styles.label, isActive ? styles.activeLabel : styles.otherLabel]}
              onLayout={({ nativeEvent }) => {
                const measured = nativeEvent.layout.width;
                // Several texts can report in the same pass, so each update builds on the held
                // widths rather than on those of this render, which would lose the others. A width
                // of 0 is skipped and leaves the earlier or usual width in use.
                if (measured) setTextWidths((held) => ({ ...held, [index]: measured }));
              }}
            >
              {label}
            </Text>
          </DimmingPressable>
        );
      })}
      <Animated.View style={[styles.line, line]} />
    </View>
  );
}

const styles = createStyles({
  row: { flexDirection: 'row', height: 52 },
  tab: { alignItems: 'center', justifyContent: 'center', paddingHorizontal: 6 },
  label: { fontSize: 13, lineHeight: 18, textAlign: 'center', color: '$fontColor' },
  activeLabel: { fontWeight: '500' },
  otherLabel: { opacity: 0.5 },
  line: { position: 'absolute', bottom: 2, height: 3, borderRadius: 1.5, backgroundColor: '$themeColor' },
});
