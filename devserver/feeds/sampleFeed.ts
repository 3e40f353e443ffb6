import { randomUUID } from 'node:crypto';
import { COPYRIGHT_TYPE, FeedEntityType } from '../../app/state/feeds/feedEnums';
import type { FeedItem } from '../../app/state/feeds/feedItem';
import { HOUR } from '../../app/utils/timeSpans';
import { courses, guides } from '../academy/lessons';
import { type Account, accounts } from '../accounts/accounts';
import { sampleMeetup } from '../meetups/sampleMeetups';
import { wordRow, words } from '../medicalEnglish/words';
import { opportunities } from '../opportunities/opportunities';
import { isExpert, summaryOf } from '../people/members';
import { SAMPLE_MEMBERS } from '../people/samplePeople';
import { chances } from '../pictures/brush';
import { articleHtml } from './articleHtml';
import { feedItems, isoTime, type Like, type StoredComment, type StoredItem, type WrittenText } from './feedItems';
import { chineseArticles } from './samples/chineseArticles';
import { clinicPosts } from './samples/clinicPosts';
import { cornerPosts } from './samples/cornerPosts';
import { englishArticles } from './samples/englishArticles';
import type { SampleArticle } from './samples/sampleArticle';
import type { SampleComment, SamplePost } from './samples/samplePost';
import { sampleReposts } from './samples/sampleReposts';
import { fellowshipArticles } from './samples/fellowshipArticles';
import { seriesArticles } from './samples/seriesArticles';

const FOLDER = 'halvora';

const before = (hours: number) => Date.now() - hours * HOUR;
const dateBucket = (at: number) => new Date(at).toISOString().slice(0, 10).replace(/-0/g, '-');

/** Members write in the language of their country; the other one is the translation. */
function inOwnLanguage(memberId: string, en: string, zh: string): WrittenText {
  const isAmerican = accounts.get(memberId)?.profile.AppCountry === 'USA';
  return isAmerican ? { text: en, lang: 'en', translations: { zh } } : { text: zh, lang: 'zh', translations: { en } };
}

/** These members like few items. The first members still find something to like, and an expert's like stays special. */
const isSparing = (account: Account) => isExpert(account) || SAMPLE_MEMBERS.some((id) => id === account.id);

/** The likes of `count` members, each at some time since the item was posted. */
function likesOf(id: string, author: string | undefined, at: number, count: number): Like[] {
  const chance = chances(`${id} likes`);
  const others = accounts.filter((account) => account.id !== author);
  const order = others
    .map((account) => ({ memberId: account.id, place: chance() + Number(isSparing(account)) * 0.7 }))
    .sort((one, other) => one.place - other.place);
  return order.slice(0, count).map(({ memberId }) => ({ memberId, at: at + chance() ** 2 * (Date.now() - at) }));
}

function commentsOf(at: number, comments: readonly SampleComment[] = []): StoredComment[] {
  const written: StoredComment[] = [];
  const pause = (Date.now() - at) / (comments.length + 4);
  comments.forEach(([memberId, en, zh, answers], index) => {
    const answered = answers === undefined ? undefined : written[answers];
    written.push({
      id: randomUUID(),
      at: at + (index + 1) * pause,
      memberId,
      answers: answered && { id: answered.id, memberId: answered.memberId },
      ...inOwnLanguage(memberId, en, zh),
    });
  });
  return written;
}

type Sample = Pick<StoredItem, 'id' | 'at' | 'content'> & Partial<StoredItem>;

const addItem = (sample: Sample, likes = 0, comments?: readonly SampleComment[]) =>
  feedItems.put(sample.id, {
    tagIds: [],
    views: 0,
    shares: Math.floor(likes / 8),
    likes: likesOf(sample.id, sample.memberId, sample.at, likes),
    comments: commentsOf(sample.at, comments),
    ...sample,
  });

function addPost(sample: SamplePost, place: number) {
  const { id = `post-${place}`, by, institution, hoursAgo, en, zh, pictures, link, ...post } = sample;
  const at = before(hoursAgo);
  const attachment: Partial<FeedItem> = pictures
    ? { PictureFileNames: pictures, GroupId: FOLDER, DateBucket: dateBucket(at) }
    : link
      ? { Url: link.url, UrlPreview: { title: link.title, description: link.description } }
      : {};
  addItem(
    {
      id,
      at,
      memberId: by,
      institutionId: institution,
      content: { EntityType: FeedEntityType.Post, ...attachment },
      text: inOwnLanguage(by, en, zh),
      tagIds: post.tags ?? [],
      views: post.views,
      featuredAt: post.isFeatured ? at : undefined,
      audience: post.isInternal ? institution : undefined,
    },
    post.likes,
    post.comments,
  );
}

