/*
 * Shows the full list behind a module, with a bar of related tags and a way to search. EntityType
 * picks an entry of kinds, which holds the list component, the same list wrapped with the tag bar,
 * and their fixed props. Those are merged with the parameters of the scene into one props object.
 * The tabbed list here and the plain list in the search scene both get that object, so they fetch
 * by the same criteria.
 */
import { type ComponentType, type Ref, useRef } from 'react';
import { View } from 'react-native';
import { useSelector } from 'react-redux';
import { CommonArticleList } from '../../components/ArticleList/CommonArticleList';
import { initRelatedTags, type RelatedTagsProps } from '../../components/ArticleList/initRelatedTags';
import type { TagPagerHandle } from '../../components/ArticleList/TagPager';
import { withRelatedTagBar } from '../../components/ArticleList/withRelatedTagBar';
import { CourseList } from '../../components/Course/CourseList';
import { EmptyWithoutButton } from '../../components/Empty/EmptyWithoutButton';
import { GuideList } from '../../components/Guide/GuideList';
import { CommonNavBar } from '../../components/NavBar/CommonNavBar';
import { useTheme } from '../../context/ThemeManager';
import { useLanguage } from '../../context/useLanguage';
import { openScene } from '../../navigations/navigation';
import type { EventId } from '../../services/analytics/events';
import { api } from '../../services/api';
import { ORIGIN_TYPE_NAME } from '../../services/constants/lists';
import { strings } from '../../services/translations';
import { COURSE_PAYLOAD_TYPE, GUIDES_PAYLOAD_TYPE } from '../../state/academy/contentTypes';
import type { ListByTagIdsParams } from '../../state/academy/sceneParams';
import type { RootState } from '../../state/rootReducer';
import { Images } from '../../theme/images';
import { createStyles } from '../../theme/styleSheet';
import { AcademyExpertList } from './AcademyExpertList';

type BarProps = Partial<RelatedTagsProps> & {
  ref?: Ref<TagPagerHandle>;
  analyticsEvent?: EventId;
};

/** A list, the same list behind a bar of related tags, and the props for both. */
interface Kind {
  List: ComponentType<object>;
  Tabbed: ComponentType<BarProps>;
  /**
   * Fixed props of this list; the ones that depend on the scene are added on render.
   */
  options: object;
  analyticsEvent?: BarProps['analyticsEvent'];
}

/**
 * Pairs a list with its tabbed form. NoInfer makes the component alone settle Props, so options
 * that do not fit it fail to compile; the casts then let different lists share one type. It runs
 * while the module loads, because wrapping during a render would make a new component type each
 * time and React would remount the list.
 */
const kind = <Props extends object>(
  List: ComponentType<Props>,
  options: NoInfer<Props>,
  analyticsEvent?: Kind['analyticsEvent'],
): Kind => ({
  List: List as ComponentType<object>,
  Tabbed: withRelatedTagBar(List as ComponentType<object>) as ComponentType<BarProps>,
  options,
  analyticsEvent,
});

/** By the kind of their items. */
const kinds: Partial<Record<string, Kind>> = {
  Course: kind(
    CourseList,
    { payloadType: COURSE_PAYLOAD_TYPE.CoursesWithTagIds, fetchApi: api.getCourseByAllTagIds, isPostMethed: true },
    'tap_course_list_by_tag',
  ),
  Article: kind(
    CommonArticleList,
    { type: ORIGIN_TYPE_NAME.AcademyWithTagIds, fetchData: api.getNewsFeedByAllTagIds, isPostMethed: true },
    'tap_article_list_by_tag',
  ),
  Guide: kind(
    GuideList,
    { payloadType: GUIDES_PAYLOAD_TYPE.GuidesWithTagIds, fetchApi: api.getGuidesByAllTagIds, isPostMethed: true },
    'tap_guide_list_by_tag',
  ),
  User: kind(AcademyExpertList, {}),
};

/** The whole list behind a module of an academy. */
function ListByTagIds({ relatedTags, loading, ...params }: ListByTagIdsParams & RelatedTagsProps) {
  useTheme();
  useLanguage();
  // Turns a null id into undefined.
  const userId = useSelector(({ users }: RootState) => users.userId) ?? undefined;
  const bar = useRef<TagPagerHandle>(null);
  const { title, EntityType = '', tagIds, aId, SortCol } = params;
  // An EntityType that is absent or not in kinds gives undefined, and the page shows the empty
  // view in place of a list.
  const shown = kinds[EntityType];
  // Experts are fetched by academy and take none of the tag parameters. The other kinds get the
  // tags, the sort column and the member's id.
  const props = { ...shown?.options, ...(EntityType === 'User' ? { aId } : { tagIds, SortCol, userId }) };
  // Closes the tag selection before the search scene opens over it. The plain List is passed, so
  // the results come without the tag bar. With an unknown kind there is no bar to close and no
  // list to pass.
  const search = () => {
    bar.current?.closeSelect();
    openScene('academySearchList', { ...params, listComponent: shown?.List as ComponentType<never>, props });
  };
  return (
    <View style={styles.screen}>
      <CommonNavBar
        title={title}
        showShadowStyle={false}
        imageSourceRight={Images.nav.searchIcon}
        rightLabel={strings('common.search')}
        onPressRight={search}
      />
      {shown ? (
        <shown.Tabbed
          ref={bar}
          {...props}
          relatedTags={relatedTags}
          loading={loading}
          analyticsEvent={shown.analyticsEvent}
        />
      ) : (
        <EmptyWithoutButton />
      )}
    </View>
  );
}

/**
 * relatedTags and loading are not among the parameters of the scene; they are extra props of the
 * wrapped component.
 */
export default initRelatedTags<ListByTagIdsParams>(ListByTagIds);

const styles = createStyles({ screen: { flex: 1, backgroundColor: '$backgroundThirdColor' } });
