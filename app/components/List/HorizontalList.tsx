import { FlatList, type FlatListProps, type StyleProp, View, type ViewStyle } from 'react-native';
import { createStyles } from '../../theme/styleSheet';
import { useGuardedRows } from './RowBoundary';

interface Props<Row> extends FlatListProps<Row> {
  listContainer?: StyleProp<ViewStyle>;
  /** Lies over the style of the content. */
  listStyle?: StyleProp<ViewStyle>;
}

const idOf = (row: unknown) => (row as { kqvId: string }).kqvId;

/** A strip of cards to swipe along. */
export const HorizontalList = <Row,>({ listContainer, listStyle, renderItem, ...props }: Props<Row>) => (
  <View style={listContainer}>
    <FlatList
      horizontal
      showsHorizontalScrollIndicator={false}
      accessible={false}
      keyExtractor={idOf}
      {...props}
      renderItem={useGuardedRows(renderItem)}
      contentContainerStyle={[styles.content, listStyle]}
    />
  </View>
);

const styles = createStyles({ content: { paddingLeft: 16, paddingRight: 4 } });
