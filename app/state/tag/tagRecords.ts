import type { NameByLanguage } from '../../services/translations/byLanguage';

/** A tag as items, the composer's lookup and related tags name it. */
export interface TagLabel {
  TagId: string;
  TagName?: NameByLanguage;
  TagType?: string;
}

/** A tag that the server recommends. */
export interface HotTag extends TagLabel {
  Description?: NameByLanguage;
  IconFileNames?: NameByLanguage;
  Following?: boolean;
}

/** The whole record of a tag, as its own page shows it. */
export interface Tag {
  kqvId: string;
  Name?: NameByLanguage;
  Description?: NameByLanguage;
  IconFileNames?: NameByLanguage;
  BackgroundFileNames?: NameByLanguage;
  RelatedTags?: TagLabel[];
}

export interface FollowedTag {
  FollowedByMe: boolean;
  Type: string;
  Tag: Tag;
}

/** A tab of the home feed. The first is the main feed itself, every other one a tag. */
export interface HomeTab {
  Name: string;
  TagId: string;
  DisplayText?: NameByLanguage;
}

/** A kind of medical case; editors may give it the form of a spot's entry. */
export interface MedicalCaseTag extends Partial<TagLabel> {
  kqvId?: string;
  id?: string;
  Title?: NameByLanguage;
  RouteData?: { TagId?: string };
}

export interface TagDetails {
  Tag?: Tag;
  FollowingTag?: boolean;
}
export type TagCounts = Partial<Record<'Article' | 'Post' | 'Opportunity' | 'Course' | 'Guide', number>>;
