import { type StyleProp, StyleSheet, type TextStyle, type ViewStyle } from 'react-native';
import { BarButton, BottomBar } from './BottomBar';

interface Props {
  contents?: { text: string; testID?: string; textStyle?: StyleProp<TextStyle> }[];
  onPress?: (index: number) => void;
  active?: boolean;
  containerStyle?: StyleProp<ViewStyle>;
}

export const BottomButtonGroup = ({ contents, onPress, active, containerStyle }: Props) => (
  <BottomBar style={[styles.row, containerStyle]}>
    {contents?.map((content, index) => (
      <BarButton key={index} {...content} active={active} style={styles.button} onPress={() => onPress?.(index)} />
    ))}
  </BottomBar>
);

const styles = StyleSheet.create({
  row: { flexDirection: 'row', justifyContent: 'space-around' },
  button: { flexShrink: 1, width: '45%', marginHorizontal: 4 },
});
