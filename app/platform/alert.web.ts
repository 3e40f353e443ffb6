// A browser's own message window knows at most two buttons, so the message is drawn.
export { showAlertDialog as showAlert } from '../components/ConfirmDialog/showAlertDialog';
