/*
 * Lists the followers or followees of one member and lets the user follow or unfollow from the
 * rows. useFollowList is told how to read a page, how to identify a row and how to send a change;
 * it returns the props for the list and the toggle for the buttons. FollowCard then draws each row
 * from the item's FollowedByMe.
 */
import { View } from 'react-native';
import { useSelector } from 'react-redux';
import { useTheme } from '../../context/ThemeManager';
import { useLanguage } from '../../context/useLanguage';
import { openScene } from '../../navigations/navigation';
import { api } from '../../services/api';
import { strings } from '../../services/translations';
import { DefaultTake, FollowType } from '../../state/connection/connectionEnums';
import type { FollowedMember } from '../../state/connection/serverRequests';
import type { RootState } from '../../state/rootReducer';
import { createStyles } from '../../theme/styleSheet';
import { CustomFlatList } from '../List/CustomFlatList';
import { ItemSeparatorComponent } from '../List/ItemSeparatorComponent';
import { ProfilePlaceholder } from '../CustomPlaceholder/ProfilePlaceholder';
import { FollowCard } from './FollowCard';
import { useFollowList } from './useFollowList';

interface Props {
  /** Which people of the member: those who follow, or those who are followed. */
  followType: FollowType;
  /**
   * The member whose list is read, who need not be the one using the app.
   */
  mId: string;
}

/**
 * Passes the row's data along with the id, so the page has something to show at once. It stands
 * outside the component to stay the same function between renders, which memo in FollowCard relies
 * on.
 */
const open = (user: FollowedMember) => openScene('friendDetail', { id: user.Id, user });

/** The people who follow a member, or whom the member follows. */
export function FollowsFetch({ followType, mId }: Props) {
  useTheme();
  const language = useLanguage();
  // The user may appear in somebody else's list. That row gets no press handler, and FollowCard
  // then leaves out its button.
  const ownId = useSelector(({ users }: RootState) => users.memberId);
  const { list, toggle } = useFollowList<FollowedMember>({
    mId,
    pageSize: DefaultTake,
    idOf: ({ Id }) => Id,
    // The enum's value is also the name of the api method, so a new FollowType needs a method with
    // that very name.
    read: (query) => api[followType](query),
    // True sends a follow and false an unfollow. The two requests name the member under different
    // keys.
    change: ({ Id }, follows) =>
      follows ? api.follow({ MemberIdToFollow: Id }) : api.unfollow({ MemberIdToUnfollow: Id }),
    losesRows: followType === FollowType.GetFollowees,
  });
  return (
    <CustomFlatList
      {...list}
      style={styles.list}
      ListHeaderComponent={followType === FollowType.GetFollowers ? <View style={styles.gap} /> : undefined}
      skeleton={<ProfilePlaceholder animate="fade" itemCount={8} />}
      ItemSeparatorComponent={ItemSeparatorComponent}
      renderItem={({ item }) => (
        <FollowCard
          data={item}
          language={language}
          validForm={!item.FollowedByMe}
          btnText={item.FollowedByMe ? strings('contact.following') : strings('contact.follow')}
          onCardPress={open}
          onPressBtn={item.Id === ownId ? undefined : toggle}
        />
      )}
    />
  );
}

const styles = createStyles({
  list: { backgroundColor: '$backgroundThirdColor' },
  gap: { height: '$grid', backgroundColor: '$backgroundColor' },
});
