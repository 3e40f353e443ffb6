/*
 * Draws one suggested member as a contact card with an add button and a swipe action to ignore.
 * Adding sends a friend request, ignoring dispatches `skip`, and a press on the card opens the
 * profile. Whether the member has been asked is read from the store, so the mark survives when the
 * row is unmounted by scrolling.
 */
import { memo } from 'react';
import { useDispatch, useSelector } from 'react-redux';
import { ContactListCard } from '../../../components/Connection/ContactListCard';
import type { SwipeRowHandle } from '../../../components/SwipeComponent/SwipeableRow';
import { authDecorator } from '../../../navigations/authDecorator';
import { openScene } from '../../../navigations/navigation';
import { analytics } from '../../../services/analytics';
import type { Language } from '../../../services/constants/locale';
import { strings } from '../../../services/translations';
import { addFriend, skip } from '../../../state/connection/actions';
import type { MemberSummary } from '../../../state/connection/memberSummary';
import { ask } from '../../../state/requests';
import type { RootState } from '../../../state/rootReducer';
import { useUncoveredSending } from '../../../utils/useSending';

interface Props {
  member: MemberSummary;
  index: number;
  language: Language;
}

/**
 * Passes the member along, so the profile can show a partial header before its own data arrives.
 */
const open = (user: MemberSummary) => openScene('friendDetail', { id: user.MemberId, user });
/**
 * Shared by all rows, so the prop keeps one identity. It is handed over only for members already
 * asked; the others get undefined.
 */
const yes = () => true;

/** Somebody whom the member may know: to be asked, or to be pushed aside. */
export const SuggestedMember = memo(function SuggestedMember({ member, index, language }: Props) {
  const dispatch = useDispatch();
  const { MemberId } = member;
  // Selects a boolean and not the list, so asking one member does not render the other rows again.
  const isAsked = useSelector(({ connection }: RootState) => connection.suggestId.includes(MemberId));
  const [add] = useUncoveredSending(() => ask(dispatch, addFriend(MemberId)));

  // The tap is counted without waiting for the request, so a failed one counts too.
  const pressAdd = authDecorator(() => {
    void add();
    analytics.onEvent('num_tap_add_friend');
  });
  // The row is closed first, while its handle is still mounted, because the dispatch may change
  // the list.
  const ignore = (row: SwipeRowHandle) => {
    row.closeRow();
    dispatch(skip(MemberId));
  };
  return (
    <ContactListCard
      data={member}
      index={index}
      language={language}
      hasButton
      defaultBtnText={strings('common.add')}
      onPressBtn={pressAdd}
      swipeBtnText={strings('common.ignore')}
      onSwipeBtnPress={ignore}
      leftSwipeFilter={isAsked ? yes : undefined}
      onCardPress={open}
    />
  );
});
