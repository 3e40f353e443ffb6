/*
 * Draws a list of colleagues from data that its parent loads; paging and refreshing are passed
 * straight through to the list. The store tells who the user is and whether that user is an
 * administrator, and this decides for each row whether it can be swiped.
 */
import { useCallback } from 'react';
import { useSelector } from 'react-redux';
import { ColleaguesListCard } from '../../components/Colleagues/ColleaguesListCard';
import { ProfilePlaceholder } from '../../components/CustomPlaceholder/ProfilePlaceholder';
import { CustomFlatList } from '../../components/List/CustomFlatList';
import type { SwipeRowHandle } from '../../components/SwipeComponent/SwipeableRow';
import { useLanguage } from '../../context/useLanguage';
import { openScene } from '../../navigations/navigation';
import type { ListPageStatus } from '../../services/constants/lists';
import { strings } from '../../services/translations';
import { type Colleague, ColleaguesType } from '../../state/colleagues/colleague';
import type { RootState } from '../../state/rootReducer';

interface Props {
  data: readonly Colleague[];
  status: ListPageStatus;
  onEndReached: () => void;
  onRefresh: () => void;
}

/**
 * This and the two handlers below need nothing from the component, so they stay the same functions
 * across renders and are not dependencies of `renderItem`.
 */
const keyOf = ({ MemberId }: Colleague) => MemberId;
const openProfile = ({ MemberId }: Colleague) => openScene('friendDetail', { id: MemberId });
/**
 * Opens the page for taking the colleague out and closes the swiped row, so that it is not still
 * open on return.
 */
function offboard(row: SwipeRowHandle, item: Colleague) {
  openScene('offboardColleagues', { item });
  row.closeRow();
}

/** Colleagues, each leading to the profile. An administrator can take the others out of the hospital from here. */
export function ColleagueRows(props: Props) {
  const language = useLanguage();
  const isAdmin = useSelector(({ users }: RootState) => users.memberRoleInGroup === ColleaguesType.Admin);
  const userId = useSelector(({ users }: RootState) => users.userId);
  // The user's own row is never swipeable, even for an administrator. That check compares
  // `UserId`, while keys and profiles go by `MemberId`; the two are not interchangeable here.
  const renderItem = useCallback(
    ({ item }: { item: Colleague }) => (
      <ColleaguesListCard
        data={item}
        language={language}
        useSwipeCard={isAdmin && item.UserId !== userId}
        swipeBtnText={strings('colleagues.offboard')}
        asksItself
        onSwipeBtnPress={offboard}
        onCardPress={openProfile}
      />
    ),
    [language, isAdmin, userId],
  );
  // The props are spread first, so the skeleton, key and renderer set here take precedence over
  // them.
  return (
    <CustomFlatList
      {...props}
      skeleton={<ProfilePlaceholder animate="fade" itemCount={8} />}
      keyExtractor={keyOf}
      renderItem={renderItem}
    />
  );
}
