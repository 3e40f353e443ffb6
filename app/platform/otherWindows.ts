/** A phone shows the application once; a browser can have it in several windows, all with the same member. */
export const otherWindows = {
  tell() {},
  /** Calls the handler when another window has told of something, until the returned function is called. */
  onTold: (_handle: () => void) => () => undefined as void,
};
