import { memo } from 'react';
import { Text, View } from 'react-native';
import { useTheme } from '../../context/ThemeManager';
import { openScene } from '../../navigations/navigation';
import { analytics } from '../../services/analytics';
import { strings } from '../../services/translations';
import { CONSULTATION_STATUS, type ConsultationStatus } from '../../state/patientCare/careEnums';
import { createStyles } from '../../theme/styleSheet';
import { buildScheduleTitle } from '../../utils/dates';
import { CardFrame } from './CardFrame';
import type { ConsultationCardProps } from './ConsultationCard';

const { Complete, Cancelled } = CONSULTATION_STATUS;
const PAST: (ConsultationStatus | undefined)[] = [Complete, Cancelled];

/** A phone consultation under the time that it is booked for. It leads to its page. */
export const PhoneConsultationCard = memo(function PhoneConsultationCard({ data, language }: ConsultationCardProps) {
  useTheme();
  const { kqvId, Status, Description = '', ScheduleDate } = data;
  const open = () => {
    analytics.onWrapperAttrEvent('tap_phone_consul_listItem', Status);
    openScene('consultationDetail', { id: kqvId });
  };
  return (
    <CardFrame
      data={data}
      language={language}
      headline={`${strings('patient.scheduleTime')}：${buildScheduleTitle(ScheduleDate, language)}`}
      isPast={PAST.includes(Status)}
      subject={
        <View style={styles.subject}>
          <Text numberOfLines={2} style={styles.description}>
            {Description.trim()}
          </Text>
        </View>
      }
      onPress={open}
    />
  );
});

const styles = createStyles({
  subject: {
    marginTop: 12,
    marginHorizontal: 16,
    paddingTop: 12,
    borderTopWidth: 0.5,
    borderTopColor: '$borderColor2',
  },
  description: { fontSize: 15, lineHeight: 21, color: '$fontColor2' },
});
