/*
 * Asks for a course password and has the server check it. A correct one is reported through
 * onVerifySuccess; a refusal the server decided on becomes red text below the field, and any other
 * failure is thrown on to useSending. The dialog does not hide itself: the parent controls
 * visible.
 */
import { useState } from 'react';
import { Text, View } from 'react-native';
import { DialogBox } from '../../../components/ConfirmDialog/DialogBox';
import { MaskedModal } from '../../../components/Modal/MaskedModal';
import { TextInput } from '../../../components/TextInput/TextInput';
import { useTheme } from '../../../context/ThemeManager';
import { api } from '../../../services/api';
import { isDecided, type RequestError } from '../../../services/api/http';
import { strings } from '../../../services/translations';
import { createStyles } from '../../../theme/styleSheet';
import { useSending } from '../../../utils/useSending';

interface Props {
  visible: boolean;
  courseId: string;
  onVerifySuccess: () => void;
  /**
   * CourseDetail passes scene.close here, so cancelling leaves the course instead of uncovering
   * it.
   */
  onPressCancel: () => void;
}

/** Asks for the password of a course before anything of it can be used. */
export function CoursePassWordModal({ visible, courseId, onVerifySuccess, onPressCancel }: Props) {
  useTheme();
  const [password, setPassword] = useState('');
  const [error, setError] = useState('');
  // The confirm button and the submit key of the keyboard both call this one function, so they
  // share the handling by useSending.
  const [check] = useSending(async () => {
    try {
      // Spaces around the password are dropped for the request only: " abc " is sent as "abc", and
      // the field keeps what was typed.
      await api.play({ CourseId: courseId, Password: password.trim() });
      onVerifySuccess();
    } catch (refusal) {
      // Only a decided error says something about the password. In the test, "Wrong password" with
      // status 200 gets as far as setError, while NETWORK_ERROR is thrown again and ends up in
      // showError.
      if (!isDecided(refusal as RequestError)) throw refusal;
      setError((refusal as RequestError).message);
    }
  });
  // A message belongs to the password that was sent, so the first change to the text removes it
  // and turns the line back to its normal colour.
  const change = (text: string) => {
    setError('');
    setPassword(text);
  };
  const title = strings('academy.password_modal_title');
  return (
    <MaskedModal visible={visible} animationType="fade" label={title} style={styles.mask}>
      <DialogBox
        title={title}
        style={styles.box}
        buttons={[
          { text: strings('common.cancel'), quiet: true, testID: 'course_password_cancel', onPress: onPressCancel },
          { text: strings('common.confirm'), testID: 'course_password_confirm', onPress: () => void check() },
        ]}
      >
        <TextInput
          testID="course_password"
          accessibilityLabel={title}
          autoFocus
          autoCorrect={false}
          autoCapitalize="none"
          clearButtonMode="while-editing"
          value={password}
          onChangeText={change}
          onSubmitEditing={() => void check()}
          style={styles.input}
        />
        <View style={[styles.line, Boolean(error) && styles.wrong]} />
        <View style={styles.room}>{Boolean(error) && <Text style={styles.error}>{error}</Text>}</View>
      </DialogBox>
    </MaskedModal>
  );
}

const RED = '#FF4110';

/**
 * The room below the line is kept even without an error. One line of text needs 6 + 18 + 6 = 30
 * points and fits into the 32, so the dialog does not jump; a second line makes it grow.
 */
const styles = createStyles({
  // Clear of the keyboard.
  mask: { paddingBottom: 90, backgroundColor: 'rgba(0, 0, 0, 0.7)' },
  box: { borderRadius: 12 },
  input: { width: 190, height: 40, fontSize: 22, textAlign: 'center', color: '$fontColor2' },
  line: { width: 190, height: 1, backgroundColor: '$themeColor' },
  wrong: { backgroundColor: RED },
  room: { minHeight: 32, paddingHorizontal: 16, paddingVertical: 6 },
  error: { fontSize: 12, lineHeight: 18, textAlign: 'center', color: RED },
});
