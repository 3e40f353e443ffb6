import { Platform } from 'react-native';
import { showAlert } from '../../platform/alert';
import { baidu, startUsageAnalytics, umeng } from '../../platform/usageAnalytics';
import { ENV_TYPE } from '../config';
import { ANALYTICS_EVENT, type AnalyticsEvent } from './events';

export { ANALYTICS_EVENT };

const table: Record<string, AnalyticsEvent | undefined> = ANALYTICS_EVENT;
const entryOf = (eventId: string) => {
  const { eventLabel = '', eventParameter = '' } = table[eventId] ?? {};
  return { eventLabel, eventParameter };
};

/** Outside production an event that lacks something is shown instead of sent, so that it is noticed while building. */
const isReportable = (needed: unknown[], shown = needed) => {
  if (ENV_TYPE === 'production' || needed.every(Boolean)) return true;
  showAlert('Event required parameter is not specified', shown.join(' - '));
  return false;
};

/** Reports how the application is used, to both analytics services at once. */
export const analytics = {
  /** Called once the member has agreed to the privacy policy: nothing is reported before. */
  initUM() {
    startUsageAnalytics();
    if (Platform.OS === 'android') umeng.init();
  },

  profileSignInWithPUID(userName: string) {
    umeng.profileSignInWithPUID(userName);
    baidu.setUserId(userName);
  },

  profileSignOff() {
    umeng.profileSignOff();
  },

  onPageStart(page: string) {
    umeng.onPageStart(page);
    baidu.onPageStart(page);
  },

  onPageEnd(page: string) {
    umeng.onPageEnd(page);
    baidu.onPageEnd(page);
  },

  onEvent(eventId: string) {
    if (!eventId) return;
    const { eventLabel } = entryOf(eventId);
    if (!isReportable([eventId, eventLabel])) return;
    umeng.onEventWithLabel(eventId, eventLabel);
    baidu.onEvent(eventId, eventLabel || '默认');
  },

  /** Sends the value under the event's own attribute name. */
  onWrapperAttrEvent(eventId: string, value: unknown) {
    const { eventLabel, eventParameter } = entryOf(eventId);
    if (!isReportable([eventId, eventLabel, eventParameter, value])) return;
    const attributes = { [eventParameter]: value };
    umeng.onEventWithMap(eventId, attributes);
    baidu.onEventWithAttributes(eventId, eventLabel, attributes);
  },

  /** The same, with the time that has passed since `startTime` (in ms). */
  onWrapperAttrDurations(eventId: string, value: unknown, startTime: number) {
    const { eventLabel, eventParameter } = entryOf(eventId);
    if (!isReportable([eventId, eventLabel, eventParameter, value])) return;
    const attributes = { [eventParameter]: value };
    const durations = Date.now() - startTime;
    umeng.onEventWithMapAndDurations(eventId, { ...attributes, durations }, durations);
    baidu.onEventDurationWithAttributes(eventId, eventLabel, durations, attributes);
  },

  /** For events whose callers bring several attributes. */
  onEventWithAttributes(eventId: string, eventLabel: string, attributes: Record<string, unknown>) {
    const [firstName, firstValue] = Object.entries(attributes)[0] ?? [];
    const shown = [eventId, eventLabel, firstName, JSON.stringify(attributes)];
    if (!isReportable([eventId, eventLabel, firstValue], shown)) return;
    umeng.onEventWithMap(eventId, attributes);
    baidu.onEventWithAttributes(eventId, eventLabel || eventId, { ...attributes });
  },
};
