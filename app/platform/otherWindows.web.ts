const NAME = 'halvora-chats-read';

let channel: BroadcastChannel | undefined;
const open = () => (channel ??= new BroadcastChannel(NAME));

const sentHere = new Set<string>();

export const otherWindows = {
  tell: () => open().postMessage(null),
  onTold(handle: () => void) {
    open().addEventListener('message', handle);
    return () => open().removeEventListener('message', handle);
  },
  noteSending(id: string, sending: Promise<unknown>) {
    sentHere.add(id);
    void sending.then(() => sentHere.delete(id));
    // All windows can see a lock, and it ends with the window that holds it.
    void navigator.locks?.request(id, () => sending);
  },
  async isSending(id: string) {
    const locks = await navigator.locks?.query();
    return !sentHere.has(id) && Boolean(locks?.held?.some(({ name }) => name === id));
  },
};
