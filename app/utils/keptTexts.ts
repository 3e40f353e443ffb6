import AsyncStorage from '@react-native-async-storage/async-storage';
import { AppState } from 'react-native';
import { otherWindows } from '../platform/otherWindows';
import { openText, sealText } from '../platform/sealedText';
import { onSignOut } from '../state/signOut';
import { createListeners } from './listeners';
import { deleteStoredTexts, entriesOf, goesWith, UNSENT_MESSAGES } from './storedTexts';

const WRITE_AFTER = 500;

/** What has been read or typed; an entry without a text has nothing to keep. */
const texts = new Map<string, string | undefined>();
const unwritten = new Set<string>();
/** What stood in the storage when this window last read or wrote it: anything else is the draft of another window. */
const stored = new Map<string, string | null>();
/** How a text to which several windows add is joined with what another one has stored. */
type Join = (own: string | undefined, stored: string | undefined) => string | undefined;
const joins = new Map<string, Join>();
const changes = createListeners();
let timer: ReturnType<typeof setTimeout> | undefined;
let lastTask: Promise<unknown> = Promise.resolve();

/** One after the other: a text that takes its time to be encrypted must not arrive after its deletion. */
function inTurn(task: () => Promise<unknown>) {
  lastTask = lastTask.then(task).catch(() => undefined);
  return lastTask;
}

function put(entry: string, text: string | undefined) {
  texts.set(entry, text);
  changes.tell();
}

/** What was typed while the entry was being read stays. */
async function read(entry: string) {
  const sealed = await AsyncStorage.getItem(entry);
  stored.set(entry, sealed);
  // A phone restored from a backup has the text, but not the key to it.
  const text = sealed === null ? undefined : await openText(sealed).catch(() => undefined);
  if (!unwritten.has(entry)) put(entry, text);
}

async function joined(entry: string, text: string | undefined) {
  const join = joins.get(entry);
  const sealed = join && (await AsyncStorage.getItem(entry));
  if (!sealed || sealed === stored.get(entry)) return text;
  return join(text, await openText(sealed).catch(() => undefined));
}

async function write(entry: string) {
  const text = texts.get(entry);
  const whole = await joined(entry, text);
  if (whole !== undefined) {
    const sealed = await sealText(whole);
    await AsyncStorage.setItem(entry, sealed);
    if (whole === text) stored.set(entry, sealed);
  } else if (joins.has(entry) || (await AsyncStorage.getItem(entry)) === stored.get(entry)) {
    await AsyncStorage.removeItem(entry);
  }
  // Text typed during this write is written with the next one. So is a text whose write has failed, which never gets
  // here.
  if (texts.get(entry) === text) unwritten.delete(entry);
}

function flush() {
  clearTimeout(timer);
  timer = undefined;
  return inTurn(() => Promise.allSettled([...unwritten].map(write)));
}

AppState.addEventListener('change', (state) => void (state !== 'active' && flush()));

// What one window has written stands in the others, too. What it has sent is no draft there.
otherWindows.onStored((entry) => {
  if (texts.has(entry) && !entry.includes(`.${UNSENT_MESSAGES}`)) void inTurn(() => read(entry));
});

onSignOut(({ userId, isExpired }) => {
  if (isExpired) return void flush();
  inTurn(async () => {
    for (const entry of [...texts.keys()].filter(goesWith(userId))) {
      texts.delete(entry);
      unwritten.delete(entry);
    }
    await deleteStoredTexts(userId);
  });
});

/** Texts that members are writing, encrypted on the device. */
export const keptTexts = {
  entryOf: (userId: string | null, key: string) => entriesOf(userId) + key,
  textOf: (entry: string) => texts.get(entry),
  /** Reads the entry unless it is known. */
  async load(entry: string) {
    if (!texts.has(entry)) await inTurn(() => read(entry));
    return texts.get(entry);
  },
  keep(entry: string, text: string | undefined, join?: Join) {
    if (join) joins.set(entry, join);
    put(entry, text);
    unwritten.add(entry);
    // What has been sent must not come back as a draft, even if the application ends now.
    if (text === undefined) void flush();
    else timer ??= setTimeout(flush, WRITE_AFTER);
  },
  /** Writes everything at once. */
  store: flush,
  /** Drops a form with what was typed on its inner pages, whose keys begin with its own. */
  async forgetForm(entry: string) {
    const isOfForm = (key: string) => key === entry || key.startsWith(`${entry}.`);
    const drop = (keys: Iterable<string>) =>
      [...keys].filter(isOfForm).forEach((key) => keptTexts.keep(key, undefined));
    drop(texts.keys());
    // A window deletes only entries that it has read, so the others are read first.
    const unread = (await AsyncStorage.getAllKeys()).filter((key) => isOfForm(key) && !texts.has(key));
    await Promise.all(unread.map(keptTexts.load));
    drop(unread);
  },
  subscribe: changes.follow,
};
