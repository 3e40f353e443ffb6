/*
 * Draws the buttons that float over the page of an institution: back, one that depends on the
 * member's rights, and share. The rights come from the group's CanDoList, so the middle button is
 * either notifications, verify or claim, or absent. The bar doesn't carry out a verification or
 * claim; it reports the wish through onAsk and leaves the rest to the page. Sharing hands the
 * group to the share sheet together with a callback that dispatches the chosen destination.
 */
import { Animated, View } from 'react-native';
import { useDispatch } from 'react-redux';
import { CustomTabBarBadge } from '../../../components/Badge/CustomTabBarBadge';
import { useOfGroup } from '../../../components/Group/groupState';
import { Picture, type PictureSource } from '../../../components/Picture/Picture';
import { PressableOpacity } from '../../../components/Pressable/PressableOpacity';
import { share } from '../../../components/ShareAction/ShareAction';
import { authDecorator } from '../../../navigations/authDecorator';
import { openScene } from '../../../navigations/navigation';
import { useScene } from '../../../navigations/useScene';
import { SHARE_TYPE } from '../../../services/constants/share';
import { isAuthUser } from '../../../services/session';
import { strings } from '../../../services/translations';
import { shareGroupSocial } from '../../../state/group/actions';
import type { GroupDetail } from '../../../state/group/groupDetail';
import { adaptStyles } from '../../../theme/adaptStyles';
import { Images } from '../../../theme/images';
import { createStyles } from '../../../theme/styleSheet';
import type { VerifyOrClaimMode } from './VerifyOrClaim';

interface Props {
  gId: string;
  group: Partial<GroupDetail>;
  /**
   * Style from the page's scroll handling, laid over the bar's own style.
   */
  look: object;
  onAsk: (mode: VerifyOrClaimMode) => void;
}

interface ButtonProps {
  testID: string;
  label: string;
  source: PictureSource;
  /**
   * Given for notifications alone; the other buttons leave it undefined.
   */
  count?: number;
  onPress: () => void;
}

/**
 * The picture has no text, so label is handed on as the accessibility label, for screen readers.
 */
const BarButton = ({ testID, label, source, count, onPress }: ButtonProps) => (
  <PressableOpacity testID={testID} accessibilityLabel={label} style={styles.button} onPress={onPress}>
    <Picture source={source} style={styles.icon} />
    <CustomTabBarBadge count={count} containerStyle={styles.badge} numberText={styles.number} />
  </PressableOpacity>
);

/** Lies over the page: the way back, what the member has to do with the page, and sharing. */
export function GroupBar({ gId, group, look, onAsk }: Props) {
  const dispatch = useDispatch();
  const { close } = useScene();
  const alerts = useOfGroup(gId, 'groupAlertNum');
  // The group is partial and may have no CanDoList yet. The empty object then leaves all three
  // rights undefined, and the middle button stays away.
  const { Maintain, NeedVerify, Claim } = group.CanDoList ?? {};

  const sendOn = () => {
    // Before the group has been read there is nothing to share, and a press does nothing.
    if (!group.kqvId) return;
    void share(
      { ...group, AvatarVersion: group.LogoVersion },
      {
        isSelf: true,
        shareType: SHARE_TYPE.GroupDetail,
        // Runs when the share sheet reports back, and dispatches the destination together with the
        // page's own gId.
        shareSocial: (report) => dispatch(shareGroupSocial({ GroupId: gId, Destination: report.Destination })),
      },
    );
  };
  // Maintain comes first: whoever may maintain the page gets notifications, even if NeedVerify or
  // Claim is set too. Otherwise a signed-in user with one of these rights gets the other button,
  // and with both set it asks for 'verify'. look stands last in the style array, so its values
  // override the transparent background of bar.
  return (
    <Animated.View style={[adaptStyles.navWrap, styles.bar, look]}>
      <BarButton
        testID="nav_bar_left_btn"
        label={strings('common.back')}
        source={Images.group.group_home_back}
        onPress={close}
      />
      <View style={styles.right}>
        {Maintain ? (
          <BarButton
            testID="group_notifications"
            label={strings('notice.page_notice')}
            source={Images.group.group_home_message}
            count={alerts}
            onPress={authDecorator(() => openScene('groupNotification', { rgId: gId }))}
          />
        ) : (
          isAuthUser() &&
          (NeedVerify || Claim) && (
            <BarButton
              testID="group_claim"
              label={strings('group.apply')}
              source={Images.group.group_home_more}
              onPress={authDecorator(() => onAsk(NeedVerify ? 'verify' : 'claim'))}
            />
          )
        )}
        <BarButton
          testID="group_share"
          label={strings('common.share')}
          source={Images.group.group_home_share}
          onPress={sendOn}
        />
      </View>
    </Animated.View>
  );
}

/**
 * Positioned absolutely, the bar takes no room in the layout and the picture starts beneath it at
 * the top edge. The badge is placed by offsets inside the 44 by 44 button, so a change of button
 * size means moving it too.
 */
const styles = createStyles({
  bar: {
    position: 'absolute',
    zIndex: 1,
    top: 0,
    right: 0,
    left: 0,
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    paddingHorizontal: 6,
    backgroundColor: 'transparent',
  },
  right: { flexDirection: 'row' },
  button: { width: 44, height: 44, alignItems: 'center', justifyContent: 'center' },
  icon: { width: 30, height: 30 },
  badge: { top: 4, left: 25 },
  number: { fontSize: 8 },
});
