import { type StyleProp, Text, type TextStyle } from 'react-native';
import { Pictures } from '../../theme/morePictures';
import { createStyles } from '../../theme/styleSheet';
import { Picture, type PictureProps, type PictureSource } from '../Picture/Picture';
import { DimmingPressable } from '../Pressable/PressableOpacity';

interface Props {
  isChecked?: boolean;
  /** Asks the owner to change `isChecked`; the mark follows that alone. */
  onClick?: () => void;
  leftText?: string;
  rightText?: string;
  rightTextStyle?: StyleProp<TextStyle>;
  disabled?: boolean;
  checkedImage?: PictureSource;
  unCheckedImage?: PictureSource;
  disabledImage?: PictureSource;
  imgStyle?: PictureProps['style'];
}

export function CheckBoxWrapper({
  isChecked = false,
  onClick,
  leftText,
  rightText,
  rightTextStyle,
  disabled = false,
  checkedImage = Pictures.checkBoxChecked,
  unCheckedImage = Pictures.checkBoxUnchecked,
  disabledImage,
  imgStyle,
}: Props) {
  const mark = isChecked ? checkedImage : unCheckedImage;
  return (
    <DimmingPressable role="checkbox" aria-checked={isChecked} disabled={disabled} style={styles.box} onPress={onClick}>
      {leftText ? <Text style={[styles.text, styles.left]}>{leftText}</Text> : null}
      <Picture source={disabled && disabledImage ? disabledImage : mark} style={[styles.mark, imgStyle]} />
      {rightText ? <Text style={[styles.text, styles.right, rightTextStyle]}>{rightText}</Text> : null}
    </DimmingPressable>
  );
}

const styles = createStyles({
  // The touch area is larger than what is seen, and takes no more room for it.
  box: { flexDirection: 'row', alignItems: 'center', padding: 10, margin: -10 },
  mark: { width: 24, height: 24 },
  text: { fontSize: 14, color: '$fontColor2' },
  left: { marginRight: 8 },
  right: { flexShrink: 1, marginLeft: 8 },
});
