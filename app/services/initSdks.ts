import { IsAndroid } from '../platform/screen';
import { analytics } from './analytics';
import { setDeviceInfo } from './device';
import { setUpErrorReporting } from './errorReporting';
import { session } from './session';

/** Android's push service knows a phone only once it is registered, and may then give it another id. */
export async function registerAliYunPush() {
  if (!IsAndroid()) return;
  const { pushDelivery } = await import('../platform/pushDelivery');
  await pushDelivery.registerPush();
  await session.setDeviceId();
}

/** Starts the services that may only run once the member has agreed to the privacy policy. None is waited for. */
export function initSdks() {
  void setUpErrorReporting().catch(() => undefined);
  analytics.initUM();
  void registerAliYunPush().catch(() => undefined);
  void session.setDeviceId();
  void setDeviceInfo();
}
