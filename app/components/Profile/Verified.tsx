import { type StyleProp, Text, type ViewStyle } from 'react-native';
import { useTheme } from '../../context/ThemeManager';
import { openScene } from '../../navigations/navigation';
import { strings } from '../../services/translations';
import { VerifyStatusEnums } from '../../state/accounts/userEnums';
import { Images } from '../../theme/images';
import { ThemeColors } from '../../theme/palette';
import { createStyles } from '../../theme/styleSheet';
import { Picture } from '../Picture/Picture';
import { PressableOpacity } from '../Pressable/PressableOpacity';

interface Props {
  data: { Status?: string };
  customStyle?: { container?: StyleProp<ViewStyle> };
}

/** Says on a coloured ground how far the proof of the identity is, and leads to it. */
export function Verified({ data, customStyle }: Props) {
  useTheme();
  const isVerified = data.Status === VerifyStatusEnums.Verified;
  return (
    <PressableOpacity
      testID="verified"
      style={[styles.pill, isVerified ? styles.verified : styles.open, customStyle?.container]}
      onPress={() => openScene('authentication')}
    >
      <Text style={[styles.text, isVerified && styles.verifiedText]}>
        {isVerified ? strings('profile.verified') : strings('profile.unverified')}
      </Text>
      <Picture source={isVerified ? Images.arrow.gray_arrow : Images.arrow.right_arrow_white} style={styles.arrow} />
    </PressableOpacity>
  );
}

const styles = createStyles({
  pill: {
    flexDirection: 'row',
    alignItems: 'center',
    alignSelf: 'flex-start',
    minHeight: 32,
    marginTop: 8,
    paddingVertical: 6,
    paddingHorizontal: 12,
    borderRadius: 16,
    borderWidth: 1,
    borderColor: ThemeColors.white,
  },
  verified: { backgroundColor: ThemeColors.white },
  open: { backgroundColor: 'transparent' },
  text: { flexShrink: 1, fontSize: 12, lineHeight: 16, color: ThemeColors.white },
  verifiedText: { color: ThemeColors.black },
  arrow: { width: 12, height: 12, marginLeft: 6 },
});
