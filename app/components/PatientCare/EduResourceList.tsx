import { View } from 'react-native';
import { useTheme } from '../../context/ThemeManager';
import { api } from '../../services/api';
import { ROWS_THAT_NEED_NO_END } from '../../services/constants/lists';
import { createStyles } from '../../theme/styleSheet';
import type { RelatedTagPageProps } from '../ArticleList/withRelatedTagBar';
import { FeedItemPlaceholder } from '../CustomPlaceholder/FeedItemPlaceholder';
import { EmptyWithAddWeChat } from '../Empty/EmptyWithAddWeChat';
import { CommonList } from '../List/CommonList';
import type { RenderRow } from '../List/listProps';
import { EduSeparator } from './EduResourceRow';
import { eduKeyOf, type EduKind, type EduResource, isVideoKind } from './useEduRows';

interface Props extends RelatedTagPageProps {
  code: EduKind;
  renderItem: RenderRow<EduResource>;
  /** Rises whenever the doctor turns to the own material, which is then read anew. */
  ownVisits: number;
}

/** Material of one kind for patients: of all topics, of one, or the doctor's own. */
export function EduResourceList({ code, renderItem, isMyEduResourcePage, relatedId, ownVisits }: Props) {
  useTheme();
  const isVideo = isVideoKind(code);
  const own = isVideo ? api.getMyWmpCourses : api.getMyWmpFeedItems;
  const library = isVideo ? api.getCoursesForWmp : api.getFeedItemsByTagIdsForWmp;
  return (
    <View style={styles.page}>
      <CommonList<EduResource>
        skeleton={<FeedItemPlaceholder animate="fade" itemCount={5} />}
        key={isMyEduResourcePage ? ownVisits : undefined}
        requestFunc={isMyEduResourcePage ? own : library}
        requestParams={{ ...(isVideo && { pr: true }), ...(relatedId && { tId: relatedId }) }}
        dataKey={isVideo ? 'Courses' : 'Feeditems'}
        keyExtractor={eduKeyOf}
        renderItem={renderItem}
        ItemSeparatorComponent={EduSeparator}
        endFrom={ROWS_THAT_NEED_NO_END + 1}
        ListEmptyComponent={isMyEduResourcePage && !isVideo ? <EmptyWithAddWeChat /> : undefined}
      />
    </View>
  );
}

const styles = createStyles({ page: { flex: 1, backgroundColor: '$backgroundThirdColor' } });
