import type { ComponentProps } from 'react';
import { View } from 'react-native';
import { GlobalSearchEmpty } from '../../components/Empty/GlobalSearchEmpty';
import { GlobalItemPlaceholder } from '../../components/GlobalSearch/GlobalItemPlaceholder';
import { CustomFlatList } from '../../components/List/CustomFlatList';
import { useTheme } from '../../context/ThemeManager';
import { createStyles } from '../../theme/styleSheet';

type ListProps<Row> = Pick<ComponentProps<typeof CustomFlatList<Row>>, 'keyExtractor' | 'renderItem'>;

interface Props<Row> extends ListProps<Row> {
  rows: readonly Row[];
  found: {
    hasMore: boolean;
    isLoading: boolean;
    refreshing: boolean;
    error?: unknown;
    refresh: () => void;
    pages: { more(): void };
  };
}

/** The list of a page of results: a skeleton until something was found, or that nothing was. */
export function FoundList<Row>({ found, rows, ...props }: Props<Row>) {
  useTheme();
  const isEmpty = !rows.length;
  return (
    <CustomFlatList
      {...props}
      data={rows}
      canLoadMore={found.hasMore}
      refreshing={found.refreshing && !isEmpty}
      onRefresh={found.refresh}
      onEndReached={found.pages.more}
      error={found.error}
      ListHeaderComponent={isEmpty ? null : <View style={styles.band} />}
      ListEmptyComponent={
        found.isLoading ? <GlobalItemPlaceholder itemCount={8} animate="fade" /> : <GlobalSearchEmpty />
      }
    />
  );
}

const styles = createStyles({ band: { height: '$grid' } });
