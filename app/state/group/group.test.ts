/*
 * Checks how the institution pages in the store follow actions, from the dispatch through a mocked
 * server call to the state that results. Each test makes its own signed-in store, gives the `api`
 * functions their replies and dispatches. What is read before `settle` shows what changes at once,
 * and what is read after it shows what the server's answer leaves. The `api` mocks and
 * `session.auth` are shared by the whole module, so a test that depends on a certain reply or on
 * `currentGroupId` sets it first.
 */
import { api } from '../../services/api';
import { session } from '../../services/session';
import { deleteItem } from '../feeds/actions';
import { getOpportunities, publishOpportunity, recycleOpportunity } from '../opportunity/actions';
import { settle, signedInStore } from '../testStore';
import * as groups from './actions';
import type { GroupDetail, JoinApplication } from './groupDetail';

// Jest's automock makes the functions of `api` return undefined, so a call for which a test sets
// no reply counts as a success with nothing in it. Claiming, unfollowing and appointing below rely
// on that.
jest.mock('../../services/api');
jest.mock('../../utils/rootToast', () => ({ showRootToast: jest.fn(), showError: jest.fn() }));

const detail = (kqvId: string, more: Partial<GroupDetail> = {}): GroupDetail => ({
  kqvId,
  GroupName: { en: `Name of ${kqvId}` },
  ...more,
});

/** A reply that comes when the test says so. */
function later<Reply>() {
  // These placeholders only satisfy the type check: the Promise constructor runs its callback at
  // once, so both are replaced before `later` returns them.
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
  // The reply that was asked for last comes first. A state with room for just one record would end
  // up with 'below' in place of 'above'.
  await replies.above.arrive(detail('above', { CanDoList: { Claim: true } }));
  await replies.below.arrive(detail('below', { Intro: { zh: '简介' }, FollowerNumber: 2 }));
  expect(page('below').groupDetail.GroupName).toEqual({ en: 'Name of below' });

  const saving = later<void>();
  jest.mocked(api.uploadGroupInfo).mockReturnValue(saving.reply);
  // Three changes to two pages are under way together. The saved fields appear only when `saving`
  // arrives; by then the unfollow has lowered the count from 2 to 1, and the save must not undo
  // that.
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
  // The dates run down from 9 to 7 March, so a, b, c is newest first, the order into which a
  // returned application is sorted.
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
  // Only the first call hangs on `first`; the next one resolves, so b is approved for good while a
  // is still open.
  jest.mocked(api.approveAssociationMemberApplication).mockReturnValueOnce(first.reply).mockResolvedValue();
  store.dispatch(groups.approveAssociationMemberApplication('a', 'g'));
  store.dispatch(groups.approveAssociationMemberApplication('b', 'g'));
  // Both answers show before any reply: 3 waiting less 2 is 1, and 7 members plus 2 is 9.
  expect(shown()).toEqual(['a Approved', 'b Approved', 'c Pending', 1, '9 members']);
  // The refusal takes back only the share of a: 1 + 1 waiting is 2, 9 - 1 members is 8, and b
  // stays approved.
  await first.refuse();
  expect(shown()).toEqual(['a Pending', 'b Approved', 'c Pending', 2, '8 members']);

  jest.mocked(api.archiveAssociationMemberApplication).mockRejectedValue(new Error('refused'));
  // The item is passed with the status it has by now, because a refused archive puts back this
  // very item and not the row that was removed. `Petitions[1]` itself still says Pending.
  store.dispatch(groups.archiveAssociationMemberApplication({ ...Petitions[1], Status: 'Approved' }, 'g'));
  expect(shown()).toEqual(['a Pending', 'c Pending', 2, '8 members']);
  await settle();
  expect(shown()).toEqual(['a Pending', 'b Approved', 'c Pending', 2, '8 members']);
});

