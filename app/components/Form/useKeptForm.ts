import { useCallback, useMemo } from 'react';
import { overNewest } from '../../utils/overNewest';
import { useKeptText } from '../../utils/useKeptText';

type Fields = Record<string, unknown>;

/** A field without a value reads the same whichever way it says so. */
const asJson = (value: unknown) => JSON.stringify(value === '' ? null : (value ?? null));

function read(text: string): Fields {
  if (!text) return {};
  const fields = Object.entries(JSON.parse(text) as Fields);
  return Object.fromEntries(fields.map(([name, value]) => [name, value ?? undefined]));
}

/** What is the same as in the record follows it when that is loaded anew. */
const differing = (fields: Fields, record: Fields): Fields =>
  Object.fromEntries(Object.entries(fields).filter(([name, value]) => asJson(value) !== asJson(record[name])));

function write(changes: Fields) {
  const changed = Object.entries(changes);
  return changed.length
    ? JSON.stringify(Object.fromEntries(changed.map(([name, value]) => [name, value ?? null])))
    : '';
}

/**
 * The fields of a form. What the member changes is kept as `useKeptText` keeps a text, under a key of the same kind.
 *
 * `values` are to be shown. What is saved are the `changes` alone or, where the server takes only the whole record,
 * `over` that record as it is by now: somebody may have changed the rest since the form was opened.
 *
 * `hasChanged` and `forget` are for the `EditorPage`, which forgets what is kept once it is saved or given up.
 */
export function useKeptForm<Values extends object>(key: string, initial: Values) {
  const { text, setText, forget } = useKeptText(key);
  const kept = useMemo(() => read(text), [text]);
  const changes = useMemo(() => differing(kept, initial as Fields) as Partial<Values>, [kept, initial]);
  const values = useMemo((): Values => ({ ...initial, ...changes }), [initial, changes]);
  /** What several pickers hand back, one right after the other, is worked out from the newest values. */
  const change = useCallback(
    (fields: Partial<Values> | ((held: Values) => Partial<Values>)) =>
      setText((text) => {
        const held = read(text);
        const changed = typeof fields === 'function' ? fields({ ...initial, ...held }) : fields;
        return write(differing({ ...held, ...changed }, initial as Fields));
      }),
    [initial, setText],
  );
  return {
    values,
    changes,
    over: <Newest>(reading: Promise<Newest | null>, toValues: (newest: Newest) => Values) =>
      overNewest(reading, (newest): Values => ({ ...toValues(newest), ...changes })),
    change,
    hasChanged: Object.keys(changes).length > 0,
    /** What another form for the same thing has changed since stays. */
    forget: () => forget(text),
  };
}
