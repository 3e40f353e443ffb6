/*
 * Builds an article, a course and a handout from each entry of one list, all for the same expert,
 * and adds a single handout for someone else. The position in the list ties the three together: it
 * sets their ids, the number in the titles of the article and the course, the age and the figures.
 * Articles go in through addArticle, while courses and handouts are put straight into their stores
 * under their own ids. Ages count back from the moment of the call, apart from the fixed date of
 * the last handout.
 */
import { BROAD_CAST_TYPE } from '../../app/state/academy/courseTypes';
import { courses, guides } from '../academy/lessons';
import { addArticle } from '../feeds/sampleFeed';

/**
 * The member id that owns the whole series. SETTER below holds the same person's name, so the two
 * have to change together.
 */
const EXPERT = 'gu-mingzhe';
const SETTER = { en: 'Gu Mingzhe', zh: '顾明哲' };
const WEEK_HOURS = 7 * 24;
/** Before everything else that is in the feeds. */
const WEEKS_AGO = 12;

/**
 * The picture is the first part of the cover's file name, and the message is quoted in the article
 * alone. Moving an entry changes its number, and with it its ids, age and figures.
 */
type Round = [picture: string, en: string, zh: string, message: string];

/** The subjects of the expert's weekly rounds, each with what to take home. */
const rounds: Round[] = [
  [
    'desk',
    'Asking about pain',
    '怎样询问疼痛',
    '先问“它妨碍您做什么”，再问“有几分痛”。第一个答案决定治疗目标，第二个答案用来复查。',
  ],
  [
    'nerves',
    'Nerve pain at first sight',
    '一眼识别神经病理性疼痛',
    '烧灼、电击、麻木，加上感觉检查的异常，比任何单项检查都可靠。',
  ],
  [
    'spine',
    'Back pain without fear',
    '不让腰痛变成恐惧',
    '没有警示征象时，早期影像很少改变处理，却常常改变患者对自己身体的看法。',
  ],
  [
    'shingles-nerve',
    'Shingles: the first three days',
    '带状疱疹的头三天',
    '抗病毒治疗越早越好。老年人和皮疹面积大的患者，要在第一次就诊时约好随访。',
  ],
  [
    'headache',
    'Too many tablets against headache',
    '越吃越痛的头',
    '每月服用止痛药超过十天的头痛患者，先数药片，再谈新药。',
  ],
  [
    'knee',
    'The knee that wants to move',
    '想动的膝盖',
    '力量训练的效果要六到八周才看得见。把这句话提前告诉患者，更多人会坚持下来。',
  ],
  ['night', 'Pain and sleep', '疼痛与睡眠', '睡眠先变差，疼痛往往跟着加重。夜里醒几次，应当和疼痛评分一起记录。'],
  [
    'ward',
    'The evening after an operation',
    '手术当天的晚上',
    '患者最需要帮助的时候不是回病房时，而是阻滞消退的那一小时。提前给药，提前说明。',
  ],
  ['ultrasound', 'Blocks under sight', '看得见的神经阻滞', '看不清针尖时，停下来。再打一点水定位，比再进一毫米安全。'],
  [
    'medicine',
    'Opioids: starting and stopping',
    '阿片类药物：开始与停止',
    '开第一张处方的那天，就写下停药的条件和日期。',
  ],
  ['cells', 'Pain in cancer', '癌痛的日常', '按时给药解决基础疼痛，另备一份应对突然加重的剂量，并教会家属什么时候用。'],
  ['walk', 'Exercise as a prescription', '把运动写成处方', '写清频率、时长和从哪一天开始。“多活动”不是处方。'],
  ['team', 'Nurses see it first', '护士最先看到', '把评估权交给离患者最近的人，漏掉的疼痛会明显减少。'],
  [
    'clinic',
    'Older patients, many medicines',
    '老年患者的药盒',
    '加一种药之前，先看看能减哪一种。跌倒的风险常常藏在止痛药和安眠药的组合里。',
  ],
  [
    'shoulder-joint',
    'The stiff shoulder',
    '冻住的肩膀',
    '疼痛期以止痛为主，僵硬期以活动为主。顺序颠倒，患者两头受苦。',
  ],
  ['phone', 'Follow-up by telephone', '电话随访怎么打', '三个问题就够：睡得如何，走得多远，药还剩多少。'],
  [
    'chart',
    'Reading a pain diary',
    '读懂疼痛日记',
    '看起伏，不看平均。最好的一天和最坏的一天之间发生了什么，往往就是答案。',
  ],
  [
    'lecture',
    'Explaining chronic pain',
    '向患者解释慢性疼痛',
    '疼痛是真的，组织未必还在受伤。两句话要一起说，少了一句都会被误解。',
  ],
  [
    'neck',
    'Neck pain at the desk',
    '办公桌前的脖子',
    '没有完美的坐姿，只有下一个姿势。每半小时换一次，比买一把新椅子有用。',
  ],
  [
    'stethoscope',
    'When to refer',
    '什么时候该转诊',
    '进行性无力、大小便异常、发热或不明原因消瘦，当天转诊，不等下一次门诊。',
  ],
  [
    'kitchen',
    'Painful feet in diabetes',
    '糖尿病患者的脚痛',
    '先脱鞋检查，再谈药物。感觉减退的脚不会喊痛，却最容易受伤。',
  ],
  ['talk', 'Setting goals together', '和患者一起定目标', '“能抱孙子十分钟”比“疼痛降到三分”更容易坚持，也更容易复查。'],
  [
    'children-ward',
    'Children in pain',
    '孩子的疼痛',
    '让孩子坐在家长怀里完成操作。按住手脚能省两分钟，却会留下很久的害怕。',
  ],
  [
    'letter',
    'A letter to the family doctor',
    '写给社区医生的信',
    '一页纸：诊断、目标、在用的药，以及什么情况下请送回来。',
  ],
  [
    'books',
    'What we still do not know',
    '我们还不知道的事',
    '告诉患者哪些问题暂时没有答案，并不会减少信任，常常正好相反。',
  ],
];

