/*
 * Loads the member's friends page by page and shows them as rows to tap, with those whose ids are
 * in `selectData` marked and locked. The first load runs on mount without a search text; typing
 * starts the paging again with the trimmed text after a pause. Loaded rows are merged with the
 * chosen ids before they reach the list. A caller can replace the navigation bar, the row and what
 * a tap does.
 */
import { type ReactElement, type ReactNode, useEffect, useEffectEvent, useMemo, useRef } from 'react';
import { type StyleProp, View, type ViewStyle } from 'react-native';
import { useTheme } from '../../context/ThemeManager';
import { useLanguage } from '../../context/useLanguage';
import { api } from '../../services/api';
import { LONG_TAKE } from '../../services/constants/lists';
import { session } from '../../services/session';
import { strings } from '../../services/translations';
import type { ListedMember } from '../../state/connection/memberSummary';
import { createStyles } from '../../theme/styleSheet';
import { TYPING_PAUSE, useLater } from '../../utils/useLater';
import { ProfilePlaceholder } from '../CustomPlaceholder/ProfilePlaceholder';
import { EmptyWithoutButton } from '../Empty/EmptyWithoutButton';
import { CustomFlatList } from '../List/CustomFlatList';
import { rowsOf, usePages } from '../List/usePages';
import { CommonNavBar } from '../NavBar/CommonNavBar';
import { StaticSearchInput } from '../Search/StaticSearchInput';
import { ContactRow, type SelectableFriend } from './ContactRow';
import { useFriendChat } from './useFriendChat';

interface Props {
  closeModal?: () => void;
  /** Takes a tapped friend; by default the chat with that friend opens. */
  onCardPress?: (friend: SelectableFriend) => void;
  /**
   * Replaces the whole row, so `onCardPress`, `selectLength` and `maxLength` have no effect here
   * when it is given.
   */
  renderItem?: (friend: SelectableFriend) => ReactElement;
  renderNavBar?: () => ReactNode;
  noNavBar?: boolean;
  /** Off: the friends can be searched. */
  touchable?: boolean;
  /** Friends who are chosen already, by their ids. */
  selectData?: readonly string[];
  selectLength?: number;
  /**
   * With 3 chosen of at most 3, `ContactRow` ignores further taps. Left out, there is no limit.
   */
  maxLength?: number;
  customStyles?: StyleProp<ViewStyle>;
}

const keyOf = ({ Id }: ListedMember) => Id;

/** The member's friends, who can be searched by name. */
export function ContactSearchList({
  closeModal,
  onCardPress,
  renderItem,
  renderNavBar,
  noNavBar,
  touchable = true,
  selectData,
  selectLength,
  maxLength,
  customStyles,
}: Props) {
  useTheme();
  const language = useLanguage();
  const openChat = useFriendChat(closeModal);
  const { rows, status, pages } = usePages<ListedMember>({ pageSize: LONG_TAKE, keepsRows: true });
  const later = useLater(TYPING_PAUSE);
  // The text of the last search started. It begins empty because the load on mount searches for
  // nothing.
  const searched = useRef('');

  // An empty `st` is left out of the request, since spreading an empty string adds no keys.
  const search = (st: string) =>
    pages.start(
      async (_, skip) => rowsOf(await api.getAndSearchFriends({ skip, take: LONG_TAKE, ...(st && { st }) })),
      true,
    );
  const searchFirst = useEffectEvent(() => search(''));
  useEffect(() => searchFirst(), []);
  // The comparison waits until the pause is over, so it is made with the search that is current by
  // then. Adding a space to "ann" trims to the same text and asks for nothing new.
  const changeText = (text: string) => {
    const wanted = text.trim();
    later(() => {
      if (wanted === searched.current) return;
      searched.current = wanted;
      search(wanted);
    });
  };

  // Chosen friends are copied, not changed, so one taken out of `selectData` can be tapped again.
  // The result stays undefined until there are rows, which keeps the placeholder up; an empty
  // array shows the empty list instead.
  const friends = useMemo(
    () =>
      rows?.map((friend): SelectableFriend =>
        selectData?.includes(friend.Id) ? { ...friend, isChecked: true, disabled: true } : friend,
      ),
    [rows, selectData],
  );
  const renderRow = ({ item }: { item: SelectableFriend }) =>
    renderItem?.(item) ?? (
      <ContactRow
        data={item}
        language={language}
        selectLength={selectLength}
        maxLength={maxLength}
        onCardPress={onCardPress ?? openChat}
      />
    );
  const title = session.auth.groupClassification === 'Public' ? strings('tab.network') : strings('tab.colleague');

  return (
    <View style={[styles.list, customStyles]}>
      {!noNavBar && (renderNavBar?.() ?? <CommonNavBar title={title} onPressLeft={closeModal} />)}
      <StaticSearchInput
        testID="search_contact"
        touchable={touchable}
        placeholder={strings('common.searchContact')}
        onChangeText={changeText}
      />
      {friends ? (
        <CustomFlatList
          skeleton={<ProfilePlaceholder animate="fade" itemCount={8} />}
          data={friends}
          keyExtractor={keyOf}
          renderItem={renderRow}
          status={status}
          onEndReached={pages.more}
          onRefresh={pages.restart}
          ListEmptyComponent={<EmptyWithoutButton />}
        />
      ) : (
        <ProfilePlaceholder animate="fade" itemCount={8} />
      )}
    </View>
  );
}

const styles = createStyles({ list: { flex: 1, backgroundColor: '$backgroundThirdColor' } });
