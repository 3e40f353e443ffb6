/*
 * Shows a course list under a navigation bar with a search button, in one of two forms. With a
 * `TagId` it is a list with a bar of related tags; without one it is the tabs of all courses. The
 * same `options` feed the tagged list and the search scene, so both ask for courses in the same
 * way.
 */
import { useRef } from 'react';
import { View } from 'react-native';
import { initRelatedTags, type RelatedTagsProps } from '../../components/ArticleList/initRelatedTags';
import type { TagPagerHandle } from '../../components/ArticleList/TagPager';
import { withRelatedTagBar } from '../../components/ArticleList/withRelatedTagBar';
import { CourseList, type CourseListProps } from '../../components/Course/CourseList';
import { CommonNavBar } from '../../components/NavBar/CommonNavBar';
import { useTheme } from '../../context/ThemeManager';
import { useLanguage } from '../../context/useLanguage';
import { withNoInternet } from '../../hoc/withNoInternet';
import { openScene } from '../../navigations/navigation';
import { api } from '../../services/api';
import { strings } from '../../services/translations';
import { COURSE_PAYLOAD_TYPE } from '../../state/academy/contentTypes';
import { Images } from '../../theme/images';
import { createStyles } from '../../theme/styleSheet';
import { CourseListTab } from './CourseListTab';

/**
 * Built once, outside the component. Built during a draw it would be a new component type each
 * time, and React would throw the list away and mount it anew.
 */
const CoursesOfTag = withRelatedTagBar(CourseList);

interface Params {
  TagId?: string;
  title?: string;
}

/** The courses of a tag and of each tag related to it; without a tag all courses. */
function CourseListWithTag({ relatedTags, loading, ...params }: Params & RelatedTagsProps) {
  useTheme();
  useLanguage();
  // One ref serves both forms, since only one of them is mounted at a time.
  const tabs = useRef<TagPagerHandle>(null);
  const { TagId, title } = params;
  // Without a tag this stays empty, and the search scene gets a `CourseList` with no restriction
  // from here.
  const options: CourseListProps = TagId
    ? {
        payloadType: COURSE_PAYLOAD_TYPE.CoursesWithTagIds,
        fetchApi: api.getCourseByAllTagIds,
        isPostMethed: true,
        tagIds: [TagId],
      }
    : {};
  const search = () => {
    tabs.current?.closeSelect();
    // `params` no longer holds `relatedTags` and `loading`, which were taken out above, so the
    // search scene receives only the scene's own parameters.
    openScene('academySearchList', { ...params, listComponent: CourseList, props: options });
  };
  return (
    <View style={styles.screen}>
      <CommonNavBar
        title={title || strings('academy.video_course')}
        showShadowStyle={false}
        imageSourceRight={Images.nav.searchIcon}
        rightLabel={strings('common.search')}
        onPressRight={search}
      />
      {TagId ? (
        <CoursesOfTag
          ref={tabs}
          {...options}
          relatedTags={relatedTags}
          loading={loading}
          analyticsEvent="tap_course_list_by_tag"
        />
      ) : (
        <CourseListTab ref={tabs} />
      )}
    </View>
  );
}

/**
 * `initRelatedTags` supplies `relatedTags` and `loading`, so whoever opens the scene passes just
 * `TagId` and `title`.
 */
export default withNoInternet(initRelatedTags<Params>(CourseListWithTag));

const styles = createStyles({ screen: { flex: 1, backgroundColor: '$backgroundThirdColor' } });
