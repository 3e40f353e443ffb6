/*
 * Shows one matched member's standing as a button or a short text. The status sent with the match
 * is combined with what the store has noted since, so a row changes without the phone book being
 * matched again. Adding and accepting both go through `useUncoveredSending`, but they note the
 * result at different moments.
 */
import { Text } from 'react-native';
import { useDispatch, useSelector, useStore } from 'react-redux';
import { CardBtn } from '../../../components/Connection/CardBtn';
import { useTheme } from '../../../context/ThemeManager';
import { successTap } from '../../../platform/haptics';
import { api } from '../../../services/api';
import { strings } from '../../../services/translations';
import { acceptRequestNote, addFriend, addFriendNote } from '../../../state/connection/actions';
import { ConnectionStatus } from '../../../state/connection/connectionEnums';
import type { MatchedMember } from '../../../state/connection/serverRequests';
import { ask } from '../../../state/requests';
import type { RootState } from '../../../state/rootReducer';
import { createStyles } from '../../../theme/styleSheet';
import { useUncoveredSending } from '../../../utils/useSending';

const { None, Active, Received, Waiting, Ignored } = ConnectionStatus;
/**
 * The status arrives as a name. A name the enum does not have counts as `None`, which offers the
 * add button.
 */
const statusOf = (name: string) => ConnectionStatus[name as keyof typeof ConnectionStatus] ?? None;

/** What fits the relation to a member of the phone book: a button, or how things stand. */
export function ExploreActionBtn({ member }: { member: MatchedMember }) {
  useTheme();
  const dispatch = useDispatch();
  const store = useStore<RootState>();
  const { MemberId, RequestId = '' } = member;
  const isAsked = useSelector(({ connection }: RootState) => connection.suggestId.includes(MemberId));
  const isAccepted = useSelector(({ connection }: RootState) => connection.accepted.includes(RequestId));
  // An acceptance noted in the store outranks the matched status: `Received` becomes `Active`. A
  // sent request matters only for `None`, which becomes `Waiting`; the other statuses stay as they
  // are.
  const known = isAccepted ? Active : statusOf(member.ConnectionStatus);
  const status = known === None && isAsked ? Waiting : known;

  // The note goes out before the request, so the row shows as waiting at once. The profile's
  // completeness is read from the store at the press, not at the last render.
  const [add] = useUncoveredSending(() => {
    // With an incomplete profile no request is sent, so the row keeps its button.
    if (!store.getState().users.IncompleteInfo) dispatch(addFriendNote(MemberId));
    return ask(dispatch, addFriend(MemberId));
  });
  // The other way round from adding: the note and the tap follow only once the server has
  // accepted. If the call fails, neither happens and the button stays.
  const [acceptRequest] = useUncoveredSending(async () => {
    await api.accept({ RequestId });
    dispatch(acceptRequestNote(RequestId, MemberId));
    successTap();
  });

  // Picks by status; an ignored member gets nothing at the end of the row.
  return {
    [None]: <CardBtn data={member} btnText={strings('contact.add_friend')} onPressBtn={() => void add()} />,
    [Received]: <CardBtn data={member} btnText={strings('contact.accept')} onPressBtn={() => void acceptRequest()} />,
    [Waiting]: <Text style={styles.status}>{strings('contact.waiting')}</Text>,
    [Active]: <Text style={styles.status}>{strings('contact.accepted')}</Text>,
    [Ignored]: null,
  }[status];
}

const styles = createStyles({ status: { marginRight: 16, fontSize: 13, color: '$grayDarkFont3' } });
