/** @jest-environment node */
import { mkdtempSync, rmSync } from 'node:fs';
import { type IncomingMessage, request } from 'node:http';
import type { AddressInfo } from 'node:net';
import { tmpdir } from 'node:os';
import { join } from 'node:path';
import { io } from 'socket.io-client';
import type { PushDelivery } from '../app/platform/pushDelivery';
import { api } from '../app/services/api';
import { send, setUpHttp } from '../app/services/api/http';
import type { Operation } from '../app/services/api/operations';
import type { NewMessage } from '../app/state/chat/chatRecords';
import type { FeedItem } from '../app/state/feeds/feedItem';
import { SAMPLE_ACCOUNT } from './accounts/sampleAccounts';
import { fetchForTests } from './fetchForTests';
import { createServer } from './server';

const dataFolder = mkdtempSync(join(tmpdir(), 'halvora-'));
const server = createServer({ dataFolder, appFolder: dataFolder });
let address: string;
let speaker: string | null;
let language = 'en';

/** The application's own requests, sent by whoever holds the token. */
const as = (token: string | null) => {
  speaker = token;
  return api;
};

/** The application would first look whether the server has it already. */
const sendAtOnce = ({ method, path }: Operation<object, unknown>, params: object) => send(method, path, params);

const device = { DeviceId: 'test', DeviceType: 'iOS', AcquireChannel: '' };
const signIn = async (place: number) => {
  const UserName = String(Number(SAMPLE_ACCOUNT.phone) + place);
  return (await as(null).signin({ UserName, Password: SAMPLE_ACCOUNT.password, ...device })).UserToken;
};

let lin: string;
let chen: string;
/** Works at another hospital than the other two. */
let zhao: string;

beforeAll(async () => {
  global.fetch = fetchForTests as typeof fetch;
  await server.listen({ port: 0, host: '127.0.0.1' });
  address = `http://127.0.0.1:${(server.server.address() as AddressInfo).port}`;
  setUpHttp({
    basePath: `${address}/mbl`,
    errorKey: 'error',
    getLanguage: () => language,
    getToken: () => speaker,
    failedCallBack: () => undefined,
    describeBadReply: () => 'bad reply',
    describeStillSending: () => 'still sending',
    describeUnanswered: () => 'no answer',
    isConnected: () => true,
    isInFront: () => true,
  });
  [lin, chen, zhao] = [await signIn(0), await signIn(1), await signIn(4)];
});
afterAll(async () => {
  await server.close();
  rmSync(dataFolder, { recursive: true });
});

const idsOf = (items: FeedItem[]) => items.map(({ FeedItemId }) => FeedItemId);
const post = (token: string, more: object = {}) => as(token).savePost({ Content: 'Who has a spare probe?', ...more });

const headersOf = async (path: string) => {
  const reply = await new Promise<IncomingMessage>((resolve) => request(address + path, resolve).end());
  reply.resume();
  return reply.headers;
};

it('hands out uploads as pages without any rights, and answers for no cache of a phone', async () => {
  expect((await headersOf('/oss/halvora/static/img/post/any.png'))['content-security-policy']).toBe('sandbox');
  expect((await headersOf('/mbl/Feeds/GetMainFeed'))['cache-control']).toBe('no-store');
});

it('answers nobody who has not signed in, and lets visitors only look', async () => {
  await expect(as(null).getMainFeed({ skip: 0 })).rejects.toThrow('usr.aut.iut');
  await expect(as('made-up').getMyFeed({ skip: 0 })).rejects.toThrow('usr.aut.iut');

  const visitor = (await as(null).visitorSignin(device)).UserToken;
  const [first] = await as(visitor).getMainFeed({ skip: 0 });
  await expect(as(visitor).likePost({ FeedItemId: first.FeedItemId })).rejects.toThrow('sign in');
  await expect(post(visitor)).rejects.toThrow('sign in');
});

it('shows an internal post to the people of the institution alone, on every way to it', async () => {
  const { FeedItemId } = await post(chen, { Content: 'Cake in the block room', IsRestrictedToInstitution: true });
  const ways = async (token: string) => {
    const search = await as(token).globalSearch({ st: 'cake block', skip: 0, take: 10 });
    const circles = await as(token).getFeedItemsByCircleId({ skip: 0, take: 5 });
    const detail = await as(token)
      .getFeedItemDetail({ fId: FeedItemId })
      .catch(() => undefined);
    const comments = await as(token)
      .getComments({ fId: FeedItemId })
      .catch(() => undefined);
    const found = [...(search.FeedItem?.FeedItems ?? []), ...(circles.FeedItems ?? [])];
    return [idsOf(found).filter((id) => id === FeedItemId).length, Boolean(detail), Boolean(comments)];
  };
  expect(await ways(lin)).toEqual([2, true, true]);
  expect(await ways(zhao)).toEqual([0, false, false]);
  await expect(as(zhao).likePost({ FeedItemId })).rejects.toThrow('removed');
  const share = { FeedItemId, Note: 'Look!' };
  await expect(as(lin).sharePost(share)).rejects.toThrow('only for the members');
  await expect(as(lin).shareSocial({ ...share, Destination: 'WeChat' })).rejects.toThrow('only for the members');
  expect(await as(lin).getFeedItemDetail({ fId: FeedItemId })).toMatchObject({ IsRestrictedToInstitution: true });
});

