import { type ComponentProps, type ReactNode, useEffect, useLayoutEffect, useReducer, useState } from 'react';
import { Animated, PanResponder, Platform, StyleSheet, View, type ViewStyle } from 'react-native';
import { usePlacedState } from '../../navigations/usePlace';
import { dropClick } from '../../platform/dropClick';
import { MustFit } from '../../platform/mustFit';
import { Pager } from '../ScrollableTabView/Pager';
import type { CollapsePage, CollapseScene } from './collapseScene';
import { Tabbar, TABBAR_HEIGHT, type TabbarProps } from './Tabbar';

interface Props extends Omit<TabbarProps, 'activeIndex' | 'onPressTab'> {
  /** Draws a page; its list gets all of the scene's properties. */
  renderScene: (scene: CollapseScene) => ReactNode;
  /** Each page is drawn when it is first looked at. */
  lazy?: boolean;
  /** Pages change by their tabs alone. */
  locked?: boolean;
  renderScrollHeader: () => ReactNode;
  /** Without it the header is as tall as what it holds, and grows with its texts. */
  makeHeaderHeight?: () => number;
  frozeTop?: number;
  /** Stand in place of the usual tabs. */
  renderTabs?: (active: number, onPress: (index: number) => void) => ReactNode;
  tabsHeight?: number;
  /** Receives the shared offset, so that other views can move with it. */
  makeScrollTrans?: (offset: Animated.Value) => void;
}

const inBrowser = Platform.OS === 'web';
const SLOP = 8;

/** What the header and the pages of one tab view share. */
function createHeader() {
  const containerTrans = new Animated.Value(0);
  const fling = new Animated.Value(0);
  const pages = new Map<number, CollapsePage>();
  let current = 0;
  let offset = 0;
  let from = 0;

  const pageOffset = () => pages.get(current)?.offset() ?? 0;
  const scrollTo = (target: number) => {
    pages.get(current)?.scrollTo(Math.max(0, target));
    if (target < 0) fling.stopAnimation();
  };
  containerTrans.addListener(({ value }) => (offset = value));
  fling.addListener(({ value }) => scrollTo(value));

  const drag = PanResponder.create({
    onMoveShouldSetPanResponder: (_, { dx, dy }) => Math.abs(dy) > SLOP && Math.abs(dy) > Math.abs(dx),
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
    follow: (page: number) => void (current = page),
    headerHandlers: {
      ...drag.panHandlers,
      // The header lies over the list, so the wheel does not reach it.
      ...(inBrowser && { onWheel: ({ deltaY }: { deltaY: number }) => scrollTo(pageOffset() + deltaY) }),
    },
  };
}

/**
 * Moves with the list. React Native learns of the movement only while a finger scrolls the list, and would look for the
 * buttons at their old places. So the header is drawn again once it rests.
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
  lazy,
  locked,
  renderScrollHeader,
  makeHeaderHeight,
  frozeTop = 0,
  renderTabs,
  tabsHeight = TABBAR_HEIGHT,
  makeScrollTrans,
  ...tabbar
}: Props) {
  const { tabs } = tabbar;
  // The tabs themselves are kept, not their places: a tab that is added later may move the others.
  const [seen, setSeen] = usePlacedState('tabs', [tabs[0]]);
  const active = Math.max(0, tabs.indexOf(seen[0]));
  const show = (index: number) => setSeen((earlier) => [tabs[index], ...earlier.filter((tab) => tab !== tabs[index])]);
  /** Browsers measure 0 while another scene covers this one. The pages would lose their places by that. */
  const [measured, setMeasured] = useState(0);
  const headerHeight = makeHeaderHeight ?? (() => measured);
  const range = Math.max(1, headerHeight() - frozeTop);

  const [{ headerHandlers, follow, ...shared }] = useState(createHeader);

  useLayoutEffect(() => follow(active), [follow, active]);
  useEffect(() => {
    makeScrollTrans?.(shared.containerTrans);
    // oxlint-disable-next-line react/exhaustive-deps -- its owner gets the offset once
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
        <MustFit value={Boolean(makeHeaderHeight)}>
          <View
            style={makeHeaderHeight && { height: makeHeaderHeight() }}
            onLayout={
              makeHeaderHeight
                ? undefined
                : ({ nativeEvent }) => setMeasured((held) => nativeEvent.layout.height || held)
            }
          >
            {renderScrollHeader()}
          </View>
        </MustFit>
        {renderTabs ? renderTabs(active, show) : <Tabbar {...tabbar} activeIndex={active} onPressTab={show} />}
      </MovingHeader>
      {/* Pages begin below the header, and would jump there once its height is known. */}
      <View style={[styles.pages, { marginTop: frozeTop + tabsHeight, opacity: headerHeight() ? 1 : 0 }]}>
        <Pager locked={locked} page={active} onChangePage={show}>
          {tabs.map((tab, index) => (
            <View key={tab} style={styles.pages}>
              {(!lazy || seen.includes(tab)) &&
                renderScene({
                  ...shared,
                  index,
                  isActive: index === active,
                  makeHeaderHeight: headerHeight,
                  frozeTop,
                })}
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
