import { memo, type ReactNode } from 'react';
import { View } from 'react-native';
import { useTheme } from '../../context/ThemeManager';
import { strings } from '../../services/translations';
import type { HotCircle as Circle } from '../../state/circle/circleTypes';
import type { MemberSummary } from '../../state/connection/memberSummary';
import type { SpotEvent } from '../../state/feeds/spotEvent';
import { createStyles } from '../../theme/styleSheet';
import { BannerPlaceholder } from '../CustomPlaceholder/BannerPlaceholder';
import { HotCirclePlaceholder } from '../CustomPlaceholder/HotCirclePlaceholder';
import { ModuleTitle } from '../ModuleHeader/ModuleTitle';
import { RecommendFriendList } from '../Recommend/RecommendFriendList';
import { BANNER, CircleBannerList } from './CircleBannerList';
import { HotCircle } from './HotCircle';

interface Props {
  loadingHotCircle: boolean;
  hotCircleList: readonly Circle[];
  loadingBanner: boolean;
  bannerList: readonly SpotEvent[];
  suggestList?: readonly MemberSummary[] | null;
  language: 'en' | 'zh';
}

const Section = ({ title, children }: { title?: string; children: ReactNode }) => (
  <View style={styles.section}>
    {title && <ModuleTitle titleText={title} containerStyle={styles.title} />}
    {children}
  </View>
);

/** What stands above the posts of the circles. Each part shows once there is something in it. */
export const CircleHeader = memo(function CircleHeader(props: Props) {
  useTheme();
  const { loadingHotCircle, hotCircleList, loadingBanner, bannerList, suggestList, language } = props;
  return (
    <View style={styles.header}>
      {loadingHotCircle ? (
        <Section>
          <HotCirclePlaceholder animate="fade" />
        </Section>
      ) : (
        hotCircleList.length > 0 && (
          <Section title={strings('circle.hot_circle')}>
            <HotCircle data={hotCircleList} language={language} />
          </Section>
        )
      )}
      {loadingBanner ? (
        <Section>
          <BannerPlaceholder
            {...BANNER}
            itemCount={2}
            animate="fade"
            style={styles.banners}
            itemStyle={styles.banner}
          />
        </Section>
      ) : (
        bannerList.length > 0 && (
          <Section>
            <CircleBannerList data={bannerList} language={language} />
          </Section>
        )
      )}
      {suggestList && suggestList.length > 0 && (
        <Section title={strings('circle.you_may_know')}>
          <RecommendFriendList data={suggestList} language={language} />
        </Section>
      )}
    </View>
  );
});

const styles = createStyles({
  header: { paddingBottom: 8, backgroundColor: '$backgroundThirdColor' },
  section: { paddingVertical: 8 },
  title: { marginHorizontal: 16, paddingBottom: 12, borderBottomWidth: 0 },
  banners: { justifyContent: 'flex-start', paddingLeft: 16 },
  banner: { marginRight: 12, borderRadius: 8 },
});
