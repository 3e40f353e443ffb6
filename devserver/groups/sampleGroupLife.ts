/*
 * Gives the sample institutions some activity: members, posts, opportunities, applications to join
 * and alerts for moderators. Most of it belongs to one association, whose id is shared by the
 * functions below. The institutions have to be stored before this runs, and the posts have to be
 * added before the alerts, because an alert looks up its post to show a preview. Times are counted
 * from the moment of the run, so the data looks equally recent whenever it is created.
 */
import { MESSAGE_TYPE } from '../../app/services/constants/push';
import { FeedEntityType } from '../../app/state/feeds/feedEnums';
import { ApplicationMemberStatus } from '../../app/state/group/groupConstants';
import { type BellAlert, BellAlertStatus } from '../../app/state/notifications/bellAlert';
import { DAY, HOUR } from '../../app/utils/timeSpans';
import { feedItems } from '../feeds/feedItems';
import { previewOf, senderOf } from '../feeds/news';
import { addAlert } from '../notifications/alerts';
import { opportunities } from '../opportunities/opportunities';
import { nameOfMember } from '../people/members';
import { samplePeople } from '../people/samplePeople';
import { institutions, institutionSummary } from './institutions';
import { addApplication } from './joinApplications';

/**
 * Has to match the id under which the sample institutions store this association, since its
 * summary is looked up by it.
 */
const OWN = 'pain-network';

/** The weekly note of the network, the latest first. */
const notes = [
  ['Knee pain after a replacement: when to look again', '膝关节置换术后疼痛：何时需要复查'],
  ['A short list of questions for a first visit', '首诊疼痛问诊的简明清单'],
  ['Shingles in spring: start early, explain more', '春季带状疱疹：早治疗，多解释'],
  ['Less sedation, more walking: four wards report', '少镇静、多活动：四个病区的经验'],
  ['Sleep diaries that patients really fill in', '患者真正会填的睡眠日记'],
  ['How we explain a nerve block in two minutes', '两分钟讲清神经阻滞'],
  ['Medication overuse headache: a weaning plan', '药物过度使用性头痛：减药计划'],
  ['Back school goes online', '腰背学校开设线上课'],
  ['When an opioid dose should not go up', '阿片类药物不宜加量的情形'],
  ['Physiotherapy before imaging: one year on', '先理疗后影像：一年回顾'],
  ['Pain scores for people who cannot speak', '无法言语患者的疼痛评估'],
  ['A checklist for the epidural round', '硬膜外镇痛查房清单'],
  ['Cancer pain at home: who calls whom', '居家癌痛管理：谁联系谁'],
  ['Frozen shoulder: what helps in which month', '肩周炎：不同阶段怎么治'],
  ['Kidney function and the usual painkillers', '肾功能与常用镇痛药'],
  ['Ten cases of complex regional pain, discussed', '十例复杂性区域疼痛综合征讨论'],
  ['Heat, cold, or neither', '热敷、冷敷，还是都不用'],
  ['What families ask about morphine', '家属最常问的吗啡问题'],
  ['Trigeminal neuralgia: the first four weeks', '三叉神经痛：最初四周'],
  ['Teaching residents to examine a back', '教住院医师做腰背查体'],
  ['Gabapentinoids in older patients: start lower', '老年患者使用加巴喷丁类：低剂量起步'],
  ['A quiet corner for children before a puncture', '穿刺前给孩子一个安静角落'],
  ['Phantom pain and the mirror box', '幻肢痛与镜箱疗法'],
  ['Notes from the winter meeting', '冬季会议纪要'],
];

/**
 * Each row holds the city in English and Chinese, then the topic in English and Chinese. The row's
 * position decides the id and the dates.
 */
const talks = [
  ['Suzhou', '苏州', 'ultrasound for the shoulder', '肩部超声'],
  ['Hangzhou', '杭州', 'pain after surgery', '术后疼痛'],
  ['Nanjing', '南京', 'headache in general practice', '全科门诊中的头痛'],
  ['Ningbo', '宁波', 'cancer pain at home', '居家癌痛'],
  ['Wuxi', '无锡', 'shingles and what follows', '带状疱疹及其后'],
  ['Hefei', '合肥', 'back pain without surgery', '腰痛的非手术治疗'],
  ['Jiaxing', '嘉兴', 'sleep and chronic pain', '睡眠与慢性疼痛'],
  ['Shaoxing', '绍兴', 'safe use of opioids', '阿片类药物安全使用'],
  ['Changzhou', '常州', 'the painful knee', '膝关节疼痛'],
  ['Nantong', '南通', 'rehabilitation after a fracture', '骨折后康复'],
];

