import { BottomButtonView } from '../../../components/button/BottomButtonView';
import { useSendToPatients } from '../../../components/PatientCare/useSendToPatients';
import { analytics } from '../../../services/analytics';
import { EVENT_DIALOG_DATA } from '../../../services/constants/analyticsLabels';
import { strings } from '../../../services/translations';
import { academyType, BOOKMARK_SERVICE_TYPE } from '../../../state/academy/contentTypes';
import { Images } from '../../../theme/images';
import { createStyles } from '../../../theme/styleSheet';
import type { DetailParams } from './detailParams';
import type { useFeedItem } from './useFeedItem';

interface Props {
  params: DetailParams;
  shown: ReturnType<typeof useFeedItem>;
}

/** Keeps the article among a doctor's resources for patients, and sends it to them. */
export function EducationBar({ params, shown }: Props) {
  const { sendArticle } = useSendToPatients(params, EVENT_DIALOG_DATA.Page.feedItemDetail);
  const { FeedItemId, PatientResourceBookmarkId: bookmarkId } = shown.item;
  const isLoaded = shown.status === 'shown';

  const onPressBookmarkEdu = () => {
    if (!isLoaded) return;
    analytics.onEvent(bookmarkId ? 'num_edu_article_unmark' : 'num_edu_article_mark');
    void shown.sendBookmark({
      ...(bookmarkId
        ? { apiType: BOOKMARK_SERVICE_TYPE.UnBookMark, params: { BookmarkId: bookmarkId, PatientResource: true } }
        : {
            apiType: BOOKMARK_SERVICE_TYPE.AddBookMark,
            params: { EntityId: FeedItemId, EntityType: academyType.Article, PatientResource: true },
          }),
      bookmarkId,
      isFromPatientEdu: true,
    });
  };

  return (
    <BottomButtonView
      hiddenLine
      leftIcon={bookmarkId ? Images.common.bookmarked : Images.common.bookmark}
      leftText={bookmarkId ? strings('feeds.added') : strings('feeds.addToMyArticles')}
      leftOnPress={onPressBookmarkEdu}
      leftStyle={styles.bookmark}
      rightText={strings('patient.send')}
      rightOnPress={() => isLoaded && sendArticle(FeedItemId)}
      rightStyle={styles.send}
      rightTextStyle={styles.sendText}
    />
  );
}

const styles = createStyles({
  bookmark: { justifyContent: 'flex-start', paddingLeft: 16 },
  send: {
    flex: 0,
    width: 156,
    height: 40,
    minHeight: 40,
    marginRight: 16,
    borderRadius: 2,
    backgroundColor: '$btnTheme',
  },
  sendText: { fontSize: 16 },
});
