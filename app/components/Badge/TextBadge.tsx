import { type StyleProp, Text, type TextStyle, View, type ViewStyle } from 'react-native';
import { MustFit } from '../../platform/mustFit';
import { ThemeColors } from '../../theme/palette';
import { createStyles } from '../../theme/styleSheet';

interface Props {
  visible?: boolean;
  text?: string;
  style?: StyleProp<ViewStyle>;
  textStyle?: StyleProp<TextStyle>;
}

/** A small tag on the top right corner of its parent. */
export function TextBadge({ visible, text = 'NEW', style, textStyle }: Props) {
  if (!visible) return null;
  return (
    <MustFit value>
      <View style={[styles.tag, style]}>
        <Text style={[styles.text, textStyle]}>{text}</Text>
      </View>
    </MustFit>
  );
}

const styles = createStyles({
  tag: {
    position: 'absolute',
    top: -4,
    right: -6,
    alignItems: 'center',
    justifyContent: 'center',
    width: 28,
    height: 14,
    borderRadius: 8,
    borderBottomLeftRadius: 0,
    backgroundColor: ThemeColors.deleteBack,
  },
  text: { fontSize: 8, lineHeight: 12, fontStyle: 'italic', fontWeight: '500', color: ThemeColors.white },
});
