import { useScene } from '../../navigations/useScene';
import { useBackPress } from '../../platform/useBackPress';
import { strings } from '../../services/translations';
import { ShowConfirmDialog } from '../ConfirmDialog/ShowConfirmDialog';

export interface LeaveQuestion {
  title: string;
  message: string;
  /** Offers to save in place of only giving up. */
  instead?: { save: () => void; saveText: string; giveUpText: string };
}

/**
 * Leaves a page on which something is written, and asks before it if that would be lost. The back button does so by
 * itself, the bar gets the function. A swipe cannot ask: the scene's row needs `gesturesEnabled: false`.
 */
export function useAskedLeave(hasChanged: boolean, onLeave?: () => void, question?: LeaveQuestion) {
  const { close } = useScene();
  const giveUp = () => {
    onLeave?.();
    close();
  };
  const leave = () => {
    if (!hasChanged) return giveUp();
    const { instead, ...texts } = question ?? {};
    ShowConfirmDialog.show({
      canPressMaskToClose: true,
      title: `${strings('profile.confirm_exit')}?`,
      message: strings('profile.exit_msg'),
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
