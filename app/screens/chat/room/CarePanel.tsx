/*
 * Chooses what a doctor sees in the panel of a patient chat: the recorder, the phrases or the
 * further actions with the coupon window. Which panel is shown is up to the parent, and this
 * component asks for changes through `panels`. Only the coupon window and its price are state of
 * its own. What the doctor chooses leaves as a store action, as an opened scene or through
 * `writing`.
 */
import { useState } from 'react';
import { useDispatch } from 'react-redux';
import { ChatAccessory } from '../../../components/Chat/ChatAccessory';
import { ChatExtra } from '../../../components/Chat/ChatExtra';
import { ConsultationCouponModal } from './ConsultationCouponModal';
import { Recording } from '../../../components/Chat/Recording';
import { ShowConfirmDialog } from '../../../components/ConfirmDialog/ShowConfirmDialog';
import { WrapperModal } from '../../../components/Modal/WrapperModal';
import { useLanguage } from '../../../context/useLanguage';
import { openScene } from '../../../navigations/navigation';
import { analytics } from '../../../services/analytics';
import { strings } from '../../../services/translations';
import { type CouponToSend, patientChatActions } from '../../../state/patientMessages/actions';
import { ask } from '../../../state/requests';
import { useSending } from '../../../utils/useSending';
import { careScenes } from './careScenes';
import { finishRecording } from './finishRecording';
import type { CareRoom, RoomProps } from './roomProps';
import type { Panel, Panels } from './usePanels';
import type { Writing } from './useWriting';

interface Props extends Pick<RoomProps, 'currentSessionId' | 'participants'> {
  panel: Panel;
  panels: Panels;
  care: CareRoom;
  writing: Writing;
  onPressPhrase: (phrase: string) => void;
}

/** What a doctor can send to a patient beside what is typed. */
export default function CarePanel({
  panel,
  panels,
  care,
  writing,
  onPressPhrase,
  currentSessionId,
  participants,
}: Props) {
  const dispatch = useDispatch();
  const language = useLanguage();
  const { practiceInfo, isConsultationChat } = care;
  const chat = { SessionId: currentSessionId, participants };

  const [removePhrase] = useSending((id: string) => ask(dispatch, patientChatActions.removePhrase(id)));
  // Only asks for the switch. The phrases appear once the parent passes 'phrase' as `panel`, and
  // they then replace the further actions.
  const openPhrases = () => {
    analytics.onEvent('num_open_phrase');
    panels.toggle('phrase');
  };

  const [isCouponShown, setCouponShown] = useState(false);
  // Undefined means that nothing has been typed yet. An empty string is a field that was cleared.
  const [couponPrice, setCouponPrice] = useState<string>();
  // Opening and closing both go through here, so `panels` is told each time the coupon window
  // changes.
  const showCoupon = (isShown: boolean) => {
    panels.asyncModal(isShown);
    setCouponShown(isShown);
  };
  // Clearing the price first makes each opening start with the free coupon instead of the last
  // amount.
  const openCoupon = () => {
    analytics.onEvent('num_con_coupon');
    setCouponPrice(undefined);
    showCoupon(true);
  };
  // The window closes before the question appears, and the coupon is dispatched only on the right
  // button. After a refusal the doctor has to open the window again, which clears the price.
  const addCoupon = (coupon: CouponToSend) => {
    showCoupon(false);
    ShowConfirmDialog.show({
      message: `${strings('chat.confirm_coupon_title')}\n${strings('chronicPain.discounted_price')}: ￥${coupon.Value}`,
      onRightPress: () => dispatch(patientChatActions.addCouponMessage(coupon)),
    });
  };

  // The hooks all stand above these returns, because React needs the same hooks in each render
  // while `panel` may change.
  if (panel === 'audio')
    return (
      <Recording
        language={language}
        setIsRecording={(isRecording) => dispatch(patientChatActions.setIsRecording(isRecording))}
        onFinishRecordCallback={(voice) => finishRecording(writing, voice)}
      />
    );
  if (panel === 'phrase')
    return (
      <ChatAccessory
        language={language}
        phraseList={care.phraseList}
        canAddPhrase={care.canAddPhrase}
        onPressPhrase={onPressPhrase}
        onRemovePhrase={(id) => void removePhrase(id)}
        asyncModal={panels.asyncModal}
      />
    );
  // Any other panel ends up here. The spreads come first, so the props named after them win if a
  // name occurs twice. The survey list gets `panels.close` as its handler, so the panel closes
  // once a survey is sent from there.
  return (
    <>
      <ChatExtra
        {...writing}
        {...careScenes(care, chat)}
        patientCareEnabled={care.patientCareEnabled}
        isConsultationChat={isConsultationChat}
        isCareRegistration={!isConsultationChat}
        practiceInfo={practiceInfo}
        showPrescription={practiceInfo?.PrescriptionEnabled}
        showPharmacy={practiceInfo?.PharmacyEnabled}
        onPressPhraseBtn={openPhrases}
        onEnterSurvey={() => openScene('surveyTemplateList', { chat, actionHandler: panels.close })}
        onSendConsultationCoupon={openCoupon}
      />
      <WrapperModal transparent animationType="slide" visible={isCouponShown} onRequestClose={() => showCoupon(false)}>
        <ConsultationCouponModal
          currentSessionId={currentSessionId}
          price={couponPrice}
          setPrice={setCouponPrice}
          onHideCoupon={() => showCoupon(false)}
          addCoupon={addCoupon}
        />
      </WrapperModal>
    </>
  );
}
