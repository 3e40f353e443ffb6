import { type ReactNode, type Ref, useState } from 'react';
import { type StyleProp, Text, type TextStyle, View } from 'react-native';
import { useTheme } from '../../context/ThemeManager';
import { getLanguage } from '../../services/translations';
import { createStyles } from '../../theme/styleSheet';
import { FormArrow } from '../Form/FormArrow';
import { PressableOpacity } from '../Pressable/PressableOpacity';
import { pickedText, type PickerResult } from './pickedText';
import { useHandle } from '../../utils/useHandle';

export interface PickerItemHandle {
  /** Shows what the picker that the row opened has returned. */
  backHandler: (result?: PickerResult) => void;
}

interface Props {
  ref?: Ref<PickerItemHandle>;
  itemNameText?: string;
  contentText?: string | null;
  required?: boolean;
  /** No arrow. */
  textOnly?: boolean;
  noBorder?: boolean;
  numberOfLines?: number;
  disabledStyle?: StyleProp<TextStyle>;
  /** Stands before the arrow while the row is empty. */
  rightText?: ReactNode;
  /** Laid over the label while the row is empty. */
  certificationStyle?: StyleProp<TextStyle>;
  onPress?: (contentText?: string | null) => void;
  disabled?: boolean;
  /** Accepted without effect. */
  profileModule?: unknown;
}

/** A form row that shows its label alone while empty, and above the chosen content once there is some. */
export function PickerItem({
  ref,
  itemNameText,
  contentText,
  required,
  textOnly,
  noBorder,
  numberOfLines = 1,
  disabledStyle,
  rightText,
  certificationStyle,
  onPress,
  disabled,
}: Props) {
  useTheme();
  const [content, setContent] = useState(contentText);
  const [given, setGiven] = useState(contentText);
  if (contentText !== given) {
    setGiven(contentText);
    if (contentText !== undefined && contentText !== null) setContent(contentText);
  }
  useHandle(ref, () => ({ backHandler: (result) => setContent(pickedText(result, getLanguage())) }));

  const arrow = !textOnly && <FormArrow />;
  return (
    <PressableOpacity
      disabled={disabled}
      style={[styles.row, noBorder && styles.noBorder]}
      onPress={() => onPress?.(contentText)}
    >
      {content ? (
        <>
          <View style={styles.labelLine}>
            {required && <Text style={styles.smallRequired}>*</Text>}
            <Text style={styles.smallLabel}>{itemNameText}</Text>
          </View>
          <View style={styles.line}>
            <Text numberOfLines={numberOfLines} style={[styles.content, disabledStyle]}>
              {content}
            </Text>
            <View style={styles.right}>{arrow}</View>
          </View>
        </>
      ) : (
        <View style={styles.line}>
          {required && <Text style={styles.required}>*</Text>}
          <Text style={[styles.label, certificationStyle]}>{itemNameText}</Text>
          <View style={styles.right}>
            {!textOnly && rightText}
            {arrow}
          </View>
        </View>
      )}
    </PressableOpacity>
  );
}

const styles = createStyles({
  row: {
    justifyContent: 'flex-end',
    minHeight: 66,
    paddingTop: 8,
    paddingRight: 20,
    paddingBottom: 12,
    borderBottomWidth: 0.5,
    borderBottomColor: '$borderColor2',
  },
  noBorder: { borderBottomWidth: 0 },
  line: { flexDirection: 'row', alignItems: 'flex-end' },
  labelLine: { flexDirection: 'row', alignItems: 'flex-end', marginBottom: 5 },
  required: { marginRight: 5, paddingTop: 2, color: '$txtMainRedFont' },
  label: { flex: 1, fontSize: 16, color: '$commonDarkFont2' },
  smallRequired: { marginTop: 14, marginRight: 3, fontSize: 12, color: '$txtMainRedFont' },
  smallLabel: { fontSize: 12, color: '$weakFont' },
  content: { flex: 1, marginRight: 10, color: '$fontColor2' },
  right: { flexDirection: 'row', alignItems: 'center', height: 19 },
});
