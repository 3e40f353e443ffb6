/*
 * Lists the institutions a member follows, ten to a page, each with a button to follow or
 * unfollow. `useFollowList` does the paging and keeps the rows; this component tells it how to
 * read a page, how to identify a row and which request a press sends.
 */
import { FollowGroupCard } from '../../../components/Connection/FollowGroupCard';
import { useFollowList } from '../../../components/Connection/useFollowList';
import { ProfilePlaceholder } from '../../../components/CustomPlaceholder/ProfilePlaceholder';
import { CustomFlatList } from '../../../components/List/CustomFlatList';
import { useTheme } from '../../../context/ThemeManager';
import { useLanguage } from '../../../context/useLanguage';
import { api } from '../../../services/api';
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
    // The id of the row, which differs from the id of the institution nested in it; the requests
    // below need the latter.
    idOf: ({ Id }) => Id,
    read: api.getFollowedGroups,
    // `follows` is the state wanted after the press: true sends the follow request, false the
    // unfollow request. Each endpoint names its id field differently.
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
        <FollowGroupCard data={item} language={language} validForm={!item.FollowedByMe} onPressBtn={toggle} />
      )}
    />
  );
}

const styles = createStyles({ list: { backgroundColor: '$backgroundThirdColor' } });
