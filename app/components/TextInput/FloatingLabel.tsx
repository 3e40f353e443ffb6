import { useEffect, useRef, useState } from 'react';
import { Animated, type EasingFunction, Pressable, type StyleProp, Text, type TextStyle } from 'react-native';
import { FITTING } from '../../platform/mustFit';
import { ThemeColors } from '../../theme/palette';
import { createStyles, styleVariable } from '../../theme/styleSheet';
import { PressableOpacity } from '../Pressable/PressableOpacity';

/** Its value while the label lies on the line, and while it floats above it. */
type Ends = readonly [lowered: number, raised: number];

export interface FloatingLabelLook {
  label?: string;
  labelStyle?: StyleProp<TextStyle>;
  labelFonts?: Ends;
  labelMrLeft?: Ends;
  /** The label's colour while the field is empty. */
  placeholderColor?: string;
  required?: boolean;
  requiredStyle?: StyleProp<TextStyle>;
  animationDuration?: number;
  easing?: EasingFunction;
}

interface Props extends FloatingLabelLook {
  raised: boolean;
  filled: boolean;
  /** Draws a "?" after the label. */
  onPressQuestion?: () => void;
  onPress: () => void;
}

const RISE = 24;
const FONT_SIZES: Ends = [16, 12];
const MARGINS: Ends = [0, 0];

/** The label of an input: it lies on the input line, and rises above it to make room for text. */
export function FloatingLabel({
  label,
  labelStyle,
  labelFonts = FONT_SIZES,
  labelMrLeft = MARGINS,
  placeholderColor,
  required,
  requiredStyle,
  animationDuration = 300,
  easing,
  raised,
  filled,
  onPressQuestion,
  onPress,
}: Props) {
  const [position] = useState(() => new Animated.Value(raised ? 1 : 0));
  const isRaised = useRef(raised);
  useEffect(() => {
    if (raised === isRaised.current) return;
    isRaised.current = raised;
    // Only sizes and places move, which the phone cannot animate by itself.
    const move = Animated.timing(position, {
      toValue: raised ? 1 : 0,
      duration: animationDuration,
      easing,
      useNativeDriver: false,
    });
    move.start();
    return () => move.stop();
  }, [position, raised, animationDuration, easing]);

  const between = <Value extends number | string>(lowered: Value, up: Value) =>
    position.interpolate({ inputRange: [0, 1], outputRange: [lowered, up] as number[] });
  const quiet = styleVariable('$weakFont');
  const color = filled ? quiet : (placeholderColor ?? between(styleVariable('$commonDarkFont2'), quiet));

  return (
    <Animated.View style={[styles.layer, { bottom: between(0, RISE) }]}>
      <Pressable accessible={false} tabIndex={-1} style={styles.row} onPress={onPress}>
        {required && (
          <Text maxFontSizeMultiplier={FITTING} style={[styles.required, requiredStyle]}>
            *{' '}
          </Text>
        )}
        <Animated.Text
          numberOfLines={1}
          maxFontSizeMultiplier={FITTING}
          style={[
            styles.label,
            labelStyle,
            { color, fontSize: between(...labelFonts), marginLeft: between(...labelMrLeft) },
          ]}
        >
          {label}
        </Animated.Text>
        {onPressQuestion && (
          <PressableOpacity hitSlop={16} style={styles.question} onPress={onPressQuestion}>
            <Text style={styles.questionMark}>?</Text>
          </PressableOpacity>
        )}
      </Pressable>
    </Animated.View>
  );
}

const styles = createStyles({
  layer: { position: 'absolute', left: 0, right: 0 },
  row: { flexDirection: 'row', alignItems: 'center', height: 40 },
  required: { fontSize: 12, color: '$txtMainRedFont' },
  label: { flexShrink: 1, backgroundColor: 'transparent' },
  question: {
    alignItems: 'center',
    justifyContent: 'center',
    width: 12,
    height: 12,
    marginLeft: 5,
    borderRadius: 6,
    backgroundColor: '$dangerFont',
    transform: [{ translateY: -7 }],
  },
  questionMark: { fontSize: 8, lineHeight: 10, color: ThemeColors.white },
});
