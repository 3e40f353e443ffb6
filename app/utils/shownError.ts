/** An error whose message is written for the member. What any other error says is for developers. */
export class ShownError extends Error {
  /** The member has sent something and waits to hear what became of it. */
  isAwaited?: boolean;
  /** Nobody waits for what has failed: the application has asked by itself. */
  isQuiet?: boolean;
}
