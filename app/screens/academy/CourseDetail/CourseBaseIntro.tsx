import { Text, View } from 'react-native';
import { CourseLiveTips } from '../../../components/Course/CourseLiveTips';
import { Picture, type PictureSource } from '../../../components/Picture/Picture';
import { useTheme } from '../../../context/ThemeManager';
import type { Language } from '../../../services/constants/locale';
import { strings } from '../../../services/translations';
import { inEitherLanguage } from '../../../services/translations/byLanguage';
import type { CourseSummary } from '../../../state/academy/courseSummary';
import { LIVE_SUB_BROAD_CAST_TYPE } from '../../../state/academy/courseTypes';
import { Images } from '../../../theme/images';
import { createStyles } from '../../../theme/styleSheet';
import { renderCount } from '../../../utils/counts';
import { statusOf } from '../../../utils/courses';
import { getMinTime } from '../../../utils/durations';

interface Props {
  course: CourseSummary;
  language: Language;
  /** The title alone. */
  isFromPatientEdu?: boolean;
}

const Fact = ({ icon, children }: { icon: PictureSource; children: string }) => (
  <View style={styles.fact}>
    <Picture source={icon} style={styles.icon} />
    <Text style={styles.factText}>{children}</Text>
  </View>
);

/** What a course is called, how often it was seen, and how long it takes. */
export function CourseBaseIntro({ course, language, isFromPatientEdu }: Props) {
  useTheme();
  const { Title, ViewCount, Files = [] } = course;
  const status = statusOf(course);
  const seconds = Files.reduce((sum, file) => sum + ((file as { Length?: number }).Length ?? 0), 0);
  const { video_view, video_chapters, video_class } = Images.video;
  const title = inEitherLanguage(Title, language);
  return (
    <View style={styles.block}>
      {Boolean(title) && !isFromPatientEdu && status !== LIVE_SUB_BROAD_CAST_TYPE.Video && (
        <CourseLiveTips status={status} showSmall style={styles.tag} />
      )}
      <Text accessibilityRole="header" style={styles.title}>
        {title}
      </Text>
      {!isFromPatientEdu && (
        <View style={styles.facts}>
          {Boolean(ViewCount) && (
            <Fact icon={video_view}>{`${renderCount(ViewCount)} ${strings('academy.views')}`}</Fact>
          )}
          {Files.length > 1 && (
            <Fact icon={video_chapters}>{strings('academy.chapters', { count: Files.length })}</Fact>
          )}
          {seconds > 0 && <Fact icon={video_class}>{getMinTime(seconds)}</Fact>}
        </View>
      )}
    </View>
  );
}

const styles = createStyles({
  block: { paddingHorizontal: 16, paddingTop: 14, paddingBottom: 12, backgroundColor: '$backgroundThirdColor' },
  tag: { position: 'relative', top: 0, left: 0, marginBottom: 6 },
  title: { fontSize: 18, lineHeight: 26, fontWeight: '500', color: '$fontColor2' },
  facts: { flexDirection: 'row', flexWrap: 'wrap', columnGap: 20 },
  fact: { flexDirection: 'row', alignItems: 'center', marginTop: 8 },
  icon: { width: 16, height: 16, marginRight: 5 },
  factText: { fontSize: 12, lineHeight: 18, color: '$grayDarkFont3' },
});
