/*
 * Checks when something sent to patients counts as received: each receiver must have it, and the
 * receivers must be fully known. The calls use 100 as the starting time, so messages made at 150
 * count and those at 90 do not.
 */
import { api } from '..';
import { session } from '../../session';
import * as looks from './patients';

jest.mock('..');

const server = jest.mocked(api);
session.auth.currentUserId = 'lin';

const message = (entityId: string, createdAt = 150, author = 'lin') => ({
  _id: entityId,
  entityId,
  createdAt,
  user: { _id: author },
});
type Message = ReturnType<typeof message>;

/** The chats, each with its messages, the newest first. */
function inChats(chats: Record<string, Message[]>) {
  // The first message becomes the last one of the session, so the chats must be given newest
  // first. The patient id also serves as session id, by which the messages are then read.
  server.getPatientSessions.mockResolvedValue({
    Sessions: Object.entries(chats).map(([pid, [last]]) => ({ SessionId: pid, patient: { uid: pid, pid }, last })),
  });
  server.getCareChatMessages.mockImplementation(async ({ sId }) => ({ Messages: chats[sId] }));
}

beforeEach(() => {
  // With a patient type there is only wang, otherwise both. The total equals the length of the
  // list, without which the receivers would count as unknown.
  server.getMyPatients.mockImplementation(async ({ patientType } = {}) => {
    const Patients = (patientType ? ['wang'] : ['wang', 'li']).map((PatientId) => ({ PatientId }));
    return { Patients, Total: Patients.length };
  });
});

const knee = message('knee');

// Where a patient has answered, the newest message is not the member's own, so the search must go
// on into the chat. In the last row both have the right article, but from 90, before the starting
// time.
it.each<[string, Record<string, Message[]>, boolean]>([
  ['all have it', { wang: [knee], li: [knee] }, true],
  ['one has answered', { wang: [message('', 160, 'wang'), knee], li: [knee] }, true],
  ['one was sent it alone', { wang: [knee], li: [message('hip', 90)] }, false],
  ['one was sent something else since', { wang: [knee], li: [message('hip')] }, false],
  ['one has no chat', { wang: [knee] }, false],
  ['they have had it before', { wang: [message('knee', 90)], li: [message('knee', 90)] }, false],
])('has reached a group or not: %s', async (_case, chats, isThere) => {
  inChats(chats);
  expect(await looks.received({ FeedItemId: 'knee', PatientIds: ['wang', 'li'] }, 100)).toBe(isThere);
  // A course is looked for by the same entity id as an article. No patients are named here, so the
  // receivers come from the mocked list.
  expect(await looks.received({ CourseId: 'knee' }, 100)).toBe(isThere);
});

it('asks the chats of the chosen type alone, and finds nothing where the server does not tell all patients', async () => {
  inChats({ wang: [knee], li: [] });
  // Li has no message, which does not matter, as li is not of the chosen type.
  expect(await looks.received({ FeedItemId: 'knee', PatientType: 'Inpatient' }, 100)).toBe(true);
  // One patient out of two is listed. Wang has the article, but the other receiver is unknown, so
  // the answer must be false.
  server.getMyPatients.mockResolvedValue({ Patients: [{ PatientId: 'wang' }], Total: 2 });
  expect(await looks.received({ FeedItemId: 'knee' }, 100)).toBe(false);
  server.getPatientsByTemplateId.mockResolvedValueOnce({});
  expect(await looks.received({ TemplateId: 'back' }, 100)).toBe(false);
});

it('finds patients on a plan as long as they follow it', async () => {
  const follow = (PlanStatus: 'InProgress' | 'Stopped') =>
    server.getPatientsByTemplateId.mockImplementation(async ({ tId }) => ({
      Patients: tId === 'back' ? [{ PatientId: 'wang', PlanStatus }] : [],
    }));
  const isOn = (TemplateId: string, PatientIds: string[]) => looks.received({ TemplateId, PatientIds }, 100);
  follow('InProgress');
  // Li is not on the plan, so the group of two has not been reached, although wang alone has.
  expect([await isOn('back', ['wang']), await isOn('head', ['wang']), await isOn('back', ['wang', 'li'])]).toEqual([
    true,
    false,
    false,
  ]);
  // A stopped plan does not count, even though the server still lists the patient under it.
  follow('Stopped');
  expect(await isOn('back', ['wang'])).toBe(false);
});
