import { getMainFeedSuggests } from '../feeds/actions';
import { api } from '../../services/api';
import { settle, signedInStore } from '../testStore';
import { getFilterSuggests, saveFilterMembers } from './actions';

jest.mock('../../services/api');

const members = (...ids: string[]) => ids.map((id) => ({ UserId: id, MemberId: `m${id}` }));

test('two quick follows bring two other members', async () => {
  const store = signedInStore();
  jest.mocked(api.getMainFeedSuggests).mockResolvedValueOnce({ Connection: members('1', '2', '3') });
  store.dispatch(getMainFeedSuggests());
  await settle();
  jest.mocked(api.getFollowSuggests).mockResolvedValue(members('4', '5'));
  for (const id of ['1', '2']) {
    store.dispatch(saveFilterMembers(id));
    store.dispatch(getFilterSuggests(id));
  }
  await settle();
  expect(store.getState().profile.suggests.map(({ UserId }) => UserId)).toEqual(['3', '4', '5']);
});
