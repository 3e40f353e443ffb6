import type { NameByLanguage } from '../../app/services/translations/byLanguage';
import type { SpotEvent } from '../../app/state/feeds/spotEvent';
import { banner, course, entry, type Route } from '../featured/spotEntries';
import { spots } from '../featured/spots';
import { both, type Texts } from '../texts';
import { academies, type StoredExpert, type StoredModule } from './academies';

/** The tab "Residency" shows this one. */
const RESIDENCY_ACADEMY = '00000000-0000-4000-8000-000000000001';

const file = (name: string): NameByLanguage => ({ en: name, zh: name });

const top = banner('AcademyBanner');
const middle = banner('AcademyBanner2');
const tile = (name: string, route: Route, title: Texts): SpotEvent => ({
  ...entry('FeaturedContent', name, route, title, undefined, [`${name}.en.png`, `${name}.zh.png`]),
  TagName: both(title),
});

const banners: Record<string, SpotEvent[]> = {
  AcademyBanner: [
    top(
      'nerve-week',
      ['guideListWithTopic', { TagId: 'pain-medicine' }],
      ['Guidelines on one page', '一页纸指南'],
      ['Print, fold, put in your pocket', '打印、折好、放进口袋'],
    ),
    top(
      'ultrasound-evening',
      ['conferenceDetail', { kqvId: 'meetup-blocks' }],
      ['Blocks, live on screen', '阻滞现场演示'],
      ['An evening in Shanghai', '相约上海'],
    ),
    // Leads to the medicine library, which store reviewers do not see.
    top(
      'medicine-shelf',
      ['selectMedicine'],
      ['Doses at a glance', '剂量一目了然'],
      ['The medicine library', '药品库'],
    ),
  ],
  AcademyBanner2: [
    middle(
      'research-paper',
      course('course-paper'),
      ['A paper in twenty minutes', '二十分钟读完一篇论文'],
      ['Three clips for the way home', '回家路上看三段'],
    ),
  ],
  FeaturedContent: [
    tile('headache-diary', ['tagPageList', { TagId: 'headache' }], ['Headache diary', '头痛日记']),
    tile('walk-steps-home', ['courseListWithTag', { TagId: 'rehabilitation' }], ['Walking again', '重新行走']),
    tile('night-calm', ['guideItemList', { kqvId: 'sleep' }], ['Quiet nights', '安静的夜晚']),
  ],
};

const painExperts: StoredExpert[] = [
  { memberId: 'gu-mingzhe', title: both(['Chair', '主任委员']), articleId: 'article-gu-mingzhe' },
  { memberId: 'claire-moreau', title: both(['Advisor', '顾问']), articleId: 'article-creaking-door' },
  { memberId: 'shen-ruolan', title: both(['Member', '委员']), articleId: 'article-children-needle' },
  // Nobody has written about her yet.
  { memberId: 'luo-cheng', title: both(['Member', '委员']) },
  { memberId: 'daniel-okafor', title: both(['Member', '委员']), articleId: 'article-floor' },
];

const painModules: StoredModule[] = [
  { kind: 'AcademyBanner', name: both(['', '']), events: banners.AcademyBanner },
  { kind: 'Expert', name: both(['Expert Committee', '专家委员会']), length: 4, hasMore: true },
  {
    kind: 'OfficialUpdates',
    name: both(['Official Updates', '官方动态']),
    ids: ['article-report-letter', 'article-clothes-line', 'article-good-question'],
    newIds: ['article-report-letter'],
    tagIds: ['communication'],
    hasMore: true,
  },
  { kind: 'FeaturedContent', name: both(['Featured', '精选内容']), events: banners.FeaturedContent },
  {
    kind: 'Surgery',
    name: both(['Pain Surgeries', '疼痛手术']),
    ids: ['article-block-drawing', 'article-first-evening'],
    tagIds: ['regional-blocks'],
    hasMore: true,
  },
  {
    kind: 'MedicalCase',
    name: both(['Medical Cases', '病例讨论']),
    ids: ['article-case-orchestra', 'article-tin-box', 'article-floor'],
    length: 2,
    tagIds: ['case-reports'],
    hasMore: true,
  },
  {
    kind: 'Course',
    name: both(['Videos', '视频课程']),
    ids: ['course-probe', 'course-neuropathic', 'course-headache-diary'],
    newIds: ['course-headache-diary'],
    tagIds: ['neurology'],
    hasMore: true,
  },
  { kind: 'AcademyBanner2', name: both(['', '']), events: banners.AcademyBanner2 },
  {
    kind: 'Guideline',
    name: both(['Guidelines', '指南']),
    ids: ['guide-neuropathic', 'guide-first-visit', 'guide-headache-emergency'],
    newIds: ['guide-neuropathic', 'guide-first-visit'],
    tagIds: ['pain-medicine'],
    hasMore: true,
  },
  {
    kind: 'MedicineFrontier',
    name: both(['Frontiers', '前沿进展']),
    ids: ['article-creaking-door', 'article-sleep-ward', 'article-night-handover'],
    tagIds: ['sleep'],
    hasMore: true,
  },
];

