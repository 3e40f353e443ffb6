/**
 * A comment in both languages; it is shown in its author's, and translated into the other. The last field answers an
 * earlier one.
 */
export type SampleComment = [by: string, en: string, zh: string, answers?: number];

/** A post in both languages, like its comments. */
export interface SamplePost {
  /** Only for those that something else refers to. */
  id?: string;
  by: string;
  /** Written in the name of an institution, by one who may. */
  institution?: string;
  hoursAgo: number;
  en: string;
  zh: string;
  tags?: string[];
  pictures?: string[];
  link?: { url: string; title: string; description: string };
  /** How many members like it. */
  likes: number;
  views: number;
  comments?: SampleComment[];
  /** In everybody's main feed. */
  isFeatured?: boolean;
  /** Seen by the institution's own people alone. */
  isInternal?: boolean;
}
