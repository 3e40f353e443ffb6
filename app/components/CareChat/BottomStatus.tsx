import { Text, View } from 'react-native';
import type { PrescriptionStatus } from '../../state/patientCare/careEnums';
import { PRESCRIPTION_STATUS_ICON, PRESCRIPTION_STATUS_TEXT } from '../../state/patientCare/patientCareConstants';
import type { PictureSource } from '../Picture/Picture';
import { Picture } from '../Picture/Picture';
import { createStyles } from '../../theme/styleSheet';

/** The status of what a card shows: an icon and a word below the card, at its right end. */
export const CardStatus = ({ icon, text }: { icon: PictureSource; text: string }) => (
  <View style={styles.strip}>
    <Picture source={icon} style={styles.icon} />
    <Text style={styles.text}>{text}</Text>
  </View>
);

/** The same for a prescription or a medication advice. */
export const BottomStatus = ({ status }: { status: PrescriptionStatus }) => (
  <CardStatus icon={PRESCRIPTION_STATUS_ICON[status]} text={PRESCRIPTION_STATUS_TEXT[status]} />
);

const styles = createStyles({
  strip: { width: 250, flexDirection: 'row', alignItems: 'center', justifyContent: 'flex-end', gap: 4, marginTop: 8 },
  icon: { width: 16, height: 16 },
  text: { fontSize: 12, lineHeight: 16, color: '$grayDarkFont2' },
});