it('shows nothing of a blocked member, not even what others have passed on', async () => {
  const { FeedItemId, Creator } = await post(lin);
  await as(chen).sharePost({ FeedItemId, Note: 'Me, too' });
  const seen = async () => idsOf(await as(zhao).getNewsFeed({ skip: 0, take: 5 })).includes(FeedItemId);
  const passedOn = (await as(chen).getMyFeed({ skip: 0 })).find(({ OriginalId }) => OriginalId === FeedItemId)!;
  const read = () => as(zhao).getFeedItemDetail({ fId: passedOn.FeedItemId });
  expect([await seen(), (await read()).OriginalId]).toEqual([true, FeedItemId]);

  const MemberIdToBlock = Creator!.MemberId;
  await as(zhao).block({ MemberIdToBlock });
  expect(await seen()).toBe(false);
  await expect(read()).rejects.toThrow('removed');
  await as(zhao).unblock({ MemberIdToUnblock: MemberIdToBlock });
});

it('lets nobody who was offboarded speak for the hospital or see its people', async () => {
  const [yu, mao] = [await signIn(100), await signIn(101)];
  const { UserId, MemberId } = (await as(yu).getColleagues({ skip: 0, take: 50 }))!.Colleagues!.find(
    ({ DisplayName }) => DisplayName?.en === 'Mao Yu',
  )!;
  const { kqvId: RepGroupId = '' } = (await as(yu).getUserInstitutions())!.Institution!;
  await as(yu).addModerator({ RepGroupId, UserIdToAdd: UserId });
  await post(mao, { RepGroupId });

  await as(yu).offboardMember({ MemberIdToOffboard: MemberId, OffBoardReason: 'Other', OffBoardNote: '' });
  await expect(post(mao, { RepGroupId })).rejects.toThrow('in the name of this institution');
  expect((await as(mao).getColleagues({ skip: 0, take: 50 }))?.Colleagues ?? []).toEqual([]);
});

it('pages through a feed without repeating or leaving out an item, also when something new arrives', async () => {
  const before = await as(lin).getMainFeed({ skip: 0 });
  const top = await post(chen, { RepGroupId: '', GroupWidePost: false });
  const { FeedItemId } = await post(await signIn(2), { GroupWidePost: true });
  const count = await as(lin).getMainNewFeedItemNumber();
  const rest = await as(lin).getMainFeed({ skip: before.length + count });
  const all = idsOf(await as(lin).getMainFeed({ skip: 0 })).concat(idsOf(await as(lin).getMainFeed({ skip: 25 })));

  expect(count).toBe(1);
  expect(before).toHaveLength(25);
  expect(new Set(all).size).toBe(all.length);
  expect(idsOf([...before, ...rest]).sort()).toEqual(all.filter((id) => id !== FeedItemId).sort());
  expect(all).not.toContain(top.FeedItemId);
});

it('shows one member what another does, and each the own side of it', async () => {
  const alertsBefore = await as(chen).getNewBellAlertsNumber();
  const { FeedItemId } = await post(chen);
  expect(idsOf(await as(lin).getMyFeed({ skip: 0 }))[0]).toBe(FeedItemId);

  await as(lin).likePost({ FeedItemId });
  await as(lin).likePost({ FeedItemId });
  const comment = await as(lin).commentPost({ FeedItemId, Text: 'Third drawer.', CommentId: '' });
  await as(chen).replyComment({ FeedItemId, Text: 'Found it!', CommentId: comment.kqvId });

  await expect(as(lin).sharePost({ FeedItemId, Note: 'long '.repeat(2000) })).rejects.toThrow('below');

  const counts = { LikeCount: 1, CommentCount: 2, ShareCount: 0 };
  expect(await as(lin).getFeedItemDetailInfo({ fId: FeedItemId })).toMatchObject({
    ...counts,
    ILiked: true,
    CanDelete: false,
  });
  expect(await as(chen).getFeedItemDetailInfo({ fId: FeedItemId })).toMatchObject({
    ...counts,
    ILiked: false,
    CanDelete: true,
  });
  expect(await as(chen).getNewBellAlertsNumber()).toBe(alertsBefore + 2);
  const [answer] = await as(lin).getTiledBellAlerts({ skip: 0 });
  expect(answer).toMatchObject({ NotificationTypeName: 'ReplyComment', Note: 'Found it!', EntityId: FeedItemId });

  await expect(as(lin).deleteItem({ FeedItemId })).rejects.toThrow('may not delete');
  await expect(as(zhao).deleteMyComment({ CommentId: comment.kqvId })).rejects.toThrow('may not delete');
  await expect(post(chen, { RepGroupId: 'pain-network' })).rejects.toThrow('in the name of');
  await expect(post(chen, { GroupWidePost: true })).rejects.toThrow('top news');
  await as(chen).deleteItem({ FeedItemId });
  await expect(as(lin).getFeedItemDetail({ fId: FeedItemId })).rejects.toThrow('removed');
});

