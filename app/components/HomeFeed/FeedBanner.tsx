import { useIsFocused } from '@react-navigation/native';
import { memo, useEffect, useRef, useState } from 'react';
import { type NativeScrollEvent, type NativeSyntheticEvent, ScrollView, View } from 'react-native';
import { useTheme } from '../../context/ThemeManager';
import type { Language } from '../../services/constants/locale';
import type { SpotEvent } from '../../state/feeds/spotEvent';
import { ThemeColors } from '../../theme/palette';
import { createStyles } from '../../theme/styleSheet';
import { useBeforePaint } from '../../utils/useBeforePaint';
import { BannerItem } from '../Banner/BannerItem';

const TIME_OF_A_BANNER = 3000;

interface Props {
  data: readonly SpotEvent[];
  width: number;
  height: number;
  language: Language;
}

/** Banners that follow one another by themselves, in a ring. */
export const FeedBanner = memo(function FeedBanner({ data, width, height, language }: Props) {
  useTheme();
  const isShown = useIsFocused();
  const isRing = data.length > 1;
  // A copy of the last banner stands before the first one and a copy of the first one behind the last, so that the ring
  // can be turned either way. Whoever arrives at a copy is put to the banner itself, which nobody sees.
  const slides = isRing ? [data[data.length - 1], ...data, data[0]] : data;
  const scroller = useRef<ScrollView>(null);
  const [isHeld, setHeld] = useState(false);
  const [slide, setSlide] = useState(Number(isRing));
  const banner = isRing ? (slide - 1 + data.length) % data.length : 0;

  const goTo = (next: number, animated: boolean) => scroller.current?.scrollTo({ x: next * width, animated });
  useBeforePaint(() => goTo(Number(isRing), false), `${isRing} ${width}`);

  useEffect(() => {
    if (!isRing || !isShown || isHeld) return undefined;
    const timer = setTimeout(() => goTo(slide + 1, true), TIME_OF_A_BANNER);
    return () => clearTimeout(timer);
  }, [isRing, isShown, isHeld, slide, width]);

  const follow = ({ nativeEvent: { contentOffset } }: NativeSyntheticEvent<NativeScrollEvent>) => {
    const position = contentOffset.x / width;
    const nearest = Math.round(position);
    const isCopy = isRing && (nearest === 0 || nearest === slides.length - 1);
    if (!isCopy) setSlide(nearest);
    else if (Math.abs(position - nearest) < 0.01) goTo(nearest ? 1 : data.length, false);
  };

  return (
    <View style={[styles.frame, { width, height }]}>
      <ScrollView
        ref={scroller}
        horizontal
        pagingEnabled
        showsHorizontalScrollIndicator={false}
        contentOffset={{ x: Number(isRing) * width, y: 0 }}
        scrollEventThrottle={16}
        onScroll={follow}
        onTouchStart={() => setHeld(true)}
        onTouchEnd={() => setHeld(false)}
        onTouchCancel={() => setHeld(false)}
      >
        {slides.map((item, index) => {
          const isCopy = isRing && (index === 0 || index === slides.length - 1);
          return (
            <View key={`${item.kqvId}${isCopy ? index : ''}`} aria-hidden={isCopy}>
              <BannerItem
                item={item}
                index={isRing ? index - 1 : index}
                language={language}
                width={width}
                height={height}
                accessible={!isCopy}
                eventId="tap_feed_banner"
              />
            </View>
          );
        })}
      </ScrollView>
      <View pointerEvents="none" style={styles.dots}>
        {data.map(({ kqvId }, index) => (
          <View key={kqvId} style={[styles.dot, index === banner && styles.currentDot]} />
        ))}
      </View>
    </View>
  );
});

const styles = createStyles({
  frame: { borderRadius: 4, overflow: 'hidden', backgroundColor: '$backgroundSecondColor' },
  dots: {
    position: 'absolute',
    bottom: 10,
    left: 0,
    right: 0,
    flexDirection: 'row',
    justifyContent: 'center',
    height: 5,
  },
  dot: { width: 5, height: 5, marginHorizontal: 2, borderRadius: 3, backgroundColor: 'rgba(255, 255, 255, 0.6)' },
  currentDot: { width: 14, backgroundColor: ThemeColors.theme },
});
