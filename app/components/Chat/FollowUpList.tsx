/*
 * Connects the doctor's follow-up chats in the store to the shared `SessionList`. The selectors
 * supply the sessions, their loading status and the paging position; the list calls back to load a
 * page or to clear a chat's history, and both callbacks dispatch patient chat actions whose
 * results return through the same selectors.
 */
import { useDispatch, useSelector } from 'react-redux';
import { withNoInternet } from '../../hoc/withNoInternet';
import { PATIENTTYPE } from '../../services/constants/content';
import { EMPTY_TYPE } from '../../services/constants/lists';
import type { SessionQuery } from '../../state/chat/chatActions';
import { sessionsStatus } from '../../state/chat/chatHandlers';
import { getCountConsultationMessages } from '../../state/patientCare/actions';
import { patientChatActions } from '../../state/patientMessages/actions';
import { getPatientSessionsList } from '../../state/patientMessages/selectors';
import { ask } from '../../state/requests';
import type { RootState } from '../../state/rootReducer';
import { useSending } from '../../utils/useSending';
import { CommonImageEmpty } from '../Empty/CommonImageEmpty';
import { SessionList } from './SessionList';

const REFRESH_DELAY = 300;

/** The doctor's follow-up chats with patients. */
export const FollowUpList = withNoInternet(function FollowUpList({ willClose }: { willClose?: boolean }) {
  const dispatch = useDispatch();
  const sessions = useSelector(getPatientSessionsList);
  const status = useSelector(({ patientMessages }: RootState) => sessionsStatus(patientMessages));
  const sessionSkip = useSelector(({ patientMessages }: RootState) => patientMessages.sessionSkip);
  const currentUserId = useSelector(({ auth }: RootState) => auth.currentUserId);
  // `sType` comes after the spread, so a type in `page` can't replace it. A `skip` of 0 or none
  // means the first page, and that also fetches the unread count anew; a later page, such as
  // `skip` 20, leaves the count alone.
  const getSessions = (page: SessionQuery) => {
    dispatch(patientChatActions.getPatientSessions({ ...page, sType: PATIENTTYPE.FOLLOWUP }));
    // Chats may have been read on another device.
    if (!page.skip) dispatch(getCountConsultationMessages());
  };
  // `unread` travels with the session id into the action. `useSending` returns an array, of which
  // just the function is used here.
  const [clearHistory] = useSending((sessionId: string, unread?: number) =>
    ask(dispatch, patientChatActions.clearHistory(sessionId, unread)),
  );
  return (
    <SessionList
      sessions={sessions}
      status={status}
      sessionSkip={sessionSkip}
      currentUserId={currentUserId}
      getSessions={getSessions}
      clearHistory={clearHistory}
      routeKey="patientChatRoom"
      testID="patientChat_card"
      isPatient
      showSearchInput={false}
      ListEmptyComponent={<CommonImageEmpty type={EMPTY_TYPE.NoPatientChat} />}
      refreshDelay={REFRESH_DELAY}
      willClose={willClose}
    />
  );
});
