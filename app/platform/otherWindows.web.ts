const NAME = 'halvora-chats-read';

let channel: BroadcastChannel | undefined;
const open = () => (channel ??= new BroadcastChannel(NAME));

let goneMessages: BroadcastChannel | undefined;
const openGone = () => (goneMessages ??= new BroadcastChannel('halvora-messages-gone'));

/** The ids of what this window is sending. Those interrupted by a sign-out stay: they can be sent again. */
const sentHere: string[] = [];

export const otherWindows = {
  tell: () => open().postMessage(null),
  onTold(handle: () => void) {
    open().addEventListener('message', handle);
    return () => open().removeEventListener('message', handle);
  },
  onSwitch(leave: () => void, comeBack: () => void) {
    addEventListener('blur', leave);
    addEventListener('focus', comeBack);
    return () => {
      removeEventListener('blur', leave);
      removeEventListener('focus', comeBack);
    };
  },
  onStored: (handle: (entry: string) => void) => addEventListener('storage', ({ key }) => key !== null && handle(key)),
  noteSending(id: string, sending: Promise<unknown>) {
    sentHere.push(id);
    void sending.then(() => sentHere.splice(sentHere.indexOf(id), 1));
    // All windows can see a lock, and it ends with the window that holds it.
    void navigator.locks?.request(id, () => sending);
  },
  async isSending(id: string) {
    const locks = await navigator.locks?.query();
    return !sentHere.includes(id) && Boolean(locks?.held?.some(({ name }) => name === id));
  },
  async tellGone(id: string, store: () => Promise<unknown>) {
    await store();
    openGone().postMessage(id);
  },
  onGone(handle: (id: string) => void) {
    const hear = ({ data }: MessageEvent<string>) => handle(data);
    openGone().addEventListener('message', hear);
    return () => openGone().removeEventListener('message', hear);
  },
};
