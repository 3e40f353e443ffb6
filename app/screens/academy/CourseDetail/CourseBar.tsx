import { BottomButtonView } from '../../../components/button/BottomButtonView';
import { useSendToPatients } from '../../../components/PatientCare/useSendToPatients';
import { share } from '../../../components/ShareAction/ShareAction';
import { useDispatch } from 'react-redux';
import { analytics } from '../../../services/analytics';
import { EVENT_DIALOG_DATA } from '../../../services/constants/analyticsLabels';
import { SHARE_TYPE } from '../../../services/constants/share';
import { strings } from '../../../services/translations';
import { shareSocial } from '../../../state/academy/actions';
import { academyType } from '../../../state/academy/contentTypes';
import type { CourseDetail } from '../../../state/academy/courseDetail';
import type { EducationTarget } from '../../../state/patientCare/sceneParams';
import { Images } from '../../../theme/images';
import { createStyles } from '../../../theme/styleSheet';
import { getBookmarkProps, getVideoBookmarkProps } from '../../../utils/bookmarkButtons';
import { useBookmark } from '../../../utils/useBookmark';

interface Props {
  course: CourseDetail;
}

/** Bookmarks a course and shares it. */
export function CourseBar({ course }: Props) {
  const dispatch = useDispatch();
  const { kqvId: CourseId, BookmarkId } = course;
  const bookmark = useBookmark(academyType.Course, CourseId, { BookmarkId });
  return (
    <BottomButtonView
      {...getBookmarkProps(bookmark.isBookmarked)}
      leftOnPress={bookmark.press}
      rightIcon={Images.nav.share}
      rightText={strings('common.share')}
      rightTextStyle={styles.share}
      rightOnPress={() =>
        void share(course, {
          isSelf: true,
          shareType: SHARE_TYPE.Course,
          shareSocial: (report) => dispatch(shareSocial({ ...report, CourseId })),
        })
      }
    />
  );
}

/** Keeps a course among a doctor's videos for patients, and sends it to them. */
export function CourseEducationBar({ course, target }: Props & { target: EducationTarget }) {
  const { sendCourse } = useSendToPatients(target, EVENT_DIALOG_DATA.Page.courseDetail);
  const { kqvId, PatientResourceBookmarkId } = course;
  const bookmark = useBookmark(academyType.Course, kqvId, {
    BookmarkId: PatientResourceBookmarkId,
    forPatients: true,
  });
  const pressBookmark = () => {
    if (!bookmark.isBusy) analytics.onEvent(bookmark.isBookmarked ? 'num_edu_unbookmark' : 'num_edu_v_bookmark');
    bookmark.press();
  };
  return (
    <BottomButtonView
      hiddenLine
      {...getVideoBookmarkProps(bookmark.isBookmarked)}
      leftOnPress={pressBookmark}
      leftStyle={styles.keep}
      rightText={strings('patient.send')}
      rightOnPress={() => sendCourse(kqvId)}
      rightStyle={styles.send}
    />
  );
}

const styles = createStyles({
  share: { color: '$fontColor2' },
  keep: { justifyContent: 'flex-start', paddingLeft: 16 },
  send: {
    flex: 0,
    width: 165,
    // Beside it stands a long text.
    maxWidth: '40%',
    height: 40,
    minHeight: 40,
    marginRight: 16,
    borderRadius: 2,
    backgroundColor: '$btnTheme',
  },
});
