/*
 * Frames the form in which the use of one drug is filled in: a heading with the drug, the fields
 * as `children`, and a button to add it. The fields' owner builds `line` and passes it in once it
 * is complete; until then the button is inactive. After a confirmation the line goes to
 * `actionHandler`, and the scene returns to the editor.
 */
import type { ReactNode } from 'react';
import { Text, View } from 'react-native';
import { useTheme } from '../../context/ThemeManager';
import { useLanguage } from '../../context/useLanguage';
import { withKeyboardStatus } from '../../hoc/withKeyboardStatus';
import { useScene } from '../../navigations/useScene';
import { analytics } from '../../services/analytics';
import { strings } from '../../services/translations';
import { inEitherLanguage } from '../../services/translations/byLanguage';
import type { MedicineLine } from '../../state/medicine/prescriptionRecords';
import type { DrugInstructionParams } from '../../state/medicine/sceneParams';
import { FontStyles } from '../../theme/fonts';
import { createStyles } from '../../theme/styleSheet';
import { getSpecification } from '../../utils/texts';
import { BottomButton } from '../button/BottomButton';
import { ShowConfirmDialog } from '../ConfirmDialog/ShowConfirmDialog';
import { FormScroll } from '../Form/FormScroll';
import { CommonNavBar } from '../NavBar/CommonNavBar';

interface Props extends DrugInstructionParams {
  /**
   * Without a title, the page is headed by the general word for instructions.
   */
  title?: string;
  /** The drug as it is to be taken, once all is filled in. */
  line?: MedicineLine;
  /**
   * While this is true, the button in the footer is hidden.
   */
  keyboardStatus: boolean;
  children: ReactNode;
}

/** Asks how one drug is to be taken, and brings it to the editor from which it was looked for. */
export const InstructionPage = withKeyboardStatus(function InstructionPage(props: Props) {
  const { title = strings('prescription.instructions'), drug, line, keyboardStatus, children } = props;
  useTheme();
  const language = useLanguage();
  const scene = useScene();

  // Runs when the button is pressed, but hands nothing over yet: that waits for the right button
  // of the dialog.
  const add = () => {
    // Backs up the inactive button, and assures the compiler that the callback below has a line to
    // hand over.
    if (!line) return;
    analytics.onEvent('num_drug_add_success');
    ShowConfirmDialog.show({
      message: '是否添加该药品？',
      // `line` is the one from the drawing in which the button was pressed. It is handed over
      // before the scene changes, so the editor has been given the drug by the time the return to
      // it is asked for.
      onRightPress: () => {
        props.actionHandler(line);
        // A refused advice can be corrected in either editor.
        scene.returnTo('createPrescription', 'createAdvice');
      },
    });
  };

  return (
    <View style={styles.page}>
      <CommonNavBar title={title} />
      <FormScroll
        keyboardDismissMode="on-drag"
        footer={
          <BottomButton
            testID="add_drug"
            text={strings('prescription.add_drug')}
            active={Boolean(line)}
            hide={keyboardStatus}
            onPress={add}
          />
        }
      >
        <View style={styles.header}>
          <Text accessibilityRole="header" style={styles.name}>
            {inEitherLanguage(drug.MedicineName, language)}
          </Text>
          <Text style={styles.specification}>{getSpecification(drug)}</Text>
        </View>
        {children}
      </FormScroll>
    </View>
  );
});

const styles = createStyles({
  page: { flex: 1, backgroundColor: '$backgroundColor' },
  header: { paddingHorizontal: 16, paddingVertical: 14, backgroundColor: '$backgroundThirdColor' },
  name: { ...FontStyles.style.bold, fontSize: 20, lineHeight: 28, color: '$fontColor' },
  specification: { marginTop: 4, fontSize: 14, lineHeight: 20, fontStyle: 'italic', color: '$grayDarkFont3' },
});
