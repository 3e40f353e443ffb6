import { useStore } from 'react-redux';
import { Picture } from '../../components/Picture/Picture';
import { PressableOpacity } from '../../components/Pressable/PressableOpacity';
import { authDecorator } from '../../navigations/authDecorator';
import { openScene } from '../../navigations/navigation';
import { analytics } from '../../services/analytics';
import { Country } from '../../services/constants/locale';
import { APP_MODAL_TYPES } from '../../services/constants/popups';
import { strings } from '../../services/translations';
import { VerifyStatusEnums } from '../../state/accounts/userEnums';
import type { RootState } from '../../state/rootReducer';
import { icon } from '../../theme/images/icon';
import { ThemeColors } from '../../theme/palette';
import { createStyles } from '../../theme/styleSheet';
import { showRootToast } from '../../utils/rootToast';

const pen = icon(require('lucide-static/icons/square-pen.svg'), ThemeColors.white);

/** Opens what the member may do: nothing before the account is verified, a post, or a post or an opportunity. */
async function startPost({ auth, users }: RootState) {
  analytics.onEvent('num_tap_post');
  const { CreatePost, ...may } = users.permissions ?? {};
  if (auth.appCountry === Country.USA && users.status === VerifyStatusEnums.Tentative) {
    showRootToast(strings('userInfo.tentative'));
  } else if (!CreatePost) {
    const { ShowGuidePop } = await import('../../components/Guide/ShowGuidePop');
    ShowGuidePop.show({ type: APP_MODAL_TYPES.AUTH });
  } else if (may.ManageOpportunity || may.ManageOpportunityGlobal || may.ManageAffiliationOpportunity) {
    const { PostMenu } = await import('../../components/ActionSheet/PostMenu');
    PostMenu.onOpen();
  } else {
    openScene('addFeed');
  }
}

/** The round button over the home feed. */
export function PostButton() {
  const store = useStore<RootState>();
  return (
    <PressableOpacity
      testID="home_post_button"
      opacity={0.7}
      accessibilityLabel={strings('common.post')}
      style={styles.button}
      onPress={authDecorator(() => void startPost(store.getState()))}
    >
      <Picture source={pen} style={styles.icon} />
    </PressableOpacity>
  );
}

const styles = createStyles({
  button: {
    position: 'absolute',
    right: 16,
    bottom: 20,
    alignItems: 'center',
    justifyContent: 'center',
    width: 52,
    height: 52,
    borderRadius: 26,
    backgroundColor: '$btnTheme',
  },
  icon: { width: 24, height: 24 },
});
