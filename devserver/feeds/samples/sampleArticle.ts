import type { SampleComment } from './samplePost';

/**
 * An article in one language. Its text is in paragraphs, with "## " before a heading, "- " before entries and "> "
 * before a quotation.
 */
export interface SampleArticle {
  id: string;
  lang: 'en' | 'zh';
  title: string;
  text: string;
  cover: string;
  hoursAgo: number;
  tags: string[];
  /** A member of the house wrote it; without one, it comes from elsewhere. */
  by?: string;
  author?: string;
  source?: string;
  /** The member whom it portrays. */
  about?: string;
  likes: number;
  views: number;
  comments?: SampleComment[];
  isFeatured?: boolean;
  /** Doctors may hand it to their patients. */
  isForPatients?: boolean;
}
