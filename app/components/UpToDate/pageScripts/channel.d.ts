declare global {
  /** The channel from a page to the application. */
  const ReactNativeWebView: { postMessage(text: string): void };
}
export {};
