import { useEffect, useRef, useState } from 'react';
import { useSelector, useStore } from 'react-redux';
import { getHashTag, type SentPost } from '../../../state/feeds/actions';
import { FeedArea } from '../../../state/feeds/feedEnums';
import type { LinkPreview } from '../../../state/feeds/feedItem';
import { keepDraft, takeUnsent, unsentPosts } from '../../../state/feeds/unsentPosts';
import { isNoModerator } from '../../../state/group/groupPage';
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

  const { text, setText, send, giveUp } = usePostText(repGroupId, failed, ending(beginAnew));
  const [pictures, setPictures] = useState(() => (failed?.images ?? []).map(asPicked));
  const [url, setUrl] = useState(failed?.data.Url ?? '');
  const [preview, setPreview] = useState<LinkPreview>();
  // A post for the members of one institution must not go to the members of another.
  const [area, setArea] = useState(failed?.data.RepGroupId === repGroupId ? areaOf(failed?.data) : FeedArea.public);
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
      if (isOver.current || (!postText && !picked.length)) return;
      keepDraft(userId, toPost(newest.current, CurrentGroupId));
    },
    [newest, userId, CurrentGroupId],
  );
  return {
    draft,
    failed,
    text,
    setText,
    send: ending(send),
    giveUp: ending(giveUp),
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
