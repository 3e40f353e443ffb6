import { useCallback, useState } from 'react';
import { Keyboard } from 'react-native';
import { useApiRequest } from '../../../components/LoadedPage/useApiRequest';
import type { StoreAnswer } from '../../../components/Survey/questionProps';
import * as rules from '../../../components/Survey/surveyRules';
import { api } from '../../../services/api';
import type { CareSurvey } from '../../../state/chronicPain/surveyRecords';
import { showRootToast } from '../../../utils/rootToast';
import { useSending } from '../../../utils/useSending';

const SAVED = '修改成功';
const PAIN_OUT_OF_ORDER = '提交失败：疼痛最重程度需大于等于最轻程度';

interface Held {
  /** The reply from which the cards were read. */
  survey: CareSurvey | null;
  cards: rules.Cards;
  somethingChanged: boolean;
}

/** A template stands for a survey that nobody has been sent. */
async function load(tId: string | undefined, sId: string | undefined): Promise<CareSurvey | null> {
  if (sId) return api.getSurveyById({ sId });
  const Template = await api.getSurveyTemplateById({ tId: tId ?? '' });
  return Template && { kqvId: '', Template };
}

/** A template or a sent survey, with the answers as the doctor corrects them until they are saved. */
export function useSurvey({ tId, sId }: { tId?: string; sId?: string }) {
  const request = useApiRequest(() => load(tId, sId), `${sId} ${tId}`);
  const survey = request.data;
  const [held, setHeld] = useState<Held>({ survey: null, cards: [], somethingChanged: false });
  if (survey !== held.survey) {
    setHeld({ survey, cards: survey?.Template ? rules.readCards(survey.Template) : [], somethingChanged: false });
  }
  // Closed for good, even when the closed survey could not be loaded.
  const [isVerified, setVerified] = useState(false);

  const isOpen = Boolean(sId) && survey?.DoctorVerifyStatus === 'Pending' && !isVerified;
  const canSubmit = rules.canSubmit(held.cards);

  const onAnswer: StoreAnswer = useCallback(
    (place, answer) =>
      setHeld((before) => ({
        ...before,
        cards: rules.storeAnswer(before.cards, place, answer),
        somethingChanged: true,
      })),
    [],
  );

  const [send, isSending] = useSending(async (verifies: boolean) => {
    if (!survey?.Template || !sId || !canSubmit) return;
    // The box that is left shows its answer as it is sent.
    Keyboard.dismiss();
    const saves = !verifies || held.somethingChanged;
    if (saves) {
      if (!rules.isPainInOrder(survey.Template, held.cards)) {
        showRootToast(PAIN_OUT_OF_ORDER);
        return;
      }
      const QnA = rules.answersToSend(held.cards);
      const reply = await api.submitSurvey({ QnA, SurveyId: sId, pId: survey.Patient?.PatientId ?? '' });
      if (!verifies) showRootToast(reply?.message || SAVED);
    }
    if (!verifies) return;
    const reply = await api.updateSubmitVerify({ SurveyId: sId });
    setVerified(true);
    if (saves && reply?.message) showRootToast(reply.message);
    await request.run();
  });

  return {
    request,
    cards: held.cards,
    isOpen,
    submitted: Boolean(sId) && survey?.Status === 'Submitted' && !isOpen,
    canSubmit,
    onAnswer,
    isSending,
    confirm: () => void send(true),
    save: () => void send(false),
  };
}
