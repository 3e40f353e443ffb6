import type { FEATURED } from '../../services/constants/featured';
import type { ChatParticipant } from '../chat/chatRecords';
import type { PatientRequest } from './actions';
import type { ConsultationStatus } from './careEnums';
import type { DiseaseTag } from './patientRecords';

export interface ConsultationListParams {
  /** The tab that is shown first: all, waiting, in progress, completed, closed. */
  initialPage?: number;
  /** Comes with the tab, which decides. */
  status?: ConsultationStatus;
}

/** Texts are shown as they are given. */
interface PickerTexts {
  /** What the doctor confirms before anything is sent to so many patients. */
  dialogMessage?: (patients: number) => string;
  /** "Send" without one. */
  btnText?: string;
  /** "Send successfully" without one. */
  showRootToastText?: string;
}

/** Lists other patients than the doctor's own. */
export interface ListedPatients {
  getPatientRequest?: PatientRequest;
  extraPayload?: { templateId?: string };
}

export interface SelectPatientParams extends PickerTexts, ListedPatients {
  /** What is sent to the patients picked. */
  payload: { SurveyTemplateId: string } | { FeedItemId: string } | { CourseId: string } | { TemplateId: string };
  /** Sends it: takes the payload together with `PatientIds`. Without one, `sendSurveyToPatients` does. */
  requestApi?: (body: never) => Promise<unknown>;
  /** The scene to return to once it is sent. */
  from: string;
  /** On, unless it is false. */
  needConfirmDialog?: boolean;
}

export interface MultipleSelectPatientParams extends PickerTexts {
  FeedItemId?: string;
  SurveyTemplateId?: string;
  CourseId?: string;
  TemplateId?: string;
  from: string;
  /** As for the picker of single patients. */
  requestApi?: SelectPatientParams['requestApi'];
}

/** From a picker the search gets all that the picker has: it shares the ticks, and sends as the picker does. */
export type SearchMyPatientsParams =
  | { fromSelect?: false }
  | ({ fromSelect: true; picker: string } & SelectPatientParams);

export interface AddDiseaseListParams {
  /** These cannot be added once more. */
  tags?: DiseaseTag[];
  /** Takes the disease to add. Where that is saved at once, it tells whether it has worked. */
  actionHandler: (disease: DiseaseTag) => void | Promise<boolean>;
  /** For the diagnoses of a prescription or a medication advice: goes back one step, without a toast. */
  fromPrescription?: boolean;
  /** Searches among the diseases with a diagnosis code. */
  enableDiagnosisCode?: boolean;
  placeholderText?: string;
}

export interface JoinGroupNoSelectorParams {
  pId: string;
  No?: string;
  updateAction: (joinGroupNo: string) => void;
}

/** Where material for patients goes: into a chat, or from the studio to patients who are then picked. */
export interface EducationTarget {
  currentSessionId?: string;
  isFromChronicStudio?: boolean;
}
export interface SearchEduResourceParams extends EducationTarget {
  code: typeof FEATURED.ResourcesClassify | typeof FEATURED.PatientCourseCategory;
}

/** A chat with a patient, for the screens that send something into it. */
export interface OpenChat {
  SessionId: string;
  participants: readonly ChatParticipant[];
}
/**
 * The chat above which a screen is opened. From the studio there is none. The store may hold another chat by the time
 * the screen sends something, so it must use this one.
 */
export interface AboveChat {
  chat: OpenChat | undefined;
}

export interface FollowUpPlanParams extends AboveChat {
  pId?: string;
  planId?: string;
  isFromCareChat?: boolean;
}
/** A template, or the plan of one patient. */
export interface FollowUpPlanDetailParams {
  tId?: string;
  planId?: string;
  isFromCareChat?: boolean;
  hiddenPatientTab?: boolean;
}
export interface ManagementPlanDetailParams {
  kqvId: string;
  title?: string;
  isShowSend?: boolean;
  /** The chat that it is sent into. */
  currentSessionId?: string;
}

/** A template by `tId`, or by `sId` what a patient has been sent. */
export interface SurveyDetailParams {
  title?: string;
  tId?: string;
  sId?: string;
  hideBottom?: boolean;
  /** The chat that a template is sent into; from the studio there is none. */
  chat?: OpenChat;
}
