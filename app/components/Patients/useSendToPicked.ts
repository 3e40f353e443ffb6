/*
 * Sends a picker's content to the patients whose ids the store holds for it. A press either asks
 * in a dialog or sends at once; `useDelivery` then does the sending and may itself ask about an
 * earlier try. After a success come the toast, a short wait, the return to the scene `from` and
 * last the report.
 */
import { useDispatch, useSelector, useStore } from 'react-redux';
import type { SceneKey } from '../../navigations/sceneTable';
import { useScene } from '../../navigations/useScene';
import { EVENT_DIALOG_DATA } from '../../services/constants/analyticsLabels';
import { strings } from '../../services/translations';
import { getTemplates, syncFupTemplateUserCount } from '../../state/patientCare/actions';
import type { SelectPatientParams } from '../../state/patientCare/sceneParams';
import { quietly } from '../../state/requests';
import type { RootState } from '../../state/rootReducer';
import { showRootToast } from '../../utils/rootToast';
import { useSending } from '../../utils/useSending';
import { ShowConfirmDialog } from '../ConfirmDialog/ShowConfirmDialog';
import { coverUnseen } from '../Modal/coverScreen';
import { reportSending } from '../PatientCare/reportSending';
import { useDelivery } from './useDelivery';

const { Type, Page } = EVENT_DIALOG_DATA;

/** What can be sent, by the field that names it, as the usage statistics call it. */
const KINDS = {
  SurveyTemplateId: { type: Type.Survey, event: 'tap_survey_send_more_patient' },
  FeedItemId: { type: Type.Feed, event: 'tap_edu_send_more_Patient' },
  CourseId: { type: Type.Course, event: 'tap_edu_video_send' },
  TemplateId: { type: Type.FollowUp, event: undefined },
} as const;
/**
 * The first field of the payload decides, so the one that names the content must stand before any
 * others.
 */
const kindOf = (payload: object) => KINDS[Object.keys(payload)[0] as keyof typeof KINDS];

/** The doctor reads that it is sent before the picker closes. */
const READING_TIME = 1000;

/**
 * One shared array: a new `[]` from the selector would differ each time and cause needless
 * renders.
 */
const NOBODY: string[] = [];

/** Sends what a picker was opened with to the patients ticked, from the picker or from the search above it. */
export function useSendToPicked({
  picker,
  payload,
  requestApi,
  from,
  needConfirmDialog = true,
  dialogMessage,
  showRootToastText = strings('register.resend_success'),
}: SelectPatientParams & { picker: string }) {
  const dispatch = useDispatch();
  // Read when the report is made, without rendering again on each change of the store.
  const { getState } = useStore<RootState>();
  const scene = useScene();
  const PatientIds = useSelector(({ patientCare }: RootState) => patientCare.selectedPatientIds[picker] ?? NOBODY);

  const report = (count: number) => {
    const { event } = kindOf(payload);
    if (event) void reportSending(getState(), event, payload);
    if ('TemplateId' in payload) {
      dispatch(syncFupTemplateUserCount({ tId: payload.TemplateId, count }));
      dispatch(quietly(getTemplates({ skip: 0 })));
    }
  };

  const deliver = useDelivery(payload, requestApi);
  const [send] = useSending(async () => {
    // False means that the doctor dismissed the question and nothing was sent, so the picker stays
    // open and keeps its ticks.
    if (!(await deliver({ PatientIds }))) return;
    showRootToast(showRootToastText);
    // The cover of `useSending` would soon say "Loading" below these words.
    const { remove } = coverUnseen();
    // The cover goes first, so that it does not lie over the scene returned to.
    setTimeout(() => {
      remove();
      scene.returnTo(from as SceneKey);
      report(PatientIds.length);
    }, READING_TIME);
  });

  return {
    number: PatientIds.length,
    onPressSend() {
      if (!needConfirmDialog) return void send();
      const eventData = { Type: kindOf(payload).type, Page: Page.selectPatient };
      ShowConfirmDialog.show({
        message: dialogMessage?.(PatientIds.length),
        eventData,
        // The other ways out of the dialog send nothing from here.
        onRightPress: () => void send(),
      });
    },
  };
}
