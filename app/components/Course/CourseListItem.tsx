import { memo } from 'react';
import { type StyleProp, Text, View, type ViewStyle } from 'react-native';
import { useTheme } from '../../context/ThemeManager';
import { openScene } from '../../navigations/navigation';
import type { Language } from '../../services/constants/locale';
import { strings } from '../../services/translations';
import { inEitherLanguage } from '../../services/translations/byLanguage';
import type { CourseSummary } from '../../state/academy/courseSummary';
import { LIVE_SUB_BROAD_CAST_TYPE } from '../../state/academy/courseTypes';
import { SHOW_ITEM_COUNT } from '../../state/group/groupConstants';
import { FontStyles } from '../../theme/fonts';
import { createStyles } from '../../theme/styleSheet';
import { renderCount } from '../../utils/counts';
import { getLiveCourseType, renderLiveTime, statusOf } from '../../utils/courses';
import type { Marking } from '../FeedCard/cardProps';
import { SearchedText } from '../GlobalSearch/SearchedText';
import { TouchableHighlightEx } from '../Pressable/TouchableHighlightEx';
import { CourseCover } from './CourseCover';
import { useFollowedCourse } from './useFollowedCourse';

interface CourseBookmark {
  /** The course's id. */
  EntityId: string;
  Preview: CourseSummary;
}

type Props = Marking & {
  index?: number;
  /** The length of the list. */
  len?: number;
  language: Language;
  /** What was searched for is marked in the title. */
  isHighLighter?: boolean;
  containerStyle?: StyleProp<ViewStyle>;
} & ({ bookmark: true; item: CourseBookmark } | { bookmark?: false; item: CourseSummary });

const COVER = { width: 240, height: 136 };

const isUpcoming = ({ LiveStartDate, LiveEndDate }: CourseSummary) =>
  getLiveCourseType(LiveStartDate, LiveEndDate) === LIVE_SUB_BROAD_CAST_TYPE.Upcoming;

function BottomLine({ course }: { course: CourseSummary }) {
  useTheme();
  const { ViewCount, SubscribeNumber, LiveStartDate, Files } = course;
  if (isUpcoming(course)) {
    return (
      <View style={styles.bottom}>
        <Text numberOfLines={1} style={styles.count}>
          {strings('academy.reserved_count', { count: renderCount(SubscribeNumber ?? 0) })}
        </Text>
        <Text numberOfLines={1} style={styles.count}>
          {renderLiveTime(LiveStartDate)}
        </Text>
      </View>
    );
  }
  return (
    <View style={styles.bottom}>
      <Text numberOfLines={1} style={styles.count}>
        {Boolean(ViewCount) && strings('academy.view_count', { count: renderCount(ViewCount) })}
      </Text>
      {Boolean(Files?.length) && (
        <Text style={styles.count}>{strings('academy.chapters', { count: Files?.length })}</Text>
      )}
    </View>
  );
}

/** The row of a course in every list of courses. */
const CourseListItem = memo(function CourseListItem(props: Props) {
  useTheme();
  const { index, len, language, isHighLighter, searchValue, highlightWords, containerStyle } = props;
  const { EntityId: id, Preview: listed } = props.bookmark
    ? props.item
    : { EntityId: props.item.kqvId, Preview: props.item };
  const course = useFollowedCourse(listed);
  const open = () => openScene('courseDetail', { cId: id, row: course });
  const title = inEitherLanguage(course.Title, language);
  return (
    <TouchableHighlightEx accessibilityLabel={title} onPress={open}>
      <View style={[styles.row, index !== undefined && index + 1 === len && styles.last, containerStyle]}>
        <CourseCover
          course={course}
          status={statusOf(course)}
          isUpcoming={isUpcoming(course)}
          language={language}
          size={COVER}
        />
        <View style={styles.texts}>
          <SearchedText
            numberOfLines={2}
            style={styles.title}
            text={title}
            {...(isHighLighter && { searchValue, highlightWords })}
          />
          <BottomLine course={course} />
        </View>
      </View>
    </TouchableHighlightEx>
  );
});

export default CourseListItem;

interface WrapperProps extends Marking {
  data?: readonly CourseSummary[] | null;
  language: Language;
}

/** The first courses of a search result. */
export const CourseListItemWrapper = ({ data, ...props }: WrapperProps) => (
  <View>
    {data?.slice(0, SHOW_ITEM_COUNT).map((course) => (
      <CourseListItem key={course.kqvId} item={course} isHighLighter containerStyle={styles.inBlock} {...props} />
    ))}
  </View>
);

const styles = createStyles({
  row: {
    flexDirection: 'row',
    marginHorizontal: 16,
    paddingVertical: 16,
    borderBottomWidth: 0.5,
    borderBottomColor: '$borderColor2',
  },
  last: { borderBottomWidth: 0 },
  inBlock: { paddingTop: 12, paddingBottom: 0, borderBottomWidth: 0 },
  texts: { flex: 1, justifyContent: 'space-between', minHeight: 68, marginLeft: 12 },
  title: { ...FontStyles.style.bold, fontSize: 15, lineHeight: 21, color: '$fontColor2' },
  // On narrow phones the start of a broadcast takes a line of its own.
  bottom: { flexDirection: 'row', flexWrap: 'wrap', justifyContent: 'space-between', columnGap: 8 },
  count: { flexShrink: 1, fontSize: 11, lineHeight: 16, color: '$grayDarkFont3' },
});
