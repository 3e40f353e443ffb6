import type { ComponentType } from 'react';
import { type StyleProp, Text, type TextStyle, View, type ViewStyle } from 'react-native';
import { useTheme } from '../../context/ThemeManager';
import { createStyles } from '../../theme/styleSheet';
import { PressableOpacity } from '../Pressable/PressableOpacity';

export interface ItemProps<Item> {
  item: Item;
  /** From 0. */
  idx: number;
  language: 'en' | 'zh';
  /** Gets the item's id. */
  onDelete?: (id: string) => void;
  /** Only to read. */
  disabled?: boolean;
  isLast: boolean;
}

interface Props<Item> extends Pick<ItemProps<Item>, 'language' | 'onDelete' | 'disabled'> {
  list?: Item[];
  /** The field that tells the items apart. */
  idField: keyof Item;
  ItemComp: ComponentType<ItemProps<Item>>;
  /** The button for another item; there is none once the list holds `max`. */
  btnText?: string;
  max?: number;
  onAdd?: () => void;
  style?: StyleProp<ViewStyle>;
  btnStyle?: StyleProp<ViewStyle>;
  btnTextStyle?: StyleProp<TextStyle>;
}

/** The diagnoses of a prescription, or its drugs. */
export function ListContent<Item>({
  list,
  idField,
  ItemComp,
  btnText,
  max = Infinity,
  onAdd,
  style,
  btnStyle,
  btnTextStyle,
  ...item
}: Props<Item>) {
  useTheme();
  if (!Array.isArray(list)) return null;
  return (
    <View style={style}>
      {list.map((entry, idx) => (
        <ItemComp key={String(entry[idField])} {...item} item={entry} idx={idx} isLast={idx === list.length - 1} />
      ))}
      {btnText && !item.disabled && list.length < max ? (
        <PressableOpacity style={[styles.button, btnStyle]} onPress={onAdd}>
          <Text style={[styles.buttonText, btnTextStyle]}>{btnText}</Text>
        </PressableOpacity>
      ) : null}
    </View>
  );
}

const styles = createStyles({
  button: { justifyContent: 'center', alignSelf: 'flex-start', minHeight: 44 },
  buttonText: { fontSize: 15, lineHeight: 21, color: '$themeColor' },
});
