export { PermissionsAndroid, ToastAndroid } from 'react-native';
