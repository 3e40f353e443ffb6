import type { SampleArticle } from './sampleArticle';

export type Frame = Pick<
  SampleArticle,
  'id' | 'lang' | 'title' | 'cover' | 'hoursAgo' | 'tags' | 'likes' | 'views' | 'by'
>;

export const list = (entries: readonly string[]) => entries.map((entry) => `- ${entry}`).join('\n');

export interface Handout extends Frame {
  opening: string;
  more: string[];
  less: string[];
  /** When to ask for help soon. */
  call: string[];
  closing: string;
}

const handoutHeadings = {
  en: ['More often', 'Less often', 'Talk to your care team soon if'],
  zh: ['多一点', '少一点', '出现这些情况，请尽快联系医生'],
};

export const handoutText = ({ lang, opening, more, less, call, closing }: Handout) => {
  const [moreTitle, lessTitle, callTitle] = handoutHeadings[lang];
  return [
    opening,
    `## ${moreTitle}`,
    list(more),
    `## ${lessTitle}`,
    list(less),
    `## ${callTitle}`,
    list(call),
    closing,
  ].join('\n\n');
};
