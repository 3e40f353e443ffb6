import { type ColorValue, View } from 'react-native';
import { createStyles } from '../../theme/styleSheet';

interface Props {
  /** From 0 to 1. */
  percent: number;
  color: ColorValue;
  height: number;
}

/** A thin line over the top edge of what loads. */
export const LoadingBar = ({ percent, color, height }: Props) => (
  <View
    accessibilityRole="progressbar"
    testID="loading_bar"
    style={[styles.bar, { width: `${percent * 100}%`, height, backgroundColor: color }]}
  />
);

const styles = createStyles({ bar: { position: 'absolute', top: 0, left: 0, zIndex: 1 } });
