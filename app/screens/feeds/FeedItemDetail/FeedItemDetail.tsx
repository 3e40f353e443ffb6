import { useEffect, useEffectEvent, useRef, useState } from 'react';
import { Keyboard, type NativeScrollEvent, type NativeSyntheticEvent, View } from 'react-native';
import { useDispatch } from 'react-redux';
import { ActionSheet } from '../../../components/ActionSheet/ActionSheet';
import { CommentList } from '../../../components/Comment/CommentList';
import { AuthorLine } from './AuthorLine';
import { RemovedPage } from '../../../components/FeedDetail/RemovedPage';
import type { SubjectUserCardHandle } from '../../../components/FeedDetail/SubjectUserCard';
import { AboveKeyboard } from '../../../components/Form/AboveKeyboard';
import { report } from '../../../components/FeedCard/itemActions';
import { ListFooterComponent } from '../../../components/List/ListFooterComponent';
import { CommonNavBar } from '../../../components/NavBar/CommonNavBar';
import { useTheme } from '../../../context/ThemeManager';
import { useLanguage } from '../../../context/useLanguage';
import { type ConnectionProps, withNoInternet } from '../../../hoc/withNoInternet';
import { popScene } from '../../../navigations/navigation';
import { ifIphoneX } from '../../../platform/screen';
import { analytics } from '../../../services/analytics';
import { strings } from '../../../services/translations';
import { deleteItem, getComments, unshareItem } from '../../../state/feeds/actions';
import { ActivitiesType, FeedEntityType } from '../../../state/feeds/feedEnums';
import { DEFAULT_TAKE, LIST_PAGE_STATUS } from '../../../services/constants/lists';
import { Images } from '../../../theme/images';
import { createStyles } from '../../../theme/styleSheet';
import { BottomArea } from './BottomArea';
import type { DetailParams } from './detailParams';
import { DetailSkeleton } from './DetailSkeleton';
import { EducationArticle } from './EducationArticle';
import { ItemContent } from './ItemContent';
import { useCommentWriter } from './useCommentWriter';
import { isRepostWithNote, useFeedItem } from './useFeedItem';
import { useGuidedScroll } from './useGuidedScroll';

/** Reports how long the item was read. */
function useReadingTime(FeedItemId: string, isArticle: boolean, isMissing: boolean) {
  const tell = useEffectEvent((id: string, shownAt: number) => {
    if (isMissing) return;
    analytics.onWrapperAttrDurations(isArticle ? 'page_detail_Article' : 'page_detail_Post', id, shownAt);
  });
  useEffect(() => {
    const shownAt = Date.now();
    return () => tell(FeedItemId, shownAt);
  }, [FeedItemId]);
}

