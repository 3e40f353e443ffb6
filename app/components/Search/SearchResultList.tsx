import type { ComponentProps } from 'react';
import { View } from 'react-native';
import { useTheme } from '../../context/ThemeManager';
import { createStyles } from '../../theme/styleSheet';
import { GlobalSearchEmpty } from '../Empty/GlobalSearchEmpty';
import { CustomFlatList } from '../List/CustomFlatList';

interface Props<Row> extends Omit<ComponentProps<typeof CustomFlatList<Row>>, 'canLoadMore' | 'refreshing'> {
  canLoadMoreSearch?: boolean;
  refreshing?: boolean;
}

/** What a search found. Without `data`, nothing was searched for yet and nothing is drawn. */
export function SearchResultList<Row>({ canLoadMoreSearch = false, refreshing = false, ...props }: Props<Row>) {
  useTheme();
  if (!props.data) return <View />;
  return (
    <View style={styles.box}>
      <CustomFlatList
        ListEmptyComponent={<GlobalSearchEmpty />}
        {...props}
        canLoadMore={canLoadMoreSearch}
        refreshing={refreshing}
      />
    </View>
  );
}

const styles = createStyles({ box: { flex: 1, marginTop: 3, backgroundColor: '$backgroundColor' } });
