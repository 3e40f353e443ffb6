/*
 * Wraps the native pager so that it follows the `page` prop, while a swipe is reported through
 * `onChangePage`. The `shown` ref holds the page the pager last reported, which keeps the two
 * directions from answering each other.
 */
import { Children, useEffect, useRef, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import PagerView from 'react-native-pager-view';
import { PlacePart } from '../../navigations/PlacePart';
import type { PagerProps } from './pagerProps';

/** Pages side by side, of which one shows. */
export function Pager({ children, page, locked, onChangePage }: PagerProps) {
  const pager = useRef<PagerView>(null);
  const [first] = useState(page);
  const shown = useRef(page);

  useEffect(() => {
    // After a swipe from 0 to 1, `shown` is already 1 when the prop arrives, so no move is sent.
    if (page !== shown.current) pager.current?.setPage(page);
  }, [page]);

  return (
    <PagerView
      ref={pager}
      style={styles.fill}
      initialPage={first}
      scrollEnabled={!locked}
      onPageSelected={({ nativeEvent }) => {
        shown.current = nativeEvent.position;
        onChangePage(nativeEvent.position);
      }}
    >
      {Children.map(children, (child) => (
        <View style={styles.fill}>
          <PlacePart name={child.key}>{child}</PlacePart>
        </View>
      ))}
    </PagerView>
  );
}

const styles = StyleSheet.create({ fill: { flex: 1 } });
