/*
 * Shows a titled section of opportunities from the rows and loading flag its caller passes in.
 * Rows win over loading, so those already there stay during a reload, and the placeholder appears
 * only while there are none. With neither rows nor loading the whole section goes, title and
 * margin included. Each row is given a handler that reports its id and place to analytics.
 */
import { View } from 'react-native';
import { OpportunityPlaceholder } from '../../../components/CustomPlaceholder/OpportunityPlaceholder';
import { OpportunityItem } from '../../../components/FeedCard/OpportunityItem';
import { useTheme } from '../../../context/ThemeManager';
import { openScene } from '../../../navigations/navigation';
import { analytics } from '../../../services/analytics';
import type { Language } from '../../../services/constants/locale';
import { strings } from '../../../services/translations';
import type { OpportunitySummary } from '../../../state/opportunity/opportunitySummary';
import { createStyles } from '../../../theme/styleSheet';
import { OpportunityModuleHeader } from './OpportunityModuleHeader';

interface Props {
  language: Language;
  data: readonly OpportunitySummary[];
  loading: boolean;
}

/**
 * The page requests this many and the placeholder draws this many, so the section is prepared for
 * as many rows as it asks for.
 */
export const RECOMMENDED = 3;

/**
 * Positions are counted from 1: the first row has index 0 and is reported as 1.
 */
function noteTap(EventId: string, index: number) {
  analytics.onEventWithAttributes('tap_oppty_recommend_list', { EventId, Position: index + 1 });
}

/** The first opportunities of all. */
export function RecommendOpportunity({ language, data, loading }: Props) {
  useTheme();
  if (!data.length && !loading) return null;
  return (
    <View style={styles.section}>
      <OpportunityModuleHeader
        title={strings('feeds.recommend_opportunity')}
        onPressMore={() => openScene('opportunityListAll')}
      />
      <View style={styles.list}>
        {data.length ? (
          data.map((opportunity, index) => (
            <OpportunityItem
              key={opportunity.kqvId}
              item={opportunity}
              language={language}
              onEventHandle={() => noteTap(opportunity.kqvId, index)}
            />
          ))
        ) : (
          <OpportunityPlaceholder animate="fade" itemCount={RECOMMENDED} />
        )}
      </View>
    </View>
  );
}

const styles = createStyles({ section: { marginTop: 40 }, list: { gap: 16, paddingHorizontal: 12 } });
