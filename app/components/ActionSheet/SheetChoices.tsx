import { ScrollView, StyleSheet, Text, View } from 'react-native';
import { createStyles } from '../../theme/styleSheet';
import { PressableOpacity } from '../Pressable/PressableOpacity';

interface Props {
  titles: string[];
  onChoose: (index: number) => void;
  height?: number;
  rowHeight: number;
  lineHeight: number;
  underTitle: boolean;
  borderRadius: number;
}

/** The choices of a sheet, one row each; more than fit on the screen scroll. */
export const SheetChoices = ({ titles, onChoose, height, rowHeight, lineHeight, underTitle, borderRadius }: Props) => (
  <ScrollView bounces={false} style={[styles.list, { height }]}>
    {titles.map((title, index) => {
      const isTop = index === 0 && !underTitle;
      const top = isTop ? borderRadius : 0;
      const bottom = index === titles.length - 1 ? borderRadius : 0;
      return (
        <View key={index}>
          {!isTop && lineHeight > 0 && (
            <View style={[styles.line, { height: Math.max(lineHeight, StyleSheet.hairlineWidth) }]} />
          )}
          <PressableOpacity
            testID={`action_sheet_item_${index}`}
            opacity={0.9}
            style={[
              styles.row,
              {
                height: rowHeight,
                borderTopLeftRadius: top,
                borderTopRightRadius: top,
                borderBottomLeftRadius: bottom,
                borderBottomRightRadius: bottom,
              },
            ]}
            onPress={() => onChoose(index)}
          >
            <Text numberOfLines={2} style={styles.text}>
              {title}
            </Text>
          </PressableOpacity>
        </View>
      );
    })}
  </ScrollView>
);

const styles = createStyles({
  list: { flexGrow: 0, flexShrink: 1 },
  line: { backgroundColor: '$actionSheetBorder' },
  row: { alignItems: 'center', justifyContent: 'center', paddingHorizontal: 16, backgroundColor: '$actionSheetBack' },
  text: { fontSize: '$actionSheetFont', textAlign: 'center', color: '$fontColor2' },
});
