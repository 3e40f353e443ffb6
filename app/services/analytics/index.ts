import { Platform } from 'react-native';
import { showAlert } from '../../platform/alert';
import { baidu, startUsageAnalytics, umeng } from '../../platform/usageAnalytics';
import { ENV_TYPE } from '../config';
import type { AnalyticsEvent, EventId } from './events';

type Entry = Required<Pick<AnalyticsEvent, 'eventLabel' | 'eventParameter'>>;

/** The table of events is long, and the first screen does not wait for it. Where it cannot be fetched, nothing is counted. */
const reportEvent = (eventId: string, report: (entry: Entry) => void) =>
  void import('./events')
    .then(({ ANALYTICS_EVENT }) => {
      const { eventLabel = '', eventParameter = '' } = ANALYTICS_EVENT[eventId as EventId] ?? {};
      report({ eventLabel, eventParameter });
    })
    .catch(() => undefined);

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
    reportEvent(eventId, ({ eventLabel }) => {
      if (!isReportable([eventId, eventLabel])) return;
      umeng.onEventWithLabel(eventId, eventLabel);
      baidu.onEvent(eventId, eventLabel || '默认');
    });
  },

  /** For events whose ids are put together from parts. Ids that are missing in the table are not counted. */
  onEventIfNamed(eventId: string) {
    reportEvent(eventId, ({ eventLabel }) => eventLabel && analytics.onEvent(eventId));
  },

  /** Sends the value under the event's own attribute name. */
  onWrapperAttrEvent(eventId: string, value: unknown) {
    reportEvent(eventId, ({ eventLabel, eventParameter }) => {
      if (!isReportable([eventId, eventLabel, eventParameter, value])) return;
      const attributes = { [eventParameter]: value };
      umeng.onEventWithMap(eventId, attributes);
      baidu.onEventWithAttributes(eventId, eventLabel, attributes);
    });
  },

  /** The same, with the time that has passed since `startTime` (in ms). */
  onWrapperAttrDurations(eventId: string, value: unknown, startTime: number) {
    const durations = Date.now() - startTime;
    reportEvent(eventId, ({ eventLabel, eventParameter }) => {
      if (!isReportable([eventId, eventLabel, eventParameter, value])) return;
      const attributes = { [eventParameter]: value };
      umeng.onEventWithMapAndDurations(eventId, { ...attributes, durations }, durations);
      baidu.onEventDurationWithAttributes(eventId, eventLabel, durations, attributes);
    });
  },

  /** For events whose callers bring several attributes. */
  onEventWithAttributes(eventId: EventId, attributes: Record<string, unknown>) {
    const [firstName, firstValue] = Object.entries(attributes)[0] ?? [];
    reportEvent(eventId, ({ eventLabel }) => {
      const shown = [eventId, eventLabel, firstName, JSON.stringify(attributes)];
      if (!isReportable([eventId, eventLabel, firstValue], shown)) return;
      umeng.onEventWithMap(eventId, attributes);
      baidu.onEventWithAttributes(eventId, eventLabel || eventId, { ...attributes });
    });
  },
};
