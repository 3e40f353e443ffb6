/*
 * Answers the requests about tags: lists, home page tabs, details, search and counts of tagged
 * content. Records come from the tag and disease collections, are shaped by the helpers for tags,
 * and are cut to a page where a list can be long. Ids without a stored tag are mostly dropped by
 * `flatMap` with an empty array instead of failing.
 */
import { HOME_TAB_BAR_TYPE } from '../../app/state/feeds/feedEnums';
import { courses, guides } from '../academy/lessons';
import { taggedItems } from '../feeds/feedLists';
import type { Handlers } from '../handlers';
import { publishedOpportunities } from '../opportunities/opportunities';
import { pageOf } from '../paging';
import { followsOf } from '../people/follows';
import { matcher } from '../search/matching';
import { diseases } from './diseases';
import { caseTags, homeTabTags } from './sampleTags';
import { hotTagFor, tagLabel, tagNamed, tagRecord, tags, theTag } from './tags';

const HOT_TAKE = 50;
const SEARCH_TAKE = 20;

export const tagHandlers: Handlers = {
  getTagLookup: () => ({ Tags: tags.all().flatMap(({ id }) => tagLabel(id) ?? []) }),
  getHomePageTabs: () => [
    { Name: HOME_TAB_BAR_TYPE.Featured, TagId: '', DisplayText: { en: 'Featured', zh: '精选' } },
    ...homeTabTags.flatMap((id) => {
      // A tab whose tag is not stored is left out. Without an English name, the id serves as Name.
      const tag = tags.get(id);
      return tag ? { Name: tag.name.en ?? id, TagId: id, DisplayText: tag.name } : [];
    }),
  ],
  // `Total` counts the whole collection, not the page.
  getHotTag: (paging, { account }) => ({
    Tags: pageOf(tags.all(), paging, HOT_TAKE).map((tag) => hotTagFor(account.id, tag)),
    Total: tags.all().length,
  }),
  // The page is cut from the ids before the labels are looked up, so an unknown id makes it
  // shorter.
  getTagsBySpecialUsage: ({ su, ...paging }) => ({
    Tags: su === 'MedicalCase' ? pageOf(caseTags, paging, HOT_TAKE).flatMap((id) => tagLabel(id) ?? []) : [],
  }),
  // An unknown name gives null, while `getTagDetails` refuses an unknown id.
  getTagDetailByName({ tagName }) {
    const tag = tagNamed(tagName);
    return tag ? tagRecord(tag) : null;
  },
  /** Diseases are found by their code as well; everything else by its name alone. */
  search({ st = '', type, ...paging }) {
    const matches = matcher(st);
    // A blank search text lets everything through, so the full list is paged.
    const isWanted = (...texts: Parameters<typeof matches>) => !st.trim() || matches(...texts);
    const found =
      type === 'Icd'
        ? diseases
            .filter(({ code, TagName }) => isWanted(code, TagName))
            .map(({ TagId, TagName }) => ({ TagId, TagName }))
        : tags.filter(({ name }) => isWanted(name)).flatMap(({ id }) => tagLabel(id) ?? []);
    return { Tags: pageOf(found, paging, SEARCH_TAKE) };
  },
  getTagDetails: ({ tId }, { account }) => ({
    Tag: tagRecord(theTag(tId)),
    FollowingTag: followsOf(account.id).tags.includes(tId),
  }),
  countRelevantDataByTagId({ tId }, { account }) {
    // Works for opportunities, courses and guides alike, since it needs only their `tagIds`.
    const carrying = ({ tagIds }: { tagIds: string[] }) => tagIds.includes(tId);
    return {
      Article: taggedItems(account, [tId], 'Article').length,
      Post: taggedItems(account, [tId], 'Post').length,
      Opportunity: publishedOpportunities(carrying).length,
      Course: courses.filter(carrying).length,
      Guide: guides.filter(carrying).length,
    };
  },
};
