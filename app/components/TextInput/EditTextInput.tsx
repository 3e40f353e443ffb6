import { type KeyboardTypeOptions, Text, View } from 'react-native';
import { withConsumerComponent } from '../../context/ThemeManager';
import { useLanguage } from '../../context/useLanguage';
import { ifIphoneX } from '../../platform/screen';
import { strings } from '../../services/translations';
import { Images } from '../../theme/images';
import { ThemeColors } from '../../theme/palette';
import { createStyles, styleVariable } from '../../theme/styleSheet';
import { lengthOf } from '../../utils/texts';
import { ShowConfirmDialog } from '../ConfirmDialog/ShowConfirmDialog';
import { EditorPage } from '../Form/EditorPage';
import { useKeptForm } from '../Form/useKeptForm';
import { Picture } from '../Picture/Picture';
import { TextInput } from './TextInput';

export interface EditTextInputParams {
  title?: string;
  /** The text at the start; empty when there is none yet. */
  defaultValue: string;
  maxLength?: number;
  placeholder?: string;
  keyboardType?: KeyboardTypeOptions;
  /** Off: the text is only shown. */
  canEdit?: boolean;
  /** A hint above the text. */
  editTipsText?: string;
  /** What the member confirms on saving. */
  confirmTips?: string;
  /** Saves the text, and gets `editType` as it was given. The page closes as an `EditorPage` does. */
  onUpdateMyPracticeInfo: (text: string, editType: string) => Promise<unknown>;
  /** Names the text; under this name it is kept until it is saved. */
  editType: string;
}

/** A screen for one longer text. */
function EditTextInput({
  title,
  defaultValue,
  maxLength = 100,
  placeholder = strings('chronicPain.please_enter_with_maxLength', { maxLength }),
  keyboardType,
  canEdit = true,
  editTipsText,
  confirmTips,
  onUpdateMyPracticeInfo,
  editType,
}: EditTextInputParams) {
  const key = `text.${editType}.${useLanguage()}`;
  const { values, change, ...form } = useKeptForm(canEdit ? key : '', { text: defaultValue });
  const text = values.text.trim();
  const length = lengthOf(text, maxLength);

  const askBeforeSave = (save: () => void) =>
    ShowConfirmDialog.show({
      canPressMaskToClose: true,
      message: confirmTips || strings('chronicPain.confirm_modify_once_month'),
      onRightPress: save,
    });

  return (
    <EditorPage
      {...form}
      title={title}
      canSave={canEdit && text !== '' && !length.isTooLong}
      askBeforeSave={askBeforeSave}
      save={() => onUpdateMyPracticeInfo(text, editType)}
    >
      {Boolean(editTipsText) && (
        <View style={styles.hint}>
          <Picture source={Images.profile.icon_Prompt} style={styles.hintIcon} />
          <Text style={styles.hintText}>{editTipsText}</Text>
        </View>
      )}
      {canEdit ? (
        <View style={styles.inputBox}>
          <TextInput
            multiline
            testID="long_text"
            accessibilityLabel={title}
            value={values.text}
            length={length}
            counter="/"
            counterStyle={styles.counter}
            keyboardType={keyboardType}
            placeholder={placeholder}
            placeholderTextColor={styleVariable('$weakFont')}
            selectionColor={ThemeColors.theme}
            underlineColorAndroid="transparent"
            style={styles.input}
            onChangeText={(typed) => change({ text: typed })}
          />
        </View>
      ) : (
        <View style={styles.shownBox}>
          <Text style={styles.shown}>{defaultValue}</Text>
        </View>
      )}
    </EditorPage>
  );
}

export default withConsumerComponent(EditTextInput);

const styles = createStyles({
  hint: { flexDirection: 'row', alignItems: 'center', paddingVertical: 12, paddingHorizontal: 20 },
  hintIcon: { width: 16, height: 16 },
  hintText: { flex: 1, marginLeft: 8, fontSize: 12, lineHeight: 17, color: '$grayDarkFont2' },
  inputBox: { paddingVertical: 16, paddingHorizontal: 20, backgroundColor: '$backgroundThirdColor' },
  input: {
    height: 254,
    fontSize: 14,
    lineHeight: 20,
    textAlignVertical: 'top',
    color: '$commonDarkFont2',
  },
  counter: { marginTop: 16, fontSize: 14, lineHeight: 20 },
  shownBox: { padding: 20, paddingBottom: ifIphoneX(46, 12), backgroundColor: '$backgroundThirdColor' },
  shown: { fontSize: 14, lineHeight: 22, color: '$commonDarkFont2' },
});
