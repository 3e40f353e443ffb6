import { Text, View } from 'react-native';
import { useTheme } from '../../context/ThemeManager';
import { useScene } from '../../navigations/useScene';
import { ifIphoneX } from '../../platform/screen';
import { strings } from '../../services/translations';
import type { FillContentParams } from '../../state/lookups/sceneParams';
import { ThemeColors } from '../../theme/palette';
import { createStyles, styleVariable } from '../../theme/styleSheet';
import { lengthOf } from '../../utils/texts';
import { useSending } from '../../utils/useSending';
import { ShowConfirmDialog } from '../ConfirmDialog/ShowConfirmDialog';
import { useHandOver } from '../Control/useHandOver';
import { AboveKeyboard } from '../Form/AboveKeyboard';
import { useAskedLeave } from '../Form/useAskedLeave';
import { useKeptForm } from '../Form/useKeptForm';
import { CommonNavBar } from '../NavBar/CommonNavBar';
import { NavBarText } from '../NavBar/NavBarText';
import { PressableOpacity } from '../Pressable/PressableOpacity';
import { TextInput } from '../TextInput/TextInput';

/** A page for one text of a form. */
export default function FillContent({
  keptAs,
  title,
  text: initial = '',
  maxLength = 2000,
  placeholder = strings('profile.response_text'),
  getSelectData,
  rightNavText = strings('common.save'),
  showDel,
  isDelShow,
  delFn,
  isExper,
  popTwo,
}: FillContentParams) {
  useTheme();
  const { values, change, forget } = useKeptForm(keptAs, { text: initial });
  const { text } = values;
  const handOver = useHandOver();
  const trimmed = text.trim();
  const hasChanged = text !== initial && !(popTwo && !trimmed);
  const leave = useAskedLeave(hasChanged && trimmed !== '', forget);
  const { close, isShown } = useScene();
  const [save] = useSending(async () => {
    if (!isShown()) return;
    const outcome = await getSelectData?.(trimmed);
    if (outcome === 'failed' || outcome === 'dropped') return;
    forget();
    close();
  });
  const length = lengthOf(text, maxLength);
  const cannotSave = !hasChanged || length.isTooLong;

  const remove = () =>
    ShowConfirmDialog.show({
      title: strings('profile.confirm_del'),
      message: strings('profile.del_msg'),
      onRightPress: () =>
        handOver(
          () => {
            forget();
            delFn?.(isExper ? { Expertise: text } : { Area: text });
          },
          popTwo ? 2 : 1,
        ),
    });

  return (
    <View style={styles.page}>
      <CommonNavBar
        title={title}
        rightChild={<NavBarText disabled={cannotSave}>{rightNavText}</NavBarText>}
        rightDisabled={cannotSave}
        onPressLeft={leave}
        onPressRight={save}
      />
      <AboveKeyboard>
        <TextInput
          testID="fill_content_input"
          accessibilityLabel={title}
          multiline
          autoFocus
          value={text}
          length={length}
          counter="/"
          counterStyle={styles.counter}
          placeholder={placeholder}
          placeholderTextColor={styleVariable('$grayDarkFont3')}
          selectionColor={ThemeColors.theme}
          underlineColorAndroid="transparent"
          style={styles.input}
          onChangeText={(typed) => change({ text: typed })}
        />
        {(showDel || isDelShow) && (
          <PressableOpacity testID="fill_content_delete" style={styles.delete} onPress={remove}>
            <Text style={styles.deleteText}>{strings('common.del')}</Text>
          </PressableOpacity>
        )}
      </AboveKeyboard>
    </View>
  );
}

const styles = createStyles({
  page: { flex: 1, paddingBottom: ifIphoneX(34, 0), backgroundColor: '$backgroundThirdColor' },
  input: { flex: 1, padding: 16, fontSize: 16, lineHeight: 24, textAlignVertical: 'top', color: '$fontColor2' },
  delete: { alignSelf: 'flex-start', justifyContent: 'center', minWidth: 44, height: 44, marginLeft: 16 },
  deleteText: { fontSize: 16, color: '$txtMainRedFont' },
  counter: { marginBottom: 8, marginRight: 16, fontSize: 13 },
});
