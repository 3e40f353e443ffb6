import { Text, View } from 'react-native';
import { useSelector } from 'react-redux';
import { EditorPage } from '../../components/Form/EditorPage';
import { useKeptForm } from '../../components/Form/useKeptForm';
import { UploadField } from '../../components/Form/UploadField';
import { usePictureField } from '../../components/Form/usePictureField';
import { TextInput } from '../../components/TextInput/TextInput';
import { useTheme } from '../../context/ThemeManager';
import { useLanguage } from '../../context/useLanguage';
import { api } from '../../services/api';
import { OSS_TYPE } from '../../services/constants/uploads';
import { deviceInfo } from '../../services/device';
import { strings } from '../../services/translations';
import type { RootState } from '../../state/rootReducer';
import { createStyles } from '../../theme/styleSheet';
import { showRootToast } from '../../utils/rootToast';
import { lengthOf } from '../../utils/texts';

const LONGEST_TEXT = 200;
const MOST_PICTURES = 9;
const NOTHING_YET = { text: '', contact: '' };
const COMPRESSION = { compressImageQuality: 0.4 };

/** The feedback is read as a web page: each field of the phone's data gets its own line. */
const withDevice = (text: string, device: object) =>
  `${text}, <BR /><BR />Device Info:<BR />${JSON.stringify(device).replaceAll('",', ',<BR />')}<BR />`;

export default function AppFeedback() {
  useTheme();
  useLanguage();
  const { values, change, forget } = useKeptForm('feedback', NOTHING_YET, { isNewText: true });
  const { text, contact } = values;
  const pictures = usePictureField(OSS_TYPE.Feedback);
  const username = useSelector((state: RootState) => state.users.username);
  const displayName = useSelector((state: RootState) => state.users.displayName);
  const written = text.trim();
  const length = lengthOf(written, LONGEST_TEXT);

  const submit = async () => {
    const device = deviceInfo();
    const names = await pictures.upload();
    await api.submitAppFeedback({
      FeedbackText: withDevice(written, device),
      Contact: contact,
      PictureFileNames: names.map((name) => name.slice(name.lastIndexOf('/') + 1)),
      DateBucket: pictures.day,
      DeviceInfo: device,
      UserName: username ?? undefined,
      DisplayName: displayName?.zh,
    });
    showRootToast(strings('control.feedback_submit_message'));
  };
  return (
    <EditorPage
      title={strings('control.feedback')}
      saveText={strings('common.submit')}
      hasChanged={Boolean(written)}
      canSave={Boolean(written) && !length.isTooLong}
      save={submit}
      forget={forget}
    >
      <View style={styles.section}>
        <TextInput
          testID="feedback_text"
          multiline
          length={length}
          counter="/"
          accessibilityLabel={strings('control.feedback')}
          placeholder={strings('control.feedback_note')}
          style={styles.text}
          value={text}
          onChangeText={(typed) => change({ text: typed })}
        />
      </View>
      <View style={styles.section}>
        <Text accessibilityRole="header" style={styles.title}>
          {strings('control.upload_pic')}
        </Text>
        <UploadField field={pictures} maxFiles={MOST_PICTURES} compressOption={COMPRESSION} imageWidth={96} />
      </View>
      <View style={styles.section}>
        <Text accessibilityRole="header" style={styles.title}>
          {strings('common.contact')}
        </Text>
        <TextInput
          testID="feedback_contact"
          returnKeyType="done"
          accessibilityLabel={strings('common.contact')}
          placeholder={strings('control.contact_note')}
          style={styles.contact}
          value={contact}
          onChangeText={(typed) => change({ contact: typed })}
        />
      </View>
      <Text style={styles.thanks}>{strings('control.feedback_text')}</Text>
    </EditorPage>
  );
}

const styles = createStyles({
  section: { marginTop: '$grid', paddingHorizontal: 16, paddingVertical: 16, backgroundColor: '$backgroundThirdColor' },
  text: { height: 132, fontSize: 15, lineHeight: 22, textAlignVertical: 'top', color: '$fontColor2' },
  title: { marginBottom: 12, fontSize: 15, lineHeight: 21, fontWeight: '500', color: '$fontColor2' },
  contact: { height: 32, fontSize: 15, color: '$fontColor2' },
  thanks: { padding: 16, fontSize: 13, lineHeight: 19, color: '$grayDarkFont3' },
});
