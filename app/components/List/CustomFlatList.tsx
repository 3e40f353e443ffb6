import type { ReactElement, Ref } from 'react';
import { LIST_PAGE_STATUS } from '../../services/constants/lists';
import { commonStyles } from '../../theme/commonStyles';
import { EmptyWithoutButton } from '../Empty/EmptyWithoutButton';
import { List } from './List';
import { ListFooterComponent } from './ListFooterComponent';
import type { ListHandle, ListProps } from './listProps';
import { Refresh } from './Refresh';
import { useFailedRows } from './useFailedRows';
import { type FurtherRowsProps, useFurtherRows } from './useFurtherRows';

const { FINISH, FAILED } = LIST_PAGE_STATUS;

interface Props<Row>
  extends Omit<ListProps<Row>, 'data' | 'ref' | 'ListEmptyComponent' | keyof FurtherRowsProps>, FurtherRowsProps {
  data: readonly Row[] | null | undefined;
  /** The owner loads more than the rows anew, such as what stands above them. */
  refreshing?: boolean;
  /** Stands for the first rows until they come, in place of the refresh indicator. */
  skeleton?: ReactElement;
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
  refreshing,
  skeleton,
  noContentTitle,
  noContentDesc,
  getInstance,
  ListEmptyComponent = <EmptyWithoutButton title={noContentTitle} desc={noContentDesc} />,
  ...props
}: Props<Row>) {
  const further = useFurtherRows(props);
  const { isPulled, refresh } = further;
  const { status, hideFooter: _footer, onRefresh: _refresh, ...listProps } = props;
  const isEmpty = !listProps.data?.length;
  const isAwaited = isEmpty && status !== FINISH && status !== FAILED;
  useFailedRows(isEmpty && status === FAILED, refresh);

  const emptyView = () => {
    if (isAwaited) return skeleton ?? null;
    return status === FAILED ? <ListFooterComponent status={status} onRefresh={refresh} /> : ListEmptyComponent;
  };
  return (
    <List
      keyExtractor={rowNumber}
      keyboardDismissMode="on-drag"
      {...listProps}
      {...further.listProps}
      ref={getInstance}
      accessible={false}
      keyboardShouldPersistTaps="always"
      contentContainerStyle={[commonStyles.flexGrow1, listProps.contentContainerStyle]}
      refreshControl={<Refresh refreshing={refreshing || isPulled || (isAwaited && !skeleton)} onRefresh={refresh} />}
      ListEmptyComponent={emptyView()}
    />
  );
}
