import { Text, View } from 'react-native';
import { useTheme } from '../../context/ThemeManager';
import { popScene } from '../../navigations/navigation';
import { LOGIN_BACK_TYPE, type LoginBackType } from '../../services/constants/signIn';
import { strings } from '../../services/translations';
import { adaptStyles } from '../../theme/adaptStyles';
import { Images } from '../../theme/images';
import { createStyles } from '../../theme/styleSheet';
import { Picture } from '../Picture/Picture';
import { PressableOpacity } from '../Pressable/PressableOpacity';

interface Props {
  showLeft?: boolean;
  backType?: LoginBackType;
  /** The text of the entry on the right; without one there is no entry. */
  rightText?: string;
  onPress?: () => void;
}

/** The bar of the sign-in screens: a way back on the left, another way on the right. */
export function LoginNavBar({ showLeft = true, backType = LOGIN_BACK_TYPE.Close, rightText, onPress }: Props) {
  useTheme();
  const closes = backType === LOGIN_BACK_TYPE.Close;
  return (
    <View style={[styles.bar, adaptStyles.navWrap]}>
      {showLeft ? (
        <PressableOpacity
          testID="login_close"
          accessibilityLabel={closes ? strings('common.close') : strings('common.back')}
          style={styles.entry}
          onPress={() => popScene()}
        >
          <Picture source={closes ? Images.nav.close : Images.nav.back} style={styles.icon} />
        </PressableOpacity>
      ) : (
        <View />
      )}
      {Boolean(rightText) && (
        <PressableOpacity testID="login_nav_right" style={styles.entry} onPress={onPress}>
          <Text style={styles.text}>{rightText}</Text>
        </PressableOpacity>
      )}
    </View>
  );
}

const styles = createStyles({
  bar: { flexDirection: 'row', justifyContent: 'space-between', backgroundColor: '$whiteAndDark' },
  entry: { minWidth: 44, height: 44, justifyContent: 'center', paddingHorizontal: 16 },
  icon: { width: 25, height: 25 },
  text: { fontSize: 15, color: '$fontColor2' },
});
