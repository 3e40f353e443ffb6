/*
 * Lists the people the member has invited, ten at a time, and marks those who have just been
 * reminded. usePages keeps the rows and runs the one fetch function given to it at the start, also
 * for further pages and for refreshing. A row reports a reminder back to the page, which edits the
 * held rows without loading them again.
 */
import { useCallback } from 'react';
import { View } from 'react-native';
import { ProfilePlaceholder } from '../../components/CustomPlaceholder/ProfilePlaceholder';
import { CustomFlatList } from '../../components/List/CustomFlatList';
import { rowsOf, usePages } from '../../components/List/usePages';
import { CommonNavBar } from '../../components/NavBar/CommonNavBar';
import { useTheme } from '../../context/ThemeManager';
import { useLanguage } from '../../context/useLanguage';
import { api } from '../../services/api';
import { noContentDesc, noContentTitle } from '../../services/constants/lists';
import { strings } from '../../services/translations';
import type { Invitee } from '../../state/connection/serverRequests';
import { createStyles } from '../../theme/styleSheet';
import { useBeforePaint } from '../../utils/useBeforePaint';
import { InviteeRow } from './InviteeRow';

/**
 * One constant serves as page size and as the number requested; if the two differed, a full page
 * could be mistaken for the last one, or the reverse.
 */
const take = 10;
const keyOf = ({ kqvId }: Invitee) => kqvId;

/** Whom the member has invited. Those who are not verified yet can be reminded. */
export default function FriendsInvited() {
  useTheme();
  const language = useLanguage();
  const { rows, status, pages } = usePages<Invitee>({ pageSize: take, keepsRows: true });
  // The skip comes from usePages, so this function keeps no position of its own. The rows are
  // taken from the Users field of the reply.
  useBeforePaint(() =>
    pages.start(async (_, skip) => rowsOf<Invitee>(await api.getMyInvitees({ skip, take }), 'Users')),
  );
  // Only the invitee with this id is copied and marked; the others stay the same objects. An id
  // that is no longer held changes nobody.
  const markReminded = useCallback(
    (id: string) =>
      pages.edit((held) => held.map((invitee) => (invitee.kqvId === id ? { ...invitee, Reminded: true } : invitee))),
    [pages],
  );
  // It changes only with the language or markReminded, so marking one invitee does not by itself
  // give the list a new render function.
  const renderItem = useCallback(
    ({ item }: { item: Invitee }) => <InviteeRow data={item} language={language} onReminded={markReminded} />,
    [language, markReminded],
  );
  return (
    <View style={styles.screen}>
      <CommonNavBar title={strings('invite.friend_invited')} />
      <CustomFlatList
        skeleton={<ProfilePlaceholder animate="fade" itemCount={8} />}
        data={rows}
        status={status}
        keyExtractor={keyOf}
        renderItem={renderItem}
        noContentTitle={noContentTitle}
        noContentDesc={noContentDesc}
        onEndReached={pages.more}
        onRefresh={pages.restart}
      />
    </View>
  );
}

const styles = createStyles({ screen: { flex: 1, backgroundColor: '$backgroundColor' } });
