/*
 * Filters friends that the caller passes in, so typing sends no request from here. The typed text
 * is state, the matches are derived from it and from the flattened friends, and a tap on a row
 * goes to the handler from useFriendChat.
 */
import { useMemo, useState } from 'react';
import { View } from 'react-native';
import { ContactRow } from '../../components/Chat/ContactRow';
import { useFriendChat } from '../../components/Chat/useFriendChat';
import { SearchInput } from '../../components/Search/SearchInput';
import { SearchResultList } from '../../components/Search/SearchResultList';
import { useTheme } from '../../context/ThemeManager';
import { useLanguage } from '../../context/useLanguage';
import { popScene } from '../../navigations/navigation';
import { strings } from '../../services/translations';
import type { ContactSearchParams } from '../../state/chat/sceneParams';
import type { ListedMember } from '../../state/connection/memberSummary';
import { adaptStyles } from '../../theme/adaptStyles';
import { createStyles } from '../../theme/styleSheet';
import { isNamed } from '../../components/Chat/sessionNames';

const keyOf = ({ Id }: ListedMember) => Id;

/** Searches the given friends, and opens the chat with the chosen one. */
export default function ContactSearch({ members }: ContactSearchParams) {
  useTheme();
  const language = useLanguage();
  // The members come in groups with a data array each. Keeping the flat list between renders also
  // keeps the filter below from running again without need.
  const friends = useMemo(() => members.flatMap(({ data }) => data), [members]);
  // Starts as undefined, which is not the same as an emptied field.
  const [text, setText] = useState<string>();
  const openChat = useFriendChat();
  // There are three results: undefined before any text is set, an empty list once the text is '',
  // and otherwise the friends whose DisplayName matches. The result list can so tell "not searched
  // yet" from "nothing found".
  const found = useMemo(
    () =>
      text ? friends.filter(({ DisplayName }) => isNamed(DisplayName, text)) : text === undefined ? undefined : [],
    [friends, text],
  );
  return (
    <View style={styles.screen}>
      <SearchInput
        searchplaceholder={strings('common.searchContact')}
        searchBarContainer={adaptStyles.navWrap}
        onChangeText={setText}
        onBtnPress={popScene}
      />
      <SearchResultList
        data={found}
        keyExtractor={keyOf}
        renderItem={({ item }) => <ContactRow data={item} language={language} onCardPress={openChat} />}
      />
    </View>
  );
}

const styles = createStyles({ screen: { flex: 1, backgroundColor: '$backgroundColor' } });
