import type { ComponentProps } from 'react';
import { View } from 'react-native';
import { GlobalSearchEmpty } from '../../components/Empty/GlobalSearchEmpty';
import { GlobalItemPlaceholder } from '../../components/GlobalSearch/GlobalItemPlaceholder';
import { CustomFlatList } from '../../components/List/CustomFlatList';
import { useTheme } from '../../context/ThemeManager';
import type { ListPageStatus } from '../../services/constants/lists';
import { createStyles } from '../../theme/styleSheet';

type ListProps<Row> = Pick<ComponentProps<typeof CustomFlatList<Row>>, 'keyExtractor' | 'renderItem'>;

interface Props<Row> extends ListProps<Row> {
  rows: readonly Row[];
  found: {
    status?: ListPageStatus;
    refresh: () => void;
    pages: { more(): void };
  };
}

/** The list of a page of results. It shows a skeleton until there are results, or a note that nothing was found. */
export function FoundList<Row>({ found, rows, ...props }: Props<Row>) {
  useTheme();
  return (
    <CustomFlatList
      {...props}
      data={rows}
      status={found.status}
      onRefresh={found.refresh}
      onEndReached={found.pages.more}
      ListHeaderComponent={!rows.length ? null : <View style={styles.band} />}
      skeleton={<GlobalItemPlaceholder itemCount={8} animate="fade" />}
      ListEmptyComponent={<GlobalSearchEmpty />}
    />
  );
}

const styles = createStyles({ band: { height: '$grid' } });
