/*
 * Shows a scrolling introduction to the online studio with a fixed button below it that starts the
 * verification. The text and the benefits are constant apart from one translated contact name, and
 * the theme decides which of two closing pictures is drawn. Pressing the button runs `verify`,
 * which records the event and opens the authentication scene.
 */
import { ScrollView, Text, View } from 'react-native';
import { BottomButton } from '../../components/button/BottomButton';
import { CommonNavBar } from '../../components/NavBar/CommonNavBar';
import { Picture } from '../../components/Picture/Picture';
import { checkIsDark, useTheme } from '../../context/ThemeManager';
import { openScene } from '../../navigations/navigation';
import { analytics } from '../../services/analytics';
import { strings } from '../../services/translations';
import { FontStyles } from '../../theme/fonts';
import { Images } from '../../theme/images';
import { createStyles } from '../../theme/styleSheet';

/**
 * The last two are the same slot in two themes; the choice between them is made at render time.
 */
const { patient_manage, add_income, doctor_brand, service_verification, service_verification_dark } =
  Images.chronicPain;

/**
 * `text` also serves as the React key of its row, so two benefits must not have the same wording.
 */
const BENEFITS = [
  { picture: patient_manage, text: '患者随访管理' },
  { picture: add_income, text: '增加阳光收入' },
  { picture: doctor_brand, text: '医生品牌打造' },
];

/**
 * Needs nothing from the component, so it lives outside and stays the same function across
 * renders.
 */
const verify = () => {
  analytics.onEvent('num_service_auth_intro');
  openScene('authentication', { tabIndex: 0 });
};

/** Invites a doctor to open a studio. It is offered in China only, and in Chinese. */
export default function ServiceVerification() {
  // Reading the theme through the hook lets the picture follow when the theme changes while the
  // page is open.
  const dark = checkIsDark(useTheme());
  return (
    <View style={styles.page}>
      <CommonNavBar showShadowStyle={false} containerStyle={styles.bar} />
      <ScrollView showsVerticalScrollIndicator={false} contentContainerStyle={styles.content}>
        <Text accessibilityRole="header" style={styles.title}>
          {'加入Morvent健康\n开启线上慢痛管理工作室'}
        </Text>
        <Text style={styles.lead}>您可在线上进行：</Text>
        {BENEFITS.map(({ picture, text }) => (
          <View key={text} style={styles.benefit}>
            <Picture source={picture} style={styles.icon} />
            <Text style={styles.benefitText}>{text}</Text>
          </View>
        ))}
        <Text style={styles.note}>欢迎神经内科、疼痛科、康复科、内科等与慢性疼痛相关的科室医生开通服务~</Text>
        <Text style={styles.note}>
          如使用过程中有任何问题，请添加小助手微信咨询（微信号:{strings('common.halvora_wechat')}）
        </Text>
        <Picture source={dark ? service_verification_dark : service_verification} style={styles.picture} />
      </ScrollView>
      <BottomButton testID="service_verification_join_now" active text="立即认证" onPress={verify} />
    </View>
  );
}

/**
 * `flexGrow: 1` on the content and `marginTop: 'auto'` on the picture work together: on a tall
 * screen the picture sinks to the bottom, and on a short one it follows the notes and the page
 * scrolls. Without the first there would be no spare height to push into.
 */
const styles = createStyles({
  page: { flex: 1, backgroundColor: '$backgroundThirdColor' },
  bar: { backgroundColor: '$backgroundThirdColor' },
  content: { flexGrow: 1, paddingHorizontal: 24, paddingTop: 12, paddingBottom: 24 },
  title: { ...FontStyles.style.bold, fontSize: 24, lineHeight: 36, fontWeight: '600', color: '$fontColor' },
  lead: { marginTop: 24, fontSize: 16, lineHeight: 22, color: '$fontColor2' },
  benefit: { flexDirection: 'row', alignItems: 'center', marginTop: 16 },
  icon: { width: 36, height: 36 },
  benefitText: { marginLeft: 12, fontSize: 16, lineHeight: 22, fontWeight: '500', color: '$fontColor' },
  note: { marginTop: 20, fontSize: 13, lineHeight: 20, color: '$grayDarkFont2' },
  picture: { alignSelf: 'center', width: 260, height: 200, marginTop: 'auto' },
});
