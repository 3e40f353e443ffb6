import { type StyleProp, StyleSheet, Text, type TextStyle, View, type ViewStyle } from 'react-native';
import { GENDER_TEXT } from '../../services/constants/members';
import { strings } from '../../services/translations';
import { inEitherLanguage } from '../../services/translations/byLanguage';
import type { ConsultationRecord } from '../../state/patientCare/consultationRecord';
import { Images } from '../../theme/images';
import { createStyles } from '../../theme/styleSheet';
import { getAgeByTime } from '../../utils/dataFetch';
import { Picture } from '../Picture/Picture';

interface Props {
  data: ConsultationRecord['Patient'];
  language: 'en' | 'zh';
  /** The gender is written out; otherwise an icon stands for it. */
  useTextGender?: boolean;
  style?: StyleProp<ViewStyle>;
  textStyle?: StyleProp<TextStyle>;
}

/** A patient on one line. Only the name gives way when there is too little room. */
export function ConsultationPatientName({ data, language, useTextGender, style, textStyle }: Props) {
  const name = inEitherLanguage(data?.Name, language);
  const age = getAgeByTime(data?.Birthdate);
  const gender = data?.Gender;
  const text = [styles.text, textStyle];
  return (
    <View style={[styles.row, style]}>
      <Text numberOfLines={1} style={[text, styles.name]}>
        {name}
      </Text>
      {age !== null && <Text style={text}>{strings('patient.consultation_patient_name', { name: '', age })}</Text>}
      {gender &&
        (useTextGender ? (
          <Text style={text}> {GENDER_TEXT[gender]?.[language]}</Text>
        ) : (
          <Picture
            source={gender === 'Female' ? Images.patientCare.icon_female : Images.patientCare.icon_male}
            style={layout.icon}
          />
        ))}
    </View>
  );
}

const layout = StyleSheet.create({ icon: { width: 14, height: 14, marginLeft: 4 } });
const styles = createStyles({
  row: { flexDirection: 'row', alignItems: 'center', flexShrink: 1 },
  text: { flexShrink: 0, fontSize: 14, lineHeight: 20, color: '$fontColor2' },
  name: { flexShrink: 1 },
});
