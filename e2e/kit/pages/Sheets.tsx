import { Text, View } from 'react-native';
import { ActionSheet } from '../../../app/components/ActionSheet/ActionSheet';
import { CommonButton } from '../../../app/components/button/CommonButton';
import { RootToast } from '../../../app/components/Toast/RootToast';
import { strings } from '../../../app/services/translations';
import { createStyles } from '../../../app/theme/styleSheet';
import { Shown } from '../Shown';

const itemTitles = () => [strings('common.image_picker_openPicker'), strings('common.image_picker_openCamera')];
const selectionCallbacks = [() => RootToast.show('First'), () => RootToast.show('Second')];

const sheets = {
  choices: () => ActionSheet.show({ itemTitles: itemTitles(), selectionCallbacks }),
  titled: () =>
    ActionSheet.show({ mainTitle: strings('common.update_avatar'), itemTitles: itemTitles(), selectionCallbacks }),
  long: () =>
    ActionSheet.show({
      mainTitle: 'A title that is a good deal longer than the sheet is wide, so that it has to break',
      itemTitles: Array.from(
        { length: 25 },
        (_, index) => `Choice ${index + 1} ${'with many words '.repeat(index % 4)}`,
      ),
    }),
  content: () =>
    ActionSheet.show({
      hideCancel: true,
      maskAutoHide: false,
      onTouchSheet: () => undefined,
      renderItems: () => (
        <View style={styles.content}>
          <Text style={styles.text}>Only its own buttons close this one</Text>
          <CommonButton testID="close" containerStyle={styles.button} onPress={ActionSheet.hide}>
            {strings('common.close')}
          </CommonButton>
        </View>
      ),
    }),
};

export default function Sheets() {
  return Object.entries(sheets).map(([name, open]) => (
    <Shown key={name} as={name}>
      <CommonButton testID={name} onPress={open}>
        {name}
      </CommonButton>
    </Shown>
  ));
}

const styles = createStyles({
  content: { padding: 20, backgroundColor: '$actionSheetBack' },
  text: { color: '$fontColor2' },
  button: { flex: 0, marginTop: 20 },
});
