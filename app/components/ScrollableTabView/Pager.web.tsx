import { Children, useLayoutEffect, useRef } from 'react';
import {
  type NativeScrollEvent,
  type NativeSyntheticEvent,
  ScrollView,
  StyleSheet,
  View,
  type ViewStyle,
} from 'react-native';
import { PlacePart } from '../../navigations/PlacePart';
import type { PagerProps } from './pagerProps';

/** Pages side by side, of which one shows: a sideways scroll view that the browser stops at each page. */
export function Pager({ children, page, locked, onChangePage }: PagerProps) {
  const scroller = useRef<ScrollView>(null);
  const shown = useRef<number | null>(null);
  /** The page that a tab was pressed for; the pages that slide past on the way are not reported. */
  const heading = useRef<number | null>(null);

  useLayoutEffect(() => {
    if (page === shown.current) return;
    const { clientWidth } = scroller.current!.getScrollableNode() as HTMLElement;
    const animated = shown.current !== null;
    heading.current = animated ? page : null;
    shown.current = page;
    scroller.current!.scrollTo({ x: page * clientWidth, animated });
  }, [page]);

  const follow = ({ nativeEvent: { contentOffset, layoutMeasurement } }: NativeSyntheticEvent<NativeScrollEvent>) => {
    // Covered by another scene the pages have no width.
    if (!layoutMeasurement.width) return;
    const position = contentOffset.x / layoutMeasurement.width;
    const nearest = Math.round(position);
    if (heading.current !== null) {
      if (Math.abs(position - heading.current) < 0.01) heading.current = null;
      return;
    }
    if (nearest === shown.current) return;
    shown.current = nearest;
    onChangePage(nearest);
  };

  const count = Children.count(children);
  return (
    <ScrollView
      ref={scroller}
      horizontal
      scrollEnabled={!locked}
      scrollEventThrottle={16}
      showsHorizontalScrollIndicator={false}
      style={styles.scroller}
      contentContainerStyle={{ width: `${count * 100}%` }}
      onScroll={follow}
      onTouchStart={() => (heading.current = null)}
    >
      {Children.map(children, (child, index) => (
        <View
          // Keyboard and screen reader pass by the pages that do not show.
          ref={(view) => void (view as unknown as HTMLElement | null)?.toggleAttribute('inert', index !== page)}
          style={[styles.page, { width: `${100 / count}%` }]}
        >
          <PlacePart name={child.key}>{child}</PlacePart>
        </View>
      ))}
    </ScrollView>
  );
}

const styles = StyleSheet.create({
  scroller: { flex: 1, scrollSnapType: 'x mandatory' } as ViewStyle,
  page: { height: '100%', scrollSnapAlign: 'start', scrollSnapStop: 'always' } as ViewStyle,
});
