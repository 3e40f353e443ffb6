/**
 * A comment in both languages. It is shown in the language of its author, and the other text is the translation. The
 * last field is the index of the earlier comment that it answers.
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
