import type { ReactNode } from 'react';
import { type StyleProp, Text, type TextStyle, View, type ViewStyle } from 'react-native';
import { MustFit } from '../../platform/mustFit';
import { ThemeColors } from '../../theme/palette';
import { createStyles } from '../../theme/styleSheet';

interface Props {
  value?: number | string;
  /** Stands in the badge when there is no value. */
  children?: ReactNode;
  containerStyle?: StyleProp<ViewStyle>;
  textStyle?: StyleProp<TextStyle>;
}

/** A red pill around a number or text. With neither it is left empty, for callers that shape it into a dot. */
export const Badge = ({ value, children, containerStyle, textStyle }: Props) => (
  <MustFit value>
    <View style={[styles.pill, containerStyle]}>
      {value ? <Text style={[styles.text, textStyle]}>{value}</Text> : (children ?? <View />)}
    </View>
  </MustFit>
);

const styles = createStyles({
  pill: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'center',
    padding: 2,
    paddingHorizontal: 4,
    borderRadius: 8,
    backgroundColor: '#FF4934',
  },
  text: { fontSize: 8, color: ThemeColors.white },
});
