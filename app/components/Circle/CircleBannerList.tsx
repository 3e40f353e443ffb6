import { memo, useCallback } from 'react';
import { useTheme } from '../../context/ThemeManager';
import type { SpotEvent } from '../../state/feeds/spotEvent';
import { createStyles } from '../../theme/styleSheet';
import { BannerItem } from '../Banner/BannerItem';
import { HorizontalList } from '../List/HorizontalList';

export const BANNER = { width: 300, height: 86 };

/** What editors recommend among the circles. */
export const CircleBannerList = memo(function CircleBannerList({
  data,
  language,
}: {
  data: readonly SpotEvent[];
  language: 'en' | 'zh';
}) {
  useTheme();
  const renderItem = useCallback(
    ({ item, index }: { item: SpotEvent; index: number }) => (
      <BannerItem
        {...BANNER}
        item={item}
        index={index}
        language={language}
        style={styles.banner}
        eventId="tap_circle_banner"
        preLabel="circle"
      />
    ),
    [language],
  );
  return <HorizontalList data={data} renderItem={renderItem} />;
});

const styles = createStyles({
  banner: { marginRight: 12, borderRadius: 8, backgroundColor: '$backgroundSecondColor' },
});
