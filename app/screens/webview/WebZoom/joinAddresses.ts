import { utf8ToBytes } from '@noble/hashes/utils.js';
import { toBase64 } from '../../../utils/base64';

const setting = (value: string | undefined, fallback: string) => value || fallback;

const CHINA_HOST = setting(process.env.EXPO_PUBLIC_ZOOM_CHINA_HOST, 'https://zoom.com.cn');
const HOST = setting(process.env.EXPO_PUBLIC_ZOOM_HOST, 'https://zoom.us');
const DOMAIN = setting(process.env.EXPO_PUBLIC_ZOOM_WEB_DOMAIN, 'zoom.us');
const WEB_CLIENT_TOKEN = setting(process.env.EXPO_PUBLIC_ZOOM_WEB_TOKEN, '');
const TEST_EMAIL = setting(process.env.EXPO_PUBLIC_ZOOM_TEST_EMAIL, 'meeting@halvora.example');
export const TEST_MEETING = setting(process.env.EXPO_PUBLIC_ZOOM_TEST_MEETING, '85012345671');
export const ANDROID_PACKAGE = `${HOST}/client/4.6.20006.0407/zoom.apk`;
export const STORE_PAGE = setting(process.env.EXPO_PUBLIC_ZOOM_STORE_PAGE, `${HOST}/download`);

interface Guest {
  meetingId: string;
  name: string;
  email: string;
}

const encoded = (text: string) => encodeURIComponent(toBase64(utf8ToBytes(text)));

/** The ways into a meeting without the kit: two pages, and the meeting service's own application. */
export const joinAddresses = ({ meetingId, name, email }: Guest) => {
  const id = encodeURIComponent(meetingId);
  return {
    inChina: `${CHINA_HOST}/wc/join/${id}?tk=&wpk=${WEB_CLIENT_TOKEN}`,
    abroad: `${HOST}/wc/${id}/join?prefer=1&un=${encoded(name || 'Halvora')}&uel=${encoded(email || TEST_EMAIL)}`,
    inApp: `zoomus://${DOMAIN}/join?confno=${id}&zc=0&uname=${encodeURIComponent(name)}`,
  };
};
/** Can be opened wherever that application is installed. */
export const APP_CHECK = `zoomus://${DOMAIN}`;
