/*
 * Draws the row of actions for an institution page and turns each tap into a dialog, a navigation
 * or a store action. The CanDoList of the group picks one of two rows: Maintain gives managing and
 * posting, otherwise there is following and, where Join is set, joining. The buttons share one
 * component, which wraps their handlers in authDecorator, so the handlers themselves hold no such
 * step. Nothing is kept in local state: a label changes when the group passed in changes.
 */
import { StyleSheet, Text, View } from 'react-native';
import { useDispatch } from 'react-redux';
import { PostMenu } from '../../../components/ActionSheet/PostMenu';
import { CustomTabBarBadge } from '../../../components/Badge/CustomTabBarBadge';
import { ShowConfirmDialog } from '../../../components/ConfirmDialog/ShowConfirmDialog';
import { useOfGroup } from '../../../components/Group/groupState';
import { PressableOpacity } from '../../../components/Pressable/PressableOpacity';
import { useTheme } from '../../../context/ThemeManager';
import { authDecorator } from '../../../navigations/authDecorator';
import { openScene } from '../../../navigations/navigation';
import { strings } from '../../../services/translations';
import { followGroup, joinAssociation, unFollowGroup } from '../../../state/group/actions';
import type { GroupDetail } from '../../../state/group/groupDetail';
import { FontStyles } from '../../../theme/fonts';
import { createStyles } from '../../../theme/styleSheet';

interface ButtonProps {
  text: string;
  testID: string;
  isQuiet?: boolean;
  disabled?: boolean;
  count?: number;
  onPress: () => void;
}

/**
 * A quiet button looks like a disabled one but can still be pressed, which is how "following"
 * stays open to unfollowing. The badge is mounted on each button, and count is undefined except on
 * the manage button.
 */
const HeaderButton = ({ text, testID, isQuiet, disabled, count, onPress }: ButtonProps) => (
  <PressableOpacity testID={testID} disabled={disabled} style={styles.button} onPress={authDecorator(onPress)}>
    <View style={styles.label}>
      <Text numberOfLines={1} style={[styles.text, (isQuiet || disabled) && styles.quiet]}>
        {text}
      </Text>
      <CustomTabBarBadge count={count} containerStyle={styles.badge} />
    </View>
  </PressableOpacity>
);

/** What a member can do with the page: look after it, or follow and join the institution. */
export function HeaderButtons({ gId, group }: { gId: string; group: Partial<GroupDetail> }) {
  useTheme();
  const dispatch = useDispatch();
  const applications = useOfGroup(gId, 'joinAssociationNum');
  // The group may be partly filled. Without the default, reading Maintain from a missing CanDoList
  // would throw; with it, the row falls back to following alone.
  const { CanDoList = {}, FollowingGroup, IsPendingMember, BusinessType, Classification } = group;
  // Until the id is there, FollowingGroup may just be missing rather than false, and a tap could
  // follow a group that is already followed. The follow button stays disabled for that time.
  const isKnown = Boolean(group.kqvId);

  // Joining starts from the dialog's right button, not from the tap. FollowingGroup is the value
  // from the render in which the dialog was opened.
  const askToJoin = () =>
    ShowConfirmDialog.show({
      message: `${strings('group.sure_to_join_the_association')}?`,
      buttonRightName: strings('group.sure'),
      onRightPress: () => dispatch(joinAssociation(gId, FollowingGroup)),
    });
  // Maintain is tested first, so someone who may look after the page sees neither follow nor join.
  // The hooks stand above this return because React needs them in the same order on each render.
  if (CanDoList.Maintain) {
    return (
      <View style={styles.row}>
        <HeaderButton
          testID="group_manage"
          text={strings('group.home_manage')}
          count={applications}
          onPress={() =>
            openScene('editGroupIndex', { gId, businessType: BusinessType, classification: Classification })
          }
        />
        <View style={styles.line} />
        <HeaderButton
          testID="group_post"
          text={strings('common.post')}
          onPress={() => PostMenu.onOpen({ groupDetail: group as GroupDetail })}
        />
      </View>
    );
  }
  return (
    <View style={styles.row}>
      <HeaderButton
        testID="group_follow"
        text={FollowingGroup ? strings('contact.following') : strings('contact.follow')}
        isQuiet={FollowingGroup}
        disabled={!isKnown}
        onPress={() => dispatch(FollowingGroup ? unFollowGroup(gId) : followGroup(gId))}
      />
      {CanDoList.Join && (
        <>
          <View style={styles.line} />
          <HeaderButton
            testID="group_join"
            text={IsPendingMember ? strings('group.applied') : strings('group.join')}
            disabled={IsPendingMember}
            onPress={askToJoin}
          />
        </>
      )}
    </View>
  );
}

const styles = createStyles({
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    height: 54,
    borderBottomRightRadius: 8,
    backgroundColor: '$backgroundThirdColor',
  },
  button: { flex: 1, alignItems: 'center', justifyContent: 'center', height: '100%', paddingHorizontal: 24 },
  label: { flexDirection: 'row' },
  text: { ...FontStyles.style.bold, flexShrink: 1, fontSize: 16, lineHeight: 22, color: '$btnTheme' },
  quiet: { color: '$grayDarkFont3' },
  badge: { position: 'relative', top: -6, left: 0 },
  line: { width: StyleSheet.hairlineWidth, height: 24, backgroundColor: '$borderColor2' },
});
