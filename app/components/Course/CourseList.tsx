import { type ComponentProps, useCallback } from 'react';
import { useTheme } from '../../context/ThemeManager';
import { useLanguage } from '../../context/useLanguage';
import { api } from '../../services/api';
import { COURSE_PAYLOAD_TYPE } from '../../state/academy/contentTypes';
import type { CourseSummary } from '../../state/academy/courseSummary';
import { followRecords } from '../../state/followedRecords';
import { LIST_KEY_IN_RESPONSE } from '../../state/feeds/feedEnums';
import { createStyles } from '../../theme/styleSheet';
import type { ValueOf } from '../../utils/valueOf';
import { FeedItemPlaceholder } from '../CustomPlaceholder/FeedItemPlaceholder';
import { CommonList } from '../List/CommonList';
import CourseListItem from './CourseListItem';

export interface CourseListProps {
  /** The operation that reads a page. */
  fetchApi?: (query: never) => Promise<unknown>;
  isPostMethed?: boolean;
  /** The field of the reply that holds the courses. */
  dataKey?: string;
  payloadType?: ValueOf<typeof COURSE_PAYLOAD_TYPE>;
  TagId?: string;
  tagIds?: readonly (string | undefined)[];
  /** The related tag whose page the list is. */
  relatedId?: string;
  SortCol?: string;
  searchTerm?: string;
}

function queryOf({ payloadType, TagId, tagIds = [], relatedId, SortCol, searchTerm }: CourseListProps): object {
  switch (payloadType) {
    case COURSE_PAYLOAD_TYPE.CoursesWithTagIds:
      return { SortCol, TagIds: relatedId ? [...tagIds, relatedId] : tagIds, SearchTerm: searchTerm };
    case COURSE_PAYLOAD_TYPE.Default:
      return { tId: TagId, st: searchTerm };
    default:
      return {};
  }
}

const followCourses: ComponentProps<typeof CommonList<CourseSummary>>['follow'] = (edit) =>
  followRecords('Course', edit);
const keyOf = ({ kqvId }: CourseSummary) => kqvId;

/** A paged list of courses, chosen by tags or by a searched text. */
export function CourseList(props: CourseListProps) {
  const { fetchApi = api.getCourses, payloadType = COURSE_PAYLOAD_TYPE.Default } = props;
  useTheme();
  const language = useLanguage();
  const renderRow = useCallback(
    ({ item, index }: { item: CourseSummary; index: number }) => (
      <CourseListItem item={item} index={index} language={language} />
    ),
    [language],
  );
  return (
    <CommonList<CourseSummary>
      skeleton={<FeedItemPlaceholder animate="fade" itemCount={5} />}
      testID="course_list"
      follow={followCourses}
      requestFunc={fetchApi}
      requestParams={queryOf({ ...props, payloadType })}
      dataKey={props.dataKey ?? LIST_KEY_IN_RESPONSE.Courses}
      isPostMethed={props.isPostMethed}
      renderItem={renderRow}
      keyExtractor={keyOf}
      style={styles.list}
    />
  );
}

const styles = createStyles({ list: { backgroundColor: '$backgroundThirdColor' } });
