// Runs the bundle of one of the phones up to the sign-in, where there is no phone: node scripts/checkStart.mjs ios build/start
// Nothing else runs `index.ts` and the phones' halves of modules together, or tells that a native module is missing.
import { execSync } from 'node:child_process';
import { readdirSync, readFileSync } from 'node:fs';
import { createContext, runInContext } from 'node:vm';

const [platform, folder] = process.argv.slice(2);
const SIGN_IN = 'login_input';
const PATIENCE = 20_000;

/** What the libraries' native sources name, the modules among it. */
const [sources, names] = {
  android: ['*.{kt,java}', '"\\w+"|Native\\w+Spec'],
  ios: ['*.{swift,m,mm}', '"\\w+"|RCT_EXPORT_MODULE\\(\\w+\\)|@implementation \\w+'],
}[platform];
/**
 * Bash is needed to spread the braces into one `--include` for each file type. The second `grep`
 * cuts the matches into words: `RCT_EXPORT_MODULE(Clock)` gives `RCT_EXPORT_MODULE` and `Clock`.
 */
const found = execSync(`grep -rhoE --include=${sources} '${names}' node_modules | grep -oE '\\w+' | sort -u`, {
  maxBuffer: 2 ** 28,
  shell: '/bin/bash',
});
const named = new Set(found.toString().split('\n'));
/**
 * A module called `Clock` counts as present if the sources name `Clock`, `RCTClock`, `ClockSpec`
 * or one of the longer forms.
 */
const isThere = (name) =>
  [name, `RCT${name}`, `${name}Spec`, `Native${name}Spec`, `Native${name}AndroidSpec`].some((one) => named.has(one)) ||
  // These are the same for both phones.
  /^Native\w+Cxx$/.test(name);

class Shared {
  addListener() {
    return { remove() {} };
  }
}
const size = { width: 390, height: 844, scale: 3, fontScale: 1 };
const constants = {
  reactNativeVersion: {},
  Dimensions: { window: size, screen: size, windowPhysicalPixels: size, screenPhysicalPixels: size },
  initialWindowMetrics: { frame: { x: 0, y: 0, ...size }, insets: { top: 47, right: 0, bottom: 34, left: 0 } },
  settings: { AppleLocale: 'en_US' },
};
/** What the start needs to know from modules, whichever it asks. All others know nothing. */
const answers = {
  getConstants: () => constants,
  getColorScheme: () => 'light',
  getLocales: () => [{ languageTag: 'en-US', languageCode: 'en', regionCode: 'US' }],
  manifest: '{}',
  multiGet: (keys, tell) =>
    setTimeout(
      tell,
      0,
      null,
      keys.map((key) => [key, null]),
    ),
  queueMicrotask,
};
/**
 * The name decides what the caller can do with the answer: `SharedObject` is a class to extend or
 * construct, `getItemAsync` gives a promise of null, and `remove` gives 0.
 */
const knowNothing = (name) =>
  /^[A-Z]/.test(name) ? Shared : () => (/Async$|^get/.test(name) ? Promise.resolve(null) : 0);
const nativeModule = new Proxy(new Shared(), {
  // Without a `then` a promise can resolve to this module. If it had one, the promise would call
  // it and wait for ever.
  get: (own, name) =>
    typeof name === 'string' && name !== 'then' ? (own[name] ?? answers[name] ?? knowNothing(name)) : undefined,
});
/**
 * A module that no source names is undefined, so code that requires it fails here.
 */
const modules = new Proxy({}, { get: (_, name) => (isThere(String(name)) ? nativeModule : undefined) });

/** The views, as React hands them over. */
let shown = [];
/**
 * Nodes are plain objects that React copies instead of changing. The copies with new children
 * start empty, because React appends to them afterwards.
 */
const screen = {
  createNode: (_tag, _view, _root, props) => ({ props, children: [] }),
  cloneNode: (node) => ({ ...node }),
  cloneNodeWithNewChildren: (node) => ({ ...node, children: [] }),
  cloneNodeWithNewProps: (node, props) => ({ ...node, props: { ...node.props, ...props } }),
  cloneNodeWithNewChildrenAndProps: (node, props) => ({ children: [], props: { ...node.props, ...props } }),
  createChildSet: () => [],
  appendChild: (node, child) => void node.children.push(child),
  appendChildToSet: (set, child) => void set.push(child),
  // Only a completed tree becomes visible to the search for the sign-in.
  completeRoot: (_root, set) => void (shown = set),
};
const orNothing = (known) => new Proxy(known, { get: (own, name) => own[name] ?? (() => 0) });

/**
 * Without a failure the check has passed. The exit also ends the timers below, which would keep
 * the script running.
 */
function end(failure) {
  if (failure) console.error(`The application does not start on ${platform}.`, failure);
  process.exit(failure ? 1 : 0);
}
process.on('uncaughtException', end);
process.on('unhandledRejection', end);

const callable = {};
const phone = {
  console: { ...console },
  setTimeout,
  clearTimeout,
  setInterval,
  clearInterval,
  setImmediate,
  clearImmediate,
  requestAnimationFrame: setImmediate,
  TextDecoder,
  TextEncoder,
  RN$Bridgeless: true,
  // Only the loader is kept; the module runs when the loader is called at the end.
  RN$registerCallableModule: (name, load) => (callable[name] = load),
  RN$handleException(error, isFatal) {
    if (isFatal) end(error);
    console.error(error);
    return true;
  },
  nativePerformanceNow: () => performance.now(),
  nativeModuleProxy: modules,
  nativeFabricUIManager: orNothing(screen),
  nativeRuntimeScheduler: orNothing({
    // The work waits for a later turn, so it never runs inside the call that schedules it.
    unstable_scheduleCallback: (_priority, work) => setImmediate(work),
    unstable_now: () => performance.now(),
  }),
  expo: {
    modules,
    EventEmitter: Shared,
    SharedObject: Shared,
    SharedRef: Shared,
    NativeModule: Shared,
    getViewConfig: () => ({ validAttributes: {}, directEventTypes: {} }),
  },
};
// The bundle reaches its global object by this name, too.
phone.global = phone;

const bundles = `${folder}/_expo/static/js/${platform}`;
// `phone` becomes the global object of the bundle. This has to come before the next line, as
// running the bundle registers `AppRegistry`.
runInContext(readFileSync(`${bundles}/${readdirSync(bundles)[0]}`, 'utf8'), createContext(phone));
callable.AppRegistry().runApplication('main', { rootTag: 1 });

const holdsSignIn = ({ props, children }) => props?.testID === SIGN_IN || children.some(holdsSignIn);
// The first tree with the sign-in at any depth ends the script with status 0. If none comes within
// 20 seconds, the sentence below is handed to `end` as the failure.
setInterval(() => shown.some(holdsSignIn) && end(), 100);
setTimeout(end, PATIENCE, 'Its sign-in does not show.');
