import type { ReactNode } from 'react';
import { ScrollView, type StyleProp, type ViewStyle } from 'react-native';
import { createStyles } from '../../theme/styleSheet';

interface Props<Item> {
  data: readonly Item[];
  renderItem: (item: Item, index: number) => ReactNode;
  style?: StyleProp<ViewStyle>;
  contentContainerStyle?: StyleProp<ViewStyle>;
}

/** A row of banners or cards to swipe along. */
export const CommonBanner = <Item,>({ data, renderItem, style, contentContainerStyle }: Props<Item>) => (
  <ScrollView
    horizontal
    showsHorizontalScrollIndicator={false}
    style={[styles.row, style]}
    contentContainerStyle={[styles.content, contentContainerStyle]}
  >
    {data.map(renderItem)}
  </ScrollView>
);

const styles = createStyles({
  row: { flexGrow: 0 },
  content: { paddingHorizontal: 10 },
});
