/*
 * Reports a refusal with its reason and may offer to write the prescription again. The new form is
 * filled from the patient among the chat's participants and refers to the refused prescription by
 * its id.
 */
import { Text } from 'react-native';
import { openScene } from '../../navigations/navigation';
import { strings } from '../../services/translations';
import { Images } from '../../theme/images';
import { createStyles } from '../../theme/styleSheet';
import { getUser } from '../../utils/members';
import type { CardProps } from '../Chat/rowProps';
import { Notice } from './Notice';
import { useIsAdvice } from './useIsAdvice';

/** A pharmacist has refused a prescription. The doctor can start a new one from it. */
export function PrescriptionReject(props: CardProps) {
  const { currentMessage, user, participants, currentSessionId, completed, prescriptionEnabled } = props;
  const { entityId, RejectReason = '' } = currentMessage;
  const isAdvice = useIsAdvice(entityId);
  const resubmit = () => {
    // The patient is looked up by the row's `user`, not by the sender of the message. If nobody
    // matches, the press does nothing.
    const patient = getUser(participants, user._id);
    if (!patient) return;
    // Only these six fields go to the form; the rest of the participant's record stays out of its
    // parameters.
    const { displayName, birthdate, gender, pid, pastHistory, allergies } = patient;
    const about = { displayName, birthdate, gender, pid, pastHistory, allergies };
    openScene('createPrescription', { ...about, chat: { SessionId: currentSessionId, participants }, pId: entityId });
  };
  // The link needs an open consultation, the right to prescribe and a prescription instead of an
  // advice. Otherwise `link` is `undefined` and `Notice` draws none, so `resubmit` cannot be
  // reached although it is still passed.
  return (
    <Notice
      {...props}
      icon={Images.patientCare.pain_triggers}
      title={strings('prescription.reject1')}
      link={!completed && prescriptionEnabled && !isAdvice ? strings('prescription.resubmit') : undefined}
      onPressLink={resubmit}
    >
      <Text style={styles.reason}>
        {strings('prescription.reason')}: {RejectReason}
      </Text>
    </Notice>
  );
}

const styles = createStyles({ reason: { fontSize: 14, lineHeight: 20, color: '$grayDarkFont2' } });