it('binds the account of an outside service to a number, which one account of each service may have', async () => {
  jest.spyOn(console, 'log').mockReturnValue();
  const PhoneNumber = '13912345678';
  const bindFrom = async (OpenId: string) => {
    const { UserToken, UserName } = await as(null).wechatLogin({ OpenId });
    expect(UserName).toMatch(/^member-/);
    const { ActionTokenId } = await as(UserToken).requestAuthCodePhoneBind({ PhoneNumber });
    const [{ AuthCode }] = await as(null).getCode();
    const binding = { ActionTokenId, AuthCode, ThirdPartyType: 'WeChat', ...device };
    return as(UserToken).thirdPartyBindPhone(binding);
  };
  await expect(as(null).wechatLogin({ OpenId: 'real' })).rejects.toThrow('does not know');
  expect(await bindFrom('test-1')).toMatchObject({ BoundSuccess: true, CurrentUser: { UserName: PhoneNumber } });
  expect(await bindFrom('test-2')).toMatchObject({ BoundOld: true, BindedUser: { UserName: PhoneNumber } });
  expect((await as(null).wechatLogin({ OpenId: 'test-1' })).UserName).toBe(PhoneNumber);
});

it('registers a number without an account by the code that was sent to it', async () => {
  const log = jest.spyOn(console, 'log').mockReturnValue();
  const PhoneNumber = '13912345679';
  const written = (subject: string) =>
    log.mock.calls
      .map(String)
      .findLast((line) => line.startsWith(`${subject} for ${PhoneNumber}`))!
      .slice(-4);
  await as(null).getImgAuthCode({ PhoneNumber });
  const asked = await as(null).requestAuthCodeV2({ PhoneNumber, Code: written('Picture code') });
  expect(asked.TokenType).toBe('TentativeUserRegister');
  const { ActionTokenId } = asked;
  await as(null).verifyActionToken({ ActionTokenId, AuthCode: written('Code') });
  const passwords = { Password1: 'Halvora#3', Password2: 'Halvora#3' };
  const { UserName } = await as(null).registerNewUser({
    UserName: PhoneNumber,
    ActionTokenId,
    ...passwords,
    ...device,
  });
  expect(UserName).toBe(PhoneNumber);
});

it('finds the event of a day that is asked for with one digit', async () => {
  expect(await as(lin).getMedicineDetailByDate({ date: '2027-04-7' })).toMatchObject({ Date: '1948-04-07' });
});

it('ends what was signed in with the old password, and refuses in the language of the asker', async () => {
  const other = await signIn(5);
  const own = await signIn(5);
  const change = (OldPassword: string, Password1: string) =>
    as(own).resetUserPassword({ UserName: '', OldPassword, Password1, Password2: Password1, ...device });
  language = 'zh-CN';
  await expect(change('wrong', 'Halvora#2')).rejects.toThrow('用户名或密码不正确');
  language = 'en';
  const { UserToken } = await change(SAMPLE_ACCOUNT.password, 'Halvora#2');
  await expect(as(other).getMyPoints()).rejects.toThrow('usr.aut');
  await expect(as(own).getMyPoints()).rejects.toThrow('usr.aut');
  await as(UserToken).getMyPoints();
});

it('pushes only to members who are signed in, and lets no page in a browser push', async () => {
  const connect = (kqvId: string) =>
    io(address, { query: { kqvId }, reconnection: false, transports: ['websocket'], forceNew: true });
  const refused = connect('made-up');
  expect(await new Promise((resolve) => refused.on('connect_error', ({ message }) => resolve(message)))).toBe(
    'usr.aut.iut',
  );

  const line = connect(lin);
  await new Promise((resolve) => line.on('connect', () => resolve(undefined)));
  const arrived = new Promise<PushDelivery>((resolve) => line.on('push', resolve));
  const { FeedItemId } = await post(chen);
  const { type, body = '' } = await arrived;
  expect(type).toBe('message');
  expect(JSON.parse(body)).toEqual({ GroupId: 'halvora', Type: 'FeedItemCreated', FeedItemId });

  const trial = (headers: object) =>
    fetchForTests(`${address}/dev/push`, {
      method: 'POST',
      headers: { 'Content-Type': 'application/json', ...headers },
      body: JSON.stringify({ account: SAMPLE_ACCOUNT.phone, message: { Type: 'PointUpdated' } }),
    });
  expect((await trial({ Origin: 'http://elsewhere.example' })).status).toBe(403);
  expect(await (await trial({})).json()).toEqual({ windows: 1 });
  line.disconnect();
});