const residencyModules: StoredModule[] = [
  {
    kind: 'OfficialUpdates',
    name: both(['For Residents', '规培动态']),
    ids: ['article-night-handover', 'article-good-question', 'article-fellowship-first-week'],
    newIds: ['article-night-handover'],
    tagIds: ['night-shift'],
    hasMore: true,
  },
  {
    kind: 'Course',
    name: both(['Basics on Video', '基础课程']),
    ids: ['course-plain-words', 'course-paper', 'course-probe'],
    tagIds: ['communication'],
    hasMore: true,
  },
  {
    kind: 'Guideline',
    name: both(['Guidelines', '指南']),
    ids: ['guide-headache-emergency', 'guide-blocks-safety', 'guide-children'],
    tagIds: ['emergency'],
    hasMore: true,
  },
  {
    kind: 'MedicalCase',
    name: both(['Case of the Week', '每周病例']),
    ids: ['article-tin-box', 'article-case-orchestra'],
    tagIds: ['case-reports'],
    hasMore: true,
  },
];

export function addSampleAcademies() {
  for (const [code, events] of Object.entries(banners)) spots.put(code, { events });
  academies.put('academy-pain', {
    record: {
      kqvId: 'academy-pain',
      Name: both(['Pain Academy', '疼痛学院']),
      Description: both(['From the first visit to the last follow-up', '从初诊到随访，一路同行']),
      Url: 'https://www.who.int/health-topics',
      BackgroundFile: { app: 'academy-zap-ground.png' },
      ShareImage: file('academy-zap.png'),
      Subscription: {
        Enabled: true,
        TagId: 'pain-medicine',
        DisplayText: both([
          'Subscribe, and we tell you when there is something new on pain.',
          '订阅后，疼痛领域有新内容时会第一时间通知您。',
        ]),
      },
      Bookmark: {
        Title: both(['My Pain Library', '我的疼痛资料库']),
        Description: both(['Kept for later', '收藏备查']),
        Image: 'academy-bookmark.png',
        PageName: both(['My Pain Library', '我的疼痛资料库']),
        PageInfo: both(['Here is what you have bookmarked in the Pain Academy.', '这里是您在疼痛学院收藏的内容。']),
      },
    },
    experts: painExperts,
    modules: painModules,
  });
  academies.put(RESIDENCY_ACADEMY, {
    record: {
      kqvId: RESIDENCY_ACADEMY,
      Name: both(['Residency', '规培学院']),
      Description: both(['For the years that everybody remembers', '献给谁都忘不了的那几年']),
      BackgroundFile: { app: 'academy-graduation-cap-ground.png' },
      Subscription: { Enabled: true, TagId: 'night-shift' },
    },
    experts: [],
    modules: residencyModules,
  });
  academies.put('academy-sleep', {
    record: {
      kqvId: 'academy-sleep',
      Name: both(['Sleep Academy', '睡眠学院']),
      Description: both(['Opening soon', '即将开放']),
      BackgroundFile: { app: 'academy-moon-ground.png' },
    },
    type: 'Coronavirus',
    experts: [],
    modules: [],
  });
}
