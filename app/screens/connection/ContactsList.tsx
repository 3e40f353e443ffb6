/*
 * Lists the friends of a member with a search field above them; swiping a row offers to give that
 * friend up. `useFriends` owns the rows, the search term and the searching state, and the screen
 * only wires them to the input and the list. A deletion goes from the swipe through a confirm
 * dialog to the store.
 */
import { useCallback } from 'react';
import { View } from 'react-native';
import { useDispatch, useSelector } from 'react-redux';
import { ShowConfirmDialog } from '../../components/ConfirmDialog/ShowConfirmDialog';
import { ContactListCard } from '../../components/Connection/ContactListCard';
import { ProfilePlaceholder } from '../../components/CustomPlaceholder/ProfilePlaceholder';
import { Empty } from '../../components/Empty/Empty';
import { EmptyWithoutButton } from '../../components/Empty/EmptyWithoutButton';
import { CustomFlatList } from '../../components/List/CustomFlatList';
import { CommonNavBar } from '../../components/NavBar/CommonNavBar';
import { StaticSearchInput } from '../../components/Search/StaticSearchInput';
import type { SwipeRowHandle } from '../../components/SwipeComponent/SwipeableRow';
import { useTheme } from '../../context/ThemeManager';
import { useLanguage } from '../../context/useLanguage';
import { withNoInternet } from '../../hoc/withNoInternet';
import { openScene } from '../../navigations/navigation';
import { EMPTY_TYPE } from '../../services/constants/lists';
import { Country } from '../../services/constants/locale';
import { session } from '../../services/session';
import { strings } from '../../services/translations';
import { delFriend, unFollowUser } from '../../state/connection/actions';
import type { ListedMember } from '../../state/connection/memberSummary';
import type { RootState } from '../../state/rootReducer';
import { createStyles } from '../../theme/styleSheet';
import { useFriends } from './useFriends';

/**
 * Nested on purpose of its shape: the id is read as `mId?.mId`, so both a missing object and an
 * empty one give undefined.
 */
interface Props {
  /** Whose friends; without it the signed-in member's own. */
  mId?: { mId?: string };
}

/**
 * Serves as the row key, and the same `Id` opens the profile, unfollows and deletes.
 */
const idOf = ({ Id }: ListedMember) => Id;
const open = (user: ListedMember) => openScene('friendDetail', { id: user.Id, user });

/** The friends of a member, who can be searched and given up. */
function ContactsList({ mId }: Props) {
  useTheme();
  const language = useLanguage();
  const dispatch = useDispatch();
  // Compared with each row, so that the signed-in member cannot swipe their own entry in somebody
  // else's list.
  const ownId = useSelector(({ users }: RootState) => users.memberId);
  // While `isSearching` is true a skeleton takes the place of the list. The list is unmounted by
  // that, so the results start at the top and not at the old scroll position.
  const { list, term, search, isSearching } = useFriends(mId?.mId);

  // Kept stable across renders, so typing in the search field does not hand every row a new
  // callback.
  const askToDelete = useCallback(
    (row: SwipeRowHandle, { Id }: ListedMember) => {
      // Closed before the dialog opens, so the row is not left open whichever answer is given.
      row.closeRow();
      ShowConfirmDialog.show({
        title: strings('contact.confirm_del'),
        message: strings('contact.del_msg'),
        // Runs only when the right button is pressed. Giving up a friend takes two actions, one
        // for the follow and one for the friendship; they are dispatched one after the other
        // without waiting for either result.
        onRightPress() {
          dispatch(unFollowUser(Id));
          dispatch(delFriend(Id));
        },
      });
    },
    [dispatch],
  );
  // Decides which empty state is shown. With no term and the locale `Country.CN` it offers the
  // import. A term such as "li" without a match makes this false and gives the plain one, since
  // finding nobody does not mean having no friends.
  const canInvite = session.user.locale === Country.CN && !term;
  return (
    <View style={styles.page}>
      <CommonNavBar title={strings('contact.my_contact')} showShadowStyle={false} />
      <StaticSearchInput
        testID="my_friends_search_input"
        touchable={false}
        placeholder={strings('common.search')}
        onChangeText={search}
      />
      {isSearching ? (
        <ProfilePlaceholder animate="fade" itemCount={8} />
      ) : (
        <CustomFlatList
          {...list}
          keyExtractor={idOf}
          skeleton={<ProfilePlaceholder animate="fade" itemCount={8} />}
          ListEmptyComponent={
            canInvite ? (
              <Empty type={EMPTY_TYPE.NoFriends} onPress={() => openScene('importContact')} />
            ) : (
              <EmptyWithoutButton />
            )
          }
          renderItem={({ item, index }) => (
            <ContactListCard
              data={item}
              index={index}
              language={language}
              swipeBtnText={strings('contact.del')}
              disableLeftSwipe={item.Id === ownId}
              asksItself
              onSwipeBtnPress={askToDelete}
              onCardPress={open}
            />
          )}
        />
      )}
    </View>
  );
}

export default withNoInternet(ContactsList);

const styles = createStyles({ page: { flex: 1, backgroundColor: '$backgroundThirdColor' } });
