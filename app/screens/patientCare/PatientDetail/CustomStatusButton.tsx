/*
 * Renders a button that, when pressed, enters a follow-up session between the current user and one
 * patient and then opens its chat room. The press handler works in two phases: the async part
 * obtains the session and notes its unseen messages, and the function it returns does the
 * navigation and records the event. Handing that last step to useOpening instead of running it
 * directly keeps the request apart from the move to another scene.
 */
import { useSelector, useStore } from 'react-redux';
import { BottomButton } from '../../../components/button/BottomButton';
import { useOpening } from '../../../components/Control/useOpening';
import { useScene } from '../../../navigations/useScene';
import { analytics } from '../../../services/analytics';
import { api } from '../../../services/api';
import { PATIENTTYPE } from '../../../services/constants/content';
import { strings } from '../../../services/translations';
import { PARTICIPANTS_ROLE } from '../../../state/chat/chatConstants';
import { askNoted, noteUnseen } from '../../../state/chat/unseen';
import type { RootState } from '../../../state/rootReducer';
import { ShownError } from '../../../utils/shownError';

/** Opens the follow-up chat with the patient. */
export function CustomStatusButton({ patientId }: { patientId: string }) {
  const scene = useScene();
  const userId = useSelector(({ users }: RootState) => users.userId) ?? '';
  const { getState } = useStore<RootState>();
  const connect = useOpening(async () => {
    // Read from the store at press time, not through a selector, so the row is the current one and
    // changes to the sessions do not render the button again. Without a row, SessionId is
    // undefined.
    const row = getState().patientMessages.sessions.find(({ patient }) => patient?.pid === patientId);
    const asked = { SessionId: row?.SessionId, PatientId: patientId, SessionType: PATIENTTYPE.FOLLOWUP };
    const session = await askNoted(asked, row, () =>
      api.enterSessionByUserIds({
        Participants: [
          { PatientId: patientId, Role: PARTICIPANTS_ROLE.Patient },
          { DoctorId: userId, Role: PARTICIPANTS_ROLE.Doctor },
        ],
        Type: 'FollowUp',
        Take: 10,
      }),
    );
    // Without a session there is nothing to note or to open, so both later steps are skipped.
    if (!session) throw new ShownError(strings('common.fetchError'));
    // The request above marks the messages as read, although the doctor has not seen them yet.
    await noteUnseen({ ...session, PatientId: patientId });
    return () => {
      scene.open('patientChatRoom', { data: session.SessionId });
      analytics.onEvent('tap_patient_detail_connect');
    };
  });
  return (
    <BottomButton
      testID="connect_patient"
      active
      text={strings('patient.connect_patient')}
      onPress={() => void connect()}
    />
  );
}
