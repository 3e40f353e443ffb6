/*
 * Runs the opportunity actions through a signed-in store with the api mocked, so that workers and
 * reducer are checked together by what the state holds in the end. The usual course is to queue
 * the answers of the api, dispatch, wait with `settle` until the workers are through, and then
 * read `store.getState().opportunity`. An answer queued with a `Once` method serves a single call,
 * so the order of the dispatches decides which request gets which answer. Without the wait, an
 * expectation would see the state before the answer has arrived.
 */
import { api } from '../../services/api';
import { getGroupOpportunity } from '../group/actions';
import { ask } from '../requests';
import { createOpportunity } from '../settings/actions';
import { settle, signedInStore } from '../testStore';
import {
  closeOpportunity,
  getApplicationDetails,
  getApplicationsByOpportunity,
  getInbounds,
  getMyOpportunities,
  getOpportunities,
  getOpportunityDetails,
  getOutbounds,
  opportunityTranslate,
  publishOpportunity,
  recycleOpportunity,
  setApplicantStatus,
  setReceivedUnreadNum,
} from './actions';

// Jest hoists this call above the imports, so the workers inside the store get the mocked api too.
jest.mock('../../services/api');

/**
 * Rows that carry an id alone are enough here, since the lists tell rows apart by `kqvId`.
 */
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

  // The second request fails on purpose. Had the reducer waited for an answer before dropping the
  // rows of `one`, they would still be there under `two`. The total goes back to null, which means
  // not read, and not to 0.
  jest.mocked(api.getApplicationsByOpportunity).mockRejectedValueOnce(new Error('down'));
  store.dispatch(getApplicationsByOpportunity({ oId: 'two' }));
  await settle();
  expect(held()).toMatchObject({ applications: [], totalApplications: null, applicationsStatus: 'FAILED' });
});

test('reading an application never counts below what is left', async () => {
  const store = signedInStore();
  // The total is lower than the number for `New`, so that one subtraction hits the floor and the
  // other does not: 2 - 3 is held at 0, while 5 - 3 leaves 2.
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
  // The second page leaves `skip: 10` in the query that the state remembers. The reading after the
  // creation has to put `skip` back to 0 and still keep the `tp` of that query.
  store.dispatch(getOpportunities({ skip: 10, tp: 'Conference' }));
  await settle();
  jest.mocked(api.createOpportunity).mockResolvedValueOnce({ kqvId: 'new' });
  store.dispatch(createOpportunity({ Title: 'A talk', Publish: true }));
  await settle();
  expect(api.getOpportunityFeed).toHaveBeenLastCalledWith(expect.objectContaining({ skip: 0, tp: 'Conference' }));
});

describe('the list of one’s own opportunities shows one status', () => {
  // Both changes come back under the id `edited`, which the list already holds. They differ in
  // `Publish` alone, and that decides between Active and Draft.
  const published = createOpportunity({ kqvId: 'edited', Publish: true });
  const saved = createOpportunity({ kqvId: 'edited' });
  test.each([
    ['Draft', 'published in the editor', published, ['other']],
    ['Draft', 'saved', saved, ['edited', 'other']],
    ['Draft', 'published', publishOpportunity('edited'), ['other']],
    ['Active', 'published in the editor', published, ['edited', 'other']],
    ['Active', 'saved', saved, ['other', 'edited']],
    ['Active', 'taken back', recycleOpportunity('edited'), ['other']],
  ] as const)('%s: one is %s', async (status, _, change, shown) => {
    // The list starts as `other`, `edited`, so the order in the last column tells what happened:
    // `edited` in front was put on top, `edited` at the end was left alone, and `other` alone
    // means that the row was taken out.
    const store = signedInStore();
    jest.mocked(api.getMyOpportunities).mockResolvedValueOnce({ Opportunities: applications('other', 'edited') });
    store.dispatch(getMyOpportunities({ skip: 0, status }));
    await settle();
    // Each change uses at most one of these two answers; taking an opportunity back uses neither.
    jest.mocked(api.createOpportunity).mockResolvedValueOnce({ kqvId: 'edited' });
    jest.mocked(api.publishOpportunity).mockResolvedValueOnce({ kqvId: 'edited' });
    store.dispatch(change);
    await settle();
    expect(store.getState().opportunity.myList.map(({ kqvId }) => kqvId)).toEqual(shown);
  });
});

test('a search that fails shows nobody whom another text has found', async () => {
  const store = signedInStore();
  // Returns how many rows remain once the request has come to its end, whether it succeeded or
  // not.
  const find = async (st: string) => {
    store.dispatch(getApplicationsByOpportunity({ oId: 'one', skip: 0, st }));
    await settle();
    return store.getState().opportunity.applications.length;
  };
  const asked = jest.mocked(api.getApplicationsByOpportunity);
  asked.mockResolvedValueOnce({ Applications: applications('a', 'b'), Total: 2 });
  await find('');
  asked.mockRejectedValue(new Error('down'));
  // The array is evaluated from left to right, so the two searches run one after the other.
  // Repeating the empty text fails but keeps its two rows; `resident` fails as well, and must not
  // show the rows of the empty text.
  expect([await find(''), await find('resident')]).toEqual([2, 0]);
});

