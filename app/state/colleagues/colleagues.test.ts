import { api } from '../../services/api';
import { settle, signedInStore } from '../testStore';
import { clearUsersInOneDepartment, getColleagues, getUsersInOneDepartment, offboardMember } from './actions';
import type { Colleague } from './colleague';

jest.mock('../../services/api');

const people = (...ids: string[]): Colleague[] => ids.map((MemberId) => ({ MemberId, UserId: MemberId }));
const offboard = (id: string) => offboardMember({ item: people(id)[0], OffBoardReason: 'Retired', OffBoardNote: '' });

async function hospital() {
  const store = signedInStore();
  jest.mocked(api.getColleagues).mockResolvedValue({ Colleagues: people('a', 'b', 'c', 'd'), Total: 4 });
  jest.mocked(api.getUsersInOneDepartment).mockResolvedValue({ MemberDetails: people('b', 'c'), Total: 2 });
  store.dispatch(getColleagues({ skip: 0, take: 30 }));
  store.dispatch(getUsersInOneDepartment({ skip: 0, take: 30 }));
  await settle();
  const shown = () => {
    const { colleaguesList, colleaguesTotal, memberList, memberTotal } = store.getState().colleagues;
    const ids = [colleaguesList, memberList].map((list) => list.map(({ MemberId }) => MemberId).join(''));
    return [ids[0], colleaguesTotal, ids[1], memberTotal];
  };
  return { ...store, shown };
}

test('who is offboarded leaves all lists at once, and stands in the old place again when the server refuses', async () => {
  const { dispatch, shown } = await hospital();
  jest.mocked(api.offboardMember).mockRejectedValueOnce(new Error('no')).mockResolvedValueOnce();
  dispatch(offboard('b'));
  dispatch(offboard('d'));
  expect(shown()).toEqual(['ac', 2, 'c', 1]);
  await settle();
  expect(shown()).toEqual(['abc', 3, 'bc', 2]);
});

test('nobody comes back into the list of another department', async () => {
  const { dispatch, shown } = await hospital();
  let refuse = () => undefined as void;
  jest.mocked(api.offboardMember).mockReturnValueOnce(new Promise((_, reject) => (refuse = () => reject('no'))));
  dispatch(offboard('b'));
  dispatch(clearUsersInOneDepartment());
  jest.mocked(api.getUsersInOneDepartment).mockResolvedValue({ MemberDetails: people('d'), Total: 1 });
  dispatch(getUsersInOneDepartment({ skip: 0, take: 30, departmentId: 'pharmacy' }));
  await settle();
  refuse();
  await settle();
  expect(shown()).toEqual(['abcd', 4, 'd', 1]);
});
