import { Text, View } from 'react-native';
import { FormArrow } from '../../components/Form/FormArrow';
import { Picture } from '../../components/Picture/Picture';
import { PressableOpacity } from '../../components/Pressable/PressableOpacity';
import { useTheme } from '../../context/ThemeManager';
import { openScene } from '../../navigations/navigation';
import { strings } from '../../services/translations';
import type { PracticeInfo } from '../../state/chronicPain/practiceInfo';
import { Images } from '../../theme/images';
import { createStyles } from '../../theme/styleSheet';
import { couponText } from './serviceRules';

/** What patients can ask the doctor for, and at which price. */
export function PatientServicesDec({ practice }: { practice: PracticeInfo }) {
  useTheme();
  const { InquiryEnabled, InquiryRate = 0, PhoneInquiryEnabled, PhoneInquiryRate = 0, CheckInEnabled } = practice;
  const services = [
    {
      icon: Images.chronicPain.service_consultation_active,
      title: strings('patient.pictureTextConsultation'),
      isOn: InquiryEnabled,
      price: `￥${InquiryRate}`,
    },
    {
      icon: Images.chronicPain.server_setting_phone,
      title: strings('patient.phoneConsultation'),
      isOn: PhoneInquiryEnabled,
      price: `￥${PhoneInquiryRate}`,
    },
    {
      icon: Images.chronicPain.service_signup_active,
      title: strings('patient.patientCheckin'),
      isOn: CheckInEnabled,
      offer: couponText(practice),
    },
  ];
  return (
    <View style={styles.box}>
      <View style={styles.head}>
        <Text style={styles.heading}>{strings('patient.patientServices')}</Text>
        <PressableOpacity testID="service_settings" style={styles.settings} onPress={() => openScene('serviceSetting')}>
          <Text style={styles.settingsText}>{strings('control.setting')}</Text>
          <FormArrow style={styles.arrow} />
        </PressableOpacity>
      </View>
      <View style={styles.list}>
        {services.map(({ icon, title, isOn, price, offer }, index) => (
          <View key={title} style={[styles.row, index > 0 && styles.further]}>
            <Picture source={icon} style={[styles.icon, !isOn && styles.off]} />
            <View style={styles.texts}>
              <Text style={styles.title}>{title}</Text>
              {isOn && offer && <Text style={styles.offer}>{offer}</Text>}
            </View>
            {isOn && price && <Text style={styles.price}>{price}</Text>}
          </View>
        ))}
      </View>
    </View>
  );
}

const styles = createStyles({
  box: { marginTop: '$grid', paddingLeft: 20, paddingBottom: 20, backgroundColor: '$backgroundThirdColor' },
  head: { flexDirection: 'row', alignItems: 'center', justifyContent: 'space-between', paddingTop: 4 },
  heading: { flexShrink: 1, fontSize: 16, lineHeight: 22, fontWeight: '500', color: '$fontColor' },
  settings: { flexDirection: 'row', alignItems: 'center', height: 44, paddingHorizontal: 20 },
  settingsText: { fontSize: 14, lineHeight: 20, color: '$grayDarkFont3' },
  arrow: { width: 7, height: 12, marginLeft: 6 },
  list: { marginRight: 20, borderWidth: 0.5, borderRadius: 8, borderColor: '$borderColor2' },
  row: { flexDirection: 'row', alignItems: 'center', minHeight: 60, paddingVertical: 12, paddingHorizontal: 12 },
  further: { borderTopWidth: 0.5, borderTopColor: '$borderColor2' },
  icon: { width: 32, height: 32 },
  off: { opacity: 0.35 },
  texts: { flex: 1, marginHorizontal: 12 },
  title: { fontSize: 15, lineHeight: 21, color: '$fontColor2' },
  offer: { marginTop: 4, fontSize: 12, lineHeight: 17, color: '$grayDarkFont3' },
  price: { fontSize: 16, lineHeight: 22, fontWeight: '500', color: '$themeColor' },
});