it('carries a message to the others of its chat, who alone can read it', async () => {
  const waiting = async () => (await as(chen).getFriendAndChatNumber())?.NewChatNumber ?? 0;
  const before = await waiting();
  const { SessionId = '' } = (await as(lin).enterSessionByMemberIds({ MemberIds: ['chen-wei'] })) ?? {};
  const line = io(address, { query: { kqvId: chen }, reconnection: false, transports: ['websocket'], forceNew: true });
  await new Promise((resolve) => line.on('connect', () => resolve(undefined)));
  const arrived = new Promise<NewMessage>((resolve) => line.on('newMessage', resolve));

  const preview = { falureMsg: { _id: 'p1', SessionId }, preViewId: 'p1' };
  await as(lin).createMessage({ SessionId, Content: 'Block room at seven?', ...preview });
  expect(await arrived).toMatchObject({
    SessionId,
    Session: { NewMessageCounts: 1 },
    Message: { user: { _id: 'lin-yue' } },
  });
  line.disconnect();
  await as(lin).shareTagToChatSessions({ TagId: 'headache', SessionIds: [SessionId] });
  expect(await waiting()).toBe(before + 2);

  const [session] = (await as(chen).getSessions({ st: '林悦' }))?.Sessions ?? [];
  expect(session).toMatchObject({ SessionId, last: { MessageType: 'Tag' } });
  await as(chen).enterSessionById({ SessionId: [SessionId], Take: 20 });
  expect(await waiting()).toBeLessThan(before + 2);

  await as(chen).clearHistory({ SessionId });
  expect(await as(chen).getMessages({ sId: SessionId })).toEqual([]);
  expect(await as(lin).getMessages({ sId: SessionId })).toHaveLength(9);
  await expect(as(zhao).getMessages({ sId: SessionId })).rejects.toThrow('does not exist');
});

it('tells both sides of a friend request, and what belongs to the member alone to nobody else', async () => {
  const cao = await signIn(21);
  const linFromCao = () => as(cao).getProfile({ mId: 'lin-yue' });
  expect(await linFromCao()).toMatchObject({ AreFriends: false, RequesterPending: false, RequesteedPending: false });

  await as(lin).addFriend({ MemberIdToAdd: 'cao-ming' });
  await as(lin).addFriend({ MemberIdToAdd: 'cao-ming' });
  const { RequestId } = await linFromCao();
  expect(await linFromCao()).toMatchObject({ RequesterPending: false, RequesteedPending: true });
  expect(await as(lin).getProfile({ mId: 'cao-ming' })).toMatchObject({ RequesterPending: true, RequestId });
  const newToCao = () => as(cao).getFriendAndChatNumber();
  expect(await newToCao()).toMatchObject({ FriendRequestNumber: 1, NotViewedFriendRequestNumber: 1 });
  await as(cao).getMyFriendRequest({ skip: 0, take: 10 });
  expect(await newToCao()).toMatchObject({ FriendRequestNumber: 1, NotViewedFriendRequestNumber: 0 });
  await expect(as(chen).accept({ RequestId: RequestId! })).rejects.toThrow('answered already');
  await as(cao).accept({ RequestId: RequestId! });
  expect(await linFromCao()).toMatchObject({ AreFriends: true, RequesteedPending: false });

  expect((await as(lin).getProfileAndCompleteness({}))?.RepGroupIds).toEqual(['pain-network']);
  expect(await linFromCao()).not.toHaveProperty('RepGroupIds');

  const { SessionId = '' } = (await as(lin).enterSessionByMemberIds({ MemberIds: ['cao-ming'] })) ?? {};
  await as(lin).shareTagToChatSessions({ TagId: 'headache', SessionIds: [SessionId] });
  await as(cao).delFriend({ MemberIdToDefriend: 'lin-yue' });
  expect(await linFromCao()).toMatchObject({ AreFriends: false });
  expect(await as(cao).getMessages({ sId: SessionId })).toEqual([]);
  expect(await as(lin).getMessages({ sId: SessionId })).toHaveLength(1);
});

it('makes friends of two who ask each other, and keeps them apart while one blocks the other', async () => {
  const xu = await signIn(6);
  const friendsOfXu = async () => (await as(xu).getAndSearchFriends({ st: 'lin yue' }))?.length;
  await as(lin).addFriend({ MemberIdToAdd: 'xu-jiahe' });
  expect(await friendsOfXu()).toBe(1);

  const { SessionId = '' } = (await as(lin).enterSessionByMemberIds({ MemberIds: ['xu-jiahe'] })) ?? {};
  await as(lin).shareTagToChatSessions({ TagId: 'headache', SessionIds: [SessionId] });
  const chatsWithLin = async () => (await as(xu).getSessions({ st: 'lin yue' }))?.Total;
  expect(await chatsWithLin()).toBe(1);

  await as(lin).block({ MemberIdToBlock: 'xu-jiahe' });
  expect([await friendsOfXu(), await chatsWithLin()]).toEqual([0, 0]);
  await expect(as(xu).follow({ MemberIdToFollow: 'lin-yue' })).rejects.toThrow('cannot contact');
  await expect(as(lin).addFriend({ MemberIdToAdd: 'xu-jiahe' })).rejects.toThrow('cannot contact');
  await expect(as(xu).getProfile({ mId: 'lin-yue' })).rejects.toThrow('does not exist');
  expect(await as(lin).getProfile({ mId: 'xu-jiahe' })).toMatchObject({ Blocked: true });
  await as(lin).unblock({ MemberIdToUnblock: 'xu-jiahe' });
  expect([await friendsOfXu(), await chatsWithLin()]).toEqual([1, 1]);
});

