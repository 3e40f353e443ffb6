import { BackHandler } from 'react-native';

/** Android's back button. The newest listener is asked first; `true` says that the press is dealt with. */
export const backButton = {
  listen: (onBack: () => boolean) => BackHandler.addEventListener('hardwareBackPress', onBack),
  leaveApplication: () => BackHandler.exitApp(),
};
