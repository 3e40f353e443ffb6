import type { ComponentProps } from 'react';
import { View } from 'react-native';
import { useTheme } from '../../context/ThemeManager';
import { LIST_PAGE_STATUS } from '../../services/constants/lists';
import { createStyles } from '../../theme/styleSheet';
import { GlobalSearchEmpty } from '../Empty/GlobalSearchEmpty';
import { CustomFlatList } from '../List/CustomFlatList';

interface Props<Row> extends ComponentProps<typeof CustomFlatList<Row>> {
  /** For owners that know no status: more pages exist. */
  canLoadMoreSearch?: boolean;
}

/** What a search found. Without `data`, nothing was searched for yet and nothing is drawn. */
export function SearchResultList<Row>({ canLoadMoreSearch, ...props }: Props<Row>) {
  useTheme();
  if (!props.data) return <View />;
  return (
    <View style={styles.box}>
      <CustomFlatList
        ListEmptyComponent={<GlobalSearchEmpty />}
        status={canLoadMoreSearch ? LIST_PAGE_STATUS.IDLE : LIST_PAGE_STATUS.FINISH}
        {...props}
      />
    </View>
  );
}

const styles = createStyles({ box: { flex: 1, marginTop: 3, backgroundColor: '$backgroundColor' } });
