const listeners: (() => boolean)[] = [];
let isLeaving = false;

/** Adds an entry to the browser's history, so that its back button takes away this entry and not the whole page. */
const holdPage = () => {
  if (!history.state?.holdsPage) history.pushState({ holdsPage: true }, '');
};

function press() {
  // A dialog that waits on a covered scene is not drawn, and does not count.
  const dialogs = [...document.querySelectorAll('[role="dialog"][aria-modal="true"]')];
  const isDialogOpen = dialogs.some((dialog) => dialog.getClientRects().length > 0);
  if (isDialogOpen) document.dispatchEvent(new KeyboardEvent('keyup', { key: 'Escape' }));
  else if (![...listeners].reverse().some((onBack) => onBack())) return history.back();
  if (!isLeaving) holdPage();
}

window.addEventListener('popstate', press);
// Browsers pass over entries that a page made before anybody touched it.
window.addEventListener('click', holdPage, true);

/** The browser's back button, which does what Android's does. */
export const backButton = {
  listen(onBack: () => boolean) {
    listeners.push(onBack);
    return { remove: () => void listeners.splice(listeners.indexOf(onBack), 1) };
  },
  leaveApplication() {
    isLeaving = true;
    history.back();
  },
};
