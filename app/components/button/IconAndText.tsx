import { memo, type ReactNode } from 'react';
import { type StyleProp, Text, type TextStyle, View, type ViewStyle } from 'react-native';
import { BaseColors } from '../../theme/palette';
import { createStyles } from '../../theme/styleSheet';
import { Picture, type PictureProps, type PictureSource } from '../Picture/Picture';

interface Props {
  imgSource: PictureSource;
  text?: string;
  /** Stands in place of `text`. */
  children?: ReactNode;
  textColor?: string;
  style?: StyleProp<ViewStyle>;
  iconStyle?: PictureProps['style'];
  textStyle?: StyleProp<TextStyle>;
}

export const IconAndText = memo(function IconAndText(props: Props) {
  return (
    <View style={[styles.row, props.style]}>
      <Picture source={props.imgSource} style={[styles.icon, props.iconStyle]} />
      <Text numberOfLines={1} style={[styles.text, { color: props.textColor ?? BaseColors.bfColor }, props.textStyle]}>
        {props.children ?? props.text}
      </Text>
    </View>
  );
});

const styles = createStyles({
  row: { flexDirection: 'row', alignItems: 'center' },
  icon: { width: 16, height: 16, marginRight: 8 },
  text: { flexShrink: 1, fontSize: 13 },
});