export function addArticle(article: SampleArticle) {
  const at = before(article.hoursAgo);
  const author = summaryOf(article.by)?.DisplayName;
  addItem(
    {
      id: article.id,
      at,
      memberId: article.by ?? 'bai-lu',
      institutionId: article.by ? undefined : 'halvora-editors',
      content: {
        EntityType: FeedEntityType.Article,
        Title: article.title,
        ArticleType: article.by ? COPYRIGHT_TYPE.Original : COPYRIGHT_TYPE.Reprinted,
        HtmlContent: articleHtml(article),
        ContentLang: article.lang,
        CoverImageFileName: article.cover,
        GroupId: FOLDER,
        DateBucket: dateBucket(at),
        Author: article.author ?? author?.[article.lang],
        Source: article.source,
      },
      subjectId: article.about,
      isForPatients: article.isForPatients,
      tagIds: article.tags,
      views: article.views,
      featuredAt: article.isFeatured ? at : undefined,
    },
    article.likes,
    article.comments,
  );
}

/** What editors put into the main feed beside posts and articles, without an author. */
function addEntry(hoursAgo: number, EntityType: FeedItem['EntityType'], content: Partial<FeedItem>) {
  const at = before(hoursAgo);
  addItem({ id: randomUUID(), at, content: { EntityType, ...content }, featuredAt: at });
}

function addCourse(hoursAgo: number, id: string) {
  const { Title, PreviewFileName, BroadCastType, LiveStartDate, LiveEndDate, Protected, Files } =
    courses.get(id)!.summary;
  addEntry(hoursAgo, FeedEntityType.Course, {
    EntityId: id,
    SyncTitle: Title,
    CoverImageFileName: PreviewFileName,
    BroadCastType,
    StartDate: LiveStartDate,
    EndDate: LiveEndDate,
    Protected,
    HasFile: Boolean(Files?.length),
  });
}

function addGuide(hoursAgo: number, id: string) {
  const { Title, Setter } = guides.get(id)!.summary;
  if (typeof Title === 'object' && typeof Setter === 'object') {
    addEntry(hoursAgo, FeedEntityType.Guide, { EntityId: id, SyncTitle: Title, GuideSetter: Setter });
  }
}

function addOpportunity(hoursAgo: number, id: string) {
  const { titles, summary } = opportunities.get(id)!;
  const { StartDate, EndDate, Type } = summary;
  addEntry(hoursAgo, FeedEntityType.Opportunity, {
    EntityId: id,
    SyncTitle: titles,
    OpportunityType: Type?.Name,
    StartDate,
    EndDate,
  });
}

const medal = (en: string, zh: string, icon: string, recipient: string): Partial<FeedItem> => ({
  Recognition: {
    BadgeInfo: { kqvId: icon, Name: { en, zh }, Level: { IconFileName: `badge-${icon}.svg` } },
    Recipient: summaryOf(recipient),
  },
});

function addMeetup(hoursAgo: number, id: string) {
  const { titles, startsAt, endsAt, mainTagId, ...meetup } = sampleMeetup(id);
  addEntry(hoursAgo, FeedEntityType.Meetup, {
    EntityId: id,
    SyncTitle: titles,
    StartDate: isoTime(startsAt),
    EndDate: isoTime(endsAt),
    HourMinuteSelected: meetup.HourMinuteSelected,
    Country: meetup.Country,
    State: meetup.State,
    City: meetup.City,
    IsMainTagMeetup: Boolean(mainTagId),
  });
}

function addEntries() {
  addCourse(1, 'course-older-patients');
  addEntry(3.5, FeedEntityType.LearnStandings, {
    HitTargetUserNumber: 9,
    HitTargetUsers: ['hu-yuting', 'cao-ming', 'ren-shuyi', 'jiang-hao', 'tang-xiaoyu', 'fang-qing'].flatMap(
      (id) => summaryOf(id) ?? [],
    ),
  });
  addGuide(5.5, 'guide-first-evening');
  addOpportunity(8, 'opportunity-spring-meeting');
  const [word, otherWord] = words.all();
  if (word) addEntry(10, FeedEntityType.MedWord, { EntityId: word.kqvId, ...wordRow(word) });
  addEntry(13, FeedEntityType.Recognition, medal('Night Owl', '夜班之星', 'moon-star', 'xu-jiahe'));
  addMeetup(18, 'meetup-blocks');
  addCourse(25, 'course-probe');
  addOpportunity(40, 'opportunity-observership');
  addGuide(43, 'guide-quiet-ward');
  if (otherWord) addEntry(50, FeedEntityType.MedWord, { EntityId: otherWord.kqvId, ...wordRow(otherWord) });
  addEntry(64, FeedEntityType.Recognition, medal('Plain Words', '好好说话', 'message-circle-heart', 'emily-sato'));
  addCourse(70, 'course-neuropathic');
  addMeetup(85, 'meetup-community');
  addGuide(90, 'guide-children');
  addOpportunity(110, 'opportunity-leaflets');
}

export function addSampleFeed() {
  [...clinicPosts, ...cornerPosts].forEach(addPost);
  for (const article of [...englishArticles, ...chineseArticles, ...seriesArticles, ...fellowshipArticles])
    addArticle(article);
  addEntries();
  for (const { by, of, hoursAgo, en, zh, likes, isFeatured } of sampleReposts) {
    const at = before(hoursAgo);
    const text = en && zh ? inOwnLanguage(by, en, zh) : undefined;
    addItem(
      {
        id: randomUUID(),
        at,
        memberId: by,
        content: {},
        text,
        repostOf: of,
        featuredAt: isFeatured ? at : undefined,
        views: likes * 14,
      },
      likes,
    );
  }
}
