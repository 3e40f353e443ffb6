/*
 * Chooses the bar below a consultation from its status and type, from whether a decision is being
 * sent, and from whether the doctor accepted on this page. A waiting consultation can be declined
 * or accepted, a phone one in progress can be called or concluded, and a text one in progress or
 * complete may offer its chat. Both decisions pass through a confirmation dialog to `decide`, and
 * the bar changes once the record arrives with its new status.
 */
import { type ReactNode, useState } from 'react';
import { Linking, Text, View } from 'react-native';
import { CommonButton } from '../../../components/button/CommonButton';
import { ShowConfirmDialog } from '../../../components/ConfirmDialog/ShowConfirmDialog';
import { Picture } from '../../../components/Picture/Picture';
import { PressableOpacity } from '../../../components/Pressable/PressableOpacity';
import { openScene } from '../../../navigations/navigation';
import { ifIphoneX } from '../../../platform/screen';
import { analytics } from '../../../services/analytics';
import { BUTTON_THEME } from '../../../services/constants/controls';
import { strings } from '../../../services/translations';
import { CONSULTATION_STATUS } from '../../../state/patientCare/careEnums';
import type { ConsultationRecord } from '../../../state/patientCare/consultationRecord';
import { Images } from '../../../theme/images';
import { createStyles } from '../../../theme/styleSheet';
import { useDecision } from './useDecision';

const { WaitingDoctor, InProgress, Complete, Cancelled } = CONSULTATION_STATUS;

interface Props {
  data: ConsultationRecord;
  /** A link has opened the page, not the consultation's own chat. */
  isH5Link: boolean;
}

/** What the doctor can do with the consultation as it stands. */
export function ConsultingDetailBtn({ data, isH5Link }: Props) {
  const { Status, Type, kqvId: id, Patient } = data;
  const isPhone = Type === 'Phone';
  // Stays true even if the sending fails. The chat branch asks for `InProgress` or `Complete` as
  // well, so a failed acceptance alone brings up no chat button.
  const [hasAccepted, setAccepted] = useState(false);
  const [decide, isDeciding] = useDecision(data);

  const onAccept = () =>
    ShowConfirmDialog.show({
      title: strings('common.alert'),
      message: isPhone ? strings('patient.accept_phone_confirm') : strings('patient.accept_confirm'),
      // The event and the decision both wait for this press, so opening the dialog records and
      // sends nothing.
      onRightPress: () => {
        analytics.onEvent(isPhone ? 'tap_phone_consult_accept' : 'tap_consult_detail_accept');
        // Left false for a phone consultation, which has no chat to offer.
        setAccepted(!isPhone);
        void decide(InProgress);
      },
    });
  const onDecline = () =>
    ShowConfirmDialog.show({
      title: strings('common.alert'),
      message: isPhone ? strings('patient.decline_phone_confirm') : strings('patient.decline_confirm'),
      // No local flag is needed here, because a cancelled consultation matches none of the
      // branches below and its bar disappears.
      onRightPress: () => {
        analytics.onEvent(isPhone ? 'tap_phone_consult_rejected' : 'tap_consult_detail_rejected');
        void decide(Cancelled);
      },
    });

  // The record may already carry its new status while `useDecision` still waits to open the chat.
  // Keeping the two buttons, disabled, for that time prevents the chat button from flashing up
  // just before the page is replaced. A phone consultation has no such wait and follows its status
  // at once.
  if (Status === WaitingDoctor || (isDeciding && !isPhone)) {
    return (
      <Bar>
        <CommonButton
          testID="consultation_decline"
          buttonTheme={BUTTON_THEME.default}
          disabled={isDeciding}
          onPress={onDecline}
        >
          {strings('patient.decline')}
        </CommonButton>
        <CommonButton testID="consultation_accept" disabled={isDeciding} onPress={onAccept}>
          {strings('patient.accept')}
        </CommonButton>
      </Bar>
    );
  }

  if (isPhone && Status === InProgress) {
    // A phone consultation is ended by writing its conclusion, so this button opens that scene and
    // sends no status itself.
    const addAdvice = () => {
      analytics.onEvent('tap_consult_detail_addAdvice');
      openScene('doctorAdvice', { consultationId: id, status: Status, isPhoneConsultation: true });
    };
    return (
      <View>
        <Text style={styles.tip}>{strings('patient.in_progress_tip')}</Text>
        <Bar>
          <CallControl virtualPhone={Patient?.SecretNo} />
          <CommonButton testID="consultation_complete" onPress={addAdvice}>
            {strings('patient.close_consultation')}
          </CommonButton>
        </Bar>
      </View>
    );
  }

  // A doctor who was called away while accepting can open the chat from here.
  if (!isPhone && (Status === InProgress || Status === Complete) && (isH5Link || hasAccepted)) {
    // The button reads the same in both states, and only the event tells them apart.
    const enterChatRoom = () => {
      analytics.onEvent(Status === Complete ? 'tap_consult_detail_complete' : 'tap_consult_detail_inprogress');
      openScene('patientChatRoom', { consultationId: id });
    };
    return (
      <Bar>
        <CommonButton testID="consultation_chat" onPress={enterChatRoom}>
          {strings('patient.wait_btn')}
        </CommonButton>
      </Bar>
    );
  }
  // Reached by a cancelled consultation, by a completed phone one, and by an accepted text one
  // that was neither opened from a link nor accepted on this page.
  return null;
}

