/*
 * Keeps one `followed` flag for two kinds of author that take different routes. For a person,
 * questions and changes are dispatched, and the flag is copied from `connection` once its answer
 * is about this author. For an institution the flag is set from the reply of `api.getGroup` and by
 * the toggle itself.
 */
import { useState } from 'react';
import { useDispatch, useSelector } from 'react-redux';
import { showAtOnce } from '../../../components/Connection/showAtOnce';
import { authDecorator } from '../../../navigations/authDecorator';
import { useReturn } from '../../../navigations/useReturn';
import { api } from '../../../services/api';
import { followUser, isFollowedByMe, unFollowUser } from '../../../state/connection/actions';
import { CreatorType } from '../../../state/feeds/feedEnums';
import type { FeedItem } from '../../../state/feeds/feedItem';
import { followGroup, unFollowGroup } from '../../../state/group/actions';
import { ask } from '../../../state/requests';
import type { RootState } from '../../../state/rootReducer';
import { useStaysCurrent } from '../../../utils/useReconnected';

type Author = Pick<Partial<FeedItem>, 'Creator' | 'CreatorType' | 'Institution'>;

const isByInstitution = ({ CreatorType: type }: Author) => type === CreatorType.Institution;

/** Whether the member follows the author, a person or an institution, and the press that changes it. */
export function useAuthorFollow(item: Author) {
  const dispatch = useDispatch();
  const followedByMe = useSelector(({ connection }: RootState) => connection.followedByMe);
  const followedByMeOf = useSelector(({ connection }: RootState) => connection.followedByMeOf);
  const [followed, setFollowed] = useState(false);
  const authorId = item.Creator?.MemberId;
  const institutionId = item.Institution?.Id;

  // The store knows this about one member at a time, and another screen may have asked about somebody else.
  const isAnswered = !isByInstitution(item) && Boolean(authorId) && followedByMeOf === authorId;
  // Setting state while rendering is allowed here because of the comparison: the next render finds
  // both equal and stops.
  if (isAnswered && followed !== followedByMe) setFollowed(followedByMe);

  /** An institution is asked about directly. */
  const readFollow = async (read: Author) => {
    if (isByInstitution(read)) {
      // A failed request counts as no answer and leaves the flag as it was.
      const group = read.Institution && (await api.getGroup({ gId: read.Institution.Id }).catch(() => undefined));
      if (group) setFollowed(Boolean(group.FollowingGroup));
    } else if (read.Creator) dispatch(isFollowedByMe(read.Creator.MemberId));
  };
  // Only a person is asked about again, since an institution's flag is not held in the shared
  // store.
  useReturn(() => {
    if (!isByInstitution(item) && authorId) dispatch(isFollowedByMe(authorId));
  });
  useStaysCurrent(() => void readFollow(item));

  const toggleFollow = authDecorator(async () => {
    if (isByInstitution(item)) {
      if (!institutionId) return;
      const change = followed ? unFollowGroup : followGroup;
      // With `followed` false this picks `followGroup` and passes true as the value to show.
      await showAtOnce(setFollowed, !followed, () => ask(dispatch, change(institutionId)));
    } else if (authorId) dispatch(followed ? unFollowUser(authorId) : followUser(authorId));
  });

  return { followed, readFollow, toggleFollow };
}
