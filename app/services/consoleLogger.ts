import { onSignOut } from '../state/signOut';

const MOST_LINES = 300;
const TRIMMED_AT_ONCE = 100;

const baseConsole = globalThis.console;
const lines: string[] = [];
onSignOut(() => void lines.splice(0));

const toText = (value: unknown): string => {
  if (value === null || value === undefined) return '';
  return Array.isArray(value) ? value.map(toText).join(',') : String(value);
};

const passedOn = [
  'assert',
  'clear',
  'count',
  'dir',
  'dirxml',
  'group',
  'groupCollapsed',
  'groupEnd',
  'profile',
  'profileEnd',
  'time',
  'timeEnd',
  'timeline',
  'timelineEnd',
  'timeStamp',
  'trace',
  'warn',
] as const;
type Passed = Record<(typeof passedOn)[number], (...values: unknown[]) => void>;

const passThrough = Object.fromEntries(
  passedOn.map((name) => [
    name,
    (...values: unknown[]) => (baseConsole as unknown as Partial<Passed>)[name]?.(...values),
  ]),
) as Passed;

/** Stands in front of the platform's console and keeps the latest lines of `log` for the log monitor. */
export const consoleLogger = {
  ...passThrough,

  log(...values: unknown[]) {
    consoleLogger.addNewLog(values.map(toText).join(','));
    baseConsole.log(...values);
  },
  addNewLog(line: string) {
    if (lines.length > MOST_LINES) lines.splice(0, TRIMMED_AT_ONCE);
    lines.push(line);
  },
  /** The kept lines themselves, not a copy: a holder sees what is added later. */
  getLogData: () => lines,
  getBaseConsole: () => baseConsole,

  debug(...values: unknown[]) {
    consoleLogger.callNative('Logger', 'debug', [{ message: values }]);
    baseConsole.debug(...values);
  },
  info(...values: unknown[]) {
    consoleLogger.callNative('Logger', 'info', [{ message: values }]);
    baseConsole.info(...values);
  },
  error(...values: unknown[]) {
    baseConsole.log('error caught in baseConsole');
    consoleLogger.callNative('Logger', 'error', [{ message: values }]);
    baseConsole.log(...values);
  },
  setCheckPoints: (checkpoint: string) => consoleLogger.callNative('Logger', 'setCheckPoint', [{ checkpoint }]),
  nextCheckPoint: () => consoleLogger.callNative('Logger', 'nextCheckPoint', [{}]),
  /** No native logging module is attached. */
  callNative(_module: string, _method: string, _records: object[]) {},
};