it('finds friends by name, page by page', async () => {
  const { FriendNum } = (await as(lin).getSummary({}))!;
  const pages = [await as(lin).getAndSearchFriends({}), await as(lin).getAndSearchFriends({ skip: 20, take: 20 })];
  const ids = pages.flatMap((page) => page!.map(({ Id }) => Id));
  expect(pages[0]).toHaveLength(20);
  expect(new Set(ids).size).toBe(FriendNum);
  expect((await as(chen).getAndSearchFriends({ mId: 'lin-yue', st: 'gu ming' }))?.map(({ Id }) => Id)).toEqual([
    'gu-mingzhe',
  ]);
});

it('tells of applicants only those who look after the institution', async () => {
  const oId = 'opportunity-spring-meeting';
  const received = await as(lin).getApplicationsByOpportunity({ oId });
  expect(received).toMatchObject({ Total: 13, Applications: expect.objectContaining({ length: 10 }) });
  expect(await as(chen).getApplicationsByOpportunity({ oId })).toEqual({ Applications: [], Total: 0 });
  const { Total, New, InProgress, OfferAccepted } = (await as(lin).getInboundUnreadNumber())!;
  expect([Total, New, InProgress, OfferAccepted]).toEqual([8, 4, 3, 1]);
});

it('lets each side of an application do its own part, and once', async () => {
  const [ApplicationId] = (await as(chen).getOutbounds({ status: 'New' }))!.Applications!.map(({ kqvId }) => kqvId);
  await expect(as(zhao).getApplicationDetails({ aId: ApplicationId })).rejects.toThrow('does not exist');
  await expect(as(chen).makeOffer({ ApplicationId })).rejects.toThrow('The other side');
  await expect(as(chen).acceptOffer({ ApplicationId })).rejects.toThrow('answered already');

  await as(lin).makeOffer({ ApplicationId, Note: 'Welcome' });
  const decline = { ApplicationId, DeclineReason: 'NoPlaces' };
  await expect(as(lin).repDecline(decline)).rejects.toThrow('answered already');
  expect(await as(chen).getOutboundUnreadNumber()).toMatchObject({ OfferMade: 1 });
  expect(await as(chen).getApplicationDetails({ aId: ApplicationId })).toMatchObject({ OfferNote: 'Welcome' });
  expect(await as(chen).getOutboundUnreadNumber()).toMatchObject({ OfferMade: 0 });
});

it('shows and changes a draft for those alone who answer for it, and nothing that is published', async () => {
  const draft = { Title: 'Night rounds', RepGroupId: 'pain-network', Type: 'Speech' };
  await expect(as(zhao).createOpportunity(draft)).rejects.toThrow('do not represent');
  await expect(as(lin).createGlobalOpportunity(draft)).rejects.toThrow('other institutions');
  const { kqvId } = await as(lin).createOpportunity(draft);
  const found = async () => (await as(chen).getOpportunityFeed({ st: 'Night rounds' }))?.Total;
  expect(await found()).toBe(0);
  await expect(as(chen).getDraftOpportunity({ oId: kqvId })).rejects.toThrow('another institution');
  await expect(as(chen).closeOpportunity({ OpportunityId: kqvId })).rejects.toThrow('another institution');
  await expect(as(lin).publishOpportunity({ OpportunityId: kqvId })).rejects.toThrow('still missing');

  const complete = { ...draft, kqvId, Content: 'Ten wards.', SpecialtyIds: ['pain'] };
  await as(lin).createOpportunity({ ...complete, Publish: true });
  expect(await found()).toBe(1);
  await expect(as(lin).createOpportunity({ ...complete, Title: 'Changed' })).rejects.toThrow('Recycle it');
});

it('says of an institution what this member may do there', async () => {
  const mayDo = async (token: string, gId: string) => (await as(token).getGroup({ gId }))?.CanDoList;
  expect(await mayDo(lin, 'pain-network')).toEqual({ Maintain: true });
  expect(await mayDo(chen, 'pain-network')).toEqual({ Join: true });
  expect(await mayDo(zhao, 'qinglan')).toEqual({ Claim: true });
  const own = await as(lin).getUserInstitutions();
  expect(own?.Institution).toMatchObject({ kqvId: 'haiyun', IsModerator: false });
  expect(own?.Associations?.map(({ kqvId }) => kqvId)).toEqual(['pain-network', 'night-doctors']);
});

it('shows what is bookmarked or sent to somebody as the lists of its kind do', async () => {
  const [course] = (await as(chen).getCourses({ st: 'probe' }))?.Courses ?? [];
  const bookmark = await as(chen).addBookmark({ EntityId: course.kqvId, EntityType: 'Course' });
  expect(await as(chen).getBookmarks({ et: 'Course' })).toEqual([
    { ...bookmark, EntityId: course.kqvId, Preview: course },
  ]);
  const ofRemoved = await as(chen).addBookmark({ EntityId: 'removed-since', EntityType: 'Guide' });
  expect(await as(chen).getBookmarks({ et: 'Guide' })).toEqual([{ ...ofRemoved, EntityId: 'removed-since' }]);
  await as(chen).shareCourseWithFriends({ CourseId: course.kqvId, MemberIds: ['zhao-lei'] });
  const [session] = (await as(zhao).getSessions({}))?.Sessions ?? [];
  expect(session).toMatchObject({ last: { MessageType: 'Course', Course: { Title: course.Title } } });
});

