import { useEffect, useEffectEvent, useState } from 'react';
import { Text, View } from 'react-native';
import { useTheme } from '../../context/ThemeManager';
import { serverTime } from '../../services/api/http';
import { strings } from '../../services/translations';
import type { CareChatSession } from '../../state/patientMessages/careChat';
import { Images } from '../../theme/images';
import { ThemeColors } from '../../theme/palette';
import { createStyles } from '../../theme/styleSheet';
import { twoDigits } from '../../utils/durations';
import { DAY, MINUTE } from '../../utils/timeSpans';
import { Picture } from '../Picture/Picture';
import { PressableOpacity } from '../Pressable/PressableOpacity';

const SECOND = 1000;

/** The whole minutes that a consultation still has; none once it is over. */
function minutesLeft(createdDate = 0) {
  const remaining = createdDate + DAY - serverTime();
  return remaining > 0 ? Math.floor(remaining / MINUTE) : undefined;
}

interface Props {
  data: Partial<CareChatSession>;
  language: 'en' | 'zh';
  /** Lets the doctor write the conclusion. */
  onPressBtn: () => void;
  /**
   * Called when the time is up, and again if the consultation goes on after all: a change of the phone's clock can
   * mislead this view for a moment.
   */
  onTurn?: () => void;
}

/** Says above a paid consultation how long it still lasts, until the doctor has concluded it. */
export function ConsultationChatToast({ data, language, onPressBtn, onTurn }: Props) {
  useTheme();
  const { CreatedDate, Consultation } = data;
  const isConcluded = Boolean(Consultation?.DoctorAdvice);
  const [left, setLeft] = useState(() => minutesLeft(CreatedDate));
  const isOver = left === undefined;
  const tick = useEffectEvent(() => {
    const now = minutesLeft(CreatedDate);
    setLeft(now);
    if (isOver !== (now === undefined)) onTurn?.();
  });

  useEffect(() => {
    if (isConcluded) return;
    const timer = setInterval(() => tick(), SECOND);
    return () => clearInterval(timer);
  }, [isConcluded]);

  if (isConcluded) return null;
  if (isOver)
    return (
      <View style={[styles.banner, styles.over]}>
        <Picture source={Images.patientCare.consultation_warning} style={styles.icon} />
        <Text style={styles.overText}>{strings('patient.add_advice_tips')}</Text>
      </View>
    );
  const [hours, minutes] = [Math.floor(left / 60), left % 60];
  return (
    <View style={[styles.banner, styles.raised]}>
      <Picture source={Images.patientCare.consultation_progress} style={styles.icon} />
      <Text style={styles.text}>
        {strings('patient.consulting_toast1')}{' '}
        <Text style={styles.time}>
          {language === 'zh' ? `${twoDigits(hours)}时${twoDigits(minutes)}分` : `${hours} h ${minutes} min`}
        </Text>{' '}
      </Text>
      <PressableOpacity testID="end_consultation" hitSlop={8} style={styles.button} onPress={onPressBtn}>
        <Text style={styles.buttonText}>{strings('patient.end_of_consultation')}</Text>
      </PressableOpacity>
    </View>
  );
}

const styles = createStyles({
  banner: { flexDirection: 'row', alignItems: 'center', gap: 8, paddingHorizontal: 12, paddingVertical: 10 },
  raised: {
    marginHorizontal: 16,
    marginVertical: 8,
    borderRadius: 10,
    backgroundColor: '$backgroundThirdColor',
    shadowColor: '$shadowColorDDD',
    shadowOffset: { width: 0, height: 2 },
    shadowOpacity: 0.4,
    shadowRadius: 6,
    elevation: '$elevation',
  },
  over: { backgroundColor: '$whiteF6AndDarkFont7' },
  icon: { width: 20, height: 20 },
  text: { flex: 1, fontSize: 13, lineHeight: 18, color: '$fontColor2' },
  time: { fontWeight: 'bold' },
  overText: { flex: 1, fontSize: 13, lineHeight: 18, color: '$grayDarkFont2' },
  button: {
    maxWidth: 120,
    minHeight: 30,
    justifyContent: 'center',
    paddingHorizontal: 12,
    paddingVertical: 4,
    borderRadius: 15,
    backgroundColor: '$btnTheme',
  },
  buttonText: { fontSize: 12, lineHeight: 16, textAlign: 'center', color: ThemeColors.white },
});
