import { useCallback, useMemo, useState } from 'react';
import { useAskedLeave } from '../../../components/Form/useAskedLeave';
import { useKeptForm } from '../../../components/Form/useKeptForm';
import { useApiRequest } from '../../../components/LoadedPage/useApiRequest';
import type { StoreAnswer } from '../../../components/Survey/questionProps';
import * as rules from '../../../components/Survey/surveyRules';
import { api } from '../../../services/api';
import type { CareSurvey } from '../../../state/chronicPain/surveyRecords';
import { overNewest } from '../../../utils/overNewest';
import { showRootToast } from '../../../utils/rootToast';
import { useSending } from '../../../utils/useSending';

const SAVED = '修改成功';
const PAIN_OUT_OF_ORDER = '提交失败：疼痛最重程度需大于等于最轻程度';

const OPEN = 'Pending';
const NO_CORRECTIONS: rules.Corrections = {};

interface Held {
  /** The reply from which the cards were read. */
  survey: CareSurvey | null;
  cards: rules.Cards;
}

const cardsOf = ({ Template }: CareSurvey) => (Template ? rules.readCards(Template) : []);

/** A template stands for a survey that nobody has been sent. */
async function load(tId: string | undefined, sId: string | undefined): Promise<CareSurvey | null> {
  if (sId) return api.getSurveyById({ sId });
  const Template = await api.getSurveyTemplateById({ tId: tId ?? '' });
  return Template && { kqvId: '', Template };
}

/** A template or a sent survey. The doctor's corrections are kept until they are saved. */
export function useSurvey({ tId, sId }: { tId?: string; sId?: string }) {
  const request = useApiRequest(() => load(tId, sId), `${sId} ${tId}`);
  const survey = request.data;
  const [held, setHeld] = useState<Held>({ survey: null, cards: [] });
  if (survey !== held.survey) setHeld({ survey, cards: survey ? cardsOf(survey) : [] });
  // A confirmed survey stays closed, even when it could not be loaded again.
  const [isVerified, setVerified] = useState(false);

  const isOpen = Boolean(sId) && survey?.DoctorVerifyStatus === OPEN && !isVerified;

  /**
   * Without a key, kept corrections are neither loaded nor deleted. That is right while the survey is closed or could
   * not be loaded.
   */
  const key = isOpen ? `survey.${sId}` : '';
  const { values: corrections, change, hasChanged, forget } = useKeptForm(key, NO_CORRECTIONS);
  const cards = useMemo(
    () => (isOpen ? rules.correct(held.cards, corrections) : held.cards),
    [corrections, held.cards, isOpen],
  );
  const canSubmit = rules.canSubmit(cards);
  const onAnswer: StoreAnswer = useCallback(
    (place, answer) => {
      if (isOpen) change({ [rules.keyOf(place)]: answer });
      // What is tried out in a template is not kept.
      else setHeld((shown) => ({ ...shown, cards: rules.storeAnswer(shown.cards, place, answer) }));
    },
    [change, isOpen],
  );

  const [send, isSending] = useSending(async (verifies: boolean) => {
    if (!survey?.Template || !sId || !canSubmit) return;
    const close = () => {
      setVerified(true);
      return request.run();
    };
    const saves = !verifies || hasChanged;
    if (saves) {
      const newest = await overNewest(api.getSurveyById({ sId }), (read) => read);
      // The survey was closed meanwhile. The server then refuses the corrections and says so.
      if (newest.DoctorVerifyStatus !== OPEN) await close();
      const corrected = rules.correct(cardsOf(newest), corrections);
      if (!rules.isPainInOrder(survey.Template, corrected)) {
        showRootToast(PAIN_OUT_OF_ORDER);
        return;
      }
      const QnA = rules.answersToSend(corrected);
      const reply = await api.submitSurvey({ QnA, SurveyId: sId, pId: survey.Patient?.PatientId ?? '' });
      setHeld({ survey, cards: corrected });
      forget();
      if (!verifies) showRootToast(reply?.message || SAVED);
    }
    if (!verifies) return;
    const reply = await api.updateSubmitVerify({ SurveyId: sId });
    if (saves && reply?.message) showRootToast(reply.message);
    await close();
  });

  const leave = useAskedLeave(isOpen && hasChanged && !isSending, isSending ? undefined : forget);

  return {
    request,
    cards,
    isOpen,
    submitted: Boolean(sId) && survey?.Status === 'Submitted' && !isOpen,
    canSubmit,
    onAnswer,
    leave,
    confirm: () => void send(true),
    save: () => void send(false),
  };
}
