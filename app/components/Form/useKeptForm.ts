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

/** What is kept of a form: its changed fields, when they were changed last, and by which opening of the form. */
interface Kept {
  fields: Fields;
  at: number;
  by: number;
}

/** A field without a value reads the same whichever way it says so. */
const asJson = (value: unknown) => JSON.stringify(value === '' ? null : (value ?? null));

function parse(text: string): Partial<Kept> {
  try {
    return JSON.parse(text);
  } catch {
    // Earlier versions kept some fields as plain texts.
    return {};
  }
}

function read(text: string | undefined): Kept {
  const { fields = {}, at = 0, by = 0 } = text ? parse(text) : {};
  return {
    fields: Object.fromEntries(Object.entries(fields).map(([name, value]) => [name, value ?? undefined])),
    at,
    by,
  };
}

/** What is the same as in the record follows it when that is loaded anew. */
const differing = (fields: Fields, record: Fields): Fields =>
  Object.fromEntries(Object.entries(fields).filter(([name, value]) => asJson(value) !== asJson(record[name])));

function write({ fields, ...change }: Kept) {
  const changed = Object.entries(fields);
  return changed.length
    ? JSON.stringify({ ...change, fields: Object.fromEntries(changed.map(([name, value]) => [name, value ?? null])) })
    : '';
}

/** What that opening of the form has changed. What another one has left is none of its fields until it is taken up. */
function fieldsBy(opening: number, text: string): Fields {
  const { fields, by } = read(text);
  return by === opening ? fields : {};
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
  /** What is written anew, such as a conclusion, comes back by itself. */
  isNewText?: boolean;
  /** Of `useLastTry`: what has arrived after all is not taken up. */
  lastTry?: { hasArrived(changedAt: number): Promise<boolean> };
}

/**
 * The fields of a form. What the member changes is kept as `useKeptText` keeps a text, under a key of the same kind. A form
 * that finds something from before asks whether to go on with it, and shows the record until then. Without a key it finds
 * nothing.
 *
 * `values` are to be shown. What is saved are the `changes` alone or, where the server takes only the whole record,
 * `over` that record as it is by now: somebody may have changed the rest since the form was opened.
 *
 * `hasChanged` and `forget` are for the `EditorPage`, which forgets what is kept once it is saved or given up.
 */
export function useKeptForm<Values extends object>(
  key: string,
  initial: Values,
  { isNewText = false, lastTry }: Options = {},
) {
  const { text, load, setText, forgetForm } = useKeptText(key);
  const [opening] = useState(() => (isNewText ? 0 : Math.random()));
  const kept = useMemo(() => fieldsBy(opening, text), [opening, text]);
  const changes = useMemo(() => differing(kept, initial as Fields) as Partial<Values>, [kept, initial]);
  const values = useMemo((): Values => ({ ...initial, ...changes }), [initial, changes]);
  /** What several pickers hand back, one right after the other, is worked out from the newest values. */
  const change = useCallback(
    (fields: Partial<Values> | ((held: Values) => Partial<Values>)) =>
      setText((text) => {
        const held = fieldsBy(opening, text);
        const changed = typeof fields === 'function' ? fields({ ...initial, ...held }) : fields;
        return write({ fields: differing({ ...held, ...changed }, initial as Fields), at: serverTime(), by: opening });
      }),
    [initial, opening, setText],
  );

  const isInSight = useIsInSight();
  // A notification takes the question away, whether or not it covers the form.
  const [timesLeft, askAgain] = useReducer((count: number) => count + 1, 0);
  const newest = useNewest({ initial, lastTry });
  useEffect(() => {
    if (!isInSight) return;
    let shown: OverlayEntry | undefined;
    let isLeft = false;
    const takeUp = async () => {
      const text = (await load()) ?? '';
      const found = read(text);
      const { initial: record, lastTry: last } = newest.current;
      if (isLeft || found.by === opening || !Object.keys(differing(found.fields, record as Fields)).length) return;
      const discard = () => forgetForm(text);
      if (last) {
        shown = coverScreen();
        const hasArrived = await last.hasArrived(found.at);
        shown.remove();
        if (isLeft) return;
        if (hasArrived) return discard();
      }
      shown = askToGoOn(found.at, {
        onLeftPress: discard,
        onRightPress: () => setText(write({ ...found, by: opening })),
        onLeft: askAgain,
      });
    };
    void takeUp();
    return () => {
      isLeft = true;
      shown?.remove();
    };
  }, [forgetForm, isInSight, load, newest, opening, setText, timesLeft]);

  return {
    values,
    changes,
    over: <Newest>(reading: Promise<Newest | null>, toValues: (newest: Newest) => Values) =>
      overNewest(reading, (newest): Values => ({ ...toValues(newest), ...changes })),
    change,
    hasChanged: Object.keys(changes).length > 0,
    /** What another form for the same thing has changed since stays, and so does what nobody has said to discard. */
    forget: () => read(text).by === opening && forgetForm(text),
  };
}
