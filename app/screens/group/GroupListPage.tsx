/*
 * Lists the member's own institutions and associations in two cards, with alert counts beside
 * those the member moderates. The list and the counts are separate requests whose results are read
 * from the store. Opening the page, pulling to refresh and retrying go through one loader that
 * starts both, while coming back to the page reads just the counts again. When there is nothing to
 * list, the load state decides between placeholders, an empty message and a footer with a retry.
 */
import { ScrollView, View } from 'react-native';
import { useDispatch, useSelector } from 'react-redux';
import { CustomTabBarBadge } from '../../components/Badge/CustomTabBarBadge';
import { CardTitle } from '../../components/CardTitle';
import { ProfilePlaceholder } from '../../components/CustomPlaceholder/ProfilePlaceholder';
import { EmptyWithoutButton } from '../../components/Empty/EmptyWithoutButton';
import GroupListItem from '../../components/Group/GroupListItem';
import { ListFooterComponent } from '../../components/List/ListFooterComponent';
import { Refresh } from '../../components/List/Refresh';
import { useStoreRequest } from '../../components/LoadedPage/useStoreRequest';
import { CommonNavBar } from '../../components/NavBar/CommonNavBar';
import { Picture } from '../../components/Picture/Picture';
import { StaticSearchInput } from '../../components/Search/StaticSearchInput';
import { useTheme } from '../../context/ThemeManager';
import { useLanguage } from '../../context/useLanguage';
import { withNoInternet } from '../../hoc/withNoInternet';
import { openScene } from '../../navigations/navigation';
import { useReturn } from '../../navigations/useReturn';
import { LIST_PAGE_STATUS } from '../../services/constants/lists';
import { strings } from '../../services/translations';
import { getUserInstitutions, getUserInstitutionsBellAlertNums } from '../../state/group/actions';
import type { OwnInstitution } from '../../state/group/groupDetail';
import type { RootState } from '../../state/rootReducer';
import { commonStyles } from '../../theme/commonStyles';
import { Images } from '../../theme/images';
import { createStyles } from '../../theme/styleSheet';

/** Where the member works, and the associations that the member has joined. */
function GroupListPage() {
  useTheme();
  useLanguage();
  const dispatch = useDispatch();
  const {
    Institution,
    OpenCustomers = [],
    Associations,
  } = useSelector(({ group }: RootState) => group.userInstitutions);
  const countAlerts = () => void dispatch(getUserInstitutionsBellAlertNums());
  const isFirstLoad = useSelector(({ group }: RootState) => group.canLoadInstitutions);
  // Dispatches the counts on the side and hands back the action for the list. The status below
  // therefore follows the list, and slow or failed counts do not hold it up.
  const { status, load } = useStoreRequest(() => {
    countAlerts();
    return getUserInstitutions();
  });
  // Counts may have changed on the screens opened from here, so they are read again; the list
  // itself is left as it is.
  useReturn(countAlerts);
  // Institution can be an object without an id, which means there is no current one. The cast to
  // OwnInstitution rests on this test. Without an id the first card gets nothing, OpenCustomers
  // included; with one, it leads and they follow.
  const current = Institution.kqvId ? [Institution as OwnInstitution, ...OpenCustomers] : [];
  const isEmpty = !current.length && !Associations.length;

  // Institutions already in the store win over any load state, so a refresh that is running or has
  // failed does not take them off the screen.
  const content = () => {
    if (!isEmpty) {
      return (
        <>
          <InstitutionCard
            title={strings('group.current_institution')}
            colour={commonStyles.colors.insLeft}
            institutions={current}
          />
          <InstitutionCard
            title={strings('common.association')}
            colour={commonStyles.colors.assLeft}
            institutions={Associations}
          />
        </>
      );
    }
    // The order of these cases matters. The first load shows placeholders whatever the status
    // says. After that, the empty message needs a finished read, because a failed one also leaves
    // the lists empty; any other status goes to the footer, which can call load again.
    if (isFirstLoad) return <ProfilePlaceholder animate="fade" itemCount={8} />;
    if (status === LIST_PAGE_STATUS.FINISH) return <EmptyWithoutButton />;
    return <ListFooterComponent status={status} onRefresh={load} />;
  };
  // The pull spinner turns just when there are cards to refresh, since the empty page shows its
  // loading state in the content. The cards' padding is left out there too.
  return (
    <View style={styles.page}>
      <CommonNavBar title={strings('control.institutionAndAssociation')} showShadowStyle={false} />
      <StaticSearchInput
        testID="my_institutions_search"
        placeholder={strings('group.search_group')}
        customerStyle={{ searchBarContainer: styles.search }}
        onPress={() => openScene('groupSearch')}
      />
      <ScrollView
        contentContainerStyle={[commonStyles.flexGrow1, !isEmpty && styles.cards]}
        refreshControl={<Refresh refreshing={!isEmpty && status === LIST_PAGE_STATUS.LOADING} onRefresh={load} />}
      >
        {content()}
      </ScrollView>
    </View>
  );
}

export default withNoInternet(GroupListPage);

interface CardProps {
  title: string;
  colour: string;
  institutions: OwnInstitution[];
}

/**
 * Draws one titled group of institutions with a coloured bar at its edge.
 */
function InstitutionCard({ title, colour, institutions }: CardProps) {
  useTheme();
  const language = useLanguage();
  // Counts keyed by institution id. An id without an entry gives the badge an undefined count, and
  // institutions the member does not moderate get no badge at all.
  const newAlerts = useSelector(({ group }: RootState) => group.allNums);
  // The page counts as filled when either list has entries, so one of the two cards may still have
  // none. With two associations and no current institution, just the second card is drawn, with no
  // bare title above it.
  if (!institutions.length) return null;
  return (
    <View style={styles.card}>
      <CardTitle type="institution" title={title} />
      <View style={[styles.bar, { backgroundColor: colour }]} />
      {institutions.map((institution, index) => (
        <GroupListItem
          key={institution.kqvId}
          item={institution}
          index={index}
          len={institutions.length}
          language={language}
          rightContainerStyle={styles.right}
        >
          {institution.IsModerator && (
            <>
              <CustomTabBarBadge count={newAlerts[institution.kqvId]} containerStyle={styles.badge} />
              <Picture source={Images.group.moderator} style={styles.moderator} />
            </>
          )}
        </GroupListItem>
      ))}
    </View>
  );
}

/**
 * The bar is placed against the card and not the title: 12 from the top and 20 high, it spans 12
 * to 32 whatever the title's own layout. A change to the title's height has to be matched here.
 */
const styles = createStyles({
  page: { flex: 1, backgroundColor: '$backgroundColor' },
  search: { backgroundColor: '$backgroundThirdColor' },
  cards: { padding: 16, gap: 16 },
  card: { borderRadius: 8, overflow: 'hidden', backgroundColor: '$backgroundThirdColor' },
  bar: { position: 'absolute', top: 12, left: 0, width: 4, height: 20 },
  right: { flexDirection: 'row', alignItems: 'center', marginLeft: 8 },
  badge: { position: 'relative', top: 0, left: 0, marginRight: 8 },
  moderator: { width: 20, height: 20 },
});