function addNotes() {
  // The position sets the age: the first note is 25 days old, the second 32, and the last of the
  // 24 is 25 + 23 × 7 = 186 days old. Views are spread without randomness and stay between 40 and
  // 199; at index 5, 185 % 160 = 25 gives 65.
  notes.forEach(([en, zh], index) => {
    // Numbering starts at 1, and the alerts below refer to these ids, such as 'pain-note-1'.
    // Reordering the notes therefore changes which post an alert previews.
    const id = `pain-note-${index + 1}`;
    feedItems.put(id, {
      id,
      at: Date.now() - (25 + index * 7) * DAY,
      memberId: 'gu-mingzhe',
      institutionId: OWN,
      content: { EntityType: FeedEntityType.Post },
      text: { text: zh, lang: 'zh', translations: { en } },
      tagIds: ['pain-medicine'],
      likes: [],
      comments: [],
      views: 40 + ((index * 37) % 160),
      shares: 0,
    });
  });
}

function addTalks() {
  // Looked up once for all talks. The optional access to its country below lets a talk be stored
  // even if no summary is found.
  const Institution = institutionSummary(OWN);
  talks.forEach(([city, cityInChinese, en, zh], index) => {
    // The same id is the key in the store and part of the summary, so both have to stay equal.
    const kqvId = `opportunity-case-evening-${index + 1}`;
    const titles = { en: `Speaker for a case evening in ${city}: ${en}`, zh: `${cityInChinese}病例之夜讲者：${zh}` };
    // Talks lie two weeks apart: the first starts in 20 days, the second in 34, the tenth in 20 +
    // 9 × 14 = 146. Each ends one day after its start. They were published between 60 and 69 days
    // ago, and since index % 2 fills 0 or 1 of the 2 places, every talk still has room.
    const start = Date.now() + (20 + index * 14) * DAY;
    opportunities.put(kqvId, {
      titles,
      tagIds: ['pain-medicine'],
      publishedAt: Date.now() - (60 + index) * DAY,
      content: '讲二十分钟，再和同道讨论三个真实病例。协作网安排往返交通与一晚住宿，幻灯片请提前一周发来。',
      contentLang: 'zh',
      translation:
        'Speak for twenty minutes, then discuss three real cases with colleagues. The network arranges the journey and one night’s stay; please send your slides a week before.',
      specialtyIds: ['pain', 'anesthesia'],
      summary: {
        kqvId,
        Title: titles.zh,
        TitleLang: 'zh',
        Type: { Name: 'Speech' },
        Institution,
        Country: Institution?.Country,
        City: { en: city, zh: cityInChinese },
        StartDate: new Date(start).toISOString(),
        EndDate: new Date(start + DAY).toISOString(),
        NumberWanted: 2,
        NumberFulfilled: index % 2,
        Duration: 1,
      },
    });
  });
}

function addApplications() {
  // These applications are passed on without a status, unlike the two decided ones below. They are
  // 3, 12, 21, 30 and 39 hours old.
  const waiting = ['tang-xiaoyu', 'ren-shuyi', 'fang-qing', 'jiang-hao', 'priya-raman'];
  waiting.forEach((id, index) => addApplication(OWN, id, { at: Date.now() - (index * 9 + 3) * HOUR }));
  // This applicant is also listed among the association's members in the sample institutions,
  // which fits the approval.
  addApplication(OWN, 'luo-cheng', { status: ApplicationMemberStatus.Approved, at: Date.now() - 8 * DAY });
  addApplication(OWN, 'hu-yuting', {
    status: ApplicationMemberStatus.Denied,
    at: Date.now() - 10 * DAY,
    reason: 'Experience',
  });
  // A second association gets an application as well, so that not all of them belong to the same
  // moderators.
  addApplication('ultrasound-society', 'lin-yue', { at: Date.now() - DAY });
}

/**
 * The two texts are only the predicate: addNews puts the member's name in front, with a space in
 * English and none in Chinese. Without an entityId, the alert's EntityId is undefined.
 */
type Told = [kind: string, type: string, member: string, en: string, zh: string, entityId?: string];

/**
 * The order matters, because the position decides both the age of an alert and whether it is still
 * new.
 */
