import { useCallback, useEffect, useMemo, useReducer, useState } from 'react';
import { useIsInSight } from '../../navigations/useIsInSight';
import { serverTime } from '../../services/api/http';
import { getLanguage, strings } from '../../services/translations';
import { formatDay, formatTime } from '../../utils/datePatterns';
import { overNewest } from '../../utils/overNewest';
import { useKeptText } from '../../utils/useKeptText';
import { useNewest } from '../../utils/useNewest';
import { ShowConfirmDialog } from '../ConfirmDialog/ShowConfirmDialog';
import { coverScreen } from '../Modal/coverScreen';
import type { OverlayEntry } from '../Overlay/overlay';

type Fields = Record<string, unknown>;

/** What is kept of a form: its changed fields, when they were changed first and last, and by which opening of the form. */
interface Kept {
  fields: Fields;
  begunAt: number;
  at: number;
  by: number;
}

/** An empty text, `null` and `undefined` all count as no value. */
const asJson = (value: unknown) => JSON.stringify(value === '' ? null : (value ?? null));

function parse(text: string): Partial<Kept> {
  try {
    return JSON.parse(text);
  } catch {
    // Earlier versions kept some fields as plain texts.
    return {};
  }
}

function read(text: string): Kept {
  const { fields = {}, at = 0, begunAt = at, by = 0 } = text ? parse(text) : {};
  return {
    fields: Object.fromEntries(Object.entries(fields).map(([name, value]) => [name, value ?? undefined])),
    begunAt,
    at,
    by,
  };
}

/** Only the fields that differ from the record. All others follow the record when it is loaded again. */
const differing = (fields: Fields, record: Fields): Fields =>
  Object.fromEntries(Object.entries(fields).filter(([name, value]) => asJson(value) !== asJson(record[name])));

function write({ fields, ...change }: Kept) {
  const changed = Object.entries(fields);
  return changed.length
    ? JSON.stringify({ ...change, fields: Object.fromEntries(changed.map(([name, value]) => [name, value ?? null])) })
    : '';
}

/**
 * What one opening of the form has changed. A draft from another opening counts only once the member goes on with it.
 */
function keptBy(opening: number, text: string): Kept {
  const kept = read(text);
  return kept.by === opening ? kept : read('');
}

function askToGoOn(at: number, answers: { onLeftPress: () => void; onRightPress: () => void; onLeft: () => void }) {
  const time = `${formatDay(at, getLanguage())} ${formatTime(at, 'hh:mm')}`;
  return ShowConfirmDialog.show({
    message: strings('common.unsaved', { time }),
    buttonLeftName: strings('common.unsaved_discard'),
    buttonRightName: strings('common.unsaved_go_on'),
    ...answers,
  });
}

interface Options {
  /** For texts that are always written anew, such as a conclusion: the draft comes back without a question. */
  isNewText?: boolean;
  /** The result of `useLastTry`. A draft that has reached the server after all is not offered again. */
  lastTry?: { hasArrived(changedAt: number): Promise<boolean> };
}

/**
 * The fields of a form. What the member changes is kept as a draft, as `useKeptText` keeps a text, under a key of the
 * same kind. A form that finds an earlier draft asks whether to go on with it, and shows the record until then. Without
 * a key there is no earlier draft.
 *
 * `values` are to be shown. As a rule only the `changes` are saved. Where the server takes only the whole record,
 * `over` lays them over the newest version of it: somebody may have changed the rest since the form was opened.
 *
 * `hasChanged` and `forget` are for the `EditorPage`, which forgets the draft once it is saved or given up.
 */
export function useKeptForm<Values extends object>(
  key: string,
  initial: Values,
  { isNewText = false, lastTry }: Options = {},
) {
  const { text, textNow, setText, forgetForm } = useKeptText(key);
  const [opening] = useState(() => (isNewText ? 0 : Math.random()));
  const { fields: kept, begunAt } = useMemo(() => keptBy(opening, text), [opening, text]);
  const changes = useMemo(() => differing(kept, initial as Fields) as Partial<Values>, [kept, initial]);
  const values = useMemo((): Values => ({ ...initial, ...changes }), [initial, changes]);
  /** Also takes a function of the newest values, for pickers that return one right after the other. */
  const change = useCallback(
    (fields: Partial<Values> | ((held: Values) => Partial<Values>)) =>
      setText((text) => {
        const held = keptBy(opening, text);
        const changed = typeof fields === 'function' ? fields({ ...initial, ...held.fields }) : fields;
        const at = serverTime();
        return write({
          fields: differing({ ...held.fields, ...changed }, initial as Fields),
          begunAt: held.begunAt || at,
          at,
          by: opening,
        });
      }),
    [initial, opening, setText],
  );

  const isInSight = useIsInSight();
  const hasFound = useMemo(() => {
    const { fields, by } = read(text);
    return by !== opening && Object.keys(differing(fields, initial as Fields)).length > 0;
  }, [initial, opening, text]);
  // A notification closes the question, whether or not it covers the form. The question is then asked again.
  const [timesLeft, askAgain] = useReducer((count: number) => count + 1, 0);
  const newestTry = useNewest(lastTry);
  useEffect(() => {
    if (!isInSight || !hasFound) return;
    let shown: OverlayEntry | undefined;
    let isLeft = false;
    const takeUp = async () => {
      const found = textNow();
      const { at } = read(found);
      const last = newestTry.current;
      if (last) {
        shown = coverScreen();
        const hasArrived = await last.hasArrived(at);
        shown.remove();
        if (isLeft) return;
        if (hasArrived) return forgetForm(found);
      }
      // By the time of the answer, another window may have gone on with the draft.
      shown = askToGoOn(at, {
        onLeftPress: () => forgetForm(textNow()),
        onRightPress: () => setText((draft) => write({ ...read(draft), by: opening })),
        onLeft: askAgain,
      });
    };
    void takeUp();
    return () => {
      isLeft = true;
      shown?.remove();
    };
  }, [forgetForm, hasFound, isInSight, newestTry, opening, setText, textNow, timesLeft]);

  return {
    values,
    changes,
    over: <Newest>(reading: Promise<Newest | null>, toValues: (newest: Newest) => Values) =>
      overNewest(reading, (newest): Values => ({ ...toValues(newest), ...changes })),
    change,
    /** When the first of the changes was made. */
    begunAt,
    hasChanged: Object.keys(changes).length > 0,
    /** Drops only the draft of this opening. A draft from another opening stays until the member discards it. */
    forget: () => read(text).by === opening && forgetForm(text),
  };
}
