import { useState } from 'react';
import { type StyleProp, StyleSheet, useWindowDimensions, View, type ViewStyle } from 'react-native';
import { openSpot } from '../../navigations/openSpot';
import { analytics } from '../../services/analytics';
import { config } from '../../services/config';
import type { Language } from '../../services/constants/locale';
import { inEitherLanguage } from '../../services/translations/byLanguage';
import type { SpotEvent } from '../../state/feeds/spotEvent';
import { ThemeColors } from '../../theme/palette';
import { createStyles } from '../../theme/styleSheet';
import { Picture, type PictureProps } from '../Picture/Picture';
import { PressableOpacity } from '../Pressable/PressableOpacity';
import { Carousel, PageMarks } from './Carousel';

interface Props {
  data?: readonly SpotEvent[] | null;
  language: Language;
  /** The size of the pictures. */
  imageStyle?: PictureProps['style'];
  /** The folder of the pictures. */
  ossPath?: string;
  /** Follows the name of each picture, to have it made smaller. */
  ossParams?: string;
  /** The whole strip. */
  swiperContainer?: StyleProp<ViewStyle>;
  /** The analytics event of a tap. */
  eventId?: string;
  academyName?: string;
  /** The most banners shown. */
  maxLength?: number;
}

const TIME_OF_A_BANNER = 3000;
const SIDE_SPACE = 15;
const SHAPE = 17 / 69;
const idOf = ({ kqvId }: SpotEvent, index: number) => `${kqvId} ${index}`;

/** The banners of an academy or a report, which follow one another by themselves. */
export function CustomSwipeBanner({ data, language, imageStyle, swiperContainer, ...props }: Props) {
  const { ossPath = config.staticBanner, ossParams = '', eventId, academyName } = props;
  const fullWidth = useWindowDimensions().width - 2 * SIDE_SPACE;
  const [current, setCurrent] = useState(0);
  if (!data?.length) return null;

  const banners = data.slice(0, props.maxLength).filter(({ BannerFileName }) => BannerFileName?.[language]);
  const picture = StyleSheet.flatten([{ width: fullWidth, height: SHAPE * fullWidth }, imageStyle]) as ViewStyle;
  const strip = StyleSheet.flatten(swiperContainer);
  const numberOr = (given: unknown, usual: number) => (typeof given === 'number' ? given : usual);
  const width = numberOr(strip?.width, fullWidth);
  const height = numberOr(swiperContainer && picture.height, SHAPE * fullWidth);

  const press = (event: SpotEvent) => {
    const { RouteType } = event;
    if (!RouteType) return;
    if (eventId) analytics.onWrapperAttrEvent(eventId, academyName ? `${academyName} - ${RouteType}` : RouteType);
    openSpot(event, language);
  };
  return (
    <View style={[styles.strip, swiperContainer, { width, height }]}>
      <Carousel
        isRing
        width={width}
        height={height}
        interval={data.length > 1 ? TIME_OF_A_BANNER : undefined}
        data={banners}
        keyOf={idOf}
        onChange={setCurrent}
        renderItem={(item, index, isCopy) => (
          <PressableOpacity
            testID={`data_report_banner_${isCopy ? -1 : index}`}
            accessible={!isCopy}
            accessibilityLabel={inEitherLanguage(item.Title, language)}
            opacity={0.8}
            style={styles.page}
            onPress={() => press(item)}
          >
            <Picture
              source={`${ossPath}${item.BannerFileName?.[language]}${ossParams}`}
              style={picture as PictureProps['style']}
            />
          </PressableOpacity>
        )}
      />
      {banners.length > 1 && (
        <PageMarks
          count={banners.length}
          current={current}
          style={styles.dots}
          markStyle={styles.dot}
          currentStyle={styles.currentDot}
        />
      )}
    </View>
  );
}

const styles = createStyles({
  strip: { alignSelf: 'center', overflow: 'hidden' },
  page: { alignItems: 'center' },
  dots: { position: 'absolute', bottom: 6, left: 0, right: 0 },
  dot: { width: 6, height: 6, marginHorizontal: 3, borderRadius: 3, backgroundColor: 'rgba(255, 255, 255, 0.6)' },
  currentDot: { backgroundColor: ThemeColors.theme },
});
