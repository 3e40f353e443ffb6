/** @jest-environment node */
import { translationsReady } from '../../app/services/translations';
import * as lines from '../../app/state/medicine/medicineLines';
import type { MedicineLine } from '../../app/state/medicine/prescriptionRecords';
import { accounts } from '../accounts/accounts';
import { followUpOf } from '../chat/careChats';
import { careHandlers } from '../chat/careHandlers';
import { messagesFor } from '../chat/sessions';
import type { MemberAsker } from '../handlers';
import { openRecords } from '../records';
import { addSampleData } from '../sampleData';
import { drugs } from './drugs';
import { prescriptionsHandlers as server } from './handlers';
import { verdictOn } from './pharmacist';
import { changePrescriptionStatus } from './prescriptions';

/**
 * Only the fields that these tests need; the cast hides the rest, and the empty host goes into the
 * signature addresses.
 */
const doctor = (id: string) => ({ account: accounts.get(id)!, language: 'en', host: '' }) as MemberAsker;
const Diagnosis = [{ TagId: 'icd-m17.9' }];

// The order matters: the records are opened before the samples are put in them, and the
// translations are awaited because card texts are written in both languages at the time of
// storing.
beforeAll(async () => {
  await translationsReady;
  openRecords(':memory:');
  addSampleData();
});

const toWangXiuying = (Medicines: MedicineLine[]) => ({
  PatientId: 'wang-xiuying',
  SessionId: followUpOf('lin-yue', 'wang-xiuying').id,
  Diagnosis,
  Medicines,
});
/** What the record says of a line that was sent as a prescription or as an advice. */
function stored(line: MedicineLine, isAdvice = false) {
  const lin = doctor('lin-yue');
  // The round trip through JSON drops undefined fields, as a real request would. An advice is
  // turned into words before sending, a prescription keeps its keys.
  const body = JSON.parse(JSON.stringify(toWangXiuying([isAdvice ? lines.inWords(line) : line])));
  const sent = isAdvice ? server.createPharmacyPrescription!(body, lin) : server.createPrescription!(body, lin);
  const pId = sent!.PrescriptionId;
  const record = isAdvice
    ? server.getPharmacyPrescriptionDetail!({ pId }, lin)?.Prescriptions?.[0]
    : server.getPrescriptionDetail!({ pId }, lin);
  // What is compared comes from the stored record and not from the line that was sent, so a field
  // lost on the way shows up.
  const [read] = record!.Medicines!;
  return [lines.useOf(lines.inWords(read)), read.Days, lines.quantityOf(read)];
}
const drug = (id: string) => drugs.find(({ kqvId }) => kqvId === id)!;
const entered = { Method: 'In', Frequency: 'DayThree', Dosage: '1', Days: '1', Total: '1' };

// The doses are typed as people type them: a comma without a zero, a full-width digit with a
// Chinese full stop and a space, a point with nothing after it. They have to read 0.5, 7.5 and 2.
it.each([
  ['tablets in milligrams', 'etoricoxib-120', '120', '7', '2', '一次120mg'],
  ['tablets in grams', 'naproxen', '0.125', '14', '1', '一次0.125g'],
  ['a half', 'paracetamol', ',5', '3', '2', '一次0.5g'],
  ['millilitres', 'ibuprofen-syrup', '７。5 ', '3', '1', '一次7.5ml'],
  ['sprays, with a point left over', 'nitroglycerin-spray', '2.', '30', '1', '一次2喷'],
])('a prescription of %s says what the doctor entered', (_, id, Dosage, Days, Total, expected) => {
  const line = lines.lineOf(drug(id), { ...entered, Dosage, DosageUnit: lines.doseUnitOf(drug(id)), Days, Total });
  // No unit for the total is passed here, and such a line reads as boxes, even for the syrup,
  // which has no pack in the drug list.
  expect(stored(line!)).toEqual([`口服：每日3次, ${expected}`, Days, `x${Total} box`]);
});

it('an advice says what the doctor picked, a device how it is used', () => {
  // Every choice differs from the drug's own data, which has 0.4 g and a box, so a default that
  // crept in would be noticed.
  const picked = { Method: '含服', Frequency: '隔日一次', Dosage: '3', DosageUnit: '粒', Days: '9' };
  const line = lines.lineOf(drug('toutongning'), { ...picked, Total: '2', TotalUnit: '瓶' });
  expect(stored(line!, true)).toEqual(['含服：隔日一次, 一次3粒', '9', 'x2 瓶']);
  // The 30 minutes are the dosage of the device in the drug list; it has no number of days.
  const device = lines.stimulatorLine(drug('stimulator'), '1', '盒');
  expect(stored(device, true)).toEqual(['外用：按需, 一次30分钟', undefined, 'x1 盒']);
});

it('no prescription in the chat of another patient, and none for other doctors to read', () => {
  const body = toWangXiuying([lines.lineOf(drug('paracetamol'), entered)!]);
  // The given fields replace those of a valid body, so each refusal has a single cause.
  const send = (fields: object, asker = doctor('lin-yue')) => server.createPrescription!({ ...body, ...fields }, asker);
  expect(() => send({ PatientId: 'li-min' })).toThrow('another patient');
  // The message is not the one about another patient: the chat itself is refused to this doctor
  // before the patients are compared.
  expect(() => send({}, doctor('chen-wei'))).toThrow('does not exist');
  const pId = send({})!.PrescriptionId;
  expect(() => server.getPrescriptionDetail!({ pId }, doctor('chen-wei'))).toThrow('does not exist');
});

it('a verdict reaches the card in the chat', () => {
  const session = followUpOf('lin-yue', 'wang-xiuying');
  const pId = server.createPrescription!(
    toWangXiuying([lines.lineOf(drug('paracetamol'), entered)!]),
    doctor('lin-yue'),
  )!.PrescriptionId;
  // A function, because the card has to be read again after the status changes.
  const card = () => messagesFor('lin-yue', session).find(({ content }) => content.entityId === pId)?.content;
  // Strength, amount and pack of the drug: 0.5 g, 12 tablets, 1 box.
  expect(card()).toMatchObject({
    PrescriptionStatus: 'PendingVerify',
    text: { zh: '对乙酰氨基酚片 0.5g * 12片 * 1盒' },
  });
  changePrescriptionStatus(pId, 'FailedVerify');
  expect(card()).toMatchObject({ PrescriptionStatus: 'FailedVerify' });
});

it('no verdict on a prescription whose card was taken back', () => {
  const lin = doctor('lin-yue');
  const body = toWangXiuying([lines.lineOf(drug('paracetamol'), entered)!]);
  const pId = server.createPrescription!(body, lin)!.PrescriptionId;
  // The card just sent has to be the first message of the list.
  const [card] = messagesFor('lin-yue', followUpOf('lin-yue', 'wang-xiuying'));
  careHandlers.revokeCareChatMessage!({ SessionId: card.sessionId, MessageId: card.id }, lin);
  // The verdict is called by hand after the card was taken back. It must return nothing and leave
  // the status as it is.
  expect(verdictOn(pId)()).toBeUndefined();
  expect(server.getPrescriptionDetail!({ pId }, lin)).toMatchObject({ Status: 'OrderCancel', Pharmacist: {} });
});
