import Constants from 'expo-constants';

export const appVersion = Constants.expoConfig?.version ?? '';
/** The distribution that this build was made for, such as "google". */
export const appFlavor: string = Constants.expoConfig?.extra?.flavor ?? '';
