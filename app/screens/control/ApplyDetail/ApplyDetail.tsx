/*
 * Loads an application and shows it as a page: a card for the other side, the comment thread, a
 * field to write in, a menu and, when asked for, a status card over it all. The detail lives in
 * the store and is read by id, while the request only tells whether loading has succeeded; the
 * page needs both before it shows anything. Local state holds the name of the open card, and the
 * comments come from their own hook. Answers go through another hook, which gets the means to add
 * a comment to the thread and to close the card.
 */
import { useState } from 'react';
import { useSelector, useStore } from 'react-redux';
import { InputComment } from '../../../components/Comment/InputComment';
import { InvertedFlatList } from '../../../components/List/InvertedFlatList';
import { LoadedPage } from '../../../components/LoadedPage/LoadedPage';
import { useApiRequest } from '../../../components/LoadedPage/useApiRequest';
import { useTheme } from '../../../context/ThemeManager';
import { useLanguage } from '../../../context/useLanguage';
import { inEitherLanguage } from '../../../services/translations/byLanguage';
import {
  getApplicationDetails,
  getInboundUnreadNumber,
  getOutboundUnreadNumber,
} from '../../../state/opportunity/actions';
import type { ApplicationDetail } from '../../../state/opportunity/application';
import { ApplyStatus } from '../../../state/opportunity/opportunityTypes';
import { ask } from '../../../state/requests';
import type { RootState } from '../../../state/rootReducer';
import { createStyles } from '../../../theme/styleSheet';
import { useBeforePaint } from '../../../utils/useBeforePaint';
import { ApplicantComment } from './ApplicantComment';
import { ApplicantCard, ApplicantOpportCard } from './ApplicationCards';
import { ApplicationMenu } from './ApplicationMenu';
import { ApplyKeyboardAvoidingView } from './ApplyKeyboardAvoidingView';
import { OfferCard, OfferHandleCard } from './StatusCard';
import { cardOf, notifiedCards } from './statusCards';
import { useAnswers } from './useAnswers';
import { useApplicationComments } from './useApplicationComments';

interface Props {
  /**
   * The id of the application and not of a person: it is sent as aId and is the key of the detail
   * in the store.
   */
  applicantId: string;
  /** "Received" from the list of received applications. */
  from?: string;
  /** The kind of the notification that it was opened from. */
  notifyType?: string;
}

/** A notification can bring another application into the scene that is shown. */
export default function ApplyDetail(props: Props) {
  // The key makes React build a new component for another id, so an open card, the thread and the
  // request of the last application are not carried over.
  return <Application key={props.applicantId} {...props} />;
}

/**
 * In these two states nobody writes any more, and the comment field is left out.
 */
const CLOSED: (string | undefined)[] = [ApplyStatus.RepDeclined, ApplyStatus.OfferDeclined];

