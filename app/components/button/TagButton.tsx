import { memo } from 'react';
import { type StyleProp, StyleSheet, Text, type TextStyle, type ViewStyle } from 'react-native';
import { DimmingPressable } from '../Pressable/PressableOpacity';

interface Props {
  label: string;
  index: number;
  onPress?: (index: number) => void;
  active?: boolean;
  language?: string;
  style?: StyleProp<ViewStyle>;
  activeStyle?: StyleProp<ViewStyle>;
  tagTextStyle?: StyleProp<TextStyle>;
  activeTextStyle?: StyleProp<TextStyle>;
  numberOfLines?: number;
}

/** A tag among others. Chinese tags of two and three characters come out equally wide. */
export const TagButton = memo(function TagButton(props: Props) {
  const { label, index, active, language } = props;
  return (
    <DimmingPressable
      testID={`tag_button_${index}`}
      aria-selected={Boolean(active)}
      style={[props.style, active && props.activeStyle, label.length > 4 && styles.long]}
      onPress={() => props.onPress?.(index)}
    >
      <Text
        numberOfLines={props.numberOfLines ?? 1}
        style={[
          props.tagTextStyle,
          active && props.activeTextStyle,
          language === 'zh' && label.length === 3 && styles.threeCharacters,
        ]}
      >
        {label.length === 2 ? `${label[0]} ${label[1]}` : label}
      </Text>
    </DimmingPressable>
  );
});

const styles = StyleSheet.create({ long: { paddingHorizontal: 12 }, threeCharacters: { width: 44 } });
