import { setStringAsync } from 'expo-clipboard';
import { Linking, ScrollView, Text, View } from 'react-native';
import { CommonNavBar } from '../../../components/NavBar/CommonNavBar';
import { Picture } from '../../../components/Picture/Picture';
import { TouchableHighlightEx } from '../../../components/Pressable/TouchableHighlightEx';
import { useTheme } from '../../../context/ThemeManager';
import { useLanguage } from '../../../context/useLanguage';
import { openScene } from '../../../navigations/navigation';
import { appVersion } from '../../../platform/appVersion';
import { openAppStore } from '../../../platform/openAppStore';
import { ABOUT_US } from '../../../services/constants/contact';
import { strings, type TextKey } from '../../../services/translations';
import { FontStyles } from '../../../theme/fonts';
import { Images } from '../../../theme/images';
import { createStyles } from '../../../theme/styleSheet';
import { showError, showRootToast } from '../../../utils/rootToast';
import { useHiddenEntrance } from './useHiddenEntrance';

const copy = (text: string) => () =>
  void setStringAsync(text).then(() => showRootToast(strings('control.copied')), showError);

const openWebsite = () => openScene('navbarWebView', { title: strings('control.app_name'), url: ABOUT_US.website });
const dial = () =>
  void Linking.openURL(strings('common.call_phone', { phone: ABOUT_US.phone_to_dail })).catch(showError);

interface ContactProps {
  label: TextKey;
  value: string;
  onPress: () => void;
  onPressLabel?: () => void;
  isAccented?: boolean;
}

const Contact = ({ label, value, onPress, onPressLabel, isAccented }: ContactProps) => (
  <View style={styles.row}>
    <Text style={styles.label} onPress={onPressLabel}>
      {strings(label)}
    </Text>
    <Text selectable accessibilityRole="link" style={[styles.value, isAccented && styles.accented]} onPress={onPress}>
      {value}
    </Text>
  </View>
);

export default function AboutUs() {
  useTheme();
  useLanguage();
  const hidden = useHiddenEntrance();
  return (
    <View style={styles.page}>
      <CommonNavBar title={strings('settings.about')} />
      <ScrollView>
        <View style={styles.head}>
          <Picture source={Images.common.logo} style={styles.logo} />
          <Text testID="app_name" style={styles.name} onPress={hidden('webZoom')}>
            {strings('control.app_name')}
          </Text>
          <Text style={styles.version}>
            {`${strings('control.version')} v`}
            <Text testID="app_version" onPress={hidden('debugInfo')}>
              {appVersion}
            </Text>
          </Text>
        </View>
        <TouchableHighlightEx testID="rate_us" style={styles.group} onPress={openAppStore}>
          <View style={styles.row}>
            <Text style={styles.label}>{strings('control.rate_us')}</Text>
            <Picture source={Images.arrow.next} style={styles.arrow} />
          </View>
        </TouchableHighlightEx>
        <View style={styles.group}>
          <Contact label="control.website" value={ABOUT_US.website} onPress={openWebsite} />
          <Contact label="control.email" value={ABOUT_US.email} onPress={copy(ABOUT_US.email)} />
          <Contact
            label="control.wechat"
            value={ABOUT_US.wechat_public_account}
            onPress={copy(ABOUT_US.wechat_public_account)}
          />
          <Contact
            label="control.phone"
            value={ABOUT_US.phone}
            isAccented
            onPress={dial}
            onPressLabel={hidden('logMonitor')}
          />
        </View>
      </ScrollView>
    </View>
  );
}

const styles = createStyles({
  page: { flex: 1, backgroundColor: '$backgroundColor' },
  head: { alignItems: 'center', paddingVertical: 32 },
  logo: { width: 72, height: 72 },
  name: { marginTop: 12, ...FontStyles.style.bold, fontSize: 20, lineHeight: 28, color: '$fontColor2' },
  version: { marginTop: 4, paddingVertical: 4, fontSize: 13, lineHeight: 18, color: '$grayDarkFont3' },
  arrow: { width: 16, height: 16 },
  group: { marginTop: '$grid', backgroundColor: '$backgroundThirdColor' },
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    minHeight: 52,
    marginLeft: 16,
    paddingRight: 16,
    borderBottomWidth: 0.5,
    borderBottomColor: '$borderColor2',
  },
  label: { paddingVertical: 12, fontSize: 16, lineHeight: 22, color: '$fontColor2' },
  value: {
    flexShrink: 1,
    marginLeft: 16,
    paddingVertical: 12,
    fontSize: 14,
    lineHeight: 20,
    textAlign: 'right',
    color: '$grayDarkFont3',
  },
  accented: { color: '$themeColor' },
});
