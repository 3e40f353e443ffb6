/*
 * Offers what fits the tie to another member: waiting text, a message or a friend request. It
 * holds no status itself; `onChange` reports a new one to the owner of the row, and it comes back
 * through `member`. A request shows as pending before the server has answered and is undone if it
 * fails.
 */
import { Text } from 'react-native';
import { useDispatch, useSelector } from 'react-redux';
import { SingleButton } from '../../components/button/SingleButton';
import { useRelationshipActions } from '../../components/Connection/useRelationshipActions';
import { useTheme } from '../../context/ThemeManager';
import { analytics } from '../../services/analytics';
import { BUTTON_THEME } from '../../services/constants/controls';
import { strings } from '../../services/translations';
import { getIncompleteInfo } from '../../state/accounts/selectors';
import { addFriend } from '../../state/connection/actions';
import { ConnectionStatusEnums } from '../../state/group/groupConstants';
import type { GroupMember } from '../../state/group/groupDetail';
import { ask } from '../../state/requests';
import { createStyles } from '../../theme/styleSheet';
import { useUncoveredSending } from '../../utils/useSending';

interface Props {
  member: GroupMember;
  onChange: (ConnectionStatus: string | undefined) => void;
}

/** The button for another member of the association: a message to a friend, a friend request to anybody else. */
export function MemberActions({ member, onChange }: Props) {
  useTheme();
  const dispatch = useDispatch();
  const isNameless = useSelector(getIncompleteInfo);
  // `MemberId` steps in when `PubMemberId` is null or undefined. An empty string would be kept.
  const MemberId = member.PubMemberId ?? member.MemberId;
  const { message } = useRelationshipActions({ MemberId, DisplayName: member.DisplayName });
  const [add] = useUncoveredSending(async () => {
    analytics.onEvent('num_tap_add_friend');
    // Members without a name are asked for it first.
    if (!isNameless) onChange(ConnectionStatusEnums.Pending);
    // `member` is the one from the render in which the button was pressed, so its status is still
    // the old one. A member with no status goes to pending and, on failure, back to undefined.
    if ((await ask(dispatch, addFriend(MemberId))) === 'failed') onChange(member.ConnectionStatus);
  });

  // Stands below the hooks on purpose: the status can turn pending between two renders, and the
  // hooks must run in both.
  if (member.ConnectionStatus === ConnectionStatusEnums.Pending)
    return <Text style={styles.waiting}>{strings('contact.waiting')}</Text>;
  // Just `Active` makes a friend. Every other status that gets this far, undefined included, leads
  // to the add button.
  const isFriend = member.ConnectionStatus === ConnectionStatusEnums.Active;
  return (
    <SingleButton
      testID={isFriend ? 'member_message' : 'member_add'}
      buttonTheme={isFriend ? BUTTON_THEME.theme_border : BUTTON_THEME.theme}
      btnText={isFriend ? strings('contact.send_msg') : strings('common.add')}
      btnStyle={styles.label}
      onPressBtn={() => void (isFriend ? message() : add())}
    />
  );
}

const styles = createStyles({
  waiting: { fontSize: 13, color: '$grayDarkFont3' },
  label: { paddingHorizontal: 14 },
});
