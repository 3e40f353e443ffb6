/*
 * Looks up whether a bookmark, a seat in a course, a phrase or the removal of a phrase is in
 * place. No time is compared, since it does not matter when something that exists only once was
 * added.
 */
import { api } from '..';
import { PHRASE_TAKE } from '../../../state/chat/chatConstants';
import type { QuickPhrase } from '../../../state/patientMessages/careChat';
import type { NameByLanguage } from '../../translations/byLanguage';
import type { NewBookmark } from '../endpoints/feeds';
import { holds } from './holds';

/** Things that a member can keep only once. */

const NEWEST = 20;

/**
 * A bookmark for patients is read from the course or feed item itself, which carries its id.
 * Others are searched among the newest 20 of their type.
 */
async function bookmarkIdOf({ EntityId, EntityType, PatientResource }: NewBookmark) {
  if (!PatientResource) {
    const newest = await api.getBookmarks({ et: EntityType, skip: 0, take: NEWEST });
    return newest?.find((bookmark) => bookmark.EntityId === EntityId)?.kqvId;
  }
  const isCourse = EntityType === 'Course';
  const kept = await (isCourse ? api.browse({ cId: EntityId }) : api.getFeedItemDetailInfo({ fId: EntityId }));
  return kept?.PatientResourceBookmarkId;
}
export async function bookmark(added: NewBookmark): Promise<{ kqvId: string } | undefined> {
  const kqvId = await bookmarkIdOf(added);
  return kqvId ? { kqvId } : undefined;
}

export const seat = async ({ EntityId }: { EntityId: string }): Promise<boolean | undefined> =>
  (await api.browse({ cId: EntityId })).IsSubscribed;

const phrases = async () => (await api.getPhrases({ skip: 0, take: PHRASE_TAKE })).Phrases;

/**
 * Only the languages that were sent are compared: a phrase sent in English also matches one that
 * holds a Chinese text besides.
 */
export const phrase = async (sent: { Text: NameByLanguage }): Promise<QuickPhrase | undefined> =>
  (await phrases())?.find((held) => holds(held, sent));
/** The member's own phrases come first, so one that still exists would be on this page. */
export const removedPhrase = async ({ PhraseId }: { PhraseId: string }): Promise<boolean | undefined> =>
  (await phrases())?.every(({ kqvId }) => kqvId !== PhraseId);
