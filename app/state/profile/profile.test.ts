/*
 * Checks the profile state and its workers through a signed-in test store, with the server calls,
 * uploads and scenes mocked. Most tests dispatch with ask, which resolves to 'done' or 'failed',
 * and then look at the state or at the calls that the mocks took. Some start two requests without
 * waiting for the first, since the order in which they finish is what matters there. Replies set
 * with a Once mock serve a single call, so a test that runs a request twice relies on their order.
 */
import { jumpToScene } from '../../navigations/navigation';
import { shownScene } from '../../navigations/useScene';
import { api } from '../../services/api';
import { RequestError } from '../../services/api/http';
import { uploadMutipleImages } from '../../services/uploads/uploadFiles';
import { LOGIN_USER } from '../accounts/actions';
import { removeAward, saveAward } from '../achievement/actions';
import { removeEducation, removePublication, saveEducation, savePublication } from '../experience/actions';
import { action, ask } from '../requests';
import { RESTORE_STATE } from '../restore';
import { settle, signedInStore } from '../testStore';
import {
  changeMyPoint,
  deleteMyExpertise,
  saveMyExpertise,
  GET_AWARD_SUMMARY,
  GET_MY_POINTS,
  importMyProfile,
  RESET_USER_PASSWORD,
  resetUserPassword,
  updateAvatar,
  updateCertificate,
  updateFirstLastName,
  updateMyAffiliation,
  updateProfile,
  updateUserType,
} from './actions';

jest.mock('../../services/api');
jest.mock('../../services/uploads/uploadFiles');
jest.mock('../../navigations/useScene');
// Only jumpToScene is replaced; the rest of the navigation module stays real.
jest.mock('../../navigations/navigation', () => ({
  ...jest.requireActual('../../navigations/navigation'),
  jumpToScene: jest.fn(),
}));

// The restored 120 is shown, but a cost of 20 leaves it alone; after the server tells 100, the
// same cost gives 80.
test('a saved balance shows at the next start, and points are only taken off the one that the server told', () => {
  const store = signedInStore();
  const points = () => store.getState().profile.myPoints;
  store.dispatch(action(RESTORE_STATE, { saved: { profile: { myPoints: 120 } } }));
  store.dispatch(changeMyPoint(20));
  expect(points()).toBe(120);
  store.dispatch(action(GET_MY_POINTS.SUCCESS, { pointsData: { Balance: 100 } }));
  store.dispatch(changeMyPoint(20));
  expect(points()).toBe(80);
});

test('what is known of one member never shows as that of another', () => {
  const store = signedInStore();
  const tell = (owner: { uId?: string; isSelf?: boolean }, Total: number) =>
    store.dispatch(action(GET_AWARD_SUMMARY.SUCCESS, { ...owner, data: { Total } }));
  tell({ uId: 'me', isSelf: true }, 3);
  tell({ uId: 'a' }, 1);
  // A total of 0 must be kept as a number and not be taken for a missing value.
  tell({ uId: 'b' }, 0);
  const { awardTotal, accomplishmentsOf } = store.getState().profile;
  expect([awardTotal, accomplishmentsOf.a.awardTotal, accomplishmentsOf.b.awardTotal]).toEqual([3, 1, 0]);
});

test('two quick changes are both kept, and a text that could not be deleted is back in both languages', async () => {
  const Expertise = { en: 'Pain', zh: '疼痛' };
  const store = signedInStore({ profile: { currentProfile: { Expertise } } });
  // The server echoes what it is sent, so each reply holds one field; the second must not wipe out
  // the first.
  jest.mocked(api.updateMyProfile).mockImplementation(async (changes = {}) => changes);
  const [City, Position] = [{ en: 'Haiyun' }, { en: 'Chief' }];
  await Promise.all([{ City }, { Position }].map((changes) => ask(store.dispatch, updateProfile(changes))));
  jest.mocked(api.deleteMyExpertise).mockRejectedValueOnce(new Error('no'));
  // Not awaited yet: the text has to be gone while the request is still running, and return only
  // when it fails.
  const outcome = ask(store.dispatch, deleteMyExpertise({ Expertise }));
  expect(store.getState().profile.currentProfile.Expertise).toEqual({});
  expect(await outcome).toBe('failed');
  expect(store.getState().profile.currentProfile).toEqual({ City, Position, Expertise });
});

test('a text that is deleted while its saving is on the way does not come back', async () => {
  const store = signedInStore();
  const sent: string[] = [];
  // The saving takes until settle resolves, so the deletion is asked for while it is on the way.
  // `sent` proves that the deletion still reaches the server second, and its empty result stands.
  jest.mocked(api.saveMyExpertise).mockImplementation(async () => {
    await settle();
    sent.push('saved');
    return { Expertise: { en: 'Pain' } };
  });
  jest.mocked(api.deleteMyExpertise).mockImplementation(async () => void sent.push('deleted'));
  await Promise.all([saveMyExpertise('Pain'), deleteMyExpertise({})].map((change) => ask(store.dispatch, change)));
  expect([sent, store.getState().profile.currentProfile.Expertise]).toEqual([['saved', 'deleted'], {}]);
});

// The same race for awards, educations and publications. Each saving answers late with the entry
// 'one', and the removal of 'one' is dispatched meanwhile.
test.each([
  ['an award', api.saveAward, saveAward, (id: string) => removeAward({ AwardId: id }, {})],
  ['an education', api.saveEducation, saveEducation, removeEducation],
  ['a publication', api.savePublication, savePublication, (id: string) => removePublication(id, {})],
])('%s that is removed while its saving is on the way does not come back', async (_, sent, save, remove) => {
  const store = signedInStore();
  const entry = { kqvId: 'one' };
  jest.mocked(sent as () => Promise<typeof entry>).mockImplementation(() => settle().then(() => entry));
  await Promise.all([save(entry as never), remove('one')].map((change) => ask(store.dispatch, change)));
  const { achievement, experience } = store.getState();
  expect([...achievement.awardsList, ...experience.educations, ...experience.publications]).toEqual([]);
});

