import type { ReactElement, Ref } from 'react';
import { commonStyles } from '../../theme/commonStyles';
import { EmptyWithoutButton } from '../Empty/EmptyWithoutButton';
import { List } from './List';
import type { ListHandle, ListProps } from './listProps';
import { Refresh } from './Refresh';
import { type FurtherRowsProps, useFurtherRows } from './useFurtherRows';

interface Props<Row>
  extends Omit<ListProps<Row>, 'data' | 'ref' | 'ListEmptyComponent' | keyof FurtherRowsProps>, FurtherRowsProps {
  data: readonly Row[] | null | undefined;
  ListEmptyComponent?: ReactElement;
  /** What the empty view says when it is the usual one. */
  noContentTitle?: string;
  noContentDesc?: string;
  /** Receives the list view, so that the owner can scroll it. */
  getInstance?: Ref<ListHandle>;
}

const rowNumber = (_: unknown, index: number) => String(index);

/** A list whose rows belong to its owner, with pull to refresh, footer and empty view. */
export function CustomFlatList<Row>({
  noContentTitle,
  noContentDesc,
  getInstance,
  ListEmptyComponent,
  ...props
}: Props<Row>) {
  const further = useFurtherRows(props);
  return (
    <List
      keyExtractor={rowNumber}
      {...props}
      {...further.listProps}
      ref={getInstance}
      accessible={false}
      keyboardShouldPersistTaps="always"
      keyboardDismissMode="on-drag"
      contentContainerStyle={[commonStyles.flexGrow1, props.contentContainerStyle]}
      refreshControl={<Refresh refreshing={further.isRefreshing} onRefresh={further.refresh} />}
      ListEmptyComponent={
        further.isRefreshing
          ? null
          : (ListEmptyComponent ?? <EmptyWithoutButton title={noContentTitle} desc={noContentDesc} />)
      }
    />
  );
}
