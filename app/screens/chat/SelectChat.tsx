/*
 * Lets the user pick up to nine chats, or friends, and sends them what the scene was given.
 * Without text the list shows the store's chats, page by page. With text it joins the store's
 * matches with those that the search kit brings from the server. Done opens a question about the
 * chosen chats, and the row for a new chat opens a modal with friends. Both ways end in share,
 * which dispatches the sending and closes the scene.
 */
import { useCallback, useEffect, useEffectEvent, useState } from 'react';
import { Text, View } from 'react-native';
import { useDispatch, useSelector } from 'react-redux';
import type { SelectableFriend } from '../../components/Chat/ContactRow';
import { SelectChatItem } from '../../components/Chat/SelectChatItem';
import { faceOf, isNamed, namesIn, othersIn } from '../../components/Chat/sessionNames';
import { ProfilePlaceholder } from '../../components/CustomPlaceholder/ProfilePlaceholder';
import { CustomFlatList } from '../../components/List/CustomFlatList';
import { WrapperModal } from '../../components/Modal/WrapperModal';
import { CommonNavBar } from '../../components/NavBar/CommonNavBar';
import { NavBarText } from '../../components/NavBar/NavBarText';
import { Picture } from '../../components/Picture/Picture';
import { PressableOpacity } from '../../components/Pressable/PressableOpacity';
import { isWorthSearching, useSearchKit } from '../../components/Search/useSearchKit';
import { StaticSearchInput } from '../../components/Search/StaticSearchInput';
import { useTheme } from '../../context/ThemeManager';
import { useLanguage } from '../../context/useLanguage';
import { useScene } from '../../navigations/useScene';
import { LIST_PAGE_STATUS } from '../../services/constants/lists';
import { strings } from '../../services/translations';
import { inEitherLanguage } from '../../services/translations/byLanguage';
import { DefaultTake } from '../../state/chat/chatConstants';
import { sessionsStatus } from '../../state/chat/chatHandlers';
import type { ChatSession } from '../../state/chat/chatRecords';
import type { SelectChatParams } from '../../state/chat/sceneParams';
import { getSessions } from '../../state/messages/actions';
import type { Action } from '../../state/requests';
import type { RootState } from '../../state/rootReducer';
import { SearchKitType } from '../../state/search/searchTypes';
import { Images } from '../../theme/images';
import { createStyles } from '../../theme/styleSheet';
import { SelectNewChat } from './SelectNewChat';
import { type Receiver, SendToPeople } from './SendToPeople';
import { shareIntoChats, shareWithMembers } from './shareToChats';

/**
 * The limit holds for the chosen chats, is shown in the Done button, and is passed on to the
 * friends' modal.
 */
const MAX_CHATS = 9;
/**
 * Measured in visible lengths of the list: the next page is asked for when less than 0.3 of a
 * screenful is left below.
 */
const NEAR_END = 0.3;

const keyOf = ({ SessionId }: ChatSession) => SessionId;