test.each([
  ['the profile', updateProfile, api.updateMyProfile, { Position: { en: 'Chief' } }],
  ['the hospital', updateMyAffiliation, api.UpdateMyAffiliation, { Affiliation: { Name: { en: 'Haiyun' } } }],
] as const)('what is to follow a change of %s begins once the change shows', async (_what, change, send, changes) => {
  const store = signedInStore();
  const shown: unknown[] = [];
  // The callback notes the profile as it is at the moment of the call, which shows whether the
  // change was stored before.
  const save = () =>
    ask(
      store.dispatch,
      change(changes, () => shown.push(store.getState().profile.currentProfile)),
    );
  // The first saving fails and must not run the callback; the second one runs it once, with the
  // changes in place.
  jest.mocked(send).mockRejectedValueOnce(new Error('no')).mockResolvedValueOnce(changes);
  expect([await save(), shown]).toEqual(['failed', []]);
  expect([await save(), shown]).toEqual(['done', [changes]]);
});

const password = { OldPassword: 'Halvora#1', Password1: 'Halvora#2', Password2: 'Halvora#2', isLogin: true };

test('a changed password leaves the tabs that there are', async () => {
  const store = signedInStore();
  // ShowResidency comes from the sign-in and is absent from the reply to the password change, so
  // it must survive the new token.
  store.dispatch(action(LOGIN_USER.SUCCESS, { UserToken: 'old', ShowResidency: true }));
  jest.mocked(api.resetUserPassword).mockResolvedValueOnce({ UserToken: 'new', UserName: '' });
  await ask(store.dispatch, resetUserPassword(password));
  expect(store.getState().auth).toMatchObject({ token: 'new', showResidency: true });
});

// Status 0 must bring the warning that the password may already be valid; with 400 the server's
// words stay as they are, which the anchors ^ and $ check.
test.each([
  [0, /may already be valid/],
  [400, /^The old password is not correct$/],
])('a changed password that fails with status %s says whether it may count', async (status, said) => {
  const store = signedInStore();
  jest.mocked(api.resetUserPassword).mockRejectedValueOnce(new RequestError('The old password is not correct', status));
  await ask(store.dispatch, resetUserPassword(password));
  const failure = store.given.find(({ type }) => type === RESET_USER_PASSWORD.FAILURE);
  expect(failure).toMatchObject({ error: { message: expect.stringMatching(said) } });
});

const paper = { path: 'file:///card.jpg', fileFullName: 'static/img/certificates/2026-9-1/card.jpg' };

test('an identity card is stored before its name is handed in, and not handed in when it could not be stored', async () => {
  const store = signedInStore();
  // Only the first upload is rejected; the second run gets the mock's plain return and goes on to
  // the server.
  const stored = jest.mocked(uploadMutipleImages).mockRejectedValueOnce(new Error('lost'));
  const handedIn = jest.mocked(api.uploadMyCertificate).mockResolvedValue({ FileName: ['2026-9-1/card.jpg'] });
  const handIn = () => ask(store.dispatch, updateCertificate([paper], { fileNames: ['2026-9-1/card.jpg'] }));
  expect(await handIn()).toBe('failed');
  expect(handedIn).not.toHaveBeenCalled();

  expect(await handIn()).toBe('done');
  expect(stored).toHaveBeenLastCalledWith([paper]);
  // The reply's FileName ends up as CertFilenames, the status waits for verification, and the
  // reason for a rejection is empty.
  expect(store.getState().profile).toMatchObject({
    loadingUpdateCertificate: false,
    currentProfile: { CertFilenames: ['2026-9-1/card.jpg'], Status: 'PendingVerify', LastRejectReason: {} },
  });
});

test('a new picture shows in the profile', async () => {
  const store = signedInStore({ profile: { currentProfile: { UserId: 'me', AvatarVersion: '1' } } });
  // The reply has just AvatarVersion, so UserId shows that it is merged and does not replace the
  // profile.
  jest.mocked(api.uploadMyAvatar).mockResolvedValueOnce({ AvatarVersion: '2' });
  await ask(store.dispatch, updateAvatar(new FormData()));
  expect(store.getState().profile.currentProfile).toEqual({ UserId: 'me', AvatarVersion: '2' });
});

// Each row gives the scene expected next; undefined means that none may be opened.
test.each([
  ['a name', updateFirstLastName({ FirstName: { en: 'Lin' } }), 'currentUserType'],
  ['a name that was all that lacked', updateFirstLastName({ FirstName: { en: 'Lin' }, isGoApp: true }), 'feeds'],
  ['what was known before', importMyProfile('staged'), 'currentUserType'],
  ['the kind of member', updateUserType({ type: 'Student' }), 'editBaseInfo'],
  ['the kind of member alone', updateUserType({ type: 'Student' }, true), undefined],
])('a registration goes on after %s', async (_step, request, next) => {
  jest.mocked(api.importMeFromStagedUser).mockResolvedValue({ UserId: 'me', MemberId: 'me' });
  // One mock stands for both ways to change the scene, so its calls hold the moves of either kind;
  // mockClear drops those of earlier rows.
  const open = jest.mocked(jumpToScene).mockClear();
  // isShown has to be true, or the row that leads to the feeds would not jump.
  jest.mocked(shownScene).mockReturnValue({ open, isShown: () => true } as never);
  const store = signedInStore();
  expect(await ask(store.dispatch, request)).toBe('done');
  expect(open.mock.calls).toEqual(next ? [[next]] : []);
});
