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
