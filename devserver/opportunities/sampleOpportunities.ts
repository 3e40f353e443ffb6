import type { OpportunityStatus } from '../../app/state/opportunity/opportunityTypes';
import { CONFERENCE } from '../../app/state/opportunity/opportunityTypes';
import { DAY } from '../../app/utils/timeSpans';
import { institutionSummary } from '../groups/institutions';
import { specialtyEntries } from '../people/departments';
import { opportunities } from './opportunities';
import { hospitalOffers } from './samples/hospitalOffers';
import { meetingsAndMore } from './samples/meetingsAndMore';

/** One opportunity in both languages; `lang` is the one in which it was written. */
export interface SampleOpportunity {
  id: string;
  type: string;
  by?: string;
  lang: 'en' | 'zh' | 'und';
  title: [en: string, zh: string];
  about: [en: string, zh: string];
  tags: string[];
  startsInDays?: number;
  days?: number;
  /** How many are wanted, and how many places are taken. */
  places?: [wanted: number, taken: number];
  /** Without specialties, the opportunity is open to all. */
  specialties?: string[];
  picture?: string;
  status?: OpportunityStatus;
}

const NOON = DAY / 2;

/** Noon is on the same day in both countries. */
const dayAfter = (days: number) => {
  const today = Math.floor(Date.now() / DAY) * DAY;
  return new Date(today + days * DAY + NOON).toISOString();
};

function addOpportunity(offer: SampleOpportunity, index: number) {
  const { id: kqvId, type: Name, by, lang, title, about, startsInDays, days = 0, places = [], status } = offer;
  const Institution = institutionSummary(by);
  const isChinese = lang === 'zh';
  const [en, zh] = title;
  const publishedAt = Date.now() - (index * 2 + 1) * DAY;
  opportunities.put(kqvId, {
    titles: { en, zh },
    tagIds: offer.tags,
    status,
    createdAt: publishedAt - DAY,
    publishedAt: status === 'Draft' ? undefined : publishedAt,
    content: about[Number(isChinese)],
    contentLang: lang,
    translation: about[Number(!isChinese)],
    specialtyIds: offer.specialties ?? specialtyEntries().map(({ kqvId: specialty }) => specialty),
    picture: offer.picture,
    summary: {
      kqvId,
      Title: isChinese ? zh : en,
      TitleLang: lang,
      Type: { Name },
      Institution,
      Country: Institution?.Country,
      // The editor leaves the state empty for a city that belongs to none.
      State: Institution?.State ?? {},
      City: Institution?.City,
      StartDate: startsInDays === undefined ? undefined : dayAfter(startsInDays),
      EndDate: startsInDays === undefined ? undefined : dayAfter(startsInDays + Math.max(0, days - 1)),
      NumberWanted: places[0],
      NumberFulfilled: places[1],
      Duration: Name === CONFERENCE ? undefined : days,
    },
  });
}

export const addSampleOpportunities = () => [...hospitalOffers, ...meetingsAndMore].forEach(addOpportunity);
