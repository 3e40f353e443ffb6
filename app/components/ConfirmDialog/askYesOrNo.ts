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
