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
const pause = (time = 0) => new Promise((resolve) => setTimeout(resolve, time));

/** The application after a start: it knows nothing but what was stored. */
function start() {
  let modules!: typeof import('./keptTexts') & typeof import('../state/signOut');
  jest.isolateModules(() => {
    jest.doMock('@react-native-async-storage/async-storage', () => AsyncStorage);
    modules = { ...require('./keptTexts'), ...require('../state/signOut') };
  });
  const { keptTexts, clearMemberData } = modules;
  const entry = keptTexts.entryOf('lin', 'comment.1');
  return {
    signOut: (isExpired: boolean) => clearMemberData({ userId: 'lin', isExpired }),
    type: (text: string) => keptTexts.keep(entry, text),
    forget: () => keptTexts.keep(entry, undefined),
    read: async () => {
      keptTexts.load(entry);
      for (let waited = 0; waited < 1000 && !keptTexts.textOf(entry); waited += 20) await pause(20);
      return keptTexts.textOf(entry);
    },
    typeWhileReading: async (text: string) => {
      keptTexts.load(entry);
      keptTexts.keep(entry, text);
      await pause(50);
      return keptTexts.textOf(entry);
    },
  };
}

beforeEach(() => AsyncStorage.clear());

test('a long text outlives the end of the application, and lies on the phone encrypted', async () => {
  const before = start();
  before.type('fever');
  before.type(LONG);
  await pause(700);
  const stored = JSON.stringify(await AsyncStorage.multiGet(await AsyncStorage.getAllKeys()));
  expect(stored).toContain('comment.1');
  expect(stored).not.toContain('发热');
  expect(Math.max(...[...mockProtected.values()].map(({ length }) => length))).toBeLessThan(100);

  const after = start();
  expect(await after.read()).toBe(LONG);
  after.forget();
  await pause(700);
  expect(await start().read()).toBeUndefined();

  after.type(LONG);
  await pause(700);
  expect(await start().typeWhileReading('typed before it was read')).toBe('typed before it was read');
});

test('what one window has sent leaves the draft of another one in the storage', async () => {
  const [one, other] = [start(), start()];
  one.type('sent from here');
  await pause(700);
  other.type('still being written');
  await pause(700);
  one.forget();
  await pause(700);
  expect(await start().read()).toBe('still being written');
});

test('an expired session leaves the text to its member, a sign-out by hand does not', async () => {
  const before = start();
  before.type(LONG);
  before.signOut(true);
  await pause(400);
  expect(await start().read()).toBe(LONG);

  const after = start();
  after.type('typed just before');
  after.signOut(false);
  await pause(700);
  expect(await after.read()).toBeUndefined();
  expect(await start().read()).toBeUndefined();
});
