/*
 * Runs the studio's counters through the real store with a mocked api: a full reading, a reading
 * that fails in part, and then the moves made on the phone alone. The steps build on each other,
 * as the numbers of the first reading are the start for the last one.
 */
import { api } from '../../services/api';
import { showRootToast } from '../../utils/rootToast';
import { CONSULTATION_OPERATE_TYPE as OPERATE } from '../patientCare/consultationConstants';
import { action } from '../requests';
import { settle, signedInStore } from '../testStore';
import { getToDoListAllNumber, SYNC_RECEIVE_PATIENT_NUMS } from './actions';

jest.mock('../../services/api');
jest.mock('../../utils/rootToast', () => ({ showRootToast: jest.fn(), showError: jest.fn() }));

test('the numbers stand as they were when one of them cannot be read, and never fall below 0', async () => {
  const { dispatch, getState } = signedInStore();
  const numbers = () => {
    const { waitingNumber, inProgressNumber, phoneWaitingNumber, phoneInProgressNumber } = getState().chronicPain;
    return [waitingNumber, inProgressNumber, phoneWaitingNumber, phoneInProgressNumber];
  };
  const count = jest.mocked(api.getCountMyConsultation);
  // The replies are used up in the order in which the worker asks: waiting, in progress, phone
  // waiting, phone in progress.
  for (const Total of [1, 2, 3, 4]) count.mockResolvedValueOnce({ Total });
  dispatch(getToDoListAllNumber());
  await settle();
  expect(numbers()).toEqual([1, 2, 3, 4]);

  // The 9 must not get into the counters, because one rejected count fails the whole reading.
  count.mockResolvedValueOnce({ Total: 9 }).mockRejectedValueOnce(new Error('down'));
  dispatch(getToDoListAllNumber());
  await settle();
  expect([numbers(), getState().chronicPain.loadingToDoList]).toEqual([[1, 2, 3, 4], false]);
  expect(showRootToast).not.toHaveBeenCalled();

  const { AcceptConsultation, PhoneComplete } = OPERATE;
  for (const operate of [AcceptConsultation, AcceptConsultation, PhoneComplete, undefined]) {
    dispatch(action(SYNC_RECEIVE_PATIENT_NUMS, { operate }));
  }
  // From 1, 2, 3, 4: the first acceptance gives 0 and 3, the second stays at 0 and gives 4, the
  // phone completion turns 4 into 3, and undefined changes nothing.
  expect(numbers()).toEqual([0, 4, 3, 3]);
});
