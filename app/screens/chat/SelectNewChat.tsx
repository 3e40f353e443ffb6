/*
 * Lets the user tick friends in a search list and, after a confirmation, hands over the ids of
 * everyone who is to receive something. The ticked friends are the caller's state, so this screen
 * derives the count, the id lists and the people for the dialog from its props. The right button
 * of the bar only opens that dialog, and `onDone` runs when its send button is pressed.
 */
import { type Dispatch, type SetStateAction, useState } from 'react';
import { View } from 'react-native';
import type { SelectableFriend } from '../../components/Chat/ContactRow';
import { CommonNavBar } from '../../components/NavBar/CommonNavBar';
import { NavBarText } from '../../components/NavBar/NavBarText';
import { useTheme } from '../../context/ThemeManager';
import { useLanguage } from '../../context/useLanguage';
import { strings } from '../../services/translations';
import { inEitherLanguage } from '../../services/translations/byLanguage';
import { createStyles } from '../../theme/styleSheet';
import { SelectFriendsToShare } from './SelectFriendsToShare';
import { type Receiver, SendToPeople } from './SendToPeople';

interface Props {
  /** The other members of the chats that are chosen already. */
  members: readonly Receiver[];
  /** Who is picked here. The screen below keeps them while a notification hides this window. */
  friends: readonly SelectableFriend[];
  setFriends: Dispatch<SetStateAction<readonly SelectableFriend[]>>;
  maxChats?: number;
  closeModal: () => void;
  /** Receives the ids of all who are to get it. */
  onDone: (memberIds: string[]) => void;
}

/** Picks friends whom something is sent to, also those without a chat. */
export function SelectNewChat({ members, friends, setFriends, maxChats = 9, closeModal, onDone }: Props) {
  useTheme();
  const language = useLanguage();
  const [asks, setAsks] = useState(false);
  // Members and friends share one limit. With 2 members, 3 friends and the default limit the
  // button ends in (5/9).
  const count = members.length + friends.length;

  const pick = (friend: SelectableFriend) =>
    setFriends((picked) => {
      // Filtering by Id shortens the list only if the friend was picked already. A second tap
      // therefore unpicks, even when the limit is reached.
      const others = picked.filter(({ Id }) => Id !== friend.Id);
      if (others.length < picked.length) return others;
      // With 4 members, 5 friends and a limit of 9, 9 < 9 fails and the tap changes nothing.
      return members.length + picked.length < maxChats ? [...picked, friend] : picked;
    });
  const memberIds = members.map(({ id }) => id);
  const friendIds = friends.map(({ Id }) => Id);
  // Friends are brought into the shape of a Receiver. `||` lets an empty AvatarId fall back to
  // UserId as well.
  const people = [
    ...members,
    ...friends.map(({ Id, DisplayName, AvatarId, UserId, AvatarVersion }) => ({
      id: Id,
      name: inEitherLanguage(DisplayName, language),
      avatar: AvatarId || UserId,
      avatarVersion: AvatarVersion,
    })),
  ];

  return (
    <View style={styles.page}>
      <CommonNavBar
        title={strings('tab.network')}
        onPressLeft={closeModal}
        rightChild={<NavBarText disabled={!count}>{`${strings('common.done')}(${count}/${maxChats})`}</NavBarText>}
        rightDisabled={!count}
        onPressRight={() => setAsks(true)}
      />
      <SelectFriendsToShare selectData={memberIds} pickedIds={friendIds} onCardPress={pick} />
      {asks && (
        <SendToPeople
          people={people}
          separator=","
          onCancel={() => setAsks(false)}
          onSend={() => onDone([...memberIds, ...friendIds])}
        />
      )}
    </View>
  );
}

const styles = createStyles({ page: { flex: 1, backgroundColor: '$backgroundThirdColor' } });
