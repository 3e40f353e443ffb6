/*
 * Shows a carousel of banners with page marks over it. The list is freed of empty entries first,
 * and the result feeds the carousel, the number of marks and the choice of whether to draw a
 * banner at all. The carousel reports the slide in view through `setCurrent`, which moves the
 * marks. A press is logged and then passed on to `openSpot` with the language of the parent.
 */
import { useState } from 'react';
import { useWindowDimensions, View } from 'react-native';
import { Carousel, PageMarks } from '../../components/Banner/Carousel';
import { BannerPlaceholder } from '../../components/CustomPlaceholder/BannerPlaceholder';
import { Picture } from '../../components/Picture/Picture';
import { PressableOpacity } from '../../components/Pressable/PressableOpacity';
import { useTheme } from '../../context/ThemeManager';
import { openSpot } from '../../navigations/openSpot';
import { analytics } from '../../services/analytics';
import { config } from '../../services/config';
import type { Language } from '../../services/constants/locale';
import { inEitherLanguage } from '../../services/translations/byLanguage';
import type { SpotEvent } from '../../state/feeds/spotEvent';
import { ThemeColors } from '../../theme/palette';
import { createStyles } from '../../theme/styleSheet';

interface Props {
  loadingBanner: boolean;
  /**
   * May be null, which is treated like an empty list.
   */
  data: readonly SpotEvent[] | null;
  language: Language;
}

const HEIGHT = 85;
const SIDE_SPACE = 20;
const TIME_OF_A_SLIDE = 3000;
/**
 * The index keeps two entries with the same `kqvId` apart.
 */
const idOf = ({ kqvId }: SpotEvent, index: number) => `${kqvId} ${index}`;

/** The banners that editors publish for doctors with patients. */
export function ChronicPainBanner({ loadingBanner, data, language }: Props) {
  useTheme();
  // The margins of `banner` use the same `SIDE_SPACE`, so the two must change together: a window
  // of 375 gives slides of 335.
  const width = useWindowDimensions().width - 2 * SIDE_SPACE;
  const [current, setCurrent] = useState(0);
  const slides = (data ?? []).filter(Boolean);

  const open = ({ RouteType, RouteData, Title }: SpotEvent) => {
    analytics.onWrapperAttrEvent('tap_stud_banner', inEitherLanguage(Title, language));
    openSpot({ RouteType, RouteData, Title }, language);
  };

  // Slides that are there already stay while they are read anew.
  if (!slides.length) {
    // The placeholder has the height and the top margin of the banner, so what follows stays in
    // place when slides arrive. With nothing loading, the whole block goes and leaves no gap.
    return loadingBanner ? (
      <BannerPlaceholder
        animate="fade"
        width={width}
        height={HEIGHT}
        style={styles.placeholder}
        itemStyle={styles.block}
      />
    ) : null;
  }
  // The carousel marks copies of slides with `isCopy`. A copy can be pressed like its original but
  // has no test id and is not marked as accessible, so that each slide is found once. A single
  // slide gets no page marks.
  return (
    <View style={styles.banner}>
      <Carousel
        width={width}
        height={HEIGHT}
        isRing
        interval={TIME_OF_A_SLIDE}
        data={slides}
        keyOf={idOf}
        onChange={setCurrent}
        renderItem={(slide, index, isCopy) => (
          <PressableOpacity
            testID={isCopy ? undefined : `studio_banner_${index}`}
            accessible={!isCopy}
            accessibilityLabel={inEitherLanguage(slide.Title, language)}
            opacity={0.8}
            onPress={() => open(slide)}
          >
            <Picture
              source={`${config.staticBanner}${slide.BannerFileName?.[language]}`}
              contentFit="cover"
              // The texts stand on the left: on narrow phones the other end is cut.
              contentPosition="left center"
              style={{ width, height: HEIGHT }}
            />
          </PressableOpacity>
        )}
      />
      {slides.length > 1 && (
        <PageMarks
          count={slides.length}
          current={current}
          style={styles.marks}
          markStyle={styles.mark}
          currentStyle={styles.currentMark}
        />
      )}
    </View>
  );
}

/**
 * The marks lie over the pictures, so they take fixed palette colours and not the names that begin
 * with `$`.
 */
const styles = createStyles({
  placeholder: { marginTop: 20, backgroundColor: 'transparent' },
  block: { borderRadius: 8, backgroundColor: '$backgroundThirdColor' },
  banner: { marginTop: 20, marginHorizontal: SIDE_SPACE, borderRadius: 8, overflow: 'hidden' },
  marks: { position: 'absolute', bottom: 12, left: 0, right: 0 },
  mark: { width: 5, height: 5, marginHorizontal: 3, borderRadius: 2.5, backgroundColor: ThemeColors.darkFont4 },
  currentMark: { backgroundColor: ThemeColors.theme },
});
