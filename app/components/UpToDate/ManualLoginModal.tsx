import { View } from 'react-native';
import { useDispatch, useSelector } from 'react-redux';
import { strings } from '../../services/translations';
import type { RootState } from '../../state/rootReducer';
import { setUTDLoginStatus, utdHardLogin } from '../../state/uptodate/actions';
import { createStyles } from '../../theme/styleSheet';
import { showRootToast } from '../../utils/rootToast';
import { CommonButton } from '../button/CommonButton';
import { MaskedModal } from '../Modal/MaskedModal';
import { UTDLogin } from './UTDLogin';

/** Signs the member in to the clinical reference before their eyes. */
export function ManualLoginModal({ visible, onEnd }: { visible: boolean; onEnd?: () => void }) {
  const dispatch = useDispatch();
  const updUserName = useSelector(({ users }: RootState) => users.updUserName);
  const updPassword = useSelector(({ users }: RootState) => users.updPassword);
  const end = (isSignedIn: boolean) => {
    dispatch(setUTDLoginStatus(isSignedIn));
    dispatch(utdHardLogin(false));
    onEnd?.();
  };
  const close = () => end(true);
  const hear = (isSignedIn: boolean) => {
    if (!isSignedIn) showRootToast(strings('common.webview_login_msg'), true);
    end(isSignedIn);
  };
  return (
    <MaskedModal visible={visible} label="UpToDate">
      <View style={styles.box}>
        <View style={styles.page}>
          {visible && <UTDLogin updUserName={updUserName} updPassword={updPassword} onCallBack={hear} />}
        </View>
        <View style={styles.bar}>
          <CommonButton testID="utd_login_close" onPress={close}>
            Close
          </CommonButton>
        </View>
      </View>
    </MaskedModal>
  );
}

const styles = createStyles({
  box: { width: '86%', height: '64%', borderRadius: 8, overflow: 'hidden', backgroundColor: '$backgroundThirdColor' },
  page: { flex: 1 },
  bar: { height: 68, padding: 12 },
});
