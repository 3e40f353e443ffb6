/*
 * Gives one account bookmarks of feed articles, courses, guides, opportunities and words. The ids
 * are first gathered by entity type and then stored in reverse, so that a list that reverses them
 * again shows them as gathered. The account and the collections read here must be filled before
 * this runs.
 */
import { FeedEntityType } from '../../app/state/feeds/feedEnums';
import { HOUR } from '../../app/utils/timeSpans';
import { courses, guides } from '../academy/lessons';
import { accounts } from '../accounts/accounts';
import { academies, contentOf } from '../customAcademies/academies';
import { canSee, feedItems } from '../feeds/feedItems';
import { words } from '../medicalEnglish/words';
import { opportunities } from '../opportunities/opportunities';
import { bookmarks } from './bookmarks';

const MOST_ARTICLES = 45;
const MOST_OTHERS = 4;

/** The first sample member has bookmarks of every kind, one of them of something that is gone. */
export function addSampleBookmarks() {
  const reader = accounts.get('lin-yue')!;
  // `first` puts ids found in an academy ahead of the rest. With a, b, c, d and only c in an
  // academy, it gives c, a, b, c, which the set further down reduces to three bookmarks.
  const inAcademies = new Set(academies.all().flatMap((academy) => [...contentOf(academy)]));
  const first = (ids: string[]) =>
    ids
      .filter((id) => inAcademies.has(id))
      .concat(ids)
      .slice(0, MOST_OTHERS);
  const ids = {
    Article: feedItems
      .filter((item) => item.content.EntityType === FeedEntityType.Article && canSee(reader, item))
      .map(({ id }) => id)
      .slice(0, MOST_ARTICLES),
    Course: first(courses.all().map(({ summary }) => summary.kqvId)),
    Guide: ['guide-withdrawn', ...first(guides.all().map(({ summary }) => summary.kqvId))],
    Opportunity: first(opportunities.all().map(({ summary }) => summary.kqvId)),
    MedWord: words
      .all()
      .slice(0, MOST_OTHERS)
      .map(({ kqvId }) => kqvId),
  };
  for (const [EntityType, entityIds] of Object.entries(ids)) {
    // The last one is the newest.
    for (const [place, EntityId] of [...new Set(entityIds)].reverse().entries()) {
      // Type and place make the id, so a second run uses the same ids again. Place 0 is dated 45
      // hours back, place 44 one hour back.
      const id = `bookmark-${EntityType}-${place}`;
      bookmarks.put(id, {
        id,
        at: Date.now() - (MOST_ARTICLES - place) * HOUR,
        memberId: reader.id,
        EntityId,
        EntityType,
        isForPatients: false,
      });
    }
  }
}
