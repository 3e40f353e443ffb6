import { useEffect, useState } from 'react';
import { useSelector, useStore } from 'react-redux';
import { getHashTag, takeUnsentPost } from '../../../state/feeds/actions';
import type { LinkPreview } from '../../../state/feeds/feedItem';
import { interruptedPosts } from '../../../state/feeds/interruptedPosts';
import type { RootState } from '../../../state/rootReducer';
import type { TagLabel } from '../../../state/tag/tagRecords';
import { useNewest } from '../../../utils/useNewest';
import { usePostText } from './usePostText';
import { areaOf, asPicked, type Draft, toPost } from './postRecord';

/** Moves the tag of that id from one list to the end of the other. */
function moveTag(id: string, from: readonly TagLabel[], to: readonly TagLabel[]) {
  const moved = from.filter(({ TagId }) => TagId === id);
  return [from.filter(({ TagId }) => TagId !== id), [...to, ...moved]];
}

/** The post that is being written. A post that failed, or was cut short by a sign-out, is there again, as it was. */
export function useDraft(repGroupId: string | undefined, beginAnew: () => void) {
  const { getState, dispatch } = useStore<RootState>();
  const [{ userId, CurrentGroupId }] = useState(() => getState().users);
  const [failed] = useState(() =>
    [...getState().feeds.unsentPosts, interruptedPosts.get(userId)].find(
      (post) => post?.data.RepGroupId === repGroupId,
    ),
  );
  useEffect(() => {
    if (failed) dispatch(takeUnsentPost(failed));
    if (failed === interruptedPosts.get(userId)) interruptedPosts.delete(userId);
    dispatch(getHashTag());
  }, [dispatch, failed, userId]);

  const { text, setText, ...sending } = usePostText(repGroupId, failed, beginAnew);
  const [pictures, setPictures] = useState(() => (failed?.images ?? []).map(asPicked));
  const [url, setUrl] = useState(failed?.data.Url ?? '');
  const [preview, setPreview] = useState<LinkPreview>();
  const [area, setArea] = useState(areaOf(failed?.data));
  const [tags, setTags] = useState<TagLabel[]>(failed?.data.Tags ?? []);

  // The first tags that arrive are offered; later ones would move what the member is about to press.
  const known = useSelector(({ feeds }: RootState) => feeds.hashTags);
  const [offered, setOffered] = useState<TagLabel[]>();
  if (!offered && known.length) setOffered(known.filter(({ TagId }) => !tags.some((tag) => tag.TagId === TagId)));

  const draft: Draft = { postText: text.trim(), pictures, url, preview, tags, area, repGroupId };
  const newest = useNewest(draft);
  useEffect(
    () => () => {
      const { postText, pictures: picked } = newest.current;
      if (getState().auth.token || (!postText && !picked.length)) return;
      interruptedPosts.set(userId, toPost(newest.current, CurrentGroupId));
    },
    [getState, newest, userId, CurrentGroupId],
  );
  return {
    draft,
    failed,
    text,
    setText,
    ...sending,
    setPictures,
    setPreview,
    setArea,
    offered: offered ?? [],
    setLink(link: string) {
      // Its preview is there already and is not loaded again.
      if (link === url) return;
      setUrl(link);
      setPreview(undefined);
    },
    addTag(id: string) {
      const [left, added] = moveTag(id, offered ?? [], tags);
      setOffered(left);
      setTags(added);
    },
    removeTag(id: string) {
      const [left, added] = moveTag(id, tags, offered ?? []);
      setTags(left);
      setOffered(added);
    },
  };
}
