import { Text } from 'react-native';
import { useSelector } from 'react-redux';
import { CommonNavBar } from '../../../components/NavBar/CommonNavBar';
import { Picture } from '../../../components/Picture/Picture';
import { PressableOpacity } from '../../../components/Pressable/PressableOpacity';
import { strings } from '../../../services/translations';
import type { RootState } from '../../../state/rootReducer';
import { HAS_MANUAL_LOGIN } from '../../../state/uptodate/utdConstants';
import { Images } from '../../../theme/images';
import { createStyles } from '../../../theme/styleSheet';

interface Props {
  goBack: () => void;
  close: () => void;
  openHelp: () => void;
  signIn: () => void;
}

/** The bar over an article: back in the pages, out of them, help with the sign-in, and the sign-in by hand. */
export function DetailBar({ goBack, close, openHelp, signIn }: Props) {
  const isManual = useSelector(({ storage }: RootState) => storage.updManualEnable);
  const canSignIn = isManual && HAS_MANUAL_LOGIN;
  return (
    <CommonNavBar
      onPressLeft={goBack}
      renderMiddleNavBar={
        <>
          <PressableOpacity
            testID="upd_detail_close"
            accessibilityLabel={strings('common.close')}
            style={styles.close}
            onPress={close}
          >
            <Picture source={Images.nav.close} style={styles.icon} />
          </PressableOpacity>
          <PressableOpacity testID="upd_detail_help" style={styles.help} onPress={openHelp}>
            <Picture source={Images.uptodate.help_theme} style={styles.helpIcon} />
            <Text numberOfLines={1} style={styles.helpText}>
              提示登陆怎么办
            </Text>
          </PressableOpacity>
        </>
      }
      noRightChild={!canSignIn}
      rightChild={
        canSignIn && (
          <PressableOpacity
            testID="upd_detail_right_help"
            accessibilityLabel={strings('settings.utd_manual')}
            style={styles.close}
            onPress={signIn}
          >
            <Picture source={Images.uptodate.utd_manual_login} style={styles.icon} />
          </PressableOpacity>
        )
      }
    />
  );
}

const styles = createStyles({
  close: { alignItems: 'center', justifyContent: 'center', width: 44, height: 44 },
  icon: { width: 25, height: 25 },
  help: {
    flexDirection: 'row',
    alignItems: 'center',
    flexShrink: 1,
    height: 32,
    marginLeft: 'auto',
    paddingHorizontal: 12,
    borderRadius: 16,
    backgroundColor: '$backgroundColor',
  },
  helpIcon: { width: 16, height: 16, marginRight: 6 },
  helpText: { flexShrink: 1, fontSize: 13, color: '$themeColor' },
});
