/*
 * Searches the feed, opportunities, courses, guides, people and organizations, suggests terms, and
 * remembers what each member searched for. A global search builds a matcher from the term and
 * hands it to one function for each section, which filters, cuts out the page and returns the
 * reply for its tab. Suggestions take another path: they match names only and come back in the
 * asker's language. The history is stored apart, by account and kind of search.
 */
import type { FoundMember } from '../../app/state/connection/memberSummary';
import type { GlobalSearchReply } from '../../app/state/search/searchReply';
import { courses, guides } from '../academy/lessons';
import { accounts } from '../accounts/accounts';
import { canSee, feedItemFor, feedItems, isWritten } from '../feeds/feedItems';
import { newestFirst } from '../feeds/feedLists';
import { institutions } from '../groups/institutions';
import type { Handlers, MemberAsker } from '../handlers';
import { publishedOpportunities } from '../opportunities/opportunities';
import { pageOf } from '../paging';
import { isShown, memberSummary, nameOfMember } from '../people/members';
import { blockedBy } from '../people/relations';
import { collection } from '../records';
import { tags } from '../tags/tags';
import { matcher, wordsOf } from './matching';
import { stagedPeople } from './stagedPeople';
import { countSearch } from '../learning/searchTerms';

const PREDICTIONS = 8;
const HISTORY = 10;

type Section = keyof GlobalSearchReply;
type Paged = { skip: number; take: number };
/**
 * Ties each section's function to the reply of the same name, so a section added to the reply type
 * does not compile until it has a search here.
 */
type Search = {
  [Name in Section]: (
    matches: ReturnType<typeof matcher>,
    paging: Paged,
    asker: MemberAsker,
  ) => GlobalSearchReply[Name];
};

/** In the order of the tabs, which is also that of the reply. */
const sections: Search = {
  FeedItem: (matches, paging, { account }) => {
    // Visibility is checked before the page is cut. Done afterwards, hidden items would leave gaps
    // in the pages.
    const found = feedItems.filter(
      (item) =>
        isWritten(item) &&
        matches(item.content.Title, item.text?.text, item.text?.translations, nameOfMember(item.memberId)) &&
        canSee(account, item),
    );
    return { FeedItems: pageOf(newestFirst(found), paging).map((item) => feedItemFor(account, item)) };
  },
  Opportunity: (matches, paging) => ({
    Opportunities: pageOf(
      publishedOpportunities(({ titles, summary }) => matches(titles, summary.Institution?.Name)),
      paging,
    ).map(({ summary }) => summary),
  }),
  Course: (matches, paging) => ({
    Courses: pageOf(
      courses.filter(({ summary }) => matches(summary.Title)),
      paging,
    ).map(({ summary }) => summary),
  }),
  Guide: (matches, paging) => ({
    Guides: pageOf(
      guides.filter(({ summary }) => matches(summary.Title, summary.Setter)),
      paging,
    ).map(({ summary }) => summary),
  }),
  // The asker is renamed to `reader` because `account` below stands for each member who might be
  // found.
  User: (matches, paging, { account: reader }) => {
    const members = accounts
      // Whoever has blocked somebody can still find the way to take that back.
      .filter((account) => isShown(account) && !blockedBy(account.id).includes(reader.id))
      .map((account): FoundMember => Object.assign(memberSummary(account), { Id: account.id, Type: 'Real' as const }));
    const found = [...members, ...stagedPeople].filter(
      ({ DisplayName, Affiliation, Education, Department, Position }) =>
        matches(DisplayName, Affiliation?.Name, Education?.Name, Department?.Name, Position),
    );
    const page = pageOf(found, paging);
    // The page is cut from the joined list, members first, and split only then. With 15 matching
    // members and a page of 20, up to 5 staged people follow, and the next page goes on from
    // there.
    return { Real: page.filter(({ Type }) => Type === 'Real'), Staged: page.filter(({ Type }) => Type === 'Staged') };
  },
  Organization: (matches, paging) => {
    const found = institutions.filter(({ summary: { Name, City, State } }) => matches(Name, City, State));
    return { Organizations: pageOf(found, paging).map(({ summary }) => summary) };
  },
};

/** What can be searched for, by the kind of prediction. */
const predicted: Record<string, () => { en?: string; zh?: string }[]> = {
  // Entries without a name become an empty list, which `flatMap` drops.
  Organization: () => institutions.all().flatMap(({ summary }) => summary.Name ?? []),
  User: () => accounts.filter(isShown).flatMap(({ profile }) => profile.UserPersonal?.DisplayName ?? []),
  Common: () => [
    ...tags.all().map(({ name }) => name),
    ...courses.all().flatMap(({ summary }) => summary.Title ?? []),
    ...predicted.Organization(),
    ...predicted.User(),
  ],
};
// Set afterwards, since the object cannot refer to its own entries while it is being built.
predicted.Member = predicted.User;

const histories = collection<{ terms: string[] }>('search-history');
const historyKey = ({ account }: MemberAsker, type: string) => `${account.id} ${type}`;
const termsOf = (asker: MemberAsker, type: string) => histories.get(historyKey(asker, type))?.terms ?? [];

export const searchHandlers: Handlers = {
  globalSearch({ st, type, skip, take }, asker) {
    // Without a type all sections are searched; an unknown type matches none and gives an empty
    // reply.
    const names = (Object.keys(sections) as Section[]).filter((name) => !type || name === type);
    const found = names.map((name) => [
      name,
      { ...sections[name](matcher(st), { skip, take }, asker), Highlight: wordsOf(st) },
    ]);
    return Object.fromEntries(found) as GlobalSearchReply;
  },
  getSearchPredictions({ st, type }, { language }) {
    // An empty or unknown type falls back to the common names.
    const candidates = (predicted[type || 'Common'] ?? predicted.Common)();
    const matches = matcher(st);
    // The matcher gets the name in all its languages, but only the text in the asker's language is
    // returned. A name without one is left out.
    const texts = candidates.filter((name) => matches(name)).flatMap((name) => name[language] ?? []);
    // Duplicates go before the cut, so they do not use up any of the eight places.
    return { Predictions: [...new Set(texts)].slice(0, PREDICTIONS).map((Text) => ({ Text })) };
  },
  clickGlobalSearchBox: () => undefined,
  clickHotTopic: () => undefined,

  getSearchHistory: ({ SearchType }, asker) => termsOf(asker, SearchType),
  saveSearchTerm({ SearchTerm, SearchType }, asker) {
    if (SearchType === 'UpToDateSearch') countSearch(asker.account.id, SearchTerm);
    // Takes out an earlier entry of the same term, so a repeated search moves to the front: `a, b,
    // c` becomes `c, a, b` after `c`. The comparison is exact, so `Pain` and `pain` are two
    // entries.
    const others = termsOf(asker, SearchType).filter((term) => term !== SearchTerm);
    histories.put(historyKey(asker, SearchType), { terms: [SearchTerm, ...others].slice(0, HISTORY) });
  },
  deleteSearchTerm({ SearchTerm, SearchType }, asker) {
    // Without a term the whole history of this kind is cleared; the other kinds have their own
    // keys and stay.
    const terms = SearchTerm ? termsOf(asker, SearchType).filter((term) => term !== SearchTerm) : [];
    histories.put(historyKey(asker, SearchType), { terms });
  },
};