/** Sends something to existing chats, or to friends. */
export default function SelectChat({ data, shareKey, fn, shareType }: SelectChatParams) {
  useTheme();
  const language = useLanguage();
  const dispatch = useDispatch();
  const { close } = useScene();
  const sessions = useSelector(({ messages }: RootState) => messages.sessions);
  const status = useSelector(({ messages }: RootState) => sessionsStatus(messages));
  // Where the next page starts. The store keeps it, so this screen goes on from there and does not
  // count its own rows.
  const sessionSkip = useSelector(({ messages }: RootState) => messages.sessionSkip);
  const userId = useSelector(({ users }: RootState) => users.userId);
  /** Whole chats and not ids: a chosen chat can drop out of the list when the list is loaded again. */
  const [selected, setSelected] = useState<readonly ChatSession[]>([]);
  const [text, setText] = useState('');
  const search = useSearchKit<ChatSession>({ searchType: SearchKitType.ChatSession });
  // One value for both overlays, so the question and the friends' modal can't be open together.
  const [shown, setShown] = useState<'question' | 'friends' | null>(null);
  const [friends, setFriends] = useState<readonly SelectableFriend[]>([]);

  const load = (skip: number) => void dispatch(getSessions({ take: DefaultTake, skip }));
  // The effect should run once, on mount. As an effect event, load can be called there without
  // being one of its dependencies.
  const loadFirst = useEffectEvent(() => load(0));
  useEffect(() => loadFirst(), []);

  // The updater gets the current choice as an argument, so the callback needs no dependencies and
  // keeps its identity, and quick taps build on one another.
  const select = useCallback(
    (session: ChatSession) =>
      setSelected((chosen) => {
        // A tap on a chosen chat takes it out: the filtered list is then shorter than before.
        // Otherwise the chat is added at the end, if there is room. With nine chosen, a tenth tap
        // returns the same array, and React sees no change. Comparing ids and not objects matters,
        // since a reload can bring the same chat as a new object.
        const others = chosen.filter(({ SessionId }) => SessionId !== session.SessionId);
        if (others.length < chosen.length) return others;
        return chosen.length < MAX_CHATS ? [...chosen, session] : chosen;
      }),
    [],
  );

  // Only the names of the others are compared. The user takes part in the chats too, and their own
  // name would otherwise match far too many.
  const isFound = (session: ChatSession) =>
    othersIn(session, userId).some(({ displayName }) => isNamed(displayName, text));
  // Keeps a chat that is both in the store and among the server's rows from being listed twice,
  // with the same key.
  const isHeld = ({ SessionId }: ChatSession) => sessions.some((session) => session.SessionId === SessionId);
  // Chats in the store show at once. The server finds the others.
  const found = () => [...sessions, ...(search.rows ?? []).filter((session) => !isHeld(session))].filter(isFound);
  // Rows from the server pass the name test too, so those left from an earlier text drop out at
  // once. With Chen Wei and Bai Ya in the store, and Bai Lu and Bai Ya from the server, "bai"
  // gives Bai Ya, then Bai Lu. A text not worth searching counts as finished, since there is no
  // answer to wait for.
  const list = text
    ? { data: found(), status: isWorthSearching(text) ? search.status : LIST_PAGE_STATUS.FINISH, hideFooter: true }
    : { data: sessions, status };

  // What the question shows for each chosen chat. faceOf can give nothing, as for a group, and the
  // avatar then stays undefined.
  const receivers = selected.map((session): Receiver => {
    const face = faceOf(session, userId);
    return {
      id: session.SessionId,
      name: namesIn(session, userId, language),
      avatar: face?.photo,
      avatarVersion: face?.AvatarVersion,
    };
  });
  /** The first other member of each chosen chat, each of them once. */
  const members = selected.reduce<Receiver[]>((known, session) => {
    // The empty object stands in when a chat has no other member. Its id is then undefined, and
    // the next line skips the chat.
    const { mid: id, displayName, photo: avatar, AvatarVersion: avatarVersion } = othersIn(session, userId)[0] ?? {};
    // Keeps the first entry for each person. Chats whose first other members are a, a and c give a
    // and c, in the order in which the chats were chosen.
    if (!id || known.some((member) => member.id === id)) return known;
    return [...known, { id, name: inEitherLanguage(displayName, language), avatar, avatarVersion }];
  }, []);

  // The scene closes without waiting for the sending to finish. With no action to send, it only
  // closes.
  const share = (sending: Action | undefined) => {
    if (sending) dispatch(sending);
    close();
  };
  const shared = { data, shareKey, fn, shareType };
  const isEmpty = !selected.length;
  // The friends' choice is emptied at each opening, so what was picked and then cancelled does not
  // come back.
  const pickFriends = () => {
    setFriends([]);
    setShown('friends');
  };

  // extraData carries the choice to the list, which would otherwise not know that its rows have to
  // be drawn again when only the selection changes. Reaching the end and pulling to refresh go to
  // the search while there is text, and to the store's chats otherwise. The question sends the ids
  // of the chosen chats, in the order of choosing.
  return (
    <View style={styles.screen}>
      <CommonNavBar
        title={strings('chat.selectChat')}
        leftChild={<Text style={styles.cancel}>{strings('common.cancel')}</Text>}
        rightChild={
          <NavBarText disabled={isEmpty}>{`${strings('common.done')}(${selected.length}/${MAX_CHATS})`}</NavBarText>
        }
        rightDisabled={isEmpty}
        onPressRight={() => setShown('question')}
      />
      <StaticSearchInput
        testID="search_input"
        touchable={false}
        placeholder={strings('common.search')}
        customerStyle={{ searchBarContainer: styles.search }}
        onChangeText={(typed) => {
          // The text filters the store's chats at once, and the search kit asks the server. Both
          // need the same trimmed string, or the answer would be filtered by another text than it
          // was asked for. Blanks alone become '' and bring back the plain list.
          setText(typed.trim());
          search.changeText(typed.trim());
        }}
      />
      <PressableOpacity testID="create_new_chat" style={styles.newChat} onPress={pickFriends}>
        <Text style={styles.newChatText}>{strings('chat.newChat')}</Text>
        <Picture source={Images.arrow.next} style={styles.arrow} />
      </PressableOpacity>
      <CustomFlatList
        skeleton={<ProfilePlaceholder animate="fade" itemCount={8} />}
        {...list}
        extraData={selected}
        keyExtractor={keyOf}
        renderItem={({ item, index }) => (
          <SelectChatItem
            item={item}
            index={index}
            isSelected={selected.some(({ SessionId }) => SessionId === item.SessionId)}
            onPress={select}
            language={language}
            userId={userId}
          />
        )}
        onEndReachedThreshold={NEAR_END}
        onEndReached={() => (text ? search.more() : load(sessionSkip))}
        onRefresh={() => (text ? search.refresh() : load(0))}
      />
      {shown === 'question' && (
        <SendToPeople
          people={receivers}
          separator=", "
          onCancel={() => setShown(null)}
          onSend={() => share(shareIntoChats(shared, selected.map(keyOf)))}
        />
      )}
      <WrapperModal visible={shown === 'friends'} animationType="slide" onRequestClose={() => setShown(null)}>
        <SelectNewChat
          members={members}
          friends={friends}
          setFriends={setFriends}
          maxChats={MAX_CHATS}
          closeModal={() => setShown(null)}
          onDone={(memberIds) => share(shareWithMembers(shared, memberIds))}
        />
      </WrapperModal>
    </View>
  );
}

const styles = createStyles({
  screen: { flex: 1, backgroundColor: '$backgroundColor' },
  cancel: { fontSize: 16, color: '$fontColor2' },
  search: { backgroundColor: '$backgroundThirdColor' },
  newChat: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    height: 52,
    marginBottom: '$grid',
    paddingHorizontal: 15,
    backgroundColor: '$backgroundThirdColor',
  },
  newChatText: { fontSize: 16, color: '$fontColor' },
  arrow: { width: 16, height: 16 },
});
