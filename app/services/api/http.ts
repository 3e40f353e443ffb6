import { ShownError } from '../../utils/shownError';
import { ERROR_MESSAGE } from '../constants/errors';

/**
 * What a request failed with. Its message is the server's text or code, unchanged, or says that no server was reached.
 */
export class RequestError extends ShownError {
  constructor(
    message: string,
    readonly status = 0,
  ) {
    super(message);
    this.name = '';
  }
}

/** Whether the server has decided on the request; else the same one may succeed later. */
export const isDecided = ({ status = 0 }: Partial<RequestError>) => status > 0 && status < 500;

export const NETWORK_ERROR = 'Network Error';
export const TIMEOUT = 30_000;
/** Two readings of the server's clock that are no further apart differ by their ways only. */
const CLOCK_TOLERANCE = 10_000;

interface Settings {
  basePath: string;
  errorKey: string;
  getLanguage(): string;
  getToken(): string | null;
  failedCallBack(status: number, url: string, statusText: string, message: string): void;
  /** The text for an answer that is no answer of our server. */
  describeBadReply(): string;
  /** The text for who sends the same again while it is on its way. */
  describeStillSending(): string;
  /** The text for who has sent something that may have arrived. */
  describeUnanswered(): string;
  isConnected(): boolean;
  /** Keeps a text for the signed-in member until the member signs out. */
  memory?: { read(): Promise<string | null>; write(text: string): Promise<void> };
}

export type Method = 'GET' | 'POST';

export let settings: Settings;

/** What the server's clock showed, and when: in the life of this process, and by the clock of the phone. */
let told: { time: number; at: number; onPhone: number } | undefined;

/** The time as the server has it: the clock of a phone may be hours away. */
export function serverTime() {
  if (!told) return Date.now();
  // The first stands still while some phones sleep, the second can be set back.
  return told.time + Math.max(performance.now() - told.at, Date.now() - told.onPhone);
}

function noteServerTime({ headers }: Response) {
  // Pages of another host cannot read it everywhere.
  const time = Date.parse(headers?.get('Date') ?? '');
  // It has no fraction and was on its way: of two readings that agree, the later time is nearer to the truth.
  const ahead = told ? serverTime() - time : -1;
  if (time && !(ahead >= 0 && ahead < CLOCK_TOLERANCE)) told = { time, at: performance.now(), onPhone: Date.now() };
}

export const setUpHttp = (given: Settings) => {
  settings = given;
};

const hasValue = (value: unknown) => value !== undefined && value !== null;

/** A field without a value is left out; inside a field's own value null can mean something. */
const toBody = (params: object = {}) =>
  JSON.stringify(Object.fromEntries(Object.entries(params).filter(([, value]) => hasValue(value))));

function toQuery(params: object) {
  const pairs = Object.entries(params)
    .filter(([, value]) => hasValue(value))
    .map(
      ([key, value]) =>
        `${key}=${encodeURIComponent(typeof value === 'object' ? JSON.stringify(value) : String(value))}`,
    );
  return pairs.length ? `?${pairs.join('&')}` : '';
}

type Refusal = { message?: unknown } | string;
const givenReason = (refusal: Refusal) => (typeof refusal === 'object' ? refusal.message : refusal);
const isTokenRefused = (refusal: Refusal) => givenReason(refusal) === ERROR_MESSAGE.invalidUserToken;

/** A refused token whose place another has taken since says nothing of the member who is signed in now. */
const reasonOf = (refusal: Refusal, token: string | null) => {
  if (isTokenRefused(refusal) && token !== settings.getToken()) return ERROR_MESSAGE.invalidUserTokenUTM;
  const given = givenReason(refusal);
  return typeof given === 'string' && given ? given : settings.describeBadReply();
};

/**
 * Null stands for nothing: it leaves lists, which hold records, and a field that has it counts as absent, so that what
 * is to stand in for an absent value does.
 */
function clearNulls(value: unknown) {
  if (value === null || typeof value !== 'object') return;
  if (Array.isArray(value)) {
    let kept = 0;
    for (const item of value) if (item !== null) value[kept++] = item;
    value.length = kept;
  }
  for (const [field, held] of Object.entries(value)) {
    if (held === null) (value as Record<string, unknown>)[field] = undefined;
    else clearNulls(held);
  }
}

const readReply = async (response: Response) => {
  const reply = await response.json();
  if (reply === null || typeof reply !== 'object') throw new TypeError('No record');
  clearNulls(reply.data);
  return reply;
};

/** The running request whose reply brings another token. */
let renewal: { path: string; end: Promise<unknown> } | undefined;

/**
 * The server ends the present token before this reply brings the next one: what it refuses meanwhile waits for that reply,
 * or the member would be signed out.
 */
export function renewsToken(path: string, reply: Promise<unknown>) {
  // Whoever asked takes the new token first.
  const end = reply.then(
    () => new Promise((resolve) => setTimeout(resolve, 0)),
    () => undefined,
  );
  renewal = { path, end };
}

export interface Options {
  timeout?: number;
  /** Of an earlier session, in whose name is asked. */
  token?: string | null;
  /** The request still goes out when the browser's page is closed. */
  keepalive?: boolean;
}

const inBrowser = typeof document !== 'undefined';
/** A browser takes milliseconds to begin a request, for which the first picture of the scene that asks does not wait. */
const pictureShown = () => new Promise((resolve) => setTimeout(resolve));

export async function send(
  method: Method,
  path: string,
  params?: object,
  { timeout = TIMEOUT, token = settings.getToken(), keepalive = false }: Options = {},
): Promise<unknown> {
  const isForm = params instanceof FormData;
  const url = settings.basePath + path + (method === 'GET' && params ? toQuery(params) : '');
  const abort = new AbortController();
  const timer = setTimeout(() => abort.abort(), timeout);
  let status = 0;
  let statusText = '';
  try {
    if (inBrowser && !keepalive) await pictureShown();
    const response = await fetch(url, {
      method,
      signal: abort.signal,
      keepalive,
      // What the server told a member must not be found in the browser's cache after the sign-out.
      cache: 'no-store',
      headers: {
        'Accept-Language': settings.getLanguage(),
        ...(token && { Authorization: `Bearer ${token}` }),
        ...(method === 'POST' && !isForm && { 'Content-Type': 'application/json' }),
      },
      body: method === 'GET' ? undefined : isForm ? (params as FormData) : toBody(params),
    }).catch(() => {
      throw new RequestError(NETWORK_ERROR);
    });
    noteServerTime(response);
    ({ status, statusText } = response);
    const reply = await readReply(response).catch(() => {
      // The server may have done what it was asked, but nobody has said so.
      if (response.ok) status = 0;
      throw new RequestError(abort.signal.aborted ? NETWORK_ERROR : settings.describeBadReply(), status);
    });
    const refusal = reply[settings.errorKey];
    if (refusal) {
      if (isTokenRefused(refusal) && renewal?.path !== path) await renewal?.end;
      throw new RequestError(reasonOf(refusal, token), status);
    }
    if (!response.ok) throw new RequestError(settings.describeBadReply(), status);
    return reply.data;
  } catch (error) {
    settings.failedCallBack(status, url, statusText, (error as Error).message);
    throw error;
  } finally {
    clearTimeout(timer);
  }
}
