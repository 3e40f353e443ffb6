/*
 * Draws the text part of a course: the description in the current language, then a few related
 * courses, then the card of the teacher. The last two are left out for patient education, and also
 * when there is nothing to put in them. Pressing the teacher opens that person's scene.
 */
import { Text, View } from 'react-native';
import { useSelector } from 'react-redux';
import { VideoCard } from '../../../components/Academy/VideoCard';
import { SubjectUserCard } from '../../../components/FeedDetail/SubjectUserCard';
import { useTheme } from '../../../context/ThemeManager';
import { openScene } from '../../../navigations/navigation';
import type { Language } from '../../../services/constants/locale';
import { strings } from '../../../services/translations';
import type { CourseDetail } from '../../../state/academy/courseDetail';
import type { CourseSummary } from '../../../state/academy/courseSummary';
import type { RootState } from '../../../state/rootReducer';
import { createStyles } from '../../../theme/styleSheet';
import { CourseDescHtml } from './CourseDescHtml';

/**
 * An upper bound, not a fixed number: of six related courses the first four are shown, of two
 * both.
 */
const MOST_RELATED = 4;

interface Props {
  course: CourseDetail;
  related: readonly CourseSummary[];
  language: Language;
  /** The description alone. */
  isFromPatientEdu?: boolean;
}

/**
 * Exported because DetailContent puts the same heading above the description when it shows no
 * tabs.
 */
export function CourseTitle({ title }: { title: string }) {
  useTheme();
  return (
    <Text accessibilityRole="header" style={styles.title}>
      {title}
    </Text>
  );
}

/**
 * Has no empty state of its own. The caller checks the length first, so the heading never stands
 * above an empty list.
 */
const RelatedCourseList = ({ data, language }: { data: readonly CourseSummary[]; language: Language }) => (
  <View style={styles.related}>
    {data.slice(0, MOST_RELATED).map((item) => (
      <VideoCard key={item.kqvId} item={item} language={language} containerStyle={styles.card} />
    ))}
  </View>
);

/** What a course is about, what goes with it, and who teaches. */
export function CourseIntroduction({ course, related, language, isFromPatientEdu }: Props) {
  useTheme();
  const userId = useSelector(({ users }: RootState) => users.userId);
  // Undefined when the course has no SubjectUser. The check below goes through Boolean(), which
  // does not narrow the type, so the assertion on memberId is needed there and holds only behind
  // that check. Boolean() also keeps a falsy id, such as an empty string, from being rendered as a
  // bare child of a View.
  const memberId = course.SubjectUser?.MemberId;
  return (
    <View>
      <CourseDescHtml htmlContent={course.HtmlContent?.[language]} />
      {!isFromPatientEdu && related.length > 0 && (
        <>
          <CourseTitle title={strings('academy.related_courses')} />
          <RelatedCourseList data={related} language={language} />
        </>
      )}
      {!isFromPatientEdu && Boolean(memberId) && (
        <SubjectUserCard
          memberId={memberId!}
          language={language}
          myUserId={userId}
          onPressSubjectUser={(id) => openScene('friendDetail', { id })}
        />
      )}
    </View>
  );
}

const styles = createStyles({
  title: {
    paddingHorizontal: 16,
    paddingTop: 16,
    fontSize: 16,
    lineHeight: 22,
    fontWeight: '500',
    color: '$fontColor2',
  },
  related: { flexDirection: 'row', flexWrap: 'wrap', justifyContent: 'space-between', rowGap: 16, padding: 16 },
  card: { backgroundColor: '$backgroundColor' },
});
