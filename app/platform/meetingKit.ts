import { NativeModules } from 'react-native';
import { joinToken } from './joinToken';

export interface MeetingKit {
  /** Gets ready for one meeting. */
  prepare: (meetingNumber: string | number) => Promise<unknown>;
  /** Enters it, on screens of the kit's own. */
  join: (displayName: string, meetingNumber: string | number) => Promise<unknown>;
}

interface Module {
  initialize: (token: string, domain: string) => Promise<unknown>;
  joinMeeting: MeetingKit['join'];
}
const kit = NativeModules.RNZoomUs as Module | undefined;

const key = process.env.EXPO_PUBLIC_ZOOM_SDK_KEY ?? '';
const secret = process.env.EXPO_PUBLIC_ZOOM_SDK_SECRET ?? '';
const domain = process.env.EXPO_PUBLIC_ZOOM_WEB_DOMAIN ?? '';

/** The kit in which live broadcasts are held. A build without it has none, and says so where somebody wants to join. */
export const meetingKit: MeetingKit | undefined = kit && {
  prepare: async (meetingNumber) => kit.initialize(joinToken(meetingNumber, key, secret), domain),
  join: (displayName, meetingNumber) => kit.joinMeeting(displayName, meetingNumber),
};
