/*
 * Shows a page of articles with a navigation bar and a bar of related tags. One set of options,
 * built from the page's parameters and the user's id, feeds both the list here and the search
 * page, so both ask the same source. The wrapper around the exported page supplies relatedTags and
 * loading, which are passed on to the list.
 */
import { useRef } from 'react';
import { View } from 'react-native';
import { useSelector } from 'react-redux';
import { CommonArticleList } from '../../components/ArticleList/CommonArticleList';
import { initRelatedTags, type RelatedTagsProps } from '../../components/ArticleList/initRelatedTags';
import type { TagPagerHandle } from '../../components/ArticleList/TagPager';
import { withRelatedTagBar } from '../../components/ArticleList/withRelatedTagBar';
import { CommonNavBar, type CommonNavBarProps } from '../../components/NavBar/CommonNavBar';
import { useLanguage } from '../../context/useLanguage';
import { openScene } from '../../navigations/navigation';
import { api } from '../../services/api';
import { ORIGIN_TYPE_NAME } from '../../services/constants/lists';
import { strings } from '../../services/translations';
import type { RootState } from '../../state/rootReducer';
import { Images } from '../../theme/images';
import { createStyles } from '../../theme/styleSheet';

/**
 * Wrapped once, outside the component. Wrapping during a render would make a new component type
 * each time, and React would then mount the list anew and lose its state.
 */
const Articles = withRelatedTagBar(CommonArticleList);

export interface ArticleListParams {
  TagId?: string;
  SortCol?: string;
  title?: string;
  navBarProps?: Partial<CommonNavBarProps>;
}

/** The articles of a tag, and of each tag related to it. */
function ArticleList({ relatedTags, loading, ...params }: ArticleListParams & RelatedTagsProps) {
  useLanguage();
  // A null id becomes undefined, so the options hold either an id or nothing.
  const userId = useSelector(({ users }: RootState) => users.userId) ?? undefined;
  const bar = useRef<TagPagerHandle>(null);
  const { TagId, SortCol, title, navBarProps } = params;
  const options = {
    type: ORIGIN_TYPE_NAME.AcademyWithTagIds,
    fetchData: api.getNewsFeedByAllTagIds,
    isPostMethed: true,
    tagIds: [TagId],
    SortCol,
    userId,
  };
  const search = () => {
    // The tag selection is closed before the search page covers this one. The ref is null while
    // the list is not mounted, hence the optional call.
    bar.current?.closeSelect();
    openScene('academySearchList', { ...params, listComponent: CommonArticleList, props: options });
  };
  // navBarProps is spread last, so a caller can replace the title, the icon and even the search
  // handler. An empty title falls back to the general one, just like a missing one.
  return (
    <View style={styles.screen}>
      <CommonNavBar
        title={title || strings('me.article')}
        showShadowStyle={false}
        imageSourceRight={Images.nav.searchIcon}
        rightLabel={strings('common.search')}
        onPressRight={search}
        {...navBarProps}
      />
      <Articles
        ref={bar}
        {...options}
        relatedTags={relatedTags}
        loading={loading}
        analyticsEvent="tap_article_list_by_tag"
      />
    </View>
  );
}

export default initRelatedTags<ArticleListParams>(ArticleList);

const styles = createStyles({ screen: { flex: 1, backgroundColor: '$backgroundThirdColor' } });
