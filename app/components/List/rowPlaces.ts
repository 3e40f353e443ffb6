import type { LayoutChangeEvent, ViewStyle } from 'react-native';

/**
 * While rows are added, browsers keep a visible element in its place. If that were the footer, the member would be
 * taken along to each new end.
 */
export const footerStyle = { overflowAnchor: 'none' } as ViewStyle;

interface RowPlace {
  index: number;
  offset: number;
  length: number;
}

/** What the browser's list knows of its rows, and what it decides by it. */
interface RowKeeper {
  _headerLength: number;
  _averageCellLength: number;
  _highestMeasuredFrameIndex: number;
  _onCellLayout(event: LayoutChangeEvent, cellKey: string, index: number): void;
  _getFrameMetrics(index: number, props: object): RowPlace | undefined;
  _adjustCellsAroundViewport(props: ListSize, rows: object): object;
}
interface ListSize {
  data: unknown;
  getItemCount(data: unknown): number;
}

const corrected = new WeakSet<RowKeeper>();

/**
 * The browser tells the list of a row's new height, but not that the rows below have moved with it. The list would look
 * for the rows in the window at their old places, find none there, and draw one row after another without end.
 *
 * It also tells that the rows of a covered list have no size, which would move everything when the list shows again.
 */
export function keepRowPlaces(list: object) {
  const keeper = (list as { _listRef?: RowKeeper })._listRef;
  if (!keeper || corrected.has(keeper)) return;
  corrected.add(keeper);
  const measure = keeper._onCellLayout;
  keeper._onCellLayout = (event, ...cell) => {
    const { width, height } = event.nativeEvent.layout;
    if (width || height) measure(event, ...cell);
  };
  const adjust = keeper._adjustCellsAroundViewport;
  keeper._adjustCellsAroundViewport = (props, rows) => {
    const count = Math.min(props.getItemCount(props.data), keeper._highestMeasuredFrameIndex + 1);
    let offset = Math.max(keeper._headerLength, (count && keeper._getFrameMetrics(0, props)?.offset) || 0);
    for (let index = 0; index < count; index++) {
      const row = keeper._getFrameMetrics(index, props);
      if (row?.index === index) row.offset = offset;
      offset += row?.length ?? keeper._averageCellLength;
    }
    return adjust.call(keeper, props, rows);
  };
}
