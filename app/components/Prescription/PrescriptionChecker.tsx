/*
 * Draws the foot of a prescription: a row for each signature that exists, and one for the date. A
 * person without a `SignatureFile` gets no row, even if the rest of the record is there. The date
 * row is always drawn, and stays blank if there is no valid date.
 */
import dayjs from 'dayjs';
import { View } from 'react-native';
import { useTheme } from '../../context/ThemeManager';
import { strings } from '../../services/translations';
import type { Prescription } from '../../state/medicine/prescriptionRecords';
import { ThemeColors } from '../../theme/palette';
import { createStyles, styleVariable } from '../../theme/styleSheet';
import { ModuleTitle } from '../ModuleHeader/ModuleTitle';
import { Picture } from '../Picture/Picture';

interface Props {
  createdDate?: string;
  physician?: Prescription['Physician'];
  pharmacist?: Prescription['Pharmacist'];
}

/** Who has signed a prescription, and when it was written. */
export function PrescriptionChecker({ createdDate, physician, pharmacist }: Props) {
  useTheme();
  // The empty string matters: `dayjs(undefined)` is the present moment, so a prescription without
  // a date would seem to be written today. An empty string gives an invalid date, which is shown
  // as blank.
  const date = dayjs(createdDate ?? '');
  // Shared by the three rows. In the last one `containerStyle` has to follow the spread, or the
  // version without a bottom line would be overwritten.
  const row = { containerStyle: styles.row, titleTextStyle: styles.title };
  return (
    <View style={styles.box}>
      {physician?.SignatureFile ? (
        <ModuleTitle
          {...row}
          titleText={`${strings('prescription.physician')}：`}
          rightChild={
            <Picture
              accessibilityLabel={strings('prescription.physician')}
              source={physician.SignatureFile}
              tintColor={styleVariable('$fontColor')}
              style={styles.signature}
            />
          }
        />
      ) : null}
      {pharmacist?.SignatureFile ? (
        <ModuleTitle
          {...row}
          titleText={`${strings('prescription.pharmacist')}：`}
          rightChild={
            <Picture
              accessibilityLabel={strings('prescription.pharmacist')}
              source={pharmacist.SignatureFile}
              style={[styles.signature, styles.paper]}
            />
          }
        />
      ) : null}
      <ModuleTitle
        {...row}
        containerStyle={[styles.row, styles.last]}
        titleText={`${strings('prescription.date')}：`}
        contentText={date.isValid() ? date.format('YYYY.MM.DD') : ''}
      />
    </View>
  );
}

/**
 * The physician's signature is tinted in the font colour and so needs no ground of its own, unlike
 * the pharmacist's.
 */
const styles = createStyles({
  box: { paddingHorizontal: 16, backgroundColor: '$backgroundThirdColor' },
  row: { minHeight: 48, marginHorizontal: 0, paddingVertical: 8, paddingBottom: 8 },
  last: { borderBottomWidth: 0 },
  title: { fontSize: 16, lineHeight: 22 },
  signature: { width: 80, height: 32 },
  // This one keeps its own colours, which may be dark.
  paper: { borderRadius: 2, backgroundColor: ThemeColors.white },
});
