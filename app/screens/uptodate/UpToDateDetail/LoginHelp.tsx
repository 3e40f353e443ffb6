import { Text, View } from 'react-native';
import { ConfirmDialog } from '../../../components/ConfirmDialog/ConfirmDialog';
import { Picture } from '../../../components/Picture/Picture';
import { PressableOpacity } from '../../../components/Pressable/PressableOpacity';
import { useTheme } from '../../../context/ThemeManager';
import { FontStyles } from '../../../theme/fonts';
import { Images } from '../../../theme/images';
import { createStyles } from '../../../theme/styleSheet';

interface Props {
  visible: boolean;
  onClose: () => void;
  onPressMore: () => void;
}

/** What to do when the site asks for a sign-in. The site's members read Chinese. */
export function LoginHelp({ visible, onClose, onPressMore }: Props) {
  useTheme();
  return (
    <ConfirmDialog
      oneBtn
      modalVisible={visible}
      disableDerivedState={false}
      buttonRightName="关闭"
      onRightPress={onClose}
      renderContent={() => (
        <View style={styles.content}>
          <Text accessibilityRole="header" style={styles.title}>
            提示登录怎么办?
          </Text>
          <Text style={styles.text}>当出现登录提示框，请直接点击“登录”，页面刷新后即可正常使用。</Text>
          <Picture source={Images.uptodate.upd_login_tips} style={styles.picture} />
          <View style={styles.more}>
            <Text style={styles.text}>若仍无法正常使用，点击查看</Text>
            <PressableOpacity testID="upd_login_more" hitSlop={10} onPress={onPressMore}>
              <Text style={styles.link}>更多方法</Text>
            </PressableOpacity>
          </View>
        </View>
      )}
    />
  );
}

const styles = createStyles({
  content: { width: '100%', padding: 16 },
  title: { marginBottom: 12, fontSize: 18, textAlign: 'center', ...FontStyles.style.bold, color: '$fontColor2' },
  text: { fontSize: 14, lineHeight: 22, color: '$fontColor2' },
  picture: { width: '100%', height: 140, marginVertical: 12 },
  more: { flexDirection: 'row', flexWrap: 'wrap' },
  link: { fontSize: 14, lineHeight: 22, textDecorationLine: 'underline', color: '$themeColor' },
});
