import { Fragment } from 'react';
import { Text, View } from 'react-native';
import { Provider } from 'react-redux';
import { legacy_createStore as createStore } from 'redux';
import { FeedCardItem } from '../../../app/components/FeedCard/FeedCardItem';
import { useLanguage } from '../../../app/context/useLanguage';
import { session } from '../../../app/services/session';
import type { MemberSummary } from '../../../app/state/connection/memberSummary';
import { LIKE_POST } from '../../../app/state/feeds/actions';
import type { FeedItem } from '../../../app/state/feeds/feedItem';
import { action, type Action } from '../../../app/state/requests';
import { rootReducer, type RootState } from '../../../app/state/rootReducer';
import { createStyles } from '../../../app/theme/styleSheet';
import { HOUR } from '../../../app/utils/timeSpans';

const name = (en: string, zh: string) => ({ en, zh });

const lin: MemberSummary = {
  UserId: 'u1',
  MemberId: 'm1',
  DisplayName: name('Margaret Lin', '林美娟'),
  UserType: 'Physician',
  UserStatus: 'Verified',
  AvatarVersion: '1',
  Identities: [{ Type: 'Expert' }],
  Position: name('Chief physician', '主任医师'),
  Affiliation: { Id: 'g1', Name: name('Harbour Hospital', '海港医院') },
};
const okafor: MemberSummary = {
  UserId: 'u2',
  MemberId: 'm2',
  DisplayName: name('Tom Okafor', '欧阳明'),
  UserType: 'Student',
  Education: { Name: name('Northern Medical School', '北方医学院') },
};
const longNamed: MemberSummary = {
  ...lin,
  UserId: 'u3',
  MemberId: 'm3',
  AvatarVersion: undefined,
  DisplayName: name(
    'Professor Maximiliana Wolfeschlegelsteinhausenbergerdorff-Featherstonehaugh',
    '阿卜杜勒拉赫曼·买买提伊明江·吐尔逊尼亚孜·阿不都热合曼',
  ),
};
const institution = {
  Id: 'g1',
  Name: name('Harbour Hospital', '海港医院'),
  LogoFilename: 'g1.png',
  LogoVersion: '1',
  City: name('Hangzhou', '杭州'),
  Country: name('China', '中国'),
};

const folder = { GroupId: 'halvora', DateBucket: '2024-3-5' };
const counts = { NewsFeedViewCount: 12_345, LikeCount: 18, CommentCount: 4, ShareCount: 1000 };
const text =
  'A 58-year-old man came back three weeks after a knee replacement with burning pain below the scar. The wound was clean, CRP normal. Reducing the dressing pressure and starting a topical treatment brought him from 7 to 3 in ten days. Has anybody else seen this after the new short-stay protocol? Notes: https://www.example.org/knee/short-stay, page 4. I would be glad to compare figures.';
const chinese =
  '术后镇痛的关键在于提前沟通。今天的病例讨论会上，我们比较了两种方案的起效时间与副作用，结论与指南一致。';

const post = { EntityType: 'Post', ActivityType: 'Create', Creator: lin, ContentLang: 'en', ...counts, ...folder };
const article = {
  ...post,
  EntityType: 'Article',
  Title: 'When a headache is not migraine: seven findings that should change the plan',
  CoverImageFileName: 'headache.jpg',
};
const pictures = (count: number) => Array.from({ length: count }, (_, at) => `ward-${at}.jpg`);

