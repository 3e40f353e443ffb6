/** @jest-environment node */
import { DAY } from '../app/utils/timeSpans';
import { accounts } from './accounts/accounts';
import { followUpOf } from './chat/careChats';
import { chatHandlers as chat } from './chat/handlers';
import { chatSessions } from './chat/sessions';
import { consultationsHandlers as consultations } from './consultations/handlers';
import type { MemberAsker } from './handlers';
import { patientsHandlers as patients } from './patients/handlers';
import { prescriptionsHandlers as prescriptions } from './prescriptions/handlers';
import { openRecords } from './records';
import { addSampleData } from './sampleData';
import { storageHandlers as storage } from './storage/handlers';
import { surveysHandlers as surveys } from './surveys/handlers';

/**
 * Looks the account up at the time of the call, so it works only once the sample data is in. A
 * mistyped id is not noticed here, as the `!` hides the missing account from the compiler.
 */
const as = (id: string) => ({ account: accounts.get(id)!, language: 'en', host: '' }) as MemberAsker;

// The records must be open before samples can be written. This happens once for all tests, so what
// one test changes is still changed for the next.
beforeAll(() => {
  openRecords(':memory:');
  addSampleData();
});

/**
 * Calls the handler directly, without a server. A refusal is thrown at once, so an expected one
 * has to be wrapped in a function.
 */
const write = (SessionId: string, doctor: string) =>
  chat.createCareChatMessage!({ SessionId, Type: 'Default', Content: 'How are you?' }, as(doctor));
const prescription = (SessionId: string, PatientId: string) => ({
  SessionId,
  PatientId,
  Diagnosis: [{ TagId: 'icd-m17.9' }],
  Medicines: [{ DrugId: 'paracetamol' }],
});

it('lets a doctor whose practice was closed answer patients, but begin nothing new', () => {
  const SessionId = followUpOf('he-zhiyuan', 'mei-lanying').id;
  const doctor = as('he-zhiyuan');
  const toMei = { PatientIds: ['mei-lanying'] };
  // Returns a function rather than sending: the message goes out only when the loop below calls
  // it.
  const template = (Type: 'SurveyRequest' | 'FollowUpPlan' | 'PainManagement', EntityId: string) => () =>
    chat.createCareChatMessage!({ SessionId, Type, EntityId }, doctor);
  const beginnings = [
    () => chat.sendCouponByChat!({ SessionId, Value: '0' }, doctor),
    () => prescriptions.createPrescription!(prescription(SessionId, 'mei-lanying'), doctor),
    () => prescriptions.createPharmacyPrescription!(prescription(SessionId, 'mei-lanying'), doctor),
    template('SurveyRequest', 'sleep'),
    template('FollowUpPlan', 'plan-knee'),
    template('PainManagement', 'package-back'),
    () => patients.addPatients!({ TemplateId: 'plan-knee', ...toMei }, doctor),
    () => patients.addPatientsByFilter!({ TemplateId: 'plan-knee' }, doctor),
    () => surveys.sendSurveyToPatients!({ SurveyTemplateId: 'sleep', ...toMei }, doctor),
    () => surveys.sendSurveyToAllPatients!({ SurveyTemplateId: 'sleep' }, doctor),
  ];
  // The text is checked as well, so a refusal for another reason, such as an unknown template,
  // would fail the test.
  for (const begin of beginnings) expect(begin).toThrow('studio is not open');
  // Same doctor, same chat and same handler as the templates above, which shows that the kind of
  // message made the difference.
  expect(write(SessionId, 'he-zhiyuan')).toBeTruthy();
});

it('takes nothing more for a patient who has left, nor in a consultation that ran out, before its conclusion', () => {
  const former = followUpOf('lin-yue', 'lei-ming').id;
  expect(() => write(former, 'lin-yue')).toThrow('not registered');
  expect(() => prescriptions.createPrescription!(prescription(former, 'lei-ming'), as('lin-yue'))).toThrow(
    'not registered',
  );

  const { id, patientId, consultationId } = chatSessions.find(
    ({ consultationId }) => consultationId === 'text-calcium',
  )!;
  // Kept as a function because it runs twice with the same input: refused first, accepted after
  // the conclusion.
  const prescribe = () => prescriptions.createPrescription!(prescription(id, patientId!), as('lin-yue'));
  // Moves the chat's time back by a day, so the consultation has run out without any waiting.
  chatSessions.change(id, { at: Date.now() - DAY });
  expect(prescribe).toThrow('run out');
  // The order matters: saving the advice concludes the consultation, and only then does the
  // prescription go through. The cast spares the test the other fields of the request.
  consultations.saveDoctorAdvice!({ ConsultationId: consultationId!, DoctorAdvice: 'Rest' } as never, as('lin-yue'));
  expect(prescribe()).toBeTruthy();
});

it('signs private files only for those they belong to', () => {
  const chatId = followUpOf('lin-yue', 'wang-xiuying').id;
  // Two kinds of ownership: the first path names a chat, the second a patient.
  const files = [`/audio/${chatId}/sample-answer.wav`, '/patient/user-wang-xiuying/medRecords/knee-x-ray.jpg'];
  for (const fileName of files) {
    const sign = (reader: string) => storage.signatureUrl!({ fileName, bucket: 'halvora-private' }, as(reader));
    expect(sign('lin-yue').data).toMatch('Signature=');
    // The pattern allows for either wording, so a refusal may come from the check of the chat or
    // from that of the patient.
    expect(() => sign('gu-mingzhe')).toThrow(/does not exist|not among yours/);
  }
});
