import AsyncStorage from '@react-native-async-storage/async-storage';

const mockProtected = new Map<string, string>();
jest.mock('expo-secure-store', () => ({
  getItemAsync: async (key: string) => mockProtected.get(key) ?? null,
  setItemAsync: async (key: string, value: string) => void mockProtected.set(key, value),
}));
jest.mock('expo-crypto/build/aes/ExpoCryptoAES', () =>
  jest.requireActual('expo-crypto/build/aes/ExpoCryptoAES.web.js'),
);

const LONG = '患者三天前开始发热。'.repeat(2000);
const WRITTEN_AFTER = 500;

/** The application after a start: it knows nothing but what was stored, and what it was about to store is lost. */
function start() {
  jest.clearAllTimers();
  let modules!: typeof import('./keptTexts') & typeof import('../state/signOut');
  let hear!: (entry: string) => void;
  jest.isolateModules(() => {
    jest.doMock('../platform/otherWindows', () => ({
      otherWindows: { onStored: (handle: typeof hear) => (hear = handle) },
    }));
    jest.doMock('@react-native-async-storage/async-storage', () => AsyncStorage);
    modules = { ...require('./keptTexts'), ...require('../state/signOut') };
  });
  const { keptTexts, clearMemberData } = modules;
  const entry = keptTexts.entryOf('lin', 'comment.1');
  let asked = 0;
  const listed = new Set<string>();
  const wordsOf = (text = '') => text.split(' ').filter(Boolean);
  /** Waits for everything that has begun before, by reading a text that nobody has asked for yet. */
  const finish = () => keptTexts.load(`${entry}.${(asked += 1)}`);
  return {
    signOut: (isExpired: boolean) => clearMemberData({ userId: 'lin', isExpired }),
    type: (text: string) => keptTexts.keep(entry, text),
    forget: () => keptTexts.keep(entry, undefined),
    /** Keeps some words beside those of other windows. */
    list: (text?: string) => {
      wordsOf(text).forEach((word) => listed.add(word));
      const join = (own?: string, stored?: string) =>
        [...wordsOf(own), ...wordsOf(stored).filter((word) => !listed.has(word))].join(' ') || undefined;
      keptTexts.keep(entry, text, join);
    },
    read: (inner = '') => keptTexts.load(entry + inner),
    typeInside: (inner: string, text: string) => keptTexts.keep(entry + inner, text),
    forgetForm: () => keptTexts.forgetForm(entry),
    typeWhileReading: async (text: string) => {
      const reading = keptTexts.load(entry);
      keptTexts.keep(entry, text);
      return reading;
    },
    finish,
    /** Another window has written or deleted the text. */
    hear: () => {
      hear(entry);
      return finish();
    },
    write: () => {
      jest.advanceTimersByTime(WRITTEN_AFTER);
      return finish();
    },
  };
}

beforeEach(() => {
  // Encryption needs these timers to be real.
  jest.useFakeTimers({ doNotFake: ['nextTick', 'queueMicrotask', 'setImmediate'] });
  return AsyncStorage.clear();
});

test('a long text outlives the end of the application, and lies on the phone encrypted', async () => {
  const before = start();
  before.type('fever');
  const writing = before.write();
  await Promise.resolve();
  before.type(LONG);
  await writing;
  await before.write();
  const stored = JSON.stringify(await AsyncStorage.multiGet(await AsyncStorage.getAllKeys()));
  expect(stored).toContain('comment.1');
  expect(stored).not.toContain('发热');
  expect(Math.max(...[...mockProtected.values()].map(({ length }) => length))).toBeLessThan(100);

  const after = start();
  expect(await after.read()).toBe(LONG);
  // Once it is sent it must not come back, even if the application ends at once.
  after.forget();
  await after.finish();
  expect(await start().read()).toBeUndefined();

  after.type(LONG);
  await after.write();
  expect(await start().typeWhileReading('typed before it was read')).toBe('typed before it was read');
});

test('a form goes with what was typed on its inner pages, be it in an earlier run, and leaves other forms alone', async () => {
  const before = start();
  before.type('award');
  before.typeInside('.Description', 'explanation');
  before.typeInside('0', 'another award');
  await before.write();
  const after = start();
  await after.forgetForm();
  await after.write();
  const { read } = start();
  expect([await read(), await read('.Description'), await read('0')]).toEqual([undefined, undefined, 'another award']);
});

test('what one window has sent leaves the draft of another one in the storage', async () => {
  const [one, other] = [start(), start()];
  one.type('sent from here');
  await one.write();
  other.type('still being written');
  await other.write();
  one.forget();
  await one.write();
  expect(await start().read()).toBe('still being written');
});

test('a text is the same in all windows, and is gone from all once it is sent', async () => {
  const [one, other] = [start(), start()];
  await other.read();
  for (const text of ['Take 5 mg', 'Take 5 mg daily', undefined]) {
    if (text) one.type(text);
    else one.forget();
    await one.write();
    await other.hear();
    expect(await other.read()).toBe(text);
  }
  one.type('written here');
  await one.write();
  other.type('typed there just now');
  await other.hear();
  expect(await other.read()).toBe('typed there just now');
});

test('what several windows add to keeps what each has added, and loses what one takes out', async () => {
  const windows = [start(), start()];
  const [one, other] = windows.map(({ list, write }) => (text?: string) => {
    list(text);
    return write();
  });
  await one('a');
  await other('b');
  await one('a c');
  expect(await start().read()).toBe('a c b');
  await one();
  expect(await start().read()).toBe('b');
  await other();
  expect(await start().read()).toBeUndefined();
});

test('an expired session leaves the text to its member, a sign-out by hand does not', async () => {
  const before = start();
  before.typeInside('.note', 'written already');
  await before.write();
  before.type(LONG);
  before.signOut(true);
  await before.finish();
  const { read } = start();
  expect([await read(), await read('.note')]).toEqual([LONG, 'written already']);

  const after = start();
  after.type('typed just before');
  after.signOut(false);
  await after.write();
  expect(await after.read()).toBeUndefined();
  expect(await start().read()).toBeUndefined();
});