const items: [string, Omit<FeedItem, 'FeedItemId'>][] = [
  ['post, one picture', { ...post, ContentSummary: text, PictureFileNames: ['knee.jpg'], ILiked: true }],
  [
    'post in another language, three pictures',
    { ...post, Creator: okafor, ContentSummary: chinese, ContentLang: 'zh', PictureFileNames: pictures(3) },
  ],
  [
    'post of an institution, five pictures; the like is refused',
    {
      ...post,
      CreatorType: 'Institution',
      Institution: institution,
      ContentSummary: 'Our new day clinic opens on Monday.',
      PictureFileNames: pictures(5),
    },
  ],
  [
    'post with a link',
    {
      ...post,
      Creator: longNamed,
      ContentSummary: 'Worth ten minutes.',
      Url: 'https://www.example.org/a',
      UrlPreview: {
        title: 'How a small ward halved its waiting time without new staff',
        image: 'https://www.example.org/a.png',
      },
    },
  ],
  ['article; original; liked by somebody; commented on', { ...article }],
  ['', { ...article, ArticleType: 'Original', ActivityType: 'Like', ActivityUser: lin }],
  [
    '',
    {
      ...article,
      ActivityType: 'Comment',
      ActivityUser: okafor,
      ActivityNote: 'The fifth one is easily missed at night, when nobody asks about the jaw.',
    },
  ],
  [
    'repost of a post',
    {
      ...post,
      ActivityType: 'Share',
      ActivityUser: okafor,
      ActivityNote: `${chinese}${chinese}`,
      NoteLang: 'zh',
      ContentSummary: text,
      PictureFileNames: pictures(2),
      OriginalId: 'o1',
    },
  ],
  [
    'repost of an article, of an institution',
    {
      ...article,
      ActivityType: 'Share',
      ActivityUser: lin,
      ActivityNote: 'For the journal club.',
      NoteLang: 'en',
      OriginalId: 'o2',
    },
  ],
  [
    '',
    {
      ...post,
      ActivityType: 'Share',
      ActivityUser: lin,
      ActivityNote: 'Congratulations!',
      NoteLang: 'en',
      CreatorType: 'Institution',
      Institution: institution,
      ContentSummary: 'Our new day clinic opens on Monday.',
      OriginalId: 'o3',
    },
  ],
  [
    'activities: comment, like, repost without a note',
    {
      ...post,
      ActivityType: 'Comment',
      ActivityUser: okafor,
      ActivityNote: 'Thank you, very helpful.',
      ContentSummary: text,
    },
  ],
  [
    '',
    {
      ...post,
      ActivityType: 'Like',
      ActivityUser: okafor,
      CreatorType: 'Institution',
      Institution: institution,
      ContentSummary: 'Visiting hours change.',
    },
  ],
  ['', { ...post, ActivityType: 'Share', ActivityUser: okafor, ContentSummary: 'Visiting hours change.' }],
  [
    'editors: opportunity, guideline, course',
    {
      EntityType: 'Opportunity',
      EntityId: 'e1',
      OpportunityType: 'Conference',
      SyncTitle: name('Pain Medicine Days in Hangzhou', '杭州疼痛医学大会'),
      StartDate: '2024-05-11',
      EndDate: '2024-05-13',
    },
  ],
  [
    '',
    {
      EntityType: 'Guide',
      EntityId: 'e2',
      SyncTitle: name('Treatment of acute migraine in adults', '成人急性偏头痛治疗指南'),
      GuideSetter: name('Headache Society', '头痛学会'),
    },
  ],
  [
    '',
    {
      EntityType: 'Course',
      EntityId: 'e3',
      SyncTitle: name('Reading an ECG in four steps', '四步读懂心电图'),
      CoverImageFileName: 'ecg.jpg',
      BroadCastType: 'Live',
      StartDate: Date.now() + 30 * HOUR,
      EndDate: Date.now() + 31 * HOUR,
    },
  ],
  [
    '',
    {
      EntityType: 'Course',
      EntityId: 'e4',
      SyncTitle: name('Ultrasound-guided blocks', '超声引导下神经阻滞'),
      CoverImageFileName: 'blocks.jpg',
      BroadCastType: 'Record',
      Protected: true,
      HasFile: true,
    },
  ],
  ['suggestions', { EntityType: 'FriendSuggests' }],
  ['', { EntityType: 'GroupSuggests' }],
  ['', { EntityType: 'OpportunitySuggests' }],
  [
    'learning, medal',
    {
      EntityType: 'LearnStandings',
      HitTargetUserNumber: 12,
      HitTargetUsers: [lin, okafor, longNamed, { ...lin, UserId: 'u4' }, { ...okafor, UserId: 'u5' }],
    },
  ],
  [
    '',
    {
      EntityType: 'Recognition',
      Recognition: {
        Recipient: lin,
        BadgeInfo: { Name: name('Early Bird', '早起鸟'), Level: { IconFileName: 'early.png' } },
      },
    },
  ],
  [
    'words, meetup',
    {
      EntityType: 'MedWord',
      EntityId: 'w1',
      Word: 'paracetamol',
      PhoneticAlphabet: '/ˌpærəˈsiːtəmɒl/',
      Translation: '对乙酰氨基酚',
      Pronunciation: 'w1.mp3',
      NewsFeedViewCount: 321,
    },
  ],
  ['', { EntityType: 'MedWordModule' }],
  [
    '',
    {
      EntityType: 'Meetup',
      EntityId: 'c1',
      SyncTitle: name('Evening round: difficult airways', '困难气道夜谈会'),
      StartDate: '2024-05-11T10:00:00Z',
      EndDate: '2024-05-11T12:00:00Z',
      HourMinuteSelected: true,
      City: name('Hangzhou', '杭州'),
      Country: name('China', '中国'),
      IsMainTagMeetup: true,
    },
  ],
  [
    'odd records: post, article, repost, activity, medal, meetup without anything; two that draw nothing',
    { EntityType: 'Post', ActivityType: 'Create' },
  ],
  ['', { EntityType: 'Article' }],
  ['', { EntityType: 'Post', ActivityType: 'Share', ActivityNote: 'A note' }],
  ['', { EntityType: 'Post', ActivityType: 'Comment' }],
  ['', { EntityType: 'Recognition' }],
  ['', { EntityType: 'Meetup' }],
  ['', { EntityType: 'Hologram' }],
  ['', { EntityType: 'Post', ActivityType: 'Create', ContentSummary: { en: 'x' } as never }],
];

