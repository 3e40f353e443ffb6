import { View } from 'react-native';
import { useSelector } from 'react-redux';
import { useTheme } from '../../context/ThemeManager';
import { useLanguage } from '../../context/useLanguage';
import { openScene } from '../../navigations/navigation';
import { api } from '../../services/api';
import { strings } from '../../services/translations';
import { DEFAULT_TAKE } from '../../services/constants/lists';
import type { FollowedMember } from '../../state/connection/serverRequests';
import type { RootState } from '../../state/rootReducer';
import { createStyles } from '../../theme/styleSheet';
import { CustomFlatList } from '../List/CustomFlatList';
import { ItemSeparatorComponent } from '../List/ItemSeparatorComponent';
import { ProfilePlaceholder } from '../CustomPlaceholder/ProfilePlaceholder';
import { FollowCard } from './FollowCard';
import { useFollowList } from './useFollowList';

interface Props {
  read: typeof api.getFollowers;
  /** These are the people whom the member follows: whoever is given up leaves the list. */
  areFollowed?: boolean;
  mId: string;
}

const open = (user: FollowedMember) => openScene('friendDetail', { id: user.Id, user });

/** The people who follow a member, or whom the member follows. */
export function FollowsFetch({ read, areFollowed = false, mId }: Props) {
  useTheme();
  const language = useLanguage();
  const ownId = useSelector(({ users }: RootState) => users.memberId);
  const { list, toggle } = useFollowList<FollowedMember>({
    mId,
    pageSize: DEFAULT_TAKE,
    idOf: ({ Id }) => Id,
    read,
    change: ({ Id }, follows) =>
      follows ? api.follow({ MemberIdToFollow: Id }) : api.unfollow({ MemberIdToUnfollow: Id }),
    losesRows: areFollowed,
  });
  return (
    <CustomFlatList
      {...list}
      style={styles.list}
      ListHeaderComponent={areFollowed ? undefined : <View style={styles.gap} />}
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
