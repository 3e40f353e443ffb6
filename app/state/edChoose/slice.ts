import { createReducer, on } from '../requests';
import { actions } from './actions';
import type { DiagnosisBooking } from './expertDiagnosis';

export const INITIAL_STATE: DiagnosisBooking = {
  PatientId: '',
  Specialists: [],
  SpeciaInfolists: [],
  ConsultationDates: [],
  Files: [],
  agree: false,
};

/** The expert diagnosis that is being booked, as it will be sent. */
export const edChoose = createReducer<DiagnosisBooking>(INITIAL_STATE, [
  on(actions.CLEAR_ED_CHOOSE, () => INITIAL_STATE),
  // Time has passed since the patient agreed, so that is asked anew.
  on(actions.RESTORE_ED_CHOOSE, (_state, { booking }) => ({ ...booking, agree: false })),
  on(actions.UPDATE_ED_PATIENT, (state, { PatientId }) => {
    // Records and consent belong to the patient they were given for.
    if (PatientId !== state.PatientId) Object.assign(state, { PatientId, Files: [], agree: false });
  }),
  on(actions.UPDATE_ED_SPECIALISTS, (state, { Specialists }) => void Object.assign(state, { Specialists })),
  on(actions.UPDATE_ED_SPECIAINFOLISTS, (state, { SpeciaInfolists }) => void Object.assign(state, { SpeciaInfolists })),
  on(
    actions.UPDATE_ED_CONSULATOIONDATES,
    (state, { ConsultationDates }) => void Object.assign(state, { ConsultationDates }),
  ),
  on(actions.UPDATE_ED_FILES, (state, { Files }) => void Object.assign(state, { Files })),
  on(actions.UPDATE_ED_AGREE, (state, { agree }) => void Object.assign(state, { agree })),
]);
