import { Platform } from 'react-native';
import { storageHostOf } from '../utils/storageHost';

export type EnvType = 'dev' | 'qa' | 'demo' | 'staging' | 'production';

// A browser build talks to the host that served it, so that one build runs on any address.
const servedFrom = Platform.OS === 'web' && typeof location !== 'undefined' ? location.origin : 'http://localhost:8080';

const setting = (value: string | undefined, fallback: string) => value || fallback;

export const ENV_TYPE = setting(process.env.EXPO_PUBLIC_ENV_TYPE, 'dev') as EnvType;

const HOST_URL = setting(process.env.EXPO_PUBLIC_HOST_URL, servedFrom).replace(/\/+$/, '');
const STORAGE_URL = `${storageHostOf(HOST_URL)}/oss`;
const OSS_URL = setting(process.env.EXPO_PUBLIC_OSS_URL, `${STORAGE_URL}/halvora`);
const VIDEO_OSS_HOST = setting(process.env.EXPO_PUBLIC_VIDEO_OSS_HOST, OSS_URL);
const CARE_URL = setting(process.env.EXPO_PUBLIC_CARE_URL, `${HOST_URL}/care`);
const OSS_PRIVATE_BUCKET = setting(process.env.EXPO_PUBLIC_OSS_PRIVATE_BUCKET, 'halvora-private');
const DOWNLOAD_PAGE = setting(process.env.EXPO_PUBLIC_DOWNLOAD_PAGE, `${HOST_URL}/download?pkgname=com.halvora.app`);

export const config = {
  baseUrl: HOST_URL,
  apiSocket: HOST_URL,
  appWebUrl: setting(process.env.EXPO_PUBLIC_APP_URL, HOST_URL),
  baseShareUrl: setting(process.env.EXPO_PUBLIC_SHARE_URL, `${HOST_URL}/share`),
  staticImgUrl: `${OSS_URL}/static/img/certificates/`,
  staticAuthExampleUrl: `${OSS_URL}/static/img/authExample/`,
  staticEventImageUrl: `${OSS_URL}/static/img/medicine/`,
  staticAvatarUrl: `${OSS_URL}/static/img/users/`,
  staticDoctorsUrl: `${OSS_URL}/static/img/doctors/`,
  staticChatImageUrl: `${OSS_URL}/static/img/chat/`,
  staticCareChatImageUrl: `${OSS_URL}/static/img/carechat/`,
  staticPostImageUrl: `${OSS_URL}/static/img/post/`,
  staticGroupImageUrl: `${OSS_URL}/static/img/groups/`,
  staticGroupDetailImageUrl: `${OSS_URL}/static/img/groups/image/`,
  staticGroupDetailVideoUrl: `${OSS_URL}/static/img/groups/video/`,
  staticGuidePdfUrl: `${OSS_URL}/static/docs/guide/`,
  staticAcademyIcon: `${OSS_URL}/static/img/icon/`,
  staticProvinceIcon: `${OSS_URL}/static/img/province/`,
  staticBanner: `${OSS_URL}/static/img/banner/`,
  staticGifts: `${OSS_URL}/static/img/store/`,
  staticShare: `${OSS_URL}/static/img/share/`,
  staticBadge: `${OSS_URL}/static/img/badge/`,
  staticCircle: `${OSS_URL}/static/img/circle/`,
  staticAudioMedWord: `${OSS_URL}/static/audio/medword/`,
  staticMedWordImg: `${OSS_URL}/static/img/medword/`,
  staticOpportunity: `${OSS_URL}/static/img/opportunity/`,
  staticConsultation: `${OSS_URL}/static/img/consultation/`,
  staticVideoUrl: `${VIDEO_OSS_HOST}/course/video/`,
  staticVideoPDFUrl: `${VIDEO_OSS_HOST}/course/docs/video/`,
  staticVideoPreview: `${VIDEO_OSS_HOST}/course/preview/`,
  staticVoiceUrl: `https://${OSS_PRIVATE_BUCKET}.${setting(process.env.EXPO_PUBLIC_OSS_ACCELERATE_DOMAIN, 'oss-accelerate.aliyuncs.com')}/audio/`,
  staticCaseHistoryUrl: `${OSS_URL}/patient/casehistory/`,
  ossBucket: setting(process.env.EXPO_PUBLIC_OSS_BUCKET, 'halvora'),
  ossPrivateBucket: OSS_PRIVATE_BUCKET,
  ossEndPoint: setting(process.env.EXPO_PUBLIC_OSS_ENDPOINT, STORAGE_URL),
  zirEzoEndPoint: setting(process.env.EXPO_PUBLIC_ZIREZO_ENDPOINT, `${HOST_URL}/assistant`),
  zirEzoChannelId: setting(process.env.EXPO_PUBLIC_ZIREZO_CHANNEL_ID, ''),
  /** An address that contains this word is one of ours. */
  ownSiteWord: setting(process.env.EXPO_PUBLIC_OWN_SITE_WORD, 'halvora'),
  onePassSecret: setting(process.env.EXPO_PUBLIC_ONEPASS_SECRET, ''),
  onePassAndroidSecret: setting(process.env.EXPO_PUBLIC_ONEPASS_ANDROID_SECRET, ''),
  /** Turns speech into text. */
  speechUrl: setting(process.env.EXPO_PUBLIC_SPEECH_URL, HOST_URL),
  /** The site of the clinical reference. */
  referenceSite: setting(process.env.EXPO_PUBLIC_SEARCH_DOMAIN, `${HOST_URL}/reference`),
  qaCodeUrl: DOWNLOAD_PAGE,
  shareHalvoraIcon: setting(process.env.EXPO_PUBLIC_SHARE_ICON, `${OSS_URL}/static/img/share/halvora.png`),
  shareInviteIcon: setting(process.env.EXPO_PUBLIC_SHARE_INVITE_ICON, `${OSS_URL}/static/img/share/invite.png`),
  shareCareIcon: setting(process.env.EXPO_PUBLIC_SHARE_CARE_ICON, `${OSS_URL}/static/img/share/care.png`),
  uptodateQrCode: setting(process.env.EXPO_PUBLIC_UPTODATE_DOWNLOAD_PAGE, `${DOWNLOAD_PAGE}&ckey=CK0000000000000`),
  staticDoctorQrCodeUrl: `${OSS_URL}/static/img/qrcode/`,
  patientRegistration: `${CARE_URL}/subpackages/patient/pages/PatientRegistration`,
  managePlan: `${CARE_URL}/subpackages/log/pages/ManagePlan`,
  ossPath: OSS_URL,
};
