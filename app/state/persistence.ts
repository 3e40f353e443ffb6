import AsyncStorage from '@react-native-async-storage/async-storage';
import { reloadAppAsync } from 'expo';
import { secureStorage } from '../platform/secureStorage';
import { session } from '../services/session';
import { defaultFeedLen } from './feeds/feedEnums';
import type { AuthState } from './accounts/authSlice';
import { action } from './requests';
import { RESTORE_STATE, type SavedState } from './restore';
import { rootReducer, type RootState } from './rootReducer';

const KEY = 'root';
const WRITE_INTERVAL = 300;

/** To be raised when a saved field changes its shape: what the server can tell again is then left out once. */
const VERSION = '1';
const VERSION_ENTRY = `${KEY}.version`;

type SavedSlice = keyof SavedState;
type Fields = Record<string, unknown>;
type FieldsOfSlices = { [Slice in SavedSlice]-?: readonly (keyof RootState[Slice])[] };

/** What is kept of each slice: all of it, or the fields named. It lies there as plain text: nothing of patients. */
const saved: { [Slice in SavedSlice]-?: 'all' | FieldsOfSlices[Slice] } = {
  auth: 'all',
  storage: 'all',
  users: 'all',
  feeds: ['dataList', 'homeGrid', 'homePageTags', 'suggestList', 'groupSuggests'],
  academy: ['academyTopics', 'guideGrids', 'broadCastCourses'],
  profile: ['profileCompleteness', 'myPoints'],
};

/** Fields that grant access go to the protected storage, never into the plain record. */
const secrets: Partial<FieldsOfSlices> = {
  auth: ['token'],
  users: ['token', 'updUserName', 'updPassword', 'updCookies', 'zirEzoToken', 'visitorUser'],
};

/** What is true of one run alone. */
const passing: Partial<FieldsOfSlices> = {
  users: ['appState', 'loginLoading', 'updResetLoading'],
};

const sliceNames = Object.keys(saved) as SavedSlice[];
/** Slices that a later version of the application takes over as they are. */
const LASTING = new Set<SavedSlice>(['auth', 'storage', 'users']);
const entryOf = (slice: SavedSlice) => `${KEY}.${slice}`;
const secretEntryOf = (slice: SavedSlice, field: string) => `${KEY}.${slice}.${field}`;
const allSecrets = sliceNames.flatMap((slice) => (secrets[slice] ?? []).map((field: string) => ({ slice, field })));

const pick = (state: object, fields: readonly string[]) =>
  Object.fromEntries(fields.filter((field) => field in state).map((field) => [field, (state as Fields)[field]]));

/** The areas come with the first member. */
const fieldsIn = (state: Partial<RootState>, slice: SavedSlice) => (state[slice] ?? {}) as Fields;

/**
 * Of the feed the next start shows the first page, without the texts of its articles, which are read anew: Android takes
 * entries of any size, but reads none of more than 2 MB.
 */
const trimmed = (fields: Fields): Fields =>
  Array.isArray(fields.dataList)
    ? {
        ...fields,
        dataList: fields.dataList.slice(0, defaultFeedLen).map((item) => ({ ...item, HtmlContent: undefined })),
      }
    : fields;

const plainPart = (slice: SavedSlice, state: Fields) => {
  const fields: 'all' | readonly string[] = saved[slice];
  const hidden: readonly string[] = [...(secrets[slice] ?? []), ...(passing[slice] ?? [])];
  return trimmed(
    pick(
      state,
      (fields === 'all' ? Object.keys(state) : fields).filter((field) => !hidden.includes(field)),
    ),
  );
};

const textOf = (slice: SavedSlice, state: Partial<RootState>) =>
  JSON.stringify(plainPart(slice, fieldsIn(state, slice)));

const readSecret = async ({ slice, field }: { slice: SavedSlice; field: string }) => {
  const text = await secureStorage.get(secretEntryOf(slice, field)).catch(() => null);
  return { slice, field, value: text === null ? undefined : (JSON.parse(text) as unknown) };
};

/** What the server can tell again costs itself alone when it cannot be read; without the rest nobody is signed in. */
const readSlice = async (slice: SavedSlice): Promise<Fields | null> => {
  try {
    return JSON.parse((await AsyncStorage.getItem(entryOf(slice))) ?? 'null');
  } catch (error) {
    if (LASTING.has(slice)) throw error;
    return {};
  }
};

async function dropOutdated() {
  if ((await AsyncStorage.getItem(VERSION_ENTRY)) === VERSION) return;
  await AsyncStorage.multiRemove(sliceNames.filter((slice) => !LASTING.has(slice)).map(entryOf));
  await AsyncStorage.setItem(VERSION_ENTRY, VERSION);
}

