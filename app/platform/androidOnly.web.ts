// Browsers have neither. An import of a name that React Native's browser version lacks would bring all of it into the
// first load.
export const PermissionsAndroid = undefined as never;
export const ToastAndroid = undefined as never;
