import { useScene } from '../../navigations/useScene';
import { useUncoveredSending } from '../../utils/useSending';
import { type LeaveQuestion, useAskedLeave } from './useAskedLeave';

export interface EditorOptions<Arguments extends unknown[]> {
  /** Leaving would lose something. */
  hasChanged: boolean;
  /**
   * Sends what was written. The page stays open when this throws, and when it yields `false` or an outcome of `ask` other
   * than "done"; in all other cases it closes.
   */
  save: (...given: Arguments) => Promise<unknown>;
  /** The `forget` of `useKeptForm`, which drops the draft. */
  forget?: () => void;
  /** What is asked before changes are given up, when it is not the usual question. */
  leaveQuestion?: LeaveQuestion;
}

const NOT_SAVED: unknown[] = [false, 'failed', 'dropped'];

/** Saves what a page edits and closes it, or leaves it after a question. */
export function useEditor<Arguments extends unknown[]>({
  hasChanged,
  save,
  forget,
  leaveQuestion,
}: EditorOptions<Arguments>) {
  const { close } = useScene();
  const [press, isSaving] = useUncoveredSending(async (...given: Arguments) => {
    if (NOT_SAVED.includes(await save(...given))) return;
    forget?.();
    close();
  });
  // Leaving while the form is being sent keeps the draft: should the request fail, the form still has it.
  const leave = useAskedLeave(hasChanged && !isSaving, isSaving ? undefined : forget, leaveQuestion);
  return { press, isSaving, leave };
}
