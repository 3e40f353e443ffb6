import { type ComponentType, useEffect } from 'react';
import { useDispatch, useSelector } from 'react-redux';
import { useStoreRequests } from '../components/LoadedPage/useStoreRequest';
import type { RoomProps } from '../screens/chat/room/roomProps';
import { useRoomVisit } from '../screens/chat/room/useRoomVisit';
import { PATIENTTYPE } from '../services/constants/content';
import type { PatientChatRoomParams } from '../state/chat/sceneParams';
import { getPracticeInfo } from '../state/chronicPain/actions';
import { patientChatActions } from '../state/patientMessages/actions';
import type { RootState } from '../state/rootReducer';

/** Turns the general chat room into one for a doctor and a patient. */
export const initPatientChat = (Room: ComponentType<RoomProps>) =>
  function PatientChatRoom({ data, consultationId, title }: PatientChatRoomParams) {
    const dispatch = useDispatch();
    const { userId, patientCareEnabled } = useSelector(({ users }: RootState) => users);
    const practiceInfo = useSelector(({ chronicPain }: RootState) => chronicPain.practiceInfo);
    const chat = useSelector(({ patientMessages }: RootState) => patientMessages);
    const { currentSessionId, messages, participants, loadEarlierMsg, loadingMessages } = chat;
    const { currentSession, consultationSessionData, phraseList, canAddPhrase } = chat;
    const ids = consultationId ? [consultationId] : [data ?? []].flat();

    const visit = useRoomVisit({
      ids,
      readChat: ({ patientMessages }) => patientMessages,
      isHeld: ({ patientMessages: { currentSessionId: sessionId, consultationSessionData: consultation } }) =>
        Boolean(sessionId) &&
        ids.includes((consultationId ? consultation.Consultation?.ConsultationId : sessionId) ?? ''),
      actions: patientChatActions,
      enter: () =>
        consultationId
          ? patientChatActions.enterSessionByConsultationId(consultationId)
          : patientChatActions.enterSession(ids),
    });
    useEffect(() => () => void dispatch(patientChatActions.removeChatRoomScene()), [dispatch]);
    // A chat that is opened without a connection is entered once there is one. Only then are these loaded.
    const { isOpen } = visit;
    const request = useStoreRequests();
    useEffect(() => {
      if (isOpen) request(getPracticeInfo(), patientChatActions.getPhrases(true));
    }, [request, isOpen]);

    return (
      <Room
        title={title}
        {...visit}
        userId={userId ?? ''}
        {...{ currentSessionId, messages, participants, loadEarlierMsg, loadingMessages }}
        actions={patientChatActions}
        care={{
          isConsultationChat: currentSession?.SessionType === PATIENTTYPE.CONSULATION,
          consultationSessionData,
          phraseList,
          canAddPhrase,
          patientCareEnabled,
          // Without an open practice, a doctor can answer what has begun, but cannot begin anything new.
          practiceInfo: patientCareEnabled ? practiceInfo : null,
        }}
      />
    );
  };
