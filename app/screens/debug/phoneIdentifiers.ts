import { osVersion } from 'expo-device';
import { appBridge } from '../../platform/appBridge';
import { pushDelivery } from '../../platform/pushDelivery';
import { IsAndroid } from '../../platform/screen';
import { showAlert } from '../../platform/alert';

/** What the makers of the phone's services know this installation by. */
export const noIdentifiers = {
  deviceToken: '',
  pushKey: '',
  pushSecret: '',
  analyticsKey: '',
  weChatId: '',
  weChatSecret: '',
  shareHost: '',
};
type Identifiers = typeof noIdentifiers;

async function ofAndroid(): Promise<Partial<Identifiers>> {
  try {
    return { deviceToken: await pushDelivery.getDeviceId(), pushKey: osVersion ?? '' };
  } catch (error) {
    const text = JSON.stringify((error as Error).message);
    showAlert(text);
    return { deviceToken: text };
  }
}

async function ofIOS(): Promise<Partial<Identifiers>> {
  try {
    const texts = await appBridge.getDeviceTokens();
    return Object.fromEntries(Object.keys(noIdentifiers).map((name, at) => [name, texts[at]]));
  } catch {
    return { deviceToken: 'unable to get' };
  }
}

export const getIdentifiers = () => (IsAndroid() ? ofAndroid() : ofIOS());
