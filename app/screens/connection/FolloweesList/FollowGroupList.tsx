import { FollowBtn } from '../../../components/button/FollowBtn';
import { useFollowList } from '../../../components/Connection/useFollowList';
import { ProfilePlaceholder } from '../../../components/CustomPlaceholder/ProfilePlaceholder';
import GroupListItem from '../../../components/Group/GroupListItem';
import { CustomFlatList } from '../../../components/List/CustomFlatList';
import { useTheme } from '../../../context/ThemeManager';
import { useLanguage } from '../../../context/useLanguage';
import { api } from '../../../services/api';
import { strings } from '../../../services/translations';
import type { FollowedInstitution } from '../../../state/connection/serverRequests';
import { createStyles } from '../../../theme/styleSheet';

const PAGE = 10;

/** The institutions that a member follows. */
export function FollowGroupList({ mId }: { mId: string }) {
  useTheme();
  const language = useLanguage();
  const { list, toggle } = useFollowList<FollowedInstitution>({
    mId,
    pageSize: PAGE,
    idOf: ({ Id }) => Id,
    read: api.getFollowedGroups,
    change: ({ Institution: { Id } }, follows) =>
      follows ? api.followGroup({ GroupIdToFollow: Id }) : api.unFollowGroup({ GroupIdToUnfollow: Id }),
    losesRows: true,
  });
  return (
    <CustomFlatList
      {...list}
      style={styles.list}
      skeleton={<ProfilePlaceholder animate="fade" itemCount={8} />}
      renderItem={({ item }) => (
        <GroupListItem item={item.Institution} language={language} containerStyle={styles.row}>
          <FollowBtn
            follow={!item.FollowedByMe}
            btnText={item.FollowedByMe ? strings('contact.following') : strings('contact.follow')}
            containerStyle={styles.button}
            onPressBtn={() => toggle(item)}
          />
        </GroupListItem>
      )}
    />
  );
}

const styles = createStyles({
  list: { backgroundColor: '$backgroundThirdColor' },
  row: { backgroundColor: '$backgroundThirdColor' },
  button: { minWidth: 76, height: 30, marginLeft: 12 },
});
