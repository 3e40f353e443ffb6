import { Fragment, useCallback, useMemo } from 'react';
import { Text, View } from 'react-native';
import { UserListItem } from '../../components/GlobalSearch/UserListItem';
import { useTheme } from '../../context/ThemeManager';
import { withNoInternet } from '../../hoc/withNoInternet';
import { strings } from '../../services/translations';
import { UserType } from '../../state/connection/connectionEnums';
import type { FoundMember } from '../../state/connection/memberSummary';
import { createStyles } from '../../theme/styleSheet';
import { FoundList } from './FoundList';
import type { ResultPageProps } from './listTypes';
import { useSearchPages } from './useSearchPages';

const keyOf = ({ Id }: FoundMember) => Id;

function InvitationHeader() {
  useTheme();
  return (
    <View style={styles.header}>
      <Text style={styles.headerText}>{strings('contact.stage_user_tip')}</Text>
    </View>
  );
}

/** The people whom the search found: members first, then those who can be invited. */
function UserList({ searchValue, language }: ResultPageProps) {
  const found = useSearchPages('User', searchValue, (section) => [
    ...(section?.Real ?? []),
    ...(section?.Staged ?? []),
  ]);
  const [people, firstStaged] = useMemo(() => {
    const staged = found.rows.filter(({ Type }) => Type === UserType.Staged);
    return [[...found.rows.filter(({ Type }) => Type !== UserType.Staged), ...staged], staged[0]];
  }, [found.rows]);

  const renderItem = useCallback(
    ({ item }: { item: FoundMember }) => (
      <Fragment>
        {item === firstStaged && <InvitationHeader />}
        <UserListItem item={item} language={language} searchValue={searchValue} containerStyle={styles.row} />
      </Fragment>
    ),
    [firstStaged, language, searchValue],
  );
  return <FoundList found={found} rows={people} keyExtractor={keyOf} renderItem={renderItem} />;
}

export default withNoInternet(UserList);

const styles = createStyles({
  header: { justifyContent: 'center', height: 44, paddingHorizontal: 16, backgroundColor: '$backgroundColor' },
  headerText: { fontSize: 14, lineHeight: 20, color: '$grayDarkFont3' },
  row: { backgroundColor: '$backgroundThirdColor' },
});
