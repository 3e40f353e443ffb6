/*
 * Lists the record files that are still uploading or have failed, one row each, as
 * useRecordUploads holds them. A running upload shows a spinner; a failed one shows a button that
 * sends the same file again and a cross that drops it. A successful upload leaves this list and
 * joins the booking's files in the store, so its row vanishes here by itself.
 */
import { ActivityIndicator, Text } from 'react-native';
import { Picture } from '../../components/Picture/Picture';
import { DimmingPressable, PressableOpacity } from '../../components/Pressable/PressableOpacity';
import { useTheme } from '../../context/ThemeManager';
import { Images } from '../../theme/images';
import { ThemeColors } from '../../theme/palette';
import { createStyles } from '../../theme/styleSheet';
import { fileNameOf } from '../../utils/pickedFile';
import { RecordRow } from './bookingParts';
import { useRecordUploads } from './useRecordUploads';

export const CloseButton = ({ testID, onPress }: { testID: string; onPress: () => void }) => (
  <DimmingPressable testID={testID} accessibilityLabel="删除" style={styles.close} onPress={onPress}>
    <Picture source={Images.nav.close} style={styles.closeIcon} />
  </DimmingPressable>
);

/** The records that do not belong to the booking yet: on their way, or to be sent again. */
export function RecordUploads() {
  useTheme();
  const { uploads, send, remove } = useRecordUploads();
  // send and remove find an upload by the identity of its file object, so they get the very object
  // from the list. send first marks it as not failed, which turns the buttons back into the
  // spinner.
  return uploads.map(({ file, hasFailed }, place) => (
    <RecordRow key={place} file={{ OriginalName: fileNameOf(file) }}>
      {hasFailed ? (
        <>
          <PressableOpacity testID="ed_retry_file" style={styles.retry} onPress={() => void send(file)}>
            <Text style={styles.retryText}>重新上传</Text>
          </PressableOpacity>
          <CloseButton testID="ed_drop_file" onPress={() => remove(file)} />
        </>
      ) : (
        <ActivityIndicator accessibilityLabel="上传中" color={ThemeColors.theme} style={styles.close} />
      )}
    </RecordRow>
  ));
}

const styles = createStyles({
  close: { width: 44, height: 44, alignItems: 'center', justifyContent: 'center', marginRight: -12 },
  closeIcon: { width: 16, height: 16 },
  retry: { justifyContent: 'center', height: 44, paddingHorizontal: 4 },
  retryText: { fontSize: 13, color: '$btnTheme' },
});
