import { memo, type ReactNode } from 'react';
import { type StyleProp, Text, type TextStyle, View, type ViewStyle } from 'react-native';
import { withConsumerComponent } from '../context/ThemeManager';
import { Pictures } from '../theme/morePictures';
import { ThemeColors } from '../theme/palette';
import { createStyles } from '../theme/styleSheet';
import { Picture } from './Picture/Picture';
import { PressableOpacity } from './Pressable/PressableOpacity';

interface Props {
  label?: string;
  value?: string;
  placeholder?: string;
  onPress?: () => void;
  disabled?: boolean;
  /** Marks the row by a red dot while it has no value. */
  required?: boolean;
  /** Stands in place of the value and the arrow. */
  renderCustomComponent?: ReactNode;
  containerStyle?: StyleProp<ViewStyle>;
  valueStyle?: StyleProp<TextStyle>;
  testID?: string;
}

/** A form row: what it is about on the left, the chosen value on the right. A tap opens the screen's picker. */
function FormRow({
  label,
  value,
  placeholder,
  onPress,
  disabled,
  required,
  renderCustomComponent,
  containerStyle,
  valueStyle,
  testID,
}: Props) {
  return (
    <PressableOpacity testID={testID} disabled={disabled} style={[styles.row, containerStyle]} onPress={onPress}>
      <Text style={styles.label}>{label}</Text>
      {required && !value && <View style={styles.dot} />}
      {renderCustomComponent ?? (
        <View style={styles.right}>
          <Text numberOfLines={1} style={[styles.value, valueStyle, value && !disabled ? styles.chosen : styles.pale]}>
            {value || placeholder}
          </Text>
          {!disabled && <Picture source={Pictures.contentIconRightArrow} style={styles.arrow} />}
        </View>
      )}
    </PressableOpacity>
  );
}

export const FormItem = memo(withConsumerComponent(FormRow));

const styles = createStyles({
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    height: 50,
    borderBottomWidth: 0.5,
    borderBottomColor: '$borderColor2',
  },
  label: { flexShrink: 1, fontSize: 16, color: '$fontColor' },
  dot: { width: 6, height: 6, marginLeft: 8, borderRadius: 3, backgroundColor: ThemeColors.deleteBack },
  right: {
    flex: 1,
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'flex-end',
    height: '100%',
    marginHorizontal: 15,
  },
  value: { flexShrink: 1, maxWidth: 221, marginRight: 5, fontSize: 14, textAlign: 'right' },
  chosen: { color: '$fontColor2' },
  pale: { color: '$grayDarkFont3' },
  arrow: { width: 16, height: 16 },
});
