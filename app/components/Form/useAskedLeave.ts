import { useEffect } from 'react';
import { useScene } from '../../navigations/useScene';
import { useBackPress } from '../../platform/useBackPress';
import { strings } from '../../services/translations';
import { ShowConfirmDialog } from '../ConfirmDialog/ShowConfirmDialog';

export interface LeaveQuestion {
  title: string;
  message: string;
  /** Offers to save the changes, too, and not only to give them up. */
  instead?: { save: () => void; saveText: string; giveUpText: string };
}

const askToLeave = (question: Partial<Parameters<typeof ShowConfirmDialog.show>[0]>) =>
  ShowConfirmDialog.show({
    canPressMaskToClose: true,
    title: `${strings('profile.confirm_exit')}?`,
    message: strings('profile.exit_msg'),
    ...question,
  });

/** The pages on which something would be lost. */
const changedPages = new Set<object>();
export const hasChangedPages = () => changedPages.size > 0;
/**
 * Calls a function that closes all pages. If changes would be lost, the member is asked first, as by the back button.
 */
export const closingPages = (close: () => void) => (hasChangedPages() ? askToLeave({ onRightPress: close }) : close());

/**
 * Returns the function that leaves a page, and asks first if changes would be lost. The back button calls it by itself;
 * the navigation bar has to be given it. A swipe cannot ask, so the scene's row needs `gesturesEnabled: false`.
 */
export function useAskedLeave(hasChanged: boolean, onLeave?: () => void, question?: LeaveQuestion) {
  const { close } = useScene();
  useEffect(() => {
    if (!hasChanged) return;
    const page = {};
    changedPages.add(page);
    return () => void changedPages.delete(page);
  }, [hasChanged]);
  const giveUp = () => {
    onLeave?.();
    close();
  };
  const leave = () => {
    if (!hasChanged) return giveUp();
    const { instead, ...texts } = question ?? {};
    askToLeave({
      ...texts,
      ...(instead
        ? {
            buttonLeftName: instead.giveUpText,
            onLeftPress: giveUp,
            buttonRightName: instead.saveText,
            onRightPress: instead.save,
          }
        : { onRightPress: giveUp }),
    });
  };
  useBackPress(() => {
    leave();
    return true;
  });
  return leave;
}
