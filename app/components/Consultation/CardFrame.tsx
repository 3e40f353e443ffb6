import type { ReactNode } from 'react';
import { Text, View } from 'react-native';
import { useTheme } from '../../context/ThemeManager';
import { strings } from '../../services/translations';
import { CONSULTATION_STATUS } from '../../state/patientCare/careEnums';
import type { ConsultationRecord } from '../../state/patientCare/consultationRecord';
import { Images } from '../../theme/images';
import { createStyles } from '../../theme/styleSheet';
import { formatTime } from '../../utils/datePatterns';
import { Picture } from '../Picture/Picture';
import { PressableOpacity } from '../Pressable/PressableOpacity';
import { ConsultationPatientName } from './ConsultationPatientName';
import { STATUS_COLOUR, statusTexts } from './consultationStatus';

interface Props {
  data: ConsultationRecord;
  language: 'en' | 'zh';
  headline: string;
  /** The headline has lost its urgency. */
  isPast?: boolean;
  /** Stands between the headline and the patient. */
  subject?: ReactNode;
  /** Stands below the patient. */
  children?: ReactNode;
  onPress: () => void;
}

/** What the cards of text and phone consultations share: the status, the patient and when it was asked. */
export function CardFrame({ data, language, headline, isPast, subject, children, onPress }: Props) {
  useTheme();
  const { Status, Patient, CreatedDate, kqvId } = data;
  const colour = Status && STATUS_COLOUR[Status];
  return (
    <PressableOpacity testID={`consultation_${kqvId}`} opacity={0.6} style={styles.card} onPress={onPress}>
      <View style={styles.head}>
        <View style={[styles.mark, { backgroundColor: colour }]} />
        <Text numberOfLines={3} style={[styles.headline, isPast && styles.past]}>
          {headline}
        </Text>
      </View>
      {subject}
      <Text style={styles.patient}>
        <Text style={styles.label}>{strings('patient.patient')}：</Text>
        <ConsultationPatientName data={Patient} language={language} useTextGender />
      </Text>
      {children}
      <View style={styles.foot}>
        <Text style={styles.time}>{formatTime(CreatedDate, 'yyyy-MM-dd hh:mm')}</Text>
        {Status === CONSULTATION_STATUS.WaitingDoctor && (
          <Picture source={Images.patientCare.consultation_pending} style={styles.pending} />
        )}
        <Text style={[styles.status, { color: colour }]}>{Status && statusTexts()[Status]}</Text>
      </View>
    </PressableOpacity>
  );
}

const styles = createStyles({
  card: {
    marginHorizontal: 12,
    marginTop: 12,
    paddingTop: 14,
    borderRadius: 8,
    backgroundColor: '$backgroundThirdColor',
  },
  head: { flexDirection: 'row', paddingRight: 16 },
  mark: { width: 4, height: 16, marginTop: 3, marginRight: 12, borderTopRightRadius: 2, borderBottomRightRadius: 2 },
  headline: { flex: 1, fontSize: 16, lineHeight: 22, color: '$fontColor' },
  past: { color: '$grayDarkFont3' },
  patient: { marginTop: 8, marginHorizontal: 16, fontSize: 14, lineHeight: 20, color: '$fontColor2' },
  label: { color: '$grayDarkFont2' },
  foot: {
    flexDirection: 'row',
    alignItems: 'center',
    minHeight: 40,
    marginTop: 12,
    marginHorizontal: 16,
    borderTopWidth: 0.5,
    borderTopColor: '$borderColor2',
  },
  time: { flex: 1, fontSize: 13, lineHeight: 18, color: '$grayDarkFont2' },
  pending: { width: 14, height: 14, marginRight: 4 },
  status: { fontSize: 13, lineHeight: 18 },
});