test('members and those who may look after a page arrive page by page', async () => {
  const store = signedInStore();
  const people = Array.from({ length: 45 }, (_, at) => ({ UserId: `user-${at}`, MemberId: `member-${at}` }));
  const pageOf = ({ skip = 0, take = 0 } = {}) => people.slice(skip, skip + take);
  jest.mocked(api.getAssociationMembers).mockImplementation(async (query) => ({ Members: pageOf(query), Total: 45 }));
  jest.mocked(api.getModeratorCandidates).mockImplementation(async (query) => pageOf(query));
  // The first round starts both lists at 0. The others name no `skip`, so the position has to come
  // from what is already held, and each reply must be in the state before the next round. The
  // members come as 20, 20 and 5.
  for (const skip of [0, undefined, undefined]) {
    store.dispatch(groups.getAssociationMembers({ aId: 'own', skip }));
    store.dispatch(groups.getModeratorCandidates({ rgId: 'own', skip }));
    await settle();
  }
  expect(store.getState().group.pages.own).toMatchObject({
    groupMembers: people,
    groupMembersStatus: 'FINISH',
    totalGroupMembers: 45,
    moderatorCandidates: people,
    moderatorCandidatesStatus: 'FINISH',
  });
});

test('whoever is appointed leaves the candidates, and whoever is dismissed the moderators', async () => {
  // Appointing and dismissing are given no institution below, so the page they change is that of
  // the session's current one.
  session.auth.currentGroupId = 'own';
  const store = signedInStore();
  const page = () => store.getState().group.pages.own;
  const [lin, wang] = ['lin', 'wang'].map((UserId) => ({ UserId, MemberId: `member-${UserId}` }));
  jest.mocked(api.getModeratorCandidates).mockResolvedValue([lin, wang]);
  store.dispatch(groups.getModeratorCandidates({ rgId: 'own', skip: 0 }));
  await settle();

  store.dispatch(groups.appointModerator({ MemberId: lin.MemberId, userItem: lin }));
  await settle();
  expect(api.appointModerator).toHaveBeenCalledWith({ MemberIdToAppoint: lin.MemberId });
  expect(page()).toMatchObject({ moderatorList: [lin], moderatorCandidates: [wang] });

  const refused = new Error('refused');
  // Refused once only: the second dispatch of the same action meets the automock's empty reply and
  // succeeds.
  jest.mocked(api.dismissModerator).mockRejectedValueOnce(refused);
  const dismiss = groups.dismissModerator({ MemberId: lin.MemberId, userItem: lin, UserId: lin.UserId });
  store.dispatch(dismiss);
  await settle();
  // A dismissal takes effect on success, so after the refusal the list is as before, and the error
  // stands on the group state, outside the pages.
  expect(page().moderatorList).toEqual([lin]);
  expect(store.getState().group.error).toBe(refused);
  store.dispatch(dismiss);
  await settle();
  expect(api.dismissModerator).toHaveBeenLastCalledWith({ MemberIdToDismiss: lin.MemberId });
  expect(page().moderatorList).toEqual([]);
});

test('a new logo shows wherever that institution stands, and nowhere else', async () => {
  session.auth.currentGroupId = 'own';
  const store = signedInStore();
  const Associations = ['own', 'other'].map((kqvId) => ({ kqvId, LogoVersion: 'old' }));
  // The opportunity's own id differs from its institution's, so a match on the wrong one would
  // leave the old logo.
  const Opportunities = ['own', 'other'].map((Id) => ({ kqvId: `of-${Id}`, Institution: { Id, LogoVersion: 'old' } }));
  jest.mocked(api.getUserInstitutions).mockResolvedValue({ Associations });
  jest.mocked(api.getOpportunityFeed).mockResolvedValue({ Opportunities });
  jest.mocked(api.getGroup).mockImplementation(async ({ gId }) => detail(gId, { LogoVersion: 'old' }));
  store.dispatch(groups.getUserInstitutions());
  store.dispatch(getOpportunities({ skip: 0 }));
  for (const gId of ['own', 'other']) store.dispatch(groups.getGroup(gId));
  await settle();
  const versions = () => {
    const { group, opportunity } = store.getState();
    return ['own', 'other'].map((id, at) => [
      group.userInstitutions.Associations[at].LogoVersion,
      group.pages[id].groupDetail.LogoVersion,
      opportunity.dataList[at].Institution?.LogoVersion,
    ]);
  };
  const old = ['old', 'old', 'old'];

  // The first upload brings back no version, so the clock supplies it. The value serves for one
  // call of `Date.now`; after that the spy falls through to the real clock.
  jest.spyOn(Date, 'now').mockReturnValueOnce(1234);
  store.dispatch(groups.updateLogo(new FormData()));
  await settle();
  expect(versions()).toEqual([['1234', '1234', '1234'], old]);

  jest.mocked(api.uploadLogoData).mockResolvedValue({ logoVersion: 5678, filename: 'new.png' });
  // Here the server names the version as a number, and the state holds it as text.
  store.dispatch(groups.updateLogoData(new FormData(), 'own'));
  await settle();
  expect(versions()).toEqual([['5678', '5678', '5678'], old]);
});

