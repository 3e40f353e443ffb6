import { useDispatch, useSelector } from 'react-redux';
import { BottomButtonView } from '../../../components/button/BottomButtonView';
import { ShowConfirmDialog } from '../../../components/ConfirmDialog/ShowConfirmDialog';
import { currentScene, openScene, popToScene } from '../../../navigations/navigation';
import { analytics, ANALYTICS_EVENT } from '../../../services/analytics';
import { api } from '../../../services/api';
import { EVENT_DIALOG_DATA } from '../../../services/constants/analyticsLabels';
import { strings } from '../../../services/translations';
import { academyType, BOOKMARK_SERVICE_TYPE } from '../../../state/academy/contentTypes';
import { addPatientEduResourceMessage } from '../../../state/patientMessages/actions';
import type { RootState } from '../../../state/rootReducer';
import { Images } from '../../../theme/images';
import { createStyles } from '../../../theme/styleSheet';
import { showRootToast } from '../../../utils/rootToast';
import type { DetailParams } from './detailParams';
import type { useFeedItem } from './useFeedItem';

interface Props {
  params: DetailParams;
  shown: ReturnType<typeof useFeedItem>;
}

const eventData = { Type: EVENT_DIALOG_DATA.Type.Feed, Page: EVENT_DIALOG_DATA.Page.feedItemDetail };

/** Keeps the article among a doctor's resources for patients, and sends it to them. */
export function EducationBar({ params, shown }: Props) {
  const dispatch = useDispatch();
  const doctorId = useSelector(({ chronicPain }: RootState) => chronicPain.practiceInfo?.kqvId);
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

  const sendIntoChat = async () => {
    try {
      const reply = await api.shareFeedItemWithPatient({ FeedItemId, SessionId: params.currentSessionId ?? '' });
      if (reply?.Message) dispatch(addPatientEduResourceMessage(reply.Message));
      showRootToast(strings('register.resend_success'));
      popToScene('patientChatRoom');
    } catch (error) {
      showRootToast((error as Error).message);
    }
  };

  const onPressSendEduToPatient = () => {
    if (!isLoaded) return;
    const { eventId, eventLabel } = ANALYTICS_EVENT.tap_eduResource_sendPatient;
    analytics.onEventWithAttributes(eventId, eventLabel, { DoctorId: doctorId, FeedItemId });
    const message = strings('patient.confirm_send_article');
    if (params.isFromChronicStudio) {
      openScene('selectPatient', {
        payload: { FeedItemId },
        from: currentScene(),
        requestApi: api.shareFeedItemWithPatients,
        dialogMessage: message,
      });
    } else {
      ShowConfirmDialog.show({ message, eventData, onRightPress: () => void sendIntoChat() });
    }
  };

  return (
    <BottomButtonView
      hiddenLine
      leftIcon={bookmarkId ? Images.common.bookmarked : Images.common.bookmark}
      leftText={bookmarkId ? strings('feeds.added') : strings('feeds.addToMyArticles')}
      leftOnPress={onPressBookmarkEdu}
      leftStyle={styles.bookmark}
      rightText={strings('patient.send')}
      rightOnPress={onPressSendEduToPatient}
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