it('leads a consultation from the question to the conclusion, for its own doctor alone', async () => {
  const ConsultationId = 'text-child';
  const counts = () => as(lin).getCountConsultationMessages({});
  const before = await counts();
  await expect(as(chen).acceptConsultation({ ConsultationId })).rejects.toThrow('does not exist');
  expect(await as(lin).acceptConsultation({ ConsultationId })).toMatchObject({ Status: 'InProgress' });
  await expect(as(lin).rejectConsultation({ ConsultationId })).rejects.toThrow('any more');
  expect(await counts()).toMatchObject({ WaitingConsultationCount: (before?.WaitingConsultationCount ?? 0) - 1 });

  const { SessionId = '' } = (await as(lin).enterSessionByConsultationId({ ConsultationId })) ?? {};
  await as(lin).createCareChatMessage({ SessionId, Content: '孩子最近睡眠怎么样？' });
  await as(lin).saveDoctorAdvice({ ConsultationId, DoctorAdvice: '保证睡眠。', Diagnosis: '紧张性头痛' });
  const entered = await as(lin).enterSessionByConsultationId({ ConsultationId });
  expect(entered).toMatchObject({
    SessionType: 'Consultation',
    Consultation: { ConsultationStatus: 'Complete', DoctorAdvice: '保证睡眠。' },
  });
  expect(entered?.LatestMessages?.map(({ MessageType }) => MessageType)).toEqual([
    'ConsultationEnd',
    'Chat',
    'DoctorAdvice',
    undefined,
    'ConsultationStart',
    'ConsultationPatient',
  ]);
  await expect(as(chen).enterCareChatSessionById({ SessionId: [SessionId], Take: 20 })).rejects.toThrow('not exist');
});

it('counts what a patient wrote as unread until its chat is entered', async () => {
  const unread = async () => (await as(lin).getCountConsultationMessages({}))?.NewFollowUpMessageCount ?? 0;
  const before = await unread();
  const { Sessions = [], Total } = (await as(lin).getPatientSessions({ sType: 'FollowUp', skip: 0, take: 20 })) ?? {};
  expect(Total).toBe(12);
  const { SessionId } = Sessions.find(({ NewMessageCounts }) => NewMessageCounts === 1)!;
  await as(lin).enterCareChatSessionById({ SessionId: [SessionId], Take: 20 });
  expect(await unread()).toBe(before - 1);
  expect((await as(lin).getPatientSessions({ sId: SessionId }))?.Sessions).toMatchObject([{ NewMessageCounts: 0 }]);
});

it('shows patients and their plans to the own doctor alone, and changes one text of a practice at a time', async () => {
  const { Patients: [patient] = [] } = (await as(lin).getMyPatients({ st: 'Wang Xiuying' })) ?? {};
  const pId = patient.PatientId;
  await expect(as(chen).getPatientDetails({ pId })).rejects.toThrow('not among yours');
  await expect(as(chen).getPlanByPatientId({ pId })).rejects.toThrow('not among yours');
  const PlanId = (await as(lin).getPlanByPatientId({ pId }))!.kqvId;
  await expect(as(chen).stopPlan({ PlanId })).rejects.toThrow('does not exist');
  await as(lin).stopPlan({ PlanId });
  expect(await as(lin).getPlanByPatientId({ pId })).toBeNull();

  const before = (await as(lin).getPracticeInfo())!;
  const PracticeInfoId = before.kqvId;
  const Expertise = { en: 'Headache' };
  const after = await as(lin).updateMyPracticeInfo({ PracticeInfoId, LastModifiedField: 'Expertise', Expertise });
  expect(after).toEqual({
    ...before,
    Expertise: { ...before.Expertise, ...Expertise },
    LastModifiedDate: { ...before.LastModifiedDate, Expertise: expect.any(Number) },
  });
  await expect(as(lin).updateMyPracticeInfo({ PracticeInfoId, InquiryRate: '-5' })).rejects.toThrow('whole numbers');
  await expect(as(lin).updateMyPracticeInfo({ PracticeInfoId, InquiryRate: '20' })).rejects.toThrow('below the price');
});