test('the numbers of posts and opportunities follow what is published and taken back', async () => {
  const store = signedInStore();
  const page = () => store.getState().group.pages.own;
  const offer = (kqvId: string) => ({ kqvId, Status: 'Active' as const, Institution: { Id: 'own' } });
  jest.mocked(api.getGroupOpportunity).mockResolvedValue({ Opportunities: [offer('a'), offer('b')], Total: 8 });
  jest.mocked(api.getGroupNewsFeed).mockResolvedValue({ Feeds: [{ FeedItemId: 'post' }] as never });
  store.dispatch(groups.getGroupOpportunity({ gId: 'own', skip: 0 }));
  store.dispatch(groups.getGroupNewsFeed({ gId: 'own', skip: 0 }));
  await settle();

  jest.mocked(api.publishOpportunity).mockImplementation(async ({ OpportunityId }) => offer(OpportunityId));
  // a is already listed, so publishing it moves it to the front without counting it again: 8 + 2
  // new - 1 recycled = 9.
  for (const oId of ['new', 'newer', 'a']) store.dispatch(publishOpportunity(oId));
  store.dispatch(recycleOpportunity('b'));
  // This post was read from the server and not counted in `totalFeeds`, which therefore has to
  // stay at 0 and not go to -1.
  store.dispatch(deleteItem('post'));
  await settle();
  expect(page()).toMatchObject({ totalJobs: 9, groupActivities: [], totalFeeds: 0 });
  expect(page().groupOpportunity.map(({ kqvId }) => kqvId)).toEqual(['a', 'newer', 'new']);
});

test('a page can be emptied, or given back what it held', async () => {
  const store = signedInStore();
  const held = { groupDetail: detail('own'), groupAlertNum: 3, groupActivities: [] };
  // No `settle` is needed, as the reset is applied while the action is dispatched.
  store.dispatch(groups.resetGroupData('own', held));
  expect(store.getState().group.pages.own).toMatchObject(held);
  store.dispatch(groups.resetGroupData('own'));
  expect(store.getState().group.pages.own).toMatchObject({ groupDetail: {}, groupAlertNum: 0 });
});

test('suggestions reach the feed, a new application its association; hints are put away at the server', async () => {
  const store = signedInStore();
  const suggested = [{ kqvId: 'network' }];
  jest.mocked(api.getGroupSuggests).mockResolvedValue(suggested);
  store.dispatch(groups.getGroupSuggests(3));
  store.dispatch(groups.suppressClaimAlert());
  store.dispatch(groups.suppressVerifyAlert());
  store.dispatch(groups.addJoinAssociationNum('own'));
  await settle();
  expect(api.getGroupSuggests).toHaveBeenCalledWith({ take: 3 });
  expect([api.suppressClaimAlert, api.suppressVerifyAlert].map((sent) => jest.mocked(sent).mock.calls.length)).toEqual([
    1, 1,
  ]);
  const { feeds, group } = store.getState();
  expect([feeds.groupSuggests, group.pages.own.joinAssociationNum]).toEqual([suggested, 1]);
});
