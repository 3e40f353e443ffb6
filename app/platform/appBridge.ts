/** A page that another part of the phone asks the application to open. */
export interface PageOpenEvent {
  path: string;
  /** Text that holds a query. */
  params?: string;
}

/** The application's own native module. This build has none: it announces no pages and knows no identifiers. */
export const appBridge = {
  addPageListener: (_open: (event: PageOpenEvent) => void) => ({ remove() {} }),

  /** The push token, then key and secret of the push service, the analytics key, WeChat's id and secret, the share host. */
  async getDeviceTokens(): Promise<string[]> {
    throw new Error('This build has no native module of its own');
  },
};
