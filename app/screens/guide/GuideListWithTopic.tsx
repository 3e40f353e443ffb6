/*
 * Shows the guidelines of a topic under a bar of its related tags, with a search button that leads
 * to a search over the same source. One set of options describes how guidelines are fetched, and
 * both the list and the search page receive it. The related tags and their loading state come in
 * as props from the wrapper applied at the export.
 */
import { useRef } from 'react';
import { View } from 'react-native';
import { initRelatedTags, type RelatedTagsProps } from '../../components/ArticleList/initRelatedTags';
import type { TagPagerHandle } from '../../components/ArticleList/TagPager';
import { withRelatedTagBar } from '../../components/ArticleList/withRelatedTagBar';
import { GuideList, type GuideListProps } from '../../components/Guide/GuideList';
import { CommonNavBar } from '../../components/NavBar/CommonNavBar';
import { useTheme } from '../../context/ThemeManager';
import { useLanguage } from '../../context/useLanguage';
import { withNoInternet } from '../../hoc/withNoInternet';
import { openScene } from '../../navigations/navigation';
import { api } from '../../services/api';
import { strings } from '../../services/translations';
import { GUIDES_PAYLOAD_TYPE } from '../../state/academy/contentTypes';
import { Images } from '../../theme/images';
import { createStyles } from '../../theme/styleSheet';

/**
 * Wrapped once, outside the component: wrapping during a render would give a new component type
 * each time, and React would remount the list and lose its state.
 */
const GuidesOfTopic = withRelatedTagBar(GuideList);

interface Params {
  TagId: string;
  title?: string;
  SortCol?: string;
}

/** The guidelines of a topic and of each tag related to it. */
function GuideListWithTopic({ relatedTags, loading, ...params }: Params & RelatedTagsProps) {
  useTheme();
  useLanguage();
  const tabs = useRef<TagPagerHandle>(null);
  const { TagId, title, SortCol } = params;
  // The list and the search page share this object, so a change to the call, the payload type or
  // the sorting reaches both.
  const options: GuideListProps = {
    fetchApi: api.getGuidesByAllTagIds,
    payloadType: GUIDES_PAYLOAD_TYPE.GuidesWithTagIds,
    isPostMethed: true,
    tagIds: [TagId],
    SortCol,
  };
  // The tag selection is closed before the search page opens, so it is not still open on return.
  // The optional call skips this while the ref is empty.
  const search = () => {
    tabs.current?.closeSelect();
    openScene('academySearchList', {
      ...params,
      listComponent: GuideList,
      props: options,
      inputTestID: 'course_ware_search_input',
      btnTestID: 'course_ware_search_cancel',
    });
  };
  return (
    <View style={styles.screen}>
      <CommonNavBar
        title={title || strings('academy.guide')}
        showShadowStyle={false}
        imageSourceRight={Images.nav.searchIcon}
        rightLabel={strings('common.search')}
        onPressRight={search}
      />
      <GuidesOfTopic
        ref={tabs}
        {...options}
        relatedTags={relatedTags}
        loading={loading}
        analyticsEvent="tap_guide_list_by_tag"
      />
    </View>
  );
}

/**
 * initRelatedTags has to wrap the page directly, since it supplies relatedTags and loading;
 * callers pass just the Params.
 */
export default withNoInternet(initRelatedTags<Params>(GuideListWithTopic));

const styles = createStyles({ screen: { flex: 1, backgroundColor: '$backgroundThirdColor' } });
