/*
 * Searches chats and opens the room of the one that is tapped. The row renderer is bound to the
 * search component once, and the screen hands it the search type, the handlers and the store's
 * chats as props. A tap runs open, which works out the title and sends the chat's id to the scene
 * that routeKey names.
 */
import { View } from 'react-native';
import { useSelector } from 'react-redux';
import { ChatRow } from '../../components/Chat/ChatRow';
import { foundRoomTitle } from '../../components/Chat/sessionNames';
import { SearchSelect } from '../../components/Search/SearchSelect';
import { useTheme } from '../../context/ThemeManager';
import { useLanguage } from '../../context/useLanguage';
import { openScene, popScene } from '../../navigations/navigation';
import type { Language } from '../../services/constants/locale';
import type { ChatSession } from '../../state/chat/chatRecords';
import type { ChatSearchParams } from '../../state/chat/sceneParams';
import type { RootState } from '../../state/rootReducer';
import { SearchKitType } from '../../state/search/searchTypes';
import { adaptStyles } from '../../theme/adaptStyles';
import { createStyles } from '../../theme/styleSheet';

interface FoundProps {
  onClick: (session: ChatSession) => void;
  language: Language;
  currentUserId?: string | null;
  isPatient?: boolean;
  /** The chats in the store. They tell whether a found chat has been read since the search. */
  held: readonly ChatSession[];
}

/**
 * A found chat is as it was when the search answered. The store's chat with the same SessionId
 * takes its place in the row, so later changes show. A chat that the store does not hold is drawn
 * as it was found.
 */
const SessionSearchItem = (session: ChatSession, { onClick, held, ...row }: FoundProps, index: number) => (
  <ChatRow
    message={held.find(({ SessionId }) => SessionId === session.SessionId) ?? session}
    currentUserId={row.currentUserId}
    language={row.language}
    isPatient={row.isPatient}
    onPress={onClick}
    testID="found_chat"
    index={index}
  />
);
/**
 * Made once, outside the screen. Made during a render it would be a new component type each time,
 * and React would mount it afresh and lose its state.
 */
const SessionSearch = SearchSelect<ChatSession, FoundProps>(SessionSearchItem);

/** Finds one of the member's chats by the names of those who take part. */
export default function ChatSearch({ isPatient, routeKey }: ChatSearchParams) {
  useTheme();
  const language = useLanguage();
  const currentUserId = useSelector(({ auth }: RootState) => auth.currentUserId);
  // isPatient picks the store's slice here and the search type below. The two have to agree, or
  // found chats would be looked up among chats of the other kind.
  const held = useSelector(
    ({ messages, patientMessages }: RootState): readonly ChatSession[] =>
      (isPatient ? patientMessages : messages).sessions,
  );
  const open = (session: ChatSession) => {
    const title = foundRoomTitle(session, currentUserId, language);
    openScene(routeKey, { data: [session.SessionId], title, isSession: true });
  };
  return (
    <View style={styles.screen}>
      <SessionSearch
        searchType={isPatient ? SearchKitType.CareChatSession : SearchKitType.ChatSession}
        onClick={open}
        onBtnPress={popScene}
        language={language}
        currentUserId={currentUserId}
        isPatient={isPatient}
        held={held}
        searchBarContainer={adaptStyles.navWrap}
      />
    </View>
  );
}

const styles = createStyles({ screen: { flex: 1, backgroundColor: '$backgroundColor' } });