const told: Told[] = [
  ['Group', MESSAGE_TYPE.JOIN_ASSOCIATION, 'tang-xiaoyu', 'would like to join', '申请加入', OWN],
  [
    'FeedItem',
    MESSAGE_TYPE.LIKE_COMMENT_INSTITUTION_FEEDITEM,
    'su-man',
    'liked your post',
    '赞了你的动态',
    'pain-note-1',
  ],
  ['Comment', MESSAGE_TYPE.REPLY_INSTITUTION_COMMENT, 'luo-cheng', 'replied to you', '回复了你的评论', 'pain-note-2'],
  ['Application', MESSAGE_TYPE.APPLICATION_SUBMITTED, 'zhao-lei', 'has applied', '提交了申请', 'application-9'],
  ['Application', MESSAGE_TYPE.APPLICATION_SUBMITTED, 'he-zhiyuan', 'has applied', '提交了申请'],
  ['Application', MESSAGE_TYPE.INBOUND_APPLICATION_COMMENT, 'fang-qing', 'wrote about an application', '回复了申请'],
  [
    'Application',
    MESSAGE_TYPE.ACCEPT_OFFER,
    'peng-sisi',
    'has accepted your offer',
    '接受了你的邀请',
    'application-17',
  ],
  ['FeedItem', MESSAGE_TYPE.SHARE_FEED_ITEM, 'song-yiran', 'shared your post', '转发了你的动态', 'pain-note-4'],
  ['Comment', MESSAGE_TYPE.LIKE_COMMENT_INSTITUTION_FEEDITEM, 'wei-dong', 'commented', '评论了你的动态', 'pain-note-3'],
  ['User', MESSAGE_TYPE.VERIFY_PASSED, 'bai-lu', 'has been verified', '已通过认证'],
  ['Group', MESSAGE_TYPE.JOIN_ASSOCIATION, 'ren-shuyi', 'would like to join', '申请加入', OWN],
  [
    'Application',
    MESSAGE_TYPE.DECLINE_OFFER,
    'xu-jiahe',
    'has declined your offer',
    '婉拒了你的邀请',
    'application-18',
  ],
];

function addNews() {
  told.forEach(([EntityType, NotificationTypeName, memberId, en, zh, EntityId], index) => {
    const name = nameOfMember(memberId);
    // Alerts are 11 hours apart: the first is 2 hours old, the second 13, and the twelfth 11 × 11
    // + 2 = 123.
    const time = new Date(Date.now() - (index * 11 + 2) * HOUR).toISOString();
    const LatestSender = senderOf({ memberId });
    // Where no post is stored under this id, the spread below adds no preview.
    const item = feedItems.get(EntityId);
    const alert: Omit<BellAlert, 'kqvId' | 'Status'> = {
      EntityType,
      EntityId,
      NotificationTypeName,
      LatestSender,
      Senders: [LatestSender],
      ...(item && previewOf(item)),
      Content: { en: `${name?.en} ${en}`, zh: `${name?.zh}${zh}` },
      CreatedDate: time,
      ModifiedDate: time,
    };
    // The first seven of the twelve alerts are new, the other five have been viewed.
    addAlert(OWN, alert, index < 7 ? BellAlertStatus.New : BellAlertStatus.Viewed);
  });
  // This institution's post comes from elsewhere. If there is none, the loop's condition fails at
  // once and no alerts are added for it.
  const busy = feedItems.find(({ institutionId }) => institutionId === 'haiyun');
  for (let index = 0; busy && index < 120; index++) {
    // The remainder starts again with the first person after the last, so 120 alerts can be made
    // from a shorter list of people.
    const memberId = samplePeople[index % samplePeople.length][0];
    const name = nameOfMember(memberId);
    addAlert('haiyun', {
      EntityType: 'FeedItem',
      EntityId: busy.id,
      LatestSender: senderOf({ memberId }),
      NotificationTypeName: MESSAGE_TYPE.LIKE_COMMENT_INSTITUTION_FEEDITEM,
      Content: { en: `${name?.en} liked your post`, zh: `${name?.zh}赞了你的动态` },
      ...previewOf(busy),
    });
  }
}

/** What goes on in the institutions: who belongs to them, what they post and offer, and what their moderators learn. */
export function addSampleGroupLife() {
  // Puts everybody in place of the short list of members that the association was stored with.
  institutions.change('night-doctors', { members: samplePeople.map(([id]) => id) });
  addNotes();
  addTalks();
  addApplications();
  addNews();
}
