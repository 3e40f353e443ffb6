export const ANDROID_PERMISSION_ENUM = {
  READ_CONTACTS: 'android.permission.READ_CONTACTS',
  ACCESS_FINE_LOCATION: 'android.permission.ACCESS_FINE_LOCATION',
  ACCESS_COARSE_LOCATION: 'android.permission.ACCESS_COARSE_LOCATION',
} as const;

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
