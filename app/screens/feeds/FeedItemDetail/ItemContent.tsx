/*
 * Draws a feed item from the state that `useFeedItem` hands in as `shown`; likes, follows and
 * translations go back through the functions in that same object. A repost with a note leaves
 * early through a share card. All else runs through one layout, in which being an article or not
 * picks the title, author line and body. While the status is 'loading' the item may hold only what
 * the list row knew, so an article's text and the follow buttons wait.
 */
import type { ReactElement, Ref } from 'react';
import { type LayoutChangeEvent, View } from 'react-native';
import { useDispatch, useSelector } from 'react-redux';
import { AuthorLine } from './AuthorLine';
import { ArticleContent } from './ArticleContent';
import { FeedDetailContent } from './FeedDetailContent';
import { FeedInfoBar } from './FeedInfoBar';
import { FollowAuthor } from '../../../components/FeedDetail/FollowAuthor';
import { MedicalCaseCard } from '../../../components/FeedDetail/MedicalCaseCard';
import { OriginalArea } from './OriginalArea';
import { SubjectUserCard, type SubjectUserCardHandle } from '../../../components/FeedDetail/SubjectUserCard';
import { ShareFeedCard } from '../../../components/FeedCard/ShareFeedCard';
import { useTheme } from '../../../context/ThemeManager';
import { openScene } from '../../../navigations/navigation';
import type { Language } from '../../../services/constants/locale';
import { addHistoryType } from '../../../state/feeds/actions';
import { COPYRIGHT_TYPE, CreatorType, FeedEntityType } from '../../../state/feeds/feedEnums';
import type { RootState } from '../../../state/rootReducer';
import type { TagLabel } from '../../../state/tag/tagRecords';
import { createStyles } from '../../../theme/styleSheet';
import { TextSkeleton } from './DetailSkeleton';
import { isRepostWithNote, type useFeedItem } from './useFeedItem';

interface Props {
  shown: ReturnType<typeof useFeedItem>;
  language: Language;
  /** Without what belongs to the network of doctors. */
  isPlain?: boolean;
  /** Told the place of an article's author line. */
  onAuthorLayout: (event: LayoutChangeEvent) => void;
  /**
   * Handed on to `FeedDetailContent` alone, so nothing is reported through it for an article or a
   * repost with a note.
   */
  setScrollHeight: (offset: number) => void;
  /**
   * Stays empty where no card is drawn: for a plain item, a repost with a note, or an item without
   * a `SubjectUser`. Whoever holds the ref must allow for null.
   */
  subjectCard: Ref<SubjectUserCardHandle>;
}

function Tags({ data, language }: { data: readonly TagLabel[]; language: Language }) {
  const dispatch = useDispatch();
  const openTags = useSelector(({ feeds }: RootState) => feeds.tagTypeArr);
  return (
    <MedicalCaseCard
      data={data}
      language={language}
      tagTypeArr={openTags}
      containerStyle={styles.tags}
      onCardPress={(TagId, tName, TagType) => {
        openScene('tagPageList', { TagId, tName, TagType });
        dispatch(addHistoryType(TagId));
      }}
    />
  );
}

/** The item in full, with everything that stands above its comments. */
export function ItemContent({ shown, language, isPlain, subjectCard, ...told }: Props): ReactElement {
  useTheme();
  const { item, likers, followed, toggleFollow } = shown;
  const userId = useSelector(({ users }: RootState) => users.userId);
  const subjectId = item.SubjectUser?.MemberId;
  const isArticle = item.EntityType === FeedEntityType.Article;
  // Counts 'failed' and 'removed' as well as 'shown'. After a failed load an article therefore
  // gives up its skeleton and is drawn from the data at hand.
  const isWhole = shown.status !== 'loading';
  // Built once because both layouts below end up using it. Until the counts are known it is
  // transparent but still laid out, so what stands below does not jump when they arrive. A
  // `LikeCount` of 0 is known; only undefined hides the bar before the item is 'shown'.
  const infoBar = (
    <View style={!shown.hasCounts && styles.unknown}>
      <FeedInfoBar
        data={item}
        likeList={likers}
        language={language}
        onLikeCardPress={() => openScene('likeList', { FeedItemId: item.FeedItemId, LikeCount: item.LikeCount })}
      />
    </View>
  );

  // A share with an empty note does not pass this check and is drawn as the item itself. This
  // branch ignores `isPlain` and shows neither tags nor the subject's card.
  if (isRepostWithNote(item)) {
    return (
      <View style={styles.page}>
        <ShareFeedCard
          isShareTranslated
          pressCardDisabled
          item={item}
          language={language}
          showRightMenu={false}
          showFeedCardBottom={false}
          customStyles={repostStyles}
          translateAction={shown.translateNote}
          NoteTranslate={shown.noteTranslation}
        />
        {infoBar}
      </View>
    );
  }
  // With `isPlain` an article keeps only its title and body.
  return (
    <View style={styles.page}>
      {isArticle && <OriginalArea title={item.Title} isOriginal={item.ArticleType === COPYRIGHT_TYPE.Original} />}
      {isArticle && !isPlain && (
        <View style={styles.author} onLayout={told.onAuthorLayout}>
          <AuthorLine item={item} language={language} />
          {isWhole && (!item.CanDelete || item.CreatorType === CreatorType.Institution) && (
            <FollowAuthor followed={followed} onPress={toggleFollow} />
          )}
        </View>
      )}
      {isArticle && !isWhole ? (
        <TextSkeleton />
      ) : isArticle ? (
        <ArticleContent data={item} />
      ) : (
        <FeedDetailContent
          item={item}
          language={language}
          followed={followed}
          pressFollowBtn={isWhole ? toggleFollow : undefined}
          setScrollHeight={told.setScrollHeight}
        />
      )}
      {!isPlain && (
        <>
          {Boolean(item.Tags?.length) && <Tags data={item.Tags!} language={language} />}
          {infoBar}
          {subjectId && (
            <SubjectUserCard
              ref={subjectCard}
              memberId={subjectId}
              language={language}
              myUserId={userId}
              onPressSubjectUser={(id) => openScene('friendDetail', { id })}
            />
          )}
        </>
      )}
    </View>
  );
}

const styles = createStyles({
  page: { backgroundColor: '$backgroundThirdColor' },
  author: { flexDirection: 'row', alignItems: 'center', marginTop: 16 },
  tags: { marginTop: 16 },
  // Keeps its place.
  unknown: { opacity: 0 },
  repost: { marginBottom: 0 },
});
/**
 * Stands outside the component so that the card receives the same object at each render.
 */
const repostStyles = { cardContainer: styles.repost };
