import { timeUUID } from '../utils/uuid';

let endpoint = '';
let environment = '';
let extras: Record<string, unknown> = {};
let user = {};

/** One event in the service's envelope form: a header, the item's header and the item, each a line. */
function send(event: Record<string, unknown>) {
  if (!endpoint) return;
  const event_id = timeUUID().replaceAll('-', '');
  const item = {
    event_id,
    timestamp: Date.now() / 1000,
    platform: 'javascript',
    environment,
    extra: extras,
    user,
    ...event,
  };
  const lines = [{ event_id, sent_at: new Date().toISOString() }, { type: 'event' }, item];
  fetch(endpoint, { method: 'POST', body: lines.map((line) => JSON.stringify(line)).join('\n') }).catch(
    () => undefined,
  );
}

/** Where in the code an error arose. The rest of a stack may quote what a member wrote. */
const placesIn = (error: unknown) => (error instanceof Error ? error.stack?.match(/[\w-]+\.js:\d+:\d+/g) : undefined);

export const errorService = {
  start(key: string | undefined, environmentType: string) {
    environment = environmentType;
    if (!key) return;
    const { protocol, host, username, pathname } = new URL(key);
    endpoint = `${protocol}//${host}/api${pathname}/envelope/?sentry_key=${username}&sentry_version=7`;
  },
  setExtras(given: Record<string, unknown>) {
    extras = { ...extras, ...given };
  },
  setUser(id: string) {
    user = { id };
  },
  captureMessage: (text: string) => send({ level: 'info', message: text }),
  captureException: (error: unknown, extra: Record<string, unknown> = {}) =>
    send({
      level: 'error',
      extra: { ...extras, ...extra, stack: placesIn(error) },
      exception: { values: [{ type: error instanceof Error ? error.name : 'Error', value: String(error) }] },
    }),
  /** A page has no native side that could crash. */
  crash() {},
};
