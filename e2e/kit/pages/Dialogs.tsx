import { Text } from 'react-native';
import { CommonButton } from '../../../app/components/button/CommonButton';
import { ShowConfirmDialog } from '../../../app/components/ConfirmDialog/ShowConfirmDialog';
import { showOverlay } from '../../../app/components/Overlay/overlay';
import { showAlert as showPermissionAlert } from '../../../app/components/PermissionPrompt/permissionPrompts';
import { RootToast } from '../../../app/components/Toast/RootToast';
import { withModal } from '../../../app/hoc/withModal';
import { showAlert } from '../../../app/platform/alert';
import { strings } from '../../../app/services/translations';
import { createStyles } from '../../../app/theme/styleSheet';
import { Shown } from '../Shown';

const Content = ({ onClose }: { onClose: () => void }) => (
  <Text style={styles.content} onPress={onClose}>
    Content that closes its window
  </Text>
);
const InModal = withModal(Content);
const long = 'A long message that goes on and on, so that one can see where its lines break. '.repeat(5);

const dialogs = {
  question: () =>
    ShowConfirmDialog.show({
      title: strings('common.alert'),
      message: strings('common.notnetwork_text'),
      canPressMaskToClose: true,
    }),
  alone: () => ShowConfirmDialog.show({ message: strings('common.notnetwork_text'), oneBtn: true }),
  long: () =>
    ShowConfirmDialog.show({
      title: long,
      message: long,
      buttonLeftName: 'Keep everything as it is',
      onRightPress: () => RootToast.show('Confirmed'),
    }),
  bare: () =>
    ShowConfirmDialog.showWithoutBottomButton({ renderContent: () => <Text style={styles.content}>Own content</Text> }),
  permission: () => showPermissionAlert('openCamera'),
  alert: () => showAlert(strings('common.alert'), strings('common.notnetwork_text')),
  alert3: () =>
    showAlert('Three ways', long, [{ text: 'Later', style: 'cancel' }, { text: 'Never' }, { text: 'Now' }], {
      cancelable: true,
    }),
  withModal: () => showOverlay(<InModal modalVisible maskCloseable />),
  toastOverDialog: () => {
    dialogs.question();
    RootToast.show(strings('common.image_picker_alert_error'), { error: true, position: 'top', duration: 9000 });
  },
};

export default function Dialogs() {
  return Object.entries(dialogs).map(([name, open]) => (
    <Shown key={name} as={name}>
      <CommonButton testID={name} onPress={open}>
        {name}
      </CommonButton>
    </Shown>
  ));
}

const styles = createStyles({ content: { padding: 30, color: '$fontColor2', backgroundColor: '$whiteAndDark' } });
