import { Text } from 'react-native';
import { useTheme } from '../../context/ThemeManager';
import { useScene } from '../../navigations/useScene';
import { strings } from '../../services/translations';
import type { Outcome } from '../../state/requests';
import { createStyles } from '../../theme/styleSheet';
import { useSending } from '../../utils/useSending';
import { ShowConfirmDialog } from '../ConfirmDialog/ShowConfirmDialog';
import { PressableOpacity } from '../Pressable/PressableOpacity';

interface Props {
  remove: () => Promise<Outcome>;
  /** By default the page closes. */
  onRemoved?: () => void;
  /** Of `useKeptForm`. */
  forget: () => void;
}

/** Below a form: removes the record that is edited, after a question. The form stays when that fails. */
export function DeleteButton({ remove, onRemoved, forget }: Props) {
  useTheme();
  const { close } = useScene();
  const [send] = useSending(async () => {
    if ((await remove()) !== 'done') return;
    forget();
    (onRemoved ?? close)();
  });
  const ask = () =>
    ShowConfirmDialog.show({
      title: strings('profile.confirm_del'),
      message: strings('profile.del_msg'),
      onRightPress: () => void send(),
    });
  return (
    <PressableOpacity testID="resume_delete" style={styles.button} onPress={ask}>
      <Text style={styles.text}>{strings('common.del')}</Text>
    </PressableOpacity>
  );
}

const styles = createStyles({
  button: { alignSelf: 'center', paddingVertical: 16, paddingHorizontal: 32 },
  text: { fontSize: 16, lineHeight: 22, color: '$txtMainRedFont' },
});
