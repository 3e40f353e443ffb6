import { strings } from '../../services/translations';
import { CONSULTATION_STATUS, type ConsultationStatus } from '../../state/patientCare/careEnums';

const { WaitingDoctor, InProgress, Complete, Cancelled } = CONSULTATION_STATUS;

/** A tab of the lists: one status, or all of them. */
export type ConsultationTab = ConsultationStatus | '';

export const STATUS_COLOUR: Record<ConsultationStatus, string> = {
  [WaitingDoctor]: '#FFAD36',
  [InProgress]: '#07BFE3',
  [Complete]: '#83CB38',
  [Cancelled]: '#C2C2C2',
};

/** What cards and tabs call a status, in the current language. */
export const statusTexts = (): Record<ConsultationStatus, string> => ({
  [WaitingDoctor]: strings('patient.tab_wait'),
  [InProgress]: strings('patient.tab_consulting'),
  [Complete]: strings('patient.tab_finish'),
  [Cancelled]: strings('patient.tab_close'),
});

/** The tabs of the lists. Their texts are in the current language. */
export const TAB_DATA_LIST = (['', WaitingDoctor, InProgress, Complete, Cancelled] as const).map((Type) => ({
  get DisplayText() {
    return Type ? statusTexts()[Type] : strings('feeds.all');
  },
  Type,
}));
