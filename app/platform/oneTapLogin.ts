export const EVENTS = { onTokenSuccess: 'onTokenSuccess', onTokenFailed: 'onTokenFailed' } as const;

/** The codes that come with the events. The carriers' kit describes them. */
export const RESULT_CODES = {
  600000: 600000,
  600001: 600001,
  600002: 600002,
  600004: 600004,
  600005: 600005,
  600007: 600007,
  600008: 600008,
  600009: 600009,
  600010: 600010,
  600011: 600011,
  600012: 600012,
  600013: 600013,
  600014: 600014,
  600015: 600015,
  600017: 600017,
  600021: 600021,
  700000: 700000,
  700001: 700001,
  700002: 700002,
  700003: 700003,
  700004: 700004,
} as const;

/** How the carrier's page tells what became of a sign-in. */
export interface OneTapEvents {
  onTokenSuccess: { code: string | number; token: string };
  onTokenFailed: { code: string | number; msg?: string; message?: string };
}

const refuse = async (): Promise<never> => {
  throw new Error('The one-tap login of the carriers is not part of this build');
};

/**
 * The carriers' kit, which signs in with the number of the SIM card in the phone. It is not part of this build: `init`
 * fails, and the sign-in screen leaves its button disabled. A kit put in here keeps these operations.
 */
export const onePassClient = {
  init: (_secret: string): Promise<void> => refuse(),
  /** Fails when the phone cannot sign in this way. */
  checkEnvAvailable: (): Promise<void> => refuse(),
  prefetch: (): Promise<void> => refuse(),
  /** The carrier's Chinese name. */
  getOperatorType: (): Promise<string> => refuse(),
  setUIConfig: (_page: object): Promise<void> => refuse(),
  setDialogUIConfig: (_dialog: object): Promise<void> => refuse(),
  /** Opens the carrier's page; the outcome arrives as an event. */
  onePass: (): Promise<void> => refuse(),
  hideLoginLoading: (): Promise<void> => refuse(),
  quitLoginPage: (): Promise<void> => refuse(),
  addListener: <Event extends keyof OneTapEvents>(_event: Event, _handler: (outcome: OneTapEvents[Event]) => void) => ({
    remove() {},
  }),
};
