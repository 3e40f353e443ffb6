import Database from 'libsql';

/** Records of one kind, each under its id. They are held in memory and written through to the database file. */
interface Collection<Value> {
  get(id: string | null | undefined): Value | undefined;
  put(id: string, value: Value): Value;
  /** Replaces the given fields of a record. A missing record is not created. */
  change(id: string, fields: Partial<Value>): Value | undefined;
  delete(id: string): void;
  all(): Value[];
  find(matches: (value: Value) => boolean): Value | undefined;
  filter(matches: (value: Value) => boolean): Value[];
}

/** A changed record keeps its place. */
const PUT = 'INSERT INTO records VALUES (?, ?, ?) ON CONFLICT DO UPDATE SET body = excluded.body';

let database: Database.Database;

export function openRecords(file: string) {
  database = new Database(file);
  // Two servers on the same file would overwrite what the other one holds in memory: the second does not start.
  database.exec('PRAGMA locking_mode = EXCLUSIVE');
  database.exec('PRAGMA journal_mode = WAL');
  database.exec('PRAGMA synchronous = NORMAL');
  database.exec('CREATE TABLE IF NOT EXISTS records (kind TEXT, id TEXT, body TEXT, PRIMARY KEY (kind, id))');
}

/**
 * The collections that the current work has written to. Each function drops what is held in memory, to read it again.
 */
const written = new Set<() => void>();

/** Combines several writes into one. An error undoes them all. */
export function inOneWrite<Result>(work: () => Result): Result {
  written.clear();
  try {
    return database.transaction(work)();
  } catch (error) {
    for (const letGo of written) letGo();
    throw error;
  }
}

export function collection<Value extends object>(kind: string): Collection<Value> {
  let held: Map<string, Value> | undefined;
  const records = () => {
    if (!held) {
      const rows = database.prepare('SELECT id, body FROM records WHERE kind = ? ORDER BY rowid').all(kind);
      held = new Map((rows as { id: string; body: string }[]).map(({ id, body }) => [id, JSON.parse(body) as Value]));
    }
    return held;
  };
  const letGo = () => {
    held = undefined;
  };
  const put = (id: string, value: Value) => {
    records().set(id, value);
    written.add(letGo);
    database.prepare(PUT).run(kind, id, JSON.stringify(value));
    return value;
  };
  return {
    get: (id) => (id ? records().get(id) : undefined),
    put,
    change(id, fields) {
      const known = records().get(id);
      return known && put(id, { ...known, ...fields });
    },
    delete(id) {
      database.prepare('DELETE FROM records WHERE kind = ? AND id = ?').run(kind, id);
      records().delete(id);
      written.add(letGo);
    },
    all: () => [...records().values()],
    find: (matches) => [...records().values()].find(matches),
    filter: (matches) => [...records().values()].filter(matches),
  };
}