/** An application as its two sides follow it: how it stands, what they write, and their answers. */
function Application({ applicantId, from, notifyType }: Props) {
  useTheme();
  const language = useLanguage();
  // The store itself is needed because read looks at the state after waiting, when the values of
  // the render that started it may be old.
  const { dispatch, getState } = useStore<RootState>();
  const detail = useSelector(({ opportunity }: RootState) => opportunity.applicationDetail[applicantId]);
  // Holds a status name, from which the card's text is worked out on each render. Undefined means
  // that no card is open.
  const [card, setCard] = useState<string>();
  const thread = useApplicationComments(applicantId);
  // Used for the first loading and again when the menu opens. It reports a failure as false, which
  // the request turns into an error and the menu ignores, so the page stays as it was.
  const read = async () => {
    const outcome = await ask(dispatch, getApplicationDetails({ aId: applicantId, from }));
    if (outcome !== 'done') return false;
    // Loading an application marks its news as read, so the unread numbers have changed.
    const { IAmRep } = getState().opportunity.applicationDetail[applicantId] ?? {};
    // Each side has its own unread number, so only the one of the side that looks is asked for
    // again.
    dispatch(IAmRep ? getInboundUnreadNumber() : getOutboundUnreadNumber());
    return true;
  };
  const request = useApiRequest(
    async () => {
      // The true below is only a mark of success; the detail itself comes from the selector.
      if (!(await read())) throw new Error('The application could not be read');
      return true;
    },
    notifyType,
    // Somebody else may have decided it meanwhile.
    { isQuiet: true, staysCurrent: true },
  );
  const isRead = Boolean(request.data);
  useBeforePaint(() => {
    // The card's text is built from the detail, so it has to wait for the reading. A kind of
    // notification without an entry gives undefined, and no card opens.
    if (isRead) setCard(notifiedCards.get(notifyType));
  }, isRead);
  const answers = useAnswers(applicantId, {
    updateStateComments: thread.addOwn,
    closeModal: () => setCard(undefined),
  });

  // Nothing of an application shows, or can be done to it, before it has been read.
  const shown = request.data ? detail : undefined;
  // The page bears the name of the other side: the applicant's for a rep, the institution's for
  // the applicant.
  const otherSide = shown?.IAmRep ? shown.Applicant?.DisplayName : shown?.OpportunityInstitution?.Name;
  const status = shown?.Status?.Name;

  const renderPage = (data: ApplicationDetail) => {
    const Header = data.IAmRep ? ApplicantCard : ApplicantOpportCard;
    // Here the name means read-only, unlike the outer one, which says that the detail has been
    // loaded. A missing status counts as closed too.
    const isRead = !status || CLOSED.includes(status);
    return (
      <ApplyKeyboardAvoidingView header={<Header data={data} language={language} />} isRead={isRead}>
        <InvertedFlatList
          ref={thread.list}
          data={thread.comments}
          style={styles.thread}
          contentContainerStyle={styles.rows}
          keyExtractor={({ kqvId }) => kqvId}
          keyboardShouldPersistTaps="handled"
          scrollEventThrottle={16}
          refreshing={thread.isLoading}
          onPullToRefresh={thread.readOlder}
          renderItem={({ item }) => <ApplicantComment item={item} IAmRep={data.IAmRep} language={language} />}
        />
        {!isRead && (
          <InputComment
            {...thread.field}
            maxLength={200}
            testID="application_comment"
            autoFocus={false}
            dismiss={false}
            containerStyle={styles.field}
            addComment={(text) => void thread.send(text)}
          />
        )}
      </ApplyKeyboardAvoidingView>
    );
  };

  // Undefined when nothing has been read, no card is chosen or the chosen status has no card;
  // nothing is drawn over the page then.
  const text = shown && cardOf(card)?.(shown, language);
  // Always visible, because closing clears the state and takes the whole card away.
  const statusCard = text && {
    ...text,
    modalVisible: true,
    data: shown,
    language,
    closeModal: () => setCard(undefined),
  };
  // The request's own data is only the mark true, so it is replaced by the detail, or by null
  // while that may not be shown.
  return (
    <>
      <LoadedPage
        title={inEitherLanguage(otherSide, language)}
        request={{ ...request, data: shown ?? null }}
        renderPage={renderPage}
        rightChild={
          shown && (
            <ApplicationMenu
              detail={shown}
              answers={answers}
              onOpen={() => {
                // Neither call is awaited: the menu opens at once, and the page follows when the
                // answers arrive.
                void read();
                void thread.readLatest();
              }}
              onPressStatus={() => setCard(status)}
            />
          )
        }
      />
      {statusCard &&
        (shown.IAmRep ? (
          <OfferCard {...statusCard} />
        ) : (
          <OfferHandleCard {...statusCard} onLeftPress={answers.refuseOffer} onRightPress={answers.acceptOffer} />
        ))}
    </>
  );
}

const styles = createStyles({
  thread: { backgroundColor: '$backgroundThirdColor' },
  /** The list is inverted: this padding is below the last comment. */
  rows: { paddingTop: 16 },
  field: {
    marginVertical: 8,
    marginHorizontal: 12,
    borderTopWidth: 0,
    borderRadius: 25,
    backgroundColor: '$backgroundColor',
  },
});
