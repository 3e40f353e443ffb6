import { Text, View } from 'react-native';
import { createStyles } from '../../theme/styleSheet';
import { Picture, type PictureSource } from '../Picture/Picture';
import { PressableOpacity } from '../Pressable/PressableOpacity';
import { ActionSheet } from './ActionSheet';

interface Way {
  type: string;
  icon: PictureSource;
  text: string;
  onPress: () => void;
}

const ROW_HEIGHT = 129;

/** Opens a sheet with a row of ways in which something can be sent; none of them closes it by itself. */
export const showWays = (label: string, ways: readonly Way[]) =>
  ActionSheet.show({
    cancelVerticalSpace: 0,
    itemTitles: [label],
    realItemsPartHeight: ROW_HEIGHT,
    renderItems: () => (
      <View accessibilityLabel={label} style={styles.row}>
        {ways.map(({ type, icon, text, onPress }) => (
          <PressableOpacity key={type} testID={type} hitSlop={8} style={styles.way} onPress={onPress}>
            <Picture source={icon} style={styles.icon} />
            <Text style={styles.text}>{text}</Text>
          </PressableOpacity>
        ))}
      </View>
    ),
  });

const styles = createStyles({
  row: {
    flexDirection: 'row',
    height: ROW_HEIGHT,
    paddingLeft: 28,
    paddingVertical: 30,
    borderTopLeftRadius: 40,
    borderTopRightRadius: 40,
    backgroundColor: '$actionSheetBack',
  },
  way: { alignItems: 'center', marginRight: 28 },
  icon: { width: 42, height: 42 },
  text: { marginTop: 10, fontSize: 12, lineHeight: 16, textAlign: 'center', color: '$fontColor2' },
});
