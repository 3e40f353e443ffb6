/*
 * Sets up the list that the status pages share: keys, placeholder cards, spacing and when to ask
 * for more. The caller supplies the rows and says how one is drawn.
 */
import type { ReactElement } from 'react';
import { View } from 'react-native';
import { OpportunityPlaceholder } from '../../../components/CustomPlaceholder/OpportunityPlaceholder';
import { CustomFlatList } from '../../../components/List/CustomFlatList';
import type { ListPageStatus } from '../../../services/constants/lists';
import { createStyles } from '../../../theme/styleSheet';

interface Props<Row> {
  /**
   * Each row's kqvId serves as its React key, so it must be unique within the data. The side
   * padding applies only while there are rows.
   */
  data: readonly Row[];
  status: ListPageStatus;
  onRefresh: () => void;
  /**
   * FlatList measures the threshold of 0.3 in visible lengths: with 600 points of list in view,
   * this runs about 180 points before the end.
   */
  onEndReached: () => void;
  renderItem: (row: Row) => ReactElement;
}

/** Cards of opportunities or applications, one below the other. */
export const OpportunityListContainer = <Row extends { kqvId: string }>({ renderItem, ...props }: Props<Row>) => (
  <CustomFlatList
    {...props}
    keyExtractor={({ kqvId }) => kqvId}
    skeleton={<OpportunityPlaceholder animate="fade" itemCount={4} />}
    onEndReachedThreshold={0.3}
    showsVerticalScrollIndicator={false}
    contentContainerStyle={props.data.length > 0 && styles.list}
    renderItem={({ item }) => <View style={styles.row}>{renderItem(item)}</View>}
  />
);

const styles = createStyles({ list: { paddingHorizontal: 15 }, row: { marginBottom: 12 } });
