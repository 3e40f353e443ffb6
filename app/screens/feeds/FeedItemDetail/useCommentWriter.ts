import { useMemo, useRef, useState } from 'react';
import { useStore } from 'react-redux';
import { authDecorator } from '../../../navigations/authDecorator';
import type { Language } from '../../../services/constants/locale';
import { serverTime } from '../../../services/api/http';
import { analytics } from '../../../services/analytics';
import { strings } from '../../../services/translations';
import { inEitherLanguage } from '../../../services/translations/byLanguage';
import { getOwnSummary } from '../../../state/accounts/ownSummary';
import { addComment } from '../../../state/feeds/actions';
import type { FeedComment } from '../../../state/feeds/feedComment';
import { CreatorType, FeedEntityType, Lang } from '../../../state/feeds/feedEnums';
import type { FeedItem } from '../../../state/feeds/feedItem';
import { groupCommentPost } from '../../../state/group/actions';
import type { GroupDetail } from '../../../state/group/groupDetail';
import type { RootState } from '../../../state/rootReducer';
import { useKeptText } from '../../../utils/useKeptText';

/** The comment as it will be, for the time until the server has answered. */
function previewOf(state: RootState, Text: string, answered: FeedComment | undefined, group?: Partial<GroupDetail>) {
  const { kqvId: Id = '', GroupName, Name, LogoFilename, LogoVersion } = group ?? {};
  const { CommentorType, Institution, MemberId, DisplayName } = answered ?? {};
  const answersInstitution = CommentorType === CreatorType.Institution;
  const preview: FeedComment = {
    ...getOwnSummary(state),
    kqvId: `sending-${Date.now()}`,
    CommentorType: group ? CreatorType.Institution : CreatorType.Individual,
    Institution: group ? { Id, Name: Name ?? GroupName, LogoFilename, LogoVersion } : undefined,
    CreatedDate: new Date(serverTime()).toISOString(),
    Text,
    TextLang: Lang.und,
    ...(answered && {
      EntityType: 'Comment',
      PreCommentor: answersInstitution
        ? { InstitutionId: Institution?.Id, InstitutionName: Institution?.Name }
        : { MemberId, DisplayName },
    }),
  };
  return preview;
}

/** How long after sending a tap may still be meant for the send button, which is gone by then, in milliseconds. */
const SECOND_TAP_TIME = 400;

interface Options {
  item: FeedItem;
  /** The institution in whose name its moderators comment. */
  gId?: string;
  language: Language;
  onSend: (CommentCount: number) => void;
}

/** The bar in which the member comments on the item, or answers a comment. */
export function useCommentWriter({ item, gId, language, onSend }: Options) {
  const store = useStore<RootState>();
  const [isWriting, setWriting] = useState(false);
  const [group] = useState(() => {
    const opener = gId ? store.getState().group.pages[gId]?.groupDetail : undefined;
    return opener?.CanDoList?.Maintain ? opener : undefined;
  });
  const inGroupsName = Boolean(group);
  /** What was begun in one name must not go out in the other. */
  const speaker = group ? `${gId}.` : '';
  /**
   * The answered comment is kept like the text. Otherwise the text could go out as a plain comment, or to somebody
   * else.
   */
  const kept = useKeptText(`answered.${speaker}${item.FeedItemId}`);
  const answered = useMemo(() => (kept.text ? (JSON.parse(kept.text) as FeedComment) : undefined), [kept.text]);
  const sentAt = useRef(-Infinity);

  const open = (comment?: FeedComment) => {
    kept.setText(comment ? JSON.stringify(comment) : '');
    setWriting(true);
  };
  const isOwn = ({ CommentorType, UserId }: FeedComment) =>
    CommentorType === CreatorType.Institution
      ? inGroupsName
      : !inGroupsName && UserId === store.getState().users.userId;

  /** The request with which the text is sent. */
  const toRequest = (Text: string) => {
    sentAt.current = performance.now();
    const { FeedItemId, EntityType, CommentCount = 0 } = item;
    const comment = { Text, FeedItemId, CommentId: answered?.kqvId ?? '' };
    const preview = previewOf(store.getState(), Text, answered, group);
    onSend(CommentCount + 1);
    const isArticle = EntityType === FeedEntityType.Article;
    analytics.onWrapperAttrEvent(isArticle ? 'tap_comment_Article' : 'tap_comment_Post', FeedItemId);
    return group
      ? groupCommentPost({ ...comment, RepGroupId: group.kqvId ?? '' }, preview)
      : addComment(comment, preview);
  };

  const nameOf = ({ CommentorType, Institution, DisplayName }: FeedComment) =>
    inEitherLanguage(CommentorType === CreatorType.Institution ? Institution?.Name : DisplayName, language);

  return {
    isWriting,
    close: () => setWriting(false),
    hasJustSent: () => performance.now() - sentAt.current < SECOND_TAP_TIME,
    /** Goes on with an answer that was begun, and else begins a plain comment. */
    write: (isBegun: boolean) => authDecorator(() => open(isBegun ? answered : undefined))(),
    /** Members do not answer themselves: after an own comment this starts a plain one. */
    answer: (comment: FeedComment) => open(isOwn(comment) ? undefined : comment),
    answered,
    /** Under which the text is kept. */
    textKey: answered ? `answer.${speaker}${answered.kqvId}` : `comment.${speaker}${item.FeedItemId}`,
    placeholder: answered ? strings('feeds.reply_to', { name: nameOf(answered) }) : strings('feeds.say_something'),
    toRequest,
  };
}
