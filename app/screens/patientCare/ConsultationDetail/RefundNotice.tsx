/*
 * Shows a strip with one line for each refund, or a general reminder while the consultation still
 * waits for the doctor. Refunds take precedence over the status, and with neither of the two
 * nothing is rendered. It fetches nothing itself, so the strip appears when the parent passes the
 * history in.
 */
import { Text, View } from 'react-native';
import { Picture } from '../../../components/Picture/Picture';
import { strings } from '../../../services/translations';
import { CONSULTATION_STATUS, type ConsultationStatus } from '../../../state/patientCare/careEnums';
import type { RefundEntry } from '../../../state/patientCare/consultationRecord';
import { Images } from '../../../theme/images';
import { createStyles } from '../../../theme/styleSheet';
import { formatDay, formatTime } from '../../../utils/datePatterns';

interface Props {
  paymentHistory?: readonly RefundEntry[];
  status?: ConsultationStatus;
  language: 'en' | 'zh';
}

const Warning = () => <Picture source={Images.patientCare.refund_warn} style={styles.icon} />;

/** What the patient got back for the order; without that a reminder of what a first visit may be about. */
export function RefundNotice({ paymentHistory, status, language }: Props) {
  // A history that hasn't loaded, or that isn't an array, counts as no refunds.
  const refunds = Array.isArray(paymentHistory) ? (paymentHistory as RefundEntry[]) : [];
  if (refunds.length) return <RefundList paymentHistory={refunds} language={language} />;
  if (status !== CONSULTATION_STATUS.WaitingDoctor) return null;
  return (
    <View style={[styles.strip, styles.line]}>
      <Warning />
      <Text style={styles.text}>{strings('patient.consultation_warning')}</Text>
    </View>
  );
}

/**
 * Only the first line carries the warning icon. The others get an empty view with the same style,
 * 16 wide with a margin of 8, so that all texts start at the same place. A single refund gets a
 * line at least 40 high, while several get 30 each, so three take at least 90 without the padding.
 * A missing fee is shown as nothing and not as the word "undefined".
 */
const RefundList = ({ paymentHistory, language }: Required<Pick<Props, 'paymentHistory' | 'language'>>) => (
  <View style={styles.strip}>
    {paymentHistory.map(({ CreatedDate, RefundFee }, index) => (
      <View key={index} style={[styles.line, paymentHistory.length > 1 ? styles.oneOfMany : styles.single]}>
        {index === 0 ? <Warning /> : <View style={styles.icon} />}
        <Text style={styles.text}>
          {strings('patient.refund_history', {
            money: String(RefundFee ?? ''),
            date: language === 'zh' ? formatTime(CreatedDate, 'yyyy-MM-dd') : formatDay(CreatedDate, language),
            time: formatTime(CreatedDate, 'hh:mm:ss'),
          })}
        </Text>
      </View>
    ))}
  </View>
);

const styles = createStyles({
  strip: { paddingVertical: 6, paddingHorizontal: 16, backgroundColor: '$toastBlue' },
  line: { flexDirection: 'row', alignItems: 'center' },
  single: { minHeight: 40 },
  oneOfMany: { minHeight: 30 },
  icon: { width: 16, height: 16, marginRight: 8 },
  text: { flex: 1, paddingVertical: 2, fontSize: 13, lineHeight: 18, color: '$fontColor2' },
});
