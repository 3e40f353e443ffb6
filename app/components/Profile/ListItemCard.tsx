import type { ReactNode } from 'react';
import { type StyleProp, Text, type ViewStyle } from 'react-native';
import { useTheme } from '../../context/ThemeManager';
import { createStyles } from '../../theme/styleSheet';
import { Picture, type PictureSource } from '../Picture/Picture';
import { PressableOpacity } from '../Pressable/PressableOpacity';

interface Props {
  displayText?: string;
  iconSource?: PictureSource;
  onPressItem?: () => void;
  rightChild?: ReactNode;
  customStyles?: { itemContainer?: StyleProp<ViewStyle> };
  testID?: string;
}

/** A card of one line: a picture, what it stands for, and whatever belongs at its end. */
export function ListItemCard({ displayText, iconSource, onPressItem, rightChild, customStyles, testID }: Props) {
  useTheme();
  return (
    <PressableOpacity testID={testID} style={[styles.card, customStyles?.itemContainer]} onPress={onPressItem}>
      <Picture source={iconSource} style={styles.icon} />
      <Text numberOfLines={1} style={styles.text}>
        {displayText}
      </Text>
      {rightChild}
    </PressableOpacity>
  );
}

const styles = createStyles({
  card: {
    flexDirection: 'row',
    alignItems: 'center',
    height: 64,
    marginHorizontal: 12,
    marginTop: 12,
    paddingHorizontal: 16,
    borderRadius: 8,
    backgroundColor: '$backgroundThirdColor',
  },
  icon: { width: 28, height: 28, marginRight: 12 },
  text: { flex: 1, fontSize: 16, lineHeight: 22, color: '$fontColor2' },
});
