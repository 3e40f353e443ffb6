import { FeedEntityType } from '../../app/state/feeds/feedEnums';
import type { AcademyArticle, AcademyExpert, AcademyModule } from '../../app/state/customAcademy/academyRecord';
import { courses, guides } from '../academy/lessons';
import type { Account } from '../accounts/accounts';
import { canSee, feedItemFor, feedItems } from '../feeds/feedItems';
import type { Handlers } from '../handlers';
import { pageOf } from '../paging';
import { summaryOf } from '../people/members';
import { matcher } from '../search/matching';
import { type StoredAcademy, type StoredExpert, type StoredModule, theAcademy } from './academies';

const SUMMARY_LENGTH = 120;
const plainText = (html = '') =>
  html
    .replace(/<[^>]*>/g, ' ')
    .replace(/\s+/g, ' ')
    .trim();

function articleFor(reader: Account, id: string): AcademyArticle | undefined {
  const item = feedItems.get(id);
  if (!item || !canSee(reader, item)) return undefined;
  const article = feedItemFor(reader, item);
  return {
    ...article,
    kqvId: id,
    ContentSummary: article.ContentSummary ?? plainText(article.HtmlContent).slice(0, SUMMARY_LENGTH),
    HtmlContent: undefined,
    OriginalDate: article.CreatedDate,
    ArticleSource: article.Source,
  };
}

function expertFor({ memberId, title, articleId }: StoredExpert): AcademyExpert | undefined {
  const member = summaryOf(memberId);
  return member && { ...member, kqvId: memberId, Title: title, FeedItemId: articleId };
}

const entityTypes: Partial<Record<StoredModule['kind'], string>> = {
  Course: FeedEntityType.Course,
  Guideline: FeedEntityType.Guide,
  Expert: 'User',
};

function itemsOf(reader: Account, { experts }: StoredAcademy, module: StoredModule): { kqvId?: string }[] {
  if (module.kind === 'Expert') return experts.flatMap((expert) => expertFor(expert) ?? []);
  if ('events' in module) return module.events;
  return module.ids.flatMap((id): { kqvId?: string }[] | { kqvId?: string } => {
    if (module.kind === 'Course') return courses.get(id)?.summary ?? [];
    if (module.kind === 'Guideline') return guides.get(id)?.summary ?? [];
    return articleFor(reader, id) ?? [];
  });
}

const moduleFor = (reader: Account, academy: StoredAcademy, module: StoredModule) =>
  ({
    ContentType: module.kind,
    Name: module.name,
    Content: itemsOf(reader, academy, module).map((item) => ({
      ...item,
      IsNew: module.newIds?.includes(item.kqvId ?? '') ?? false,
    })),
    // Without a length all are shown; null would show none.
    ...(module.length !== undefined && { Length: module.length }),
    HasMore: Boolean(module.hasMore),
    ShowNewLabel: Boolean(module.newIds),
    TagIds: module.tagIds,
    EntityType: entityTypes[module.kind] ?? FeedEntityType.Article,
  }) as AcademyModule;

export const customAcademyHandlers: Handlers = {
  getAcademy(query, { account }) {
    const academy = theAcademy(query);
    return { ...academy.record, ContentList: academy.modules.map((module) => moduleFor(account, academy, module)) };
  },
  getAcademyExperts({ aId, st = '', ...paging }) {
    const matches = matcher(st);
    const experts = theAcademy({ aId }).experts.flatMap((expert) => expertFor(expert) ?? []);
    const found = experts.filter(
      ({ DisplayName, Title, Affiliation }) => !st.trim() || matches(DisplayName, Title, Affiliation?.Name),
    );
    return pageOf(found, paging);
  },
};
