/*
 * Shows the people of the phone book in one list, with a search field and a count of the members
 * above them. The contacts come from `usePhoneContacts`; this screen adds the search text, who was
 * ignored and who was invited. Search and ignoring narrow the contacts down to `shown`, and each
 * entry becomes a member row or an invitation row. Ignored and invited people are remembered only
 * as long as the screen is mounted.
 */
import { useMemo, useState } from 'react';
import { Text, View } from 'react-native';
import { EmptyWithoutButton } from '../../../components/Empty/EmptyWithoutButton';
import { List } from '../../../components/List/List';
import { LoadingView } from '../../../components/LoadingView';
import { CommonNavBar } from '../../../components/NavBar/CommonNavBar';
import { StaticSearchInput } from '../../../components/Search/StaticSearchInput';
import { useTheme } from '../../../context/ThemeManager';
import { useLanguage } from '../../../context/useLanguage';
import { withNoInternet } from '../../../hoc/withNoInternet';
import { strings } from '../../../services/translations';
import { createStyles } from '../../../theme/styleSheet';
import { ExploreListCard } from './ExploreListCard';
import { InviteListCard } from './InviteListCard';
import { type ImportedContact, isMember, searchContacts } from './phoneContacts';
import { usePhoneContacts } from './usePhoneContacts';

/**
 * The same number can stand under two names in a phone book, so the index is added to keep the
 * keys apart.
 */
const keyOf = (contact: ImportedContact, index: number) =>
  `${isMember(contact) ? contact.MemberId : contact.PhoneNumber} ${index}`;

/** The people of the phone book: members to become friends with, and others to invite. */
function ImportContact() {
  useTheme();
  const language = useLanguage();
  const { contacts, progress, problem } = usePhoneContacts();
  const [text, setText] = useState('');
  /** Pushed aside until the next search. */
  const [ignored, setIgnored] = useState<string[]>([]);
  // Phone numbers already invited. They are kept here and not in the row, so that an invitation is
  // still marked after a search has removed the row and brought it back.
  const [invited, setInvited] = useState<string[]>([]);

  // Only members can be ignored; people to invite pass this filter untouched.
  const shown = useMemo(
    () => searchContacts(contacts, text).filter((one) => !isMember(one) || !ignored.includes(one.MemberId)),
    [contacts, text, ignored],
  );
  // Each change of the text, clearing it included, brings back the members who were pushed aside.
  const search = (typed: string) => {
    setText(typed);
    setIgnored([]);
  };
  // Counted over all contacts, not over `shown`, so neither searching nor ignoring changes the
  // number in the header.
  const memberCount = contacts.filter(isMember).length;
  // With no members this is `false`, which is turned into `undefined` where the list takes its
  // header.
  const header = memberCount > 0 && (
    <View style={styles.header}>
      <Text style={styles.headerText}>
        <Text style={styles.count}>{`${memberCount} `}</Text>
        {strings('contact.import_header')}
      </Text>
    </View>
  );

  // Progress goes before a problem, and the list appears only when there is neither. An import
  // that found nobody therefore ends in the list's own empty view.
  const body = () => {
    if (progress) return <LoadingView statusText={progress} />;
    if (problem) return <Text style={styles.problem}>{problem}</Text>;
    return (
      <List
        data={shown}
        keyExtractor={keyOf}
        keyboardDismissMode="on-drag"
        keyboardShouldPersistTaps="handled"
        contentContainerStyle={!shown.length && styles.filled}
        ListHeaderComponent={header || undefined}
        ListEmptyComponent={<EmptyWithoutButton />}
        extraData={invited}
        renderItem={({ item, index }) =>
          isMember(item) ? (
            <ExploreListCard
              member={item}
              index={index}
              language={language}
              onIgnore={(id) => setIgnored((known) => [...known, id])}
            />
          ) : (
            <InviteListCard
              contact={item}
              index={index}
              isInvited={invited.includes(item.PhoneNumber)}
              onInvited={(number) => setInvited((known) => [...known, number])}
            />
          )
        }
      />
    );
  };
  // The search field stands outside `body`, so it stays mounted with its text while the part below
  // switches between loading, problem and list.
  return (
    <View style={styles.page}>
      <CommonNavBar title={strings('contact.contact_book')} showShadowStyle={false} />
      <StaticSearchInput
        testID="search_phone_contact"
        touchable={false}
        placeholder={strings('common.searchContact')}
        onChangeText={search}
      />
      {body()}
    </View>
  );
}

export default withNoInternet(ImportContact);

const styles = createStyles({
  page: { flex: 1, backgroundColor: '$backgroundThirdColor' },
  filled: { flexGrow: 1 },
  header: { justifyContent: 'center', minHeight: 50, paddingHorizontal: 20 },
  headerText: { fontSize: 14, lineHeight: 20, color: '$fontColor2' },
  count: { color: '$themeColor' },
  problem: {
    marginTop: 120,
    paddingHorizontal: 40,
    fontSize: 15,
    lineHeight: 22,
    textAlign: 'center',
    color: '$grayDarkFont3',
  },
});
