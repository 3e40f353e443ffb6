import { analytics } from './analytics';
import { setDeviceInfo } from './device';
import { setUpErrorReporting } from './errorReporting';
import { session } from './session';

/** Starts the services that may only run once the member has agreed to the privacy policy. None is waited for. */
export function initSdks() {
  void setUpErrorReporting().catch(() => undefined);
  analytics.initUM();
  // Getting the device's id registers the phone for pushes.
  void session.setDeviceId();
  void setDeviceInfo();
}
