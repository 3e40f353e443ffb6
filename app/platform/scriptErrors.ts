type Handler = (error: Error, isFatal?: boolean) => void;

declare const ErrorUtils: { setGlobalHandler(handler: Handler): void };

/** Errors that no code caught. */
export const onScriptError = (handle: Handler) => ErrorUtils.setGlobalHandler(handle);
