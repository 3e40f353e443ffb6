import { useState } from 'react';
import { type KeyboardTypeOptions, Text, View } from 'react-native';
import { useTheme } from '../../context/ThemeManager';
import { useScene } from '../../navigations/useScene';
import { ifIphoneX } from '../../platform/screen';
import { strings } from '../../services/translations';
import { Images } from '../../theme/images';
import { ThemeColors } from '../../theme/palette';
import { createStyles, styleVariable } from '../../theme/styleSheet';
import { ShowConfirmDialog } from '../ConfirmDialog/ShowConfirmDialog';
import { FormScroll } from '../Form/FormScroll';
import { useAskedLeave } from '../Form/useAskedLeave';
import { CommonNavBar } from '../NavBar/CommonNavBar';
import { NavBarText } from '../NavBar/NavBarText';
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
  /** Gets the saved text, and `editType` as it was given. */
  onUpdateMyPracticeInfo?: (text: string, editType: unknown) => void;
  editType?: unknown;
}

/** A screen for one longer text. */
export default function EditTextInput({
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
  useTheme();
  const [text, setText] = useState(defaultValue);
  const cannotSave = !canEdit || !text;
  const { close } = useScene();
  const leave = useAskedLeave(text !== defaultValue);

  const save = () =>
    ShowConfirmDialog.show({
      canPressMaskToClose: true,
      message: confirmTips || strings('chronicPain.confirm_modify_once_month'),
      onRightPress: () => {
        onUpdateMyPracticeInfo?.(text, editType);
        close();
      },
    });

  return (
    <View style={styles.screen}>
      <CommonNavBar
        title={title}
        rightChild={<NavBarText disabled={cannotSave}>{strings('common.save')}</NavBarText>}
        rightDisabled={cannotSave}
        onPressLeft={leave}
        onPressRight={save}
      />
      <FormScroll keyboardDismissMode="on-drag">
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
              accessibilityLabel={title}
              defaultValue={defaultValue}
              maxLength={maxLength}
              keyboardType={keyboardType}
              placeholder={placeholder}
              placeholderTextColor={styleVariable('$weakFont')}
              selectionColor={ThemeColors.theme}
              underlineColorAndroid="transparent"
              style={styles.input}
              onChangeText={(typed) => setText(typed.trim())}
            />
            <Text style={styles.counter}>{`${text.length}/${maxLength}`}</Text>
          </View>
        ) : (
          <View style={styles.shownBox}>
            <Text style={styles.shown}>{defaultValue}</Text>
          </View>
        )}
      </FormScroll>
    </View>
  );
}

const styles = createStyles({
  screen: { flex: 1, backgroundColor: '$backgroundColor' },
  hint: { flexDirection: 'row', alignItems: 'center', paddingVertical: 12, paddingHorizontal: 20 },
  hintIcon: { width: 16, height: 16 },
  hintText: { flex: 1, marginLeft: 8, fontSize: 12, lineHeight: 17, color: '$grayDarkFont2' },
  inputBox: { paddingVertical: 16, paddingHorizontal: 20, backgroundColor: '$backgroundThirdColor' },
  input: {
    height: 254,
    padding: 0,
    fontSize: 14,
    lineHeight: 20,
    textAlignVertical: 'top',
    color: '$commonDarkFont2',
  },
  counter: { marginTop: 16, fontSize: 14, lineHeight: 20, textAlign: 'right', color: '$grayDarkFont3' },
  shownBox: { padding: 20, paddingBottom: ifIphoneX(46, 12), backgroundColor: '$backgroundThirdColor' },
  shown: { fontSize: 14, lineHeight: 22, color: '$commonDarkFont2' },
});
