/*
 * Shows a row of banners that moves on by itself, with marks over its lower edge. The carousel
 * reports each change of banner through onChange, and the index kept here tells the marks which
 * one is current. For the copies that the ring needs, the items are drawn with index -1 and are
 * not accessible, so that a banner is not offered twice to assistive tools.
 */
import { memo, useState } from 'react';
import { View } from 'react-native';
import { useTheme } from '../../../context/ThemeManager';
import type { Language } from '../../../services/constants/locale';
import type { SpotEvent } from '../../../state/feeds/spotEvent';
import { ThemeColors } from '../../../theme/palette';
import { createStyles } from '../../../theme/styleSheet';
import { BannerItem } from '../../../components/Banner/BannerItem';
import { Carousel, PageMarks } from '../../../components/Banner/Carousel';

const TIME_OF_A_BANNER = 3000;
const idOf = ({ kqvId }: SpotEvent) => kqvId;

interface Props {
  data: readonly SpotEvent[];
  /**
   * Width and height are gathered into one size object, which the frame, the carousel and each
   * banner share, so the three cannot differ.
   */
  width: number;
  height: number;
  language: Language;
}

/** Banners that follow one another by themselves, in a ring. */
export const FeedBanner = memo(function FeedBanner({ data, language, ...size }: Props) {
  useTheme();
  // Written only by the carousel and read only by the marks; it starts at the first banner.
  const [current, setCurrent] = useState(0);
  return (
    <View style={[styles.frame, size]}>
      <Carousel
        {...size}
        isRing
        interval={TIME_OF_A_BANNER}
        data={data}
        keyOf={idOf}
        onChange={setCurrent}
        renderItem={(item, index, isCopy) => (
          <BannerItem
            {...size}
            item={item}
            index={isCopy ? -1 : index}
            language={language}
            accessible={!isCopy}
            eventId="tap_feed_banner"
          />
        )}
      />
      <PageMarks
        count={data.length}
        current={current}
        style={styles.dots}
        markStyle={styles.dot}
        currentStyle={styles.currentDot}
      />
    </View>
  );
});

/**
 * The current mark is 14 wide where the others are 5.
 */
const styles = createStyles({
  frame: { borderRadius: 4, overflow: 'hidden', backgroundColor: '$backgroundSecondColor' },
  dots: { position: 'absolute', bottom: 10, left: 0, right: 0, height: 5 },
  dot: { width: 5, height: 5, marginHorizontal: 2, borderRadius: 3, backgroundColor: 'rgba(255, 255, 255, 0.6)' },
  currentDot: { width: 14, backgroundColor: ThemeColors.theme },
});