const rows = items.map(([title, item], index) => ({ title, item: { FeedItemId: `f${index}`, ...item } }));
const REFUSED = 'f2';

function storeOfCards() {
  const empty = rootReducer(undefined, { type: 'start' });
  const suggested = (kqvId: string) => ({ ...institution, kqvId });
  const opportunity = { kqvId: 'p1', Title: '骨科进修医师招收', TitleLang: 'zh', Institution: institution };
  const word = {
    kqvId: 'a1-b2-c3-d4-e5',
    Word: 'bradycardia',
    PhoneticAlphabet: '/ˌbrædɪˈkɑːdiə/',
    Translation: '心动过缓',
  };
  const state: RootState = {
    ...empty,
    profile: { ...empty.profile, suggests: [lin, okafor, longNamed] },
    commonData: { ...empty.commonData, mapOpportunityTypes: { Conference: name('Conference', '会议') } },
    feeds: {
      ...empty.feeds,
      groupSuggests: [suggested('g1'), suggested('g2')],
      suggestList: [
        opportunity,
        { ...opportunity, kqvId: 'p2', Title: 'Fellowship in pain medicine', TitleLang: 'en' },
      ],
      feedMedWordList: [word, { ...word, kqvId: 'b3-c7', Word: 'sternocleidomastoid muscle' }, { ...word, kqvId: 'c' }],
    },
  };
  const store = createStore((held: RootState | undefined, given: Action) => {
    console.log('dispatched', JSON.stringify(given));
    return rootReducer(held, given);
  }, state);
  store.subscribe(() => {
    if (!store.getState().feeds.ownLikes[REFUSED]) return;
    setTimeout(() => store.dispatch(action(LIKE_POST.FAILURE, { feedItemId: REFUSED })), 1000);
  });
  return store;
}
const store = storeOfCards();
// Visitors may not like anything.
session.auth.token = 'kit';

export default function FeedCards() {
  const language = useLanguage();
  return (
    <Provider store={store}>
      <View testID="feed_cards">
        {rows.map(({ title, item }, index) => (
          <Fragment key={item.FeedItemId}>
            {title !== '' && <Text style={styles.title}>{title}</Text>}
            <FeedCardItem item={item} index={index} language={language} userId="u1" />
          </Fragment>
        ))}
      </View>
    </Provider>
  );
}

const styles = createStyles({ title: { padding: 12, fontSize: 11, color: '$grayDarkFont3' } });