it('adds again what arrives twice, and shows each', async () => {
  const EntityId = 'course-headache-diary';
  const ItemId = 'guide-first-visit';
  const ConsultationId = 'text-shoulder';
  const conclusions = async () => {
    const { LatestMessages = [] } = (await as(lin).enterSessionByConsultationId({ ConsultationId })) ?? {};
    return LatestMessages.filter(({ MessageType }) => MessageType === 'DoctorAdvice').length;
  };
  const booking = {
    PatientId: 'li-min',
    Specialists: ['gu-mingzhe', 'shen-ruolan'],
    SpeciaInfolists: [],
    ConsultationDates: [{ Day: '2099-09-01', StartTime: '12:30', EndTime: '13:00' }],
    Files: [{ FileName: 'a1.pdf', OriginalName: 'scan.pdf' }],
    agree: true,
  };
  const orders = async () => (await as(lin).getOngoingConsultationList())?.List ?? [];
  const cases: [count: () => Promise<number | undefined>, add: () => Promise<unknown>, each: number][] = [
    [
      async () => (await as(lin).browse({ cId: EntityId }))?.SubscribeNumber ?? 0,
      () => as(lin).subscribeCourse({ EntityId, ObjectName: {}, Type: 'Course' }),
      1,
    ],
    [
      async () => (await as(lin).getMyPoints())?.Balance,
      () => as(lin).redeemVirtuelItem({ ItemId, EntityType: 'Guide' }),
      -50,
    ],
    [conclusions, () => sendAtOnce(as(lin).saveDoctorAdvice, { ConsultationId, DoctorAdvice: '每天做三组练习。' }), 1],
    [async () => (await orders()).length, () => sendAtOnce(as(lin).saveConsultation, booking), 1],
  ];
  for (const [count, add, each] of cases) {
    const before = (await count()) ?? NaN;
    await add();
    await add();
    expect(await count()).toBe(before + 2 * each);
  }
  const { ConsultationDates, Files } = booking;
  expect((await orders()).at(-1)).toMatchObject({ ConsultationDates, Files, Type: 'Further' });
});

it('begins a plan anew for patients who are named, and passes over those on it when all are meant', async () => {
  const [pId, TemplateId] = ['sun-hao', 'plan-medicines'];
  const plan = async () => (await as(lin).getPlanByPatientId({ pId }))?.kqvId;
  await as(lin).addPatients({ TemplateId, PatientIds: [pId] });
  const first = await plan();
  await as(lin).addPatients({ TemplateId, PatientIds: [pId] });
  const second = await plan();
  expect(second).not.toBe(first);
  expect(await as(lin).getPatientsByTemplateId({ tId: TemplateId, skip: 0, take: 10 })).toMatchObject({
    Patients: [{ PatientId: pId, PlanStatus: 'InProgress', PlanCreatedDate: expect.any(Number) }],
  });
  await as(lin).addPatientsByFilter({ TemplateId });
  expect(await plan()).toBe(second);
});

it('tells that an opportunity is closed, and shows it nowhere else', async () => {
  const form = {
    Title: 'Gone soon',
    RepGroupId: 'pain-network',
    Type: 'Speech',
    Content: 'A talk.',
    SpecialtyIds: ['pain'],
  };
  const { kqvId: oId } = await as(lin).createOpportunity({ ...form, Publish: true });
  const bookmark = await as(chen).addBookmark({ EntityId: oId, EntityType: 'Opportunity' });
  await as(lin).closeOpportunity({ OpportunityId: oId });
  expect(await as(chen).getOpportunityDetails({ oId })).toMatchObject({ Status: 'Closed', ICanApply: false });
  expect(await as(lin).getOpportunityDetails({ oId })).toMatchObject({ CanEdit: false, CanRecycle: false });
  const [newest] = (await as(chen).getBookmarks({ et: 'Opportunity' }))!;
  expect(newest).toEqual({ ...bookmark, EntityId: oId });
});

it('names a member among the first of many who are interested in a conference', async () => {
  const followers = async (token: string) => {
    const { Meetup } = (await as(token).getMeetupDetails({ mId: 'meetup-congress' })) ?? {};
    return Meetup?.Followers?.map(({ MemberId }) => MemberId);
  };
  expect(await followers(lin)).toContain('lin-yue');
  expect(await followers(zhao)).not.toContain('lin-yue');
});

it('keeps of a position what was not sent: its title in the other language, and its department', async () => {
  const [job] = (await as(lin).getUserProfessions({}))!;
  const { Department: _left, SubDepartment: _out, EndDate, ...entry } = job;
  const saved = await as(lin).saveProfession({ ...entry, EndDate: EndDate ?? false, Title: { en: 'Consultant' } });
  expect(saved).toEqual({ ...job, Title: { ...job.Title, en: 'Consultant' } });
});

it('tells of a day in the clinical reference once', async () => {
  const gu = await signIn(2);
  const pending = async () => (await as(gu).getPendingSummaries({ st: 'UpToDate' }))?.map(({ kqvId }) => kqvId);
  expect(await as(gu).getUpToDateSummaryByMemberId()).toEqual({ UpToDateSummary: true });
  expect(await pending()).toEqual(['summary-2', 'summary-3']);
  expect(await as(gu).getUpToDateSummaryByMemberId()).toEqual({ UpToDateSummary: false });
  expect(await pending()).toEqual([]);
});

