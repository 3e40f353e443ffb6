import { onSignOut } from '../../state/signOut';
import { createListeners } from '../../utils/listeners';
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

/** Tells that the server can be reached again. */
export const reconnections = createListeners();
/** Tells that a change of the member's has failed. */
export const failedChanges = createListeners();

let pause = FIRST_PAUSE;
/** The next look, also while it runs. */
let next: ReturnType<typeof setTimeout> | undefined;
let loadedAt = -Infinity;
/** The reads for which everything was loaded again, and which have not been answered since. */
export const lostReads = new Set<string>();
/** Whether the application is asking for something that nobody waits for. */
export let isByItself = false;

const callOff = () => {
  clearTimeout(next);
  next = undefined;
};
onSignOut(() => {
  callOff();
  lostReads.clear();
});

/** For what the application reads by itself: nobody is told when a request fails that `read` sends at once. */
export function byItself(read: () => void) {
  isByItself = true;
  try {
    read();
  } finally {
    isByItself = false;
  }
}

/** Loads what is missing, once the server can be reached again. */
export function loadAgain() {
  callOff();
  loadedAt = performance.now();
  reconnections.tell();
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
 * Has everything loaded later that may be missing now, unless the server has decided. If the last such load did not
 * bring the same `read` although the server had answered, the next one waits longer.
 */
export function noteLoss(error: unknown, read = '') {
  if (next || isDecided(error as RequestError)) return;
  const sinceLoad = performance.now() - loadedAt;
  const isInVain = sinceLoad < LONGEST_PAUSE && lostReads.has(read);
  if (read) lostReads.add(read);
  pause = isInVain
    ? Math.min(Math.max(2 * pause, RELOAD_DISTANCE), LONGEST_PAUSE)
    : Math.max(FIRST_PAUSE, RELOAD_DISTANCE - sinceLoad);
  lookLater();
}

/** Has the screens read again what they show: the server may have made the change all the same, or knows better. */
export function noteFailedChange(error: unknown) {
  failedChanges.tell();
  noteLoss(error);
}
