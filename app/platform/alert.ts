import { Alert } from 'react-native';

/** The phone's own message window. Its buttons, "OK" when none is given, close it. */
export const showAlert = (...alert: Parameters<typeof Alert.alert>) => Alert.alert(...alert);
