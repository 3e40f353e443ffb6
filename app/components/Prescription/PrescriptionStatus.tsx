import { Text, View } from 'react-native';
import { useTheme } from '../../context/ThemeManager';
import {
  PRESCRIPTION_STATUS,
  PRESCRIPTION_STATUS_ICON,
  PRESCRIPTION_STATUS_LONG_TEXT,
} from '../../state/patientCare/patientCareConstants';
import { createStyles } from '../../theme/styleSheet';
import { Picture } from '../Picture/Picture';

/** How a prescription stands. There is nothing to say of a verified one, or of a status that this version does not know. */
export function PrescriptionStatus({ status }: { status?: keyof typeof PRESCRIPTION_STATUS }) {
  useTheme();
  if (!status || status === PRESCRIPTION_STATUS.Verified || !Object.hasOwn(PRESCRIPTION_STATUS, status))
    return <View style={styles.gap} />;
  return (
    <View style={styles.banner}>
      <Picture source={PRESCRIPTION_STATUS_ICON[status]} style={styles.icon} />
      <Text style={styles.text}>{PRESCRIPTION_STATUS_LONG_TEXT[status]}</Text>
    </View>
  );
}

const styles = createStyles({
  gap: { height: 8 },
  banner: { flexDirection: 'row', alignItems: 'center', gap: 8, paddingVertical: 12, paddingHorizontal: 16 },
  icon: { width: 16, height: 16 },
  text: { flex: 1, fontSize: 14, lineHeight: 20, color: '$fontColor2' },
});
