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

/**
 * Raise this when a saved field changes its shape. The next start then leaves out the slices that the server can send
 * again. The others stay, so `migrations` has to say how their fields change.
 */
const VERSION = 1;
const VERSION_ENTRY = `${KEY}.version`;

type SavedSlice = keyof SavedState;
type Fields = Record<string, unknown>;
type FieldsOfSlices = { [Slice in SavedSlice]-?: readonly (keyof RootState[Slice])[] };

/** What is saved of each slice. It is stored as plain text, so it must hold nothing secret, and nothing of patients. */
const saved: FieldsOfSlices = {
  auth: [
    'redirectName',
    'appCountry',
    'uptodateEnabled',
    'zirEzoEnabled',
    'currentGroupId',
    'groupClassification',
    'currentUserId',
    'isVisitor',
    'showResidency',
  ],
  storage: [
    'showWelcomePop',
    'idInMySubscriptions',
    'idInMyAcademyBookmarks',
    'currentThemeSetting',
    'updManualEnable',
    'showUpdLoginHelpModal',
    'showFeedsGuide',
    'showProfileGuide',
    'showInitGuideView',
    'lastCloseNotificationTime',
    'currentVersion',
  ],
  users: [
    'actionTokenId',
    'tokenType',
    'codeSentTo',
    'phoneNumber',
    'lastTime',
    'firstTime',
    'thirdPartyType',
    'username',
    'blockPusher',
    'fullName',
    'displayName',
    'status',
    'CurrentGroupName',
    'CurrentGroupId',
    'CurrentGroupLogoFilename',
    'CurrentGroupLogoVersion',
    'CurrentGroupClassification',
    'learningEnabled',
    'permissions',
    'memberId',
    'memberRoleInGroup',
    'userId',
    'contactImported',
    'IncompleteInfo',
    'newcomerId',
    'AvatarVersion',
    'Identities',
    'DisableAffiliationEdit',
    'patientCareEnabled',
    'updCookieCreateTime',
    'updIsExpired',
    'zirEzoCreateTime',
    'localSearchList',
    'updHistory',
    'myOtherGroups',
    'myOtherGroupOutstandingNum',
    'appInReview',
  ],
  feeds: ['dataList', 'feedBanner', 'homeGrid', 'homePageTags', 'suggestList', 'groupSuggests', 'friendSuggestList'],
  academy: [
    'events',
    'recommends',
    'academyTopics',
    'topicIcons',
    'coursewares',
    'guideGrids',
    'courseList',
    'broadCastCourses',
  ],
  profile: ['profileCompleteness', 'myPoints'],
};

/** Fields that grant access are saved as well, but in the protected storage. */
const secrets: Partial<FieldsOfSlices> = {
  auth: ['token'],
  users: [
    'token',
    'updUserName',
    'updPassword',
    'updCookies',
    'zirEzoToken',
    'visitorUser',
    'unionId',
    'openId',
    'linkedIn',
    'appleUser',
  ],
};

const sliceNames = Object.keys(saved) as SavedSlice[];
/** Slices that a later version of the application takes over as they are. */
const LASTING = new Set<SavedSlice>(['auth', 'storage', 'users']);

/** By the version that changed them: how the fields of the lasting slices come from those of the version before. */
export const migrations: Record<number, Partial<Record<SavedSlice, (fields: Fields) => Fields>>> = {};

const entryOf = (slice: SavedSlice) => `${KEY}.${slice}`;
const secretEntryOf = (slice: SavedSlice, field: string) => `${KEY}.${slice}.${field}`;
const allSecrets = sliceNames.flatMap((slice) => (secrets[slice] ?? []).map((field: string) => ({ slice, field })));

const pick = (state: object, fields: readonly string[]) =>
  Object.fromEntries(fields.filter((field) => field in state).map((field) => [field, (state as Fields)[field]]));

/** The slices of the areas are missing until the areas are loaded. */
const fieldsIn = (state: Partial<RootState>, slice: SavedSlice) => (state[slice] ?? {}) as Fields;

/**
 * Saves only the first page of the feed, without the texts of its articles, which are read again. Android stores
 * entries of any size, but cannot read one of more than 2 MB.
 */
const trimmed = (fields: Fields): Fields =>
  Array.isArray(fields.dataList)
    ? {
        ...fields,
        dataList: fields.dataList.slice(0, defaultFeedLen).map((item) => ({ ...item, HtmlContent: undefined })),
      }
    : fields;

const savedIn = (state: Partial<RootState>, slice: SavedSlice) => trimmed(pick(fieldsIn(state, slice), saved[slice]));

const readSecret = async ({ slice, field }: { slice: SavedSlice; field: string }) => {
  const text = await secureStorage.get(secretEntryOf(slice, field)).catch(() => null);
  return { slice, field, value: text === null ? undefined : (JSON.parse(text) as unknown) };
};

