import { Text, View } from 'react-native';
import { ShowConfirmDialog } from '../../../components/ConfirmDialog/ShowConfirmDialog';
import { TextInput } from '../../../components/TextInput/TextInput';
import { EMAIL_REG } from '../../../services/constants/patterns';
import { strings } from '../../../services/translations';
import { createStyles } from '../../../theme/styleSheet';
import { showRootToast } from '../../../utils/rootToast';
import { isChineseCharacter } from '../../../utils/texts';

/** Asks for an e-mail address, and hands it over when it is one. */
export function askForEmail(send: (address: string) => void) {
  let address = '';
  const change = (text: string) => {
    address = text.trim();
    if (isChineseCharacter(text)) showRootToast(strings('login.illegalEmail'), true);
  };
  ShowConfirmDialog.show({
    renderContent: () => (
      <View style={styles.content}>
        <Text style={styles.note}>{strings('contact.note_input_email')}</Text>
        <TextInput
          testID="invite_email"
          autoFocus
          autoCapitalize="none"
          autoCorrect={false}
          keyboardType="email-address"
          accessibilityLabel={strings('contact.note_input_email')}
          style={styles.input}
          onChangeText={change}
        />
      </View>
    ),
    buttonRightName: strings('common.send'),
    // The keyboard stands below.
    containerStyle: styles.dialog,
    onRightPress() {
      if (EMAIL_REG.test(address)) send(address);
      else showRootToast(strings('contact.wrong_email'), true);
    },
  });
}

const styles = createStyles({
  dialog: { paddingBottom: 100 },
  content: { paddingHorizontal: 20, paddingVertical: 20 },
  note: { fontSize: 15, lineHeight: 21, textAlign: 'center', color: '$fontColor2' },
  input: {
    height: 44,
    marginTop: 16,
    paddingHorizontal: 12,
    borderWidth: 0.5,
    borderColor: '$borderColor2',
    borderRadius: 4,
    color: '$fontColor2',
  },
});
