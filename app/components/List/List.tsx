import { FlashList, type FlashListRef } from '@shopify/flash-list';
import { type Ref, useCallback, useLayoutEffect, useRef, useState } from 'react';
import { FlatList, StyleSheet } from 'react-native';
import { useTheme } from '../../context/ThemeManager';
import type { ListHandle, ListProps } from './listProps';
import { RowBoundary } from './RowBoundary';
import { createRowHeights, scrollOnceDrawn } from './rowHeights';
import { useListPlace } from './useListPlace';
import { useRowKeys } from './useRowKeys';

const NO_ANCHOR = { disabled: true };

/** The list view of all long lists. It mounts only the rows near the window, and draws each row from a fresh state. */
export function List<Row>({ renderItem, keyExtractor: keyOf, style, ref, ...props }: ListProps<Row>) {
  const mode = useTheme();
  const keyExtractor = useRowKeys(props.data, keyOf);
  // The list reuses the view of a row that left the window for another row. Without a key of its own, the new row would
  // go on with what the old one had opened, typed or loaded. The list also does not tell a row that its place has
  // changed. So this function is a new one whenever the rows or their colours change.
  const renderKeyed = useCallback(
    ({ item, index }: { item: Row; index: number }) => (
      <RowBoundary key={keyExtractor?.(item, index) ?? index} item={item}>
        {renderItem({ item, index })}
      </RowBoundary>
    ),
    // oxlint-disable-next-line react/exhaustive-deps -- new rows and new colours need another function
    [renderItem, keyExtractor, props.data, mode],
  );

  const [heights] = useState(createRowHeights<Row>);
  if (keyExtractor && !props.numColumns) heights.note(props.data, keyExtractor);
  useLayoutEffect(() => heights.restore(), [heights, props.data]);
  const shown = useRef<FlashListRef<Row> | null>(null);
  const place = useListPlace(shown, props);
  const setList = useCallback(
    (list: FlashListRef<Row> | null) => {
      shown.current = list;
      heights.setList(list);
      if (list) scrollOnceDrawn(list);
      if (typeof ref === 'function') ref(list as ListHandle | null);
      else if (ref) ref.current = list as ListHandle | null;
    },
    [heights, ref],
  );

  // Grids are short, and only this view knows a style for their lines.
  if (props.columnWrapperStyle) {
    return (
      <FlatList
        {...props}
        ref={ref as Ref<FlatList<Row>>}
        style={style}
        renderItem={renderItem}
        keyExtractor={keyExtractor}
      />
    );
  }
  return (
    <FlashList
      {...props}
      {...place}
      ref={setList}
      style={StyleSheet.flatten(style)}
      renderItem={renderKeyed}
      keyExtractor={keyExtractor}
      // Rows that a refresh adds on top must be seen, as in every other list. So the list does not hold its place.
      maintainVisibleContentPosition={NO_ANCHOR}
    />
  );
}
