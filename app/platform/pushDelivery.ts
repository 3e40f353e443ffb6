import { getUniqueId } from './deviceIds';

/** What the push service hands over: a silent message, or a notification that the member dealt with. */
export interface PushDelivery {
  type: string;
  body?: string;
  actionIdentifier?: string;
  extras?: Record<string, unknown>;
}

type Listener = (delivery: PushDelivery) => void;
const listeners = new Set<Listener>();

/**
 * The push service in the server's own form. The maker's kit is not part of this build: nothing arrives by itself, and
 * a delivery can be handed in by `deliver`, as the local server does over the realtime channel.
 */
export const pushDelivery = {
  addListener: (listener: Listener) => void listeners.add(listener),
  removeListener: (listener: Listener) => void listeners.delete(listener),
  deliver: (delivery: PushDelivery) => listeners.forEach((listener) => listener(delivery)),
  /** The notification that launched the application, if one did. */
  getInitialMessage: async (): Promise<PushDelivery | null> => null,
  /** Registers an Android phone with the service. */
  registerPush: async () => {},
  getDeviceId: getUniqueId,
  /** The push service counts on from this number while the application does not run. This build has no such service. */
  setBadgeNumber: async (_count: number) => {},
};
