/** A phone shows the application once; a browser can have it in several windows, all with the same member. */
export const otherWindows = {
  tell() {},
  /** Calls the handler when another window has told of something, until the returned function is called. */
  onTold: (_handle: () => void) => () => undefined as void,
  /** Calls the handlers when the member goes to another window, and comes back to this one. Both can stay in sight. */
  onSwitch: (_leave: () => void, _comeBack: () => void) => () => undefined as void,
  /** Calls the handler with each entry of the storage that another window has written or deleted. */
  onStored(_handle: (entry: string) => void) {},
  /** Lets the others know what this window is sending. */
  noteSending(_id: string, _sending: Promise<unknown>) {},
  /** Whether another window is sending that. */
  isSending: async (_id: string) => false,
  /** Lets the others know that a message was sent or given up here, once `store` has ended. */
  tellGone(_id: string, _store: () => Promise<unknown>) {},
  /** Calls the handler with the id of each message of which another window has told that. */
  onGone: (_handle: (id: string) => void) => () => undefined as void,
};
