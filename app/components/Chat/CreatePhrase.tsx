/*
 * Shows a dialog with one text field and adds what was written to the phrases of the given
 * language. The trimmed text is the one value that is measured, checked and dispatched, while the
 * field itself keeps the text as typed. The confirm button and the keyboard's submit key both run
 * the same handler, which clears the field and asks the parent to hide the dialog.
 */
import { useState } from 'react';
import { useDispatch } from 'react-redux';
import { View } from 'react-native';
import { useTheme } from '../../context/ThemeManager';
import { strings } from '../../services/translations';
import { patientChatActions } from '../../state/patientMessages/actions';
import { createStyles } from '../../theme/styleSheet';
import { lengthOf } from '../../utils/texts';
import { DialogBox } from '../ConfirmDialog/DialogBox';
import { MaskedModal } from '../Modal/MaskedModal';
import { TextInput } from '../TextInput/TextInput';

const LONGEST = 50;

interface Props {
  visible: boolean;
  onHideModal: () => void;
  language: 'en' | 'zh';
}

/** Lets the doctor write a phrase to keep at hand. */
export function CreatePhrase({ visible, onHideModal, language }: Props) {
  useTheme();
  const dispatch = useDispatch();
  const [text, setText] = useState('');
  // Spaces around the phrase neither count towards the length nor get stored, and spaces alone
  // count as nothing written.
  const phrase = text.trim();
  const length = lengthOf(phrase, LONGEST);
  const canConfirm = phrase !== '' && !length.isTooLong;
  const confirm = () => {
    // Needed here because the confirm button is merely greyed, not disabled, and the keyboard can
    // submit at any length.
    if (!canConfirm) return;
    // The language becomes the key: with 'en' the action gets `{ en: phrase }`.
    dispatch(patientChatActions.addPhrase({ [language]: phrase }));
    // Cancelling skips this, so a draft is still there when the dialog is shown again, as long as
    // this component stays mounted.
    setText('');
    onHideModal();
  };
  return (
    <MaskedModal
      visible={visible}
      animationType="fade"
      label={strings('chat.add_phrase')}
      style={styles.mask}
      onPressMask={onHideModal}
    >
      <DialogBox
        title={strings('chat.add_phrase')}
        style={styles.box}
        buttons={[
          { text: strings('common.cancel'), quiet: true, onPress: onHideModal },
          {
            text: strings('chat.submit_add_phrase'),
            testID: 'add_phrase_confirm',
            textStyle: !canConfirm && styles.disabled,
            onPress: confirm,
          },
        ]}
      >
        <View style={styles.field}>
          <TextInput
            testID="phrase_input"
            autoFocus
            multiline
            submitBehavior="submit"
            length={length}
            counter="/"
            counterStyle={styles.counter}
            placeholder={strings('chat.phrase_input')}
            style={styles.input}
            value={text}
            onChangeText={setText}
            onSubmitEditing={confirm}
          />
        </View>
      </DialogBox>
    </MaskedModal>
  );
}

const styles = createStyles({
  mask: { justifyContent: 'flex-start', paddingTop: 100 },
  box: { height: 225 },
  field: { flex: 1, alignSelf: 'stretch', marginHorizontal: 15, marginBottom: 15 },
  input: {
    flex: 1,
    padding: 10,
    paddingBottom: 24,
    borderRadius: 4,
    fontSize: 15,
    lineHeight: 21,
    textAlignVertical: 'top',
    color: '$fontColor2',
    backgroundColor: '$f7AndFifthColor',
  },
  counter: { position: 'absolute', right: 10, bottom: 0 },
  disabled: { color: '$disabledFontDarkFont4' },
});
