/*
 * Turns departments into a list of DepartmentItem rows, with a line skeleton handed to
 * CustomFlatList. It fetches nothing: data, status and the paging callbacks pass through to the
 * list untouched, and only onPressItem is held back for the rows.
 */
import { useCallback } from 'react';
import { LinesPlaceholder } from '../../components/CustomPlaceholder/LinesPlaceholder';
import { CustomFlatList } from '../../components/List/CustomFlatList';
import { useLanguage } from '../../context/useLanguage';
import type { ListPageStatus } from '../../services/constants/lists';
import type { DepartmentStatistics } from '../../state/colleagues/colleague';
import { createStyles } from '../../theme/styleSheet';
import { DepartmentItem } from './DepartmentItem';

interface Props {
  data: readonly DepartmentStatistics[] | undefined;
  status: ListPageStatus | undefined;
  onEndReached: () => void;
  onRefresh: () => void;
  onPressItem: (department: DepartmentStatistics) => void;
}

const keyOf = ({ kqvId }: DepartmentStatistics) => kqvId;

export function DepartmentRows({ onPressItem, ...props }: Props) {
  const language = useLanguage();
  // Keeps one function until the language or the handler changes, so the memoized rows are not
  // redrawn for nothing. A caller that passes a new onPressItem each time undoes this.
  const renderItem = useCallback(
    ({ item }: { item: DepartmentStatistics }) => (
      <DepartmentItem data={item} language={language} onPressItem={onPressItem} />
    ),
    [language, onPressItem],
  );
  return (
    <CustomFlatList
      {...props}
      skeleton={<LinesPlaceholder />}
      style={styles.list}
      keyExtractor={keyOf}
      renderItem={renderItem}
    />
  );
}

const styles = createStyles({ list: { backgroundColor: '$backgroundThirdColor' } });