const Bar = ({ children }: { children: ReactNode }) => <View style={styles.bar}>{children}</View>;

/** Calls the patient by the number that stands for theirs. */
function CallControl({ virtualPhone }: { virtualPhone?: string }) {
  // Asks first whether the device can open the address at all, and ends without an event if it
  // can't. The event is recorded before the call is opened, so it counts attempts and not calls
  // that came about. A rejection from either step is swallowed where the button calls this.
  const onCallPhone = async () => {
    // The empty fallback serves the type only, as the button is disabled without a number.
    const address = strings('common.call_phone', { phone: virtualPhone ?? '' });
    if (!(await Linking.canOpenURL(address))) return;
    analytics.onEvent('tap_phone_consult_tel');
    await Linking.openURL(address);
  };
  return (
    <PressableOpacity
      testID="consultation_call"
      disabled={!virtualPhone}
      style={[styles.call, !virtualPhone && styles.noNumber]}
      onPress={() => void onCallPhone().catch(() => undefined)}
    >
      <Picture source={Images.chronicPain.phone_call} style={styles.callIcon} />
      <Text numberOfLines={1} style={styles.callText}>
        {strings('patient.phone_contact')}
      </Text>
    </PressableOpacity>
  );
}

/**
 * The bottom padding of `bar` is 8 + 34 = 42 where `ifIphoneX` picks its first value and 8
 * elsewhere.
 */
const styles = createStyles({
  bar: {
    flexDirection: 'row',
    gap: 12,
    paddingTop: 8,
    paddingHorizontal: 16,
    paddingBottom: 8 + ifIphoneX(34, 0),
    borderTopWidth: 0.5,
    borderTopColor: '$borderColor2',
    backgroundColor: '$backgroundThirdColor',
  },
  tip: {
    paddingVertical: 10,
    paddingHorizontal: 16,
    fontSize: 13,
    lineHeight: 18,
    color: '$fontColor2',
    backgroundColor: '$toastBlue',
  },
  call: { flex: 1.3, flexDirection: 'row', alignItems: 'center', justifyContent: 'center', height: 48 },
  noNumber: { opacity: 0.4 },
  callIcon: { width: 20, height: 20, marginRight: 6 },
  callText: { flexShrink: 1, fontSize: 16, lineHeight: 22, color: '$fontColor' },
});
