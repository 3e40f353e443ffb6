/*
 * Loads the banners for the report's spot and shows them in a swipeable strip, with a placeholder
 * of the same size until the first reply. Both take their size from the window, so the content
 * below does not move when the banners arrive.
 */
import { useWindowDimensions } from 'react-native';
import { CustomSwipeBanner } from '../../../components/Banner/CustomSwipeBanner';
import { BannerPlaceholder } from '../../../components/CustomPlaceholder/BannerPlaceholder';
import { useApiRequest } from '../../../components/LoadedPage/useApiRequest';
import { useLanguage } from '../../../context/useLanguage';
import { api } from '../../../services/api';
import { FEATURED } from '../../../services/constants/featured';
import { createStyles } from '../../../theme/styleSheet';

/** What editors have beside the report. */
export function ReportBannerWithRequest() {
  const language = useLanguage();
  const width = useWindowDimensions().width - 32;
  // Keeps the proportion 343 to 80. A window 375 wide gives 343 by 80, and one 414 wide gives 382
  // by about 89.
  const height = (80 * width) / 343;
  const { data, loading } = useApiRequest(() => api.getEventsBySpotCode({ code: FEATURED.CareReportSpot }));
  // Banners already loaded stay in view during a later request. After a failed first one the strip
  // is rendered with `data` as it is.
  if (loading && !data) {
    return (
      <BannerPlaceholder
        animate="fade"
        width={width}
        height={height}
        style={styles.placeholder}
        itemStyle={styles.block}
      />
    );
  }
  return (
    <CustomSwipeBanner
      data={data}
      language={language}
      eventId="tap_care_report_banner"
      imageStyle={{ width, height, borderRadius: 4 }}
      swiperContainer={[styles.strip, { width, height }]}
    />
  );
}

const styles = createStyles({
  placeholder: { marginTop: 12, backgroundColor: 'transparent' },
  block: { backgroundColor: '$backgroundThirdColor' },
  strip: { marginTop: 12 },
});
