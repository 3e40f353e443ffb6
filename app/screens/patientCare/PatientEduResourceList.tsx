/*
 * Shows the material a doctor can give to patients in two tabs, articles and video courses, with a
 * bar of topics inside each. The screen builds the tab entries and hands every one its kind and
 * the target; the tab page then loads its own topics and makes its own row renderer from these.
 * The screen also remembers which tab is open, because the search button in the navigation bar
 * looks through that kind alone.
 */
import { useState } from 'react';
import { View } from 'react-native';
import { withRelatedTagBar } from '../../components/ArticleList/withRelatedTagBar';
import { useApiRequest } from '../../components/LoadedPage/useApiRequest';
import { EduResourceList } from '../../components/PatientCare/EduResourceList';
import { type EduKind, isVideoKind, useEduRows } from '../../components/PatientCare/useEduRows';
import { type TabPageProps, TabViewNavbar } from '../../components/ScrollableTabView/TabViewNavbar';
import { useTheme } from '../../context/ThemeManager';
import { useLanguage } from '../../context/useLanguage';
import { openScene } from '../../navigations/navigation';
import { api } from '../../services/api';
import { FEATURED } from '../../services/constants/featured';
import { strings } from '../../services/translations';
import type { EducationTarget } from '../../state/patientCare/sceneParams';
import { Images } from '../../theme/images';
import { createStyles } from '../../theme/styleSheet';

/**
 * Wrapped once at module level: calling the wrapper during a render would give React a new
 * component type each time, and the list would be mounted afresh and lose its state.
 */
const TopicLists = withRelatedTagBar(EduResourceList);
/** In the bar of the topics the doctor's own material comes second. */
const OWN = 1;

/**
 * What a tab entry carries in its data field and the tab page gets back as its data prop.
 */
interface KindPage {
  code: EduKind;
  target: EducationTarget;
}

/** All material of one kind, behind a bar of topics. */
function KindOfMaterial({ data: { code, target } }: TabPageProps<KindPage>) {
  // Topics are undefined until the request has answered, so the bar starts with an empty array;
  // empty entries in the answer are filtered out as well.
  const { data: topics, loading } = useApiRequest(() => api.getEventsBySpotCode({ code }));
  // Counts how often the doctor's own tab has been opened. It goes down to the list as a prop, so
  // every visit changes what the list receives.
  const [ownVisits, setOwnVisits] = useState(0);
  const renderItem = useEduRows(code, target);
  const isVideo = isVideoKind(code);
  return (
    <View style={styles.page}>
      <TopicLists
        relatedTags={(topics ?? []).filter(Boolean)}
        loading={loading}
        fromSpot
        showSecond
        secondLabel={isVideo ? strings('patient.my_videos') : strings('patient.my_articles')}
        analyticsEvent={isVideo ? 'tap_edu_video' : 'tap_edu_resource_list_tag'}
        onChangeTab={({ to }) => {
          // Going from tab 0 to 1, back, and to 1 again takes the count from 0 to 1 to 2; changes
          // to other tabs leave it alone.
          if (to === OWN) setOwnVisits(ownVisits + 1);
        }}
        code={code}
        renderItem={renderItem}
        ownVisits={ownVisits}
      />
    </View>
  );
}

/** What doctors hand to their patients: articles and videos, for one chat or for patients who are then picked. */
export default function PatientEduResourceList({ currentSessionId, isFromChronicStudio }: EducationTarget) {
  useTheme();
  const language = useLanguage();
  // Index of the open tab, which is also the index into codes.
  const [page, setPage] = useState(0);
  const target = { currentSessionId, isFromChronicStudio };
  // Codes and titles are matched by position, so both arrays must keep the same order.
  const codes: EduKind[] = [FEATURED.ResourcesClassify, FEATURED.PatientCourseCategory];
  const titles = [strings('me.article'), strings('academy.video_course')];
  return (
    <View style={styles.page}>
      <TabViewNavbar
        language={language}
        types={codes.map((code, index) => ({
          key: code,
          title: titles[index],
          testID: `edu_kind_${index}`,
          component: KindOfMaterial,
          data: { code, target },
        }))}
        navProps={{
          imageSourceRight: Images.nav.searchIcon,
          rightLabel: strings('common.search'),
          // With the second tab open, page is 1 and the search gets the code of the video courses,
          // along with the same target that the rows use.
          onPressRight: () => openScene('searchEduResourceList', { code: codes[page], ...target }),
        }}
        onTabChange={setPage}
      />
    </View>
  );
}

const styles = createStyles({ page: { flex: 1, backgroundColor: '$backgroundColor' } });
