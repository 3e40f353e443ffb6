import { type Ref, useCallback } from 'react';
import { FlatList, InteractionManager } from 'react-native';
import type { ListHandle, ListProps } from './listProps';
import { useGuardedRows } from './RowBoundary';
import { keepRowPlaces } from './rowPlaces';

/** In milliseconds. Without it rows wait until the browser calls itself idle, which can take seconds after a touch. */
const LONGEST_BATCH = 16;
InteractionManager.setDeadline(LONGEST_BATCH);

/** The list view of all long lists. It mounts only the rows near the window. */
export function List<Row>({ ref, renderItem, ...props }: ListProps<Row>) {
  const setList = useCallback(
    (list: FlatList<Row> | null) => {
      if (list) keepRowPlaces(list);
      if (typeof ref === 'function') ref(list as ListHandle | null);
      else if (ref) ref.current = list as ListHandle | null;
    },
    [ref],
  );
  const renderRow = useGuardedRows(renderItem);
  return (
    <FlatList
      windowSize={4}
      maxToRenderPerBatch={5}
      {...props}
      renderItem={renderRow}
      ref={setList as Ref<FlatList<Row>>}
    />
  );
}
