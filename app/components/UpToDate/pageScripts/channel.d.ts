declare global {
  /** The channel from a page to the application. */
  const ReactNativeWebView: { postMessage(text: string): void };
}

/** What the application and the pages of the clinical reference tell each other. */
export type UtdWebMessage =
  // To the page; the last one is JSON and holds `username` and `password` as well.
  | 'INIT_PAGE'
  | 'HIDE_COVER'
  | 'REMOVE_NAME'
  | `{"type":"MANUAL_LOGIN",${string}}`
  // To the application; the last one is the address of a related article whose link was tapped.
  | 'Ready'
  | 'Name'
  | 'More'
  | 'LoginFailed'
  | 'successful'
  | 'failed'
  | 'ClickLogin'
  | `http${string}`;
