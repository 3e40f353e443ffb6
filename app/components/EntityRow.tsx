import { memo } from 'react';
import { View } from 'react-native';
import { useSelector } from 'react-redux';
import { useTheme } from '../context/ThemeManager';
import type { CourseSummary } from '../state/academy/courseSummary';
import type { GuideSummary } from '../state/academy/guideSummary';
import type { FeedItem } from '../state/feeds/feedItem';
import type { InstitutionSummary } from '../state/group/institution';
import type { OpportunitySummary } from '../state/opportunity/opportunitySummary';
import type { RootState } from '../state/rootReducer';
import { createStyles } from '../theme/styleSheet';
import CourseListItem from './Course/CourseListItem';
import type { Marking } from './FeedCard/cardProps';
import { FeedCardItem } from './FeedCard/FeedCardItem';
import { OpportunityItem } from './FeedCard/OpportunityItem';
import GroupListItem from './Group/GroupListItem';
import { GuideListItem } from './Guide/GuideListItem';

/** Whatever can be found or carries a tag; people have lists of their own. */
export type Entity = FeedItem | OpportunitySummary | CourseSummary | GuideSummary | InstitutionSummary;
export type EntityKind = 'FeedItem' | 'Opportunity' | 'Course' | 'Guide' | 'Organization';

export const entityKey = (entity: Entity) =>
  'FeedItemId' in entity ? entity.FeedItemId : 'kqvId' in entity ? entity.kqvId : (entity as InstitutionSummary).Id;

interface Props extends Marking {
  kind: EntityKind;
  item: Entity;
  index: number;
  language: 'en' | 'zh';
}

/** A row of a list in which the member chooses the kind of entity. It looks as in the lists of that kind. */
export const EntityRow = memo(function EntityRow({ kind, item, ...props }: Props) {
  useTheme();
  const userId = useSelector((state: RootState) => state.users.userId) ?? undefined;
  if (kind === 'FeedItem') return <FeedCardItem item={item as FeedItem} userId={userId} isHighLighter {...props} />;
  if (kind === 'Opportunity') {
    return (
      <View style={styles.card}>
        <OpportunityItem item={item as OpportunitySummary} {...props} />
      </View>
    );
  }
  return (
    <View style={styles.row}>
      {kind === 'Course' && <CourseListItem item={item as CourseSummary} isHighLighter {...props} />}
      {kind === 'Guide' && <GuideListItem item={item as GuideSummary} isHighLighter {...props} />}
      {kind === 'Organization' && <GroupListItem item={item as InstitutionSummary} isHighLighter {...props} />}
    </View>
  );
});

const styles = createStyles({
  card: { marginHorizontal: 12, marginBottom: 12 },
  row: { backgroundColor: '$backgroundThirdColor' },
});
