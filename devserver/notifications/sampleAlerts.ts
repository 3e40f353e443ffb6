/*
 * Gives the first of the sample members a list of invented notifications in English and Chinese.
 * The rows are built when addSampleAlerts is called, not on import, because the helper for feed
 * items looks them up at that moment: the items have to be in feedItems by then, or their rows
 * carry an id without a preview. The loop then turns each row into an alert whose time is counted
 * back from now and whose status follows from its age, and hands it to addAlert.
 */
import { type BellAlert, BellAlertStatus } from '../../app/state/notifications/bellAlert';
import { feedItems } from '../feeds/feedItems';
import { previewOf, senderOf } from '../feeds/news';
import { SAMPLE_MEMBERS } from '../people/samplePeople';
import { addAlert } from './alerts';

/**
 * The position in the tuple decides what a value means; the labels are for reading only.
 * EntityType and NotificationTypeName are both plain strings, as are the two texts, so a swapped
 * pair still compiles.
 */
type Sample = [
  hoursAgo: number,
  EntityType: string,
  NotificationTypeName: string,
  en: string,
  zh: string,
  more?: Partial<BellAlert>,
];

/**
 * The first id counts as the latest sender and stays in the full list too. Five ids therefore give
 * five Senders, which fits a text such as "Shen Ruolan and 4 more".
 */
const from = (...memberIds: string[]) => {
  const Senders = memberIds.map((memberId) => senderOf({ memberId }));
  return { LatestSender: Senders[0], Senders };
};
/**
 * An unknown id is no error: spreading undefined adds nothing, and only EntityId remains. Fields
 * of the preview come second, so they win over anything set before them.
 */
const about = (id: string): Partial<BellAlert> => {
  const item = feedItems.get(id);
  return { EntityId: id, ...(item && previewOf(item)) };
};

/**
 * Rows run from the newest to the oldest, by their age in hours. The names and numbers in the
 * texts are written by hand, so they have to be kept in step with the ids passed to the helpers.
 */
const samples = (): Sample[] => [
  [
    1,
    'FeedItem',
    'LikeCommentFeedItem',
    'Shen Ruolan and 4 more liked your post',
    '沈若岚等5人赞了你的动态',
    { ...about('post-pain-map'), ...from('shen-ruolan', 'song-yiran', 'peng-sisi', 'ren-shuyi', 'hu-yuting') },
  ],
  [
    2,
    'Comment',
    'ReplyComment',
    'Gu Mingzhe replied to your comment',
    '顾明哲回复了你的评论',
    { ...about('article-creaking-door'), ...from('gu-mingzhe'), Note: '“一封不想拆的信”，这个我要记下来。' },
  ],
  [
    3,
    'SummaryLearnUpToDate',
    'SummaryLearnUpToDate',
    'You studied for 42 minutes yesterday. Have a look at what you read.',
    '你昨天学习了42分钟，来看看读过的内容吧。',
    { EntityId: 'summary-1' },
  ],
  [
    5,
    'Course',
    'TriggerBellAlert',
    'Live now: preparing older patients for surgery',
    '正在直播：八十岁的手术，怎么准备',
    { EntityId: 'course-older-patients', TriggerId: 'trigger-course' },
  ],
  [
    6,
    'Guide',
    'TriggerBellAlert',
    'New checklist: a quieter ward at night',
    '新清单：更安静的夜间病房',
    { EntityId: 'guide-quiet-ward', TriggerId: 'trigger-guide' },
  ],
  [
    7,
    'FeedItem',
    'Subscription',
    'Three new articles on headache',
    '头痛话题有3篇新文章',
    { ...about('article-case-orchestra'), SubscribableTagId: 'headache' },
  ],
  [
    9,
    'RemindLearnUpToDate',
    'RemindLearnUpToDate',
    'Ten minutes of reading keep your weekly goal within reach',
    '再学习10分钟，就能完成本周目标',
  ],
  [
    20,
    'User',
    'VerificationPassed',
    'Your identity has been verified. You can now post and join discussions.',
    '你的身份认证已通过，现在可以发布动态并参与讨论。',
  ],
  [
    26,
    'FeedItem',
    'RestrictedGroupFeedItemCreated',
    'Haiyun University Hospital: the journal club moves to Thursday, 6 pm',
    '海云大学附属医院：文献学习会改到周四18:00',
    { EntityId: 'post-journal-club' },
  ],
  [
    30,
    'BroadCast',
    'BroadCastLiveBegin',
    'Tomorrow: questions and answers on neuropathic pain',
    '明天直播：神经病理性疼痛答疑',
    { EntityId: 'course-neuropathic' },
  ],
  [
    49,
    'Comment',
    'LikeCommentFeedItem',
    'Claire Moreau commented on your post',
    '克莱尔·莫罗评论了你的动态',
    {
      ...about('post-pain-map'),
      ...from('claire-moreau'),
      Note: 'Which paper size did you use? I am serious, it matters.',
    },
  ],
  [
    55,
    'Application',
    'MakeOffer',
    'You have received an offer for the observership in Boston',
    '你收到了波士顿临床观摩的录取通知',
    { EntityId: 'application-1' },
  ],
  [
    74,
    'Comment',
    'DeleteComment',
    'A comment of yours was removed because it named a patient',
    '你的一条评论因包含患者姓名而被删除',
    { ...about('article-tin-box'), Note: '我们病房的王阿姨也……' },
  ],
  [
    98,
    'Permission',
    'PatientCareEnabled',
    'Your studio is open: you can now answer consultations',
    '你的工作室已开通，现在可以接诊咨询',
  ],
  [
    122,
    'Group',
    'ApproveAssociationMemberApplication',
    'Welcome to the River Delta Pain Network',
    '欢迎加入江海疼痛协作网',
    { EntityId: 'pain-network' },
  ],
  [
    150,
    'Opportunity',
    'OpportunityRecommend',
    'A visiting fellowship that fits your profile',
    '有一个适合你的访问学者机会',
    { EntityId: 'opportunity-observership' },
  ],
  [
    200,
    'FeedItem',
    'FeedItemRecommend',
    'Colleagues in your field are reading this',
    '同领域的同事正在阅读',
    about('article-clothes-line'),
  ],
  [
    260,
    'System',
    'System',
    'Complete your profile so that colleagues can find you',
    '完善你的资料，让同事更容易找到你',
  ],
];

/** What the first member is told about, from an hour ago to last week. Older alerts have been read. */
export function addSampleAlerts() {
  for (const [hoursAgo, EntityType, NotificationTypeName, en, zh, more] of samples()) {
    // An hour has 3,600,000 milliseconds, so a row with 2 lies 7,200,000 before now. Each start of
    // the server that calls this gets fresh times.
    const time = new Date(Date.now() - hoursAgo * 3_600_000).toISOString();
    // The extra fields come first, so that the type, the texts and the times of the row win if
    // both name the same field. A row without extras spreads undefined, which adds nothing.
    const alert = {
      ...more,
      EntityType,
      NotificationTypeName,
      Content: { en, zh },
      CreatedDate: time,
      ModifiedDate: time,
    };
    // The limit is strict: the row at 20 hours is still New, the one at 26 is Viewed, and one at
    // exactly 24 would be Viewed as well.
    addAlert(SAMPLE_MEMBERS[0], alert, hoursAgo < 24 ? BellAlertStatus.New : BellAlertStatus.Viewed);
  }
}
