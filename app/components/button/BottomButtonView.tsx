import { memo } from 'react';
import { type StyleProp, Text, type TextStyle, View, type ViewStyle } from 'react-native';
import { useTheme } from '../../context/ThemeManager';
import { MustFit } from '../../platform/mustFit';
import { ifIphoneX } from '../../platform/screen';
import { ThemeColors } from '../../theme/palette';
import { createStyles, getStyles } from '../../theme/styleSheet';
import { Picture, type PictureProps, type PictureSource } from '../Picture/Picture';
import { PressableOpacity } from '../Pressable/PressableOpacity';

interface Props {
  leftIcon?: PictureSource;
  leftText?: string;
  leftOnPress?: () => void;
  rightIcon?: PictureSource;
  rightText?: string;
  rightOnPress?: () => void;
  hiddenLine?: boolean;
  style?: StyleProp<ViewStyle>;
  leftStyle?: StyleProp<ViewStyle>;
  rightStyle?: StyleProp<ViewStyle>;
  leftTextStyle?: StyleProp<TextStyle>;
  rightTextStyle?: StyleProp<TextStyle>;
  iconStyle?: PictureProps['style'];
  lineStyle?: StyleProp<ViewStyle>;
}

/** The bar at the foot of a detail page: two actions side by side. */
export const BottomButtonView = memo(function BottomButtonView(props: Props) {
  useTheme();
  const icon = (source?: PictureSource) => source && <Picture source={source} style={[styles.icon, props.iconStyle]} />;
  return (
    <MustFit value>
      <View style={getStyles(styles.bar, props.style)}>
        <PressableOpacity
          testID="bottom_button_left"
          style={getStyles(styles.half, props.leftStyle)}
          onPress={props.leftOnPress}
        >
          {icon(props.leftIcon)}
          <Text numberOfLines={1} adjustsFontSizeToFit style={getStyles(styles.leftText, props.leftTextStyle)}>
            {props.leftText}
          </Text>
        </PressableOpacity>
        {!props.hiddenLine && <View style={getStyles(styles.line, props.lineStyle)} />}
        <PressableOpacity
          testID="bottom_button_right"
          style={getStyles(styles.half, props.rightStyle)}
          onPress={props.rightOnPress}
        >
          {icon(props.rightIcon)}
          <Text numberOfLines={1} adjustsFontSizeToFit style={getStyles(styles.rightText, props.rightTextStyle)}>
            {props.rightText}
          </Text>
        </PressableOpacity>
      </View>
    </MustFit>
  );
});

const HEIGHT = 64;
const text = { flexShrink: 1, fontSize: 16, lineHeight: 22 };
const bottomInset = ifIphoneX(24, 0);

const styles = createStyles({
  bar: {
    flexDirection: 'row',
    alignItems: 'center',
    height: HEIGHT + bottomInset,
    paddingBottom: bottomInset,
    backgroundColor: '$opacityDark',
    shadowColor: '$shadowColorD8E',
    shadowOffset: { width: 0, height: -4 },
    shadowOpacity: 0.4,
    shadowRadius: 4,
    elevation: '$elevation',
  },
  half: {
    flex: 1,
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'center',
    height: HEIGHT,
    paddingHorizontal: 12,
  },
  icon: { width: 24, height: 24, marginRight: 12 },
  leftText: { ...text, color: '$fontColor2' },
  rightText: { ...text, color: ThemeColors.white },
  line: { width: 1, height: 20, backgroundColor: '$fontColor4' },
});
