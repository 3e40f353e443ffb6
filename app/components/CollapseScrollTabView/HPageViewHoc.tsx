import { type ComponentType, type Ref, useEffect, useRef, useState } from 'react';
import { Animated, type LayoutChangeEvent, type ScrollViewProps } from 'react-native';
import { unlessCovered } from '../../platform/unlessCovered';
import { useNativeDriver } from '../../theme/motion';
import type { CollapseScene } from './collapseScene';
import { useHandle, useLastingRef } from '../../utils/useHandle';

/** What scroll views, flat lists and section lists offer to be scrolled by. */
interface Scroller {
  scrollTo?: (target: { x: number; y: number; animated: boolean }) => void;
  scrollToOffset?: (target: { offset: number; animated: boolean }) => void;
  scrollToLocation?: (target: {
    sectionIndex: number;
    itemIndex: number;
    viewOffset: number;
    animated: boolean;
  }) => void;
}

function scroll(view: Scroller | null, y: number) {
  if (view?.scrollTo) view.scrollTo({ x: 0, y, animated: false });
  else if (view?.scrollToOffset) view.scrollToOffset({ offset: y, animated: false });
  else view?.scrollToLocation?.({ sectionIndex: 0, itemIndex: 0, viewOffset: -y, animated: false });
}

type ScrollingProps = Pick<ScrollViewProps, 'onScroll' | 'onLayout' | 'onContentSizeChange' | 'contentContainerStyle'>;
type PageProps<Props> = Props & Partial<CollapseScene> & { ref?: Ref<unknown> };

/**
 * Makes a scrolling view a page of a `TabView`: it moves the header while it is the page shown, and keeps in step with it
 * otherwise. Without a tab view around it the page is the plain view.
 */
export function HPageViewHoc<Props extends object>(ScrollingView: ComponentType<Props>) {
  const AnimatedView = Animated.createAnimatedComponent(ScrollingView as ComponentType<ScrollViewProps>);

  function CollapsingPage({
    ref,
    index,
    isActive,
    containerTrans,
    currentOffset,
    makeHeaderHeight,
    frozeTop,
    addPage,
    ...props
  }: CollapseScene & ScrollingProps & { ref?: Ref<unknown> }) {
    const range = makeHeaderHeight() - frozeTop;
    const view = useLastingRef<Scroller>();
    const scrollTop = useRef(0);
    const heights = useRef({ page: 0, content: 0 });
    const [height, setHeight] = useState(0);
    // When the header is already pushed up, a new page stays hidden until it is scrolled as far as the others.
    const [isPlaced, setPlaced] = useState(() => currentOffset() <= 0);
    useHandle(ref, () => view.current);

    useEffect(
      () => addPage(index, { offset: () => scrollTop.current, scrollTo: (offset) => scroll(view.current, offset) }),
      [addPage, index, view],
    );
    useEffect(() => {
      if (isActive) return;
      const id = containerTrans.addListener(({ value }) => {
        if (value < range) scroll(view.current, Math.max(0, value));
        else if (scrollTop.current < range) scroll(view.current, range);
      });
      return () => containerTrans.removeListener(id);
    }, [containerTrans, isActive, range, view]);

    const record: NonNullable<ScrollViewProps['onScroll']> = (event) => {
      scrollTop.current = event.nativeEvent.contentOffset.y;
      props.onScroll?.(event);
    };
    /** Either height may be known first. */
    const place = (known: Partial<typeof heights.current>) => {
      const { page, content } = Object.assign(heights.current, known);
      const offset = Math.min(currentOffset(), range);
      // Phones round each height to whole pixels, so a page that holds little can be a pixel short.
      if (isPlaced || !page || content < page + offset - 1) return;
      scroll(view.current, offset);
      setTimeout(() => setPlaced(true));
    };
    /* oxlint-disable react/refs -- the listeners run on scrolling, not now */
    const follow = isActive
      ? Animated.event([{ nativeEvent: { contentOffset: { y: containerTrans } } }], {
          useNativeDriver,
          listener: record as (event: unknown) => void,
        })
      : record;
    const onScroll = unlessCovered(follow);
    /* oxlint-enable react/refs */

    return (
      <AnimatedView
        scrollEventThrottle={16}
        directionalLockEnabled
        automaticallyAdjustContentInsets={false}
        overScrollMode="never"
        {...props}
        ref={view as Ref<never>}
        showsVerticalScrollIndicator={false}
        style={{ flex: 1, opacity: isPlaced ? 1 : 0 }}
        // However little the page holds, it can push the header all the way up.
        contentContainerStyle={[props.contentContainerStyle, { paddingTop: range, minHeight: height + range }]}
        onLayout={(event: LayoutChangeEvent) => {
          setHeight((held) => event.nativeEvent.layout.height || held);
          place({ page: event.nativeEvent.layout.height });
          props.onLayout?.(event);
        }}
        onContentSizeChange={(width: number, contentHeight: number) => {
          place({ content: contentHeight });
          props.onContentSizeChange?.(width, contentHeight);
        }}
        onScroll={onScroll}
      />
    );
  }

  return function HPageView(props: PageProps<Props>) {
    const collapses = props.containerTrans && props.makeHeaderHeight && props.addPage;
    return collapses ? <CollapsingPage {...(props as unknown as CollapseScene)} /> : <ScrollingView {...props} />;
  };
}
