import Database from 'libsql';

/** Records of one kind, each under its id. They are held in memory and written through to the database file. */
export interface Collection<Value> {
  get(id: string | null | undefined): Value | undefined;
  put(id: string, value: Value): Value;
  /** Lays fields over a record; a missing one stays missing. */
  change(id: string, fields: Partial<Value>): Value | undefined;
  delete(id: string): void;
  all(): Value[];
  find(matches: (value: Value) => boolean): Value | undefined;
  filter(matches: (value: Value) => boolean): Value[];
}

let database: Database.Database;

export function openRecords(file: string) {
  database = new Database(file);
  database.exec('PRAGMA journal_mode = WAL');
  database.exec('PRAGMA synchronous = NORMAL');
  database.exec('CREATE TABLE IF NOT EXISTS records (kind TEXT, id TEXT, body TEXT, PRIMARY KEY (kind, id))');
}

/** Several writes as one; what a mistake in between wrote is taken back. */
export const inOneWrite = <Result>(work: () => Result): Result => database.transaction(work)();

export function collection<Value extends object>(kind: string): Collection<Value> {
  let held: Map<string, Value> | undefined;
  const records = () => {
    if (!held) {
      const rows = database.prepare('SELECT id, body FROM records WHERE kind = ? ORDER BY rowid').all(kind);
      held = new Map((rows as { id: string; body: string }[]).map(({ id, body }) => [id, JSON.parse(body) as Value]));
    }
    return held;
  };
  const put = (id: string, value: Value) => {
    database.prepare('INSERT OR REPLACE INTO records VALUES (?, ?, ?)').run(kind, id, JSON.stringify(value));
    records().set(id, value);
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
    },
    all: () => [...records().values()],
    find: (matches) => [...records().values()].find(matches),
    filter: (matches) => [...records().values()].filter(matches),
  };
}
