import { useEffect, useRef, useState } from 'react';
import { useSelector, useStore } from 'react-redux';
import { getHashTag, type SentPost } from '../../../state/feeds/actions';
import type { FeedArea } from '../../../state/feeds/feedEnums';
import type { LinkPreview } from '../../../state/feeds/feedItem';
import { keepDraft, takeUnsent, unsentPosts } from '../../../state/feeds/unsentPosts';
import { isNoModerator } from '../../../state/group/groupPage';
import type { RootState } from '../../../state/rootReducer';
import type { TagLabel } from '../../../state/tag/tagRecords';
import { useNewest } from '../../../utils/useNewest';
import { asPicked, type Draft, toPost } from './postRecord';
import { useWrittenPost } from './useWrittenPost';

const pick = (tags: readonly TagLabel[], id: string) => tags.filter(({ TagId }) => TagId === id);
const without = (tags: readonly TagLabel[], id: string) => tags.filter(({ TagId }) => TagId !== id);

/**
 * The institution in whose name a post goes out. Without the right to post for it, the post counts as the member's own.
 */
function speakerOf({ data: { RepGroupId = '' } }: SentPost, { group }: RootState) {
  return isNoModerator(group.pages[RepGroupId]?.groupDetail) ? undefined : RepGroupId || undefined;
}

/**
 * The post that is being written. It comes back unchanged after it failed, or after a sign-out or a notification closed
 * the composer.
 */
export function useDraft(repGroupId: string | undefined, beginAnew: () => void) {
  const isOver = useRef(false);
  const ending =
    <Given extends unknown[], Result>(end: (...given: Given) => Result) =>
    (...given: Given) => {
      isOver.current = true;
      return end(...given);
    };
  const { getState, dispatch } = useStore<RootState>();
  const [{ userId, CurrentGroupId }] = useState(() => getState().users);
  const [failed] = useState(() => unsentPosts.get(userId)?.find((post) => speakerOf(post, getState()) === repGroupId));
  useEffect(() => {
    if (failed) takeUnsent(userId, failed);
    dispatch(getHashTag());
  }, [dispatch, failed, userId]);

  const [pictures, setPictures] = useState(() => (failed?.images ?? []).map(asPicked));
  const [preview, setPreview] = useState<LinkPreview>();
  const hasPictures = pictures.length > 0;
  const post = useWrittenPost(repGroupId, { failed, hasPictures, beginAnew: ending(beginAnew) });
  const { text, ...written } = post.written;
  const { url, tags } = written;

  // The first tags that arrive are offered; later ones would move what the member is about to press.
  const known = useSelector(({ feeds }: RootState) => feeds.hashTags);
  const [offered, setOffered] = useState<readonly TagLabel[]>([]);
  if (!offered.length && known.length) setOffered(known);

  const draft: Draft = { ...written, postText: text.trim(), pictures, preview, repGroupId };
  const newest = useNewest(draft);
  useEffect(
    () => () => {
      const { postText, pictures: picked } = newest.current;
      if (isOver.current || (!postText && !picked.length)) return;
      keepDraft(userId, toPost(newest.current, CurrentGroupId));
    },
    [newest, userId, CurrentGroupId],
  );
  return {
    draft,
    failed,
    text,
    setText: (typed: string) => post.change({ text: typed }),
    send: ending(post.send),
    giveUp: ending(post.giveUp),
    setPictures,
    setPreview,
    setArea: (area: FeedArea) => post.change({ area }),
    offered: offered.filter(({ TagId }) => !pick(tags, TagId).length),
    setLink(link: string) {
      // Its preview is there already and is not loaded again.
      if (link === url) return;
      post.change({ url: link });
      setPreview(undefined);
    },
    addTag: (id: string) => post.change({ tags: [...tags, ...pick(offered, id)] }),
    removeTag(id: string) {
      post.change({ tags: without(tags, id) });
      setOffered([...without(offered, id), ...pick(tags, id)]);
    },
  };
}
