export const ANDROID_GRANT_PERMISSION_ENUM = { READ_CONTACTS: 'android.permission.READ_CONTACTS' } as const;

/** The answers of the phone's contacts and calendar permission services. */
export const RequestPermission = {
  GRANTED: 'granted',
  AUTHORIZED: 'authorized',
  DENIED: 'denied',
  UNDEFINED: 'undefined',
  UNDETERMINED: 'undetermined',
  RESTRICTED: 'restricted',
} as const;
