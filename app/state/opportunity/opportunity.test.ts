import { api } from '../../services/api';
import { createOpportunity } from '../settings/actions';
import { settle, signedInStore } from '../testStore';
import { getApplicationsByOpportunity, getOpportunities, setReceivedUnreadNum } from './actions';

jest.mock('../../services/api');

const applications = (...ids: string[]) => ids.map((kqvId) => ({ kqvId }));

test('the applicants of another opportunity never stand under this one', async () => {
  const store = signedInStore();
  const held = () => store.getState().opportunity;
  jest
    .mocked(api.getApplicationsByOpportunity)
    .mockResolvedValueOnce({ Applications: applications('a', 'b'), Total: 2 });
  store.dispatch(getApplicationsByOpportunity({ oId: 'one' }));
  await settle();
  expect(held()).toMatchObject({ applications: applications('a', 'b'), totalApplications: 2 });

  jest.mocked(api.getApplicationsByOpportunity).mockRejectedValueOnce(new Error('down'));
  store.dispatch(getApplicationsByOpportunity({ oId: 'two' }));
  await settle();
  expect(held()).toMatchObject({ applications: [], totalApplications: null, applicationsStatus: 'FAILED' });
});

test('reading an application never counts below what is left', async () => {
  const store = signedInStore();
  jest.mocked(api.getInboundUnreadNumber).mockResolvedValueOnce({ Total: 2, New: 5 });
  store.dispatch({ type: 'GET_INBOUND_UNREAD_NUM_REQUEST' });
  await settle();
  const Status = { Name: 'New', DisplayText: {} };
  store.dispatch(setReceivedUnreadNum({ kqvId: 'a', UnreadNum: 3, Status }));
  expect(store.getState().opportunity.receivedUnreadNum).toEqual({ Total: 0, New: 2 });
});

test('after a new opportunity the list is read anew with the type it shows', async () => {
  const store = signedInStore();
  store.dispatch(getOpportunities({ skip: 0, tp: 'Conference' }));
  store.dispatch(getOpportunities({ skip: 10, tp: 'Conference' }));
  await settle();
  jest.mocked(api.createOpportunity).mockResolvedValueOnce({ kqvId: 'new' });
  store.dispatch(createOpportunity({ Title: 'A talk', Publish: true }));
  await settle();
  expect(api.getOpportunityFeed).toHaveBeenLastCalledWith(expect.objectContaining({ skip: 0, tp: 'Conference' }));
});