export async function readSavedState(): Promise<SavedState> {
  await dropOutdated().catch(() => undefined);
  const slices = await Promise.all(sliceNames.map(readSlice));
  if (slices.every((fields) => fields === null)) {
    // Protected entries outlive an uninstalled application on some phones: a fresh one must not open the old account.
    await Promise.all(allSecrets.map(({ slice, field }) => secureStorage.delete(secretEntryOf(slice, field))));
    return {};
  }
  const state: Partial<Record<SavedSlice, Fields>> = {};
  slices.forEach((fields, index) => {
    if (fields) state[sliceNames[index]] = fields;
  });
  for (const { slice, field, value } of await Promise.all(allSecrets.map(readSecret))) {
    if (value !== undefined) state[slice] = { ...state[slice], [field]: value };
  }
  // A phone restored from a backup has the record without what was protected, and a full one could not store the
  // sign-out: then nobody is signed in, and what is there is the last member's.
  return state.auth?.token ? state : { storage: state.storage };
}

const SESSION_FIELDS: (keyof AuthState)[] = [
  'token',
  'redirectName',
  'appCountry',
  'uptodateEnabled',
  'groupClassification',
  'currentGroupId',
  'currentUserId',
  'isVisitor',
];

/** What code outside the screens must know of the saved member before anything is asked of the server. */
export function restoreSession({ auth, storage, users }: SavedState) {
  if (auth) Object.assign(session.auth, pick(auth, SESSION_FIELDS), { ShowResidency: auth.showResidency });
  Object.assign(session.storage, storage);
  if (users) Object.assign(session.auth, { memberId: users.memberId, isPractising: users.patientCareEnabled });
  if (users?.username) session.user.userName = users.username;
}

/** Writes what changed: at once, and then no more often than every now and then. */
export function createWriter(getState: () => RootState) {
  let written: Partial<RootState> = getState();
  let timer: ReturnType<typeof setTimeout> | undefined;
  let lastWrite = 0;
  let writing = Promise.resolve();
  let isOver = false;

  // Somebody signed in or out in another window of the browser. This one goes along: it must neither write the earlier
  // member's data over the new one's, nor go on under a name that a reload would change.
  secureStorage.onChangedElsewhere(secretEntryOf('auth', 'token'), () => {
    isOver = true;
    void reloadAppAsync();
  });

  async function save() {
    if (isOver) return;
    const state = getState();
    const before = written;
    written = state;
    const hasMember = Boolean(state.auth.token);
    const isOther = hasMember !== Boolean(before.auth?.token);
    // Much of a slice changes without being saved.
    const changed = sliceNames.filter(
      (slice) => isOther || (state[slice] !== before[slice] && textOf(slice, state) !== textOf(slice, before)),
    );
    const kept = changed.filter((slice) => hasMember || slice === 'storage');
    const texts = kept.map((slice) => [entryOf(slice), textOf(slice, state)]);
    const changedSecrets = allSecrets.filter(
      ({ slice, field }) => fieldsIn(state, slice)[field] !== fieldsIn(before, slice)[field],
    );
    const results = await Promise.allSettled([
      // A full phone can still delete.
      AsyncStorage.multiRemove(changed.filter((slice) => !kept.includes(slice)).map(entryOf)),
      AsyncStorage.multiSet(texts as [string, string][]),
      ...changedSecrets.map(({ slice, field }) => {
        const value = fieldsIn(state, slice)[field];
        const entry = secretEntryOf(slice, field);
        return value ? secureStorage.set(entry, JSON.stringify(value)) : secureStorage.delete(entry);
      }),
    ]);
    // What could not be written is written with the next change.
    if (results.some(({ status }) => status === 'rejected')) written = before;
  }

  /** In turn: a token that takes its time to be stored must not arrive after the sign-out that deletes it. */
  function write() {
    timer = undefined;
    lastWrite = Date.now();
    writing = writing.then(save).catch(() => undefined);
    return writing;
  }

  return {
    schedule: () => {
      const isQuiet = Math.abs(Date.now() - lastWrite) > WRITE_INTERVAL;
      timer ??= setTimeout(write, isQuiet ? 0 : WRITE_INTERVAL);
    },
    /** Writes at once; for when the application may be about to end. */
    flush: async () => {
      if (!timer) return;
      clearTimeout(timer);
      await write();
    },
  };
}

/**
 * Takes back the lists that the server answered and that are saved, so that an odd record among them does not outlive
 * a restart.
 */
export const forgetSavedLists = () => {
  const initial = rootReducer(undefined, { type: '' });
  const lists = (['feeds', 'academy'] as const).map((slice) => [
    slice,
    pick(fieldsIn(initial, slice), saved[slice] as string[]),
  ]);
  return action(RESTORE_STATE, { saved: Object.fromEntries(lists) as SavedState });
};