/** One item of the feeds in full: a post, an article, or what somebody passed on with a note. */
function FeedItemDetail(params: DetailParams & ConnectionProps) {
  useTheme();
  const language = useLanguage();
  const dispatch = useDispatch();
  const { FeedItemId, isFromPatientEdu } = params;
  const shown = useFeedItem(params, language);
  const { item, status, followed, toggleFollow } = shown;
  const scroll = useGuidedScroll({
    toComments: params.from === 'comment' && status === 'shown' && Boolean(item.CommentCount),
    toTranslation: params.scrollToTranslate,
  });
  const writer = useCommentWriter({
    item,
    gId: params.gId,
    language,
    onSend(CommentCount) {
      params.actionHandler?.({ FeedItemId, CommentCount });
      scroll.showLastComment();
    },
  });
  const subjectCard = useRef<SubjectUserCardHandle>(null);
  const [authorEnd, setAuthorEnd] = useState(Infinity);
  const [isAuthorAbove, setAuthorAbove] = useState(false);
  const isArticle = item.EntityType === FeedEntityType.Article;
  const isRemoved = status === 'removed';
  useReadingTime(FeedItemId, isArticle, isRemoved || status === 'failed');

  const follow = ({ nativeEvent }: NativeSyntheticEvent<NativeScrollEvent>) => {
    setAuthorAbove(nativeEvent.contentOffset.y > authorEnd);
    if (writer.isWriting && scroll.isByMember()) writer.close();
  };
  const write = (open: () => void) => {
    scroll.stop();
    open();
  };
  const refresh = () => {
    void shown.refresh();
    dispatch(getComments({ fId: FeedItemId, skip: 0, take: DEFAULT_TAKE }));
    if (item.SubjectUser?.MemberId) void subjectCard.current?.fetchProfile(item.SubjectUser.MemberId);
  };

  const remove = () => {
    dispatch(item.ActivityType === ActivitiesType.Share ? unshareItem(FeedItemId) : deleteItem(FeedItemId));
    popScene();
  };
  const showMenu = () => {
    Keyboard.dismiss();
    ActionSheet.show(
      item.CanDelete
        ? { itemTitles: [strings('common.del')], selectionCallbacks: [remove] }
        : {
            itemTitles: [followed ? strings('contact.unfollow') : strings('contact.follow'), strings('contact.report')],
            selectionCallbacks: [toggleFollow, () => report(FeedItemId)],
          },
    );
  };

  const failure = status === 'failed' && (
    <ListFooterComponent status={LIST_PAGE_STATUS.FAILED} onRefresh={shown.retry} />
  );
  const content = (
    <>
      <ItemContent
        shown={shown}
        language={language}
        isPlain={isFromPatientEdu}
        onAuthorLayout={({ nativeEvent: { layout } }) => setAuthorEnd(layout.y + layout.height)}
        setScrollHeight={scroll.setTranslationTop}
        subjectCard={subjectCard}
      />
      {failure}
    </>
  );
  const page = () => {
    const isEmpty = !item.Creator && !isRepostWithNote(item);
    if (status === 'loading' && (isEmpty || !params.row)) return <DetailSkeleton />;
    if (isRemoved || isEmpty) return failure || <RemovedPage language={language} />;
    if (isFromPatientEdu) {
      return (
        <EducationArticle refreshing={shown.isRefreshing} onRefresh={shown.refresh}>
          {content}
        </EducationArticle>
      );
    }
    return (
      <CommentList
        {...scroll.listProps}
        data={item}
        header={<View onLayout={scroll.measureHeader}>{content}</View>}
        refreshing={shown.isRefreshing}
        onRefresh={refresh}
        onScroll={follow}
        onPressComment={(comment) => write(() => writer.answer(comment))}
        setCanUpComment={scroll.stop}
      />
    );
  };

  const hasMenu = Boolean(item.Creator) && !isRemoved && !isFromPatientEdu;
  return (
    <View style={[styles.screen, !isFromPatientEdu && styles.aboveHomeBar]}>
      <CommonNavBar
        title={params.title || strings('common.details')}
        renderMiddleNavBar={isArticle && isAuthorAbove ? <AuthorLine item={item} language={language} /> : undefined}
        imageSourceRight={isFromPatientEdu ? undefined : Images.nav.more}
        rightLabel={strings('common.more')}
        onPressRight={hasMenu ? showMenu : undefined}
      />
      <AboveKeyboard>
        {/* Keyboards and screen readers come to the field before the comments, which are many. */}
        <View style={styles.upwards}>
          <BottomArea
            params={params}
            shown={shown}
            writer={writer}
            onWrite={(isBegun) => write(() => writer.write(isBegun))}
          />
          <View style={styles.page}>{page()}</View>
        </View>
      </AboveKeyboard>
    </View>
  );
}

export default withNoInternet(FeedItemDetail);

const styles = createStyles({
  screen: { flex: 1, backgroundColor: '$backgroundThirdColor' },
  aboveHomeBar: { paddingBottom: ifIphoneX(34, 0) },
  upwards: { flex: 1, flexDirection: 'column-reverse' },
  page: { flex: 1 },
});
