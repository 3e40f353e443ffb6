/*
 * Defines the actions that fill in a `DiagnosisBooking` one choice at a time, clear it, or restore
 * it whole. An update carries its single field at the top level under the booking's own name,
 * while a restored booking travels under `booking`. Callers use the creators below, which pair
 * each type with its payload.
 */
import { action, actionType } from '../requests';
import type { DiagnosisBooking } from './expertDiagnosis';

/**
 * Takes the payload's type from the booking itself, so renaming a field there stops this code from
 * compiling until it follows.
 */
type Field<Name extends keyof DiagnosisBooking> = Pick<DiagnosisBooking, Name>;

/** Two of the names are spelled as they have always been sent. */
export const actions = {
  CLEAR_ED_CHOOSE: actionType('CLEAR_ED_CHOOSE'),
  RESTORE_ED_CHOOSE: actionType<{ booking: DiagnosisBooking }>('RESTORE_ED_CHOOSE'),
  UPDATE_ED_PATIENT: actionType<Field<'PatientId'>>('UPDATE_ED_PATIENT'),
  UPDATE_ED_SPECIALISTS: actionType<Field<'Specialists'>>('UPDATE_ED_SPECIALISTS'),
  UPDATE_ED_SPECIAINFOLISTS: actionType<Field<'SpeciaInfolists'>>('UPDATE_ED_SPECIAINFOLISTS'),
  UPDATE_ED_CONSULATOIONDATES: actionType<Field<'ConsultationDates'>>('UPDATE_ED_CONSULATOIONDATES'),
  UPDATE_ED_FILES: actionType<Field<'Files'>>('UPDATE_ED_FILES'),
  UPDATE_ED_AGREE: actionType<Field<'agree'>>('UPDATE_ED_AGREE'),
};

export const clearAllChoose = () => action(actions.CLEAR_ED_CHOOSE);
/** A booking that was begun earlier goes on. */
export const restoreChoices = (booking: DiagnosisBooking) => action(actions.RESTORE_ED_CHOOSE, { booking });
export const updatePatient = (PatientId: string) => action(actions.UPDATE_ED_PATIENT, { PatientId });
export const updateSpecialists = (Specialists: DiagnosisBooking['Specialists']) =>
  action(actions.UPDATE_ED_SPECIALISTS, { Specialists });
/**
 * Sends nothing about `Specialists`; a caller that changes both has to dispatch both updates.
 */
export const updateSpeciaInfolists = (SpeciaInfolists: DiagnosisBooking['SpeciaInfolists']) =>
  action(actions.UPDATE_ED_SPECIAINFOLISTS, { SpeciaInfolists });
export const updateConsultationDates = (ConsultationDates: DiagnosisBooking['ConsultationDates']) =>
  action(actions.UPDATE_ED_CONSULATOIONDATES, { ConsultationDates });
export const updateFiles = (Files: DiagnosisBooking['Files']) => action(actions.UPDATE_ED_FILES, { Files });
/**
 * The field is `agree` in lower case, unlike its neighbours, and the payload key has to match it.
 */
export const updateAgree = (agree: boolean) => action(actions.UPDATE_ED_AGREE, { agree });
