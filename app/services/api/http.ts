import { ShownError } from '../../utils/shownError';
import { ERROR_MESSAGE } from '../constants/errors';

/**
 * The error that a failed request throws. Its message is the server's text or code. Where there is none, the message is
 * one of ours.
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

/** Whether the server has given a final answer. Otherwise the same request may succeed later. */
export const isDecided = ({ status = 0 }: Partial<RequestError>) => status > 0 && status < 500;

export const NETWORK_ERROR = 'Network Error';
export const TIMEOUT = 30_000;
/**
 * In milliseconds. Smaller differences between two readings of the server's clock come from the time that responses
 * travel.
 */
const CLOCK_TOLERANCE = 10_000;

interface Settings {
  basePath: string;
  errorKey: string;
  getLanguage(): string;
  getToken(): string | null;
  failedCallBack(status: number, url: string, statusText: string, message: string): void;
  /** Shown when a response is empty or not in the format of our server. */
  describeBadReply(): string;
  /** Shown when the same thing is sent again while the first request is still running. */
  describeStillSending(): string;
  /** Shown when no response came, and nobody knows whether the request has arrived. */
  describeUnanswered(): string;
  isConnected(): boolean;
  /** Whether the member has the application before them. */
  isInFront(): boolean;
  /** Keeps a text for the signed-in member until the member signs out. */
  memory?: {
    read(): Promise<string | null>;
    write(text: string): Promise<void>;
    /** Calls the handler when another window of the browser has written the text. */
    onWrittenElsewhere?(handle: () => void): void;
  };
}

export type Method = 'GET' | 'POST';

export let settings: Settings;

/**
 * A reading of the server's clock. `at` and `onPhone` tell when it was taken: by the clock of this process, and by that
 * of the phone.
 */
let told: { time: number; at: number; onPhone: number } | undefined;

/** The time as the server has it: the clock of a phone may be hours away. */
export function serverTime() {
  if (!told) return Date.now();
  const passed = performance.now() - told.at;
  const passedOnPhone = Date.now() - told.onPhone;
  // `performance.now()` stands still while some phones sleep. In smaller steps the phone's clock is being set.
  return told.time + (passedOnPhone - passed > CLOCK_TOLERANCE ? passedOnPhone : passed);
}

function noteServerTime({ headers }: Response) {
  // Browsers can hide this header from pages of another host.
  const time = Date.parse(headers?.get('Date') ?? '');
  // The header has whole seconds and arrives late, so that it is always a little behind. Of two readings that nearly
  // agree, the later time is the more exact one.
  const ahead = told ? serverTime() - time : -1;
  if (time && !(ahead >= 0 && ahead < CLOCK_TOLERANCE)) told = { time, at: performance.now(), onPhone: Date.now() };
}

export const setUpHttp = (given: Settings) => {
  settings = given;
};

const hasValue = (value: unknown) => value !== undefined && value !== null;

/** Leaves out fields that are null or undefined. A null deeper inside a field stays, since it can mean something. */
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

/**
 * A refused token may have been replaced since the request was sent. The refusal then gets another code, so that it
 * does not sign out the present member.
 */
const reasonOf = (refusal: Refusal, token: string | null) => {
  if (isTokenRefused(refusal) && token !== settings.getToken()) return ERROR_MESSAGE.invalidUserTokenUTM;
  const given = givenReason(refusal);
  return typeof given === 'string' && given ? given : settings.describeBadReply();
};

/**
 * Removes the nulls from a response. Lists lose them, since they hold records. Fields become undefined, so that default
 * values apply.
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
 * The server ends the present token before this response brings the next one. Other requests that are refused meanwhile
 * wait for it, or the member would be signed out.
 */
export function renewsToken(path: string, reply: Promise<unknown>) {
  // Lets the caller store the new token first.
  const end = reply.then(
    () => new Promise((resolve) => setTimeout(resolve, 0)),
    () => undefined,
  );
  renewal = { path, end };
}

export interface Options {
  timeout?: number;
  /** The token of an earlier session, to send the request in its name. */
  token?: string | null;
  /** The request still goes out when the browser's page is closed. */
  keepalive?: boolean;
}

const inBrowser = typeof document !== 'undefined';
/** Starting a request keeps a browser busy for some milliseconds. This lets it draw the new screen first. */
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
      // The server reports success, but its response cannot be read. Status 0 leaves open what became of the request.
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
