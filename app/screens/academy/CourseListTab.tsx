/*
 * Connects the course tags in the store with a set of tabs: `TagTabs` gets the tags and a function
 * that dispatches their fetch, and each tab draws a `CourseList` for its tag. The `ref` is passed
 * through, so a parent can close the tag selection.
 */
import type { Ref } from 'react';
import { useDispatch, useSelector } from 'react-redux';
import type { TagPagerHandle } from '../../components/ArticleList/TagPager';
import { TagTabs } from '../../components/ArticleList/TagTabs';
import { CourseList } from '../../components/Course/CourseList';
import { getCourseTags } from '../../state/academy/actions';
import type { RootState } from '../../state/rootReducer';

/** All courses, and those of each tag that the academy's editors have chosen. */
export function CourseListTab({ ref }: { ref?: Ref<TagPagerHandle> }) {
  const dispatch = useDispatch();
  const courseTags = useSelector(({ academy }: RootState) => academy.courseTags);
  return (
    <TagTabs
      ref={ref}
      tags={courseTags}
      fetchTags={() => dispatch(getCourseTags())}
      renderList={(tag) => <CourseList TagId={tag} />}
      tabTestID="course_tabbar_"
    />
  );
}
