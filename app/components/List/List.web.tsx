import { type Ref, useCallback } from 'react';
import { FlatList } from 'react-native';
import type { ListHandle, ListProps } from './listProps';
import { keepRowPlaces } from './rowPlaces';

/** The list view of all long lists. It mounts only the rows near the window. */
export function List<Row>({ ref, ...props }: ListProps<Row>) {
  const setList = useCallback(
    (list: FlatList<Row> | null) => {
      if (list) keepRowPlaces(list);
      if (typeof ref === 'function') ref(list as ListHandle | null);
      else if (ref) ref.current = list as ListHandle | null;
    },
    [ref],
  );
  return <FlatList windowSize={5} maxToRenderPerBatch={5} {...props} ref={setList as Ref<FlatList<Row>>} />;
}
