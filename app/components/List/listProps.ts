import type { ComponentType, ReactElement, Ref } from 'react';
import type { FlatListProps } from 'react-native';

/** What a screen can ask of a list that it holds. */
export interface ListHandle {
  scrollToOffset(params: { offset: number; animated?: boolean }): void;
  scrollToIndex(params: { index: number; animated?: boolean; viewPosition?: number; viewOffset?: number }): void;
  scrollToEnd(params?: { animated?: boolean }): void;
}

export type RenderRow<Row> = (info: { item: Row; index: number }) => ReactElement | null;

type Replaced =
  | 'data'
  | 'renderItem'
  | 'onStartReached'
  | 'onEndReached'
  | 'ItemSeparatorComponent'
  | 'CellRendererComponent'
  | 'refreshing'
  | 'onRefresh';

export interface ListProps<Row> extends Omit<FlatListProps<Row>, Replaced> {
  data: readonly Row[] | null | undefined;
  renderItem: RenderRow<Row>;
  onEndReached?: (() => void) | null;
  ItemSeparatorComponent?: ComponentType<{ leadingItem: Row }> | null;
  ref?: Ref<ListHandle>;
}
