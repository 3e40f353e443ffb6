import { memo } from 'react';
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { Picture, type PictureProps, type PictureSource } from '../Picture/Picture';
import { DimmingPressable } from '../Pressable/PressableOpacity';

interface Props {
  source: PictureSource;
  imageStyle?: PictureProps['style'];
  bgSource?: PictureSource;
  bgStyle?: StyleProp<ViewStyle>;
  onPress?: () => void;
  style?: StyleProp<ViewStyle>;
  activeOpacity?: number;
  accessibilityLabel?: string;
}

export const ImageButton = memo(function ImageButton(props: Props) {
  return (
    <View style={props.bgStyle}>
      {props.bgSource && <Picture source={props.bgSource} contentFit="fill" style={StyleSheet.absoluteFill} />}
      <DimmingPressable
        accessibilityLabel={props.accessibilityLabel}
        opacity={props.activeOpacity}
        style={props.style}
        onPress={props.onPress}
      >
        <Picture source={props.source} style={props.imageStyle} />
      </DimmingPressable>
    </View>
  );
});
