import { Children, type ReactNode } from 'react';
import {
  type PressableProps,
  type StyleProp,
  StyleSheet,
  Text,
  type TextStyle,
  View,
  type ViewStyle,
} from 'react-native';
import { FontStyles } from '../../theme/fonts';
import { PressableOpacity } from '../Pressable/PressableOpacity';

interface ButtonProps extends Pick<PressableProps, 'onPressIn' | 'onPressOut' | 'onLongPress' | 'hitSlop'> {
  children?: ReactNode;
  onPress?: () => void;
  disabled?: boolean;
  activeOpacity?: number;
  containerStyle?: StyleProp<ViewStyle>;
  disabledContainerStyle?: StyleProp<ViewStyle>;
  /** The style of the texts among the children. */
  style?: StyleProp<TextStyle>;
  styleDisabled?: StyleProp<TextStyle>;
  testID?: string;
}

/** A button without a ground: its texts, and whatever else it is given, side by side. */
export function Button({
  children,
  disabled = false,
  activeOpacity,
  containerStyle,
  disabledContainerStyle,
  style,
  styleDisabled,
  ...pressable
}: ButtonProps) {
  const parts = Children.map(children, (child) =>
    typeof child === 'string' || typeof child === 'number' ? (
      <Text style={[styles.label, disabled && styles.disabled, style, disabled && styleDisabled]}>{child}</Text>
    ) : (
      child
    ),
  );
  return (
    <PressableOpacity
      {...pressable}
      disabled={disabled}
      opacity={activeOpacity}
      style={[styles.container, containerStyle, disabled && disabledContainerStyle]}
    >
      {parts && parts.length > 1 ? <View style={styles.row}>{parts}</View> : parts}
    </PressableOpacity>
  );
}

const styles = StyleSheet.create({
  container: { flex: 1, justifyContent: 'center' },
  label: { fontSize: 16, fontFamily: FontStyles.type.bold, textAlign: 'center', color: '#007aff' },
  disabled: { color: '#dcdcdc' },
  row: { flexDirection: 'row', alignItems: 'center', justifyContent: 'space-between' },
});