/**
 * A slice that cannot be read is left out if the server can send it again. Otherwise this fails, and nobody is signed
 * in.
 */
const readSlice = async (slice: SavedSlice): Promise<Fields | null> => {
  try {
    return JSON.parse((await AsyncStorage.getItem(entryOf(slice))) ?? 'null');
  } catch (error) {
    if (LASTING.has(slice)) throw error;
    return {};
  }
};

/** Lays what has changed over what is stored: another window of the browser may have changed the rest. */
async function overStored(slice: SavedSlice, fields: Fields, before: Fields): Promise<Fields> {
  const stored = await readSlice(slice).catch(() => null);
  const changed = Object.keys(fields).filter((field) => fields[field] !== before[field]);
  return { ...fields, ...stored, ...pick(fields, changed) };
}

/** Brings what an earlier version has saved into today's shape. */
async function migrate() {
  const before = Number(await AsyncStorage.getItem(VERSION_ENTRY));
  if (before === VERSION) return;
  await AsyncStorage.multiRemove(sliceNames.filter((slice) => !LASTING.has(slice)).map(entryOf));
  const changed: [entry: string, text: string][] = [[VERSION_ENTRY, String(VERSION)]];
  for (const slice of LASTING) {
    let fields = await readSlice(slice);
    for (let version = before + 1; version <= VERSION; version++)
      fields = fields && (migrations[version]?.[slice]?.(fields) ?? fields);
    if (fields) changed.push([entryOf(slice), JSON.stringify(fields)]);
  }
  await AsyncStorage.multiSet(changed);
}

export async function readSavedState(): Promise<SavedState> {
  await migrate().catch(() => undefined);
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
  // The token can be missing although the rest is there: backups lack the protected entries, and a full phone could not
  // store the sign-out. Nobody is signed in then, and the rest belongs to the last member.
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

/** Gives code outside the screens what it must know of the saved member before the first request. */
export function restoreSession({ auth, storage, users }: SavedState) {
  if (auth) Object.assign(session.auth, pick(auth, SESSION_FIELDS), { ShowResidency: auth.showResidency });
  Object.assign(session.storage, storage);
  if (users) Object.assign(session.auth, { memberId: users.memberId, isPractising: users.patientCareEnabled });
  if (users?.username) session.user.userName = users.username;
}

/** Saves changes of the state: the first one at once, further ones after `WRITE_INTERVAL`. */
export function createWriter(getState: () => RootState) {
  let written: Partial<RootState> = getState();
  let timer: ReturnType<typeof setTimeout> | undefined;
  let lastWrite = 0;
  let writing = Promise.resolve();
  let isOver = false;

  // Somebody signed in or out in another window of the browser, so this one reloads. It must neither write the earlier
  // member's data over the new one's, nor go on under the earlier name.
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
    const hasChanged = (slice: SavedSlice) =>
      state[slice] !== before[slice] &&
      JSON.stringify(savedIn(state, slice)) !== JSON.stringify(savedIn(before, slice));
    const changed = sliceNames.filter((slice) => isOther || hasChanged(slice));
    const isKept = (slice: SavedSlice) => hasMember || slice === 'storage';
    const texts = changed.filter(isKept).map(async (slice): Promise<[entry: string, text: string]> => {
      const fields = savedIn(state, slice);
      const isShared = slice === 'storage' || (LASTING.has(slice) && !isOther);
      const next = isShared ? await overStored(slice, fields, savedIn(before, slice)) : fields;
      return [entryOf(slice), JSON.stringify(next)];
    });
    const changedSecrets = allSecrets.filter(
      ({ slice, field }) => fieldsIn(state, slice)[field] !== fieldsIn(before, slice)[field],
    );
    const results = await Promise.allSettled([
      // A full phone can still delete.
      AsyncStorage.multiRemove(changed.filter((slice) => !isKept(slice)).map(entryOf)),
      Promise.all(texts).then((entries) => AsyncStorage.multiSet(entries)),
      ...changedSecrets.map(({ slice, field }) => {
        const value = fieldsIn(state, slice)[field];
        const entry = secretEntryOf(slice, field);
        return value ? secureStorage.set(entry, JSON.stringify(value)) : secureStorage.delete(entry);
      }),
    ]);
    // A failed write is repeated with the next change.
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

/** Empties the saved lists that came from the server, so that a faulty record among them does not survive a restart. */
export const forgetSavedLists = () => {
  const initial = rootReducer(undefined, { type: '' });
  const lists = (['feeds', 'academy'] as const).map((slice) => [slice, pick(fieldsIn(initial, slice), saved[slice])]);
  return action(RESTORE_STATE, { saved: Object.fromEntries(lists) as SavedState });
};