it('keeps papers and signature to their owner, and does not take them twice while they are reviewed', async () => {
  const jiang = await signIn(12);
  const papers = (licenses: string[]) => ({
    QualificationFilenames: ['2026-1-5/a.png'],
    PracticLicenseFilenames: licenses,
    TitleCertificateFilenames: ['2026-1-5/b.png'],
  });
  await expect(as(jiang).uploadServiceAuthData(papers([]))).rejects.toThrow('required');
  await as(jiang).uploadServiceAuthData(papers(['2026-1-5/c.png']));
  await expect(as(jiang).uploadServiceAuthData(papers(['2026-1-5/d.png']))).rejects.toThrow('in review');
  const SignatureFile = 'data:image/png;base64,AAAA';
  const { SignatureId: sId = '' } = (await as(jiang).setSignature({ SignatureFile })) ?? {};
  expect(await as(jiang).getMySignature({ sId })).toMatchObject({ SignatureFile });
  expect(await as(chen).getMySignature({ sId })).toBeNull();
  const seen = await as(chen).getProfile({ mId: 'jiang-hao' });
  expect(seen).not.toHaveProperty('PracticLicenseFilenames');
  expect(seen).not.toHaveProperty('SignatureId');
});

it('takes the name of a newcomer in one language for both', async () => {
  const newcomer = (
    await as(null).onePassLogin({ AccessToken: 'test-13711112222', AppCountry: 'CN', DeviceAdvertId: '' } as never)
  ).UserToken;
  const named = await as(newcomer).updateName({ FullName: { zh: '方圆' }, DisplayName: { zh: '方圆' } });
  expect(named?.DisplayName).toEqual({ en: '方圆', zh: '方圆' });
  expect(await as(newcomer).getLandingProfile({})).toMatchObject({ IncompleteInfo: false });
});

it('lets nobody speak for a hospital after leaving it', async () => {
  const wei = await signIn(14);
  expect((await as(wei).getUserInstitutions())?.Institution).toMatchObject({ kqvId: 'meixiang', IsModerator: true });
  await as(wei).UpdateMyAffiliation({ Affiliation: { Name: { en: 'My own clinic' } } });
  expect((await as(wei).getGroup({ gId: 'meixiang' }))?.CanDoList).not.toHaveProperty('Maintain');
});

it('lets those who look after an association, and nobody else, decide about it and its members', async () => {
  const gId = 'pain-network';
  await as(chen).joinAssociation({ AssociationIdToJoin: gId });
  const application = async () => {
    const { Petitions = [] } = (await as(lin).getAssociationMemberApplications({ aId: gId })) ?? {};
    return Petitions.find(({ Petitioners }) => Petitioners?.[0].MemberId === 'chen-wei')!;
  };
  const PetitionId = (await application()).kqvId;
  const forbidden = [
    as(chen).approveAssociationMemberApplication({ PetitionId }),
    as(chen).uploadGroupInfo({ Id: gId, RepGroupId: gId, Intro: { en: 'Mine' } }),
    as(chen).addModerator({ RepGroupId: gId, UserIdToAdd: 'chen-wei' }),
    as(chen).removeModerator({ RepGroupId: gId, UserIdToRemove: 'lin-yue' }),
    as(chen).removeAssociationMember({ AssociationId: gId, UserIdToRemove: 'su-man' }),
    as(chen).getAssociationMemberApplications({ aId: gId }),
  ];
  for (const { status } of await Promise.allSettled(forbidden)) expect(status).toBe('rejected');
  expect(await as(chen).getAssociationMembers({ aId: gId })).toEqual({ Members: [], Total: 0 });

  await as(lin).approveAssociationMemberApplication({ PetitionId });
  await expect(as(lin).denyAssociationMemberApplication({ PetitionId })).rejects.toThrow('answered already');
  expect(await as(chen).getGroup({ gId })).toMatchObject({ IsGroupMember: true, IsPendingMember: false });
  expect((await as(chen).getAssociationMembers({ aId: gId }))?.Total).toBe(8);

  await as(lin).uploadGroupInfo({ Id: gId, RepGroupId: gId, Intro: { en: 'Forty-one hospitals' } });
  const { Intro } = (await as(chen).getGroup({ gId }))!;
  expect(Intro).toEqual({ en: 'Forty-one hospitals', zh: expect.stringContaining('四十家') });

  const mayOffer = async () =>
    (await as(chen).getLandingProfile(device)).UserContext?.PermissionsHash?.ManageAffiliationOpportunity;
  await as(lin).addModerator({ RepGroupId: gId, UserIdToAdd: 'chen-wei' });
  expect(await mayOffer()).toBe(true);
  await as(lin).removeModerator({ RepGroupId: gId, UserIdToRemove: 'chen-wei' });
  expect(await mayOffer()).toBe(false);
});

it('tells what others learn only to those who look after it', async () => {
  const colleague = { d: 7, mId: 'xu-jiahe' };
  await expect(as(zhao).getMySummaries(colleague)).rejects.toThrow('You may not see');
  await expect(as(zhao).getGroupOverviewByGroupId({ gId: 'lanting' })).rejects.toThrow('You may not see');
  expect(await as(lin).getMySummaries(colleague)).toHaveLength(7);
  expect(await as(zhao).getMySummaries({ d: 14 })).toHaveLength(14);
});
