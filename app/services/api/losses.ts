import { onSignOut } from '../../state/signOut';
import { isDecided, type RequestError, settings } from './http';

/**
 * What gets lost for good is loaded again by itself. The phone may believe in its connection all along, so the server is
 * asked for a sign of life first: that costs one request where loading everything in vain would cost many.
 */

/** In milliseconds. After each look in vain the next one waits twice as long. */
const FIRST_PAUSE = 3000;
const LONGEST_PAUSE = 60_000;
const LOOK_LIMIT = 10_000;
const RELOAD_DISTANCE = 15_000;

type Listeners = Set<() => void>;

/** Each loads what could not be loaded before. */
export const loads: Listeners = new Set();
/** Called when a change of the member's has failed. The server may have made it all the same. */
export const failureListeners: Listeners = new Set();

let hasFailedChange = false;
let pause = FIRST_PAUSE;
/** The next look, also while it runs. */
let next: ReturnType<typeof setTimeout> | undefined;
let loadedAt = -Infinity;
/** Tells a read whether it repeats one that got lost. */
export let isLoadingAgain = false;

const callOff = () => {
  clearTimeout(next);
  next = undefined;
};
onSignOut(() => {
  callOff();
  hasFailedChange = false;
});

/** Called when the server can be reached again. */
export function loadAgain() {
  callOff();
  loadedAt = performance.now();
  const listeners = [...loads, ...(hasFailedChange ? failureListeners : [])];
  hasFailedChange = false;
  isLoadingAgain = true;
  for (const load of listeners) load();
  isLoadingAgain = false;
}

/** Whether the server answers at all. Browsers hide what a server on another host answers, but not that it does. */
async function isAlive() {
  const abort = new AbortController();
  const timer = setTimeout(() => abort.abort(), LOOK_LIMIT);
  try {
    const options = { method: 'HEAD', mode: 'no-cors', cache: 'no-store', signal: abort.signal } as const;
    return (await fetch(settings.basePath, options)).status < 500;
  } catch {
    return false;
  } finally {
    clearTimeout(timer);
  }
}

function lookLater() {
  const own = setTimeout(async () => {
    const isWanted = settings.isInFront();
    const isReached = isWanted && (await isAlive());
    // Meanwhile the member may have signed out, or the phone was online again.
    if (own !== next) return;
    if (isReached) return loadAgain();
    pause = isWanted ? Math.min(2 * pause, LONGEST_PAUSE) : FIRST_PAUSE;
    lookLater();
  }, pause);
  next = own;
}

/**
 * Has everything loaded again later that may be missing now, unless the server has decided. A repetition that gets lost
 * although the server had just answered did not help: the next one waits twice as long.
 */
export function noteLoss(error: unknown, isRepetition = false) {
  if (next || isDecided(error as RequestError)) return;
  pause = isRepetition
    ? Math.min(Math.max(2 * pause, RELOAD_DISTANCE), LONGEST_PAUSE)
    : Math.max(FIRST_PAUSE, loadedAt + RELOAD_DISTANCE - performance.now());
  lookLater();
}

/** Has the screens read again what they show: the server may have made the change all the same, or knows better. */
export function noteFailedChange(error: unknown) {
  hasFailedChange = true;
  failureListeners.forEach((read) => read());
  noteLoss(error);
}
