import { strings } from '../../services/translations';
import { showRootToast } from '../../utils/rootToast';
import { ShowConfirmDialog } from './ShowConfirmDialog';

/** Undefined when the member has gone elsewhere without an answer. */
export const askYesOrNo = (
  message: string,
  dialog?: { title?: string; buttonLeftName?: string; buttonRightName?: string },
) =>
  new Promise<boolean | undefined>((resolve) => {
    ShowConfirmDialog.show({
      message,
      ...dialog,
      onLeftPress: () => resolve(false),
      onRightPress: () => resolve(true),
      onLeft: () => resolve(undefined),
    });
  });

/**
 * Asks what decides whether something is sent. Above the chat of another patient the question would seem to be about
 * that one, so a member who has gone on hears that nothing was sent.
 */
export async function askBeforeSending(scene: { isShown(): boolean }, ...question: Parameters<typeof askYesOrNo>) {
  if (scene.isShown()) return askYesOrNo(...question);
  showRootToast(strings('common.not_sent'), true);
  return undefined;
}
