import type { ReactElement, Ref } from 'react';
import { FlatList, type FlatListProps } from 'react-native';
import { Refresh } from '../List/Refresh';
import { useGuardedRows } from '../List/RowBoundary';
import { type FurtherRowsProps, useFurtherRows } from '../List/useFurtherRows';
import { useRowKeys } from '../List/useRowKeys';
import { type CollapseScene, headerAbove } from './collapseScene';
import { HPageViewHoc } from './HPageViewHoc';

interface Props<Row>
  extends
    Omit<FlatListProps<Row>, 'data' | 'refreshing' | 'ListEmptyComponent' | keyof FurtherRowsProps>,
    FurtherRowsProps,
    Partial<CollapseScene> {
  data: readonly Row[] | null | undefined;
  ListEmptyComponent?: ReactElement | null;
  /** Receives the list view, so that the owner can scroll it. */
  getInstance?: Ref<unknown>;
}

const Page = HPageViewHoc(FlatList);
const rowNumber = (_: unknown, index: number) => String(index);

/** A list of a `TabView`'s page; its rows belong to its owner. */
export function HFlatList<Row>({ getInstance, keyExtractor = rowNumber, ...props }: Props<Row>) {
  const { status: _status, onRefresh: _refresh, hideFooter: _footer, ...listProps } = props;
  const renderItem = useGuardedRows(props.renderItem);
  const keyOf = useRowKeys(props.data, keyExtractor);
  const further = useFurtherRows(props);
  return (
    <Page
      keyboardShouldPersistTaps="always"
      keyboardDismissMode="on-drag"
      {...(listProps as object as FlatListProps<unknown>)}
      {...further.listProps}
      keyExtractor={keyOf as FlatListProps<unknown>['keyExtractor']}
      renderItem={renderItem as FlatListProps<unknown>['renderItem']}
      ref={getInstance}
      refreshControl={
        <Refresh refreshing={further.isPulled} progressViewOffset={headerAbove(props)} onRefresh={further.refresh} />
      }
    />
  );
}
