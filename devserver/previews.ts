import type { CourseSummary } from '../app/state/academy/courseSummary';
import type { GuideSummary } from '../app/state/academy/guideSummary';
import type { FeedItem } from '../app/state/feeds/feedItem';
import type { InstitutionSummary } from '../app/state/group/institution';
import type { MedWord } from '../app/state/medicalEnglish/medWord';
import type { OpportunitySummary } from '../app/state/opportunity/opportunitySummary';
import { courses, guides } from './academy/lessons';
import type { Account } from './accounts/accounts';
import { canSee, feedItemFor, feedItems } from './feeds/feedItems';
import { institutionSummary } from './groups/institutions';
import { Refusal } from './handlers';
import { wordRow, words } from './medicalEnglish/words';
import { isClosed, opportunities } from './opportunities/opportunities';

interface Previews {
  Article: FeedItem;
  Course: CourseSummary;
  Guide: GuideSummary;
  Opportunity: OpportunitySummary;
  MedWord: MedWord;
  Group: InstitutionSummary;
}
export type PreviewKind = keyof Previews;

const readers: { [Kind in PreviewKind]: (id: string, reader?: Account) => Previews[Kind] | undefined } = {
  Article(id, reader) {
    const item = feedItems.get(id);
    return item && reader && canSee(reader, item) ? feedItemFor(reader, item) : undefined;
  },
  Course: (id) => courses.get(id)?.summary,
  Guide: (id) => guides.get(id)?.summary,
  Opportunity(id) {
    const opportunity = opportunities.get(id);
    return opportunity && !isClosed(opportunity) ? opportunity.summary : undefined;
  },
  MedWord(id) {
    const word = words.get(id);
    return word && wordRow(word);
  },
  Group: institutionSummary,
};

/**
 * What bookmarks and cards in chats show of a thing: its row in the lists of its kind. An article needs its reader.
 * Missing when the thing is gone or the kind has no preview.
 */
export const previewOf = <Kind extends PreviewKind>(kind: Kind, id: string, reader?: Account) =>
  readers[kind]?.(id, reader);

export function thePreview<Kind extends PreviewKind>(kind: Kind, id: string, reader?: Account) {
  const preview = previewOf(kind, id, reader);
  if (!preview) throw new Refusal('This item has been removed.', '该内容已被删除。');
  return preview;
}
