import type { ReactNode } from 'react';
import { type StyleProp, View, type ViewStyle } from 'react-native';
import { useTheme } from '../../context/ThemeManager';
import { createStyles } from '../../theme/styleSheet';
import { Placeholder, PlaceholderBlock, type PlaceholderProps } from './Placeholder';

interface Props extends PlaceholderProps {
  itemCount?: number;
  width: number;
  height: number;
  style?: StyleProp<ViewStyle>;
  itemStyle?: StyleProp<ViewStyle>;
  children?: ReactNode;
}

export function BannerPlaceholder({ itemCount = 1, width, height, style, itemStyle, ...placeholder }: Props) {
  useTheme();
  return (
    <Placeholder
      {...placeholder}
      shapes={
        <View style={[styles.row, { height }, style]}>
          {Array.from({ length: itemCount }, (_, index) => (
            <PlaceholderBlock key={index} width={width} height={height} style={itemStyle} />
          ))}
        </View>
      }
    />
  );
}

const styles = createStyles({
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'center',
    backgroundColor: '$backgroundThirdColor',
  },
});
