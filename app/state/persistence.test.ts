/*
 * Writes states through createWriter and reads them back with readSavedState, as an ended and a
 * restarted application would. Plain records go to a mocked AsyncStorage and secrets to a mocked
 * secureStorage, so a test can lose, refuse or alter either side between the two steps.
 * writtenStore supplies a sign-in that is not yet written; tests about other changes hand
 * createWriter their own pair of states.
 */
import AsyncStorage from '@react-native-async-storage/async-storage';
import { secureStorage } from '../platform/secureStorage';
import {
  APPLE_USER,
  LINKEDIN_USER,
  LOGIN_USER,
  logout,
  saveLocalSearch,
  startLoading,
  updateAppState,
  WECHAT_USER,
} from './accounts/actions';
import { createWriter, migrations, readSavedState } from './persistence';
import { action } from './requests';
import { RESTORE_STATE } from './restore';
import { setUTDManualSetting } from './settings/actions';
import { signedInStore } from './testStore';

jest.mock('../services/api');
// Jest moves this call above the imports, so the map lives inside the factory. Storing takes 20 ms
// while deleting takes effect at once; that gap would let a late token arrive after the sign-out
// if the writes were not queued.
jest.mock('../platform/secureStorage', () => {
  const kept = new Map<string, string>();
  const slowly = () => new Promise((resolve) => setTimeout(resolve, 20));
  return {
    secureStorage: {
      get: async (key: string) => kept.get(key) ?? null,
      set: (key: string, value: string) => slowly().then(() => void kept.set(key, value)),
      delete: async (key: string) => void kept.delete(key),
      onChangedElsewhere: () => undefined,
    },
  };
});

const TOKEN = 'root.auth.token';

/** A store with a member whose sign-in is being written. */
function writtenStore(store = signedInStore()) {
  const state = store.getState();
  const before = { ...state, auth: { ...state.auth, token: null } };
  // createWriter takes its first getState as what is already written. A state without a token
  // makes the first save see a change of member, so it writes the slices in full and stores the
  // token.
  const getState = jest.fn(store.getState).mockReturnValueOnce(before);
  const writer = createWriter(getState);
  const write = () => {
    // flush does nothing without a pending timer, so schedule has to come first.
    writer.schedule();
    return writer.flush();
  };
  return { store, write };
}

beforeEach(() => AsyncStorage.clear());

test('a token is found again, and never stands in the plain record', async () => {
  await writtenStore().write();
  expect((await readSavedState()).auth?.token).toBe('token');
  const texts = await AsyncStorage.multiGet(await AsyncStorage.getAllKeys());
  expect(texts.map(([key]) => key)).toContain('root.auth');
  // Records are JSON texts that are stringified once more here, so a key or value token has a
  // backslash before its closing quote. Including it keeps tokenType from matching.
  expect(JSON.stringify(texts)).not.toContain('"token\\"');
});

test('accounts of outside services are found again, and stand in no plain record, as little as the last failure', async () => {
  const accounts = {
    unionId: 'union',
    openId: 'open',
    linkedIn: { token: 'of LinkedIn' },
    appleUser: { identityToken: 'of Apple' },
  };
  const { store, write } = writtenStore();
  store.dispatch(action(WECHAT_USER.SUCCESS, { WeChat: { UnionId: 'union', OpenId: 'open' } }));
  store.dispatch(action(LINKEDIN_USER.SUCCESS, { LinkedIn: accounts.linkedIn }));
  store.dispatch(action(APPLE_USER.SUCCESS, { AppleSignIn: accounts.appleUser }));
  store.dispatch(action(LOGIN_USER.FAILURE, { error: 'refused' }));
  await write();
  expect((await readSavedState()).users).toMatchObject(accounts);
  const texts = JSON.stringify(await AsyncStorage.multiGet(await AsyncStorage.getAllKeys()));
  for (const secret of ['union', 'open', 'of LinkedIn', 'of Apple', 'refused']) expect(texts).not.toContain(secret);
});

test('a token that is still being stored does not outlive the sign-out', async () => {
  const { store, write } = writtenStore();
  const signIn = write();
  // Lets the queued save start and read the signed-in state. If logout came first, the save would
  // find no token and there would be no race to test.
  await Promise.resolve();
  store.dispatch(logout());
  await Promise.all([signIn, write()]);
  expect(await secureStorage.get(TOKEN)).toBeNull();
});

test('a token that could not be stored is stored with the next change', async () => {
  const { write } = writtenStore();
  // The token is the one secret that differs from the state before, so this refuses its storing.
  // The failed save sets written back, and the second write finds the same difference without a
  // new dispatch.
  jest.spyOn(secureStorage, 'set').mockRejectedValueOnce(new Error('The phone is locked'));
  await write();
  await write();
  expect((await readSavedState()).auth?.token).toBe('token');
});

// The first case leaves slices but no token, so readSavedState returns storage alone. In the
// second each slice reads as null, which makes it delete the protected entries, the token
// included.
test.each([
  ['the record without its token, as from a backup,', () => secureStorage.delete(TOKEN)],
  ['a token without its record, as after a new installation,', () => AsyncStorage.clear()],
])('%s signs nobody in', async (_what, lose) => {
  await writtenStore().write();
  await lose();
  expect((await readSavedState()).auth).toBeUndefined();
  expect(await secureStorage.get(TOKEN)).toBeNull();
});

