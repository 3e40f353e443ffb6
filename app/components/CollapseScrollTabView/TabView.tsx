import { type ComponentProps, type ReactNode, useEffect, useLayoutEffect, useReducer, useState } from 'react';
import { Animated, PanResponder, Platform, StyleSheet, View, type ViewStyle } from 'react-native';
import { dropClick } from '../../platform/dropClick';
import { MustFit } from '../../platform/mustFit';
import { Pager } from '../ScrollableTabView/Pager';
import type { CollapsePage, CollapseScene } from './collapseScene';
import { Tabbar, TABBAR_HEIGHT, type TabbarProps } from './Tabbar';

interface Props extends Omit<TabbarProps, 'activeIndex' | 'onPressTab'> {
  /** Draws a page; its list gets all of the scene's properties. */
  renderScene: (scene: CollapseScene) => ReactNode;
  renderScrollHeader: () => ReactNode;
  makeHeaderHeight: () => number;
  frozeTop?: number;
  /** Receives the shared offset, so that other views can move with it. */
  makeScrollTrans?: (offset: Animated.Value) => void;
  /** The header itself can be dragged. */
  headerRespond?: boolean;
}

const inBrowser = Platform.OS === 'web';
const SLOP = 8;

/** What the header and the pages of one tab view share. */
function createHeader() {
  const containerTrans = new Animated.Value(0);
  const fling = new Animated.Value(0);
  const pages = new Map<number, CollapsePage>();
  let current = { page: 0, canDrag: false };
  let offset = 0;
  let from = 0;

  const pageOffset = () => pages.get(current.page)?.offset() ?? 0;
  const scrollTo = (target: number) => {
    pages.get(current.page)?.scrollTo(Math.max(0, target));
    if (target < 0) fling.stopAnimation();
  };
  containerTrans.addListener(({ value }) => (offset = value));
  fling.addListener(({ value }) => scrollTo(value));

  const drag = PanResponder.create({
    onMoveShouldSetPanResponder: (_, { dx, dy }) =>
      current.canDrag && Math.abs(dy) > SLOP && Math.abs(dy) > Math.abs(dx),
    onPanResponderGrant: () => {
      fling.stopAnimation();
      from = pageOffset();
    },
    onPanResponderMove: (_, { dy }) => scrollTo(from - dy),
    onPanResponderRelease: (_, { vy }) => {
      dropClick();
      fling.setValue(pageOffset());
      Animated.decay(fling, { velocity: -vy, useNativeDriver: false }).start();
    },
  });
  return {
    containerTrans,
    currentOffset: () => offset,
    addPage(index: number, page: CollapsePage) {
      pages.set(index, page);
      return () => void pages.delete(index);
    },
    follow: (newest: typeof current) => void (current = newest),
    headerHandlers: {
      ...drag.panHandlers,
      // The header lies over the list, so the wheel does not reach it.
      ...(inBrowser && { onWheel: ({ deltaY }: { deltaY: number }) => scrollTo(pageOffset() + deltaY) }),
    },
  };
}

/**
 * Moves with the list, which tells React Native nothing unless a finger scrolls it. Buttons would be looked for where they
 * stood before, so the header is drawn again once it rests.
 */
function MovingHeader({ offset, ...props }: ComponentProps<typeof Animated.View> & { offset: Animated.Value }) {
  const [, redraw] = useReducer((count: number) => count + 1, 0);
  useEffect(() => {
    let rest: ReturnType<typeof setTimeout>;
    const id = offset.addListener(() => {
      clearTimeout(rest);
      rest = setTimeout(redraw, 100);
    });
    return () => {
      clearTimeout(rest);
      offset.removeListener(id);
    };
  }, [offset]);
  return <Animated.View {...props} />;
}

/** A tall header above tabs and their lists. Scrolling a list pushes the header up until its top strip is left. */
export function TabView({
  renderScene,
  renderScrollHeader,
  makeHeaderHeight,
  frozeTop = 0,
  makeScrollTrans,
  headerRespond,
  ...tabbar
}: Props) {
  const [active, setActive] = useState(0);
  const range = Math.max(1, makeHeaderHeight() - frozeTop);

  const [{ headerHandlers, follow, ...shared }] = useState(createHeader);

  useLayoutEffect(() => follow({ page: active, canDrag: Boolean(headerRespond) }), [follow, active, headerRespond]);
  useEffect(() => {
    makeScrollTrans?.(shared.containerTrans);
  }, []);

  const translateY = shared.containerTrans.interpolate({
    inputRange: [0, range],
    outputRange: [0, -range],
    extrapolate: 'clamp',
  });
  return (
    <View style={styles.view}>
      <MovingHeader
        {...headerHandlers}
        offset={shared.containerTrans}
        style={[styles.header, { transform: [{ translateY }] }]}
      >
        <MustFit value>
          <View style={{ height: makeHeaderHeight() }}>{renderScrollHeader()}</View>
        </MustFit>
        <Tabbar {...tabbar} activeIndex={active} onPressTab={setActive} />
      </MovingHeader>
      <View style={[styles.pages, { marginTop: frozeTop + TABBAR_HEIGHT }]}>
        <Pager page={active} onChangePage={setActive}>
          {tabbar.tabs.map((tab, index) => (
            <View key={tab} style={styles.pages}>
              {renderScene({ ...shared, index, isActive: index === active, makeHeaderHeight, frozeTop })}
            </View>
          ))}
        </Pager>
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  view: { flex: 1, overflow: 'hidden' },
  pages: { flex: 1 },
  header: {
    position: 'absolute',
    zIndex: 1,
    top: 0,
    left: 0,
    right: 0,
    ...(inBrowser && ({ touchAction: 'pan-x' } as ViewStyle)),
  },
});
