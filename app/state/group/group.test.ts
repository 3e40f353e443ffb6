import { api } from '../../services/api';
import { settle, signedInStore } from '../testStore';
import * as groups from './actions';
import type { GroupDetail, JoinApplication } from './groupDetail';

jest.mock('../../services/api');
jest.mock('../../utils/rootToast', () => ({ showRootToast: jest.fn(), showError: jest.fn() }));

const detail = (kqvId: string, more: Partial<GroupDetail> = {}): GroupDetail => ({
  kqvId,
  GroupName: { en: `Name of ${kqvId}` },
  ...more,
});

/** A reply that comes when the test says so. */
function later<Reply>() {
  let arrive: (reply: Reply) => Promise<unknown> = async () => undefined;
  let refuse: () => Promise<unknown> = async () => undefined;
  const reply = new Promise<Reply>((resolve, reject) => {
    arrive = (given) => {
      resolve(given);
      return settle();
    };
    refuse = () => {
      reject(new Error('refused'));
      return settle();
    };
  });
  return { reply, arrive, refuse };
}

test('pages that lie one over the other keep their own record, whatever comes late', async () => {
  const store = signedInStore();
  const page = (id: string) => store.getState().group.pages[id];
  const replies = { below: later<GroupDetail>(), above: later<GroupDetail>() };
  jest.mocked(api.getGroup).mockImplementation(({ gId }) => replies[gId as 'below'].reply);

  store.dispatch(groups.getGroup('below'));
  store.dispatch(groups.getGroup('above'));
  await replies.above.arrive(detail('above', { CanDoList: { Claim: true } }));
  await replies.below.arrive(detail('below', { Intro: { zh: '简介' }, FollowerNumber: 2 }));
  expect(page('below').groupDetail.GroupName).toEqual({ en: 'Name of below' });

  const saving = later<void>();
  jest.mocked(api.uploadGroupInfo).mockReturnValue(saving.reply);
  store.dispatch(groups.updateInfo({ Id: 'below', RepGroupId: 'below', Website: 'b.example', Intro: { en: 'Intro' } }));
  store.dispatch(groups.claimGroup('above'));
  store.dispatch(groups.unFollowGroup('below'));
  await saving.arrive();
  expect(page('below').groupDetail).toMatchObject({
    Website: 'b.example',
    Intro: { en: 'Intro', zh: '简介' },
    FollowerNumber: 1,
  });
  expect(page('above').groupDetail).toEqual(detail('above', { CanDoList: { Claim: false } }));
});

test('each answer to an application stands for itself: one that the server refuses is taken back', async () => {
  const store = signedInStore();
  const Petitions: JoinApplication[] = ['a', 'b', 'c'].map((kqvId, at) => ({
    kqvId,
    Status: 'Pending',
    CreatedDate: `2026-03-0${9 - at}`,
  }));
  jest.mocked(api.getAssociationMemberApplications).mockResolvedValue({ Total: 3, Petitions });
  jest.mocked(api.countJoinAssociationApplications).mockResolvedValue(3);
  store.dispatch(groups.getAssociationMemberApplications('g'));
  store.dispatch(groups.countJoinAssociationApplications('g'));
  jest.mocked(api.getGroup).mockResolvedValue(detail('g', { CountMembers: 7 }));
  store.dispatch(groups.getGroup('g'));
  await settle();
  const shown = () => {
    const { applyMemberList, joinAssociationNum, groupDetail } = store.getState().group.pages.g;
    const members = `${groupDetail.CountMembers} members`;
    return [...applyMemberList.map(({ kqvId, Status }) => `${kqvId} ${Status}`), joinAssociationNum, members];
  };

  const first = later<void>();
  jest.mocked(api.approveAssociationMemberApplication).mockReturnValueOnce(first.reply).mockResolvedValue();
  store.dispatch(groups.approveAssociationMemberApplication('a', 'g'));
  store.dispatch(groups.approveAssociationMemberApplication('b', 'g'));
  expect(shown()).toEqual(['a Approved', 'b Approved', 'c Pending', 1, '9 members']);
  await first.refuse();
  expect(shown()).toEqual(['a Pending', 'b Approved', 'c Pending', 2, '8 members']);

  jest.mocked(api.archiveAssociationMemberApplication).mockRejectedValue(new Error('refused'));
  store.dispatch(groups.archiveAssociationMemberApplication({ ...Petitions[1], Status: 'Approved' }, 'g'));
  expect(shown()).toEqual(['a Pending', 'c Pending', 2, '8 members']);
  await settle();
  expect(shown()).toEqual(['a Pending', 'b Approved', 'c Pending', 2, '8 members']);
});