/** An expert with more articles, courses and handouts than fit on a page. */
export function addSampleSeries() {
  rounds.forEach(([picture, en, zh, message], index) => {
    // Numbers start at 1, while the age below uses the index from 0.
    const number = index + 1;
    const Title = { en: `Pain rounds ${number}: ${en}`, zh: `疼痛查房 ${number}：${zh}` };
    // The first round is 12 × 168 = 2016 hours old and each further one a week older, so the last
    // of the 25 is 36 weeks old.
    const hoursAgo = (WEEKS_AGO + index) * WEEK_HOURS;
    // One cover serves both the article and the course, as 'desk-round-1.jpg'. The number keeps
    // the names apart even if two rounds used the same picture.
    const cover = `${picture}-round-${number}.jpg`;
    // The remainders make the figures look uneven yet equal on each run. Likes stay between 0 and
    // 22 and views between 900 and 1699: round 6 has 42 % 23 = 19 likes and 900 + 822 % 800 = 922
    // views.
    addArticle({
      id: `article-round-${number}`,
      lang: 'zh',
      title: Title.zh,
      text: `每周四早上的查房只讲一件事。这一周的题目是：${zh}。\n\n> ${message}\n\n课程和一页纸的讲义都在我的主页上，欢迎带着自己的病例来讨论。`,
      cover,
      hoursAgo,
      tags: ['pain-medicine'],
      by: EXPERT,
      about: EXPERT,
      likes: (number * 7) % 23,
      views: 900 + ((number * 137) % 800),
    });
    // The key of the store and the kqvId in the summary are the same text and have to stay so.
    // Views run from 400 to 1299: round 5 has 400 + 1055 % 900 = 555.
    courses.put(`course-round-${number}`, {
      tagIds: ['pain-medicine'],
      expertId: EXPERT,
      summary: {
        kqvId: `course-round-${number}`,
        Title,
        PreviewFileName: cover,
        ViewCount: 400 + ((number * 211) % 900),
        BroadCastType: BROAD_CAST_TYPE.Record,
        Files: [{ kqvId: 'clip-1' }],
        Protected: false,
      },
    });
    // The handout is as old as the article of its round. The first ten characters of the ISO time
    // are the day in UTC, as YYYY-MM-DD.
    guides.put(`guide-round-${number}`, {
      tagIds: ['pain-medicine'],
      expertId: EXPERT,
      summary: {
        kqvId: `guide-round-${number}`,
        Title: { en: `One page: ${en}`, zh: `一页纸：${zh}` },
        Setter: SETTER,
        PublishDate: new Date(Date.now() - hoursAgo * 3_600_000).toISOString().slice(0, 10),
      },
    });
  });

  // Somebody with handouts alone.
  guides.put('guide-why-pain-stays', {
    tagIds: ['pain-medicine', 'research'],
    expertId: 'claire-moreau',
    summary: {
      kqvId: 'guide-why-pain-stays',
      Title: { en: 'Why pain stays: twelve lectures on one page', zh: '疼痛为何留下：十二讲浓缩成一页' },
      Setter: { en: 'Claire Moreau', zh: '克莱尔·莫罗' },
      PublishDate: '2026-06-02',
    },
  });
}
