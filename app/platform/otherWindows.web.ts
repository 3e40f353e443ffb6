const NAME = 'halvora-chats-read';

let channel: BroadcastChannel | undefined;
const open = () => (channel ??= new BroadcastChannel(NAME));

export const otherWindows = {
  tell: () => open().postMessage(null),
  onTold(handle: () => void) {
    open().addEventListener('message', handle);
    return () => open().removeEventListener('message', handle);
  },
};
