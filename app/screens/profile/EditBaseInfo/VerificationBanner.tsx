/*
 * Shows a banner that leads to the authentication scene, and renders nothing once both statuses of
 * the profile are verified. A press while Status is tentative gives a toast instead of opening the
 * scene.
 */
import { Text } from 'react-native';
import { useSelector } from 'react-redux';
import { Picture } from '../../../components/Picture/Picture';
import { PressableOpacity } from '../../../components/Pressable/PressableOpacity';
import { useTheme } from '../../../context/ThemeManager';
import { openScene } from '../../../navigations/navigation';
import { strings } from '../../../services/translations';
import { VerifyStatusEnums } from '../../../state/accounts/userEnums';
import { getCurrentProfile } from '../../../state/profile/selectors';
import { Images } from '../../../theme/images';
import { Pictures } from '../../../theme/morePictures';
import { createStyles } from '../../../theme/styleSheet';
import { showRootToast } from '../../../utils/rootToast';

/** Leads to the verification until identity and practice are both proven. */
export function VerificationBanner() {
  useTheme();
  const { Status, ServiceAuthStatus } = useSelector(getCurrentProfile);
  // One verified status is not enough to hide the banner, and a missing one counts as unverified.
  if ([Status, ServiceAuthStatus].every((status) => status === VerifyStatusEnums.Verified)) return null;

  // Status alone decides here. With Status verified and ServiceAuthStatus tentative, the press
  // still opens the scene.
  const open = () => {
    if (Status === VerifyStatusEnums.Tentative) showRootToast(strings('userInfo.tentative'));
    else openScene('authentication');
  };
  return (
    <PressableOpacity testID="base_info_verify" style={styles.banner} onPress={open}>
      <Picture source={Images.profile.profile_label_certified} style={styles.mark} />
      <Text numberOfLines={2} style={styles.text}>
        {strings('profile.get_authenticated')}
      </Text>
      <Picture source={Pictures.contentIconRightArrow} style={styles.arrow} />
    </PressableOpacity>
  );
}

/**
 * The text takes the width between the 24 wide mark and the 16 wide arrow, and may grow to two
 * lines, 2 * 20 = 40 high.
 */
const styles = createStyles({
  banner: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 12,
    marginTop: '$grid',
    paddingVertical: 14,
    paddingHorizontal: 16,
    backgroundColor: '$backgroundThirdColor',
  },
  mark: { width: 24, height: 24 },
  text: { flex: 1, fontSize: 14, lineHeight: 20, color: '$fontColor2' },
  arrow: { width: 16, height: 16 },
});
