import type { ValueOf } from '../../utils/valueOf';

/** What is uploaded, which chooses the storage folder. */
export const OSS_TYPE = {
  Chat: 'Chat',
  CareChat: 'CareChat',
  Feed: 'Feed',
  Avatar: 'Avatar',
  Group: 'Group',
  Cert: 'Cert',
  Feedback: 'Feedback',
  Voice: 'Voice',
  MedicalRecord: 'MedicalRecord',
} as const;
export type OssType = ValueOf<typeof OSS_TYPE>;

/** Endings of a picture's address with which the object storage returns it resized or converted. */
export const OSS_IMAGE_SIZE = {
  SMALL: '?x-oss-process=image/resize,h_200',
  MEDIUM: '?x-oss-process=image/resize,h_400',
  LARGE: '?x-oss-process=image/resize,h_800',
  BIGLARGE: '?x-oss-process=image/resize,h_2000',
  WEBP: '?x-oss-process=image/format,webp',
  SMALL_W: '?x-oss-process=image/resize,w_210',
  DOCTOR_QR_CODE: '?x-oss-process=image/resize,limit_0,w_440,h_440',
} as const;

/** Without a leading "?", since it stands beside the picture's version in the query. */
export const OSS_AVATAR_SMALL = 'x-oss-process=image/resize,w_100';

/** A picture with this extension is drawn as a vector picture. */
export const POSTFIX = { SVG: '.svg' } as const;

const smartAlbums = [
  'UserLibrary',
  'Generic',
  'RecentlyAdded',
  'Favorites',
  'PhotoStream',
  'Panoramas',
  'Screenshots',
  'Bursts',
  'SelfPortraits',
] as const;

export const AVATAR_PICKER_OPTION_GROUP = { width: 400, height: 400, cropping: true, smartAlbums } as const;

export const IMAGE_PICKER_OPTION = { smartAlbums, mediaType: 'photo', compressImageQuality: 0.9 } as const;
