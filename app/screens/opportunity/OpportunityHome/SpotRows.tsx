/*
 * Draws two horizontal rows of pictures, wide banners and narrower cards under a title. Both
 * decide in the same way: a placeholder while loading without data, nothing once loading has ended
 * without data, and otherwise a scrolling row of BannerItem. They differ in how they find their
 * size, as the banners go by how many there are and the cards by the language.
 */
import { ScrollView, useWindowDimensions, View } from 'react-native';
import { BannerItem } from '../../../components/Banner/BannerItem';
import { BannerPlaceholder } from '../../../components/CustomPlaceholder/BannerPlaceholder';
import { useTheme } from '../../../context/ThemeManager';
import type { ImageBannerProps } from '../../../hoc/withImageBanner';
import type { Language } from '../../../services/constants/locale';
import { strings } from '../../../services/translations';
import { createStyles } from '../../../theme/styleSheet';
import { OpportunityModuleHeader } from './OpportunityModuleHeader';

interface Props extends ImageBannerProps {
  language: Language;
}

/**
 * The size of a banner among several. For a single one only the ratio of the two counts.
 */
const WIDTH = 320;
const HEIGHT = 198;
const MARGIN = 16;

export function OpportunityBannerView({ language, data, loading }: Props) {
  useTheme();
  // Has to run before the early return below, since React needs the same hooks in the same order
  // on each render. It also renders the banner anew when the window changes its width.
  const { width: windowWidth } = useWindowDimensions();
  if (!data.length) {
    return loading ? (
      <BannerPlaceholder animate="fade" width={WIDTH} height={HEIGHT} style={styles.placeholder} />
    ) : null;
  }
  // A single banner fills the window between its margins: 390 wide gives 390 - 32 = 358, and a
  // height of 358 * 198 / 320, about 221.5. Several keep 320 by 198, so that in the same window
  // the next one shows its first 38.
  const width = data.length === 1 ? windowWidth - 2 * MARGIN : WIDTH;
  return <OpportunityBanner data={data} language={language} itemWidth={width} itemHeight={(width * HEIGHT) / WIDTH} />;
}

interface BannerProps extends Pick<Props, 'data' | 'language'> {
  itemWidth: number;
  itemHeight: number;
}

/**
 * Scrolling is off for a single banner, which fits the window exactly together with its margins.
 */
const OpportunityBanner = ({ data, language, itemWidth, itemHeight }: BannerProps) => (
  <ScrollView
    horizontal
    scrollEnabled={data.length > 1}
    showsHorizontalScrollIndicator={false}
    contentContainerStyle={styles.banners}
  >
    {data.map((event, index) => (
      <BannerItem
        key={event.kqvId}
        item={event}
        language={language}
        width={itemWidth}
        height={itemHeight}
        style={styles.banner}
        index={index}
        preLabel="opportunity"
        eventId="tap_opportunity_banner"
      />
    ))}
  </ScrollView>
);

const GROUP_WIDTH = 120;
/**
 * Keyed by language, so a further language needs its own entry here, or the cards get no height.
 */
const GROUP_HEIGHT = { zh: 172, en: 166 };

export function RecommendGroupView({ language, data, loading }: Props) {
  useTheme();
  if (!data.length && !loading) return null;
  // Cards and placeholder share this size, so both are asked for the same room.
  const size = { width: GROUP_WIDTH, height: GROUP_HEIGHT[language] };
  return (
    <View style={styles.section}>
      <OpportunityModuleHeader title={strings('opportunity.featured_institutions')} />
      {data.length ? (
        <ScrollView horizontal showsHorizontalScrollIndicator={false} contentContainerStyle={styles.groups}>
          {data.map((event, index) => (
            <BannerItem
              key={event.kqvId}
              {...size}
              item={event}
              language={language}
              style={styles.banner}
              index={index}
              preLabel="recommend_group"
              eventId="tap_opportunity_recom_group"
            />
          ))}
        </ScrollView>
      ) : (
        <BannerPlaceholder {...size} animate="fade" itemCount={3} style={[styles.placeholder, styles.groups]} />
      )}
    </View>
  );
}

/**
 * Banners, cards and placeholders start at the same margin, and the width of a single banner is
 * reckoned from it too. Changing only one of them would put the rows out of line.
 */
const styles = createStyles({
  section: { marginTop: 40 },
  banners: { gap: 16, paddingHorizontal: MARGIN },
  groups: { gap: 12, paddingHorizontal: MARGIN },
  banner: { borderRadius: 4 },
  placeholder: {
    justifyContent: 'flex-start',
    overflow: 'hidden',
    paddingHorizontal: MARGIN,
    backgroundColor: 'transparent',
  },
});
