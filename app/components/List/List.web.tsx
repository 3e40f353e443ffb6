import type { Ref } from 'react';
import { FlatList } from 'react-native';
import type { ListProps } from './listProps';

/** The list view of all long lists. It mounts only the rows near the window. */
export const List = <Row,>({ ref, ...props }: ListProps<Row>) => (
  <FlatList windowSize={5} maxToRenderPerBatch={5} {...props} ref={ref as Ref<FlatList<Row>>} />
);
