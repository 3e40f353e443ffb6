import { useMemo } from 'react';
import { useKeptText } from '../../utils/useKeptText';

type Fields = Record<string, unknown>;

/** A field without a value reads the same whichever way it says so. */
const asJson = (value: unknown) => JSON.stringify(value === '' ? null : (value ?? null));

function read(text: string): Fields {
  if (!text) return {};
  const fields = Object.entries(JSON.parse(text) as Fields);
  return Object.fromEntries(fields.map(([name, value]) => [name, value ?? undefined]));
}

/** Only what differs from the record is kept, so that the rest follows it when it is loaded anew. */
function write(changes: Fields, initial: Fields) {
  const changed = Object.entries(changes).filter(([name, value]) => asJson(value) !== asJson(initial[name]));
  if (!changed.length) return '';
  return JSON.stringify(Object.fromEntries(changed.map(([name, value]) => [name, value ?? null])));
}

/**
 * The fields of a form. What the member changes is kept as `useKeptText` keeps a text, under a key of the same kind.
 * Everything but the fields and `change` goes on to the `EditorPage`, which forgets it once it is saved or given up.
 */
export function useKeptForm<Values extends object>(key: string, initial: Values) {
  const { text, setText, forget } = useKeptText(key);
  const changes = useMemo(() => read(text), [text]);
  return {
    values: { ...initial, ...changes } as Values,
    change: (fields: Partial<Values>) => setText((held) => write({ ...read(held), ...fields }, initial as Fields)),
    hasChanged: write(changes, initial as Fields) !== '',
    forget,
  };
}
