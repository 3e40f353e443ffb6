import { useCallback, useEffect, useEffectEvent, useRef, useState } from 'react';
import type { NativeScrollEvent, NativeSyntheticEvent } from 'react-native';
import { View } from 'react-native';
import { useDispatch } from 'react-redux';
import { FeedItemPlaceholder } from '../../components/CustomPlaceholder/FeedItemPlaceholder';
import { EmptyWithoutButton } from '../../components/Empty/EmptyWithoutButton';
import { showAtOnce } from '../../components/Connection/showAtOnce';
import { type Entity, entityKey, EntityRow } from '../../components/EntityRow';
import { TextTabs } from '../../components/ScrollableTabView/TextTabs';
import { CustomFlatList } from '../../components/List/CustomFlatList';
import { ListFooterComponent } from '../../components/List/ListFooterComponent';
import type { ListHandle } from '../../components/List/listProps';
import { LoadingView } from '../../components/LoadingView';
import { CommonNavBar } from '../../components/NavBar/CommonNavBar';
import { share } from '../../components/ShareAction/ShareAction';
import { HeaderWithImageBackground } from '../../components/Tag/HeaderWithImageBackground';
import { checkIsDark, useTheme } from '../../context/ThemeManager';
import { useLanguage } from '../../context/useLanguage';
import { withNoInternet } from '../../hoc/withNoInternet';
import { authDecorator } from '../../navigations/authDecorator';
import { analytics } from '../../services/analytics';
import { LIST_PAGE_STATUS } from '../../services/constants/lists';
import { SHARE_TYPE } from '../../services/constants/share';
import { strings } from '../../services/translations';
import { getNameFromObj, inEitherLanguage, type NameByLanguage } from '../../services/translations/byLanguage';
import { addHistoryType, deleteHistoryType, followHotTag } from '../../state/feeds/actions';
import { ask } from '../../state/requests';
import { followTag, shareTagSocial, unFollowTag } from '../../state/tag/actions';
import type { Tag } from '../../state/tag/tagRecords';
import { NAV_BAR_HEIGHT } from '../../theme/adaptStyles';
import { Images } from '../../theme/images';
import { createStyles } from '../../theme/styleSheet';
import { MAP_PARAMS } from './tagKinds';
import { useTagContent } from './useTagContent';

/** Cards name the tag without a link while its page is open, and the statistics learn how long that was. */
function useTagVisit(TagId: string, detail?: Tag) {
  const dispatch = useDispatch();
  const nameOr = useEffectEvent((id: string) => detail?.Name?.zh || id);
  useEffect(() => {
    if (!TagId) return;
    const opened = Date.now();
    dispatch(addHistoryType(TagId));
    return () => {
      dispatch(deleteHistoryType(TagId));
      analytics.onWrapperAttrDurations('page_tagDetail_view', nameOr(TagId), opened);
    };
  }, [dispatch, TagId]);
}

export interface TagPageParams {
  TagId: string;
  /** The topic's name as the member has just read it. */
  tName?: NameByLanguage;
  TagType?: string;
}