test('what was received and posted goes on below the rows held', async () => {
  const store = signedInStore();
  // Thirteen rows make one full page of ten and a rest of three, so a second page that began at
  // the wrong place would show as a repeated or a missing row.
  const rows = applications(...'abcdefghijklm');
  const pageOf = ({ skip = 0 } = {}) => rows.slice(skip, skip + 10);
  jest.mocked(api.getInbounds).mockImplementation(async (query) => ({ Applications: pageOf(query) }));
  jest.mocked(api.getMyOpportunities).mockImplementation(async (query) => ({ Opportunities: pageOf(query) }));
  const status = 'Active';
  for (const ask of [getInbounds({ skip: 0 }), getMyOpportunities({ skip: 0, status })]) store.dispatch(ask);
  await settle();
  // Without `skip` the reading goes on after the rows held: ten are there, so the api is asked
  // from 10 and gives the last three. The loop variable hides the imported `ask` inside the loop.
  for (const ask of [getInbounds({}), getMyOpportunities({ status })]) store.dispatch(ask);
  await settle();
  const { receivedList, myList } = store.getState().opportunity;
  expect([receivedList, myList]).toEqual([rows, rows]);
});

test('a new application that was opened is no longer among the new ones; an offer shows in its row and its page', async () => {
  const store = signedInStore();
  const held = () => store.getState().opportunity;
  const status = (Name: string) => ({ Name, DisplayText: {} });
  const rows = applications('a', 'b').map((row) => ({ ...row, Status: status('New') }));
  jest.mocked(api.getInbounds).mockResolvedValue({ Applications: rows });
  // Opening answers with `InProgress` while the row still says `New`. That difference is what
  // moves the row out of the list of new ones.
  jest.mocked(api.getApplicationDetails).mockResolvedValue({ kqvId: 'a', Status: status('InProgress') });

  store.dispatch(getInbounds({ skip: 0, status: 'New' }));
  await settle();
  store.dispatch(getApplicationDetails({ aId: 'a', from: 'Received' }));
  await settle();
  expect(held().receivedList).toEqual([rows[1]]);

  // Read again without a status, the list stands for all applications, so from here a change of
  // status alters the row and does not remove it.
  store.dispatch(getInbounds({ skip: 0 }));
  await settle();
  store.dispatch(setApplicantStatus({ kqvId: 'a', Status: status('OfferMade'), OfferNote: 'Welcome' }));
  // The row takes the new status only; the note of the offer goes to the opened page, as the next
  // expectation shows.
  expect(held().receivedList).toEqual([{ kqvId: 'a', Status: status('OfferMade') }, rows[1]]);
  expect(held().applicationDetail.a).toEqual({ kqvId: 'a', Status: status('OfferMade'), OfferNote: 'Welcome' });

  jest.mocked(api.getOutbounds).mockResolvedValue({ Applications: [{ ...rows[0], UnreadNum: 2 }] });
  store.dispatch(getOutbounds({ skip: 0 }));
  await settle();
  // Opened without `from`, the application counts as one that the member sent. Its row then takes
  // the status of the answer directly, and its two unread items go to 0.
  store.dispatch(getApplicationDetails({ aId: 'a' }));
  await settle();
  expect(held().appliedList).toEqual([{ kqvId: 'a', UnreadNum: 0, Status: status('InProgress') }]);
});

test('translated titles outlast the visit to an institution, and go when the list is read anew', async () => {
  const store = signedInStore();
  const translated = () => store.getState().opportunity.contentTranslated;
  const item = { TitleTranslate: { en: 'A talk' } };
  jest.mocked(api.opportunityTranslate).mockResolvedValue(item);
  jest.mocked(api.getGroupOpportunity).mockResolvedValue({ Opportunities: [], Total: 0 });
  jest.mocked(api.getOpportunityFeed).mockResolvedValue({ Opportunities: [], Total: 0 });
  store.dispatch(opportunityTranslate({ OpportunityId: 'talk', LangCode: 'en' }));
  await settle();
  // This reads opportunities by another action than the feed does, so the translations must
  // survive it. Only the first page of the feed, read below, drops them.
  store.dispatch(getGroupOpportunity({ gId: 'own', skip: 0 }));
  await settle();
  expect(translated()).toEqual({ talk: item });
  store.dispatch(getOpportunities({ skip: 0 }));
  await settle();
  expect(translated()).toEqual({});
});

test('an opportunity can be read by itself, and what the last change failed with is kept', async () => {
  const store = signedInStore();
  const [lost, refused] = [new Error('lost'), new Error('refused')];
  jest.mocked(api.getOpportunityDetails).mockResolvedValueOnce({ kqvId: 'talk' }).mockRejectedValueOnce(lost);
  jest.mocked(api.closeOpportunity).mockRejectedValueOnce(refused);
  // Each `ask` is awaited before the next one starts, so the first request gets the queued answer
  // and the second one the error.
  expect([
    await ask(store.dispatch, getOpportunityDetails('talk')),
    await ask(store.dispatch, getOpportunityDetails('talk')),
  ]).toEqual(['done', 'failed']);
  expect(api.getOpportunityDetails).toHaveBeenLastCalledWith({ oId: 'talk' });
  expect(store.given).toContainEqual({ type: 'GET_OPPORTUNITY_DETAIL_SUCCESS', data: { kqvId: 'talk' } });
  store.dispatch(closeOpportunity('talk'));
  await settle();
  // `toBe` compares identity: the state holds the very error that the api threw, not a copy or its
  // message.
  expect(store.getState().opportunity.error).toBe(refused);
});
