import { api } from '..';
import type { ChatMessageRecord } from '../../../state/chat/chatRecords';
import { session } from '../../session';
import * as looks from './careChats';

jest.mock('..');

const server = jest.mocked(api);
session.auth.currentUserId = 'lin';

const names = { en: 'Sleep', zh: '睡眠' };
const drug = { DrugId: 'aspirin', Dosage: 1, Days: '3' };
const SessionId = 'wang-chat';
const knee = { TagId: 'knee' };
const written = { Diagnosis: [{ ...knee, TagName: names }], Medicines: [drug] };

beforeAll(() => {
  server.getSurveyTemplateById.mockImplementation(async ({ tId }) => ({
    kqvId: tId,
    Title: tId === 'sleep' ? names : { en: tId },
  }));
  server.getPlanById.mockImplementation(async ({ pId }) => ({
    kqvId: pId,
    Status: pId === 'stopped' ? 'Stopped' : 'InProgress',
    Template: { kqvId: 'back' },
  }));
  const read = { ...written, Medicines: [{ ...drug, Dosage: '1', Method: 'Oral' }], Status: 'PendingVerify' as const };
  server.getPrescriptionDetail.mockResolvedValue(read);
  server.getPharmacyPrescriptionDetail.mockResolvedValue({ Prescriptions: [read] });
});

/** Since 100, in the chat with Wang. */
const since = 100;
const SurveyRequest = 'SurveyRequest' as const;
const FollowUpPlan = 'FollowUpPlan' as const;
const prescribed = { PatientId: 'wang', SessionId, ...written };
const stronger = { ...prescribed, Medicines: [{ ...drug, Dosage: 2 }] };

describe.each<[string, (isOther?: boolean) => Promise<unknown>, Partial<ChatMessageRecord>]>([
  [
    'survey',
    (isOther) => looks.message({ SessionId, Type: SurveyRequest, EntityId: isOther ? 'mood' : 'sleep' }, since),
    { MessageType: 'SurveyRequest', SurveyTitle: names, entityId: 'survey-1' },
  ],
  [
    'plan',
    (isOther) => looks.message({ SessionId, Type: FollowUpPlan, EntityId: isOther ? 'head' : 'back' }, since),
    { MessageType: 'FollowUpPlan', FollowUpPlanTitle: names, entityId: 'plan-1' },
  ],
  [
    'package',
    (isOther) => looks.message({ SessionId, Type: 'PainManagement', EntityId: isOther ? 'head' : 'back' }, since),
    { MessageType: 'PainManagement', Title: names, entityId: 'back' },
  ],
  [
    'coupon',
    (isOther) => looks.coupon({ SessionId, Value: isOther ? '10' : '5' }, since),
    { MessageType: 'ConsultationCouponGift', Value: 5 },
  ],
  [
    'article',
    (isOther) => looks.article({ SessionId, FeedItemId: isOther ? 'hip' : 'knee' }, since),
    { MessageType: 'FeedItem', entityId: 'knee' },
  ],
  [
    'prescription',
    (isOther) => looks.prescription(isOther ? stronger : prescribed, since),
    { MessageType: 'Prescription', entityId: 'rx' },
  ],
  [
    'medication advice',
    (isOther) => looks.advice(isOther ? stronger : prescribed, since),
    { MessageType: 'Pharmacy', entityId: 'rx' },
  ],
])('a %s', (_kind, look, card) => {
  const holding = (changes: Partial<ChatMessageRecord>) =>
    server.getCareChatMessages.mockImplementation(async ({ sId }) => ({
      Messages: sId === SessionId ? [{ _id: 'm', createdAt: 150, user: { _id: 'lin' }, ...card, ...changes }] : [],
    }));

  it('is found in its chat', async () => {
    holding({});
    expect(await look()).toBeTruthy();
    expect(server.getCareChatMessages).toHaveBeenLastCalledWith(expect.objectContaining({ sId: SessionId }));
  });

  it.each<[string, Partial<ChatMessageRecord>, boolean]>([
    ['with other content', {}, true],
    ['of another kind', { MessageType: 'Chat', entityId: undefined }, false],
    ['by somebody else', { user: { _id: 'system' } }, false],
    ['of an earlier time', { createdAt: 99 }, false],
    ['that was taken back', { Status: 'Revoked' }, false],
  ])('is not taken for one %s', async (_difference, changes, isOther) => {
    holding(changes);
    expect(await look(isOther)).toBeUndefined();
  });
});

it('does not take a plan that was stopped since for the one that is sent', async () => {
  const card = { _id: 'm', createdAt: 150, user: { _id: 'lin' }, MessageType: FollowUpPlan, entityId: 'stopped' };
  server.getCareChatMessages.mockResolvedValue({ Messages: [card] });
  expect(await looks.message({ SessionId, Type: FollowUpPlan, EntityId: 'back' }, since)).toBeUndefined();
});

it.each([
  ['prescription', looks.prescription, 'Prescription'],
  ['medication advice', looks.advice, 'Pharmacy'],
] as const)(
  'does not take a %s that the pharmacist has refused for the one that is sent',
  async (_kind, look, MessageType) => {
    const card = { _id: 'm', createdAt: 150, user: { _id: 'lin' }, MessageType, entityId: 'rx' };
    for (const PrescriptionStatus of ['PendingVerify', 'FailedVerify'] as const) {
      server.getCareChatMessages.mockResolvedValue({ Messages: [{ ...card, PrescriptionStatus }] });
      expect(Boolean(await look(prescribed, since))).toBe(PrescriptionStatus === 'PendingVerify');
    }
  },
);