/** The page of a topic: what it is, and a tab for each kind of content that carries it. */
function TagPageList({ TagId, tName }: TagPageParams) {
  const dark = checkIsDark(useTheme());
  const language = useLanguage();
  const dispatch = useDispatch();
  const content = useTagContent(TagId);
  const { detail, following, tabs, kind, rows } = content;
  useTagVisit(TagId, detail);

  const headerHeight = useRef(0);
  const [isPinned, setPinned] = useState(false);
  const list = useRef<ListHandle>(null);
  // A phone that a tab has sent to its first row can stop a pixel above it.
  const followScroll = ({ nativeEvent }: NativeSyntheticEvent<NativeScrollEvent>) =>
    setPinned(headerHeight.current > 0 && headerHeight.current - nativeEvent.contentOffset.y < NAV_BAR_HEIGHT + 1);

  const row = kind && MAP_PARAMS[kind].row;
  const renderItem = useCallback(
    ({ item, index }: { item: Entity; index: number }) =>
      row ? <EntityRow kind={row} item={item} index={index} language={language} /> : null,
    [row, language],
  );

  const name = getNameFromObj(detail, language);
  if (content.loading) {
    return (
      <View style={styles.page}>
        <CommonNavBar title={name || inEitherLanguage(tName, language) || strings('common.loading')} />
        <LoadingView />
      </View>
    );
  }

  const withoutName = detail ? strings('group.no_content') : '';
  const title = name ? `# ${name}` : withoutName;
  const toggleFollow = authDecorator(async (isFollowing: boolean) => {
    if (!detail) return;
    const show = (isOn: boolean) => {
      content.setFollowing(isOn);
      dispatch(followHotTag(detail.kqvId));
    };
    await showAtOnce(show, !isFollowing, () => ask(dispatch, (isFollowing ? unFollowTag : followTag)(detail)));
  });
  const shareTag = () =>
    detail &&
    void share(detail, {
      isSelf: true,
      shareType: SHARE_TYPE.TagPageList,
      shareSocial: (report) => dispatch(shareTagSocial({ ...report, TagId: detail.kqvId })),
    });
  const shareButton = { rightLabel: strings('common.share'), onPressRight: shareTag };
  const header = {
    title,
    description: inEitherLanguage(detail?.Description, language),
    url: detail?.BackgroundFileNames?.[language],
    follow: following,
    showBtn: Boolean(name),
    onPress: toggleFollow,
    language,
  };

  if (!tabs.kinds.length) {
    return (
      <View style={styles.page}>
        <HeaderWithImageBackground {...header} />
        {content.hasFailed ? (
          <ListFooterComponent status={LIST_PAGE_STATUS.FAILED} onRefresh={content.refresh} />
        ) : (
          <EmptyWithoutButton />
        )}
      </View>
    );
  }

  const tabBar = (
    <TextTabs
      testID="tag_kind_"
      labels={tabs.kinds.map((one) => MAP_PARAMS[one].title())}
      active={tabs.selected}
      onPress={(index) => {
        // Each tab begins with its first row, right below the tabs.
        if (isPinned) list.current?.scrollToOffset({ offset: headerHeight.current - NAV_BAR_HEIGHT, animated: false });
        content.selectTab(index);
      }}
      style={styles.tabs}
    />
  );
  return (
    <View style={styles.page}>
      <CustomFlatList
        getInstance={list}
        data={rows}
        keyExtractor={entityKey}
        renderItem={renderItem}
        status={content.status}
        hideFooter={content.status === LIST_PAGE_STATUS.FINISH}
        refreshing={content.refreshing}
        onRefresh={content.refresh}
        onEndReached={content.more}
        scrollEventThrottle={16}
        onScroll={followScroll}
        ListHeaderComponent={
          <>
            <View onLayout={({ nativeEvent }) => void (headerHeight.current = nativeEvent.layout.height)}>
              <HeaderWithImageBackground {...header} {...shareButton} imageSourceRight={Images.common.event_share} />
            </View>
            {tabBar}
          </>
        }
        skeleton={<FeedItemPlaceholder itemCount={4} animate="fade" />}
      />
      {isPinned && (
        <View style={styles.pinned}>
          <CommonNavBar
            {...shareButton}
            title={title}
            showShadowStyle={false}
            imageSourceRight={dark ? Images.common.event_share : Images.nav.invite_share}
          />
          {tabBar}
        </View>
      )}
    </View>
  );
}

export default withNoInternet(TagPageList);

const styles = createStyles({
  page: { flex: 1, backgroundColor: '$backgroundColor' },
  tabs: {
    marginBottom: 12,
    borderBottomWidth: '$androidCardBorder',
    borderBottomColor: '$borderColor',
    backgroundColor: '$backgroundThirdColor',
  },
  pinned: { position: 'absolute', top: 0, left: 0, right: 0 },
});
