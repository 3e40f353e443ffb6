/*
 * Decides what stands in the place of the banners: the banners themselves, a placeholder of the
 * same size, or nothing. It reads the list and its loading flag from the store and works out the
 * size from the window, so that the swap from placeholder to banners does not move what is below.
 */
import { memo } from 'react';
import { useWindowDimensions, View } from 'react-native';
import { useSelector } from 'react-redux';
import type { Language } from '../../../services/constants/locale';
import type { RootState } from '../../../state/rootReducer';
import { createStyles } from '../../../theme/styleSheet';
import { BannerPlaceholder } from '../../../components/CustomPlaceholder/BannerPlaceholder';
import { FeedBanner } from './FeedBanner';

const MOST_BANNERS = 5;
const SIDE_SPACE = 16;
/**
 * Height for each unit of width: a window 375 wide leaves 375 - 32 = 343, and so a height of 56.
 */
const SHAPE = 56 / 343;

/** The banners on top of the home feed. */
export const FeedBannerView = memo(function FeedBannerView({ language }: { language: Language }) {
  const width = useWindowDimensions().width - 2 * SIDE_SPACE;
  const height = SHAPE * width;
  const banners = useSelector(({ feeds }: RootState) => feeds.homeFeedBanner);
  const isLoading = useSelector(({ feeds }: RootState) => feeds.loadingBanner);
  // Banners already in the store stay visible while loading runs again; the placeholder needs an
  // empty list.
  if (!isLoading && !banners.length) return null;
  return (
    <View style={styles.row}>
      {banners.length ? (
        <FeedBanner data={banners.slice(0, MOST_BANNERS)} width={width} height={height} language={language} />
      ) : (
        <BannerPlaceholder width={width} height={height} animate="fade" />
      )}
    </View>
  );
});

const styles = createStyles({ row: { marginHorizontal: SIDE_SPACE, paddingTop: 8 } });
