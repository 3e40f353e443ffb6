import { setStringAsync } from 'expo-clipboard';
import { Linking, Text, View } from 'react-native';
import { useTheme } from '../../context/ThemeManager';
import { useLanguage } from '../../context/useLanguage';
import { strings } from '../../services/translations';
import { Images } from '../../theme/images';
import { createStyles } from '../../theme/styleSheet';
import { showError, showRootToast } from '../../utils/rootToast';
import { CommonButton } from '../button/CommonButton';
import { Picture } from '../Picture/Picture';

const WECHAT = 'weixin://';

async function copyAndOpenWeChat() {
  try {
    await setStringAsync(strings('common.halvora_wechat'));
    if (await Linking.canOpenURL(WECHAT)) await Linking.openURL(WECHAT);
    else showRootToast(strings('common.not_installed_wechat'), true);
  } catch (error) {
    showError(error);
  }
}

/** Invites a doctor without articles to add the assistant's WeChat account, which uploads them. */
export function EmptyWithAddWeChat() {
  useTheme();
  useLanguage();
  return (
    <View style={styles.container}>
      <Picture source={Images.chronicPain.add_wechat_upload_article} style={styles.picture} />
      <Text style={styles.invitation}>{strings('chronicPain.add_wechat_upload_article')}</Text>
      <CommonButton containerStyle={styles.button} buttonTextStyle={styles.label} onPress={copyAndOpenWeChat}>
        {strings('chronicPain.copy_and_open_wechat')}
      </CommonButton>
    </View>
  );
}

const styles = createStyles({
  container: { flex: 1, alignItems: 'center', paddingTop: 121, backgroundColor: '$backgroundThirdColor' },
  picture: { width: 160, height: 140 },
  invitation: { marginTop: 16, fontSize: 14, lineHeight: 20, textAlign: 'center', color: '$grayDarkFont3' },
  button: { flex: 0, height: 44, marginTop: 36, paddingHorizontal: 12, borderRadius: 22 },
  label: { fontSize: 14 },
});
