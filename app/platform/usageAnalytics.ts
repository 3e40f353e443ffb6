import { onSignOut } from '../state/signOut';

// Neither analytics service has a kit that can be installed here, so nothing leaves the phone: the last calls are kept
// in memory, where tests read them. A kit goes in behind the functions below and nowhere else.

type UsageCall = {
  service: 'Umeng' | 'Baidu';
  operation: string;
  values: unknown[];
  time: number;
};
type Attributes = Record<string, unknown>;

// The last 200 events: nearly every one reaches both services.
const KEPT_CALLS = 400;
const calls: UsageCall[] = [];
onSignOut(() => void calls.splice(0));
let started = false;

/** Both services stay silent until the member has agreed to the privacy policy. */
export const startUsageAnalytics = () => {
  started = true;
};

/** The calls that the services took, oldest first. */
export const latestUsageCalls = (): readonly UsageCall[] => [...calls];

const receiver =
  (service: UsageCall['service']) =>
  (operation: string, ...values: unknown[]) => {
    if (!started) return;
    calls.push({ service, operation, values, time: Date.now() });
    if (calls.length > KEPT_CALLS) calls.shift();
  };

const toUmeng = receiver('Umeng');
const toBaidu = receiver('Baidu');

export const umeng = {
  init: () => toUmeng('init'),
  profileSignInWithPUID: (userName: string) => toUmeng('profileSignInWithPUID', userName),
  profileSignOff: () => toUmeng('profileSignOff'),
  onPageStart: (page: string) => toUmeng('onPageStart', page),
  onPageEnd: (page: string) => toUmeng('onPageEnd', page),
  onEventWithLabel: (eventId: string, label: string) => toUmeng('onEventWithLabel', eventId, label),
  onEventWithMap: (eventId: string, attributes: Attributes) => toUmeng('onEventWithMap', eventId, attributes),
  onEventWithMapAndDurations: (eventId: string, attributes: Attributes, elapsed: number) =>
    toUmeng('onEventWithMapAndDurations', eventId, attributes, elapsed),
};

export const baidu = {
  setUserId: (userName: string) => toBaidu('setUserId', userName),
  onPageStart: (page: string) => toBaidu('onPageStart', page),
  onPageEnd: (page: string) => toBaidu('onPageEnd', page),
  onEvent: (eventId: string, label: string) => toBaidu('onEvent', eventId, label),
  onEventWithAttributes: (eventId: string, label: string, attributes: Attributes) =>
    toBaidu('onEventWithAttributes', eventId, label, attributes),
  onEventDurationWithAttributes: (eventId: string, label: string, elapsed: number, attributes: Attributes) =>
    toBaidu('onEventDurationWithAttributes', eventId, label, elapsed, attributes),
};
