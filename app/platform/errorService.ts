import * as Sentry from '@sentry/react-native';

/** The outside service that collects error reports. Without a key it delivers nothing. */
export const errorService = {
  /**
   * `catchesErrors`: the service handles errors that no code caught, and expects a fatal one to end the application.
   * `onCrash` is called if the last run ended in a native crash.
   */
  start: (key: string | undefined, environment: string, catchesErrors: boolean, onCrash: () => void) =>
    Sentry.init({
      dsn: key,
      integrations: [Sentry.reactNativeErrorHandlersIntegration({ onerror: catchesErrors })],
      onReady: () =>
        void Sentry.crashedLastRun().then(
          (crashed) => crashed && onCrash(),
          () => undefined,
        ),
      environment,
      enabled: Boolean(key),
      sendDefaultPii: false,
      // The trail before an error would hold whole request addresses, with search texts and patients' ids.
      maxBreadcrumbs: 0,
    }),
  setExtras: (extras: Record<string, unknown>) => Sentry.setExtras(extras),
  setUser: (id: string) => Sentry.setUser({ id }),
  captureMessage(text: string) {
    Sentry.captureMessage(text);
  },
  captureException(error: unknown, extra: Record<string, unknown> = {}) {
    Sentry.captureException(error, { extra });
  },
  /** Ends the application, to see that native crashes are reported. */
  crash: () => Sentry.nativeCrash(),
};
