import AsyncStorage from '@react-native-async-storage/async-storage';
import { strings, type TextKey } from '../../services/translations';
import { SENT_POSTS, unsentPosts } from '../../state/feeds/unsentPosts';
import type { RootState } from '../../state/rootReducer';
import { entriesOf, goesWith, UNSENT_MESSAGES } from '../../utils/storedTexts';

const isMessages = (key: string) => key.startsWith(UNSENT_MESSAGES);
/** What the application notes for itself beside the texts. */
const isNote = (key: string) => /^(answered\.|unanswered$)|\.lastTry$/.test(key);

/** Names what the member has written that the server does not have. A sign-out deletes it. */
export async function unsentThings({ users: { userId }, feeds }: RootState) {
  const keys = (await AsyncStorage.getAllKeys()).filter(goesWith(userId));
  const kept = keys.map((key) => key.slice(entriesOf(userId).length));
  // Wherever a post goes, it stands here until the server has it.
  const isPosting = feeds.startPost || feeds.followFeedList.some(({ sending }) => sending);
  const things: [isThere: boolean, name: TextKey][] = [
    [kept.some(isMessages), 'settings.unsent_messages'],
    [isPosting || unsentPosts.has(userId) || kept.includes(SENT_POSTS), 'settings.unsent_posts'],
    [kept.some((key) => !isMessages(key) && !isNote(key)), 'settings.unsent_texts'],
  ];
  return things.flatMap(([isThere, name]) => (isThere ? strings(name) : []));
}
