/*
 * Stores the tags and shapes them into the records that clients receive: a short label, a list
 * entry with the account's follow state, and a full record with related tags.
 */
import type { NameByLanguage } from '../../app/services/translations/byLanguage';
import type { HotTag, Tag, TagLabel } from '../../app/state/tag/tagRecords';
import { Refusal } from '../handlers';
import { followsOf } from '../people/follows';
import { collection } from '../records';

interface StoredTag {
  id: string;
  name: NameByLanguage;
  description: NameByLanguage;
  type: string;
  /** The tag's pictures are named after the icon. */
  icon: string;
  /**
   * Ids of other tags; `tagRecord` skips those that are not stored.
   */
  related: string[];
}

export const tags = collection<StoredTag>('tag');

/**
 * Both languages share one picture file.
 */
const pictures = (file: string): NameByLanguage => ({ en: file, zh: file });

/**
 * Returns undefined for an unknown id, so callers can drop it with `?? []`.
 */
export function tagLabel(id: string): TagLabel | undefined {
  const tag = tags.get(id);
  return tag && { TagId: id, TagName: tag.name, TagType: tag.type };
}

export const hotTagFor = (accountId: string, { id, name, description, type, icon }: StoredTag): HotTag => ({
  TagId: id,
  TagName: name,
  TagType: type,
  Description: description,
  IconFileNames: pictures(`tag-${icon}.png`),
  Following: followsOf(accountId).tags.includes(id),
});

export const tagRecord = ({ id, name, description, icon, related }: StoredTag): Tag => ({
  kqvId: id,
  Name: name,
  Description: description,
  IconFileNames: pictures(`tag-${icon}.png`),
  BackgroundFileNames: pictures(`tag-${icon}-ground.png`),
  RelatedTags: related.flatMap((relatedId) => tagLabel(relatedId) ?? []),
});

/**
 * Needs an exact match with either name, including upper and lower case.
 */
export const tagNamed = (name: string | undefined) => tags.find((tag) => tag.name.zh === name || tag.name.en === name);

/**
 * For callers that cannot go on without the tag.
 */
export function theTag(id: string | undefined) {
  const tag = tags.get(id);
  if (!tag) throw new Refusal('This topic does not exist any more.', '该话题已不存在。');
  return tag;
}
