/*
 * Lists the members of one association page by page, with a search field above. Typing notes the
 * text and starts a load after a pause; `load` hands `pages` a fetcher, and the rows, status and
 * total shown come from there. Changes to a member are written into the held rows, so the list
 * needs no new load for them. `isOnlyLook` decides whether a row carries a button for contact or
 * can be swiped for removal.
 */
import { useRef } from 'react';
import { View } from 'react-native';
import { useDispatch, useSelector } from 'react-redux';
import { ShowConfirmDialog } from '../../components/ConfirmDialog/ShowConfirmDialog';
import { ProfilePlaceholder } from '../../components/CustomPlaceholder/ProfilePlaceholder';
import { useForGroupMembers } from '../../components/Group/groupState';
import { CustomFlatList } from '../../components/List/CustomFlatList';
import { usePages } from '../../components/List/usePages';
import { CommonNavBar } from '../../components/NavBar/CommonNavBar';
import { StaticSearchInput } from '../../components/Search/StaticSearchInput';
import { isWorthSearching } from '../../components/Search/useSearchKit';
import { SwipeRow } from '../../components/SwipeComponent/SwipeRow';
import type { SwipeRowHandle } from '../../components/SwipeComponent/SwipeableRow';
import { useTheme } from '../../context/ThemeManager';
import { useLanguage } from '../../context/useLanguage';
import { api } from '../../services/api';
import { strings } from '../../services/translations';
import { getCurrentUserId } from '../../state/accounts/selectors';
import { useFollowedRecords } from '../../state/followedRecords';
import { getGroup } from '../../state/group/actions';
import { DefaultTake as take } from '../../state/group/groupConstants';
import type { GroupMember } from '../../state/group/groupDetail';
import { quietly } from '../../state/requests';
import { createStyles } from '../../theme/styleSheet';
import { useBeforePaint } from '../../utils/useBeforePaint';
import { TYPING_PAUSE, useLater } from '../../utils/useLater';
import { useSending } from '../../utils/useSending';
import { AssociationMemberCard } from './AssociationMemberCard';
import { MemberActions } from './MemberActions';

interface Props {
  gid: string;
  /** Off: members can be taken out of the association. */
  isOnlyLook?: boolean;
}

/** The members of an association, who can be searched. */
export default function GroupMemberList({ gid, isOnlyLook }: Props) {
  useTheme();
  const language = useLanguage();
  const dispatch = useDispatch();
  const ownId = useSelector(getCurrentUserId);
  useForGroupMembers(gid, isOnlyLook);
  const { rows, status, total = 0, pages } = usePages<GroupMember>({ keepsRows: true });
  useFollowedRecords(pages, 'GroupMember');
  const later = useLater(TYPING_PAUSE);
  // A ref and not state: nothing on the screen shows it, and a `load` that runs after the typing
  // pause must read the newest text, not that of an older render.
  const st = useRef('');

  // `areOthers` tells whether a different set of members is asked for. Pull to refresh passes
  // false: the same ones are wanted again, so those shown can stay if the request fails.
  const load = (areOthers = true) => {
    // Copied before the fetcher is made, so that further pages are asked for with the same text as
    // the first one, even if the member has typed on since. Otherwise `skip` would count rows of
    // one search and be applied to another.
    const text = st.current;
    pages.start(async (_, skip) => {
      // An answer without `Members` or `Total` counts as an empty page and a total of 0.
      const { Members = [], Total = 0 } = await api.getAssociationMembers({ aId: gid, skip, take, st: text });
      return { rows: Members, total: Total };
    }, areOthers);
  };
  useBeforePaint(load, gid);
  const search = (text: string) => {
    // Stored before the pause begins, since `load` takes no text and reads it from here. Text that
    // is not worth searching hands over undefined in place of `load` and so starts no request.
    st.current = text;
    later(isWorthSearching(text) ? load : undefined);
  };

  // Copies the one member that matches and leaves the other objects as they are. An unknown id
  // changes nothing.
  const change = (id: string, changes: Partial<GroupMember>) =>
    pages.edit((held) => held.map((member) => (member.UserId === id ? { ...member, ...changes } : member)));
  const [remove] = useSending(async ({ UserId }: GroupMember) => {
    // The server comes first: if it refuses, the lines below are not reached and the row stays.
    // The group is asked for last, when the member is already gone from it.
    await api.removeAssociationMember({ UserIdToRemove: UserId, AssociationId: gid });
    pages.edit((held) => held.filter((member) => member.UserId !== UserId));
    dispatch(quietly(getGroup(gid, true)));
  });
  const askToRemove = (row: SwipeRowHandle, member: GroupMember) => {
    // Closed before the question is put, so the row is not left open if the member cancels.
    // Removal hangs on the right button alone.
    row.closeRow();
    ShowConfirmDialog.show({
      message: strings('group.remove_member'),
      buttonRightName: strings('group.sure'),
      onRightPress: () => void remove(member),
    });
  };

  const renderMember = ({ item }: { item: GroupMember }) => {
    const card = { data: item, language, numberOfLines: 2 };
    // Members who may just look get an action on each card but their own, as nobody befriends or
    // writes to themselves. The new status goes through `change` into the held row, which then
    // renders again.
    if (isOnlyLook) {
      return (
        <AssociationMemberCard {...card}>
          {item.UserId !== ownId && (
            <MemberActions member={item} onChange={(ConnectionStatus) => change(item.UserId, { ConnectionStatus })} />
          )}
        </AssociationMemberCard>
      );
    }
    // `disableLeftSwipe` follows `IsModerator`, so moderators are not offered for removal by a
    // swipe. The question before a removal is put by `askToRemove`.
    return (
      <SwipeRow
        data={item}
        disableLeftSwipe={item.IsModerator}
        swipeBtnText={strings('common.del')}
        asksItself
        onSwipeBtnPress={askToRemove}
      >
        <AssociationMemberCard {...card} />
      </SwipeRow>
    );
  };
  return (
    <View style={styles.page}>
      <CommonNavBar title={strings('group.members', { num: total })} showShadowStyle={false} />
      <StaticSearchInput
        testID="search_group_members"
        touchable={false}
        placeholder={strings('group.search_placeholder')}
        customerStyle={{ searchBarContainer: styles.search }}
        onChangeText={search}
      />
      <CustomFlatList
        data={rows}
        status={status}
        keyExtractor={({ UserId }) => UserId}
        skeleton={<ProfilePlaceholder animate="fade" itemCount={8} />}
        onRefresh={() => load(false)}
        onEndReached={pages.more}
        renderItem={renderMember}
      />
    </View>
  );
}

const styles = createStyles({
  page: { flex: 1, backgroundColor: '$backgroundColor' },
  search: { backgroundColor: '$backgroundThirdColor' },
});
