const asError = (value: unknown) => (value instanceof Error ? value : new Error(String(value)));

/** Errors that no code caught. A page goes on after each, so none is fatal. */
export const onScriptError = (handle: (error: Error, isFatal?: boolean) => void) => {
  addEventListener('error', ({ error, message }) => handle(asError(error ?? message), false));
  addEventListener('unhandledrejection', ({ reason }) => handle(asError(reason), false));
};