test('a full phone gives the next member nothing of the last one', async () => {
  const { store, write } = writtenStore();
  store.dispatch(saveLocalSearch('HIV ward 3'));
  await write();
  // Refuses the new texts but not multiRemove, which the writer calls separately, so the users
  // record with the search goes even when nothing new can be stored.
  jest.spyOn(AsyncStorage, 'multiSet').mockRejectedValueOnce(new Error('QuotaExceededError'));
  store.dispatch(logout());
  await write();
  expect(JSON.stringify(await AsyncStorage.multiGet(await AsyncStorage.getAllKeys()))).not.toContain('HIV');
});

test('the token alone was lost: the searches go with it', async () => {
  const { store, write } = writtenStore();
  store.dispatch(saveLocalSearch('HIV ward 3'));
  await write();
  await secureStorage.delete(TOKEN);
  expect(JSON.stringify(await readSavedState())).not.toContain('HIV');
});

const ANDROID_ENTRY_LIMIT = 2_000_000;

test('a feed of long articles stays readable on Android, and one that is not signs nobody out', async () => {
  // 25 articles of 100,000 characters make 2.5 million, so the record stays below the limit only
  // without their texts.
  const article = { Title: 'Gout', HtmlContent: 'x'.repeat(ANDROID_ENTRY_LIMIT / 20) };
  const store = signedInStore({
    feeds: { dataList: Array.from({ length: 25 }, (_, id) => ({ FeedItemId: `${id}`, ...article })) },
  });
  // Stores the current version entry first. Without it the read after the write would count as an
  // upgrade from version 0, and migrate would remove root.feeds.
  await readSavedState();
  await writtenStore(store).write();
  expect((await AsyncStorage.getItem('root.feeds'))!.length).toBeLessThan(ANDROID_ENTRY_LIMIT);
  expect((await readSavedState()).feeds?.dataList).toHaveLength(25);

  const read = jest.mocked(AsyncStorage.getItem).getMockImplementation()!;
  // Fails for feeds alone, a slice that the server can send again: readSlice turns the error into
  // an empty slice. For auth it would throw the error on.
  jest.mocked(AsyncStorage.getItem).mockImplementation(async (key) => {
    if (key === 'root.feeds') throw new Error('Row too big to fit into CursorWindow');
    return read(key);
  });
  const saved = await readSavedState();
  jest.mocked(AsyncStorage.getItem).mockImplementation(read);
  expect(saved).toMatchObject({ auth: { token: 'token' }, feeds: {} });
});

test('what is chosen before anybody signs in is written, also when the areas come meanwhile', async () => {
  const state = signedInStore().getState();
  const signedOut = { ...state, auth: { ...state.auth, token: null } };
  // feeds and storage count as changed because they are missing at first. Without a member the
  // writer keeps storage alone and removes the entry of feeds, hence the single key.
  const atStart = { ...signedOut, feeds: undefined, storage: undefined } as never;
  const writer = createWriter(jest.fn(() => signedOut).mockReturnValueOnce(atStart));
  writer.schedule();
  await writer.flush();
  expect(await AsyncStorage.getAllKeys()).toEqual(['root.storage']);
});

test('what changes without being saved writes nothing', async () => {
  const rows = Array.from({ length: 60 }, (_, id) => ({ FeedItemId: `${id}` }));
  // Each call builds a new store, so the slices differ as objects and the writer has to compare
  // their saved texts. These are equal, as rows 41 to 60 lie beyond the page that trimmed keeps.
  const shown = (count: number) => signedInStore({ feeds: { dataList: rows.slice(0, count) } }).getState();
  const getState = jest.fn(() => shown(60)).mockReturnValueOnce(shown(40));
  const writer = createWriter(getState);
  jest.mocked(AsyncStorage.multiSet).mockClear();
  writer.schedule();
  await writer.flush();
  expect(AsyncStorage.multiSet).toHaveBeenCalledWith([]);
});

test('what another window has chosen stays, also when this one signs out', async () => {
  const { store, write } = writtenStore();
  await write();
  const { storage } = await readSavedState();
  // Plays the other window. This store still holds its old theme, so the save may lay only the
  // fields changed here over the stored record.
  await AsyncStorage.setItem('root.storage', JSON.stringify({ ...storage, currentThemeSetting: 'dark' }));
  store.dispatch(setUTDManualSetting(true));
  store.dispatch(logout());
  await write();
  expect((await readSavedState()).storage).toMatchObject({ currentThemeSetting: 'dark', updManualEnable: true });
});

test('an application that was ended in the background is in front again, and waits for nothing', async () => {
  const { store, write } = writtenStore();
  store.dispatch(updateAppState(false));
  store.dispatch(startLoading());
  await write();
  const next = signedInStore();
  next.dispatch(action(RESTORE_STATE, { saved: await readSavedState() }));
  expect(next.getState().users).toMatchObject({ appState: true, loginLoading: false });
});

test('lists that an earlier version saved are left out; the sign-in stays, and searches take their new shape', async () => {
  const { store, write } = writtenStore();
  store.dispatch(saveLocalSearch('gout'));
  await write();
  await readSavedState();
  await AsyncStorage.setItem('root.feeds', '{"dataList":[1]}');
  expect((await readSavedState()).feeds).toEqual({ dataList: [1] });
  await AsyncStorage.setItem('root.version', '0');
  migrations[1] = { users: (users) => ({ ...users, localSearchList: ['changed once', users.localSearchList] }) };
  // The first start migrates and stores version 1; the second must not migrate again, or the list
  // would be wrapped twice.
  for (const _start of [1, 2]) {
    const saved = await readSavedState();
    expect(saved).toMatchObject({
      auth: { token: 'token' },
      users: { localSearchList: ['changed once', ['gout']] },
    });
    expect(saved.feeds).toBeUndefined();
  }
  delete migrations[1];
});
