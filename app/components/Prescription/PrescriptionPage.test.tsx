/*
 * Draws whole screens against a mocked api and checks the texts they show. Each test queues the
 * server's answers first, then open draws the screen and lets the first load settle. A press on
 * 'Loading failed' uses up the next answer.
 */
import { act, fireEvent, screen } from '@testing-library/react-native';
import type { ReactElement } from 'react';
import AdviceDetail from '../../screens/advice/AdviceDetail';
import EDOrder from '../../screens/expertDiagnosis/EDOrder';
import MedicineDetail from '../../screens/medicine/MedicineDetail';
import PrescriptionDetail from '../../screens/prescription/PrescriptionDetail';
import { api } from '../../services/api';
import { RequestError } from '../../services/api/http';
import { translationsReady } from '../../services/translations';
import { renderScreen } from '../../state/renderScreen';

// Jest lifts these calls above the imports, so the screens receive the mocks.
jest.mock('../../services/api');
jest.mock('../../navigations/navigation');
jest.mock('../../utils/rootToast', () => ({ showRootToast: jest.fn(), showError: jest.fn() }));

const server = jest.mocked(api);
const aspirin = { DrugId: 'a', MedicineName: { en: 'Aspirin' }, Total: '1' };
const written = { Diagnosis: [], Medicines: [aspirin] };
/**
 * The empty act lets the pending answer arrive and be drawn before anything is looked up.
 */
const open = async (page: ReactElement) => {
  renderScreen(page);
  await act(async () => undefined);
};

// Returning the promise makes Jest wait, as the tests find elements by their translated wording.
beforeAll(() => translationsReady);

test.each<[string, () => ReactElement, jest.MockedFunction<() => Promise<unknown>>, object, string]>([
  ['prescription', () => <PrescriptionDetail kqvId="rx" />, server.getPrescriptionDetail as never, written, 'Aspirin'],
  [
    'medication advice',
    () => <AdviceDetail kqvId="rx" />,
    server.getPharmacyPrescriptionDetail as never,
    { Prescriptions: [written] },
    'Aspirin',
  ],
  [
    'medicine',
    () => <MedicineDetail mId="a" />,
    server.getMedicineDetail as never,
    { Name: { zh: '阿司匹林' }, Introduction: '解热镇痛' },
    '解热镇痛',
  ],
  [
    'booked diagnosis',
    () => <EDOrder consultation={{ kqvId: 'order' }} />,
    server.getConsultationInfo as never,
    { Doctors: [{ kqvId: 'gu', DisplayName: { zh: '顾明哲' } }] },
    '顾明哲',
  ],
])('an answer without the content of a %s is asked for again, and never reads as a fact', async (...row) => {
  const [, page, read, reply, shown] = row;
  // {} answers the opening, null the first press and the full reply the second.
  read.mockResolvedValueOnce({}).mockResolvedValueOnce(null).mockResolvedValueOnce(reply);
  await open(page());
  // getByText throws if the text is absent, so each press also proves that the answer before it
  // was shown as a failure.
  for (let tries = 0; tries < 2; tries++) await act(async () => fireEvent.press(screen.getByText('Loading failed')));
  screen.getByText(shown);
});

test('a drug reads as it is to be taken', async () => {
  const use = { Method: 'In', Frequency: 'DayThree', Dosage: '2', DosageUnit: '片', TakeTime: 'BeforeMeal' };
  server.getPrescriptionDetail.mockResolvedValueOnce({ Medicines: [{ ...aspirin, ...use }] });
  await open(<PrescriptionDetail kqvId="rx" />);
  screen.getByText('口服：每日3次, 一次2片');
  screen.getByText('Timing：Before meal');
});

test("a pharmacist's verdict leads to a medication advice, too, but not while the server cannot be reached", async () => {
  // The table above has already called this mock. Without mockClear those calls would break the
  // check that it was not called.
  server.getPharmacyPrescriptionDetail.mockClear().mockResolvedValue({ Prescriptions: [written] });
  server.getPrescriptionDetail.mockRejectedValueOnce(new RequestError('Network Error'));
  await open(<PrescriptionDetail kqvId="advice" />);
  expect(server.getPharmacyPrescriptionDetail).not.toHaveBeenCalled();
  // With status 400 the server has answered, so the advice is looked up. The error above has no
  // status and stands for a lost connection.
  server.getPrescriptionDetail.mockRejectedValueOnce(new RequestError('This prescription does not exist.', 400));
  await act(async () => fireEvent.press(screen.getByText('Loading failed')));
  screen.getByText('Aspirin');
});
