import { type Ref, useCallback, useRef } from 'react';
import { FlatList, InteractionManager, type LayoutChangeEvent } from 'react-native';
import type { ListHandle, ListProps } from './listProps';
import { useGuardedRows } from './RowBoundary';
import { useListPlace } from './useListPlace';
import { footerStyle, keepRowPlaces } from './rowPlaces';
import { useRowKeys } from './useRowKeys';

/** In milliseconds. Without it rows wait until the browser calls itself idle, which can take seconds after a touch. */
const LONGEST_BATCH = 16;
InteractionManager.setDeadline(LONGEST_BATCH);

/**
 * Reports the list's real place. A list that is covered right after scrolling is told that it stands at its top, and
 * would draw the top rows when it shows again.
 */
function tellPlace(list: FlatList | null) {
  const view = list?.getScrollableNode() as HTMLElement | undefined;
  if (view?.scrollTop) view.dispatchEvent(new Event('scroll'));
}

/**
 * Replaces the list's own `scrollToEnd`, which goes to an estimated end. While some rows are not measured yet, that is
 * far off.
 */
function scrollToEndItself(list: FlatList) {
  const view = list.getScrollableNode() as unknown as HTMLElement;
  // `scrollTo` of this element has become the list view's own.
  list.scrollToEnd = (params) =>
    view.scroll({ top: view.scrollHeight, behavior: params?.animated === false ? 'instant' : 'smooth' });
}

/** The list view of all long lists. It mounts only the rows near the window. */
export function List<Row>({ ref, renderItem, keyExtractor, onLayout, stickyHeaderIndices, ...props }: ListProps<Row>) {
  const shown = useRef<FlatList<Row> | null>(null);
  const setList = useCallback(
    (list: FlatList<Row> | null) => {
      shown.current = list;
      if (list) {
        keepRowPlaces(list);
        scrollToEndItself(list);
      }
      if (typeof ref === 'function') ref(list as ListHandle | null);
      else if (ref) ref.current = list as ListHandle | null;
    },
    [ref],
  );
  const place = useListPlace(shown, props);
  const renderRow = useGuardedRows(renderItem);
  const keyOf = useRowKeys(props.data, keyExtractor);
  const layOut = (event: LayoutChangeEvent) => {
    onLayout?.(event);
    tellPlace(shown.current);
  };
  return (
    <FlatList
      windowSize={4}
      maxToRenderPerBatch={5}
      ListFooterComponentStyle={footerStyle}
      {...props}
      {...place}
      renderItem={renderRow}
      keyExtractor={keyOf}
      // This list counts its header, too.
      stickyHeaderIndices={stickyHeaderIndices?.map((index) => index + Number(Boolean(props.ListHeaderComponent)))}
      onLayout={layOut}
      ref={setList as Ref<FlatList<Row>>}
    />
  );
}
