import { api } from '../services/api';
import { showError } from '../utils/rootToast';
import { saveAward } from './achievement/actions';
import { block } from './connection/actions';
import { removeProfession } from './experience/actions';
import { changeDiseaseGroups } from './patientCare/actions';
import { createOpportunity } from './settings/actions';
import { settle, signedInStore } from './testStore';

jest.mock('../services/api');
jest.mock('../utils/rootToast');

beforeEach(() => jest.clearAllMocks());

test.each([
  ['saveAward', saveAward({})],
  ['block', block('m')],
  ['removeProfession', removeProfession('p')],
  ['setMyPatientDiseaseTags', changeDiseaseGroups({ pId: 'p', added: { TagId: 't' } })],
  ['createOpportunity', createOpportunity({ Publish: true } as never)],
] as const)('a member hears that %s failed, but nothing of the reading that follows it', async (sent, request) => {
  jest.mocked(api.getPatientDetails).mockResolvedValue({} as never);
  (api[sent] as unknown as jest.Mock).mockRejectedValueOnce(new Error('lost')).mockResolvedValueOnce({});
  const { dispatch, given } = signedInStore();
  dispatch(request);
  await settle();
  expect(showError).toHaveBeenCalledTimes(1);

  // Nothing answers a read here.
  dispatch(request);
  await settle();
  expect(given.filter((one) => 'error' in one).length).toBeGreaterThan(1);
  expect(showError).toHaveBeenCalledTimes(1);
});
