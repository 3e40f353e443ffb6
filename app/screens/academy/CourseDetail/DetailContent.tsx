/*
 * Shows everything told about a course below its film. A course with only an introduction, or one
 * opened for patient education, gets a single scrolling page; the others get tabs for
 * introduction, clips, courseware and script. The texts share one scroll view with the header,
 * while courseware and script each fill the area on their own. The chosen clip comes from the
 * parent and decides which PDF and which script are shown.
 */
import { ScrollView, StyleSheet, View } from 'react-native';
import { useIsLocked } from '../../../components/Course/membersOnly';
import { TextTabs } from '../../../components/ScrollableTabView/TextTabs';
import { useTheme } from '../../../context/ThemeManager';
import { usePlacedState } from '../../../navigations/usePlace';
import type { Language } from '../../../services/constants/locale';
import { strings } from '../../../services/translations';
import { TAB_TYPE } from '../../../state/academy/contentTypes';
import type { CourseDetail } from '../../../state/academy/courseDetail';
import type { CourseSummary } from '../../../state/academy/courseSummary';
import { createStyles } from '../../../theme/styleSheet';
import type { ValueOf } from '../../../utils/valueOf';
import { CaptionTranslation } from './CaptionTranslation';
import { CourseBaseIntro } from './CourseBaseIntro';
import { CourseIntroduction, CourseTitle } from './CourseIntroduction';
import { CourseMenuList } from './CourseMenuList';
import { CourseWarePDF } from './CourseWarePDF';
import { Kept } from './Kept';

interface Props {
  course: CourseDetail;
  related: readonly CourseSummary[];
  language: Language;
  /** The clip that is chosen. */
  clipIndex: number;
  onChangeVideo: (index: number) => void;
  isFromPatientEdu?: boolean;
}

type Tab = ValueOf<typeof TAB_TYPE>;
const { Desc, Table, Courseware, Translation } = TAB_TYPE;

/** Slides and script are as much of a locked course as its films. */
const tabsOf = (
  { Files = [], AttachmentNum, CaptionNum }: CourseDetail,
  isLocked: boolean,
): { key: Tab; title: string }[] => [
  { key: Desc, title: strings('academy.introduction') },
  ...(Files.length > 1 ? [{ key: Table, title: strings('academy.catalog') }] : []),
  ...(AttachmentNum && !isLocked ? [{ key: Courseware, title: strings('academy.courseware') }] : []),
  ...(CaptionNum && !isLocked ? [{ key: Translation, title: strings('academy.script') }] : []),
];

/** All that is told of a course below its film. */
export function DetailContent({ course, related, language, clipIndex, onChangeVideo, isFromPatientEdu }: Props) {
  useTheme();
  // The key of the tab is stored, not its position, so the choice stays the same when another tab
  // appears or goes in front of it.
  const [chosen, setChosen] = usePlacedState<Tab>('tab', Desc);
  const introduction = (
    <CourseIntroduction course={course} related={related} language={language} isFromPatientEdu={isFromPatientEdu} />
  );
  const header = <CourseBaseIntro course={course} language={language} isFromPatientEdu={isFromPatientEdu} />;
  // Three clips with two attachments and no captions give introduction, catalog and courseware. If
  // that course is locked, courseware drops out and two tabs remain. A locked course with one clip
  // has the introduction alone and takes the plain page below.
  const tabs = tabsOf(course, useIsLocked(course));
  if (tabs.length === 1 || isFromPatientEdu) {
    return (
      <ScrollView style={styles.fill}>
        {header}
        <View style={styles.line} />
        {Boolean(course.HtmlContent?.[language]) && <CourseTitle title={strings('academy.introduction')} />}
        {introduction}
      </ScrollView>
    );
  }

  // Undefined when the course has no Files or the index is past their end. The courseware tab then
  // shows its empty picture.
  const clip = course.Files?.[clipIndex];
  // One element for two places: inside the scroll view for the text tabs, and fixed above the
  // content for the other two.
  const bar = (
    <View style={styles.tabs}>
      <TextTabs
        testID="course_tab_"
        labels={tabs.map(({ title }) => title)}
        active={tabs.findIndex(({ key }) => key === chosen)}
        onPress={(index) => setChosen(tabs[index].key)}
      />
    </View>
  );
  // Introduction and catalog scroll together with the header. A document gets the full height
  // instead, so the header is hidden with the scroll view.
  const isText = chosen === Desc || chosen === Table;
  // The sticky index 1 counts the children of the scroll view: the header is 0 and the bar is 1.
  // When the bar moves out, an empty View takes its place; with nothing there, the introduction
  // would become child 1 and stick. Kept builds each tab on its first showing, so a PDF is not
  // loaded before its tab is opened, and a tab left behind stays mounted.
  return (
    <>
      {!isText && bar}
      <Kept isShown={isText} style={styles.fill}>
        <ScrollView style={styles.fill} stickyHeaderIndices={[1]}>
          {header}
          {isText ? bar : <View />}
          <Kept isShown={chosen === Desc}>{introduction}</Kept>
          <Kept isShown={chosen === Table}>
            <CourseMenuList
              files={course.Files ?? []}
              activeIndex={clipIndex}
              onChangeVideo={onChangeVideo}
              language={language}
            />
          </Kept>
        </ScrollView>
      </Kept>
      <Kept isShown={chosen === Courseware} style={styles.fill}>
        <CourseWarePDF pdfFile={clip?.Attachment} />
      </Kept>
      <Kept isShown={chosen === Translation} style={styles.fill}>
        <CaptionTranslation translation={clip?.Caption?.Content} />
      </Kept>
    </>
  );
}

const styles = createStyles({
  fill: { flex: 1 },
  line: { height: StyleSheet.hairlineWidth, backgroundColor: '$borderColor2' },
  tabs: {
    borderBottomWidth: StyleSheet.hairlineWidth,
    borderBottomColor: '$borderColor2',
    backgroundColor: '$backgroundThirdColor',
  },
});
